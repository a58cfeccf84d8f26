/*
 * Writes the painted sprites of one job to a cache file and reads them back for packing. Bake lets
 * SheetDrawing take the sheet apart and SheetPainter paint each sprite; Read must take the fields
 * in the order in which Bake writes them. The file carries no version, so a change of format needs
 * a new Bakery.Version, which changes the file's name.
 */
namespace Inkwell;

/// <summary>The painted sprites of one sheet, as kept in the cache until they are packed.</summary>
static class PaintedSheet
{
    public static void Bake(SheetJob job)
    {
        var drawing = new SheetDrawing(job.Drawing, job.Slots, job.Swaps);
        // Throws on the first turn, before anything is written, so one unknown name fails the
        // whole sheet.
        foreach (var slot in drawing.UnknownSlots)
        {
            throw new InvalidDataException($"{job.Name}: the drawing has no colour slot '{slot}'");
        }
        foreach (var id in drawing.UnknownSwaps)
        {
            throw new InvalidDataException($"{job.Name}: the drawing has no '{id}' to swap");
        }
        var sprites = new List<PaintedSprite>();
        foreach (var sprite in drawing.Sprites())
        {
            if (SheetPainter.Paint(sprite, $"{job.Name}[{sprite.Name}]", drawing.Scale * job.Scale) is { } painted)
            {
                sprites.Add(painted);
            }
        }
        // Process and thread in the name keep two bakers of one sheet apart. Bakery goes by the
        // result's existence, so it may appear only when complete, through the move below.
        var unfinished = $"{job.Result}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}";
        using (var to = new BinaryWriter(File.Create(unfinished)))
        {
            to.Write(sprites.Count);
            foreach (var sprite in sprites)
            {
                sprite.Record.Write(to);
                to.Write(sprite.IsSeamless);
                var packed = PixelCodec.Pack(sprite.Pixels, sprite.Record.Source.Width);
                to.Write(packed.Length);
                to.Write(packed);
            }
        }
        File.Move(unfinished, job.Result, overwrite: true);
    }

    public static List<PaintedSprite> Read(string path)
    {
        using var from = new BinaryReader(new BufferedStream(File.OpenRead(path), 1 << 16));
        var sprites = new List<PaintedSprite>(from.ReadInt32());
        for (var left = sprites.Capacity; left > 0; left--)
        {
            var record = SpriteRecord.Read(from);
            var isSeamless = from.ReadBoolean();
            var packed = from.ReadBytes(from.ReadInt32());
            // The size isn't stored but follows from the record: 10 by 20 pixels take 800 bytes.
            var pixels = new byte[record.Source.Width * record.Source.Height * 4];
            PixelCodec.Unpack(packed, record.Source.Width, pixels);
            sprites.Add(new PaintedSprite(record, pixels, isSeamless));
        }
        return sprites;
    }
}

/// <summary>One sheet to paint: which drawing in which colours and with which helpers swapped, and where the result goes.</summary>
sealed record SheetJob(
    string Name, string Drawing, IReadOnlyDictionary<string, string> Slots, IReadOnlyDictionary<string, string> Swaps, float Scale, string Result);
