/*
 * Asks whether a download may start and whether to ask again next time. The layout creates the
 * controls without captions, and PrepareAsync fills them from the built-in texts of the current
 * language once model and texts are injected. The check box writes each change into the model, and
 * the OK button, the close button or the back key completes the output from it.
 */
using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Ui.Kit;
using System.Globalization;

namespace Hidamari.Client.Screens.Dialogs;

public sealed class DownloadSizeDialogModel(DownloadSizeDialog.Input input) : DialogModelBase
{
    public long DownloadSize => input.DownloadSize;
    public long ConfirmThreshold => input.ConfirmThreshold;
    /// <summary>
    /// Starts with the caller's value and follows the check box until an answer is given.
    /// </summary>
    public bool ShouldConfirm { get; set; } = input.ShouldConfirm;

    public void Agree() => Complete(isAgreed: true);
    public void Close() => Complete(isAgreed: false);

    /// <summary>
    /// Both answers carry the choice: ticking the box and then closing gives IsAgreed false and
    /// ShouldConfirm false.
    /// </summary>
    void Complete(bool isAgreed) => ResultCompletionSource.TrySetResult(new DownloadSizeDialog.Output(isAgreed, ShouldConfirm));
}

/// <summary>All its texts come with the program, since it opens before any content is there.</summary>
public sealed class DownloadSizeDialogView : DialogViewBase
{
    const long KB = 1024, MB = KB * 1024, GB = MB * 1024;

    public required DialogFrame Frame { get; init; }
    public required Label Body { get; init; }
    public required TextButton CloseButton { get; init; }
    public required CheckBox Toggle { get; init; }
    public required TextButton OkButton { get; init; }

    DownloadSizeDialogModel model = null!;
    BuiltinText texts = null!;

    void Constructor(DownloadSizeDialogModel model, BuiltinSettings builtinSettings, GlobalSettings globalSettings) =>
        (this.model, texts) = (model, builtinSettings.GetBuiltinText(globalSettings.AssetSettings.Language));

    public override Task PrepareAsync()
    {
        Frame.Title = texts.DownloadSizeConfirmTitle;
        // Relies on the single space that ConvertWithUnit puts before the unit: "1.5 MB" becomes
        // "1.5<size=52> MB</size>", so that only the unit gets the other size.
        Body.Text = string.Format(CultureInfo.CurrentCulture, texts.DownloadSizeConfirmBody, ConvertWithUnit(model.DownloadSize).Replace(" ", "<size=52> ", StringComparison.Ordinal) + "</size>");
        // Integer division drops the remainder: 157286400 bytes show as 150.
        Toggle.Text = string.Format(CultureInfo.CurrentCulture, texts.DownloadSizeConfirmToggleText, model.ConfirmThreshold / MB);
        OkButton.Text = texts.OkButton;
        CloseButton.Text = texts.CloseButton;
        // The box says the opposite of the model: ticked means not to ask, so ShouldConfirm true
        // opens it unticked.
        Toggle.IsOn = !model.ShouldConfirm;
        Toggle.OnValueChangedAsObservable.Subscribe(isOn => model.ShouldConfirm = !isOn).AddTo(this);
        // Only OK is wired here; the close button got its handler from ClosedBy in the layout.
        OkButton.OnClickAsObservable.Subscribe(_ => model.Agree()).AddTo(this);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Goes from the largest unit down in steps of 1024, with one decimal and the decimal mark of
    /// the current culture: 1572864 gives "1.5 MB" and 1536 gives "1.5 KB" where that mark is a
    /// point.
    /// </summary>
    public static string ConvertWithUnit(long size) => size switch
    {
        >= GB => ((float)size / GB).ToString("#.0 GB", CultureInfo.CurrentCulture),
        >= MB => ((float)size / MB).ToString("#.0 MB", CultureInfo.CurrentCulture),
        >= KB => ((float)size / KB).ToString("#.0 KB", CultureInfo.CurrentCulture),
        _ => size.ToString("#.0 B", CultureInfo.CurrentCulture),
    };

    protected override void OnAndroidBackKeyCore() => model.Close();
}

sealed class DownloadSizeDialogLayout : DialogLayout<DownloadSizeDialog, DownloadSizeDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new DownloadSizeDialogView
        {
            Frame = new DialogFrame(980, 830) { Guest = DinerCat.Sora }, Body = new Label("", TextLook.Text(38) with { Horizontal = Engine.Text.HorizontalAlignment.Center }),
            Toggle = new CheckBox("", Place.Fill(36, 0, 30)),
            CloseButton = new TextButton("", ButtonLook.Paper, Place.Bottom(-216, 116, 400, 108)) { Sound = Ui.Buttons.AppButton.SeType.Cancel },
            OkButton = new TextButton("", ButtonLook.Teal, Place.Bottom(216, 116, 400, 108)),
        };
        view.Frame.Add(new SceneObject("Parcel", Place.Top(330, 0, 0, 0)) { Standing.At(PropSprites.Carrier, 0, 0) });
        view.Frame.Add(new SceneObject("Body", Place.Top(0, 250, 840, 320)) { view.Body });
        view.Frame.Add(new SceneObject("Choice", Place.Top(0, 508, 840, 150)) { new Skin(Sprites.RowPlain), view.Toggle });
        // ClosedBy sends the click through OnAndroidBackKeyCore, so button and back key both end
        // in model.Close.
        view.Frame.Add(view.ClosedBy(view.CloseButton));
        view.Frame.Add(view.OkButton);
        return (view, view.Frame.Object);
    }
}
