namespace Hidamari.Client.Presentation.Rigs.Brushing;

/// <summary>What those who build the game can switch on while a cat is brushed. Only the touch areas are there yet; the rest waits for whoever needs it.</summary>
public sealed class BrushingDebugSettings
{
    public static BrushingDebugSettings Instance { get; } = new();

    /// <summary>Lines around all that can be stroked.</summary>
    public bool IsVisibleBoundingBox { get; set; }

    public ReactiveProperty<bool> OnDebugPause { get; } = new();
    public bool CanOutArea { get; set; }

    /// <summary>In seconds; 0 leaves the game's own.</summary>
    public float BrushingTimeLimit { get; set; }

    /// <summary>What the cat likes, for the page that shows these settings.</summary>
    public string PostureStatus { get; set; } = "";
    public string BeforeLikeStatus { get; set; } = "";
    public string AfterLikeStatus { get; set; } = "";
}
