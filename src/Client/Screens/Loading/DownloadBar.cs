/*
 * Shows a download's progress as figures, a filled bar and a knob. Show sets the contents and
 * marks the download as running; Complete and Hide clear that mark. OnUpdate does the fading frame
 * by frame, so the last figures stay in place while the bar disappears.
 */
using Hidamari.Client.Assets.Sevrane.Downloads;
using System.Globalization;

namespace Hidamari.Client.Screens.Loading;

/// <summary>How far a download is, in percent and megabytes. It comes up only when the download takes longer than a moment.</summary>
public sealed class DownloadBar : Component
{
    const float Delay = .4f, Fade = .3f;

    public required CanvasGroup Group { get; init; }
    public required Image Fill { get; init; }
    public required RectTransform Knob { get; init; }
    public required Label Percent { get; init; }
    public required Label Size { get; init; }
    public required Label Caption { get; init; }

    bool isRunning;
    float runsFor;

    public bool IsSeen => Group.Alpha > .5f;

    public void Show(float progress, DownloadProgressData data)
    {
        // Only the first report after a Hide restarts the count; if each did, the delay might
        // never pass.
        if (!isRunning) runsFor = 0;
        isRunning = true;
        Percent.Text = ((int)(progress * 100)).ToString(CultureInfo.InvariantCulture);
        Fill.FillAmount = progress;
        Knob.AnchorMin = Knob.AnchorMax = new(Math.Clamp(progress, 0, 1), .5f);
        const float megabyte = 1024 * 1024;
        // Below a twentieth of a megabyte the size stays empty.
        Size.Text = data.TotalSize < megabyte / 20 ? "" : string.Create(CultureInfo.CurrentCulture, $"{data.TotalSize * progress / megabyte:0.0} MB / {data.TotalSize / megabyte:0.0} MB");
    }

    public void Complete(DownloadProgressData data)
    {
        Show(1, data);
        Hide();
    }

    public void Hide() => isRunning = false;

    protected override void OnUpdate()
    {
        var step = World.Clock.Delta;
        if (isRunning) runsFor += step;
        // The whole fade takes .3 seconds, so a steady download is half visible after about .55.
        Group.Alpha = Math.Clamp(Group.Alpha + (isRunning && runsFor > Delay ? step : -step) / Fade, 0, 1);
    }
}
