using System.Numerics;

namespace Hidamari.Engine.Graphics;

partial class DrawList
{
    readonly List<GroupSheet> sheets = [];
    readonly List<Group> groups = [];
    GroupSheet? groupSheet;
    int groupStart;
    Rect groupPlace, groupSource;

    internal List<GroupSheet> Sheets => sheets;

    /// <summary>Those that show, in the order of drawing.</summary>
    internal List<Group> Groups => groups;

    /// <summary>
    /// Begins a picture of its own, such as a figure of many parts: blends inside it see only what the group has drawn so far, and
    /// its opacity counts for the whole. Draw into the list that comes back, then call <see cref="EndGroup"/> here. All groups
    /// together cost few draw calls. A group can't hold another one.
    /// </summary>
    /// <param name="box">In units of <see cref="Transform"/>; must hold all that is drawn, shades included.</param>
    public DrawList BeginGroup(Rect box)
    {
        var place = PixelBox.Around(Bounds(box).Grow(1));
        int width = place.Right - place.Left, height = place.Top - place.Bottom, left = 0, bottom = 0;
        groupSheet = null;
        foreach (var sheet in sheets)
        {
            if (!sheet.TryPlace(width, height, out left, out bottom)) continue;
            groupSheet = sheet;
            break;
        }
        if (groupSheet == null)
        {
            if (width > GroupSheet.Largest || height > GroupSheet.Largest) return this;
            groupSheet = GroupSheet.For(width, height, IsForProcessor);
            groupSheet.TryPlace(width, height, out left, out bottom);
            sheets.Add(groupSheet);
        }
        groupPlace = new(place.Left, place.Bottom, width, height);
        groupSource = new(left, groupSheet.Size - bottom - height, width, height);
        // Whole pixels, so that the group looks exactly as if it had been drawn here.
        groupSheet.Content.Transform = Transform * Matrix3x2.CreateTranslation(left - place.Left, bottom - place.Bottom);
        groupStart = groupSheet.Content.indexCount;
        (groupSheet.Content.Blend, groupSheet.Content.Material) = (Blend.Normal, null);
        return groupSheet.Content;
    }

    /// <summary>Shows the group.</summary>
    public void EndGroup(Color color, Color added = default)
    {
        if (groupSheet == null) return;
        var (transform, corner) = (Transform, (uint)cornerCount);
        Transform = Matrix3x2.Identity;
        Quad(groupSheet.Texture, groupSource, new(groupPlace.Width, 0, 0, groupPlace.Height, groupPlace.X, groupPlace.Y), color.Packed, added.Packed);
        Transform = transform;
        if (corner == cornerCount) return;
        var shift = new Vector2(groupSource.X - groupPlace.X, groupSheet.Size - groupSource.Top - groupPlace.Y);
        groups.Add(new(groupSheet, corner, groupStart, groupSheet.Content.indexCount, shift));
    }

    void ResetGroups()
    {
        groups.Clear();
        foreach (var sheet in sheets) sheet.Clear();
    }
}
