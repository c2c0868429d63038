/*
 * Writes a friendship's level, gauge and, where its label exists, the points into the controls.
 */
namespace Hidamari.Game.Items.Friendships;

public sealed class FriendshipLvGaugeView : Component
{
    public required Gauge FriendshipGauge { get; init; }
    public required Label FriendshipLvText { get; init; }

    /// <summary>Left out where there is no room for it.</summary>
    public Label? FriendshipPointRateText { get; init; }

    /// <summary>
    /// Copies the values once and keeps no link to the presenter, so a changed friendship needs
    /// another call.
    /// </summary>
    public void Initialize(FriendshipLvGaugePresenter presenter)
    {
        FriendshipGauge.Value = presenter.GetGaugeFillAmount();
        FriendshipLvText.Text = $"{presenter.FriendshipLv}";
        if (FriendshipPointRateText != null) FriendshipPointRateText.Text = presenter.GetPointRateText();
    }
}
