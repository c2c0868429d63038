/*
 * Plays the menu's pages on a whole game: presents, shop, notices, profile, items, settings and
 * watchword. Each test enters the game for itself and moves by clicks and keys, while Until holds
 * it until the expected page or state is there. Results are read where they are kept, in the
 * user's data, the server's books or the local save data, and not only from the screen. Back
 * leaves a page, and Rename builds on Write.
 */
using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Domain.News;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Ui.Kit;
using Hidamari.Desktop.Bench.Days;
using Hidamari.Engine.Input;
using Hidamari.Game.Menus.News;
using Hidamari.Game.Menus.Profile;
using Hidamari.Game.Menus.Settings;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Menus;

/// <summary>From the menu into each of the player's own pages and back.</summary>
[Trait("speed", "slow")]
public sealed class MenuWalk : IDisposable
{
    readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Presents_are_paid_out_and_every_page_leads_back()
    {
        game.Enter();
        var user = game.Get<UserData>();
        game.Click("fotter@menu_button");

        game.Click("menu@present");
        game.Click("present@receive_together");
        game.Click("common@close_button");
        game.Player.Pass(1);
        // Those of the daily gift are there already.
        var gems = user.FreeGem.CurrentValue;
        Assert.True(gems > 3000);
        Back(SceneName.Menu);

        game.Click("menu@shop");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Shop, "in the shop");
        Back(SceneName.Menu);

