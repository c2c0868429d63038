/*
 * Takes the picture, gathers the log and sends both when the report button is pressed. PostAsync
 * leads: it calls the upload modifier's hooks around TakePictureAsync and UploadAsync, and gets
 * failures either as a returned sentence or as an exception. The picture goes first, since the log
 * is posted into the thread of its message. A failure is logged, written to the status row and
 * shown by opening the sheet again.
 */
using System.Globalization;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Logging;
using Hidamari.Game.Debugging.Reports.Slack;
using Hidamari.Game.Debugging.Sheet;

namespace Hidamari.Game.Debugging.Reports;

public sealed partial class SlackReportPage
{
    DebugSheet Menu => Object.GetAbove<DebugSheet>()!;
    Canvas Canvas => Object.GetAbove<Canvas>()!;

    /// <summary>Whatever goes wrong ends as a sentence: nobody is to lose the state that he wanted to report.</summary>
    async Task PostAsync()
    {
        (postButton.Text, status.Text) = (ReportButtonTextWhileSending, "");
        // Taken once before the first await, so that all hooks of this report get the same sheet,
        // canvas and modifier.
        var (menu, canvas, modifier) = (Menu, Canvas, manager.Settings.UploadModifier ?? new DefaultUploadModifier());
        string? fault;
        try
        {
            await modifier.OnPreProcessAllAsync(menu, canvas);
            var picture = await TakePictureAsync(modifier, menu, canvas);
            await modifier.OnPreProcessUploadAsync(menu, canvas);
            // A returned fault does not skip the two hooks below; an exception does.
            fault = await UploadAsync(picture);
            await modifier.OnPostProcessUploadAsync(menu, canvas);
            await modifier.OnPostProcessAllAsync(menu, canvas);
        }
        catch (Exception e) when (e is not OperationCanceledException) { fault = $"レポートの送信に失敗しました。 エラー:{e.Message}"; }
        finally { postButton.Text = ReportButtonText; }
        if (fault == null) return;
        Log.Warning(fault);
        status.Text = fault;
        menu.Show();
    }

    static async Task<Snapshot> TakePictureAsync(IUploadModifier modifier, DebugSheet menu, Canvas canvas)
    {
        // Once this hook has succeeded, its counterpart runs even if the capture throws, so what
        // was changed for the picture can be put back.
        await modifier.OnPreProcessScreenCaptureAsync(menu, canvas);
        try { return await ScreenCapture.CaptureAsync(); }
        finally { await modifier.OnPostProcessScreenCaptureAsync(menu, canvas); }
    }

    /// <returns>What went wrong.</returns>
    async Task<string?> UploadAsync(Snapshot picture)
    {
        var (settings, clock) = (manager.Settings, World.Current.Clock);
        var additional = await (settings.AdditionalLogProvider ?? new NullAdditionalLogProvider()).ProvideAdditiveLogAsync();
        // Encoding runs on a pool thread, so the caller's thread does not do that work.
        var png = await World.Current.Tasks.Outside(Task.Run(picture.ToPng));
        var now = clock.Now.ToLocalTime();
        // Both files share this name and differ in their ending, which shows that they belong
        // together. The invariant culture keeps the digits and calendar independent of the
        // machine.
        var name = $"{DeviceFacts.Platform}_{now.ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture)}";
        var log = new LogFormatter(manager.GetLogEntities(settings.LogCount), additional, [ReportFacts.CreateSystemInfoClassLog(), ReportFacts.CreateApplicationClassLog()], (int)clock.Time, now).Create();

        var client = new HighLevelSlackApiClient(new(settings.Address, settings.AuthToken));
        var shown = await client.UploadFileAsync(new(png, name + ".png") { ChannelId = settings.ChannelId, Message = message, AltText = "screen capture image." });
        // Without the picture's message there is no thread for the log, so the log is not sent.
        if (shown.Result != SlackRequestResult.Success) return "スクリーンキャプチャ画像の送信に失敗しました。 エラー:" + shown.Error;
        var told = await client.UploadFileAsync(new(log, name + ".txt", "text") { ChannelId = settings.ChannelId, ParentTimestamp = shown.ParentTimestamp });
        return told.Result == SlackRequestResult.Success ? null : "ログの送信に失敗しました。 エラー:" + told.Error;
    }
}
