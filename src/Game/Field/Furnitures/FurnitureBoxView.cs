using Hidamari.Game.Field.Figures;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Field.Furnitures;

/// <summary>A booth: a bench behind, a table, a bench in front, and between them the guests and the cat who serves. It has no picture of its own.</summary>
public sealed class FurnitureBoxView : FurnitureViewBase
{
    readonly List<CharacterView> back = [], front = [];

    /// <summary>Where the first guests looked; none until then.</summary>
    Direction boxDirection;

    public override int DrawOrderRange => 1 + InclusionRange;

    bool IsBoxXDirection => boxDirection is Direction.SE or Direction.NW;

    public override void SetDrawOrder(int baseOrder)
    {
        var b = baseOrder;
        if (FirstIncluded<FurnitureDefaultView>() is not { } backBench || FirstIncluded<FurnitureTableView>() is not { } table
            || FirstIncluded<FurnitureLongChairView>() is not { } frontBench) return;
        backBench.SetDrawOrder(b);
        if (Characters.Count == 0)
        {
            table.SetDrawOrder(b + 1);
            frontBench.SetDrawOrder(b + 3);
            return;
        }
        var server = Seat();
        int nB = back.Count, nF = front.Count, s = server == null ? 0 : 1;
        table.SetDrawOrder([b + nB + 1, b + nB + 3 * nF + 3 + s]);
        frontBench.SetDrawOrder([b + nB + nF + 2, b + DrawOrderRange - 1]);
        for (var i = 0; i < nB; i++)
        {
            var above = b + 3 * nF + 4 + s + i;
            back[i].SetDrawOrder(b + 1 + i, above + nB, above + 3 * nB, above + 2 * nB);
        }
        for (var i = 0; i < nF; i++)
            front[i].SetDrawOrder(b + nB + 2 + i, b + nB + 2 * nF + 3 + i, b + 4 * nB + 3 * nF + 4 + 4 * s + i, b + nB + nF + 3 + i);
        var last = b + 3 * nF + 4 * nB;
        server?.SetDrawOrder(b + 3 * nF + nB + 3, last + 5, last + 7, last + 6);
    }

    /// <summary>Sorts the guests into the two benches; gives the cat who serves, who looks along the benches.</summary>
    CharacterView? Seat()
    {
        back.Clear();
        front.Clear();
        foreach (var character in Characters)
        {
            if (character.Direction is Direction.NE or Direction.NW) front.Add(character);
            else if (character.Direction == Direction.SE || !IsBoxXDirection) back.Add(character);
        }
        if (boxDirection == Direction.None) boxDirection = (front.Count > 0 ? front[0] : back.Count > 0 ? back[0] : null)?.Direction ?? Direction.None;
        SortByHeight(back);
        SortByHeight(front);
        var serves = IsBoxXDirection ? Direction.SW : Direction.SE;
        foreach (var character in Characters)
            if (character.Direction == serves) return character;
        return null;
    }
}
