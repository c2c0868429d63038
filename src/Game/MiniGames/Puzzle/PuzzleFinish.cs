/*
 * Covers the solved board with the whole picture and waits for a tap. Prepare has to run first,
 * since it hands over the sprite and the board that ShowAsync measures.
 */
using System.Numerics;
using Hidamari.Client.Ui.Prompts;
using Hidamari.Game.MiniGames.Frame;

namespace Hidamari.Game.MiniGames.Puzzle;

/// <summary>The whole picture, without its seams, until the player has seen enough of it.</summary>
public sealed class PuzzleFinish : Component
{
    const float LastGlow = .6f, FadeIn = .4f;

    readonly Image picture = new() { TakesTouches = false };
    RectTransform board = null!;

    public PuzzleFinish() => Picture = new("WholePicture", Place.Center(100, 100))
    {
        picture, new SceneObject("Frame", PuzzleView.FramePlace) { new Skin(MiniGameSprites.PuzzleFrame) { TakesTouches = false } },
    };

    /// <summary>Lies behind confetti and cats.</summary>
    public SceneObject Picture { get; }
    public required TapScreenAnimator Prompt { get; init; }

    /// <summary>Makes room for the ribbon.</summary>
    public required CanvasGroup Bar { get; init; }

    public void Prepare(Sprite sprite, RectTransform board)
    {
        (picture.Sprite, this.board) = (sprite, board);
        // The prompt lies under this object but Picture does not, so the board can be covered
        // while this is still switched off.
        Object.Active = false;
    }

    public async Task ShowAsync(MiniGameClearAnimator cheer, CancellationToken token)
    {
        // The last piece counts as corrected before its short flight, so this wait spans the
        // flight and much of the glow.
        await Wait.Seconds(LastGlow, token);
        CoverBoard();
        await cheer.PlayAsync(token);
        Object.Active = true;
        await Prompt.WaitUntilTapAsync(TextLook.Cream, token);
        Object.Active = false;
        await cheer.BlurAsync();
    }

    void CoverBoard()
    {
        ((RectTransform)Picture.Transform).StoredSize = board.Size;
        // The board is held by its upper left corner, the picture by its middle: a board of 1000
        // by 800 shifts it by (500, -400).
        Picture.Transform.Position = board.Position + new Vector3(board.Size.X / 2, -board.Size.Y / 2, 0);
        Tween.Value(picture, 0, 1, FadeIn, alpha => (picture.Alpha, Bar.Alpha) = (alpha, 1 - alpha));
    }
}
