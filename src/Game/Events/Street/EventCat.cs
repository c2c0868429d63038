using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Game.Events.Street;

/// <summary>One of the crew in what it wears to the event: Momo, Yuzu, Kuro or Sora. It comes with the screen's other content.</summary>
public sealed class EventCat : Component, ICompound
{
    readonly int cat;
    readonly float size;
    readonly string motion;

    /// <param name="feet">None of its size counts.</param>
    /// <param name="motion">As for <see cref="DinerCat"/>.</param>
    public EventCat(int cat, RectTransform feet, float size, string motion = "idle")
    {
        (this.cat, this.size, this.motion) = (cat, size, motion);
        _ = new SceneObject($"Cat {cat}", feet) { this };
    }

    void Constructor(ShownEvent shown, IAssetManager assets)
    {
        var path = AssetPath.Event.GetCrewPath(shown.EventId, cat);
        if (assets.ExistsInCatalog(path)) assets.Load<SkeletonData>(path, Stand);
        else Stand(null);
    }

    void Stand(SkeletonData? dressed) => Object.Add(DinerCat.Build("Figure", cat, Place.Center(0, 0, 0, 0), size, motion, dressed));
}
