using Hidamari.LocalServer.Storage;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Items;

/// <summary>The marks on the menus. Always all of them: a client keeps the old count of a list that is left out.</summary>
internal static class Badges
{
    public static SharedBadge Of(Player player) => new()
    {
        FreeGachaIds = [],
        MissionIds = [],
        EventMissionIds = [],
        NoticeIds = [],
        IsReceivePresent = player.Presents.Count > 0,
    };
}
