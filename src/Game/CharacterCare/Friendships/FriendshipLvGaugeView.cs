using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Game.CharacterCare.Friendships;

public sealed class FriendshipLvGaugeView : Component
{
    /// <summary>Grows with the points, below the element that is full at the next level.</summary>
    public required RectTransform FriendshipGauge { get; init; }
    public required Label FriendshipLvText { get; init; }

    /// <summary>Left out where there is no room for it.</summary>
    public Label? FriendshipPointRateText { get; init; }

    public void Initialize(FriendshipLvGaugePresenter presenter)
    {
        var (fill, full) = (presenter.GetGaugeFillAmount(), ((RectTransform)FriendshipGauge.Parent!).Size);
        FriendshipGauge.Object.Active = fill > 0;
        // Below its height the round ends would be crushed.
        FriendshipGauge.Width = Math.Max(full.Y, full.X * fill);
        FriendshipLvText.Text = $"{presenter.FriendshipLv}";
        if (FriendshipPointRateText != null) FriendshipPointRateText.Text = presenter.GetPointRateText();
    }
}
