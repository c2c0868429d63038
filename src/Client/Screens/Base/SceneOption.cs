namespace Hidamari.Client.Screens.Base;

/// <summary>What the shared parts of the interface do while a screen is current.</summary>
public sealed record SceneOption
{
    public bool IsShowHeader { get; init; }
    public HeaderAlignment HeaderAlignment { get; init; }
    public bool IsShowFooter { get; init; }

    /// <summary>The button that is shown as active.</summary>
    public FooterButtonType FooterButtonType { get; init; }

    public bool EnableTapEffect { get; init; } = true;

    /// <summary>Whether changes of day and night are reported to the server for this screen. The restaurant reports them itself.</summary>
    public bool EnableTimeCycleObserve { get; init; } = true;
}
