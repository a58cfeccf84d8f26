namespace SpiltInk;

/// <summary>Opens every box of the popup kit with long wordings: for a look at them.</summary>
public class BoxGallery : Component
{
    [Scene] readonly XemPp1Button message = null!;
    [Scene] readonly XemPp1Button timed = null!;
    [Scene] readonly XemPp2Button question = null!;
    [Scene] readonly XemPp2ButtonNotice notice = null!;
    [Scene] readonly XemPpGoodsGet[] goods = null!;
    [Scene] readonly XemPpItemsInfo[] items = null!;
    [Scene] readonly XemPpToast[] toasts = null!;

    protected override void Started()
    {
        message.Open("Dein Fortschritt konnte nicht gespeichert werden.\nBitte versuch es noch einmal.", "OK", null, true, 0);
        timed.Open("보스에게 다시 도전할 수 있어요!", "", null, true, 1000);
        question.Open("Сменить имя за 100 алмазов?", "Подтвердить", "Отмена", null, null, true, 0);
        notice.Open("Den Kampf wirklich verlassen?", "Der Eintritt wird nicht erstattet, und die Belohnung geht verloren.", "Aufgeben", "Weiterkämpfen", null, null, true, -1);

        cGoods[] won = [new(eGoods.Gold, 1234567), new(eGoods.Dia, 150), new(eGoods.SoulStone, 24), new(eGoods.DgTicket, 3)];
        goods[0].Open(won, "Belohnung", "Das Postfach ist jetzt leer.", "Bestätigen", null);
        goods[1].Open([.. Enumerable.Range(0, 17).Select(i => new cGoods(i % 2 == 0 ? eGoods.RelicStone : eGoods.Protein, (i + 1) * 997))], "Reward", "", "OK", null);
        items[0].Open([new((int)eGoods.Dia, 1000)], "Contents");
        items[1].Open([.. Enumerable.Range(0, 8).Select(i => new dItemCount((int)eGoods.Gold + i % 5, 1200 * (i + 1)))], "Что внутри");

        toasts[0].Open("Saved", 1000);
        toasts[1].Open("다른 기기에서 책을 열었어요.", 1000);
        toasts[2].Open("Wartung beginnt in 10 Minuten. Dein Fortschritt ist gesichert.", 1000);
    }
}
