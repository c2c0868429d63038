/*
 * Draws IndicatorModel's values on the card. Constructor has to hand over the model before
 * PrepareAsync, which prepares it and then ties each value to its label, gauge or icon; Run
 * follows and sets the icons once more. The time of day decides between sun and moon, sales and
 * resting, while its progress drives the gauge, the dial and the alert near the end of the night.
 */
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Clock;

namespace Hidamari.Game.Restaurant.Screen.Indicator;

public sealed class IndicatorView : Component
{
    const string TurnChangeAlert = "TurnChangeAlert";

    public required SceneObject DayIcon { get; init; }
    public required SceneObject NightIcon { get; init; }

    /// <summary>What the day has brought, and in its place at night, when nobody sells anything, a word that says so.</summary>
    public required SceneObject Sales { get; init; }
    public required SceneObject Resting { get; init; }
    public required Label LevelText { get; init; }
    public required Label CoinText { get; init; }
    public required Label LikeText { get; init; }

    /// <summary>The way to the next level.</summary>
    public required Image LevelGaugeBar { get; init; }
    public required Image TimeGaugeBar { get; init; }
    public required DayDial Dial { get; init; }
    public required Animator Animator { get; init; }
    public required CanvasGroup CanvasGroup { get; init; }

    /// <summary>How much of the night is over when the card begins to call the player.</summary>
    public float AlertProgress { get; init; } = .97f;

    IndicatorModel model = null!;
    TimeCycle timeCycle;
    bool hasAlerted;

    void Constructor(IndicatorModel model) => this.model = model;

    public async Task PrepareAsync()
    {
        // The model goes first, so that the subscriptions below, which deliver the current value
        // at once, already find the player's level.
        await model.PrepareAsync();
        model.Level.Subscribe(level => LevelText.Text = $"<size=30>{SceneText.Common.Level.ToText()}</size>{level}").AddTo(this);
        model.Coin.Subscribe(coin => CoinText.Text = coin.ToStringWithUnit("G3")).AddTo(this);
        // Below 1 two decimals are asked for, from 1 on three significant digits as for the coins.
        model.Like.Subscribe(like => LikeText.Text = ((decimal)like).ToStringWithUnit(like < 1 ? "F2" : "G3")).AddTo(this);
        // Starts from what the bar shows at that moment, so a change during a running tween does
        // not make it jump.
        model.LevelProgress.Subscribe(progress => Tween.Value(LevelGaugeBar, LevelGaugeBar.FillAmount, progress, .5f, at => LevelGaugeBar.FillAmount = at, Ease.OutCubic)).AddTo(this);
        // Before the progress, since SetProgress needs to know whether it is night.
        model.TimeCycle.Subscribe(SetTimeCycle).AddTo(this);
        model.TimeGaugeProgress.Subscribe(SetProgress).AddTo(this);
        model.IsDisplayIndicator.Subscribe(SetVisible).AddTo(this);
    }

    public void Run()
    {
        model.Run();
        // A time cycle equal to the one already held is not announced again, so the icons are set
        // here in any case. hasAlerted stays untouched.
        UpdateIcon(model.TimeCycle.CurrentValue);
    }

    void SetTimeCycle(TimeCycle next)
    {
        timeCycle = next;
        hasAlerted = false;
        UpdateIcon(next);
    }

    void UpdateIcon(TimeCycle next)
    {
        DayIcon.Active = Sales.Active = next == TimeCycle.Day;
        NightIcon.Active = Resting.Active = next == TimeCycle.Night;
        // Also makes the dial forget the minute it shows, so the next progress writes the clock
        // anew.
        Dial.SetTimeCycle(next);
    }

    /// <summary>
    /// The alert plays once a night, as soon as progress passes .97: 698 of 720 minutes, when the
    /// clock reads 7:30. The gauge follows the hand's way across and not the time: at .25 it is
    /// filled to (1 - .707) / 2 = .146, exactly as far across as sun or moon has come.
    /// </summary>
    void SetProgress(float progress)
    {
        if (timeCycle == TimeCycle.Night && progress > AlertProgress && !hasAlerted)
        {
            Animator.Play(TurnChangeAlert, 0);
            hasAlerted = true;
        }
        // It is bent, and ends where sun or moon stands.
        TimeGaugeBar.FillAmount = (1 - MathF.Cos(Math.Clamp(progress, 0, 1) * MathF.PI)) / 2;
        Dial.SetProgress(progress);
    }

    void SetVisible(bool isVisible)
    {
        Object.Active = isVisible;
        CanvasGroup.Alpha = isVisible ? 1 : 0;
    }
}
