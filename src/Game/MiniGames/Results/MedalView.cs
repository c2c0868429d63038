using Hidamari.Client.Domain.MiniGames;

namespace Hidamari.Game.MiniGames.Results;

/// <summary>One medal of a game: an empty place until it is won. The score that it asks for can stand below it.</summary>
public sealed class MedalView : Component, ICompound
{
    readonly SceneObject having;

    public MedalView(Medal medal, Sprite? picture, float size, bool showsScore = false)
    {
        having = new("Having", Place.Fill()) { new Image(picture) { TakesTouches = false, KeepsShape = true } };
        having.Active = medal.IsAlreadyClear;
        _ = new SceneObject($"Medal{medal.MedalType}", Place.Sized(size, size))
        {
            this, new SceneObject("Empty", Place.Fill()) { Pictures.Of(Sprites.Medal(0)) }, having,
        };
        if (showsScore) Object.Add(new SceneObject("Score", Place.Bottom(0, -34, size * 1.6f, 48)) { new Label($"{medal.Score:N0}", TextLook.Title(38)) });
    }

    /// <summary>It has just been won.</summary>
    public void Win()
    {
        having.Active = true;
        Tween.Value(having, 2.2f, 1, .32f, scale => having.Transform.LocalScale = new(scale, scale, 1), Ease.InQuad);
    }
}
