/*
 * Plays the real game through its buttons and compares three views of one choice: the figure on
 * the floor, the wardrobe, and the effect shown in the costume list. By day a chosen costume is
 * worn at once; at night the choice is stored and counted, but the figure shows it only next
 * morning. The helpers at the end each begin in a certain scene and wait for the next one, so
 * their order must follow the game's navigation. Most of them start and finish on the main field,
 * but OpenWardrobe ends in CostumeChange, where PutOn expects to be.
 */
using Hidamari.Client.Screens.Navigation;
using Hidamari.ContentPack.Masters.Economy;
using Hidamari.Desktop.Bench.Days;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Costumes.Change;
using Hidamari.Game.Costumes.List;
using Hidamari.Game.Costumes.Top;
using Hidamari.Game.Field;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Hud.Panel;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Costumes;

/// <summary>A player who dresses Momo, from the restaurant and back, by day and at night.</summary>
[Trait("speed", "slow")]
public sealed class DressingWalk : IDisposable
{
    const int Momo = 1, Newcomer = 6;

    static readonly int everyday = ItemIds.Costume(Momo, 1), festival = ItemIds.Costume(Momo, 4), starry = ItemIds.Costume(Momo, 5);

    readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_cat_wears_by_day_what_the_player_chose_by_day_or_at_night()
    {
        game.Enter();
        Unpack(festival, starry, ItemIds.Cat(Newcomer));
        // The new cat is on the floor in its own first costume, without any choice by the player.
        Assert.Equal((everyday, ItemIds.Costume(Newcomer, 1)), (WornBy(Momo), WornBy(Newcomer)));

        OpenWardrobe(everyday);
        PutOn(festival);
        Leave(SceneName.CostumeTop, SceneName.MainFieldScene);
        Assert.Equal((festival, 100), (WornBy(Momo), Effect()));

        // Closing the sales report leads into the night, where Momo is back in her everyday
        // costume.
        game.Until(() => game.Player.Sees("SalesReportDialog"), "told of the sales", longest: 600);
        game.Click("common@close_button");
        game.Player.Pass(6);
        Assert.Equal(everyday, WornBy(Momo));

        // The wardrobe still names festival at night, since it shows the choice and not what the
        // figure wears.
        OpenWardrobe(festival);
        PutOn(starry);
        // Leaving after a change at night first brings up a dialog, so Leave, which expects the
        // next scene right after Escape, cannot be used here.
        game.Player.Press(KeyCode.Escape);
        game.Until(() => game.Player.Sees("CostumeChangeConfirmDialog"), "told that it is night");
        game.Click("common@close_button");
        game.Arrive(SceneName.CostumeTop);
        Leave(SceneName.MainFieldScene);
        // The effect has already risen from 100 to 150 with starry, while the figure stays in
        // everyday until morning.
        Assert.Equal((everyday, 150), (WornBy(Momo), Effect()));

        game.Until(() => game.Get<DayNightScheduler>().IsDayTime, "in the next morning", longest: 600);
        game.Player.Pass(5);
        Assert.Equal(starry, WornBy(Momo));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_first_costume_bought_on_the_way_can_be_put_on_at_once()
    {
        game.Enter();
        OpenWardrobe(everyday);
        Open("common@transition_shop", SceneName.Shop);
        // UserCostumes refer to a costume by the Id of its master row, so the item id has to be
        // looked up first.
        var bought = MasterContainer.Instance.Loaded.CostumeMasterTable.All.First(row => row.ItemId == festival).Id;
        RunningGame.Give(game.Player.Host.World, new() { UserCostumes = [new() { Id = "bought", CostumeId = bought }] });
        game.Player.Press(KeyCode.Escape);
        game.Arrive(SceneName.CostumeChange);
        // The costume was given while the shop was open, so the list must take it up on return.
        // The pattern also waits while the view is not found.
        game.Until(() => Find<CostumeChangeSceneView>() is { Model.Costumes.Count: 1 }, "shown what was bought");
        Assert.Empty(game.Errors);
    }

    /// <summary>What the figure on the floor shows.</summary>
    int WornBy(int cat) => int.Parse(Find<FieldObjectView>().Model.GetCharacterModel(cat)!.CharacterView!.CurrentMainRig.Data.Name);

    void Unpack(params int[] items)
    {
        // The items are sent as presents and reach the player only when they are received together
        // on the Present screen.
        new ServerBooks(game.Records).Send(items);
        game.Click("fotter@menu_button");
        Open("menu@present", SceneName.Present);
        game.Click(SceneText.Present.ReceiveTogether.Id);
        game.Click("common@close_button");
        game.Player.Pass(1);
        Leave(SceneName.Menu, SceneName.MainFieldScene);
    }

    /// <summary>The panel knows what she wears.</summary>
    void OpenWardrobe(int worn)
    {
        game.Click("Character");
        game.Player.Pass(1);
        // The first cell has to be Momo's; the check of the worn costume below would fail for
        // another cat in other clothes.
        Tap(Find<CharacterInfoPanelView>().Cells[0].CostumeButton);
        game.Arrive(SceneName.CostumeTop);
        Assert.Equal(worn, Find<CostumeTopSceneView>().Model.Costume.CostumeId);
        Open(SceneText.Costume.ChangeButton.Id, SceneName.CostumeChange);
    }

    void PutOn(int costume)
    {
        var view = Find<CostumeChangeSceneView>();
        // The icon is found by its position in the model's list, so icons and costumes must be in
        // the same order. A costume that is not listed gives -1, and ElementAt throws.
        Tap(view.List.Object.AllBelow<CostumeChangeItemIconView>().ElementAt(view.Model.Costumes.ToList().FindIndex(icon => icon.Costume.CostumeId == costume)));
        game.Click("common@ok_button");
        game.Until(() => view.Model.Worn.CurrentValue == costume, "dressed");
    }

    /// <summary>What the clothes of all cats add to each like.</summary>
    int Effect()
    {
        game.Click("fotter@menu_button");
        Open(SceneText.Menu.Clothing.Id, SceneName.CostumeList);
        var effect = Find<CostumeListView>().Model.CostumeEffectValueSum;
        Leave(SceneName.Menu, SceneName.MainFieldScene);
        return effect;
    }

    T Find<T>() where T : Component => game.Player.Host.World.Scenes.Find<T>()!;

    /// <summary>
    /// Clicks at the part's centre in window coordinates, so the tap takes the same way as a click
    /// at that place. The part needs a Canvas above it.
    /// </summary>
    void Tap(Component part) => game.Player.ClickAt(part.Object.GetAbove<Canvas>()!.ToWindow(((RectTransform)part.Transform).WorldRect.Center));

    void Open(string button, string scene)
    {
        game.Click(button);
        game.Arrive(scene);
    }

    void Leave(params string[] scenes)
    {
        // Each Escape waits for its scene, so the names must be given in the order in which the
        // game goes back.
        foreach (var scene in scenes)
        {
            game.Player.Press(KeyCode.Escape);
            game.Arrive(scene);
        }
    }
}
