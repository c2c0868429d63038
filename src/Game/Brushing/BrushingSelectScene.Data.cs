using Hidamari.Client.Domain.Brushing;

namespace Hidamari.Game.Brushing;

/// <summary>Lets the player choose posture and brush.</summary>
public sealed partial class BrushingSelectScene
{
    public sealed class Input : ISceneInput
    {
        string ISceneInput.Scene => SceneName.BrushingSelectScene;

        public int PlayableCharacterId { get; set; }

        /// <summary>The right that the brushing will use up.</summary>
        public ConsumeType ConsumeType { get; set; }

        /// <summary>0 unless a ticket is used.</summary>
        public int TicketId { get; set; }
    }
}
