namespace Hidamari.Game.Startup.Title;

/// <summary>What whoever starts the game has to tell the player about his files. The title says it once.</summary>
public static class StartNotice
{
    static SceneTextId? pending;

    /// <summary>A copy took the place of a damaged file.</summary>
    public static void TellMended() => pending = SceneText.StartNotice.Mended;

    /// <summary>The restaurant is gone.</summary>
    public static void TellLost() => pending = SceneText.StartNotice.Lost;

    public static async Task ShowAsync(IDialogManager dialogs)
    {
        if (pending is not { } text) return;
        pending = null;
        await dialogs.TellAsync(SceneText.StartNotice.Title, text);
    }
}
