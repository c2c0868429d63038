using Hidamari.Client.Domain.Brushing;

namespace Hidamari.Game.Brushing.Play;

/// <summary>Thirty seconds with a brush in the hand. There is no way back: the right to it would be lost.</summary>
public sealed class BrushingScene : SceneBase<Play.BrushingView>
{
    /// <param name="TicketId">0 unless a ticket is used.</param>
    public sealed record Input(int PlayableCharacterId, int PostureId, int BrushId, ConsumeType ConsumeType, int TicketId = 0) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.BrushingScene;
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await View.RunAsync();
    }
}
