using System.Xml.Linq;

namespace Inkwell;

/// <summary>Reads the controller of a figure.</summary>
sealed class ControllerReader(FigureReader figure, XElement root, IReadOnlyDictionary<string, FigureClip> clips)
{
    readonly List<ControllerParameter> parameters = [];
    readonly List<XElement> states = [];

    public ControllerPlan Read()
    {
        foreach (var element in root.Elements())
        {
            if (element.Name == "state")
            {
                states.Add(element);
            }
            else if (Enum.TryParse<ParameterKind>(element.Name.LocalName, ignoreCase: true, out var kind))
            {
                figure.CheckAttributes(element, "name", "value");
                parameters.Add(new ControllerParameter(figure.Text(element, "name"), kind, element.Attribute("value") is { } value ? figure.Number(value) : 0));
            }
            else
            {
                throw figure.Fault(element, $"a controller has no <{element.Name.LocalName}>");
            }
        }
        return new ControllerPlan { Parameters = [.. parameters], States = [.. states.Select(ReadState)] };
    }

    ControllerState ReadState(XElement element)
    {
        figure.CheckAttributes(element, "name", "clip", "when", "hold", "fade", "speed");
        var name = figure.Text(element, "name");
        var clip = element.Attribute("clip")?.Value ?? name;
        return new ControllerState(
            name,
            clips.GetValueOrDefault(clip) ?? throw figure.Fault(element, $"there is no clip '{clip}'"),
            element.Attribute("fade") is { } fade ? figure.Number(fade) : 0.05f,
            element.Attribute("hold")?.Value switch
            {
                null => StateHold.None,
                "end" => StateHold.UntilEnd,
                "always" => StateHold.Always,
                var other => throw figure.Fault(element, $"hold is 'end' or 'always', not '{other}'"),
            },
            element.Attribute("speed") is { } speed ? Parameter(element, speed.Value) : -1,
            Conditions(element),
            [.. element.Elements("exit").Select(ReadExit)]);
    }

    ControllerExit ReadExit(XElement element)
    {
        figure.CheckAttributes(element, "to", "when", "at");
        var to = figure.Text(element, "to");
        var state = states.FindIndex(other => other.Attribute("name")?.Value == to);
        return state >= 0
            ? new ControllerExit(state, element.Attribute("at")?.Value == "end", Conditions(element))
            : throw figure.Fault(element, $"there is no state '{to}'");
    }

    ControllerCondition[] Conditions(XElement element)
    {
        try
        {
            return [.. ControllerCondition.Parse(element.Attribute("when")?.Value ?? "", name => Parameter(element, name))];
        }
        catch (FormatException)
        {
            throw figure.Fault(element, "a condition compares a parameter with a number");
        }
    }

    int Parameter(XElement at, string name)
    {
        var index = parameters.FindIndex(parameter => parameter.Name == name);
        return index >= 0 ? index : throw figure.Fault(at, $"there is no parameter '{name}'");
    }
}
