using System.Numerics;
using Inkwell;

namespace Engine.Tests;

[Collection("engine")]
public sealed class TextTests : IDisposable
{
    readonly Text text;

    public TextTests()
    {
        Inkwell.Engine.Reset();
        Scenes.StartEmpty();
        text = new SceneObject("text").Add<Text>();
        text.Rect.Size = new Vector2(300, 60);
    }

    public void Dispose() => Inkwell.Engine.Reset();

    [Fact]
    public void Fitting_shrinks_only_what_is_too_long_and_keeps_the_own_breaks()
    {
        text.AutoFit = true;
        text.Size = 40;
        text.Value = "short";
        Assert.Equal(40, text.ShownSize);
        text.Value = "a line that has to become much smaller to find room";
        var wrapped = text.ShownSize;
        Assert.InRange(wrapped, 12, 30);
        Assert.True(text.ShownExtent.X <= 300);
        text.Wrap = false;
        Assert.True(text.ShownSize < wrapped);

        text.AutoFit = false;
        text.Size = 10;
        text.Value = "one\ntwo\nthree";
        Assert.Equal(3, text.ShownExtent.Y / 12.5f, 3);

        text.Wrap = true;
        text.Value = "mmm";
        text.Rect.Width = text.Measure().X - 1;
        text.Value = "i mmm";
        Assert.True(text.ShownExtent.X <= text.Rect.Width);
    }

    [Theory]
    [InlineData("wwwww ii !", "wwwww ii", "wwwww\nii !")]
    [InlineData("wwwww ii : wwwwww", "wwwww ii", "wwwww\nii :\nwwwwww")]
    [InlineData("wwwww 50 %", "wwwww 50", "wwwww\n50 %")]
    [InlineData("wwwww 50\u00A0w", "wwwww 50", "wwwww\n50\u00A0w")]
    [InlineData("wwwwww « ii »", "wwwwww «", "wwwwww\n« ii »")]
    [InlineData("漢字漢「字", "漢字漢「", "漢字漢\n「字")]
    [InlineData("漢字チケット", "漢字チケッ", "漢字\nチケット")]
    public void A_line_neither_starts_nor_ends_with_a_mark_that_belongs_to_the_next_word(string value, string room, string lines)
    {
        text.Value = room;
        text.Rect.Width = text.Measure().X + 1;
        text.Value = lines;
        var wanted = text.ShownExtent;
        text.Value = value;
        Assert.Equal(wanted, text.ShownExtent);
    }

    [Theory]
    [InlineData("報酬がきっとふえる", "報酬がきっ", "報酬がきっ\nとふえる")]
    [InlineData("敵は休まず", "敵は休ま", "敵は\n休まず")]
    [InlineData("柱をたたこう", "柱をたた", "柱を\nたたこう")]
    [InlineData("起きて！グローブが", "起きて！グローブ", "起きて！\nグローブが")]
    public void Japanese_breaks_between_phrases_where_that_takes_no_more_lines(string value, string room, string lines)
    {
        text.Align = TextAlign.Left;
        text.Value = room;
        text.Rect.Width = text.Measure().X + 1;
        text.Value = lines;
        var wanted = text.ShownExtent;
        text.Value = value;
        Assert.Equal(wanted.X, text.ShownExtent.X, 2);
        Assert.Equal(wanted.Y, text.ShownExtent.Y, 2);
    }

    [Theory]
    [InlineData("漢字漢字漢字漢", "漢字漢字漢字", "漢字漢字\n漢字漢")]
    [InlineData("wwww wwww w", "wwww wwww", "wwww\nwwww w")]
    [InlineData("漢字漢字漢字、漢字漢字", "漢字漢字漢字漢字", "漢字漢字漢字、\n漢字漢字")]
    public void Only_a_text_in_the_middle_has_equal_lines_or_ends_them_at_pauses(string value, string room, string lines)
    {
        text.Value = room;
        var width = text.Measure().X;
        text.Rect.Width = width + 1;
        text.Value = lines;
        var wanted = text.ShownExtent.X;
        text.Value = value;
        Assert.Equal(wanted, text.ShownExtent.X, 2);
        text.Align = TextAlign.Left;
        Assert.Equal(width, text.ShownExtent.X, 2);
    }

    [Fact]
    public void A_family_that_the_system_lacks_gives_way_to_the_next_one()
    {
        text.Value = "Willow";
        var width = text.Measure().X;
        Fonts.Prefer("no such family");
        var other = text.Measure().X;
        Fonts.Prefer();
        Assert.Equal(width, other);
    }

    [Fact]
    public void The_games_own_letters_write_what_is_bold_as_far_as_they_go()
    {
        Fonts.Add(Path.Combine(Tools.FindRoot(), "content", "letters", "spilt.ttf"));
        var (latin, korean) = (WidthOf("Tower"), WidthOf("탑"));
        text.Font = "Spilt";
        Assert.NotEqual(latin, WidthOf("Tower"));
        Assert.Equal(korean, WidthOf("탑"));
        Assert.True(WidthOf("AV") < WidthOf("A") + WidthOf("V") - 0.5f, "letters that lean apart stand closer");
        Assert.Equal(WidthOf("808"), WidthOf("111"), 3);

        text.Bold = false;
        var plain = WidthOf("Tower");
        text.Font = null;
        Assert.Equal(WidthOf("Tower"), plain);
    }

    [Fact]
    public void Without_a_sound_file_of_letters_the_log_says_so_and_the_systems_take_their_place()
    {
        var file = Path.Combine(Directory.CreateTempSubdirectory().FullName, "own.ttf");
        var lines = new List<string>();
        Log.Written += lines.Add;
        Fonts.Add(file);
        File.Copy(Path.Combine(Tools.FindRoot(), "content", "letters", "spilt.ttf"), file);
        using (var half = File.OpenWrite(file))
        {
            half.SetLength(half.Length / 2);
        }
        Fonts.Add(file);
        Log.Written -= lines.Add;
        Directory.Delete(Path.GetDirectoryName(file)!, true);
        Assert.Equal(2, lines.Count(line => line.Contains(file, StringComparison.Ordinal)));

        var usual = WidthOf("Tower");
        text.Font = "Own";
        Assert.Equal(usual, WidthOf("Tower"));
    }

    [Fact]
    public void A_colour_is_written_as_texts_read_it()
    {
        Assert.Equal("#0C80FF40", $"{Color.Parse("#0C80FF40")}");
        Assert.Equal("#FF000000", $"{new Color(2, 0, -1, 0)}");
    }

    [Fact]
    public void A_link_is_found_under_its_letters_whatever_its_id_holds()
    {
        var id = "0#12 a#\"Mira\"# #FF0000";
        text.Rich = true;
        text.Align = TextAlign.Left;
        text.Value = $"ab <link=\"{id}\"><color=#FF0000>long link</color></link>";
        var end = text.Rect.Min.X + text.Measure().X;
        Assert.Equal(id, text.LinkAt(new Vector2(end - 10, 0)));
        Assert.Null(text.LinkAt(new Vector2(text.Rect.Min.X + 5, 0)));

        text.Value = "<color=#00FF00>x";
        var shown = text.Measure().X;
        text.Rich = false;
        Assert.True(text.Measure().X > shown * 8);
    }

    float WidthOf(string value)
    {
        text.Value = value;
        return text.Measure().X;
    }
}
