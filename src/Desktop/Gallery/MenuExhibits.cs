/*
 * Declares the exhibits of menu screens, the plain ones as just a name and a scene passed to
 * ScreenExhibit. Where a screen has to show a certain state, UseAsync brings it there by changing
 * sample data, calling the view's model or going to the scene with an input. NoPresentsExhibit and
 * HelpPageExhibit serve as exhibits and as bases, whose subclasses pass another name and reuse the
 * steps.
 */
using Hidamari.ContentPack.Masters.Economy;
using Hidamari.Game.Helps;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Menus.News;
using Hidamari.Game.Menus.Presents;
using Hidamari.Game.Menus.Profile;

namespace Hidamari.Desktop.Gallery;

sealed class MenuExhibit() : ScreenExhibit("menu", SceneName.Menu);
sealed class PresentsExhibit() : ScreenExhibit("presents", SceneName.Present);

/// <summary>As many as leave room for company.</summary>
sealed class ThreePresentsExhibit() : ScreenExhibit("presents-three", SceneName.Present)
{
    /// <summary>
    /// The present is sent first and the scene entered again afterwards, so the screen opens with
    /// the changed data.
    /// </summary>
    protected override async Task UseAsync(GameHost host)
    {
        OwnPlayer.Books.Send([ItemIds.Pouch]);
        await RunningGame.GoAsync(host.World, SceneName.Present);
    }
}

/// <summary>After all was taken out.</summary>
class NoPresentsExhibit(string name) : ScreenExhibit(name, SceneName.Present)
{
    /// <summary>
    /// The primary constructor takes the name for subclasses; this one lets the exhibit itself be
    /// made without arguments.
    /// </summary>
    public NoPresentsExhibit() : this("presents-none") { }

    public override double Seconds => 3;

    protected override async Task UseAsync(GameHost host)
    {
        var view = host.World.Scenes.Find<PresentView>()!;
        view.Model.ReceiveTogether();
        // The dialog is not there right after receiving, and Find gives null until it is. Once it
        // has appeared, another second passes before its button is tapped.
        await Wait.Until(() => host.World.Scenes.Find<ItemsReceivedDialogView>() != null);
        await Wait.Seconds(1);
        await TapAsync(host, host.World.Scenes.Find<ItemsReceivedDialogView>()!.DoneButton.Object);
    }
}

sealed class PresentHistoryExhibit() : NoPresentsExhibit("presents-history")
{
    protected override async Task UseAsync(GameHost host)
    {
        // Has to come first: it takes the presents out and closes the dialog, so the history has
        // them to show when its tab is opened.
        await base.UseAsync(host);
        host.World.Scenes.Find<PresentView>()!.Model.TabListModel.SetActiveTabIndex((int)PresentTabIndex.History);
    }
}

sealed class NoticesExhibit() : ScreenExhibit("notices", SceneName.Notice);

/// <summary>The newest is open.</summary>
sealed class NoticeExhibit() : ScreenExhibit("notice", SceneName.Notice)
{
    protected override Task UseAsync(GameHost host)
    {
        // Opens the first notice of the current tab, so the sample data must have at least one
        // there; on an empty list the index would throw.
        host.World.Scenes.Find<NoticeView>()!.Model.CurrentTabCellModels.CurrentValue[0].OnSelectNotice();
        return Task.CompletedTask;
    }
}

/// <summary>A full bag.</summary>
sealed class BelongingsExhibit() : ScreenExhibit("belongings", SceneName.ItemBelongings)
{
    public override double Seconds => 2;

    protected override async Task UseAsync(GameHost host)
    {
        // Fills the bag before the scene is entered again, for the same reason as with the
        // presents.
        RunningGame.Give(host.World, ShopExhibit.Savings);
        await RunningGame.GoAsync(host.World, SceneName.ItemBelongings);
    }
}

/// <summary>As a new player finds it.</summary>
sealed class FirstBelongingsExhibit() : ScreenExhibit("belongings-first", SceneName.ItemBelongings);

sealed class SettingsExhibit() : ScreenExhibit("settings", SceneName.Setting);

sealed class ProfileExhibit() : ScreenExhibit("profile", SceneName.Profile)
{
    protected override Task UseAsync(GameHost host)
    {
        // Only fills the input box; nothing here confirms the name.
        host.World.Scenes.Find<ProfileView>()!.UserNameInput.Text = AppFacts.IsJapanese ? "ひなた" : "Hinata";
        return Task.CompletedTask;
    }
}

sealed class HelpExhibit() : ScreenExhibit("help", SceneName.Help);

/// <summary>A chapter, and a page of it.</summary>
class HelpPageExhibit(string name, int id) : ScreenExhibit(name, SceneName.Help)
{
    /// <summary>
    /// The number decides what the help opens: 11 gives a page, and the subclass below passes 1 for
    /// a chapter.
    /// </summary>
    public HelpPageExhibit() : this("help-page", 11) { }

    protected override Task UseAsync(GameHost host) => RunningGame.GoAsync(host.World, new HelpScene.Input(id));
}

sealed class HelpChapterExhibit() : HelpPageExhibit("help-chapter", 1);
