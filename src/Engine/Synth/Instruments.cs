/*
 * Sorts lines into lists of layers: an "instrument" line with a name begins a list, and the layer
 * lines after it fill that list until the next such line.
 */
namespace Inkwell;

/// <summary>The layers of every instrument, by name.</summary>
sealed class Instruments
{
    readonly Dictionary<string, List<Layer>> known = [];

    public Instruments(string[] lines, string path)
    {
        List<Layer>? current = null;
        Lines.Read(lines, path, line =>
        {
            if (line.Split(' ') is ["instrument", var name])
            {
                // The dictionary and current share one list, so layers added later show up under
                // the name. A repeated name makes Add throw.
                known.Add(name, current = []);
            }
            else if (current != null && Layer.Parse(line) is { } layer)
            {
                current.Add(layer);
            }
            else
            {
                throw new FormatException($"'{line}' is no layer of an instrument");
            }
        });
    }

    public List<Layer> Find(string name) =>
        known.TryGetValue(name, out var layers) ? layers : throw new FormatException($"there is no instrument '{name}'");
}
