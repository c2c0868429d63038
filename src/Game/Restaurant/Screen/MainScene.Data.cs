using System.Numerics;
using Hidamari.Client.Domain.Restaurant;

namespace Hidamari.Game.Restaurant.Screen;

/// <summary>The restaurant.</summary>
public sealed partial class MainScene
{
    public sealed class Input : ISceneInput
    {
        string ISceneInput.Scene => SceneName.MainFieldScene;

        public Input() { }
        public Input(Vector3 cameraPosition, float cameraSize) => (CameraPosition, CameraSize) = (cameraPosition, cameraSize);

        /// <summary>Where the camera starts.</summary>
        public Vector3 CameraPosition { get; set; } = FieldConstant.DEFAULT_CAMERA_POSITION;
        public float CameraSize { get; set; } = FieldConstant.DEFAULT_CAMERA_SIZE;
        public bool IsOpenCharacterPanel { get; set; }

        /// <summary>Whether to look again for what was earned while the player was away.</summary>
        public bool IsCheckLeavingRevenue { get; set; }
        public bool IsDisplayPromotionDialog { get; set; }
    }
}
