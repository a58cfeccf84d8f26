using System.Collections;
using System.Reflection;

namespace SpiltInk.Tests;

public sealed class TableTests : HubTest
{
    [Fact]
    public void Without_any_server_table_all_are_filled_and_a_reset_empties_them()
    {
        DataHandler.ResetAll();
        var before = Filled();
        DataHandler.InitDataHandler();
        DataHandler.InitPlayData();
        Assert.Empty(BuiltIn.Except(Filled()));

        DataHandler.ResetAll();
        Assert.Equal(before, Filled());
    }

    [Fact]
    public void A_server_without_quests_of_the_week_keeps_its_others()
    {
        DataHandler.LoadQuest([new dQuest { id = 1 }], [], [new dQuest { id = 3 }], [new dQuest { id = 4 }]);
        DataHandler.InitDataHandler();
        Assert.Equal((1, 0), (DataHandler.DailyQuests.Single().id, DataHandler.WeeklyQuests.Length));
    }

    /// <summary>A start that breaks off at bad data is tried again in the same run.</summary>
    [Fact]
    public void A_second_try_takes_nothing_from_the_first()
    {
        Run(DataHandler.TableSteps(Tables("bad", Area(1, 1), Area(2, 2))));
        Run(DataHandler.TableSteps(Tables("good", Area(1, 1))));
        Run(DataHandler.PlayerSteps(Player("bad")));
        Run(DataHandler.PlayerSteps(Player("good")));

        Assert.Equal(("good", "good"), (DataHandler.Monsters[700001].name, DataHandler.PlayData.playerName));
        Assert.Equal((1, 1, 1), (DataHandler.Areas.Count, DataHandler.AreaTheme.Count, DataHandler.GetCartoonCount(1)));

        static void Run(IEnumerable<Action> steps) => steps.ToList().ForEach(step => step());

        static dSystemData Tables(string monster, params dArea[] areas) =>
            new() { sysMonster = [new dMonster { id = 700001, name = monster }], sysArea = areas, sysCartoon = [new dCartoon { theme = 1, num = 1 }] };

        static dPlayData Player(string name) => new() { playUser = new cPlay { playerName = name } };
    }

    [Fact]
    public void Areas_count_into_their_themes_and_the_first_of_equal_rows_stays()
    {
        DataHandler.LoadArea([Area(1, 1), Area(2, 1), Area(3, 2), Area(4, 3), Area(2, 9, bg: 7)]);
        Assert.Equal([2, 3, 4], DataHandler.AreaTheme.Take(3));
        Assert.Equal(0, DataHandler.Areas[2].bgId);

        DataHandler.LoadMonster([new dMonster { id = 700001, name = "first" }, new dMonster { id = 700001, name = "second" }]);
        Assert.Equal("first", DataHandler.Monsters[700001].name);

        DataHandler.LoadConst(new dConst { partyOpenAreas = null!, partyOpenPeerages = [1, 2, 3] });
        Assert.Equal([0, 0, 0], DataHandler.Const.partyOpenAreas);
        Assert.Equal([1, 2, 3], DataHandler.Const.partyOpenPeerages);
    }

    [Fact]
    public void Open_events_of_one_kind_multiply()
    {
        dEvent[] events =
        [
            Event(eEventType.StageGold, 2, from: 0, to: 1),
            Event(eEventType.StageGold, 3, from: -9, to: 9),
            Event(eEventType.StageGold, 5, from: -9, to: 0),
            Event(eEventType.StageGold, 7, from: -9, to: 9, fDays.All & ~fDays.Tuesday),
            Event(eEventType.RelicReward, 11, from: -9, to: 9, fDays.Tuesday),
        ];

        DataHandler.UpdateEvent(events);
        DataHandler.UpdateEvent(null);

        Assert.Equal(6, DataHandler.EventValues[eEventType.StageGold]);
        Assert.Equal(11, DataHandler.EventValues[eEventType.RelicReward]);
        Assert.Equal([events[0], events[1], events[4]], DataHandler.EventOpens);
    }

    /// <summary>Tables without which the game scene could not start.</summary>
    static readonly string[] BuiltIn =
    [
        "Const", "Monsters", "Areas", "AreaTheme", "Stages", "Bgs", "BgIds", "GachaLevels", "GachaComradeLevels", "CharAttacks",
        "Skills", "Muscles", "Awakens", "Skins", "Weapons", "Costumes", "Comrades", "ComradeSkills", "Relics", "Tower", "GoldDg",
        "DiaDg", "EquipDg", "SoulDg", "ProteinDg", "RelicDg", "Attends", "Peerages", "PeerageIds", "DailyQuests", "WeeklyQuests",
        "Achieves", "Missions", "Shops",
    ];

    static readonly PropertyInfo[] Properties =
        [.. typeof(DataHandler).GetProperties(BindingFlags.Static | BindingFlags.Public).Where(property => property.PropertyType != typeof(DateTime))];

    /// <summary>The properties that hold anything.</summary>
    static string[] Filled() => [.. Properties.Where(property => !IsEmpty(property)).Select(property => property.Name)];

    static bool IsEmpty(PropertyInfo property)
    {
        try
        {
            return property.GetValue(null) switch
            {
                null or 0 or false => true,
                ICollection values => values.Count == 0,
                cPlayAttend attend => attend.day == 0,
                _ => false,
            };
        }
        catch (TargetInvocationException)
        {
            return true;
        }
    }

    static dArea Area(int area, int theme, int bg = 0) => new() { area = area, themeArea = theme, bgId = bg };

    static dEvent Event(eEventType type, int scale, int from, int to, fDays repeat = fDays.All) =>
        new() { eventType = type, scale = scale, startAt = Noon.AddHours(from), endAt = Noon.AddHours(to), repeat = repeat };
}
