using Hidamari.Game.Events.Helps;
using Hidamari.Game.Events.Main;
using Hidamari.Game.Events.Passes;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Shops.Exchange;

namespace Hidamari.Desktop.Gallery;

/// <summary>The page of a festival on one of its days.</summary>
class FestivalExhibit(string name, int festival, double day = 5) : EventExhibit(name, new EventMainScene.Input { EventId = festival }, day, festival)
{
    public FestivalExhibit() : this("festival", 1) { }
}

sealed class BlossomExhibit() : FestivalExhibit("festival-blossoms", 2);
sealed class StarExhibit() : FestivalExhibit("festival-stars", 3, day: 9);
sealed class SnowExhibit() : FestivalExhibit("festival-snow", 4);

/// <summary>It can still be looked at.</summary>
sealed class EndedFestivalExhibit() : FestivalExhibit("festival-ended", 1, day: 14.5);

/// <summary>Where festival koban are traded.</summary>
sealed class FestivalStallExhibit() : EventExhibit("festival-stall", new ShopScene.Input(Festival, 0));

/// <summary>The pass of somebody who has played for some days and collected nothing of it.</summary>
class PassExhibit(string name, double seconds = 1, int festival = 1) : EventExhibit(name, new EventMissionPassScene.Input { EventId = festival }, day: 5, festival)
{
    public PassExhibit() : this("mission-pass") { }

    public override double Seconds => seconds;

    protected static EventMissionPassModel Open(GameHost host, int tab)
    {
        var model = host.World.Scenes.Find<EventMissionPassView>()!.Model;
        model.TabListModel.SetActiveTabIndex(tab);
        return model;
    }

    /// <summary>Everything of one tab, with a look at what came.</summary>
    protected static async Task ReceiveAllAsync(GameHost host, int tab)
    {
        var receiving = Open(host, tab).OnBulkReceiveButton();
        await Wait.Until(() => host.World.Scenes.Find<ItemsReceivedDialogView>() != null);
        await Wait.Seconds(.8);
        host.World.Scenes.Find<ItemsReceivedDialogView>()!.DoneButton.OnPointerClick(null!);
        await receiving;
    }
}

sealed class PassMissionsExhibit() : PassExhibit("mission-pass-missions")
{
    protected override Task UseAsync(GameHost host)
    {
        Open(host, EventMissionPassModel.MissionTab);
        return Task.CompletedTask;
    }
}

/// <summary>Missions bring points, and these a level; then its rewards wait on both tracks.</summary>
class PassLevelUpExhibit(string name = "mission-pass-level-up", double seconds = 3.2) : PassExhibit(name, seconds)
{
    public PassLevelUpExhibit() : this("mission-pass-level-up") { }

    protected override async Task UseAsync(GameHost host)
    {
        await ReceiveAllAsync(host, EventMissionPassModel.MissionTab);
        Open(host, EventMissionPassModel.RewardTab);
    }
}

sealed class PassReceivedExhibit() : PassLevelUpExhibit("mission-pass-received", 5)
{
    protected override async Task UseAsync(GameHost host)
    {
        await base.UseAsync(host);
        await ReceiveAllAsync(host, EventMissionPassModel.RewardTab);
    }
}

/// <summary>What a festival explains of itself.</summary>
class EventHelpExhibit(string name, int page) : EventExhibit(name, new EventHelpScene.Input(1, page))
{
    public EventHelpExhibit() : this("event-help", 0) { }
}

sealed class EventHelpPageExhibit() : EventHelpExhibit("event-help-page", 101);
sealed class EventHelpRankingExhibit() : EventHelpExhibit("event-help-ranking", 201);
