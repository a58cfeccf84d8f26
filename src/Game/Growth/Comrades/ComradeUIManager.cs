namespace SpiltInk;

/// <summary>Companions: who they are, how they grow, and the parties in which they fight.</summary>
public partial class ComradeUIManager : Singleton<ComradeUIManager>
{
    const int PartySize = 3;

    static MainUIManager Main => MainUIManager.Instance;

    public void SetComradeItem()
    {
    }

    /// <summary>Puts the main party into the battle when the game begins.</summary>
    public void MainUIInit()
    {
        DataHandler.LoadComradePresetPlaySub();
        PutIntoBattle(MainParty, change: false);
        ShowMainChoice();
        SetComradeOpen();
    }
}
