/*
 * Turns named effect settings into JSON and back, with the same options both ways.
 */
using System.Text.Json;

namespace Hidamari.Engine.Sound;

/// <summary>The configuration of the mixer: named settings of its effects.</summary>
public sealed record SoundSettings
{
    static readonly JsonSerializerOptions json = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase, RespectNullableAnnotations = true };

    public Dictionary<string, EffectSetting> Effects { get; init; } = [];

    public static SoundSettings Read(ReadOnlySpan<byte> file)
    {
        // A file holding only the word null gives no object; thrown as a JsonException, that too
        // reaches the caller as an InvalidDataException.
        try { return JsonSerializer.Deserialize<SoundSettings>(file, json) ?? throw new JsonException("It is empty."); }
        catch (JsonException e) { throw new InvalidDataException($"The sound settings are damaged: {e.Message}", e); }
    }

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(this, json);
}
