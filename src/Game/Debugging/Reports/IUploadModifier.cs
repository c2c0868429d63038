using Hidamari.Game.Debugging.Sheet;

namespace Hidamari.Game.Debugging.Reports;

/// <summary>Steps around the picture and the sending of a report.</summary>
public interface IUploadModifier
{
    Task OnPreProcessScreenCaptureAsync(DebugSheet debugMenu, Canvas canvas) => Task.CompletedTask;
    Task OnPostProcessScreenCaptureAsync(DebugSheet debugMenu, Canvas canvas) => Task.CompletedTask;
    Task OnPreProcessUploadAsync(DebugSheet debugMenu, Canvas canvas) => Task.CompletedTask;
    Task OnPostProcessUploadAsync(DebugSheet debugMenu, Canvas canvas) => Task.CompletedTask;
    Task OnPreProcessAllAsync(DebugSheet debugMenu, Canvas canvas) => Task.CompletedTask;
    Task OnPostProcessAllAsync(DebugSheet debugMenu, Canvas canvas) => Task.CompletedTask;
}

/// <summary>Keeps the menu out of the picture and puts it away at the end.</summary>
public sealed class DefaultUploadModifier : IUploadModifier
{
    public Task OnPreProcessScreenCaptureAsync(DebugSheet debugMenu, Canvas canvas) => Show(canvas, false);
    public Task OnPostProcessScreenCaptureAsync(DebugSheet debugMenu, Canvas canvas) => Show(canvas, true);

    static Task Show(Canvas canvas, bool isShown)
    {
        canvas.Enabled = isShown;
        return Task.CompletedTask;
    }

    public Task OnPostProcessAllAsync(DebugSheet debugMenu, Canvas canvas)
    {
        debugMenu.Hide();
        return Task.CompletedTask;
    }
}

/// <summary>Leaves the menu as it is.</summary>
public sealed class NullUploadModifier : IUploadModifier;
