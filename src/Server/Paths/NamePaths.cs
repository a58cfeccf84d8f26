namespace SpiltInk.Server;

/// <summary>The player's name: checked, taken and changed.</summary>
internal static class NamePaths
{
    public static void Add(GameApi api)
    {
        api.Read<pNameData>(UrlApi.NameCheck, Check);
        api.Once<pNameData, cPlayGoods>(UrlApi.NameSave, Take);
    }

    static jBody Check(PlayerCall call, pNameData body)
    {
        CheckName(call, body.playerName);
        return new jBody("");
    }

    /// <summary>The first name is free, every later one has its price. A game that missed the answer asks again for what it has.</summary>
    static cPlayGoods Take(PlayerCall call, pNameData body)
    {
        if (body.playerName.Length > 0 && body.playerName == call.Player.playUser.playerName)
        {
            return call.Wallet;
        }

        CheckName(call, body.playerName);
        if (call.Player.playUser.playerName.Length > 0)
        {
            Goods.Charge(call.Wallet, eGoods.Dia, call.Tables.Constants.playerNamePrice);
        }

        call.Player.playUser.playerName = body.playerName;
        call.Work.Run($"update player set name = {Key(body.playerName)} where id = {call.Player.Id}");
        Boards.ShowPlayer(call);
        return call.Wallet;
    }

    static void CheckName(PlayerCall call, string name)
    {
        var isAllowed = NameRules.HasAllowedLength(name) && NameRules.HasAllowedCharacters(name) && !call.Server.Texts.HasBannedWord(name);
        Refusal.Unless(isAllowed, eErrorCode.FORBIDDEN_NAME, "forbidden name");
        Refusal.Unless(!Travellers.Have(name) && call.Work.Number($"select count(*) from player where name = {Key(name)}") == 0, eErrorCode.DUPLICATED_NAME, "the name is taken");
    }

    /// <summary>Names that differ only in upper and lower case are the same.</summary>
    static string Key(string name) => name.ToUpperInvariant();
}
