using System.Numerics;

namespace Hidamari.Game.MiniGames.Tower;

/// <summary>Shows in the sky how high the best tower was.</summary>
public sealed class BestLine : Component
{
    const float SteamerHeight = .92f;

    public required Tag Caption { get; init; }

    /// <param name="top">Of the tower before its first steamer.</param>
    public void Show(int best, Vector2 top)
    {
        Object.Active = best > 0;
        Caption.Text = $"{SceneText.MiniGame.Best.ToText()} {best:N0}";
        Transform.Position = new(0, top.Y + best * SteamerHeight, 0);
    }
}
