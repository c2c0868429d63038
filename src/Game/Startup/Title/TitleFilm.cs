namespace Hidamari.Game.Startup.Title;

/// <summary>The title's endless film, played live by the cats themselves: only its clock is needed.</summary>
public sealed class TitleFilm : Component
{
    /// <summary>Shortly before the logo comes, in every round: without it, half a minute of the title would have no name.</summary>
    const double Start = 27.3;

    /// <summary>Seconds of one round.</summary>
    public double Duration => 70;

    public double Time { get; private set; }
    public bool IsPlaying { get; private set; }

    /// <summary>The logo does not write itself anew behind a dialog.</summary>
    public bool IsHeld { get; set; }

    public void Play() => (IsPlaying, Time) = (true, Start);

    protected override void OnUpdate()
    {
        if (!IsPlaying || IsHeld) return;
        Time += World.Clock.Delta;
        if (Time >= Duration) Time = Start;
    }
}
