/*
 * Stages what the player does for a cat: choosing and brushing it, its costumes, and the notices
 * when brushing runs out. CareExhibit does the groundwork, telling the server's books of the
 * friendship, giving the running game cats, costumes, brushes and voices to match, and then
 * entering the scene with an input made from cat 1. Its subclasses choose the scene and input, and
 * the stroking ones add a hand. The dialogs and the empty wardrobe go without this groundwork.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Game.Brushing;
using Hidamari.Game.Brushing.Limit;
using Hidamari.Game.Brushing.Play;
using Hidamari.Game.Costumes;
using Hidamari.Game.Costumes.Change;
using Hidamari.Game.Costumes.Top;
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;
using System.Numerics;

namespace Hidamari.Desktop.Gallery;

/// <summary>A screen about Momo, with whom the player has made friends.</summary>
abstract class CareExhibit(string name, string scene, Func<PlayableCharacter, object?> input, int friendship = 7) : ScreenExhibit(name, SceneName.BrushingSelectScene)
{
    const int Points = 13;

    protected override async Task OpenAsync(World world)
    {
        await base.OpenAsync(world);
        // The server must know what the screens are told, or it refuses what the player does there.
        OwnPlayer.Books.Befriend(friendship, Points);
        var services = RunningGame.Services(world);
        // Keeps the costumes whose id ends in 2, 4 or 5; 103010004 ends in 4 and is kept.
        UserCostume[] costumes = [.. MasterContainer.Instance.Loaded.CostumeMasterTable.All.Where(row => row.Id % 10 is 2 or 4 or 5).Select(row => new UserCostume { Id = $"costume-{row.Id}", CostumeId = row.Id })];
        // The cat to whom a costume belongs is read from its id: 103010004 / 10000 is 10301, and %
        // 100 leaves 1. First throws when a cat has no costume among those kept, so a new cat
        // needs at least one. WearCostumeId takes the row id, such as "costume-103010004".
        RunningGame.Give(world, new()
        {
            UserCharacters = [.. services.Resolve<UserData>().UserCharacters.Values.Select(cat => cat with { FriendshipLv = friendship, FriendshipPoint = Points, WearCostumeId = costumes.First(costume => costume.CostumeId / 10000 % 100 == cat.PlayableCharacterId).Id })],
            UserCostumes = costumes, UserBrush = [new() { Id = "brush-2", BrushId = 2 }, new() { Id = "brush-3", BrushId = 3 }],
            UserVoice = [.. MasterContainer.Instance.Loaded.VoiceMasterTable.All.Select(row => new UserVoice { Id = $"voice-{row.Id}", VoiceId = row.Id })],
        });
        // The input is made after the data was given, so that the cat is created from the player's
        // new state.
        await RunningGame.GoAsync(world, scene, input(services.Resolve<CharacterFactory>().CreatePlayableCharacter(1)));
    }
}

sealed class BrushingSelectExhibit() : CareExhibit("brushing-select", SceneName.BrushingSelectScene, cat => new BrushingSelectScene.Input { PlayableCharacterId = cat.PlayableCharacterId });

/// <summary>A hand that strokes Momo where she loves it until she has had enough.</summary>
abstract class StrokingExhibit(string name, int posture)
    : CareExhibit(name, SceneName.BrushingScene, cat => new BrushingScene.Input(cat.PlayableCharacterId, posture, BrushId: 1, ConsumeType.Daily))
{
    protected override Task UseAsync(GameHost host)
    {
        // The hand gets the host and works on by itself, so this returns at once and the strokes
        // go on while the exhibit runs.
        _ = new StrokingHand(host, BrushingLike.Good);
        return Task.CompletedTask;
    }
}

/// <summary>On her side.</summary>
sealed class BrushingExhibit() : StrokingExhibit("brushing", 14)
{
    public override double Seconds => 8;
}

/// <summary>
/// The same stroking as in the exhibit before, in posture 11 and for 24 seconds instead of 8.
/// </summary>
sealed class BrushingResultExhibit() : StrokingExhibit("brushing-result", 11)
{
    public override double Seconds => 24;
}

sealed class CostumeTopExhibit() : CareExhibit("costume-top", SceneName.CostumeTop, cat => new CostumeTopScene.Input { PlayableCharacter = cat });
sealed class CostumeChangeExhibit() : CareExhibit("costume-change", SceneName.CostumeChange, cat => new CostumeChangeScene.Input(cat));

/// <summary>As a new player finds it.</summary>
sealed class EmptyWardrobeExhibit() : ScreenExhibit("costume-change-none", SceneName.BrushingSelectScene)
{
    /// <summary>
    /// Built on ScreenExhibit and not on CareExhibit, so no costumes are given before the scene
    /// opens.
    /// </summary>
    protected override async Task OpenAsync(World world)
    {
        await base.OpenAsync(world);
        await RunningGame.GoAsync(world, new CostumeChangeScene.Input(RunningGame.Services(world).Resolve<CharacterFactory>().CreatePlayableCharacter(1)));
    }
}

/// <summary>
/// This scene takes no input, so the cat is ignored.
/// </summary>
sealed class CostumeListExhibit() : CareExhibit("costume-list", SceneName.CostumeList, _ => null);

sealed class CostumeNoticeExhibit() : DialogExhibit("costume-notice")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new CostumeChangeConfirmDialog.Input());
}

sealed class BrushingLimitExhibit() : DialogExhibit("brushing-limit")
{
    /// <summary>
    /// Uses the first cat of the panel's list, which must not be empty.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new BrushingLimitConfirmDialog.Input(
        services.Resolve<CharacterFactory>().CreateCharaInfoPanelDataList()[0], new() { IsAvailableAd = true, MaxAdCount = 3 }));
}

/// <summary>Nothing is left for today.</summary>
sealed class BrushingOverExhibit() : DialogExhibit("brushing-over")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        // Empties the tickets in the client's data only, and before the dialog is made, so that it
        // finds none left. The server's books are not touched.
        foreach (var ticket in services.Resolve<UserData>().UserTickets.Values) ticket.Value = 0;
        return dialogs.ShowAsync(new BrushingLimitConfirmDialog.Input(services.Resolve<CharacterFactory>().CreateCharaInfoPanelDataList()[0], new() { MaxAdCount = 3 }));
    }
}
