/*
 * Shows a promotion and tells the one who waits whether the player followed it. The layout builds
 * the objects, the view fills them from the model and passes taps and the back key on to it, and
 * the model sets the result and changes the scene. CurrentPromotions shows these dialogs one after
 * another and stops at the first whose Output says IsTransition.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Banners;
using Hidamari.Game.Events.Main;
using Hidamari.Game.Gachas.Select;
using Hidamari.Game.Shops.Exchange;

namespace Hidamari.Game.Restaurant.Screen.Promotions;

/// <summary>A large picture of what is on now, with a button that leads there.</summary>
public sealed class PromotionDialog : DialogBase
{
    public sealed record Input(Promotion Promotion) : IDialogInput<Output>;

    /// <param name="IsTransition">The player went there.</param>
    public sealed record Output(bool IsTransition);
}

public sealed class PromotionDialogModel(PromotionDialog.Input input, ISceneController sceneController) : DialogModelBase
{
    public string PromotionImageName => input.Promotion.ImageName;
    public string TransitionButtonLabel => input.Promotion.TransitionButtonLabel;

    /// <summary>
    /// The first result counts: TrySetResult changes nothing, and does not throw, when the
    /// transition button has already set one.
    /// </summary>
    public void OnClickCloseButton() => ResultCompletionSource.TrySetResult(new PromotionDialog.Output(IsTransition: false));

    /// <summary>Whoever waits for the dialog knows before the screen changes.</summary>
    public async Task OnClickTransitionButton()
    {
        ResultCompletionSource.TrySetResult(new PromotionDialog.Output(IsTransition: true));
        // Its meaning depends on the type: 12 is the id of an event for Event and that of a gacha
        // group for Gacha. The other types do not use it.
        var parameter = input.Promotion.TransitionParam;
        await (input.Promotion.PromotionTransitionType switch
        {
            PromotionTransitionType.Shop => GoAsync(new ShopScene.Input(EventId: 0, ShopId: 0)),
            PromotionTransitionType.Event => GoAsync(new EventMainScene.Input { EventId = parameter }),
            PromotionTransitionType.Deco => GoAsync(SceneName.DecoEdit),
            PromotionTransitionType.Gacha => GoAsync(new GachaSelectScene.Input { InitialSelectedGachaGroupId = parameter }),
            PromotionTransitionType.Mission => GoAsync(SceneName.Mission),
            PromotionTransitionType.MiniGame => GoAsync(SceneName.MiniGameSelect),
            _ => Task.CompletedTask,
        });
    }

    /// <summary>
    /// For scenes that are entered by name alone; the overload below takes an input. Both clear the
    /// history of scenes.
    /// </summary>
    Task GoAsync(string scene) => sceneController.GoNextAsync(SceneHistoryBehaviour.Clear, scene);

    Task GoAsync(ISceneInput input) => sceneController.GoNextAsync(SceneHistoryBehaviour.Clear, input);
}

public sealed class PromotionDialogView : DialogViewBase
{
    public required Image Picture { get; init; }
    public required TextButton TransitionButton { get; init; }

    PromotionDialogModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(PromotionDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        // Awaited, so that the picture is in its place before PrepareAsync ends.
        Picture.Sprite = await assetManager.LoadPictureNowAsync(model.PromotionImageName);
        TransitionButton.Text = model.TransitionButtonLabel;
        TransitionButton.OnClickAsObservable.Subscribe(_ => model.OnClickTransitionButton().Forget()).AddTo(this);
    }

    /// <summary>
    /// Counts as closing without a transition, so CurrentPromotions goes on to its next promotion.
    /// </summary>
    protected override void OnAndroidBackKeyCore() => model.OnClickCloseButton();
}

sealed class PromotionDialogLayout : DialogLayout<PromotionDialog, PromotionDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        // The sprite arrives only in the view's PrepareAsync; until then the image stays hidden.
        // As it takes no touches, only the buttons answer.
        Image picture = new() { TakesTouches = false, HidesWithoutSprite = true };
        var view = new PromotionDialogView
        {
            Picture = picture, TransitionButton = new TextButton("Transition", ButtonLook.Coral, Place.Bottom(0, 104, 560, 116)),
        };
        var frame = new DialogFrame(904, 1244) { Pictures.Rounded(Place.Top(0, 532, 840, 1000), picture) };
        frame.Add(view.TransitionButton);
        frame.Add(view.ClosedBy(RoundButton.Close(20, 20)));
        return (view, frame.Object);
    }
}
