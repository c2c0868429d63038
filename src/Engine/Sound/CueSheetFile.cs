using System.Buffers.Binary;
using System.IO.Hashing;
using System.Text.Json;
using System.Text.Json.Serialization;
using Microsoft.Win32.SafeHandles;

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

    public static bool IsSheet(ReadOnlySpan<byte> file) => file.StartsWith(SheetMark);

    /// <param name="waves">The second file of a sheet that keeps its waves apart.</param>
    /// <exception cref="InvalidDataException">The data is no sheet, is damaged, or the two files do not belong together.</exception>
    public static CueSheet Read(string name, byte[] sheet, byte[]? waves = null) => Read(name, sheet, waves ?? [], (isApart, start, length) =>
        new MemoryStream(isApart ? waves! : sheet, start, length, writable: false));

    /// <summary>Reads the waves from the files whenever they are needed, also when newer files have taken their places meanwhile.</summary>
    /// <exception cref="IOException">A file cannot be read.</exception>
    /// <inheritdoc cref="Read(string, byte[], byte[])"/>
    public static CueSheet Open(string name, string path, string? wavesPath)
    {
        var (sheet, waves) = (Open(path), wavesPath == null ? null : Open(wavesPath));
        return Read(name, ReadAll(sheet), waves == null ? [] : ReadAll(waves), (isApart, start, length) => new FilePart(isApart ? waves! : sheet, start, length));
    }

    static SafeFileHandle Open(string path) => File.OpenHandle(path, share: FileShare.ReadWrite | FileShare.Delete);

    static byte[] ReadAll(SafeFileHandle file)
    {
        var bytes = new byte[RandomAccess.GetLength(file)];
        new FilePart(file, 0, bytes.Length).ReadExactly(bytes);
        return bytes;
    }

    static CueSheet Read(string name, ReadOnlyMemory<byte> sheet, ReadOnlyMemory<byte> waves, Func<bool, int, int, Stream> open)
    {
        if (!IsSheet(sheet.Span)) throw new InvalidDataException($"{name} is no cue sheet.");
        var length = sheet.Length < HeadBytes ? -1 : BinaryPrimitives.ReadInt32LittleEndian(sheet.Span[SheetMark.Length..]);
        if (length < 0 || length > sheet.Length - HeadBytes) throw new InvalidDataException($"{name}: the cue sheet is cut off.");

        var text = Parse(name, sheet.Span.Slice(HeadBytes, length));
        var bytes = sheet[(HeadBytes + length)..];
        if (text.WavesApart)
        {
            if (!waves.Span.StartsWith(WavesMark)) throw new InvalidDataException($"{name}: the file with its waves is missing or no such file.");
            bytes = waves[WavesMark.Length..];
        }
        if (XxHash3.HashToUInt64(bytes.Span) != text.WavesHash) throw new InvalidDataException($"{name}: the waves are damaged or those of another sheet.");
        Check(name, text, bytes.Length);
        var start = text.WavesApart ? WavesMark.Length : HeadBytes + length;
        return new CueSheet(name, text.Category, text.Cues, wave => open(text.WavesApart, start + wave.Offset, wave.Bytes));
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
