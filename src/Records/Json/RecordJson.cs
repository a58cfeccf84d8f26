using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace XemDataFormat;

/// <summary>Turns records into JSON and back.</summary>
/// <remarks>
/// Reading starts from the record as constructed: a key that is missing or null keeps that value, an unknown key is
/// ignored. Text that is not of the record's form fails as a whole with a <see cref="RecordFormatException"/>.
/// </remarks>
public static class RecordJson
{
    /// <summary>The form of the game's JSON, for libraries that write records themselves.</summary>
    public static JsonSerializerOptions Options { get; } = new()
    {
        IncludeFields = true,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new RecordContracts(),
        Converters = { new FiniteNumbers() },
    };

    [ThreadStatic]
    static ArrayBufferWriter<byte>? buffer;

    [ThreadStatic]
    static Utf8JsonWriter? writer;

    /// <summary>The record as UTF-8 JSON.</summary>
    public static byte[] Write(object record) => JsonSerializer.SerializeToUtf8Bytes(record, record.GetType(), Options);

    /// <summary>The record as UTF-8 JSON, only until this thread calls again: for those who just look at it.</summary>
    public static ReadOnlySpan<byte> WriteBriefly(object record)
    {
        buffer ??= new ArrayBufferWriter<byte>();
        writer ??= new Utf8JsonWriter(buffer, new JsonWriterOptions { Encoder = Options.Encoder, SkipValidation = true });
        buffer.ResetWrittenCount();
        writer.Reset();
        JsonSerializer.Serialize(writer, record, record.GetType(), Options);
        return buffer.WrittenSpan;
    }

    /// <summary>The record as JSON text.</summary>
    public static string WriteText(object record) => JsonSerializer.Serialize(record, record.GetType(), Options);

    /// <summary>The record that the text holds; null when it holds none.</summary>
    public static T? Read<T>(string json)
        where T : class => (T?)Read(json, typeof(T));

    /// <summary>The record that the UTF-8 text holds; null when it holds none.</summary>
    public static T? Read<T>(ReadOnlySpan<byte> json)
        where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(json, Options);
        }
        catch (JsonException error)
        {
            throw Failure(typeof(T), error);
        }
    }

    /// <summary>The record of the given type that the text holds; null when it holds none.</summary>
    public static object? Read(string json, Type type) => Read(Encoding.UTF8.GetBytes(json), type);

    /// <summary>The record of the given type that the UTF-8 text holds; null when it holds none.</summary>
    public static object? Read(ReadOnlySpan<byte> json, Type type)
    {
        try
        {
            return JsonSerializer.Deserialize(json, type, Options);
        }
        catch (JsonException error)
        {
            throw Failure(type, error);
        }
    }

    static RecordFormatException Failure(Type type, JsonException error) =>
        new(type.Name, error.Path?.TrimStart('$', '.') ?? "", error);

    /// <summary>A number beyond the range of its field would be read as infinity, which can never be written again.</summary>
    sealed class FiniteNumbers : JsonConverter<float>
    {
        public override float Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.GetSingle() is var value && float.IsFinite(value) ? value : throw new JsonException("The number is out of range.");

        public override void Write(Utf8JsonWriter writer, float value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
    }
}
