/*
 * Shows download progress that its caller pushes in through Show and ends with Hide. The group's
 * alpha doubles as the state: zero means hidden, and OnUpdate then does nothing. While visible,
 * OnUpdate counts the time that brings up the cover.
 */
using System.Globalization;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Assets.Sevrane.Downloads;

namespace Hidamari.Game.Startup.Loading;

/// <summary>How far a download is, in percent and megabytes. A cover comes up behind it when the download takes longer than a moment.</summary>
public sealed class DownloadBar : Component
{
    const float CoverDelay = .4f, CoverFade = .3f;

    public required CanvasGroup Group { get; init; }
    public required CanvasGroup Cover { get; init; }
    public required Image Fill { get; init; }
    public required RectTransform Knob { get; init; }
    public required Label Percent { get; init; }
    public required Label Size { get; init; }
    public required Label Caption { get; init; }

    float shownFor;

    public void Show(float progress, DownloadProgressData data)
    {
        // Restarts the clock only when coming from hidden, so repeated progress reports don't hold
        // the cover back.
        if (Group.Alpha == 0) Cover.Alpha = shownFor = 0;
        Group.Alpha = 1;
        SetProgress(progress);
        const float megabyte = 1024 * 1024;
        // An unknown total leaves the text empty. A quarter of 40 MB reads "10.0 MB / 40.0 MB".
        Size.Text = data.TotalSize <= 0 ? "" : string.Create(CultureInfo.CurrentCulture, $"{data.TotalSize * progress / megabyte:0.0} MB / {data.TotalSize / megabyte:0.0} MB");
    }

    public void Hide(float progress)
    {
        Group.Alpha = 0;
        SetProgress(progress);
    }

    void SetProgress(float progress)
    {
        // The cast cuts off decimals, so .999 shows 99 and not 100.
        Percent.Text = ((int)(progress * 100)).ToString(CultureInfo.InvariantCulture);
        Fill.FillAmount = progress;
        Knob.AnchorMin = Knob.AnchorMax = new(Math.Clamp(progress, 0, 1), .5f);
    }

    protected override void OnUpdate()
    {
        if (Group.Alpha == 0) return;
        shownFor += World.Clock.Delta;
        // At .55 seconds this gives (.55 - .4) / .3, half opacity; from .7 on the cover is full.
        Cover.Alpha = Math.Clamp((shownFor - CoverDelay) / CoverFade, 0, 1);
    }
}
