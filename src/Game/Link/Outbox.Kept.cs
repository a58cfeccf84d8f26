namespace SpiltInk;

/// <summary>What was paid on the device alone is kept there: the server's state, loaded after a restart, may lack it.</summary>
public sealed partial class Outbox
{
    string SaveKey => $"{name} {DataHandler.PlayData.playerID}";

    /// <summary>Takes up what an earlier run left: it is paid, so the player has it.</summary>
    public void Restore()
    {
        foreach (var kept in RecordJson.Read<KeptSteps[]>(Storage.Saves.Get(SaveKey, "[]")) ?? [])
        {
            if (kinds.Find(kind => kind.Path == kept.path) is { } kind && kind.Read(kept.body) is { } body)
            {
                batches.Add(new PaidBatch(kind, body) { Key = kept.key, IsSealed = kept.isSent, State = PaidState.Lost });
                kind.Redo(body);
            }
        }
        SendAgain();
    }

    void Save(PaidSteps changed)
    {
        if (changed.IsKept)
        {
            Storage.Saves.Set(SaveKey, RecordJson.WriteText(batches.Where(batch => batch.Kind.IsKept).Select(batch => new KeptSteps
            {
                path = batch.Kind.Path,
                key = batch.Key,
                isSent = batch.IsSealed,
                body = RecordJson.WriteText(batch.Body),
            }).ToArray()));
        }
    }

    sealed class KeptSteps
    {
        public string path = "";
        public string key = "";
        public bool isSent;
        public string body = "";
    }
}
