/*
 * Reshapes the JSON contract of object types so that only fields travel, in a settled order.
 * RecordJson puts this resolver into its options, and the serializer asks GetTypeInfo for the
 * contract of a type. Shape then filters, sorts and guards the properties that the base resolver
 * found.
 */
using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace XemDataFormat;

/// <summary>Which fields of a record JSON carries, and in which order.</summary>
internal sealed class RecordContracts : DefaultJsonTypeInfoResolver
{
    public override JsonTypeInfo GetTypeInfo(Type type, JsonSerializerOptions options)
    {
        var info = base.GetTypeInfo(type, options);
        if (info.Kind == JsonTypeInfoKind.Object)
        {
            Shape(info);
        }

        return info;
    }

    static void Shape(JsonTypeInfo info)
    {
        // Fields of a base class come first, since Depth is 2 for SerializationBase and 3 for
        // cGoods. ToArray must run before the list is cleared, or the lazy query would find it
        // empty.
        var carried = info.Properties
            .Where(property => property.AttributeProvider is FieldInfo && IsCarried(property.PropertyType))
            .OrderBy(property => Depth(((FieldInfo)property.AttributeProvider!).DeclaringType))
            .ThenBy(property => ((FieldInfo)property.AttributeProvider!).MetadataToken)
            .ToArray();
        info.Properties.Clear();
        foreach (var property in carried)
        {
            GuardAgainstNull(property);
            info.Properties.Add(property);
        }
    }

    /// <summary>Big integers, date-times and dictionaries have twin fields that carry them.</summary>
    static bool IsCarried(Type type)
    {
        // Looks through one array layer, so BigInteger[] is left out just like BigInteger.
        var element = type.IsArray ? type.GetElementType()! : type;
        return element != typeof(BigInteger) && element != typeof(DateTime) && !element.IsAssignableTo(typeof(IDictionary));
    }

    static int Depth(Type? type)
    {
        var depth = 0;
        for (; type != null; type = type.BaseType)
        {
            depth++;
        }

        return depth;
    }

    /// <summary>A null counts as a missing key, and no array is ever read with a hole in it.</summary>
    static void GuardAgainstNull(JsonPropertyInfo property)
    {
        // Text twins may take a null, which the Twin readers handle themselves.
        var isTextTwin = property.Name.StartsWith('_') && property.PropertyType is var type && (type == typeof(string) || type == typeof(string[]));
        if (property.PropertyType.IsValueType || isTextTwin || property.Set is not { } set)
        {
            return;
        }

        property.Set = (record, value) =>
        {
            // Arrays of value types such as int[] don't match this pattern and can't hold a null.
            if (value is object?[] items && Array.IndexOf(items, null) >= 0)
            {
                throw new RecordFormatException(record.GetType().Name, property.Name, "null", "an entry");
            }

            // Skipping the setter keeps the value that the constructor gave the field.
            if (value != null)
            {
                set(record, value);
            }
        };
    }
}
