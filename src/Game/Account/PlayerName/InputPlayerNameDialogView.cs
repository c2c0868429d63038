namespace Hidamari.Game.Account.PlayerName;

public sealed class InputPlayerNameDialogView : DialogViewBase
{
    public required InputBox Input { get; init; }
    public required Label Counter { get; init; }
    public required TextButton OkButton { get; init; }

    InputPlayerNameDialogModel model = null!;
    long lastCorrection = -2, lastPress;

    void Constructor(InputPlayerNameDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        Input.Text = model.CurrentInputString;
        Input.Field.Left.Subscribe(_ => OnEndEdit()).AddTo(this);
        Input.Field.Entered.Subscribe(_ => OnEnter()).AddTo(this);
        Input.Field.Changes.Subscribe(OnTyped).AddTo(this);
        OnEndEdit();
        OkButton.OnDownAsObservable.Subscribe(_ => lastPress = World.Clock.Frame).AddTo(this);
        OkButton.OnClickAsObservable.Subscribe(_ => OnClickOk()).AddTo(this);
        return Task.CompletedTask;
    }

    /// <summary>A press that took back a name which was too long must not confirm the one before it.</summary>
    void OnClickOk()
    {
        if (lastPress > lastCorrection + 1) model.OnClickPositiveButton();
    }

    /// <summary>There is nothing else to fill in. A name that was just taken back is looked at first.</summary>
    void OnEnter()
    {
        if (lastCorrection == World.Clock.Frame) return;
        lastPress = World.Clock.Frame;
        OkButton.Click();
    }

    /// <summary>Tells while the player still writes; what is too long is taken back at the end.</summary>
    void OnTyped(string text)
    {
        var (length, most) = (model.LengthOf(text), model.MaxLength);
        // Counted as players count: in letters of their own writing.
        var size = text.Any(letter => letter > 0x7f) ? 2 : 1;
        var isTooLong = length > most;
        Counter.Text = $"{(isTooLong ? $"<color=#e0694f>{(length + size - 1) / size}</color>" : (length + size - 1) / size)} / {most / size}";
        Complain(isTooLong ? SceneText.MainTutorial.InputPlayerNameDialogLimit.ToText(most / size) : "");
        OkButton.IsEnable = !isTooLong && length > 0;
    }

    void OnEndEdit()
    {
        if (model.LengthOf(Input.Text) > model.MaxLength) lastCorrection = World.Clock.Frame;
        var state = model.SetAndValidateInputString(Input.Text, out var validated);
        Input.Text = validated;
        Complain(state == PlayerNameState.HasForbiddenWord ? SceneText.MainTutorial.InputPlayerNameDialogError.ToText() : "");
        OkButton.IsEnable = state == PlayerNameState.Valid;
    }

    /// <summary>The field shakes its head.</summary>
    void Complain(string text)
    {
        if (text.Length > 0 && Input.Complaint is not { Length: > 0 })
            Tween.Run(Input, .3f, t => Input.Transform.LocalAngle = MathF.Sin(t * 4 * MathF.PI) * (1 - t) * .8f, Ease.Linear);
        Input.Complaint = text;
    }

    protected override void OnAndroidBackKeyCore() => model.OnAndroidBackKeyCore();
}
