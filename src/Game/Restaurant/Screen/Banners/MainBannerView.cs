/*
 * Builds the banner carousel as a scene tree and connects it to its presenter. The public
 * constructor creates the scroller, the clipped window and a fixed set of cells; the presenter
 * arrives separately through Constructor. That must happen before PrepareAsync, which binds
 * visibility and clicks, and Run then hands the presenter's cells to the scroll view.
 */
using Hidamari.Client.Ui.Paging;

namespace Hidamari.Game.Restaurant.Screen.Banners;

/// <summary>
/// The carousel of what is on right now. Register <see cref="MainBannerModule"/> and this view in the screen's scope, prepare it with the
/// screen and run it with the screen.
/// </summary>
public sealed class MainBannerView : Component, ICompound
{
    /// <summary>
    /// Height over width, 0.275: a place 960 wide gets cells 264 high.
    /// </summary>
    const float Shape = 264 / 960f;

    readonly MainBannerScrollView scrollView;
    MainBannerPresenter presenter = null!;

    /// <param name="place">About 3.6 times as wide as high.</param>
    public MainBannerView(RectTransform place)
    {
        // Read once and used for both page and cell, so one page holds exactly one banner.
        var width = place.StoredSize.X;
        var scroller = new PageScroller { Loops = true, PageWidth = width };
        MainBannerScrollCellView[] cells = [.. Enumerable.Range(0, MainBannerScrollView.CellCount).Select(_ => Cell(width))];
        var window = new ClipBox();
        scrollView = new() { Scroller = scroller, Cells = cells, Window = window };
        _ = new SceneObject("Banners", place) { this, scroller, scrollView, new SceneObject("Window", Place.Fill(0, -24, 0, -24)) { window, cells.Select(cell => cell.Object) } };
    }

    void Constructor(MainBannerPresenter presenter) => this.presenter = presenter;

    static MainBannerScrollCellView Cell(float width)
    {
        var image = new Image { TakesTouches = false, HidesWithoutSprite = true };
        var badge = new Badge(Place.TopRight(18, 18, 50, 50));
        var card = new SurfaceButton(Sprites.Card, Place.Fill(8, 8, 8, 8)) { Pictures.Rounded(Place.Fill(5, 5, 5, 5), image), badge };
        var cell = new MainBannerScrollCellView { Button = card, BannerImage = image, Badge = badge };
        _ = new SceneObject("Banner", Place.Center(0, 0, width, width * Shape)) { cell, card };
        // Stays unseen until something activates it.
        cell.Object.Active = false;
        return cell;
    }

    public async Task PrepareAsync()
    {
        // Awaited first: if it throws, neither subscription below is made.
        await presenter.PrepareAsync();
        presenter.IsVisible.Subscribe(isVisible => Object.Active = isVisible).AddTo(this);
        scrollView.OnClickBanner.Subscribe(index => presenter.OnClickBanner(index).Forget()).AddTo(this);
    }

    public void Run()
    {
        scrollView.Prepare();
        scrollView.UpdateContentsData(presenter.ScrollCellPresenters);
    }
}