        game.Click("menu@notice");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Notice, "before the notice board");
        var board = game.Player.Host.World.Scenes.Find<NoticeView>()!;
        game.Click("Notice");
        game.Until(() => board.DetailRoot.Active, "for the page of a notice");
        // Inside a notice Escape leads to the list only; it takes Back's second Escape to reach
        // the menu.
        game.Player.Press(KeyCode.Escape);
        game.Until(() => board.BodyGroup.Active, "for the list of notices");
        Back(SceneName.Menu);

        game.Click("menu@profile");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Profile, "on the profile");
        Back(SceneName.Menu);

        game.Click("menu@item_list");
        // Any page other than the menu will do here.
        game.Until(() => SceneManager.Instance.CurrentSceneName != SceneName.Menu, "among the items");
        Back(SceneName.Menu);

        game.Click("menu@setting");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Setting, "at the settings");
        var settings = game.Player.Host.World.Scenes.Find<SettingView>()!;
        // Three different volumes, so that a mix-up between the rows would show. The sliders are
        // set directly, without dragging.
        foreach (var (row, volume) in new[] { (settings.Bgm, .2f), (settings.Se, .4f), (settings.Voice, .6f) }) row.Object.GetBelow<ValueSlider>()!.Value = volume;
        Back(SceneName.Menu);
        // Made only after the page was left, and apart from the view, so it tells what was really
        // stored.
        var kept = new GameSettingLocalSaveData();
        Assert.Equal((.2f, .4f, .6f), (kept.GetBgmVolume(), kept.GetSeVolume(), kept.GetVoiceVolume()));
        Back(SceneName.MainFieldScene);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_new_name_and_another_language_hold_and_a_bad_name_does_not()
    {
        // Reads the name from the game's records, so the checks below see what the server holds
        // and not what the field shows.
        var books = new ServerBooks(game.Records);
        game.Enter();
        var first = books.Name;
        game.Click("fotter@menu_button");
        game.Click("menu@profile");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Profile, "on the profile");
        // Takes a forbidden word of 3 to 11 ASCII letters from the masters, which can be typed as
        // it is. First throws if there is none.
        Rename(MasterContainer.Instance.Loaded.NgWordMasterTable.All.First(word => word.Word.Length is > 2 and < 12 && word.Word.All(char.IsAsciiLetter)).Word);
        game.Click(SceneText.Common.CloseButton.ToText());
        Assert.Equal(first, books.Name);
        Rename("Hinata");
        game.Until(() => books.Name == "Hinata", "renamed");
        // Written without Enter: leaving by the arrow must be enough to keep the name.
        Write("Momiji");
        game.Player.Click("BackArrow");
        game.Arrive(SceneName.Menu);
        Assert.Equal("Momiji", books.Name);

        game.Click("menu@phrase");
        game.Click("Input");
        game.Player.Type("momo");
        // The first Escape comes while the text is being typed and must leave the dialog open; the
        // second one closes it.
        game.Player.Press(KeyCode.Escape);
        game.Player.Pass(1);
        Assert.True(game.Player.Sees("WatchwordDialog"));
        game.Player.Press(KeyCode.Escape);
        game.Player.WaitUntilGone("WatchwordDialog");

        game.Click("menu@setting");
        // Two languages are chosen in turn, and the last one must hold.
        game.Click("English");
        game.Click("日本語");
        game.Click(SceneText.Common.CloseButton.ToText());
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Title, "back at the title");
        game.Until(() => game.Player.Sees("データ移行"), "spoken to in Japanese");
        // The language must also outlast a return to the game, so the title is read once more
        // afterwards.
        game.ComeBackAfter(TimeSpan.FromMinutes(1));
        game.ReachTitle();
        Assert.True(game.Player.Sees("データ移行"));
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Enter sends the name, and the pass gives the answer time to come. Whether it was accepted is
    /// for the caller to check.
    /// </summary>
    void Rename(string name)
    {
        Write(name);
        game.Player.Press(KeyCode.Enter);
        game.Player.Pass(1);
    }

    /// <summary>
    /// Control+A selects the old name, so that typing replaces it and does not add to it. Nothing
    /// is sent yet. The profile must be open.
    /// </summary>
    void Write(string name)
    {
        var field = game.Player.Host.World.Scenes.Find<ProfileView>()!.UserNameInput;
        game.Click(field.Object.Name);
        game.Player.Press(KeyCode.A, KeyModifiers.Control);
        game.Player.Type(name);
    }

    [Fact]
    public void A_notice_opens_with_all_its_pictures_and_needs_no_request_the_second_time()
    {
        game.Enter();
        game.Click("fotter@menu_button");
        game.Click("menu@notice");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Notice, "before the notice board");
        var board = game.Player.Host.World.Scenes.Find<NoticeView>()!;
        var notice = board.Model.CellModelsAll[0];
        var text = notice.Notice.TextSetList;
        // Borrows up to two pictures from other notices to make this one heavy. ToList finishes
        // the query before the list grows, since its filter reads that same list.
        text.AddRange(board.Model.CellModelsAll.Skip(1).SelectMany(other => other.Notice.TextSetList).Where(block => block.TextType == NoticeTextType.ImagePath && !text.Contains(block)).Distinct().Take(2).ToList());
        // Its banner is the third.
        Assert.True(text.Count(block => block.TextType == NoticeTextType.ImagePath) >= 2);

        // Work, not time: other programs may hold this one up.
        var before = Environment.CpuUsage.TotalTime;
        notice.OnSelectNotice();
        game.Until(() => board.DetailRoot.Active, "for its page");
        // At most half a second of processor time for the whole process, from the choice to the
        // open page.
        Assert.InRange((Environment.CpuUsage.TotalTime - before).TotalMilliseconds, 0, 500);
        game.Player.Press(KeyCode.Escape);
        game.Until(() => board.BodyGroup.Active, "for the list of notices");
        // No frame passes between this call and the check, so a page that has to wait for anything
        // would fail.
        notice.OnSelectNotice();
        // At once, so nothing was asked for.
        Assert.True(board.DetailRoot.Active);
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Lets time pass on both sides of Escape, so callers may use it right after a page has
    /// appeared and click on as soon as it returns.
    /// </summary>
    void Back(string scene)
    {
        game.Player.Pass(1);
        game.Player.Press(KeyCode.Escape);
        game.Until(() => SceneManager.Instance.CurrentSceneName == scene, $"for {scene}");
        game.Player.Pass(1);
    }
}
