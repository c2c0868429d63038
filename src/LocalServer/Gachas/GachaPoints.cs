using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Gachas;

/// <summary>Points that draws leave behind, for each group its own. Those of an event go on as everyday points once its exchange has closed.</summary>
sealed class GachaPoints(Call call)
{
    readonly Player player = call.Player;

    public int Held(int groupId) => Find(groupId).GachaPoint;

    /// <summary>With too few nothing changes and the answer is false.</summary>
    public bool TrySpend(int groupId, int points)
    {
        if (Held(groupId) < points) return false;
        Add(groupId, -points);
        return true;
    }

    /// <summary>Returns the points gained.</summary>
    public int Earn(GachaGroupMaster group, int draws)
    {
        var points = group.GachaPointIconName is null or "" ? 0 : draws * call.Rules.GachaPointPerPull;
        Add(group.Id, points, draws);
        if (JapanTime.Read(group.PointExpireAt) is { } end) player.GachaPointEnds.Put(new GachaPointEnd(group.Id, end));
        return points;
    }

    /// <summary>They come back when only a clock that ran ahead had ended them.</summary>
    public void MoveExpired()
    {
        foreach (var end in player.GachaPointEnds.ToList())
        {
            var isOver = end.Time <= call.Now;
            var moving = isOver ? Held(end.GroupId) : -Math.Min(end.Moved, Held(Everyday));
            if (moving == 0) continue;
            Add(end.GroupId, -moving);
            Add(Everyday, moving);
            player.GachaPointEnds.Put(end with { Moved = isOver ? end.Moved + moving : 0 });
        }
    }

    int Everyday => call.Masters.GachaGroupMasterTable.All.First(group => group.GachaType == (int)GachaType.Normal).Id;

    void Add(int groupId, int points, int draws = 0)
    {
        var held = Find(groupId);
        player.GachaGroups.Put(held with { GachaPoint = held.GachaPoint + points, PullNumber = held.PullNumber + draws });
    }

    UserGachaGroup Find(int groupId) => player.GachaGroups.Find($"gacha-group-{groupId}")
        ?? new UserGachaGroup { Id = $"gacha-group-{groupId}", UserId = player.Id, GachaGroupId = groupId };
}
