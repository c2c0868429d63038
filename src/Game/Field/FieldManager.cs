using System.Numerics;
using Hidamari.Engine.Rendering;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Field;

/// <summary>The field, for the screens that show it. Prepare it, run it, then change it.</summary>
public sealed class FieldManager : Component
{
    public required FieldObjectView FieldObjectView { get; init; }

    FieldObjectModel Model => FieldObjectView.Model;

    /// <param name="groupId">Decorations that replace the usual ones, for the cooking game.</param>
    public Task PrepareFromPreviousAsync(SceneType sceneType, int groupId) => FieldObjectView.PrepareAsync(sceneType, groupId);

    public void Run(bool isCharacterInstantiate) => FieldObjectView.Run(isCharacterInstantiate);

    public void ChangeDeco(int decoId) => Model.ChangeDeco(decoId);
    public void ChangeDefaultDeco(int decoId) => Model.ChangeDefaultDeco(decoId);
    public Transform? GetPlayableCharacterTransform(int playableCharacterId) => FieldObjectView.GetPlayableCharacterTransform(playableCharacterId);

    /// <summary>Where the camera stands when a decoration place fills the screen above a menu, and how much it then shows.</summary>
    /// <param name="baseUiHeight">Of the menu, in units of the interface.</param>
    /// <param name="leastSize">Shows at least so much, also round a small place.</param>
    public (Vector3 Position, float Size) GetCameraData(int placeId, Camera camera, float baseUiHeight, float leastSize = 0)
    {
        var place = Model.GetDecorationPlaceData(placeId) ?? throw new ArgumentException($"The field has no place {placeId}.", nameof(placeId));
        return Framing.GetCameraData(place.Position, place.Size, camera, baseUiHeight, leastSize);
    }

    /// <summary>How far the middle of what a menu leaves free lies above the camera.</summary>
    public float GetFreeMiddle(float baseUiHeight, Camera camera) => Framing.GetFreeMiddle(baseUiHeight, camera.Size);

    public float GetCameraMaxSize(float baseUiHeight) => Framing.GetCameraSize(RestaurantSize, baseUiHeight);
    public float GetCameraMinSize(float baseUiHeight) => Framing.GetCameraSize(CatSize, baseUiHeight);

    CameraFraming Framing
    {
        get
        {
            var stage = Stage.Of(World);
            return new(FieldObjectView.GridController, stage.Area.Size, stage.SafeArea.Y - stage.Area.Y);
        }
    }
}
