namespace SpiltInk;

/// <summary>The party's skill buttons and figures. Slots count from 0.</summary>
public partial class MainUIManager
{
    [Scene] readonly Button[] btnComrades = [];

    public void SetComrade(Comrade? comrade, int num, bool change)
    {
    }

    public void ApplyComradeGauge(float[] cooltime)
    {
    }

    public void UseActiveSkill(int id, int num)
    {
    }

    public void ResetComradeTransform()
    {
    }

    public void StopActiveSkillID(int id)
    {
    }

    public void StopAllActiveSkill()
    {
    }

    public bool IsActiveComrade(int index) => false;

    public bool IsActiveAllComrade() => false;

    public SceneObject? GetComradeGameObject(int index) => null;

    /// <summary>True shows the mark of a closed slot.</summary>
    public void SetComradeLockState(int index, bool open)
    {
    }
}
