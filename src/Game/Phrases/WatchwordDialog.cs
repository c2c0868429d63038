/*
 * Asks for a secret word, sends it to the server and completes the dialog with the items it
 * brought. Typed text flows from the input box to the model, which enables the OK button once
 * there is something to send. A success completes the dialog's result; a refusal travels back
 * through OnUpdateResult and appears as a complaint at the input, with the dialog left open for
 * another try. Closing completes it with the canceled output.
 */
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Phrases;
using Hidamari.Client.Screens.Loading;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Phrases;

/// <summary>Takes a secret word and gives what it is worth. A wrong one may be corrected.</summary>
public sealed class WatchwordDialog : DialogBase
{
    public sealed record Input : IDialogInput<Output>;

    /// <summary>
    /// IsSuccess tells a redeemed word from a closed dialog. An empty item list does not, since a
    /// success without phrase data has one too.
    /// </summary>
    public sealed record Output(bool IsSuccess, int PhraseId, IReadOnlyList<IItem> ReceiveItems)
    {
        public static Output Canceled => new(false, 0, []);
    }
}

public sealed class WatchwordDialogModel(WatchwordRepository repository, ILoader loader) : DialogModelBase
{
    readonly ReactiveProperty<bool> canExecute = new();
    readonly Subject<PhraseRequestResultType> onUpdateResult = new();
    string code = "";

    public ReadOnlyReactiveProperty<bool> CanExecute => canExecute;

    /// <summary>Why a word was refused.</summary>
    public Observable<PhraseRequestResultType> OnUpdateResult => onUpdateResult;

    /// <summary>
    /// Keeps the text and derives the button state from it in one step, so the two cannot drift
    /// apart. Text of length 0 disables the button, while a single space already enables it,
    /// because nothing is trimmed.
    /// </summary>
    public void SetCode(string typed) => canExecute.Value = (code = typed).Length > 0;

    public async Task RequestAsync()
    {
        PhraseRequestResult result;
        // The overlay is closed before the result is handled, so it no longer covers the screen
        // when the dialog completes or the complaint appears.
        using (loader.ShowConnection()) result = await repository.ExecutePhraseApiAsync(code);
        if (result.PhraseRequestResultType == PhraseRequestResultType.Success)
            ResultCompletionSource.TrySetResult(new WatchwordDialog.Output(true, result.ReceivePhraseId, result.PhraseData?.Items ?? []));
        else onUpdateResult.OnNext(result.PhraseRequestResultType);
    }

    /// <summary>
    /// The result can be set only once. If a request has already succeeded, this has no effect and
    /// the items stay in the output; if closing comes first, a success arriving later is ignored in
    /// the same way.
    /// </summary>
    public void OnCloseButton() => ResultCompletionSource.TrySetResult(WatchwordDialog.Output.Canceled);
}

public sealed class WatchwordDialogView : DialogViewBase
{
    public required InputBox Code { get; init; }
    public required TextButton OkButton { get; init; }

    WatchwordDialogModel model = null!;

    /// <summary>
    /// Has to run before PrepareAsync, which subscribes to the model at once.
    /// </summary>
    void Constructor(WatchwordDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        Code.Field.Changes.Subscribe(model.SetCode).AddTo(this);
        // The current value arrives on subscribing, so the OK button starts out disabled while
        // nothing has been typed.
        model.CanExecute.Subscribe(canExecute => OkButton.IsEnable = canExecute).AddTo(this);
        // The last arm takes an invalid word and any other refusal without a text of its own, so
        // no refusal stays silent.
        model.OnUpdateResult.Subscribe(refusal => Code.Complaint = refusal switch
        {
            PhraseRequestResultType.ErrorBeforePhraseValidityPeriod => SceneText.Phrase.ErrorBeforePhraseValidityPeriod.ToText(),
            PhraseRequestResultType.ErrorAfterPhraseValidityPeriod => SceneText.Phrase.ErrorAfterPhraseValidityPeriod.ToText(),
            PhraseRequestResultType.AlreadyReceived => SceneText.Phrase.AlreadyReceivedError.ToText(),
            _ => SceneText.Phrase.InvalidPhraseError.ToText(),
        }).AddTo(this);
        OkButton.OnClickAsObservable.Subscribe(_ => model.RequestAsync().Forget()).AddTo(this);
        return Task.CompletedTask;
    }

    protected override void OnAndroidBackKeyCore() => model.OnCloseButton();
}

sealed class WatchwordDialogLayout : DialogLayout<WatchwordDialog, WatchwordDialogModel>
{
    /// <summary>
    /// The model takes the repository in its constructor, so it is registered in the dialog's own
    /// scope.
    /// </summary>
    protected override void Configure(ContainerBuilder builder) => builder.RegisterType<WatchwordRepository>().InstancePerLifetimeScope();

    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new WatchwordDialogView
        {
            Code = new(Place.Top(0, 322, 760, 104), SceneText.Phrase.CodeInputPlaceholder.ToText()),
            OkButton = new TextButton(SceneText.Common.OkButton, ButtonLook.Coral, Place.Bottom(0, 116, 480, 108)),
        };
        var frame = new DialogFrame(928, 660, SceneText.Phrase.Title) { Guest = DinerCat.Kuro };
        frame.Add(new SceneObject("Body", Place.Top(0, 172, 800, 130))
        {
            new Label(SceneText.Phrase.Body.ToText(), TextLook.Text(36) with { Horizontal = HorizontalAlignment.Center, Wraps = true, SmallestSize = 26, LineSpacing = 1.3f }),
        });
        frame.Add(view.Code);
        view.OkButton.Object.Add(new EnterPress());
        frame.Add(view.OkButton);
        frame.Add(view.ClosedBy(RoundButton.Close(30, 26)));
        return (view, frame.Object);
    }
}
