namespace SpiltInk.Server;

/// <summary>The hero's muscles, trained for protein, and the awakenings that they lead to.</summary>
internal static class MusclePaths
{
    public static void Add(GameApi api)
    {
        api.Once<pMuscleReinData, pMuscleReinReturn>(UrlApi.MuscleRein, Train, AddMuscle);
        api.Once<cPlay>(UrlApi.Awaken, Awaken);
    }

    static pMuscleReinReturn Train(PlayerCall call, pMuscleReinData body)
    {
        var constants = call.Tables.Constants;
        Refusal.Unless(StageRules.IsReached(call.Player.playUser, constants, constants.muscleOpenArea, constants.muscleOpenStage), "muscles are closed");
        var row = Array.Find(call.Tables.System.sysMuscle!, row => row.id == body.id);
        Refusal.Unless(row != null, "no such muscle");
        var muscle = Rewards.Entry(call.Player.playMuscle, row.id, () => new cMusclePlaySub(row.id));
        var follows = body.befLevel == muscle.level && body.aftLevel >= body.befLevel && body.aftLevel <= row.maxLv;
        Refusal.UnlessMatched(follows, "a level that doesn't follow from the stored one");

        var price = 0L;
        for (var level = muscle.level; level < body.aftLevel; level++)
        {
            price += MuscleRules.Price(row, level);
        }

        Goods.Charge(call.Wallet, eGoods.Protein, price);
        muscle.level = body.aftLevel;
        return new pMuscleReinReturn();
    }

    static void AddMuscle(PlayerCall call, pMuscleReinData body, pMuscleReinReturn reply) => reply.playMuscle = call.Player.playMuscle.datas[body.id];

    /// <summary>The next awakening, whatever the game shows: it costs nothing but muscles.</summary>
    static cPlay Awaken(PlayerCall call)
    {
        var user = call.Player.playUser;
        var next = Array.Find(call.Tables.System.sysAwake!, row => row.id == user.awake + 1);
        Refusal.Unless(next != null, "no further awakening");
        Refusal.Unless(user.clearArea >= next.openArea || user.area >= next.openArea, "the area isn't reached");
        Refusal.Unless(call.Tables.System.sysMuscle!.Sum(row => call.Player.playMuscle.datas.GetValueOrDefault(row.id)?.level ?? 1) >= next.muscleValue, "too few muscles");
        user.awake = next.id;
        return user;
    }
}
