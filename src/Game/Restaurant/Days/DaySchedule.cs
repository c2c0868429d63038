using Hidamari.Engine.Logging;
using Hidamari.Game.Core.Times;
using Hidamari.Game.Restaurant.Customers;
using Hidamari.Game.Restaurant.Snapshots;
using Hidamari.Protocol;

namespace Hidamari.Game.Restaurant.Days;

/// <summary>When each group of a day comes.</summary>
/// <param name="Groups">All of the day, in the order of their times.</param>
/// <param name="Progress">How many of them have come before.</param>
public sealed record DaySchedule(List<CustomerGroupData> Groups, int Progress)
{
    public IEnumerable<CustomerGroupData> Came => Groups.Take(Progress);
    public IEnumerable<CustomerGroupData> Coming => Groups.Skip(Progress);

    /// <param name="interval">Seconds from opening to closing.</param>
    /// <param name="snapshot">Of this screen before; one of an earlier day says nothing about this one.</param>
    public static DaySchedule Of(GeneratedMainGameDataContainer? day, MainSceneRepository repository, int interval, RestaurantSnapshot? snapshot)
    {
        var infos = day?.GeneratedMainGameData?.WinningData?.CustomerGroupInfo ?? [];
        var startedAt = (day?.UserGame.ClosedAt ?? 0) - interval;
        var groups = new List<CustomerGroupData>(infos.Count);
        var progress = snapshot != null && DateTimeUtility.ConvertJstDateTimeToUnixTime(snapshot.ClosedAt) > startedAt ? snapshot.GenerateProgress : 0;
        for (var i = 0; i < infos.Count; i++)
        {
            var info = infos[i];
            try
            {
                var dishes = (info.CustomerInfo ?? []).SelectMany(guest => new[] { guest.OrderedMenuId, guest.SideMenuId }).Where(dish => dish != 0);
                groups.Add(repository.GetCustomerGroupData(info.CustomerGroupId, dishes, startedAt + Offset(interval, infos.Count, i)));
            }
            catch (KeyNotFoundException e)
            {
                // The day goes on without them.
                Log.Error($"Group {info.CustomerGroupId} does not come: {e.Message}");
                if (i < progress) progress--;
            }
        }
        return new(groups, Math.Min(progress, groups.Count));
    }

    /// <summary>Seconds after the opening, in the arithmetic that the server uses too.</summary>
    public static int Offset(float interval, int count, int index) => (int)(interval / count * index);
}
