/*
 * Turns one record into UTF-8 JSON and back, and leaves the storing of the bytes to the handler
 * set in LocalSaveDataSettings. Loading runs from the handler's bytes through the text to the
 * object, saving the other way. LocalSaveDataSettings.Initialize must come before the first access
 * to a record.
 */
using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using Hidamari.Client.Core.Exceptions;
using Hidamari.Engine.Logging;

namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>One record as JSON text under its key.</summary>
public sealed class JsonLocalSaveData
{
    /// <summary>
    /// Records keep their values in public fields, which the serializer skips without
    /// IncludeFields. Named literals let NaN and the infinities be written as strings instead of
    /// throwing.
    /// </summary>
    static readonly JsonSerializerOptions json = new()
    {
        IncludeFields = true,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new PointConverter() },
    };

    public JsonLocalSaveData(string key)
    {
        Throw.IfArgumentIsNull(key, nameof(key));
        Key = key;
    }

    public string Key { get; }

    /// <summary>
    /// Looked up at each call, so a handler set later also serves records that already exist.
    /// </summary>
    static IFileHandler Handler => LocalSaveDataSettings.Instance?.FileHandler
        ?? throw new InvalidOperationException("LocalSaveDataを利用する前にLocalSaveDataSettings.Initializeを呼ぶ必要があります");

    public bool Exists() => Handler.Exists(Key);
    public void Delete() => Handler.Delete(Key);

    public T Load<T>() where T : new() => JsonSerializer.Deserialize<T>(Encoding.UTF8.GetString(Handler.Load(Key)), json) ?? new T();

    /// <summary>A record that cannot be read is kept under another name and begins anew: it must not stop every later start.</summary>
    public T LoadOrNew<T>() where T : new()
    {
        if (!Exists()) return new T();
        // Only failures of decryption or parsing count as unreadable. An I/O error passes to the
        // caller, and the file stays where it is.
        try { return Load<T>(); }
        catch (Exception e) when (e is CryptographicException or JsonException or ArgumentException)
        {
            Log.Error($"The record {Key} cannot be read ({e.Message}) and was set aside.");
            Handler.SetAside(Key);
            return new T();
        }
    }

    public void Save<T>(T data)
    {
        Throw.IfArgumentIsNull(data, nameof(data));
        Handler.Save(Key, JsonSerializer.SerializeToUtf8Bytes(data, json));
    }

    /// <summary>
    /// Writes a vector as an object with lower-case names, so (1, 2, 3) becomes
    /// {"x":1,"y":2,"z":3}. JSON null reads as the zero vector.
    /// </summary>
    sealed class PointConverter : JsonConverter<Vector3>
    {
        record Point(float x, float y, float z);

        public override Vector3 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            JsonSerializer.Deserialize<Point>(ref reader) is { } p ? new(p.x, p.y, p.z) : default;

        public override void Write(Utf8JsonWriter writer, Vector3 value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, new Point(value.X, value.Y, value.Z));
    }
}
