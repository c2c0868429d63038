using Hidamari.Client.Domain.Customers;
using Hidamari.Engine.Logging;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.Days;

/// <summary>When each group of a day comes.</summary>
/// <param name="Came">Those who were led to a table before, or would have been while the player was elsewhere.</param>
/// <param name="Coming">The others, in the order of their times.</param>
public sealed record DaySchedule(List<CustomerGroupData> Came, List<CustomerGroupData> Coming)
{
    /// <summary>Seconds after which whoever came has paid. The cats need no player for that, and the day pays for all.</summary>
    const int LongestVisit = 120;

    /// <param name="interval">Seconds from opening to closing.</param>
    /// <param name="snapshot">Of this screen before.</param>
    public static DaySchedule Of(GeneratedMainGameDataContainer? day, IMainSceneRepository repository, int interval, RestaurantSnapshot? snapshot)
    {
        var infos = day?.GeneratedMainGameData?.WinningData?.CustomerGroupInfo ?? [];
        var startedAt = OpeningOf(day, interval);
        var schedule = new DaySchedule([], []);
        var guided = snapshot != null && IsOf(day, interval, snapshot) ? GuidedGroups(snapshot) : [];
        for (var i = 0; i < infos.Count; i++)
        {
            var info = infos[i];
            try
            {
                var dishes = (info.CustomerInfo ?? []).SelectMany(guest => new[] { guest.OrderedMenuId, guest.SideMenuId }).Where(dish => dish != 0);
                var group = repository.GetCustomerGroupData(info.CustomerGroupId) with
                {
                    MainMenuList = [.. dishes.Select(repository.GetMainMenu)], SpawnTime = startedAt + Offset(interval, infos.Count, i), Number = i,
                };
                (IsOver(group, repository.CurrentUnixTime) || guided.Contains(i) ? schedule.Came : schedule.Coming).Add(group);
            }
            catch (KeyNotFoundException e)
            {
                // The day goes on without them.
                Log.Error($"Group {info.CustomerGroupId} does not come: {e.Message}");
            }
        }
        return schedule;
    }

    /// <summary>Whether a group has come and gone, seen or unseen.</summary>
    public static bool IsOver(CustomerGroupData group, long now) => group.SpawnTime + LongestVisit <= now;

    static long OpeningOf(GeneratedMainGameDataContainer? day, int interval) => (day?.UserGame.ClosedAt ?? 0) - interval;

    /// <summary>A snapshot of an earlier day says nothing about this one. The night belongs to the day before it.</summary>
    public static bool IsOf(GeneratedMainGameDataContainer? day, int interval, RestaurantSnapshot snapshot) =>
        DateTimeUtility.ConvertJstDateTimeToUnixTime(snapshot.ClosedAt) > OpeningOf(day, interval);

    static HashSet<int> GuidedGroups(RestaurantSnapshot snapshot) =>
        [.. snapshot.GuidedGroups.Count > 0 ? snapshot.GuidedGroups : Enumerable.Range(0, snapshot.GenerateProgress)];

    /// <summary>Seconds after the opening, in the arithmetic that the server uses too.</summary>
    public static int Offset(float interval, int count, int index) => (int)(interval / count * index);
}
