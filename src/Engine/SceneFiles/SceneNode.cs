/*
 * Reads a scene file into a tree of nodes that keep their file and line, so that later faults can
 * point at the place. The public Read opens the file and turns failures into faults; the private
 * one walks the XML with a stack of open elements. No root comes back from a file that fails, and
 * SceneFiles.Unreadable finds such files by that.
 */
using System.Xml;

namespace Inkwell;

/// <summary>One element of a scene file.</summary>
sealed class SceneNode(string name, string file, int line)
{
    public string Name { get; } = name;

    public string File { get; } = file;

    public int Line { get; } = line;

    public ElementAttributes Attributes { get; } = [];

    public List<SceneNode> Children { get; } = [];

    public string? this[string name] => Attributes[name];

    /// <summary>Reads a file; what can't be read at all is one fault, and no element.</summary>
    public static SceneNode? Read(string path, string file, SceneFaults faults)
    {
        try
        {
            using var text = new StreamReader(path);
            using var reader = XmlReader.Create(text, new XmlReaderSettings { IgnoreComments = true, IgnoreWhitespace = true });
            return Read(reader, file, faults);
        }
        catch (XmlException error)
        {
            // An error halfway through drops the nodes read so far, so a broken file never gives
            // half a tree.
            faults.Add(file, error.LineNumber, error.Message);
        }
        catch (IOException)
        {
            faults.Add(file, 0, "can't be opened");
        }
        return null;
    }

    static SceneNode? Read(XmlReader reader, string file, SceneFaults faults)
    {
        var place = (IXmlLineInfo)reader;
        var open = new Stack<SceneNode>();
        SceneNode? root = null;
        while (reader.Read())
        {
            switch (reader.NodeType)
            {
                case XmlNodeType.Element:
                    var node = new SceneNode(reader.Name, file, place.LineNumber);
                    // Has to be read before the loop moves the reader on to the attributes, where
                    // it no longer tells about the element.
                    var isEmpty = reader.IsEmptyElement;
                    while (reader.MoveToNextAttribute())
                    {
                        // Takes the attribute's own line, which differs from the element's when a
                        // tag runs over several lines.
                        node.Attributes.Add(new ElementAttribute(reader.Name, reader.Value, file, place.LineNumber));
                    }
                    if (open.TryPeek(out var parent))
                    {
                        parent.Children.Add(node);
                    }
                    root ??= node;
                    // An element like <a/> has no end tag to pop it; if pushed, it would take its
                    // following siblings as children.
                    if (!isEmpty)
                    {
                        open.Push(node);
                    }
                    break;
                case XmlNodeType.EndElement:
                    open.Pop();
                    break;
                case XmlNodeType.Text:
                    // Text is only reported and reading goes on, so one pass can find several such
                    // places.
                    faults.Add(file, place.LineNumber, $"stray text '{reader.Value.Trim()}': everything is said in attributes");
                    break;
            }
        }
        return root;
    }
}
