using Hidamari.Engine.Rendering;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Field.Figures;

partial class CharacterView
{
    SpriteRenderer? carriedAgain, trayAgain;

    /// <summary>Its pieces and what it carries.</summary>
    public override int DrawOrderRange => CurrentMainRig.GetSkeletonPartsRendererCount + 1;

    /// <summary>Whatever rises before the figure takes it too.</summary>
    public int LastOrder { get; private set; }

    bool IsBehindArms => Direction is Direction.NW or Direction.NE;
    int SecondSlot => IsBehindArms ? 2 : 1;
    int BetweenSlot => IsBehindArms ? BETWEEN_SPRITE_ORDER_MINUS_RIG : BETWEEN_SPRITE_ORDER_PLUS_RIG;

    public override void SetDrawOrder(int baseOrder) => SetDrawOrder(baseOrder, baseOrder + SecondSlot, baseOrder + 3, baseOrder + BetweenSlot);

    /// <summary>Orders from a piece of furniture that it sits in or works at: the three pieces of the figure from behind, and what it carries.</summary>
    public void SetDrawOrder(int thirdSlotOrder, int secondSlotOrder, int firstSlotOrder, int betweenSlotOrder)
    {
        betweenSprite.Order = betweenTraySprite.Order = betweenSlotOrder;
        if (steam != null) steam.Order = betweenSlotOrder;
        LastOrder = Math.Max(firstSlotOrder, betweenSlotOrder);
        CurrentMainRig.SetOrderInLayer([thirdSlotOrder, secondSlotOrder, firstSlotOrder]);
    }

    /// <summary>Shows the figure a second time with what it carries, while it changes places with another.</summary>
    public void ShowAgain(int baseOrder, float opacity)
    {
        CurrentMainRig.ShowAgain([baseOrder, baseOrder + SecondSlot, baseOrder + 3], opacity);
        ShowAgain(betweenSprite, ref carriedAgain, baseOrder + BetweenSlot, opacity);
        ShowAgain(betweenTraySprite, ref trayAgain, baseOrder + BetweenSlot, opacity);
    }

    static void ShowAgain(SpriteRenderer carried, ref SpriteRenderer? again, int order, float opacity)
    {
        var isShown = carried.Enabled && opacity > 0;
        if (isShown) again ??= carried.Object.Add(new SpriteRenderer());
        if (again != null) (again.Enabled, again.Sprite, again.Order, again.Color) = (isShown, carried.Sprite, order, Color.White.WithAlpha(opacity));
    }

    public void EndPassing() => ShowAgain(0, 0);
}
