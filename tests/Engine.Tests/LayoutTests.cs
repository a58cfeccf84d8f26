using System.Numerics;
using Inkwell;

namespace Engine.Tests;

[Collection("engine")]
public sealed class LayoutTests : IDisposable
{
    readonly SceneObject canvas;

    public LayoutTests()
    {
        Inkwell.Engine.Reset();
        Scenes.StartEmpty();
        canvas = Canvas.Create("canvas", 0).Object;
    }

    public void Dispose() => Inkwell.Engine.Reset();

    [Fact]
    public void Groups_place_active_children_and_fit_nested_content()
    {
        var column = Make<Column>(canvas, 400, 0);
        column.FitHeight = true;
        column.Padding = new Edges(10, 20, 10, 20);
        column.Spacing = 5;
        var grid = Make<Grid>(column.Object, 220, 0);
        grid.FitHeight = true;
        grid.CellSize = new(100, 40);
        grid.Spacing = new(20, 10);
        for (var i = 0; i < 3; i++)
        {
            Make<Row>(grid.Object, 1, 1);
        }
        var last = Make<Row>(column.Object, 50, 30);
        last.Object.SetFirst();

        Inkwell.Engine.Step(0.01f);
        Assert.Equal(90, grid.Object.Rect!.Height);
        Assert.Equal(20 + 30 + 5 + 90 + 20, column.Object.Rect!.Height);
        Assert.Equal(new Vector2(10 + 25, -20 - 15), last.Object.Rect!.AnchoredPosition);
        Assert.Equal(new Vector2(50, -70), grid.Object.Child(2).Rect!.AnchoredPosition);

        last.Object.SetActive(false);
        grid.CellSize = new(100, 60);
        column.Align = TextAlign.TopRight;
        column.Rebuild();
        Assert.Equal(20 + 130 + 20, column.Object.Rect!.Height);
        Assert.Equal(400 - 10 - 110, grid.Object.Rect!.AnchoredPosition.X);

        Inkwell.Engine.Step(0.01f);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Inkwell.Engine.Step(0.01f);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void A_list_uses_few_cells_again_and_keeps_its_place_when_refreshed()
    {
        var rows = new Rows(Make<RowCell>(canvas, 400, 100).Object) { Count = 1000 };
        rows.Template.SetActive(false);
        var list = Make<RecycledList>(canvas, 400, 450);
        list.Object.SetActive(false);
        list.Refresh();
        list.Reload();
        list.Source = rows;
        Inkwell.Engine.Step(0.01f);
        Assert.Empty(list.Cells);

        list.Object.SetActive(true);
        Inkwell.Engine.Step(0.01f);
        Assert.Equal([0, 1, 2, 3, 4], list.Cells.Select(cell => cell.DataIndex));
        Assert.Equal(7, list.Content.Children.Count);
        Assert.Equal(100_000 - 500, list.Content.Children[^1].Rect!.Height);

        list.Position = 150;
        list.Position = 50_050;
        Assert.Equal(Enumerable.Range(500, 5), list.Cells.Select(cell => cell.DataIndex));
        Assert.Equal(Enumerable.Range(500, 5), list.Content.Children.Skip(1).SkipLast(1).Select(child => child.Get<RowCell>()!.Row));
        Assert.Equal(-50_050, list.Cells[0].Object.Rect!.AnchoredPosition.Y);
        Assert.True(rows.Made <= 6);

        rows.Offset = 7;
        list.Refresh();
        Assert.Equal((50_050, 507), (list.Position, ((RowCell)list.Cells[0]).Row));

        list.Object.Rect!.Height = 650;
        Inkwell.Engine.Step(0.01f);
        Assert.Equal(7, list.Cells.Count);
        list.Source = rows;
        list.JumpTo(20);
        Inkwell.Engine.Step(0.01f);
        Assert.Equal((2000, 20), (list.Position, list.Cells[0].DataIndex));

        list.Object.SetActive(false);
        rows.Count = 2;
        list.Reload(300);
        Assert.Equal((0, 2), (list.Position, list.Cells.Count));
        Assert.Equal(4, list.Content.Children.Count);

        list.Centered = true;
        list.Reload();
        Assert.Equal(-225, list.Content.Rect!.AnchoredPosition.Y);
        rows.Count = 7;
        list.Reload();
        Assert.Equal(0, list.Content.Rect!.AnchoredPosition.Y);
    }

    [Fact]
    public void A_list_glides_by_wheel_stops_at_its_ends_and_can_be_held()
    {
        var rows = new Rows(Make<RowCell>(canvas, 400, 100).Object) { Count = 10 };
        var list = Make<RecycledList>(canvas, 400, 450);
        list.Source = rows;
        Inkwell.Engine.Step(0.01f);
        Input.Move(0, 0);
        Input.Wheel(-1);
        Step(1);
        Assert.InRange(list.Position, 100, 200);
        Throw(150);
        Step(3);
        Assert.Equal(550, list.Position);
        list.Draggable = false;
        Throw(-150);
        Input.Wheel(1);
        Step(1);
        Assert.Equal(550, list.Position);
    }

    [Fact]
    public void A_list_stays_where_a_finger_holds_it()
    {
        var rows = new Rows(Make<RowCell>(canvas, 400, 100).Object) { Count = 100 };
        var list = Make<RecycledList>(canvas, 400, 450);
        list.Source = rows;
        Inkwell.Engine.Step(0.01f);
        Input.Press(0, 0);
        Step(0.04f);
        Input.Move(0, 100);
        Step(0.5f);
        var held = list.Position;
        Input.Release();
        Step(1);
        Assert.Equal(held, list.Position);

        Throw(150);
        Step(0.2f);
        Input.Press(0, 0);
        Step(0.04f);
        held = list.Position;
        Step(0.2f);
        Assert.Equal(held, list.Position);
    }

    [Fact]
    public void A_part_that_fails_leaves_the_others_in_order()
    {
        var row = Make<Row>(canvas, 400, 100);
        Make<Row>(row.Object, 100, 100).Object.Add<Broken>();
        var second = Make<Row>(row.Object, 100, 100);
        Inkwell.Engine.Step(0.01f);
        Assert.Equal(150, second.Object.Rect!.AnchoredPosition.X);
    }

    [Fact]
    public void A_fitted_text_follows_every_change_of_its_lettering()
    {
        var fit = Make<TextFit>(canvas, 10, 10);
        fit.FitWidth = true;
        var text = fit.Object.Add<Text>();
        text.Value = "letters";
        text.Bold = false;
        Inkwell.Engine.Step(0.01f);
        var thin = fit.Object.Rect!.Width;
        text.Bold = true;
        Inkwell.Engine.Step(0.01f);
        Assert.Equal(text.Measure().X, fit.Object.Rect!.Width);
        Assert.NotEqual(thin, fit.Object.Rect!.Width);
    }

    static void Throw(float distance)
    {
        Input.Press(0, 0);
        Step(0.04f);
        for (var i = 1; i <= 3; i++)
        {
            Input.Move(0, distance * i / 3);
            Step(0.04f);
        }
        Input.Release();
    }

    static void Step(float seconds)
    {
        for (var i = 0; i < seconds * 30; i++)
        {
            Inkwell.Engine.Step(1 / 30f);
        }
    }

    static T Make<T>(SceneObject parent, float width, float height) where T : Component, new()
    {
        var thing = new SceneObject(typeof(T).Name);
        thing.SetParent(parent, keepWorld: false);
        thing.UseRect().Size = new(width, height);
        return thing.Add<T>();
    }

    sealed class Broken : LayoutPart
    {
        protected override void Arrange() => throw new InvalidOperationException("broken part");
    }

    sealed class Rows(SceneObject template) : IListSource
    {
        readonly HashSet<ListCell> made = [];

        public SceneObject Template => template;

        public int Count { get; set; }

        public int Offset { get; set; }

        public int Made => made.Count;

        public int GetNumberOfCells(RecycledList list) => Count;

        public float GetCellViewSize(RecycledList list, int dataIndex) => 100;

        public ListCell GetCellView(RecycledList list, int dataIndex, int cellIndex)
        {
            var cell = list.GetCell<RowCell>(template);
            cell.Rows = this;
            cell.Row = dataIndex + Offset;
            made.Add(cell);
            return cell;
        }
    }

    sealed class RowCell : ListCell
    {
        public Rows? Rows { get; set; }

        public int Row { get; set; }

        public override void RefreshCellView() => Row = DataIndex + Rows!.Offset;
    }
}
