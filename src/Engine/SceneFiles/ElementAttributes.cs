namespace Inkwell;

/// <summary>An attribute as written, with its own place: it may come from a style or template elsewhere.</summary>
readonly record struct ElementAttribute(string Name, string Value, string File, int Line);

/// <summary>The attributes of an element, in the order in which they are set on its object.</summary>
sealed class ElementAttributes : List<ElementAttribute>
{
    public string? this[string name]
    {
        get
        {
            foreach (var attribute in this)
            {
                if (attribute.Name == name)
                {
                    return attribute.Value;
                }
            }
            return null;
        }
    }

    /// <summary>Adds an attribute, or puts it where an earlier one of its name stands.</summary>
    public void Set(ElementAttribute attribute)
    {
        var index = FindIndex(known => known.Name == attribute.Name);
        if (index < 0)
        {
            Add(attribute);
        }
        else
        {
            this[index] = attribute;
        }
    }
}
