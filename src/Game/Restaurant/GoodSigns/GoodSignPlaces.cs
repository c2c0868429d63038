using System.Numerics;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Graphics;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Overlays;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.Restaurant.GoodSigns;

/// <summary>
/// Finds room for signs between the faces of those who sit, wait and work, and not over one another. The best places are those which a player
/// sees who has not moved the view, between the cards above and below.
/// </summary>
public sealed class GoodSignPlaces(FloorPlan plan, MainMapAreaAllocator areas)
{
    const int Tries = 30;

    /// <summary>From its place on the floor to a sign.</summary>
    public static readonly Vector2 Sign = new(0, 1.7f);

    /// <summary>From the hips of who sits and from the feet of who stands to the face.</summary>
    static readonly Vector2 sitting = new(0, 3.2f), standing = new(0, 4.2f);

    static readonly Rect firstView = new(FieldConstant.DEFAULT_CAMERA_POSITION.X - 9.5f, FieldConstant.DEFAULT_CAMERA_POSITION.Y - 7, 19, 19);

    readonly Vector2[] faces =
    [
        .. plan.Tables.SelectMany(table => table.Seats).Select(seat => seat.Sit.Place + sitting),
        .. plan.Guests!.Queue.Points.Select(place => place.Place + standing),
        plan.Staff!.Chef.Wait.Place + standing, plan.Staff.Topping.Wait.Place + standing, plan.Service!.Cashier.Clerk.Place + standing,
    ];

    /// <param name="taken">Where other signs stand.</param>
    public Vector3 Take(IEnumerable<Vector3> taken)
    {
        Vector2[] others = [.. taken.Select(place => place.AsVector2())];
        var (best, most) = (Vector3.Zero, float.MinValue);
        for (var i = 0; i < Tries && most < 1; i++)
        {
            var place = areas.GetMainMapArea(MainAreaConstant.DEFAULT_AREA_ID)!.MapMeshArea.GetRandomPosition();
            var at = place.AsVector2();
            var room = Math.Min(Room(at + Sign, faces), Room(at, others));
            if (!firstView.Contains(at + Sign)) room = Math.Min(room, 1) / 2;
            if (room > most) (best, most) = (place, room);
        }
        return best;
    }

    /// <summary>1 and more when nothing is near.</summary>
    static float Room(Vector2 at, Vector2[] things)
    {
        var least = float.MaxValue;
        foreach (var thing in things) least = Math.Min(least, PaleBeforeFaces.Distance(at, thing));
        return least;
    }
}
