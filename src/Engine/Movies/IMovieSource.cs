using Hidamari.Engine.Graphics;
using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Movies;

/// <summary>What a <see cref="Projector"/> plays: recorded pictures, or a stage that is drawn at any moment of its own time.</summary>
public interface IMovieSource : IDisposable
{
    MovieInfo Info { get; }

    CueSheet? Sound => null;

    /// <summary>When each cue of the sheet begins.</summary>
    IReadOnlyList<float> SoundStarts => [];

    /// <summary>Gets the picture of that moment ready; asked every frame until it is.</summary>
    bool Prepare(double seconds) => true;

    void Paint(DrawList list, Rect box, Color color, double seconds);

    void IDisposable.Dispose() { }
}
