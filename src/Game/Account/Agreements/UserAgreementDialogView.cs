/*
 * Lets the player tick a box and go on, read the terms, or leave. The model holds the tick and
 * turns each button into a Result; the view binds the controls to it in PrepareAsync, and the
 * layout places them. Opening the terms ends this dialog too: UserAgreementModel shows them and
 * then opens a new one with the tick carried over and the box enabled.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Account.Agreements;

public sealed class UserAgreementDialogModel(UserAgreementDialog.Input input) : DialogModelBase
{
    /// <summary>
    /// Starts from the input, so a tick survives the detour to the terms.
    /// </summary>
    readonly ReactiveProperty<bool> isAgreed = new(input.IsAgreed);

    public bool CanAgree => input.CanAgree;
    public ReadOnlyReactiveProperty<bool> IsAgreed => isAgreed;
    public void SetAgreed(bool value) => isAgreed.Value = value;

    public void OnTermsButton() => Complete(UserAgreementDialog.Result.Terms, isAgreed.Value);
    /// <summary>
    /// Reports no agreement even if the box is ticked.
    /// </summary>
    public void OnCloseButton() => Complete(UserAgreementDialog.Result.Close, false);

    public void OnNextButton()
    {
        // Without the tick nothing is completed and the dialog keeps waiting, whatever state the
        // button is in.
        if (isAgreed.Value) Complete(UserAgreementDialog.Result.Next, true);
    }

    void Complete(UserAgreementDialog.Result result, bool agreed) => ResultCompletionSource.TrySetResult(new UserAgreementDialog.Output(result, agreed));
}

public sealed class UserAgreementDialogView : DialogViewBase
{
    public required CheckBox AgreeToggle { get; init; }

    /// <summary>Why the box can't be ticked yet.</summary>
    public required SceneObject ReadFirst { get; init; }
    public required TextButton TermsButton { get; init; }
    public required TextButton NextButton { get; init; }

    UserAgreementDialogModel model = null!;

    void Constructor(UserAgreementDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        AgreeToggle.IsEnable = model.CanAgree;
        ReadFirst.Active = !model.CanAgree;
        // Set before the subscription below, so that the box starts from the model's value.
        AgreeToggle.IsOn = model.IsAgreed.CurrentValue;
        AgreeToggle.OnValueChangedAsObservable.Subscribe(model.SetAgreed).AddTo(this);
        // The click carries whether the box is enabled. Only a click on the locked box makes the
        // terms button pulse.
        AgreeToggle.OnClickAsObservable.Where(static isEnable => !isEnable).Subscribe(_ => PointToTerms()).AddTo(this);
        // Subscribing delivers the current value at once, which also gives the button its first
        // state.
        model.IsAgreed.Subscribe(isAgreed => NextButton.IsEnable = isAgreed).AddTo(this);
        TermsButton.OnClickAsObservable.Subscribe(_ => model.OnTermsButton()).AddTo(this);
        NextButton.OnClickAsObservable.Subscribe(_ => model.OnNextButton()).AddTo(this);
        return Task.CompletedTask;
    }

    /// <summary>They come first.</summary>
    void PointToTerms() => Tween.Value(TermsButton, 0, 1, .5f, t =>
    {
        // Two pulses: the size is 1 at t = 0, .5 and 1, and peaks at 1.08 at t = .25 and .75. It
        // ends at 1, so the button is left as it was.
        var size = 1 + .08f * MathF.Abs(MathF.Sin(t * 2 * MathF.PI));
        TermsButton.Transform.LocalScale = new(size, size, 1);
    }, Ease.Linear);

    protected override void OnAndroidBackKeyCore() => model.OnCloseButton();
}

sealed class UserAgreementDialogLayout : DialogLayout<UserAgreementDialog, UserAgreementDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new UserAgreementDialogView
        {
            TermsButton = new TextButton(SceneText.UserAgeementDialog.Terms, ButtonLook.Mustard, Place.Top(0, 350, 620, 108)),
            AgreeToggle = new CheckBox(SceneText.UserAgeementDialog.ConsentLabel, Place.Fill(36, 0, 30)),
            ReadFirst = new("ReadFirst", Place.Top(0, 614, 840, 44)) { new Label(SceneText.UserAgeementDialog.ReadFirst.ToText(), TextLook.Text(28, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center }) },
            NextButton = new TextButton(SceneText.Common.OkButton, ButtonLook.Teal, Place.Bottom(216, 116, 400, 108)),
        };
        // The close and next buttons stand 216 to either side of the middle; at a width of 400
        // each, that leaves 32 between them.
        var frame = new DialogFrame(980, 830, SceneText.UserAgeementDialog.Title)
        {
            new SceneObject("Body", Place.Top(0, 190, 840, 160))
            {
                new Label(SceneText.UserAgeementDialog.Body.ToText(), TextLook.Text(35) with { Horizontal = HorizontalAlignment.Center, SmallestSize = 28 }),
            },
            view.TermsButton,
            new SceneObject("Choice", Place.Top(0, 520, 840, 130)) { new Skin(Sprites.RowPlain), view.AgreeToggle },
            view.ReadFirst,
            view.ClosedBy(TextButton.Close(Place.Bottom(-216, 116, 400, 108))), view.NextButton,
        };
        frame.Guest = DinerCat.Hai;
        return (view, frame.Object);
    }
}
