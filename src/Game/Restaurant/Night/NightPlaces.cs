using Hidamari.Game.Field;
using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Masters.Codes;
using System.Numerics;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>Deals out the floor, so that every cat's face is seen: none before another's, none behind a lamp.</summary>
public sealed class NightPlaces(IReadOnlyList<FurnitureModelBase> furniture)
{
    const int Tries = 40;

    /// <summary>Between two who play together: a ball flies from the paws of one to those of the other.</summary>
    const float Toss = 10;

    /// <summary>From the floor to the mouth of a cat that lies, in levels, and from the middle of the cat to its ear, in cells.</summary>
    const int Mouth = 1, Ear = 2;

    /// <summary>Half the room that a cat covers on the picture.</summary>
    static readonly Vector2 room = new(6, 3.5f);

    readonly Dictionary<int, Vector3> taken = [];
    readonly List<CharacterBody> cats = [];

    public void Add(CharacterBody cat) => cats.Add(cat);

    /// <summary>A random place of the area that is free, or the best of many where it is crowded.</summary>
    /// <param name="friendId">Who waits there for a game.</param>
    public Vector3 Take(int characterId, CompositeMapMeshArea area, IReadOnlyCollection<MainAreaProperty>? excluded = null, int? friendId = null)
    {
        Vector3 best = default;
        var least = float.MaxValue;
        for (var i = 0; i < Tries && least > 0; i++)
        {
            var place = area.GetRandomPosition(excluded);
            var trouble = TroubleAt(place, characterId);
            if (friendId is { } id && taken.TryGetValue(id, out var friend)) trouble += Math.Abs(Vector3.Distance(friend, place) - Toss) / Toss;
            if (trouble < least) (best, least) = (place, trouble);
        }
        return taken[characterId] = best;
    }

    /// <summary>The cat is where it is, and no longer on its way.</summary>
    public void Leave(int characterId) => taken.Remove(characterId);

    /// <summary>0 where the cat is seen whole; 1 for each face that is hidden.</summary>
    public float TroubleAt(Vector3 place, int characterId)
    {
        var trouble = IsHidden(place) ? 1f : 0;
        foreach (var cat in cats)
        {
            var id = cat.Model.GetCharacterId;
            if (id == characterId) continue;
            if (taken.TryGetValue(id, out var goal)) trouble += Overlap(goal, place);
            else if (!cat.Agent.IsMoving) trouble += Overlap(cat.Agent.Position, place);
        }
        return trouble;
    }

    static float Overlap(Vector3 at, Vector3 place) =>
        Math.Max(0, 1 - Math.Max(Math.Abs(at.X - place.X) / room.X, Math.Abs(at.Y - place.Y) / room.Y));

    /// <summary>Something high stands right before it, or before its head, to whichever side it will lie.</summary>
    bool IsHidden(Vector3 place)
    {
        var cell = GridController.InCells(place);
        foreach (var piece in furniture)
            for (var side = -Ear; side <= Ear; side += Ear)
                if (Hides(piece, cell + new Vector2(side, -side))) return true;
        return false;
    }

    static bool Hides(FurnitureModelBase piece, Vector2 cell)
    {
        var floor = piece.ContentRect;
        // Who plays beside a stool leans over it: one cell more.
        var margin = piece.FurnitureType == FurnitureType.Chair ? 1 : 0;
        // Straight down the picture both coordinates shrink alike.
        var near = Math.Max(0, Math.Max(cell.X - floor.Right, cell.Y - floor.Top) - 1 - margin);
        var far = Math.Min(cell.X - floor.Left, cell.Y - floor.Bottom) + margin;
        return near < far && near < (piece.ContentSize.Height - Mouth) / 2f;
    }
}
