using Hidamari.Client.Core.Times;
using System.Globalization;

namespace Hidamari.Client.Ui.Texts;

/// <summary>From when to when something lasts, in the player's own time.</summary>
public sealed class TimePeriodText(Label text, DateTimeFormatType formatType) : Component
{
    /// <param name="end">None for what has no end.</param>
    public void SetStartAndEnd(DateTime start, DateTime? end)
    {
        if (end < start) throw new ArgumentException("'end'は'start'より大きい必要があります。");
        try
        {
            text.Text = SceneText.Time.PeriodFormat.ToText(start.FormatToLocal(formatType), end?.FormatToLocal(formatType) ?? SceneText.Time.PeriodIndefinite.ToText());
        }
        catch (Exception e)
        {
            throw new InvalidOperationException($"'{start} ~ {end?.ToString(CultureInfo.CurrentCulture) ?? "期限なし"}'の期間のフォーマットに失敗しました。", e);
        }
    }
}

/// <summary>A value before and after it changed.</summary>
public sealed class DeltaValueIndicator(Label beforeText, Label afterText) : Component
{
    /// <param name="format">With the value as {0}.</param>
    public void SetValues(int before, int after, string format) =>
        (beforeText.Text, afterText.Text) = (string.Format(CultureInfo.CurrentCulture, format, before), string.Format(CultureInfo.CurrentCulture, format, after));
}

/// <summary>Makes the box of one line as wide as its text, up to a limit from which on the letters shrink. Lies beside the text.</summary>
public sealed class TextSizeAdjuster(float maxWidth) : Component
{
    const float SmallestSize = 18;

    float lastWidth = -1;

    protected override void OnStart() => Adjust();

    protected override void OnUpdate()
    {
        if (Object.Get<Label>()!.Layout.PreferredWidth != lastWidth) Adjust();
    }

    public void Adjust()
    {
        var text = Object.Get<Label>()!;
        text.Style = text.Style with { Wraps = false, SmallestSize = SmallestSize };
        lastWidth = text.Layout.PreferredWidth;
        ((RectTransform)Transform).Width = Math.Min(lastWidth, maxWidth);
    }
}
