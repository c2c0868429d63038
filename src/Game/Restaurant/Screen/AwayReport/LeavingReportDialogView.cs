/*
 * Fills the report's controls and closes it when its time is over. PrepareAsync loads the picture,
 * connects buttons and coins to the model and draws the first state of the gauge; after that
 * OnUpdate feeds the frame time to CountDown. The end of the countdown takes the same way as the
 * close button.
 */
using Hidamari.Client.Core.Values;
using System.Globalization;

namespace Hidamari.Game.Restaurant.Screen.AwayReport;

public sealed class LeavingReportDialogView : DialogViewBase
{
    /// <summary>How many times the shown coins the player gets.</summary>
    const int RATE_VALUE = 2;

    public required Label SalesValueText { get; init; }
    public required Label DateText { get; init; }
    public required TextButton PaidDecideButton { get; init; }
    public required AppButton DoneButton { get; init; }
    public required Image CharacterImage { get; init; }

    /// <summary>The time that is over; it covers what is left from the right.</summary>
    public required Image ProgressGauge { get; init; }

    /// <summary>
    /// Set through Constructor, which has to run before PrepareAsync and the first update.
    /// </summary>
    LeavingReportDialogPresenter presenter = null!;
    float elapsedTime;
    /// <summary>
    /// Set when the time runs out, not by a button.
    /// </summary>
    bool hasStartClose;

    void Constructor(LeavingReportDialogPresenter presenter) => this.presenter = presenter;

    public override async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        // Copied once, hence after the presenter has finished loading.
        CharacterImage.Sprite = presenter.CharacterImageSprite;
        DoneButton.OnClickAsObservable.Subscribe(_ => presenter.Model.OnClickCloseButton()).AddTo(this);
        PaidDecideButton.OnClickAsObservable.Subscribe(_ => presenter.Model.OnClickPaidDecideButton()).AddTo(this);
        // Stays subscribed, so coins that are added while the report is open show up at once.
        presenter.Model.Sales.Subscribe(coins => SalesValueText.Text = AmountText.Of(coins.ToStringWithUnit())).AddTo(this);
        DateText.Text = presenter.Model.Today.FormatToLocal(DateTimeFormatType.MonthDay);
        // RATE_VALUE goes into the button's text and nowhere else here; the coins shown above it
        // stay undoubled.
        PaidDecideButton.Text = string.Format(CultureInfo.InvariantCulture, SceneText.LeavingReportDialog.PaidAdsButton.ToText(), RATE_VALUE);
        // A step of zero sets the gauge before the first frame. With a duration of zero or less it
        // also closes the dialog right away.
        CountDown(0);
    }

    protected override void OnUpdate()
    {
        if (!hasStartClose) CountDown(World.Clock.Delta);
    }

    void CountDown(float seconds)
    {
        elapsedTime += seconds;
        var duration = presenter.Model.DialogOpenDuration;
        // After 3 of 12 seconds this is .25. The first case avoids a division by zero, and Min
        // keeps a long last frame from passing 1.
        var ratio = duration <= 0 ? 1 : Math.Min(elapsedTime / duration, 1);
        ProgressGauge.FillAmount = ratio;
        if (ratio < 1) return;
        // Stops further counting, so the close is asked for once.
        hasStartClose = true;
        presenter.Model.OnClickCloseButton();
    }

    /// <summary>The report stays: closing it by mistake would hide what the cats did.</summary>
    protected override void OnAndroidBackKeyCore() { }
}
