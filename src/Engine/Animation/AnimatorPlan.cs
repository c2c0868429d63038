namespace Hidamari.Engine.Animation;

/// <summary>A pose or movement of an animator. Without a clip it rests.</summary>
public sealed record AnimatorState(string Name, Clip? Clip = null, float Speed = 1);

/// <summary>
/// A way from one state, or from any when none is named, to another. It is taken when all that it names holds: its trigger was set, its
/// bool has that value, the clip is over.
/// </summary>
public sealed record AnimatorWay(string? From, string To)
{
    public string? Trigger { get; init; }
    public string? Bool { get; init; }
    public bool Is { get; init; } = true;
    public bool AtEnd { get; init; }
}

/// <summary>The states and ways of an animator; shared by all that move alike. The first state is the default one.</summary>
public sealed record AnimatorPlan(AnimatorState[] States, AnimatorWay[] Ways)
{
    /// <summary>States that are only entered by name.</summary>
    public static AnimatorPlan Of(params AnimatorState[] states) => new(states, []);
}
