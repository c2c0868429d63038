/*
 * Runs the gacha selection screen: it makes a page for each gacha, turns clicks into calls on the
 * model and keeps the controls in step with the carousel. PrepareAsync comes first; it loads
 * through the presenter, builds the pages, subscribes and shows the starting page. From then on
 * OnScroll follows the carousel, and when a turn ends it moves the model's index and calls
 * ShowCurrent. That index is the shared state: draws and rates go to the gacha it names.
 */
using Hidamari.Client.Ui.Paging;

namespace Hidamari.Game.Gachas.Select;

public sealed class GachaSelectView : Component, ISceneView
{
    /// <summary>Seconds in which the controls give way to a turning page.</summary>
    const float UiRootFadeDuration = .13f;

    /// <summary>Where the way to the shop stands: beside the points, or opposite the odds.</summary>
    const float BesidePoints = 450, WithoutPoints = 168;

    public required HorizontalCarousel Carousel { get; init; }
    public required SceneObject Arrows { get; init; }
    public required PageMarks Marks { get; init; }
    public required CanvasGroup Controls { get; init; }
    public required SceneObject Points { get; init; }
    public required Image PointIcon { get; init; }
    public required Label PointText { get; init; }
    public required AppButton ShopButton { get; init; }
    public required AppButton ProvisionRatioButton { get; init; }
    public required GachaPullButton OnceButton { get; init; }
    public required GachaPullButton TenTimesButton { get; init; }

    /// <summary>All buttons but those that turn the pages.</summary>
    public required AppButtonExclusivePresenter Buttons { get; init; }

    /// <summary>
    /// Runs parallel to the model's gachas, the presenter's ContentPresenters and the carousel's
    /// items. One index serves all four, so their order must stay the same.
    /// </summary>
    readonly List<GachaSelectContentView> pages = [];
    GachaSelectPresenter presenter = null!;
    ISoundPlayer soundPlayer = null!;

    GachaSelectModel Model => presenter.Model;

    void Constructor(GachaSelectPresenter presenter, ISoundPlayer soundPlayer) => (this.presenter, this.soundPlayer) = (presenter, soundPlayer);

    public async Task PrepareAsync()
    {
        // Fills in the gachas, the starting index and the sprites, which the page constructors
        // read below.
        await presenter.PrepareAsync();
        foreach (var page in presenter.ContentPresenters)
        {
            pages.Add(new(page));
            Carousel.AddItem((RectTransform)pages[^1].Transform);
        }
        Arrows.Active = pages.Count > 1;
        Marks.Count = pages.Count;
        Listen();
        Controls.Object.Active = pages.Count > 0;
        // With no gachas the starting index is still 0, which would be out of range for the empty
        // lists.
        if (pages.Count > 0)
        {
            Carousel.ResetScroll(Model.CurrentSelectGachaIndex);
            pages[Model.CurrentSelectGachaIndex].SetCurrentSelect(true);
            ShowCurrent();
        }
        await soundPlayer.PlayBgmAsync(presenter.BgmData!);
    }

    void Listen()
    {
        On(OnceButton.Button, () => Model.DrawAsync(1));
        On(TenTimesButton.Button, () => Model.DrawAsync(10));
        On(ProvisionRatioButton, Model.ShowRatesAsync);
        On(ShopButton, Model.GoToShopAsync);
        // The state on subscribing is no scroll.
        Carousel.IsScrolling.Skip(1).Subscribe(OnScroll).AddTo(this);

        void On(AppButton button, Func<Task> work) => button.OnClickAsObservable.Subscribe(_ => RunAsync(work).Forget()).AddTo(this);
    }

    public Task GoBackAsync() => Model.GoBackAsync();

    /// <summary>However it ends, the screen can be used again.</summary>
    async Task RunAsync(Func<Task> work)
    {
        // Keeps the player from turning the page while a draw or a dialog runs. If the work fails,
        // the finally block still gives the controls back, and the exception goes on to Forget.
        Carousel.IsInteractive = false;
        try { await work(); }
        finally
        {
            Carousel.IsInteractive = true;
            Buttons.SetAvailable(true);
        }
    }

    void OnScroll(bool isScrolling)
    {
        // The model's index still names the page that was left, as it moves only when the scroll
        // ends. Turning from 0 to 1, the start stops the particles of page 0 and shows page 1; the
        // end hides page 0 and sets the index to 1.
        var (old, next) = (pages[Model.CurrentSelectGachaIndex], pages[Carousel.FocusingItemIndex]);
        if (isScrolling)
        {
            old.SetCurrentSelect(false);
            next.SetCurrentSelect(true);
        }
        else
        {
            old.OutFocus();
            Model.CurrentSelectGachaIndex = Carousel.FocusingItemIndex;
            ShowCurrent();
        }
        // During a turn the model's index lags behind what is in view, so a press now would draw
        // from the old gacha.
        Controls.Interactable = !isScrolling;
        // A fade that is still running would write the same alpha. The new one starts from
        // wherever that one got to, so a quick second turn makes no jump.
        Tween.KillAll(Controls);
        Tween.Value(Controls, Controls.Alpha, isScrolling ? 0 : 1, UiRootFadeDuration, alpha => Controls.Alpha = alpha);
    }

    void ShowCurrent()
    {
        var page = presenter.ContentPresenters[Model.CurrentSelectGachaIndex];
        var gacha = page.Gacha;
        Marks.Current = Model.CurrentSelectGachaIndex;
        Points.Active = gacha.GachaPointIconPath.Length > 0;
        ShopButton.Object.Active = gacha.GachaType != GachaType.Coin;
        var shop = (RectTransform)ShopButton.Transform;
        // Reads Points.Active as set just above, so the points row has to be decided first.
        shop.AnchoredPosition = shop.AnchoredPosition with { X = Points.Active ? BesidePoints : WithoutPoints };
        (PointIcon.Sprite, PointText.Text) = (page.PointIconSprite, SceneText.Gacha.GachaPointFormat.ToText(gacha.GachaPoint));
        OnceButton.Show(gacha.PullOnceInfos, 1);
        // A coin gacha gets an empty list here, whatever its PullTenTimesInfos holds.
        TenTimesButton.Show(gacha.GachaType == GachaType.Coin ? [] : gacha.PullTenTimesInfos, 10);
    }
}
