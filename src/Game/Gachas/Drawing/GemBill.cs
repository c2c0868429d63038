using Hidamari.Client.Domain.Gachas;

namespace Hidamari.Game.Gachas.Drawing;

/// <summary>What a draw leaves in the two purses. With too little in them the rest is below zero, which shows how much is missing.</summary>
public readonly record struct GemBill(int BeforeFreeGemCount, int AfterFreeGemCount, int BeforePaidGemCount, int AfterPaidGemCount, int RequiredGemCount)
{
    public int ShortageQty => Math.Max(0, -AfterFreeGemCount) + Math.Max(0, -AfterPaidGemCount);
    public bool IsItemShortage => ShortageQty > 0;

    public static GemBill Of(PullInfo way, int free, int paid)
    {
        var price = way.ConsumeType == GachaConsumeType.Free ? 0 : (int)way.ConsumeItemInfo.Price;
        // Free gems go first; the sparkling ones make up what is missing, if there are any.
        var fromPaid = way.ConsumeType == GachaConsumeType.PaidGem ? price : paid > 0 ? Math.Max(0, price - free) : 0;
        return new(free, free - (price - fromPaid), paid, paid - fromPaid, price);
    }
}
