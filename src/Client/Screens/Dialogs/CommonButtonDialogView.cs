/*
 * Shows the general message and reports which button ended it. The layout at the end builds frame,
 * body and button bar and hands them to the view, which gets its model later by injection. While
 * the dialog is hidden, PrepareAsync fills these parts and picks the window size from the length
 * of the text. From then on each button only calls Close on the model, and the result closes the
 * dialog.
 */
using Hidamari.Client.Ui.Buttons;
using Hidamari.Client.Ui.Kit;
using Hidamari.Client.Ui.Texts;

namespace Hidamari.Client.Screens.Dialogs;

public sealed class CommonButtonDialogView : DialogViewBase
{
    /// <summary>Most lines of a body for which each size but the largest is chosen.</summary>
    static readonly (int Lines, DialogSize Size)[] sizes = [(5, DialogSize.S), (12, DialogSize.M), (20, DialogSize.L)];

    public required DialogFrame Frame { get; init; }
    public required ScrollText Body { get; init; }

    /// <summary>Lies at the foot of the frame, across its whole width.</summary>
    public required SceneObject Buttons { get; init; }

    CommonButtonDialogModel model = null!;

    /// <summary>
    /// An ordinary method despite its name: the layout creates the view before a model exists, so
    /// the field is null until this has run, and PrepareAsync relies on it.
    /// </summary>
    void Constructor(CommonButtonDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        var input = model.Input;
        Frame.Title = input.Title;
        AddButtons(input);
        Body.Text = input.Body;
        Body.OnLink = input.OnLink;
        // Needs the body text set above, because Auto is decided by its line count.
        var size = SizeOf(input.Size);
        ((RectTransform)Frame.Transform).StoredSize = DialogConstant.SizeOf(size);
        Body.IsCentered = size == DialogSize.S;
        // Stays behind SizeOf, so that the lines are counted before the text may grow.
        Body.Enlarge(mostSize: 44);
        if (size is DialogSize.S or DialogSize.M) Frame.Guest = DinerCat.Sora;
        return Task.CompletedTask;
    }

    DialogSize SizeOf(DialogSize wanted)
    {
        // An undefined value throws out of PrepareAsync, upon which the dialog manager destroys
        // the dialog and passes the exception on.
        if (!Enum.IsDefined(wanted)) throw new ArgumentOutOfRangeException(nameof(wanted), wanted, null);
        if (wanted != DialogSize.Auto) return wanted;
        var lines = Body.LineCount;
        // The limits must stay in rising order, as the first that fits wins: 5 lines give S, 6
        // give M, 13 give L, and 21 fit none and get Xl.
        foreach (var (most, size) in sizes)
            if (lines <= most) return size;
        return DialogSize.Xl;
    }

    /// <summary>The way back on the left, the way on at the right.</summary>
    void AddButtons(CommonButtonDialog.Input input)
    {
        var positive = input.PositiveButtonType == PositiveButtonType.Transition ? ButtonLook.Coral : ButtonLook.Teal;
        (DialogButtonType Type, string Name, ButtonLook Look)[] wanted =
        [
            (DialogButtonType.Close, model.CloseButtonName, ButtonLook.Paper), (DialogButtonType.Negative, model.NegativeButtonName, ButtonLook.Paper),
            (DialogButtonType.Positive, model.PositiveButtonName, positive),
        ];
        // All is -1 and has every bit set, so it keeps the three buttons, while None keeps none of
        // them.
        wanted = [.. wanted.Where(one => input.ButtonType.HasFlag(one.Type))];
        // Three buttons of 288 with two gaps of 18 take 900 of the frame's 980; at 400 each they
        // would need 1236.
        var width = wanted.Length < 3 ? 400 : 288;
        TextButton[] buttons = [.. wanted.Select(one => new TextButton(one.Name, one.Look, Place.Sized(width, 108), () => model.Close(one.Type))
        {
            Name = one.Type.ToString(), Sound = one.Type == DialogButtonType.Positive ? AppButton.SeType.Ok : AppButton.SeType.Cancel,
        })];
        if (buttons.Length > 1) TextButton.Match(buttons);
        foreach (var button in buttons) Buttons.Add(button);
        // Without buttons the back key is what still ends the dialog, with None as its result.
        Buttons.Active = buttons.Length > 0;
    }

    public override Task OpenAnimationAsync()
    {
        Body.ResetScroll();
        return base.OpenAnimationAsync();
    }

    protected override void OnAndroidBackKeyCore() => model.OnAndroidBackKey();
}

sealed class CommonButtonDialogLayout : DialogLayout<CommonButtonDialog, CommonButtonDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var body = new ScrollText(Place.Fill(70, 84, 70, 190), TextLook.Text(35));
        var buttons = new SceneObject("Buttons", Place.BottomBar(108, 62, 40, 40)) { new Row { Gap = 18, Align = new(.5f, 0), KeepSizes = true } };
        // This size holds only until PrepareAsync stores the chosen one.
        var frame = new DialogFrame(980, 600) { body, buttons };
        return (new CommonButtonDialogView { Frame = frame, Body = body, Buttons = buttons }, frame.Object);
    }
}
