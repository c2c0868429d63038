using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Service.Figures;
using System.Numerics;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>Where each cat is or goes, so that they do not lie on one heap.</summary>
public sealed class NightPlaces
{
    const int Tries = 30;

    /// <summary>Half the room that a cat covers on the picture.</summary>
    static readonly Vector2 room = new(5.5f, 3.5f);

    readonly Dictionary<int, Vector3> taken = [];
    readonly List<CharacterBody> cats = [];

    public void Add(CharacterBody cat) => cats.Add(cat);

    /// <summary>A random place of the area that is still free.</summary>
    /// <param name="near">Prefers a place close to this one.</param>
    public Vector3 Take(int characterId, CompositeMapMeshArea area, IReadOnlyCollection<MainAreaProperty>? excluded = null, Vector3? near = null)
    {
        var best = area.GetRandomPosition(excluded);
        var bestDistance = float.MaxValue;
        for (var i = 0; i < Tries; i++)
        {
            var place = area.GetRandomPosition(excluded);
            if (!IsFree(characterId, place)) continue;
            var distance = near is { } friend ? Vector3.Distance(friend, place) : 0;
            if (distance >= bestDistance) continue;
            (best, bestDistance) = (place, distance);
            if (near == null) break;
        }
        return taken[characterId] = best;
    }

    /// <summary>Nobody is there or on the way there. A cat that changed its mind may rest anywhere.</summary>
    bool IsFree(int characterId, Vector3 place)
    {
        foreach (var (other, at) in taken)
            if (other != characterId && IsNear(at, place)) return false;
        foreach (var cat in cats)
            if (cat.Model.GetCharacterId != characterId && !cat.Agent.IsMoving && IsNear(cat.Agent.Position, place)) return false;
        return true;
    }

    static bool IsNear(Vector3 at, Vector3 place) => Math.Abs(at.X - place.X) < room.X && Math.Abs(at.Y - place.Y) < room.Y;
}
