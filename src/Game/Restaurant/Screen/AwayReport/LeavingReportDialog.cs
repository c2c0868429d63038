namespace Hidamari.Game.Restaurant.Screen.AwayReport;

/// <summary>Tells what the restaurant earned while the player was away.</summary>
public sealed class LeavingReportDialog : DialogBase
{
    /// <param name="Sales">Coins that wait, before they are doubled. A day that ends meanwhile adds to them.</param>
    /// <param name="DialogOpenDuration">Seconds after which it closes by itself.</param>
    public sealed record Input(ReadOnlyReactiveProperty<decimal> Sales, float DialogOpenDuration) : IDialogInput<Output>;

    public sealed record Output;
}
