namespace Hidamari.Engine.Sound;

/// <summary>One sound that can be asked for by name.</summary>
public sealed record Cue(string Name)
{
    /// <summary>None: the cue only ends others.</summary>
    public CueWave[] Waves { get; init; } = [];

    /// <summary>When set, a label chooses among the waves.</summary>
    public string? Selector { get; init; }

    /// <summary>Each start takes the next wave, and so does each round of a loop.</summary>
    internal bool TakesTurns => Waves.Length > 1 && Selector == null;

    public float Gain { get; init; } = 1;

    /// <summary>How long it fades when it is stopped kindly.</summary>
    public float ReleaseSeconds { get; init; } = .05f;
    public CueVariable[] Variables { get; init; } = [];

    /// <summary>Cues of the same sheet that fade out when this one starts.</summary>
    public string[] Stops { get; init; } = [];
    public float StopSeconds { get; init; }

    /// <summary>Free text for the program.</summary>
    public string? Text { get; init; }
    public CueMark[] Marks { get; init; } = [];
}

/// <summary>A piece of ogg within the sheet's waves. Positions count samples of the wave's own rate.</summary>
/// <param name="Offset">In bytes from the first wave.</param>
/// <param name="Samples">The exact length: decoders may hand out a few samples more.</param>
/// <param name="LoopEnd">0 for a sound that ends.</param>
public sealed record CueWave(int Offset, int Bytes, int Rate, int Samples, int LoopStart = 0, int LoopEnd = 0, string? Label = null)
{
    public bool Loops => LoopEnd > 0;
    public int End => Loops ? LoopEnd : Samples;
}

public enum CueControl { Gain, Tempo }

/// <summary>A number of the program, 0 to 1, that moves a control of the cue between two values.</summary>
public sealed record CueVariable(string Name, CueControl Control, float From, float To)
{
    public float At(float value) => From + (To - From) * Math.Clamp(value, 0, 1);
}

/// <summary>A moment of the cue that the program is told of.</summary>
public sealed record CueMark(float Seconds, string Tag, uint Id);
