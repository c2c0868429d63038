using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Domain.Users;

namespace Hidamari.Client.Domain.News;

public static class UnreadNotices
{
    /// <summary>Whether there is news that the player has not opened on this device.</summary>
    public static bool HasUnread(this NoticeReadLocalSaveData read, UserData userData) => userData.NoticeIds.CurrentValue is { } ids && ids.Except(read.GetReadNotice()).Any();
}
