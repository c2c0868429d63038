/*
 * Takes an id and a password and asks the server to move their player onto this device. The view
 * sends each change of the two boxes to the model, which turns wide signs into plain ones and
 * tells whether the button may be pressed. ExecuteAsync sends the pair through the repository:
 * success completes the dialog, while a refusal leaves it open with a complaint. The output only
 * says whether a move took place; the caller shows the message and goes to the title.
 */
using Hidamari.Client.Screens.Loading;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Account.DataTransfer;

/// <summary>Takes an id and password, and moves the diner that they belong to onto this device.</summary>
public sealed class PasswordSecretInputDialog : DialogBase
{
    public sealed record Input : IDialogInput<Output>;

    /// <summary>
    /// False stands for a closed dialog. A refused pair gives no output, since the player may try
    /// again.
    /// </summary>
    public sealed record Output(bool HasDataTransferred);
}

public sealed class PasswordSecretInputDialogModel(DataTransferRepository repository, ILoader loader) : DialogModelBase
{
    /// <summary>What Japanese keyboards write in place of the plain sign.</summary>
    static readonly (char Wide, char Plain)[] signs = [('＋', '+'), ('＊', '*'), ('／', '/'), ('＝', '='), ('＆', '&'), ('％', '%'), ('＃', '#'), ('？', '?'), ('＠', '@')];

    /// <summary>
    /// Hold the text after the replacement of signs, thus not always what the box shows.
    /// </summary>
    readonly ReactiveProperty<string> code = new(""), password = new("");
    readonly ReactiveProperty<bool> hasError = new();

    /// <summary>The last try was refused, and nothing was changed since.</summary>
    public ReadOnlyReactiveProperty<bool> HasError => hasError;
    /// <summary>
    /// Gives a value at once and after each change of either text. Both start empty, so the button
    /// is disabled at first. Just the length is checked; whether the pair is right is for the
    /// server to say.
    /// </summary>
    public Observable<bool> CanExecute => code.CombineLatest(password, (id, secret) => id.Length > 0 && secret.Length > 0);

    public void SetCode(string text) => Set(code, text);
    public void SetPassword(string text) => Set(password, text);

    /// <summary>
    /// Exchanges the signs of the table one after the other: ab＋＝ becomes ab+=. Signs that the
    /// table does not hold, wide letters and digits among them, stay as they are.
    /// </summary>
    void Set(ReactiveProperty<string> value, string text)
    {
        var plain = signs.Aggregate(text, (result, sign) => result.Replace(sign.Wide, sign.Plain));
        // Compares after the exchange, so a ＋ in place of a + is no change and leaves the
        // complaint standing.
        if (plain == value.Value) return;
        value.Value = plain;
        // A change in either box takes the complaint away, for it was about the pair as it stood
        // before.
        hasError.Value = false;
    }

    /// <summary>
    /// Takes back the old complaint first, so that a second refusal is a change again and reaches
    /// the view. An exception other than a refused pair goes on to the caller and leaves the dialog
    /// open.
    /// </summary>
    public async Task ExecuteAsync()
    {
        hasError.Value = false;
        bool hasMoved;
        // The using covers this one statement, so the connection display is gone before the result
        // is shown.
        using (loader.ShowConnection()) hasMoved = await repository.ExecuteDataTransferWithPasswordAsync(new(code.Value, password.Value));
        if (hasMoved) Complete(hasDataTransferred: true);
        else hasError.Value = true;
    }

    public void Close() => Complete(hasDataTransferred: false);

    /// <summary>
    /// Both ways of ending meet here, and the first result counts.
    /// </summary>
    void Complete(bool hasDataTransferred) => ResultCompletionSource.TrySetResult(new PasswordSecretInputDialog.Output(hasDataTransferred));
}

public sealed class PasswordSecretInputDialogView : DialogViewBase
{
    public required InputBox Code { get; init; }
    public required InputBox Password { get; init; }
    public required TextButton ExecuteButton { get; init; }

    PasswordSecretInputDialogModel model = null!;

    /// <summary>
    /// Has to be called before PrepareAsync, which hands the model's methods to the boxes.
    /// </summary>
    void Constructor(PasswordSecretInputDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        Code.Field.Changes.Subscribe(model.SetCode).AddTo(this);
        Password.Field.Changes.Subscribe(model.SetPassword).AddTo(this);
        model.CanExecute.Subscribe(canExecute => ExecuteButton.IsEnable = canExecute).AddTo(this);
        // The refusal does not tell which of the two texts was wrong, so one message under the
        // password stands for both. An empty text removes it.
        model.HasError.Subscribe(hasError => Password.Complaint = hasError ? SceneText.DataTransferDialog.IdInputError.ToText() : "").AddTo(this);
        // The task is not awaited here; its outcome reaches the view through HasError or the end
        // of the dialog.
        ExecuteButton.OnClickAsObservable.Subscribe(_ => model.ExecuteAsync().Forget()).AddTo(this);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Ends the dialog as not moved, so that the caller stays on its screen.
    /// </summary>
    protected override void OnAndroidBackKeyCore() => model.Close();
}

sealed class PasswordSecretInputDialogLayout : DialogLayout<PasswordSecretInputDialog, PasswordSecretInputDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        // Both boxes show the same hint, as both take the same kind of text.
        var placeholder = SceneText.DataTransferDialog.IdInputPlaceholder.ToText();
        var view = new PasswordSecretInputDialogView
        {
            Code = new(Place.Top(0, 322, 768, 104), placeholder), Password = new(Place.Top(0, 502, 768, 104), placeholder),
            ExecuteButton = new(SceneText.DataTransferDialog.IdInputExecuteButton, ButtonLook.Teal, Place.Bottom(0, 108, 560, 108)),
        };
        return (view, new DialogFrame(928, 800, SceneText.DataTransferDialog.IdInputTitle)
        {
            new SceneObject("Body", Place.Top(0, 138, 800, 110))
            {
                new Label(SceneText.DataTransferDialog.IdInputBody.ToText(), TextLook.Text(35) with { SmallestSize = 26, Horizontal = HorizontalAlignment.Center }),
            },
            Name(240, SceneText.DataTransferDialog.IdCreationId), view.Code, Name(420, SceneText.DataTransferDialog.IdCreationPassword), view.Password,
            view.ExecuteButton, view.ClosedBy(RoundButton.Close()),
        }.Object);
    }

    /// <summary>
    /// Each caption lies 82 above its box: 240 to 322 and 420 to 502. Caption and box have to be
    /// moved as a pair.
    /// </summary>
    static SceneObject Name(float y, SceneTextId caption) => new(caption.Id, Place.Top(0, y, 740, 44))
    {
        new Label(caption.ToText(), TextLook.Title(29, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left }),
    };
}
