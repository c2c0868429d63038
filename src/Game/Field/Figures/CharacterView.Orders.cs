using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Field.Figures;

partial class CharacterView
{
    /// <summary>Its pieces and what it carries.</summary>
    public override int DrawOrderRange => CurrentMainRig.GetSkeletonPartsRendererCount + 1;

    /// <summary>Whatever rises before the figure takes it too.</summary>
    public int LastOrder { get; private set; }

    public override void SetDrawOrder(int baseOrder)
    {
        var isBehindArms = Direction is Direction.NW or Direction.NE;
        SetDrawOrder(
            baseOrder, baseOrder + (isBehindArms ? 2 : 1), baseOrder + 3,
            baseOrder + (isBehindArms ? BETWEEN_SPRITE_ORDER_MINUS_RIG : BETWEEN_SPRITE_ORDER_PLUS_RIG));
    }

    /// <summary>Orders from a piece of furniture that it sits in or works at: the three pieces of the figure from behind, and what it carries.</summary>
    public void SetDrawOrder(int thirdSlotOrder, int secondSlotOrder, int firstSlotOrder, int betweenSlotOrder)
    {
        betweenSprite.Order = betweenTraySprite.Order = betweenSlotOrder;
        if (steam != null) steam.Order = betweenSlotOrder;
        LastOrder = Math.Max(firstSlotOrder, betweenSlotOrder);
        CurrentMainRig.SetOrderInLayer([thirdSlotOrder, secondSlotOrder, firstSlotOrder]);
    }
}
