namespace Hidamari.Game.Items.Icons;

public sealed class CharacterIconView : Component
{
    public required Image IconImage { get; init; }
    public required Image CharacterIconCircleImage { get; init; }

    /// <summary>None where the face only decorates.</summary>
    public AppButton? Button { get; init; }

    readonly SerialDisposable subscriptions = new();

    protected override void OnDestroy() => subscriptions.Dispose();

    public void Initialize(CharacterIconPresenter presenter)
    {
        var bound = new CompositeDisposable();
        subscriptions.Disposable = bound;
        presenter.IconSprite.Subscribe(sprite => IconImage.Sprite = sprite ?? IconImage.Sprite).AddTo(bound);
        Button?.OnClickAsObservable.Subscribe(_ => presenter.OnClickButton()).AddTo(bound);
        presenter.RunAsync().Forget();
        // Pale, or clothes of the cat's own colour would vanish in it.
        CharacterIconCircleImage.Color = Color.Lerp(Color.White, presenter.Color, .5f);
    }

    /// <summary>Off, it neither reacts nor tells of taps.</summary>
    public void SetButtonClickable(bool isClickable)
    {
        if (Button != null) (Button.IsEnable, Button.Enabled) = (isClickable, isClickable);
    }
}
