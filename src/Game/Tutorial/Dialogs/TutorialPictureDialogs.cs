namespace Hidamari.Game.Tutorial.Dialogs;

/// <summary>Explains something with a picture.</summary>
public sealed class TutorialImageDialog : DialogBase
{
    public sealed record Input(string ImagePath, string Message) : IDialogInput<Output>;
    public sealed record Output;
}

/// <summary>The same with a title.</summary>
public sealed class TutorialSmallImageDialog : DialogBase
{
    /// <param name="ImagePath">None leaves the place empty.</param>
    public sealed record Input(string? ImagePath, string Title, string Message) : IDialogInput<Output>;

    public sealed record Output;
}

/// <summary>Offers more to see after the explanation, such as a film.</summary>
public sealed class TutorialImageLinkDialog : DialogBase
{
    /// <param name="LinkText">On the button that leads on.</param>
    public sealed record Input(string? ImagePath, string Title, string Message, string LinkText) : IDialogInput<Output>;

    public sealed record Output(bool IsLinkClicked);
}

/// <summary>What the three of them say, and how each answers.</summary>
public abstract class TutorialPictureDialogModel(string? imagePath, string title, string message, string? linkText = null) : DialogModelBase
{
    public string? ImagePath => imagePath;
    public string Title => title;
    public string Message => message;

    /// <summary>None without a way on.</summary>
    public string? LinkText => linkText;

    protected abstract object Answer(bool isLink);

    public void OnClickCloseButton() => ResultCompletionSource.TrySetResult(Answer(isLink: false));
    public void OnClickLinkText() => ResultCompletionSource.TrySetResult(Answer(isLink: true));
}

public sealed class TutorialImageDialogModel(TutorialImageDialog.Input input) : TutorialPictureDialogModel(input.ImagePath, "", input.Message)
{
    protected override object Answer(bool isLink) => new TutorialImageDialog.Output();
}

public sealed class TutorialSmallImageDialogModel(TutorialSmallImageDialog.Input input) : TutorialPictureDialogModel(input.ImagePath, input.Title, input.Message)
{
    protected override object Answer(bool isLink) => new TutorialSmallImageDialog.Output();
}

public sealed class TutorialImageLinkDialogModel(TutorialImageLinkDialog.Input input) : TutorialPictureDialogModel(input.ImagePath, input.Title, input.Message, input.LinkText)
{
    protected override object Answer(bool isLink) => new TutorialImageLinkDialog.Output(isLink);
}
