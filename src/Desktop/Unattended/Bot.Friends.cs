using System.Collections;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Friends: the best ones fill the party and grow as long as there are soul stones.</summary>
sealed partial class Bot
{
    static int[] Party => DataHandler.GetComradeParty();

    /// <summary>Somebody could come along or grow, and nobody is out who couldn't be exchanged.</summary>
    static bool HasFriends => DataHandler.IsOpenComradeBtn() && !Main.IsActiveAllComrade() && (!BestParty().SequenceEqual(Party) || FindPupil() != null);

    static int[] BestParty()
    {
        var best = DataHandler.Comrades
            .Where(row => DataHandler.GetComradeHave(row.id))
            .OrderByDescending(row => row.grade).ThenByDescending(row => DataHandler.GetComradeLevel(row.id))
            .Select(row => row.id).ToArray();
        return [.. Party.Select((_, place) => DataHandler.IsOpenComrade(place) && place < best.Length ? best[place] : IdPreset.None)];
    }

    /// <summary>The first of the party for whom there are enough soul stones.</summary>
    static int? FindPupil() => Party.Cast<int?>().FirstOrDefault(id =>
        DataHandler.GetComrade(id!.Value) is { } row
        && DataHandler.GetComradeLevel(row.id) < row.maxLv
        && DataHandler.SoulStone >= DataHandler.GetComradeTotalPutSoul(row.id, DataHandler.GetComradeLevel(row.id)));

    static IEnumerator MeetFriends()
    {
        var friends = ComradeUIManager.Instance;
        Main.ComradeOnOff(true);
        yield return new WaitForSeconds(OpeningTime);
        var best = BestParty();
        for (var place = 0; place < best.Length; place++)
        {
            if (best[place] != IdPreset.None && friends.PlaceOf(best[place]) != place)
            {
                friends.SelectComrade(best[place]);
                friends.ChangeParty(place);
            }
        }
        if (friends.IsChanged)
        {
            friends.SaveComradeParty();
            yield return new WaitForSeconds(OpeningTime);
            CloseBox();
        }
        for (var holds = 0; holds < MostHolds && FindPupil() is { } pupil && Scenes.Find<ComradePanel>() is { } panel; holds++)
        {
            friends.SelectComrade(pupil);
            yield return Hold(panel.PointDownComradeReinBtn, panel.PointUpComradeReinBtn);
        }
        friends.ComradeOff();
    }
}
