using Bench;

// Every row measures one figure that the project keeps an eye on. A word as argument picks the rows that hold it.
Row[] rows =
[
    .. EngineRows.All,
    .. HubRows.All,
    .. RecordRows.All,
    .. DrawRows.All,
    .. BattleRows.All,
    .. ScreenRows.All,
    .. ProgramRows.All,
    .. ServerRows.All,
    .. RequestRows.All,
    .. SoakRows.All,
];

var table = new Table(Console.Out);
foreach (var row in rows.Where(row => args.All(word => row.Name.Contains(word, StringComparison.OrdinalIgnoreCase))))
{
    table.Print(row);
}
return table.IsWithinLimits ? 0 : 1;
