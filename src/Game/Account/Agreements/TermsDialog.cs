/*
 * Shows the terms of use and the privacy policy as one scrolling text. The layout builds the view;
 * the view's PrepareAsync has the presenter load the two files that Terms names and then joins
 * them into the body. Closing completes the model's result with an empty output, which tells the
 * caller only that the reading is over.
 */
using System.Text;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Agreements;
using Hidamari.Client.Ui.Texts;
using Hidamari.Engine.Hosting;

namespace Hidamari.Game.Account.Agreements;

/// <summary>Shows the terms of use and the privacy policy.</summary>
public sealed class TermsDialog : DialogBase
{
    public sealed record Input(Terms Terms) : IDialogInput<Output>;
    public sealed record Output;
}

public sealed class TermsDialogModel(TermsDialog.Input input) : DialogModelBase
{
    public Terms Terms => input.Terms;
    public void Close() => ResultCompletionSource.TrySetResult(new TermsDialog.Output());
}

public sealed class TermsDialogPresenter(TermsDialogModel model, IAssetManager assetManager)
{
    public string TermsOfUseBody { get; private set; } = "";
    public string PrivacyPolicyBody { get; private set; } = "";

    /// <summary>
    /// Both bodies stay empty until their callbacks have run, so the returned task must be awaited
    /// before they are read.
    /// </summary>
    public Task PrepareAsync()
    {
        assetManager.LoadRaw(model.Terms.TermsOfUsePath, withData: true, file => TermsOfUseBody = Encoding.UTF8.GetString(file.Data!));
        assetManager.LoadRaw(model.Terms.PrivacyPolicyPath, withData: true, file => PrivacyPolicyBody = Encoding.UTF8.GetString(file.Data!));
        return assetManager.WaitAsync();
    }
}

public sealed class TermsDialogView : DialogViewBase
{
    /// <summary>
    /// Used by the layout's text look and by Bullets.Hang, which have to reckon with the same size.
    /// </summary>
    public const float LetterSize = 30;

    public required DialogFrame Frame { get; init; }
    public required ScrollText Body { get; init; }

    TermsDialogModel model = null!;
    TermsDialogPresenter presenter = null!;

    /// <summary>
    /// Has to run before PrepareAsync and the back key handler, which use both fields without a
    /// null check.
    /// </summary>
    void Constructor(TermsDialogModel model, TermsDialogPresenter presenter) => (this.model, this.presenter) = (model, presenter);

    public override async Task PrepareAsync()
    {
        // Comes first because the body is put together once and does not follow later changes of
        // the presenter's texts.
        await presenter.PrepareAsync();
        Frame.Title = model.Terms.Title;
        Body.Text = Bullets.Hang(presenter.TermsOfUseBody + "\n\n" + presenter.PrivacyPolicyBody, LetterSize);
        Body.OnLink = WebBrowser.Open;
        Body.ResetScroll();
    }

    protected override void OnAndroidBackKeyCore() => model.Close();
}

sealed class TermsDialogLayout : DialogLayout<TermsDialog, TermsDialogModel, TermsDialogPresenter>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new TermsDialogView
        {
            Frame = new DialogFrame(980, 1600), Body = new ScrollText(Place.Fill(70, 90, 70, 190), TextLook.Text(TermsDialogView.LetterSize)),
        };
        view.Frame.Add(view.Body);
        view.Frame.Add(view.ClosedBy(TextButton.Close(Place.Bottom(0, 110, 420, 108))));
        return (view, view.Frame.Object);
    }
}
