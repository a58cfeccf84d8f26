namespace SpiltInk;

/// <summary>Who waits in a dungeon, on the podium at the left of its panel.</summary>
public class OpponentStand : Component
{
    const float Height = 420;

    [Scene] readonly Skeleton figure = null!;
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Text txtStrength = null!;

    public void Show(string source, string name, string strength, bool isFriend = false)
    {
        if (figure.Source != source)
        {
            figure.Source = source;
            figure.Get<FigureAnimation>()!.SetAnimation(0, "idle", true);

            // Friends are drawn facing the monsters, and monsters facing them: here everybody looks at the levels.
            var size = figure.TryGetBone("hpbar", out var crown) ? Math.Clamp(Height / crown.Y, 0.6f, 2) : 1;
            figure.Object.LocalScale = new Vector3(isFriend ? size : -size, size, 1);
        }
        txtName.Value = name;
        txtStrength.Value = strength;
    }
}
