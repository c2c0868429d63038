using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Fading;

/// <summary>Fades a group by its opacity. The group can be used from the beginning of its coming to the beginning of its going.</summary>
public sealed class ParametricFader(CanvasGroup group) : FaderBase
{
    /// <summary>Seconds and course of the coming.</summary>
    public float FadeOutDuration { get; init; } = .5f;
    public Ease FadeOutEase { get; init; } = Ease.OutCubic;

    /// <summary>Of the going.</summary>
    public float FadeInDuration { get; init; } = .5f;
    public Ease FadeInEase { get; init; } = Ease.OutCubic;

    public bool ShowAsStart { get; init; }

    protected override void OnWake()
    {
        if (ShowAsStart) ShowImmediately(); else HideImmediately();
    }

    protected override Task FadeCoreAsync(FadeState state, bool immediately, CancellationToken stoppingToken)
    {
        var isVisible = state == FadeState.Visible;
        var (duration, ease) = isVisible ? (FadeOutDuration, FadeOutEase) : (FadeInDuration, FadeInEase);
        group.Interactable = isVisible;
        return Tween.Value(group, group.Alpha, isVisible ? 1 : 0, immediately ? 0 : duration, alpha => group.Alpha = alpha, ease).WaitAsync(stoppingToken);
    }
}
