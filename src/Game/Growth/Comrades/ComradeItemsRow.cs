namespace SpiltInk;

/// <summary>A row of friends' cards; those beyond the last friend are hidden.</summary>
public class ComradeItemsRow : ListCell
{
    [Scene] readonly ComradeItem[] comradeItmes = [];

    public void SetData(dComrade[] comrades)
    {
        for (var i = 0; i < comradeItmes.Length; i++)
        {
            comradeItmes[i].Object.SetActive(i < comrades.Length);
            if (i < comrades.Length)
            {
                comradeItmes[i].SetData(comrades[i]);
            }
        }
    }

    public override void RefreshCellView() => Array.ForEach(comradeItmes, item => item.RefreshCellView());
}
