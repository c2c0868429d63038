using Hidamari.Client.Domain.Clock;
using System.Globalization;

namespace Hidamari.Game.Restaurant.Screen.Indicator;

/// <summary>The restaurant's own time: by day the sun, by night the moon goes over its arc, and the clock runs from eight to eight.</summary>
public sealed class DayDial : Component
{
    /// <summary>Of the arc; and how far the digits step aside for what stands at its ends.</summary>
    const float Radius = 63, GivesWay = 4;
    const int Opening = 8, Hours = 12;

    /// <summary>Carries sun and moon.</summary>
    public required RectTransform Hand { get; init; }
    public required Label Time { get; init; }
    public required Label Mode { get; init; }

    TimeCycle timeCycle;
    int shownMinute = -1;

    public void SetTimeCycle(TimeCycle next)
    {
        (timeCycle, shownMinute) = (next, -1);
        Mode.Text = (next == TimeCycle.Day ? SceneText.MainScreen.Day : SceneText.MainScreen.Night).ToText();
    }

    public void SetProgress(float progress)
    {
        progress = Math.Clamp(progress, 0, 1);
        var angle = (1 - progress) * MathF.PI;
        Hand.AnchoredPosition = new(MathF.Cos(angle) * Radius, MathF.Sin(angle) * Radius);
        var time = (RectTransform)Time.Transform;
        time.AnchoredPosition = time.AnchoredPosition with { X = -MathF.Cos(angle) * GivesWay };
        var minute = (int)(progress * Hours * 60) / 10 * 10;
        if (minute == shownMinute) return;
        shownMinute = minute;
        var hour = (Opening + (timeCycle == TimeCycle.Night ? Hours : 0) + minute / 60) % 24;
        Time.Text = string.Create(CultureInfo.InvariantCulture, $"{hour}:{minute % 60:00}");
    }
}
