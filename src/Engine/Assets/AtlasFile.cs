/*
 * Holds the binary layout of an atlas: a marker number, a table of pages, a table of sprites, then
 * the packed pixels of the pages back to back. Write puts all of it out in one go. ReadHeader
 * reads only the tables and works out where each page's pixels begin; ReadPixels later takes such
 * a page record, reads just that stretch and has PixelCodec unpack it. Nothing in the file names
 * its fields, so writing and reading must keep the same order and widths.
 */
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Inkwell;

/// <summary>What an atlas remembers of one sprite: its name, place and box.</summary>
readonly record struct SpriteRecord(string Name, int Page, Rectangle Source, Vector2 Size, Vector2 Pivot, Edges Bleed, Edges Slice, float DrawingScale)
{
    /// <summary>
    /// The narrow types set the limits: a page index must fit in 0 to 255, and the source
    /// rectangle's numbers in 0 to 65,535.
    /// </summary>
    public void Write(BinaryWriter to)
    {
        to.Write(Name);
        to.Write((byte)Page);
        to.Write((ushort)Source.X);
        to.Write((ushort)Source.Y);
        to.Write((ushort)Source.Width);
        to.Write((ushort)Source.Height);
        to.Write(Size.X);
        to.Write(Size.Y);
        to.Write(Pivot.X);
        to.Write(Pivot.Y);
        WriteEdges(to, Bleed);
        WriteEdges(to, Slice);
        to.Write(DrawingScale);
    }

    /// <summary>
    /// Relies on C# evaluating arguments from left to right, so the reads follow the order of
    /// Write; swapping two arguments would swap what is read.
    /// </summary>
    public static SpriteRecord Read(BinaryReader from) => new(
        from.ReadString(),
        from.ReadByte(),
        new Rectangle(from.ReadUInt16(), from.ReadUInt16(), from.ReadUInt16(), from.ReadUInt16()),
        new Vector2(from.ReadSingle(), from.ReadSingle()),
        new Vector2(from.ReadSingle(), from.ReadSingle()),
        ReadEdges(from),
        ReadEdges(from),
        from.ReadSingle());

    static void WriteEdges(BinaryWriter to, Edges edges)
    {
        // The flag lets edges that are all zero take one byte instead of seventeen; ReadEdges then
        // yields the default, which is zero as well.
        to.Write(!edges.IsZero);
        if (!edges.IsZero)
        {
            to.Write(edges.Left);
            to.Write(edges.Top);
            to.Write(edges.Right);
            to.Write(edges.Bottom);
        }
    }

    static Edges ReadEdges(BinaryReader from) =>
        from.ReadBoolean() ? new Edges(from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle()) : default;
}

/// <summary>One file of packed pages with the list of its sprites in front.</summary>
sealed class AtlasFile
{
    const int Magic = 0x314B4E49;

    public required IReadOnlyList<PageRecord> Pages { get; init; }

    /// <summary>Sprites by their full address.</summary>
    public required IReadOnlyList<SpriteRecord> Sprites { get; init; }

    public static void Write(string path, IReadOnlyList<(int Width, int Height, byte[] Packed)> pages, IReadOnlyList<SpriteRecord> sprites)
    {
        // Written beside the target under a name with the process id and moved only when complete,
        // so a write that breaks off leaves the old atlas whole and two processes don't share an
        // unfinished file.
        var unfinished = $"{path}.{Environment.ProcessId}";
        using (var to = new BinaryWriter(File.Create(unfinished)))
        {
            to.Write(Magic);
            to.Write(pages.Count);
            foreach (var (width, height, packed) in pages)
            {
                to.Write((ushort)width);
                to.Write((ushort)height);
                // Only lengths are stored; ReadHeader gets the offsets by adding them up, so the
                // pixels below must follow in the same order without gaps.
                to.Write(packed.Length);
            }
            to.Write(sprites.Count);
            foreach (var sprite in sprites)
            {
                sprite.Write(to);
            }
            foreach (var page in pages)
            {
                to.Write(page.Packed);
            }
        }
        File.Move(unfinished, path, overwrite: true);
    }

    public static AtlasFile ReadHeader(string path)
    {
        using var from = new BinaryReader(new BufferedStream(File.OpenRead(path), 1 << 16));
        if (from.ReadInt32() != Magic)
        {
            throw new InvalidDataException($"{path} is no atlas of this version");
        }
        var pages = new PageRecord[from.ReadInt32()];
        for (var i = 0; i < pages.Length; i++)
        {
            // The offset stays 0 for now, because the sprite table in between has no fixed length.
            pages[i] = new PageRecord(from.ReadUInt16(), from.ReadUInt16(), 0, from.ReadInt32());
        }
        var sprites = new SpriteRecord[from.ReadInt32()];
        for (var i = 0; i < sprites.Length; i++)
        {
            sprites[i] = SpriteRecord.Read(from);
        }
        // The pixels start where the tables end: if that is at 900 and the pages take 100 and 50
        // bytes, their offsets are 900 and 1000.
        var offset = from.BaseStream.Position;
        for (var i = 0; i < pages.Length; i++)
        {
            pages[i] = pages[i] with { Offset = offset };
            offset += pages[i].Length;
        }
        return new AtlasFile { Pages = pages, Sprites = sprites };
    }

    public static byte[] ReadPixels(string path, PageRecord page)
    {
        var packed = new byte[page.Length];
        using (var file = File.OpenHandle(path))
        {
            var done = 0;
            while (done < packed.Length)
            {
                // A read may bring fewer bytes than asked for, so the loop goes on from where the
                // last one ended; zero means the end of the file.
                var count = RandomAccess.Read(file, packed.AsSpan(done), page.Offset + done);
                if (count == 0)
                {
                    throw new EndOfStreamException($"{path} ends too early");
                }
                done += count;
            }
        }
        // The array may start with random content, since Unpack goes on until each pixel is
        // written.
        var pixels = GC.AllocateUninitializedArray<byte>(page.Width * page.Height * 4);
        PixelCodec.Unpack(packed, page.Width, pixels);
        return pixels;
    }

    public readonly record struct PageRecord(int Width, int Height, long Offset, int Length);
}
