namespace Hidamari.Engine.Movies.Stage;

/// <summary>
/// A movie that is acted anew at each showing: figures and pictures move over a stage. It takes a hundredth of the room that recorded
/// pictures take, and is crisp at any size. Places count from the upper left corner of the picture, as in drawings.
/// </summary>
public sealed record StageScript
{
    /// <summary>Figures and pictures, in the order in which they are stored.</summary>
    public required StageContent[] Contents { get; init; }

    /// <summary>Back to front.</summary>
    public required StagePart[] Parts { get; init; }

    /// <summary>The point that the camera looks at, and how near it is; without keys it shows the whole stage.</summary>
    public StageKey[] CameraX { get; init; } = [];
    public StageKey[] CameraY { get; init; } = [];
    public StageKey[] Zoom { get; init; } = [];
}

/// <param name="PivotX">With the next the point that is placed, as fractions from the upper left corner. A figure is placed by its feet.</param>
/// <param name="Scale">Units of the stage for one pixel of the picture or one unit of the figure.</param>
public sealed record StageContent(bool IsFigure, float PivotX = .5f, float PivotY = .5f, float Scale = 1);

/// <summary>Somebody or something on the stage. All times count from its entrance.</summary>
/// <param name="Content">Index into <see cref="StageScript.Contents"/>.</param>
public sealed record StagePart(int Content, float From, float Until)
{
    public StageKey[] X { get; init; } = [];
    public StageKey[] Y { get; init; } = [];
    public StageKey[] Size { get; init; } = [];

    /// <summary>Stretches the width alone.</summary>
    public StageKey[] Width { get; init; } = [];

    /// <summary>Clockwise, in degrees.</summary>
    public StageKey[] Turn { get; init; } = [];
    public StageKey[] Opacity { get; init; } = [];

    /// <summary>Seconds after which the keys begin again; 0 for once.</summary>
    public float Round { get; init; }

    /// <summary>How far into the round it enters, so that many of a kind do not move alike.</summary>
    public float Ahead { get; init; }

    /// <summary>1 moves with the camera, 0 stays where it is; far things lie between.</summary>
    public float Depth { get; init; } = 1;

    /// <summary>What a figure does.</summary>
    public StageAct[] Acts { get; init; } = [];

    /// <summary>Index of the figure that carries it, or none; its place then counts from the figure's point.</summary>
    public int? Carrier { get; init; }
    public string Point { get; init; } = "";
}

/// <param name="Track">Motions on higher tracks lie over those of lower ones; an empty name ends one.</param>
public sealed record StageAct(float At, string Motion, bool Loops, string Facing = "", int Track = 0);

/// <summary>A value at a moment.</summary>
/// <param name="Pace">How it gets there from the key before.</param>
public readonly record struct StageKey(float At, float Value, Pace Pace = Pace.Soft);

public enum Pace { Soft, Even, Starting, Landing, Springy, Jump }
