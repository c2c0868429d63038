using Hidamari.LocalServer.Brushing;
using Hidamari.LocalServer.Missions;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Items;

/// <summary>Takes reports of watched adverts and notes what each one opens.</summary>
static class Adverts
{
    public static ApiResponseBase Answer(Call call)
    {
        var (purpose, id) = call.Read<AdvertisingViewRequest>();
        switch (purpose)
        {
            case "brushing": call.Player.Brushing.Put(BrushingRights.Today(call) with { AdViewsAt = call.Now }); break;
            case "gacha" when call.Masters.GachaMasterTable.FindById(id) is not null: call.Player.AdvertViews.Put(new AdvertView(ForGacha(id), call.Now)); break;
            // The earnings of an absence are doubled for everybody.
            case "game": break;
            default: throw new BadRequest("unknown purpose of an advert");
        }
        new MissionBook(call).Count(MissionAchieveType.Ad);
        return new ApiResponseBase();
    }

    public static string ForGacha(int gachaId) => $"gacha/{gachaId}";

    /// <summary>False when no advert was watched for this purpose since the last time.</summary>
    public static bool TryUse(Player player, string purpose)
    {
        if (player.AdvertViews.Find(purpose) is not { } view) return false;
        player.AdvertViews.Remove(view);
        return true;
    }
}
