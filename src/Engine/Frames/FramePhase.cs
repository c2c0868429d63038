namespace Hidamari.Engine.Frames;

/// <summary>The moments of a frame at which waiting code goes on, in their order.</summary>
public enum FramePhase
{
    /// <summary>Before the frame's input is handed out.</summary>
    Begin,
    /// <summary>After the updates of the components: where awaits resume, timers ring and conditions are tested.</summary>
    Tasks,
    /// <summary>After the tasks: tweens, animators and skeletons take their step.</summary>
    Animation,
    /// <summary>With the fixed steps of the components, before the contacts of that step are found: up to five times a frame, or not at all.</summary>
    FixedStep,
    /// <summary>After the late updates; layouts may still be forced.</summary>
    End,
    /// <summary>After the picture was drawn, before it is shown. Comes also in runs without a window.</summary>
    Drawn,
}
