/*
 * Composes the input of the draw dialog, with one entry method for each kind of payment: gems,
 * tickets or coins. Gem sums come from GemBill, while tickets and coins are reckoned from the
 * ConsumeItemInfo of the given way. Draw makes the usual main button, and for gems and tickets
 * OtherWay may add a second one. Each button carries the GachaSelectResult that stands for its
 * choice. Nothing is kept between calls.
 */
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Gachas;

namespace Hidamari.Game.Gachas.Drawing;

/// <summary>The question before a draw, by what pays for it.</summary>
public static class DrawQuestions
{
    /// <summary>
    /// The free and paid counts are what the player holds now; the bill turns them into the before
    /// and after of both purses.
    /// </summary>
    public static GachaDrawDialog.Input ForGems(Gacha gacha, PullInfo way, int free, int paid)
    {
        var bill = GemBill.Of(way, free, paid);
        // A bill of zero puts the word for free in place of the number and leaves the picture out.
        var draw = bill.RequiredGemCount == 0 ? Draw(SceneText.GachaDialog.GemPullButton, SceneText.Common.Free.ToText())
            : Draw(SceneText.GachaDialog.GemPullButton, bill.RequiredGemCount.ToStringWithComma(), DrawPrice.PictureOf(way.ConsumeType));
        var question = new GachaDrawDialog.Input(gacha, SceneText.GachaDialog.DialogGemNoticeText.ToText(), draw)
        {
            Period = (gacha.StartTime, gacha.EndTime),
            Purses =
            [
                new(Sprites.Gem, SceneText.Common.FreeGemTitle.ToText(), bill.BeforeFreeGemCount, bill.AfterFreeGemCount),
                new(Sprites.SparklingGem, SceneText.Common.PaidGemTitle.ToText(), bill.BeforePaidGemCount, bill.AfterPaidGemCount),
            ],
            Guide = way.ConsumeType == GachaConsumeType.Mix ? SceneText.GachaDialog.GemPullGuide.ToText() : null,
            OtherWay = OtherWay(gacha, way),
        };
        // On a shortage the copy keeps period, purses and the other way, so a club or advert draw
        // stays on offer. The main button then leads to buying gems instead of drawing, and its
        // guide replaces the one for mixed payment.
        return !bill.IsItemShortage ? question : question with
        {
            Question = SceneText.GachaDialog.GemShortageText.ToText(bill.ShortageQty.ToStringWithComma()), Guide = SceneText.GachaDialog.GemPurchaseGuide.ToText(),
            Draw = new(SceneText.GachaDialog.GemPurchaseButton.ToText(), GachaSelectResult.GemShortage, ButtonLook.Mustard),
        };
    }

    public static GachaDrawDialog.Input ForTickets(Gacha gacha, PullInfo way)
    {
        var (tickets, price) = (way.ConsumeItemInfo.ConsumeItems, (int)way.ConsumeItemInfo.Price);
        // Tickets may lie in several entries, so they are summed: entries of 3 and 4 with a price
        // of 5 show 7 before and 2 after. The list must not be empty, as its first entry names the
        // purse.
        var held = (int)tickets.Sum(ticket => ticket.Qty);
        // A ticket is coral, as the button usually is.
        var draw = Draw(SceneText.GachaDialog.GachaTicketPullButton, price.ToStringWithComma(), Sprites.Ticket) with { Look = ButtonLook.Teal };
        return new(gacha, SceneText.GachaDialog.DialogTicketNoticeText.ToText(), draw)
        {
            Period = (gacha.StartTime, gacha.EndTime), Purses = [new(Sprites.Ticket, tickets[0].Name, held, held - price)], OtherWay = OtherWay(gacha, way),
        };
    }

    public static GachaDrawDialog.Input ForCoins(Gacha gacha, PullInfo way)
    {
        var question = SceneText.GachaDialog.DialogGemNoticeText.ToText();
        // The limit is checked before the price: with no pulls remaining there is no draw button
        // at all, whereas a shortage of coins below keeps the button with its price but disables
        // it.
        if (!way.HasRemainingPulls) return new(gacha, question, null) { Guide = SceneText.GachaDialog.CoinPullLimitMessage.ToText() };
        var draw = Draw(SceneText.GachaDialog.GemPullButton, way.ConsumeItemInfo.Price.ToStringWithUnit("0.##"), Sprites.Coin);
        return way.ConsumeItemInfo.IsItemShortage
            ? new(gacha, question, draw with { IsEnable = false }) { Guide = SceneText.GachaDialog.CoinShortageMessage.ToText() }
            : new(gacha, question, draw) { Guide = SceneText.GachaDialog.CoinPriceGuide.ToText() };
    }

    static DrawButton Draw(SceneTextId caption, string price, string? picture = null) =>
        new(caption.ToText(price), GachaSelectResult.PullNormally, ButtonLook.Coral, picture);

    /// <summary>A single draw can also be paid by the club or by an advert, which is counted without being shown. The club comes first.</summary>
    static DrawButton? OtherWay(Gacha gacha, PullInfo way)
    {
        // Only a way listed among the single draws gets an alternative; for others the result is
        // null.
        if (!gacha.PullOnceInfos.Contains(way)) return null;
        if (Left(GachaConsumeType.Subscription) is > 0 and var club)
            return Offer(SceneText.GachaDialog.PullWithSubscriptionButton, GachaSelectResult.PullSubscription, club, gacha.SubscriptionPullLimitCount);
        if (Left(GachaConsumeType.Ad) is > 0 and var adverts)
            return Offer(SceneText.GachaDialog.PullWithAdvertisingWhenSubscriptionButton, GachaSelectResult.PullAdvertisementSkip, adverts, gacha.AdPullLimitCount);
        return null;

        // A type that the gacha does not list counts as 0 left, so it is passed over. With 0 club
        // draws and 2 of 3 adverts left, the advert button is offered with 2 and 3 in its note.
        int Left(GachaConsumeType type) => Array.Find(gacha.PullOnceInfos, other => other.ConsumeType == type)?.LeftPullCount ?? 0;

        static DrawButton Offer(SceneTextId caption, GachaSelectResult choice, int left, int most) =>
            new(caption.ToText(), choice, ButtonLook.Paper, Note: SceneText.GachaDialog.RemainingCountTextFormat.ToText(left, most));
    }
}
