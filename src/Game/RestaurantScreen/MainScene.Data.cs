using System.Numerics;

namespace Hidamari.Game.RestaurantScreen;

/// <summary>The restaurant.</summary>
public sealed partial class MainScene
{
    public sealed class Input
    {
        public Input() { }
        public Input(Vector3 cameraPosition, float cameraSize) => (CameraPosition, CameraSize) = (cameraPosition, cameraSize);

        /// <summary>Where the camera starts.</summary>
        public Vector3 CameraPosition { get; set; } = new(-10, 20, -100);
        public float CameraSize { get; set; } = 20;
        public bool IsOpenCharacterPanel { get; set; }

        /// <summary>Whether to look again for what was earned while the player was away.</summary>
        public bool IsCheckLeavingRevenue { get; set; }
        public bool IsDisplayPromotionDialog { get; set; }
    }
}
