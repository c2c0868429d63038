using System.Numerics;

namespace Hidamari.Game.RestaurantScreen;

/// <summary>The restaurant.</summary>
public sealed partial class MainScene
{
    public sealed class Input
    {
        public Vector3 CameraPosition { get; set; }
        public float CameraSize { get; set; } = 20;
        public bool IsOpenCharacterPanel { get; set; }

        /// <summary>Whether to look for what was earned while the player was away.</summary>
        public bool IsCheckLeavingRevenue { get; set; }
        public bool IsDisplayPromotionDialog { get; set; }
    }
}
