/*
 * Shows a stored movie by keeping one texture filled with the picture of the asked moment. With
 * decodesAhead the pixels come from the thread of FramesAhead, and Prepare tells whether the
 * picture is there; without it Prepare is true at once and Paint decodes on the spot. Disposing
 * this also closes the movie file, through the decoder.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Movies;

/// <summary>A movie of stored pictures. A simulated run decodes just the pictures that are drawn.</summary>
sealed class RecordedMovie : IMovieSource
{
    readonly MovieFile file;
    readonly FrameDecoder decoder;
    readonly FramesAhead? ahead;
    readonly Texture texture;
    readonly Rect whole;
    readonly Action<byte[]> copy;
    byte[]? pixels;
    int shown = -1;

    public RecordedMovie(string name, MovieFile file, bool decodesAhead)
    {
        this.file = file;
        decoder = new FrameDecoder(file);
        if (decodesAhead) ahead = new FramesAhead(decoder, Info.Frames);
        texture = new Texture(name, Info.Width, Info.Height, null, TextureKind.Changing);
        whole = new Rect(0, 0, Info.Width, Info.Height);
        copy = newPixels => texture.Update(whole, newPixels);
    }

    public MovieInfo Info => file.Text.Info;
    public CueSheet? Sound => file.Sound;
    public IReadOnlyList<float> SoundStarts => file.Text.SoundStarts;

    public bool Prepare(double seconds) => ahead?.Prepare(Info.FrameAt(seconds)) ?? true;

    public void Paint(DrawList list, Rect box, Color color, double seconds)
    {
        var frame = Info.FrameAt(seconds);
        if (ahead != null) ahead.Show(frame, copy);
        else if (frame != shown)
        {
            // The number is noted before decoding, so a damaged picture is tried and logged once
            // while it stays current, and the former pixels are shown again.
            decoder.Decode(shown = frame, pixels ??= new byte[decoder.PixelBytes]);
            copy(pixels);
        }
        list.Quad(texture, whole, new(box.Width, 0, 0, box.Height, box.X, box.Y), color.Packed);
    }

    public void Dispose()
    {
        // This joins the thread, which may still be reading the file that the decoder closes next.
        ahead?.Dispose();
        decoder.Dispose();
        texture.Dispose();
    }
}
