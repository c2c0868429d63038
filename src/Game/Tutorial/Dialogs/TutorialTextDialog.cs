/*
 * Shows a tutorial message under a headline and can light up the purse or the level star, with a
 * hand beside it. The layout builds both pointers next to the dialog frame and gives them to the
 * view, keyed by place type. The view fills in its texts and hides the pointers in PrepareAsync,
 * then switches on the one the model names once the opening animation is over. The back key goes
 * through the model's OnClickCloseButton, which completes the result that the caller waits for.
 */
using Hidamari.Engine.Text;
using Hidamari.Game.Tutorial.Guides;

namespace Hidamari.Game.Tutorial.Dialogs;

/// <summary>What a hand points at.</summary>
public enum TutorialUiPlaceType { None, StoreLevel, Currency }

/// <summary>Says something, if need be about the purse or the restaurant's level, which then shines above the dim screen.</summary>
public sealed class TutorialTextDialog : DialogBase
{
    public sealed record Input(string Message, TutorialUiPlaceType UiArrowPlaceType) : IDialogInput<Output>;
    public sealed record Output;
}

public sealed class TutorialTextDialogModel(TutorialTextDialog.Input input) : DialogModelBase
{
    public string Message => input.Message;
    public TutorialUiPlaceType UiPlaceType => input.UiArrowPlaceType;
    /// <summary>
    /// The Try form lets a second close pass without an exception when the result is already set.
    /// </summary>
    public void OnClickCloseButton() => ResultCompletionSource.TrySetResult(new TutorialTextDialog.Output());
}

public sealed class TutorialTextDialogView : DialogViewBase
{
    public required Label Headline { get; init; }
    public required Label Message { get; init; }

    /// <summary>The purse once more, above the dim.</summary>
    public required Label Coins { get; init; }

    /// <summary>What shines, with its hand.</summary>
    public required IReadOnlyDictionary<TutorialUiPlaceType, SceneObject> Pointers { get; init; }

    TutorialTextDialogModel model = null!;

    void Constructor(TutorialTextDialogModel model) => this.model = model;

    /// <summary>
    /// Splits the message at its first line break only: "Well done!\nFive guests.\nMore will come."
    /// gives the headline "Well done!" and keeps the other two lines together below it. Without a
    /// line break the lower text is empty.
    /// </summary>
    public override Task PrepareAsync()
    {
        // The first line says what happened, the others what it means.
        var lines = model.Message.Split('\n', 2);
        (Headline.Text, Message.Text) = (lines[0], lines.ElementAtOrDefault(1) ?? "");
        foreach (var pointer in Pointers.Values) pointer.Active = false;
        // The pointer's purse is a label of its own, so it copies what the header shows at this
        // moment and does not follow later changes. Without a header it keeps the text it was
        // built with, "0".
        if (World.Scenes.Find<TutorialHeader>() is { } header) Coins.Text = header.CoinText.Text;
        return Task.CompletedTask;
    }

    public override async Task OpenAnimationAsync()
    {
        await base.OpenAnimationAsync();
        // None has no entry in the dictionary, so the lookup fails and nothing is lit.
        if (Pointers.TryGetValue(model.UiPlaceType, out var pointer)) pointer.Active = true;
    }

    protected override void OnAndroidBackKeyCore() => model.OnClickCloseButton();
}

sealed class TutorialTextDialogLayout : DialogLayout<TutorialTextDialog, TutorialTextDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var coins = TutorialHeaderLayout.Number();
        var (pill, _) = TutorialHeaderLayout.Pill("Coins", Sprites.Coin, coins);
        // Uses the header's own Place, so that this copy of the purse lies exactly over the real
        // one.
        var purse = new SceneObject("Currency", Place.Fill()) { Ring(TutorialHeaderLayout.Place, 21, .25f), Ring(TutorialHeaderLayout.Place, 11, .5f), pill, PointingHand.Build(Place.TopRight(298, 125, 0, 0), 52) };
        var level = new SceneObject("StoreLevel", Place.Fill()) { Ring(Star, 21, .25f), Ring(Star, 11, .5f), PointingHand.Build(Place.TopLeft(210, 200, 0, 0), -45) };
        var centered = TextLook.Text(38) with { Horizontal = HorizontalAlignment.Center, SmallestSize = 28 };
        var view = new TutorialTextDialogView
        {
            Headline = new("", TextLook.Title(52, TextLook.Price) with { Horizontal = HorizontalAlignment.Center, SmallestSize = 34 }), Message = new("", centered with { LineSpacing = 1.3f }),
            Coins = coins,
            Pointers = new Dictionary<TutorialUiPlaceType, SceneObject> { [TutorialUiPlaceType.Currency] = purse, [TutorialUiPlaceType.StoreLevel] = level },
        };
        var frame = new DialogFrame(888, 500) { Guest = DinerCat.Momo };
        frame.Add(new SceneObject("Headline", Place.Top(0, 116, 800, 80)) { view.Headline });
        frame.Add(new SceneObject("Message", Place.Top(0, 222, 800, 120)) { view.Message });
        frame.Add(view.ClosedBy(new TextButton(SceneText.Common.CloseButton, ButtonLook.Teal, Place.Bottom(0, 118, 480, 108))));
        ((RectTransform)frame.Object.Transform).AnchoredPosition = new(0, -90);
        // The pointers are siblings of the frame, not its children, so their places are measured
        // on the full area and not inside the dialog's box.
        return (view, new SceneObject("Lesson", Place.Fill()) { frame.Object, purse, level });
    }

    static RectTransform Star => Place.TopLeft(98, 98, 150, 150);

    /// <summary>
    /// Changes the transform it is given, so pass one that nothing else uses; Star and Place make
    /// theirs anew on each read. The size grows on both sides: the star's 150 with a wider of 21
    /// becomes 192.
    /// </summary>
    static SceneObject Ring(RectTransform around, float wider, float strength)
    {
        around.StoredSize += new System.Numerics.Vector2(2 * wider);
        return new("Ring", around) { new Skin(Sprites.Pill) { TakesTouches = false, Color = Color.White.WithAlpha(strength) } };
    }
}
