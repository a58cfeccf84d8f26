namespace SpiltInk;

/// <summary>The letters in the mailbox, in the server's order.</summary>
public class RecycleMailListViewController : CardList<dMail, MailUIItem>
{
    protected override IReadOnlyList<dMail> Rows => DataHandler.GetMails();

    protected override void Fill(MailUIItem card, int index, dMail row) => card.SetData(row);
}
