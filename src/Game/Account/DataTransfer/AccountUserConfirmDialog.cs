/*
 * Shows the name and store level of the diner that the chosen account already opens, and asks
 * whether to transfer to it, link the account anyway, or cancel. The layout creates the labels
 * empty and places them; PrepareAsync later fills them from the input and binds the buttons. The
 * answer goes through the model to the caller, which has to carry it out.
 */
using System.Globalization;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Account.DataTransfer;

/// <summary>
/// Differs from AccountLinkageDialogResult in having no value for undoing a link, since this dialog
/// offers no such button.
/// </summary>
public enum AccountUserConfirmDialogResult { DataTransfer, LinkAccount, Cancel }

/// <summary>The account opens another diner already: go there, or give it up.</summary>
public sealed class AccountUserConfirmDialog : DialogBase
{
    public sealed record Input(DataTransferAccountUser AccountUser) : IDialogInput<Output>;

    public sealed record Output(AccountUserConfirmDialogResult Result);
}

public sealed class AccountUserConfirmDialogModel(AccountUserConfirmDialog.Input input) : DialogModelBase
{
    public DataTransferAccountUser AccountUser => input.AccountUser;
    /// <summary>
    /// Completes the result once; later calls are ignored, so two quick presses can't give two
    /// answers.
    /// </summary>
    public void SetResult(AccountUserConfirmDialogResult result) => ResultCompletionSource.TrySetResult(new AccountUserConfirmDialog.Output(result));
}

public sealed class AccountUserConfirmDialogView : DialogViewBase
{
    public required Label UserName { get; init; }
    public required Label StoreLevel { get; init; }

    /// <summary>The same on the star that players know it from.</summary>
    public required Label StarLevel { get; init; }
    public required TextButton TransferButton { get; init; }
    public required TextButton LinkButton { get; init; }

    AccountUserConfirmDialogModel model = null!;

    /// <summary>
    /// Must come before PrepareAsync, which reads the account from the model.
    /// </summary>
    void Constructor(AccountUserConfirmDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        UserName.Text = model.AccountUser.UserName;
        // One string feeds both labels, so the star and the line beside it can't differ. The
        // invariant culture keeps the number free of the device's regional format.
        StoreLevel.Text = StarLevel.Text = model.AccountUser.StoreLevel.ToString(CultureInfo.InvariantCulture);
        Bind(TransferButton, AccountUserConfirmDialogResult.DataTransfer);
        Bind(LinkButton, AccountUserConfirmDialogResult.LinkAccount);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Each button hands over a fixed result, and the subscription lasts as long as the view.
    /// </summary>
    void Bind(AppButton button, AccountUserConfirmDialogResult result) => button.OnClickAsObservable.Subscribe(_ => model.SetResult(result)).AddTo(this);

    /// <summary>
    /// Leaving by the back key counts as neither transferring nor linking.
    /// </summary>
    protected override void OnAndroidBackKeyCore() => model.SetResult(AccountUserConfirmDialogResult.Cancel);
}

sealed class AccountUserConfirmDialogLayout : DialogLayout<AccountUserConfirmDialog, AccountUserConfirmDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        // The labels have to exist before the frame is built, because Found puts these same
        // objects into the scene. Their texts are empty here, as the layout has no access to the
        // account.
        var view = new AccountUserConfirmDialogView
        {
            UserName = new("", TextLook.Title(44) with { Horizontal = HorizontalAlignment.Left }), StarLevel = new("", TextLook.Title(56)),
            StoreLevel = new("", TextLook.Title(36) with { Horizontal = HorizontalAlignment.Left }),
            TransferButton = new(SceneText.DataTransferDialog.DataTransferExecuteButton, ButtonLook.Teal, Place.Top(0, 592, 648, 116)),
            LinkButton = new(SceneText.DataTransferDialog.AccountConfirmOverrideButton, ButtonLook.Paper, Place.Top(0, 878, 648, 108)),
        };
        var frame = new DialogFrame(928, 1100, SceneText.DataTransfer.AccountLinkage)
        {
            TransferParts.Text(138, SceneText.DataTransferDialog.AccountConfirmBody, 38, TextLook.Ink), Found(view),
            view.TransferButton, TransferParts.Caution(717, SceneText.DataTransferDialog.DataTransferCaution), TransferParts.Line(787),
            view.LinkButton, TransferParts.Caution(1000, SceneText.DataTransferDialog.AccountConfirmCaution), view.ClosedBy(RoundButton.Close()),
        };
        frame.Guest = DinerCat.Kuro;
        return (view, frame.Object);
    }

    /// <summary>
    /// The card with the found diner. It takes the view so that it places the very labels that
    /// PrepareAsync fills; new labels made here would stay as they were built. The level appears
    /// twice, on the star at the left and under its caption at the right.
    /// </summary>
    static SceneObject Found(AccountUserConfirmDialogView view) => new("Found", Place.Top(0, 366, 832, 240))
    {
        new Skin(Sprites.RowReady), new Tag(SceneText.DataTransferDialog.AccountConfirmAccountIntoHeader, Sprites.TagMustard, Place.Top(0, 0, 600, 50)),
        new SceneObject("Star", Place.Left(128, 0, 0, 0)) { Standing.At(Sprites.LargeStar, 0, 0, 1.1f), new SceneObject("Level", Place.Center(0, -2, 110, 80)) { view.StarLevel } },
        Caption(66, SceneText.DataTransferDialog.AccountConfirmUserName), new SceneObject("Name", Place.TopLeft(520, 118, 540, 70)) { view.UserName },
        Caption(178, SceneText.DataTransferDialog.AccountConfirmStoreLevel), new SceneObject("Value", Place.TopLeft(546, 177, 200, 50)) { view.StoreLevel },
    };

    /// <summary>
    /// A small heading above a value, named after its text's id. The value goes a little lower: the
    /// name's caption is at 66 and the name at 118.
    /// </summary>
    static SceneObject Caption(float y, SceneTextId text) => new(text.Id, Place.TopLeft(520, y, 540, 44))
    {
        new Label(text.ToText(), TextLook.Title(28, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left }),
    };
}
