using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;

namespace Hidamari.Engine.Notices;

/// <summary>Short messages on the player's desktop, each at its time, also while the program is put away and its frames rest. Whoever is at the window sees none.</summary>
public sealed class NoticeBoard
{
    sealed record Notice(CancellationTokenSource Withdrawn, Task<uint> Showing);

    static readonly ConditionalWeakTable<World, NoticeBoard> boards = [];

    readonly Dictionary<int, Notice> notices = [];
    readonly DesktopNotices desktop = new();
    readonly AppLife life;
    readonly CancellationToken ended;

    NoticeBoard(World world) => (life, ended) = (AppLife.Of(world), world.Ended);

    public static NoticeBoard Of(World world) => boards.GetValue(world, static w => new(w));

    /// <summary>In place of an earlier one of the same id.</summary>
    /// <param name="sender">Who tells it, as the desktop groups its messages.</param>
    public void Schedule(int id, string sender, string title, string body, TimeSpan delay)
    {
        Remove(id);
        var withdrawn = CancellationTokenSource.CreateLinkedTokenSource(ended);
        notices[id] = new(withdrawn, Task.Run(() => ShowAsync(sender, title, body, delay, withdrawn.Token)));
    }

    async Task<uint> ShowAsync(string sender, string title, string body, TimeSpan delay, CancellationToken token)
    {
        await Task.Delay(delay, token);
        return life.HasFocus ? DesktopNotices.None : await desktop.ShowAsync(sender, title, body);
    }

    /// <summary>Whether it still waits or is seen already.</summary>
    public void Remove(int id)
    {
        if (!notices.Remove(id, out var notice)) return;
        notice.Withdrawn.Cancel();
        Task.Run(() => CloseAsync(notice));
    }

    /// <summary>Takes away those that are seen; others are still to come.</summary>
    public void RemoveShown()
    {
        foreach (var (id, notice) in notices.ToArray())
            if (notice.Showing.IsCompleted) Remove(id);
    }

    async Task CloseAsync(Notice notice)
    {
        using var withdrawn = notice.Withdrawn;
        try { await desktop.CloseAsync(await notice.Showing); }
        catch (OperationCanceledException) { /* It was not shown yet. */ }
    }
}
