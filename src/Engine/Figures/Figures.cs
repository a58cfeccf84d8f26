using System.Xml;
using System.Xml.Linq;

namespace Inkwell;

/// <summary>The figures of a content folder, by name; its particle effects are listed along with them. A file holds one figure or, under &lt;figures&gt;, many short ones.</summary>
public static class Figures
{
    static readonly Dictionary<string, (XElement Element, string File)> Sources = [];
    static readonly Dictionary<string, Figure?> Built = [];

    public static IEnumerable<string> Names => Sources.Keys;

    /// <summary>Lists all figures below a folder; each is built when it is first asked for.</summary>
    public static void Open(string folder)
    {
        Sources.Clear();
        Built.Clear();
        Assets.Provide(Find);
        Effects.Clear();
        if (!Directory.Exists(folder))
        {
            return;
        }
        foreach (var file in Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories))
        {
            try
            {
                var root = XDocument.Load(file, LoadOptions.SetLineInfo | LoadOptions.SetBaseUri).Root!;
                if (root.Name == "figure")
                {
                    Add(Path.GetFileNameWithoutExtension(file), root, file);
                }
                foreach (var one in root.Name.LocalName is "figures" or "effects" ? root.Elements() : [])
                {
                    AddNamed(one, file);
                }
            }
            catch (XmlException broken)
            {
                Log.Error($"{file}({broken.LineNumber}): {broken.Message}");
            }
        }
    }

    /// <summary>The figure of that name, or none when there is none or it is at fault.</summary>
    public static Figure? Find(string name)
    {
        if (!Built.TryGetValue(name, out var figure) && Sources.TryGetValue(name, out var source))
        {
            try
            {
                figure = FigureReader.Read(name, source.Element, source.File, other => Sources.GetValueOrDefault(other));
            }
            catch (InvalidDataException fault)
            {
                Log.Error(fault.Message);
            }
            Built[name] = figure;
        }
        return figure;
    }

    static void AddNamed(XElement element, string file)
    {
        var isEffect = element.Name == "effect";
        if (element.Attribute("name")?.Value is not { Length: > 0 } name)
        {
            Log.Error($"{file}({((IXmlLineInfo)element).LineNumber}): {(isEffect ? "an effect" : "a figure")} needs a name");
        }
        else if (isEffect)
        {
            Effects.Add(name, element, file);
        }
        else
        {
            Add(name, element, file);
        }
    }

    static void Add(string name, XElement element, string file)
    {
        if (!Sources.TryAdd(name, (element, file)))
        {
            Log.Error($"{file}: there is another figure named {name}");
        }
    }
}
