/*
 * Checks which night actions a cat may choose next, from four hand-written rate rows. The factory
 * picks the rows for a cat and its last two actions, and the rates turn them into weighted
 * actions, compared as text.
 */
using Hidamari.Game.Restaurant.Night;
using Hidamari.Game.Tests.Domain;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Restaurant;

public sealed class NightActionTests
{
    [Theory]
    [InlineData(1, 50, 51, "61:2 62:1")]      // its own tastes after the action before the last one
    [InlineData(2, 50, 51, "63:4")]
    [InlineData(1, 50, 50, "61:5 62:4 63:7")] // the same twice: everybody's, each a little more
    [InlineData(1, 51, 50, "")]
    public void Tastes_decide_what_comes_next(int cat, int previous, int current, string expected)
    {
        // For 50 twice, the weights 2, 1 and 4 become 5, 4 and 7. Each gains 3, the extra of the
        // first row; the 9 of the second does not show. Row four weighs 0, so nothing follows 51.
        using var diner = new TestDiner(rows => rows.Diff(
        [
            Rate(1, 1, 50, 61, 2, extra: 3), Rate(2, 1, 50, 62, 1, extra: 9), Rate(3, 2, 50, 63, 4), Rate(4, 1, 51, 64, 0),
        ]));
        var related = new NightActionFactory(diner.Get<MasterContainer>()).GetRelatedNightActionRate(cat, previous, current);
        Assert.Equal(expected, string.Join(" ", NightActionRate.GetNextActions(related, previous, current).Select(next => $"{next.ActionId}:{next.Weight}")));
    }

    static NightActionRateMaster Rate(int id, int cat, int target, int next, int weight, int extra = 0) => new()
    {
        Id = id, CharacterId = cat, TargetActionId = target, NextActionId = next, NextActionWeight = weight, CurrentActionWeight = extra,
    };
}
