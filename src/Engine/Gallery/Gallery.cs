/*
 * Drives a demonstration scene in which widgets report what was done to them and a figure fights
 * without end. Created fills the texts, the dropdown and the list, and Shown starts the Fight
 * routine. The public handlers pass their message to Tell, which shows the latest three lines. The
 * class is also the list's source, handing out GalleryRow cells that are filled when the list asks
 * for them.
 */
using System.Collections;

namespace Inkwell;

/// <summary>Shows every widget at work: the engine's own visual test.</summary>
public sealed class Gallery : Component, IListSource
{
    const int Rows = 1000;

    /// <summary>One line in each language that the letters must cover.</summary>
    static readonly string[] Lines =
    [
        "English: ready!", "Deutsch: größer", "Français: déjà", "Español: ¡listo!", "Русский: вперёд",
        "한국어: 준비 완료", "日本語: 準備できた", "简体中文: 准备好了", "繁體中文: 準備好了",
    ];

    [Scene] readonly FigureAnimation hero = null!;
    [Scene] readonly ParticleSystem sparks = null!;
    [Scene] readonly Text txtEvents = null!;
    [Scene] readonly Toggle toggle = null!;
    [Scene] readonly Dropdown choice = null!;
    [Scene] readonly Text[] languages = null!;
    [Scene] readonly RecycledList list = null!;
    [Scene] readonly GalleryRow row = null!;

    readonly Queue<string> told = [];
    int count;

    public int GetNumberOfCells(RecycledList list) => Rows;

    public float GetCellViewSize(RecycledList list, int dataIndex) => 96;

    public ListCell GetCellView(RecycledList list, int dataIndex, int cellIndex)
    {
        // The cell may have shown another row before, so Show has to set every text in it.
        var cell = list.GetCell(row);
        cell.Show(dataIndex);
        return cell;
    }

    public void Count() => Tell($"clicked {++count} times");

    public void Back() => list.Reload();

    public void Switched(bool isOn) => Tell(isOn ? "switched on" : "switched off");

    public void Chosen(int index) => Tell($"chose {choice.Options[index].Text}");

    public void Named(string name) => Tell($"hello, {name}");

    public void Slid(float value) => Tell($"slid to {value:0.00}");

    /// <summary>Called by the hero's clip at the moment of the blow.</summary>
    public void NormalAttack()
    {
        sparks.Play();
        Tell("the punch lands");
    }

    /// <summary>Called by the hero's clip when it ends.</summary>
    public void ChangeAnimState(int state) => Tell("the clip ends");

    protected internal override void Created()
    {
        // Needs at least as many text fields in the scene as there are lines, nine now; a new line
        // needs a new field too.
        for (var i = 0; i < Lines.Length; i++)
        {
            languages[i].Value = Lines[i];
        }
        choice.SetOptions([new("First line"), new("Second line"), new("Third line")]);
        list.Source = this;
        Tell(toggle.IsOn ? "ready" : "the switch should be on");
    }

    protected internal override void Shown() => StartRoutine(Fight());

    /// <summary>Walks, then punches, again and again.</summary>
    IEnumerator Fight()
    {
        while (true)
        {
            // SetAnimation tells by its result whether the walk could be set; a hero without one
            // idles instead.
            if (!hero.SetAnimation(0, "walk", true))
            {
                hero.SetAnimation(0, "idle", true);
            }
            yield return new WaitForSeconds(1.6f);
            // Alternates attack-0 and attack-1, twice each. With the walk, one round takes 1.6 + 4
            // × 0.4 = 3.2 seconds.
            for (var i = 0; i < 4; i++)
            {
                hero.SetAnimation(0, $"attack-{i % 2}", false);
                yield return new WaitForSeconds(0.4f);
            }
        }
    }

    void Tell(string line)
    {
        told.Enqueue(line);
        // One line joins per call, so dropping a single one is enough to stay at three.
        if (told.Count > 3)
        {
            told.Dequeue();
        }
        txtEvents.Value = string.Join('\n', told);
    }
}

/// <summary>A row of the gallery's list.</summary>
public sealed class GalleryRow : ListCell
{
    [Scene] readonly Text title = null!;
    [Scene] readonly Text txtLevel = null!;

    public void Show(int index)
    {
        title.Value = $"Row {index + 1}";
        // Made-up levels from 0 to 99 that differ between neighbours: index 15 gives 105 % 100 =
        // 5. They repeat after 100 rows.
        txtLevel.Value = $"Lv.{index * 7 % 100}";
    }
}
