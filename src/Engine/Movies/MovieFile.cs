/*
 * Reads and writes the container of a movie. The constructor walks the stream from front to back,
 * checks the description against its limits and the length of the stream, and notes where each
 * stored item begins. The items stay in the stream, which is owned here and open until Dispose,
 * and ReadFrame fetches them by index. Write lays down the same order that the constructor
 * expects, so both change together.
 */
using System.Buffers.Binary;
using System.Text.Json;
using Hidamari.Engine.Movies.Stage;
using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Movies;

/// <summary>
/// How movies are stored: a mark, the length of the description, the description as JSON, the sheet with the sounds, then one WebP
/// for each picture. A staged movie has its figures and pictures there.
/// </summary>
sealed class MovieFile : IDisposable
{
    static ReadOnlySpan<byte> Mark => "HDMOVIE1"u8;
    const int HeadBytes = 12, LongestDescription = 1 << 22;

    /// <summary>
    /// Rate and Seconds of MovieInfo are computed; ignoring read-only properties keeps them out of
    /// the JSON.
    /// </summary>
    static readonly JsonSerializerOptions json = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase, RespectNullableAnnotations = true, IgnoreReadOnlyProperties = true,
    };

    internal sealed record Description(MovieInfo Info, int SoundBytes, float[] SoundStarts, int[] FrameBytes, StageScript? Stage = null);

    readonly string name;
    readonly Stream stream;
    readonly long[] starts;
    readonly Lock gate = new();

    /// <exception cref="InvalidDataException">This is no movie, or a damaged one.</exception>
    public MovieFile(string name, Stream stream)
    {
        (this.name, this.stream) = (name, stream);
        try
        {
            Text = ReadDescription();
            if (Text.SoundBytes > 0) Sound = CueSheetFile.Read(name, ReadBytes(Text.SoundBytes));
            if (Text.SoundStarts.Length != (Sound?.Cues.Count ?? 0)) throw Damaged("its sounds do not fit");
            // One entry more than there are items: lengths 100, 50 and 70 from position 1000 give
            // 1000, 1100, 1150 and 1220, and the last is the end that the stream must reach.
            starts = new long[Text.FrameBytes.Length + 1];
            starts[0] = stream.Position;
            for (var i = 0; i < Text.FrameBytes.Length; i++) starts[i + 1] = starts[i] + Text.FrameBytes[i];
            if (starts[^1] > stream.Length) throw Damaged("it is cut off");
        }
        catch
        {
            stream.Dispose();
            throw;
        }
    }

    public Description Text { get; }
    public CueSheet? Sound { get; }

    Description ReadDescription()
    {
        // A stream too short for the head gives an empty array, which fails the test of the mark
        // and is reported as no movie.
        var head = stream.Length < HeadBytes ? [] : ReadBytes(HeadBytes);
        if (!head.AsSpan().StartsWith(Mark)) throw new InvalidDataException($"{name} is no movie.");
        var length = BinaryPrimitives.ReadInt32LittleEndian(head.AsSpan(Mark.Length));
        if (length is <= 0 or > LongestDescription) throw Damaged("its description has no possible length");
        Description? text;
        try { text = JsonSerializer.Deserialize<Description>(ReadBytes(length), json); }
        catch (JsonException e) { throw new InvalidDataException($"{name}: the description of the movie is damaged: {e.Message}", e); }

        if (text is null or { SoundBytes: < 0 }) throw Damaged("its description is empty");
        var info = text.Info;
        // A staged movie stores one item for each of its contents, while Frames still tells how
        // long it lasts.
        var stored = text.Stage?.Contents.Length ?? info.Frames;
        if (info is not { Width: > 0 and <= 8192, Height: > 0 and <= 8192, RateNumerator: > 0, RateDenominator: > 0, Frames: > 0 }
            || text.FrameBytes.Length != stored || text.FrameBytes.Any(bytes => bytes <= 0)) throw Damaged($"{info} cannot be");
        return text;
    }

    byte[] ReadBytes(int count)
    {
        if (count > stream.Length - stream.Position) throw Damaged("it is cut off");
        var bytes = new byte[count];
        stream.ReadExactly(bytes);
        return bytes;
    }

    InvalidDataException Damaged(string why) => new($"{name}: the movie is damaged: {why}.");

    /// <summary>The bytes of a picture or of something on the stage, in the buffer, which grows when needed.</summary>
    public ReadOnlySpan<byte> ReadFrame(int frame, ref byte[] buffer)
    {
        var length = Text.FrameBytes[frame];
        // Half as much again, so that a somewhat larger picture later fits without a new array:
        // 1000 bytes make a buffer of 1500.
        if (buffer.Length < length) buffer = new byte[length * 3 / 2];
        // Seeking and reading share the one position of the stream, so two threads must not mix
        // here.
        lock (gate)
        {
            stream.Position = starts[frame];
            stream.ReadExactly(buffer, 0, length);
        }
        return buffer.AsSpan(0, length);
    }

    /// <summary>
    /// The lengths in the description must match the sound and the frames exactly, since the reader
    /// finds items by adding them up.
    /// </summary>
    public static byte[] Write(Description text, byte[] sound, IEnumerable<byte[]> frames)
    {
        var bytes = new MemoryStream();
        var description = JsonSerializer.SerializeToUtf8Bytes(text, json);
        Span<byte> length = stackalloc byte[4];
        BinaryPrimitives.WriteInt32LittleEndian(length, description.Length);
        bytes.Write(Mark);
        bytes.Write(length);
        bytes.Write(description);
        bytes.Write(sound);
        foreach (var frame in frames) bytes.Write(frame);
        return bytes.ToArray();
    }

    public void Dispose() => stream.Dispose();
}
