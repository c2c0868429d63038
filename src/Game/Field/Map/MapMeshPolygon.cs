using System.Numerics;

namespace Hidamari.Game.Field.Map;

/// <summary>The outline of what the camera may look at.</summary>
public sealed class MapMeshPolygon(IReadOnlyList<Vector2> corners)
{
    public bool IsPointInPolygon(Vector2 point)
    {
        var inside = false;
        for (var i = 0; i < corners.Count; i++)
        {
            Vector2 a = corners[i], b = corners[(i + 1) % corners.Count];
            // Counts the edges that a ray towards larger X crosses; an odd count means inside.
            // Level edges fail the first test, so the division never meets zero.
            if (point.Y < b.Y != point.Y < a.Y && point.X < a.X + (point.Y - a.Y) * (b.X - a.X) / (b.Y - a.Y)) inside = !inside;
        }
        return inside;
    }

    /// <summary>The point itself when it lies inside.</summary>
    public Vector2 GetClosestPointInPolygon(Vector2 point)
    {
        // Without corners nothing is limited: each point comes back unchanged.
        if (corners.Count == 0 || IsPointInPolygon(point)) return point;
        var (best, bestDistance) = (corners[0], float.MaxValue);
        for (var i = 0; i < corners.Count; i++)
        {
            var candidate = ProjectPointOnLineSegment(corners[i], corners[(i + 1) % corners.Count], point);
            var distance = Vector2.DistanceSquared(point, candidate);
            if (distance < bestDistance) (best, bestDistance) = (candidate, distance);
        }
        return best;
    }

    static Vector2 ProjectPointOnLineSegment(Vector2 a, Vector2 b, Vector2 point)
    {
        var way = b - a;
        var length = way.LengthSquared();
        // The clamp keeps the result between the ends: from (0,0) to (4,0), the point (6,3) gives
        // 24 / 16 = 1.5, cut to 1, hence (4,0). Coinciding corners would divide by zero.
        return length == 0 ? a : a + way * Math.Clamp(Vector2.Dot(point - a, way) / length, 0, 1);
    }
}
