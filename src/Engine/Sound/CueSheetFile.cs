using System.Buffers.Binary;
using System.IO.Hashing;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Hidamari.Engine.Sound;

/// <summary>
/// How cue sheets are stored: a mark, the length of the description, the description as JSON, then the waves. The waves may lie
/// in a file of their own, which starts with its own mark.
/// </summary>
public static class CueSheetFile
{
    static ReadOnlySpan<byte> SheetMark => "HDSHEET1"u8;
    static ReadOnlySpan<byte> WavesMark => "HDWAVES1"u8;
    const int HeadBytes = 12;

    static readonly JsonSerializerOptions json = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
        Converters = { new JsonStringEnumConverter() },
        RespectNullableAnnotations = true,
    };

    /// <summary>Opens a part of a file, or all of it.</summary>
    delegate Stream Opening(int start = 0, int? length = null);

    /// <param name="waves">The second file of a sheet that keeps its waves apart.</param>
    /// <exception cref="InvalidDataException">The data is no sheet, is damaged, or the two files do not belong together.</exception>
    public static CueSheet Read(string name, byte[] sheet, byte[]? waves = null) => Read(name, Within(sheet), Within(waves ?? []));

    /// <summary>Reads the waves from the files whenever they are needed, also when newer files have taken their places meanwhile.</summary>
    /// <exception cref="IOException">A file cannot be read.</exception>
    /// <inheritdoc cref="Read(string, byte[], byte[])"/>
    public static CueSheet Open(string name, string path, string? wavesPath) => Read(name, Within(path), wavesPath == null ? Within([]) : Within(wavesPath));

    static Opening Within(byte[] file) => (start, length) => new MemoryStream(file, start, length ?? file.Length, writable: false);

    static Opening Within(string path)
    {
        var file = File.OpenHandle(path, share: FileShare.ReadWrite | FileShare.Delete);
        return (start, length) => new FilePart(file, start, length ?? (int)RandomAccess.GetLength(file));
    }

    static CueSheet Read(string name, Opening openSheet, Opening openWaves)
    {
        using var sheet = openSheet();
        if (!StartsWith(sheet, SheetMark)) throw new InvalidDataException($"{name} is no cue sheet.");
        Span<byte> number = stackalloc byte[sizeof(int)];
        var length = sheet.ReadAtLeast(number, number.Length, throwOnEndOfStream: false) < number.Length ? -1 : BinaryPrimitives.ReadInt32LittleEndian(number);
        if (length < 0 || length > sheet.Length - HeadBytes) throw new InvalidDataException($"{name}: the cue sheet is cut off.");

        var description = new byte[length];
        sheet.ReadExactly(description);
        var text = Parse(name, description);
        using var apart = text.WavesApart ? openWaves() : null;
        if (apart != null && !StartsWith(apart, WavesMark)) throw new InvalidDataException($"{name}: the file with its waves is missing or no such file.");
        var (waves, open) = apart == null ? (sheet, openSheet) : (apart, openWaves);
        var start = (int)waves.Position;
        var hash = new XxHash3();
        hash.Append(waves);
        if (hash.GetCurrentHashAsUInt64() != text.WavesHash) throw new InvalidDataException($"{name}: the waves are damaged or those of another sheet.");
        Check(name, text, (int)waves.Length - start);
        return new CueSheet(name, text.Category, text.Cues, wave => open(start + wave.Offset, wave.Bytes));
    }

    static bool StartsWith(Stream file, ReadOnlySpan<byte> mark)
    {
        Span<byte> start = stackalloc byte[mark.Length];
        return file.ReadAtLeast(start, start.Length, throwOnEndOfStream: false) == start.Length && start.SequenceEqual(mark);
    }

    static Description Parse(string name, ReadOnlySpan<byte> text)
    {
        try { return JsonSerializer.Deserialize<Description>(text, json) ?? throw new JsonException("It is empty."); }
        catch (JsonException e) { throw new InvalidDataException($"{name}: the description of the cues is damaged: {e.Message}", e); }
    }

    static void Check(string name, Description text, int waveBytes)
    {
        if (text.Cues.Select(cue => cue.Name).Distinct().Count() < text.Cues.Length) throw new InvalidDataException($"{name}: two cues have one name.");
        foreach (var cue in text.Cues)
        foreach (var wave in cue.Waves)
        {
            var fits = wave.Offset >= 0 && wave.Bytes > 0 && (long)wave.Offset + wave.Bytes <= waveBytes
                && wave is { Rate: > 0, Samples: > 0, LoopStart: >= 0 } && wave.LoopStart < wave.End && wave.LoopEnd <= wave.Samples;
            if (!fits) throw new InvalidDataException($"{name}: cue {cue.Name} names a wave that cannot be: {wave}.");
        }
    }

    /// <summary>The sheet, and the file of its waves when they are kept apart.</summary>
    internal static (byte[] Sheet, byte[]? Waves) Write(string category, Cue[] cues, byte[] waves, bool apart)
    {
        var text = JsonSerializer.SerializeToUtf8Bytes(new Description(category, cues, apart, XxHash3.HashToUInt64(waves)), json);
        Span<byte> length = stackalloc byte[4];
        BinaryPrimitives.WriteInt32LittleEndian(length, text.Length);
        return apart ? ([.. SheetMark, .. length, .. text], [.. WavesMark, .. waves]) : ([.. SheetMark, .. length, .. text, .. waves], null);
    }

    sealed record Description(string Category, Cue[] Cues, bool WavesApart, ulong WavesHash);
}
