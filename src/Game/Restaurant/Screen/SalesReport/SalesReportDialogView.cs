/*
 * Runs the sales report from loading to closing. PrepareAsync fills the texts, then
 * OpenAnimationAsync plays the sound and starts the lines, and after the last line the animator
 * takes over. Its clip calls OnEndAnimation, which starts the countdown that OnUpdate carries on
 * frame by frame. The close buttons, the back key and the countdown meet in the model's Close.
 * Constructor has to run before all this, since the fields start as null.
 */
using Hidamari.Client.Core.Values;
using System.Globalization;

namespace Hidamari.Game.Restaurant.Screen.SalesReport;

/// <summary>The lines come one after the other; when all are there, the sum appears, and the report closes by itself after a while.</summary>
public sealed class SalesReportDialogView : DialogViewBase
{
    const float LineInterval = .1f;

    public required RectTransform Window { get; init; }
    public required Label DateText { get; init; }
    public required Label TotalCustomerCountText { get; init; }
    public required Label TotalCoinValueText { get; init; }
    public required Label TotalLikeValueText { get; init; }
    public required Label TotalEffectValueText { get; init; }
    public required Label TotalSalesValueText { get; init; }
    public required ScrollBox List { get; init; }
    public required Image ElapsedTimeGauge { get; init; }
    public required AppButton[] CloseButtons { get; init; }

    /// <summary>Shows the sum and what follows it. Its clip ends with <see cref="OnEndAnimation"/>.</summary>
    public required Animator InAnimator { get; init; }

    CountingAmount total = null!;
    SalesReportDialogPresenter presenter = null!;
    ISoundPlayer soundPlayer = null!;
    float elapsedTime;
    /// <summary>
    /// Set when the clip ends and cleared when the time is up, so the countdown calls Close a
    /// single time.
    /// </summary>
    bool isCountdown;

    void Constructor(SalesReportDialogPresenter presenter, ISoundPlayer soundPlayer) => (this.presenter, this.soundPlayer) = (presenter, soundPlayer);

    public override async Task PrepareAsync()
    {
        // Has to come first, because the window's height below depends on the number of lines it
        // makes.
        await presenter.PrepareAsync();
        Window.Height = SalesReportDialogLayout.HeightFor(presenter.Lines.Count);
        DateText.Text = $"{presenter.Model.Today.FormatToLocal(DateTimeFormatType.MonthDay)}　{presenter.Model.Hours}";
        TotalCustomerCountText.Text = presenter.Model.TotalCustomerCount.ToString("N0", CultureInfo.InvariantCulture);
        TotalCoinValueText.Text = presenter.Model.Sales.ToStringWithUnit();
        TotalLikeValueText.Text = presenter.Model.Good.ToStringWithUnit();
        TotalEffectValueText.Text = presenter.Model.TotalEffect.ToStringWithUnit();
        // The counter writes each amount it passes to the label. It has to exist before
        // AddMenuAnimation hands it the real total.
        total = new(amount => TotalSalesValueText.Text = AmountText.Of(amount.ToStringWithUnit()));
        total.Set(0);
        foreach (var button in CloseButtons) button.OnClickAsObservable.Subscribe(_ => presenter.Model.Close()).AddTo(this);
    }

    public override async Task OpenAnimationAsync()
    {
        await base.OpenAnimationAsync();
        // After the first notes of the night.
        if (presenter.SalesSlipSoundData is { } sound) soundPlayer.Play(sound);
        // Not awaited, so the opening is over while lines are still being added, and the report
        // can be closed meanwhile.
        AddMenuAnimation().Forget();
    }

    async Task AddMenuAnimation()
    {
        foreach (var line in presenter.Lines)
        {
            List.Add(SalesReportLineLayout.Build(line));
            await Wait.Seconds(LineInterval, DestroyToken);
            // Position 0 is the lower end, which keeps the newest line in view. The tween after
            // the loop runs from 0 back up to 1, and only when there are more lines than
            // MostLines.
            List.Area.VerticalPosition = 0;
        }
        InAnimator.Play("MainResultEnd", 0);
        total.Set(presenter.Model.Total, delay: .25f);
        // The favourite dish leads the list.
        if (presenter.Lines.Count > SalesReportDialogLayout.MostLines) await Tween.Value(Object, 0, 1, .7f, at => List.Area.VerticalPosition = at, Ease.InOutSine, delay: .3f);
    }

    public void OnEndAnimation() => isCountdown = true;

    protected override void OnUpdate()
    {
        if (!isCountdown) return;
        elapsedTime += World.Clock.Delta;
        // With a duration of 10 seconds, 2.5 elapsed seconds fill a quarter of the gauge. The
        // limit keeps a long last frame from going past 1.
        var progress = Math.Min(elapsedTime / presenter.Model.DialogOpenDuration, 1);
        ElapsedTimeGauge.FillAmount = progress;
        if (progress < 1) return;
        // Cleared before closing, so the frames that still come while the dialog goes away return
        // at the top.
        isCountdown = false;
        presenter.Model.Close();
    }

    protected override void OnAndroidBackKeyCore() => presenter.Model.Close();
}
