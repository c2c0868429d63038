using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;

namespace Hidamari.Game.Events.Street;

/// <summary>The street of the event behind its screen. The picture comes with the screen's other content.</summary>
public sealed class EventStreet : Component, ICompound
{
    readonly Backdrop picture = new();

    readonly bool isSoft;

    EventStreet(RectTransform place, bool isSoft = false)
    {
        this.isSoft = isSoft;
        _ = new SceneObject("Street", place) { this, picture };
    }

    /// <summary>As it was drawn: the moon to the right of the middle.</summary>
    public static EventStreet Whole() => new(Place.Fill());

    /// <summary>Out of focus, behind lists.</summary>
    public static EventStreet Soft() => new(Place.Fill(), isSoft: true);

    /// <summary>Nearer, with the moon in the middle as a halo for whoever stands there.</summary>
    /// <param name="up">How far it is moved up.</param>
    public static EventStreet RoundMoon(float up = 0) => new(Place.Fill(-247, -up, 0, up - 442));

    void Constructor(ShownEvent shown, IAssetManager assets) =>
        assets.LoadPicture(isSoft ? AssetPath.Event.GetSoftBackgroundPath(shown.EventId) : AssetPath.Event.GetBackgroundPath(shown.EventId), sprite => picture.Sprite = sprite);
}
