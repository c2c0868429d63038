using Hidamari.LocalServer.Gachas;
using Hidamari.LocalServer.News;
using Hidamari.LocalServer.Missions;

namespace Hidamari.LocalServer.Items;

/// <summary>The marks on the menus. Always all of them: a client keeps the old count of a list that is left out.</summary>
static class Badges
{
    public static SharedBadge Of(Call call)
    {
        var ready = new MissionBook(call).Ready.ToLookup(mission => mission.EventId != 0, mission => mission.Id);
        return new SharedBadge
        {
            FreeGachaIds = [.. new GachaOffers(call).Free],
            MissionIds = [.. ready[false]],
            EventMissionIds = [.. ready[true]],
            NoticeIds = [.. NoticeEndpoints.Current(call).Select(notice => notice.Id)],
            IsReceivePresent = !new PresentBox(call).IsEmpty,
        };
    }
}
