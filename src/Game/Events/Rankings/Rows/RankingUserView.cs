/*
 * Draws one diner of a ranking, either as a cell of the list or on the player's own card. Both
 * ways end in Show, which sets every changing part anew, so a cell can be given another diner
 * without traces of the last one.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Events.Rankings.Rows;

/// <summary>A diner in a ranking. The first three have a metal of their own.</summary>
public sealed class RankingUserView : Component, ICompound, IListCell<RankingUserPresenter>
{
    public const float Width = 960, Height = 124;

    readonly Skin row = new(Sprites.RowPlain) { TakesTouches = false };
    readonly Image medal = Pictures.Of(""), points = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
    readonly Label rank = new("", TextLook.Title(46)), name = new("", TextLook.Title(37) with { Horizontal = HorizontalAlignment.Left }),
        amount = new("", TextLook.Title(40) with { Horizontal = HorizontalAlignment.Right });

    public RankingUserView() => _ = new SceneObject("Diner", Place.Sized(Width, Height))
    {
        this, row, new SceneObject("Medal", Place.Left(84, 0, 88, 98)) { medal }, new SceneObject("Rank", Place.Left(84, 0, 112, 60)) { rank },
        new SceneObject("Name", Place.Left(396, 0, 464, 60)) { name }, new SceneObject("Points", Place.Left(690, 0, 68, 68)) { points }, new SceneObject("Amount", Place.Right(134, 0, 196, 60)) { amount },
    };

    /// <summary>
    /// The index is not used, as the number shown is the user's rank: two diners who share rank 4
    /// both read 4.
    /// </summary>
    public void UpdateContent(RankingUserPresenter item, int index) => Show(item, Sprites.RowPlain, TextLook.SoftInk);

    /// <summary>On the player's own card.</summary>
    public void ShowOwn(RankingUserPresenter item) => Show(item, Sprites.FrameWhite, TextLook.Ink);

    void Show(RankingUserPresenter item, string plain, Color plainInk)
    {
        var user = item.User;
        (rank.Text, rank.Color) = ($"{user.Rank}", plainInk);
        (name.Text, amount.Text, points.Sprite) = (user.UserName, user.Point, item.Points);
        var isBest = user.Rank is 1 or 2 or 3;
        (medal.Object.Active, rank.Object.Active) = (isBest, !isBest);
        // Asked for ranks 1 to 3 only. For the others the medal keeps its old sprite, unseen
        // because its object was just switched off.
        if (isBest) medal.SetSprite(Sprites.RankMedal(user.Rank));
        // On the own card, rank 2 gives the silver row and rank 40 the white frame passed in as
        // plain.
        row.Sprite = user.Rank switch { 1 => Sprites.RowReady, 2 => Sprites.RowSilver, 3 => Sprites.RowBronze, _ => plain };
    }
}
