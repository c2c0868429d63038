namespace Hidamari.Game.Restaurant.Screen.Banners;

public sealed class MainBannerScrollCellView : Component
{
    /// <summary>How much smaller a neighbour is than the banner in the middle.</summary>
    const float Shrink = .12f;

    public required AppButton Button { get; init; }
    public required Image BannerImage { get; init; }
    public required Badge Badge { get; init; }

    public int Index { get; private set; }

    public void UpdateContent(MainBannerScrollCellPresenter presenter, int index)
    {
        Index = index;
        BannerImage.Sprite = presenter.BannerImage;
        Badge.IsShown = presenter.IsBadge;
    }

    /// <param name="position">In pages from the middle.</param>
    public void UpdatePosition(float position, float pageWidth)
    {
        var size = 1 - Shrink * Math.Min(1, MathF.Abs(position));
        ((RectTransform)Transform).AnchoredPosition = new(position * pageWidth, 0);
        Transform.LocalScale = new(size, size, 1);
    }
}
