/*
 * Checks how GemBill splits a price of 300 between free and paid gems, and what it reports as
 * missing.
 */
using Hidamari.Client.Domain.Gachas;
using Hidamari.Game.Gachas.Drawing;
using Hidamari.Masters.Codes;
using static Hidamari.Masters.Codes.GachaConsumeType;

namespace Hidamari.Game.Tests.Gachas;

public sealed class GemBillTests
{
    /// <summary>
    /// With 100 free and 50 paid, Mix empties the free gems and leaves 50 - 200 = -150 paid.
    /// Without paid gems the debt stays on the free ones: 100 - 300 = -200. PaidGem never touches
    /// the 900 free.
    /// </summary>
    [Theory]
    [InlineData(Mix, 500, 0, 200, 0, 0)]
    [InlineData(Mix, 100, 250, 0, 50, 0)]
    [InlineData(Mix, 100, 50, 0, -150, 150)]
    [InlineData(Mix, 100, 0, -200, 0, 200)]
    [InlineData(PaidGem, 900, 100, 900, -200, 200)]
    [InlineData(Free, 10, 20, 10, 20, 0)]
    public void Free_gems_pay_first_and_the_rest_below_zero_is_what_is_missing(GachaConsumeType type, int free, int paid, int freeAfter, int paidAfter, int missing)
    {
        var way = new PullInfo
        {
            GachaId = 1, ConsumeType = type, ConsumeItemInfo = new([], 300, IsItemShortage: false), PullLimitType = PullLimitType.None, PullLimitCount = 0, LeftPullCount = 0, DisplayPriority = 1,
        };
        var bill = GemBill.Of(way, free, paid);
        Assert.Equal((freeAfter, paidAfter, missing, missing > 0), (bill.AfterFreeGemCount, bill.AfterPaidGemCount, bill.ShortageQty, bill.IsItemShortage));
    }
}
