/*
 * Shows a picture, a message, a close button and perhaps a link button for the three picture
 * dialogs. The layout builds the view for a given picture height, PrepareAsync fills it from the
 * model and waits for the assets, and the model's answer ends the dialog. The three layouts at the
 * end differ in their dialog and model types, the height and the link.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Tutorial.Dialogs;

public sealed class TutorialPictureDialogView : DialogViewBase
{
    public required DialogFrame Frame { get; init; }
    public required Image Picture { get; init; }
    public required Label Message { get; init; }
    public TextButton? LinkButton { get; init; }

    TutorialPictureDialogModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(TutorialPictureDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override Task PrepareAsync()
    {
        (Frame.Title, Message.Text) = (model.Title, model.Message);
        if (LinkButton != null)
        {
            LinkButton.Text = model.LinkText ?? "";
            LinkButton.OnClickAsObservable.Subscribe(_ => model.OnClickLinkText()).AddTo(this);
        }
        // Without a path no picture is asked for, and the Image hides itself for want of a sprite.
        if (model.ImagePath is { } path) assetManager.LoadPicture(path, picture => Picture.Sprite = picture);
        return assetManager.WaitAsync();
    }

    /// <summary>
    /// Answers like the close button, so the link counts as not clicked.
    /// </summary>
    protected override void OnAndroidBackKeyCore() => model.OnClickCloseButton();
}

/// <summary>The picture like a photo on the card, below it the words, below those the buttons.</summary>
abstract class TutorialPictureDialogLayout<TDialog, TModel>(float pictureHeight, bool hasLink = false) : DialogLayout<TDialog, TModel>
    where TDialog : DialogBase, new() where TModel : TutorialPictureDialogModel
{
    const float Width = 980, Top = 84, Words = 190, Buttons = 166, Link = 138;

    /// <summary>
    /// The view asks for the base type, so the concrete model is passed on under it.
    /// ExternallyOwned leaves its disposal to the registration of TModel.
    /// </summary>
    protected override void Configure(ContainerBuilder builder) => builder.Register<TutorialPictureDialogModel>(context => context.Resolve<TModel>()).ExternallyOwned();

    protected override (DialogViewBase, SceneObject) Build()
    {
        // The card grows with its content: 84 + 640 + 190 + 166 = 1080 for the image dialog, 1000
        // at a picture height of 560, and 1138 with the link row.
        var frame = new DialogFrame(Width, Top + pictureHeight + Words + Buttons + (hasLink ? Link : 0)) { Guest = DinerCat.Momo };
        var view = new TutorialPictureDialogView
        {
            Frame = frame, Picture = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true },
            Message = new("", TextLook.Text(38) with { Horizontal = HorizontalAlignment.Center, Wraps = true, SmallestSize = 28, LineSpacing = 1.3f }),
            LinkButton = hasLink ? new TextButton("", ButtonLook.Coral, Place.Bottom(0, 112 + Link, 620, 108)) : null,
        };
        // Places go by the middle, hence the half height: 84 + 640 / 2 = 404, so the picture
        // reaches from 84 to 724, where the band for the words begins.
        frame.Add(Pictures.Rounded(Place.Top(0, Top + pictureHeight / 2, 840, pictureHeight), view.Picture));
        frame.Add(new SceneObject("Message", Place.Top(0, Top + pictureHeight + Words / 2, 840, Words - 30)) { view.Message });
        if (view.LinkButton != null) frame.Add(view.LinkButton);
        frame.Add(view.ClosedBy(new TextButton(SceneText.Common.CloseButton, ButtonLook.Teal, Place.Bottom(0, 112, 480, 108)) { Sound = AppButton.SeType.Cancel }));
        return (view, frame.Object);
    }
}

sealed class TutorialImageDialogLayout() : TutorialPictureDialogLayout<TutorialImageDialog, TutorialImageDialogModel>(640);

sealed class TutorialSmallImageDialogLayout() : TutorialPictureDialogLayout<TutorialSmallImageDialog, TutorialSmallImageDialogModel>(560);

sealed class TutorialImageLinkDialogLayout() : TutorialPictureDialogLayout<TutorialImageLinkDialog, TutorialImageLinkDialogModel>(560, hasLink: true);
