namespace SpiltInk;

/// <summary>Fills the goods cells, reward cards and battle texts: for a look at them.</summary>
public class KitGallery : Component
{
    [Scene] readonly GoodsSimpleItem[] cells = null!;
    [Scene] readonly GetGoodsUIItem[] cards = null!;
    [Scene] readonly UIGaugeFull full = null!;
    [Scene] readonly Spinner spinner = null!;
    [Scene] readonly SceneObject damageText = null!;
    [Scene] readonly SceneObject buffText = null!;
    [Scene] readonly SceneObject goldText = null!;
    [Scene] readonly SceneObject hpBar = null!;

    protected override void Started()
    {
        // Opened by itself it has no tables yet, and without their rows items have no pictures.
        DataHandler.InitDataHandler();
        eGoods[] goods =
        [
            eGoods.Gold, eGoods.Dia, eGoods.SoulStone, eGoods.RelicStone, eGoods.Protein, eGoods.DgTicket,
            (eGoods)(IdPreset.Weapon + 1), (eGoods)(IdPreset.Weapon + 25), (eGoods)(IdPreset.Costume + 45), (eGoods)(IdPreset.Relic + 3), (eGoods)(IdPreset.Comrade + 5), (eGoods)(IdPreset.Skin + 2),
        ];
        for (var i = 0; i < cells.Length; i++)
        {
            cells[i].SetGoods(goods[i], BigInteger.Pow(12, i + 1));
        }
        for (var i = 0; i < cards.Length; i++)
        {
            cards[i].SetData(IdPreset.Weapon + 1 + (i + 1) * 10, i + 3, i * 3, IdPreset.Weapon, i % 2 == 0);
        }
        CallEvery(0, 1.7f, () => Array.ForEach(cards, card => card.TweeningItem()));
        full.SetLightTurnOn();
        spinner.SpinnerOn();
        var camera = Object.Add<Camera>();
        camera.ShowsWorld = false;
        TouchViewer.Instance.SetCamera(camera);
        ShowBattleTexts();
    }

    void ShowBattleTexts()
    {
        var field = Object.Find("image/texts")!;
        UIPoolFactory.InitPool(field);
        UIPoolFactory.SetDamageTextPoolList(damageText);
        UIPoolFactory.SetBuffTextPoolList(buffText);
        UIPoolFactory.SetGetGoldTextPoolList(goldText);
        UIPoolFactory.SetHPBarPoolList(hpBar);
        Put(UIPoolFactory.PlayDamageTextUI(8420000, true, 0), -180, 120);
        Put(UIPoolFactory.PlayDamageTextUI(84200000000, false, 2), 150, 60);
        Put(UIPoolFactory.PlayBuffTextUI(eEffectType.AtkBuff), -160, -30);
        Put(UIPoolFactory.PlayGetGoldTextUI(12400), 200, -60);
        for (var i = 0; i < 3; i++)
        {
            var bar = UIPoolFactory.PlayHPBarUI()!;
            bar.Get<Slider>()!.Value = 1 - i * 0.35f;
            foreach (var part in bar.GetAllBelow<Image>())
            {
                part.Alpha = 1;
            }
            Put(bar, -200 + i * 190, -150);
        }
    }

    static void Put(SceneObject? thing, float x, float y)
    {
        thing!.Rect!.AnchoredPosition = new Vector2(x, y);
        thing.LocalScale = Vector3.One;
        thing.SetActive(true);
    }
}
