using System.Numerics;
using Autofac;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Game.Brushing;
using Hidamari.Game.Costumes;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Gallery;

/// <summary>A screen about Momo, with whom the player has made friends.</summary>
abstract class CareExhibit(string name, string scene, Func<PlayableCharacter, object?> input, int friendship = 7) : IExhibit
{
    public string Name => name;
    public virtual double Seconds => 1.5;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.BrushingSelectScene);
        var services = host.World.Scenes.Find<SystemSceneLifetimeScope>()!.Container;
        var data = services.Resolve<UserData>();
        UserCostume[] costumes = [.. MasterContainer.Instance.Loaded.CostumeMasterTable.All.Where(row => row.Id % 10 is 2 or 4 or 5).Select(row => new UserCostume { Id = $"costume-{row.Id}", CostumeId = row.Id })];
        data.Update(new() { Shared = new() { ApiUserData = new()
        {
            UserCharacters = [.. data.UserCharacters.Values.Select(cat => cat with { FriendshipLv = friendship, FriendshipPoint = 13, WearCostumeId = costumes.First(costume => costume.CostumeId / 10000 % 100 == cat.PlayableCharacterId).Id })],
            UserCostumes = costumes, UserBrush = [new() { Id = "brush-2", BrushId = 2 }, new() { Id = "brush-3", BrushId = 3 }],
            UserVoice = [.. MasterContainer.Instance.Loaded.VoiceMasterTable.All.Select(row => new UserVoice { Id = $"voice-{row.Id}", VoiceId = row.Id })],
        } } });
        await services.Resolve<ISceneController>().GoNextAsync(SceneHistoryBehaviour.Clear, scene, input(services.Resolve<CharacterFactory>().CreatePlayableCharacter(1)));
        UseAsync(host).Forget();
    }

    /// <summary>What a player does while the time until the picture passes.</summary>
    protected virtual Task UseAsync(GameHost host) => Task.CompletedTask;
}

sealed class BrushingSelectExhibit() : CareExhibit("brushing-select", SceneName.BrushingSelectScene, cat => new BrushingSelectScene.Input { PlayableCharacterId = cat.PlayableCharacterId });

/// <summary>A hand that strokes Momo's back until the time is over.</summary>
sealed class BrushingExhibit() : CareExhibit("brushing", SceneName.BrushingScene, cat => new BrushingScene.Input(cat.PlayableCharacterId, PostureId: 15, BrushId: 1, ConsumeType.Daily))
{
    static readonly Vector2 shoulder = new(360, 460), hip = new(385, 330);

    public override double Seconds => 5;

    protected override async Task UseAsync(GameHost host)
    {
        await Wait.Seconds(2);
        for (var i = 0; i <= 60 * 30; i++)
        {
            var part = .5f - .5f * MathF.Cos(i / 48f * MathF.Tau);
            host.Input.Add(new InputEvent.Pointer(0, i == 0 ? PointerAction.Down : PointerAction.Move, Vector2.Lerp(shoulder, hip, part)));
            await Wait.NextFrame();
        }
        host.Input.Add(new InputEvent.Pointer(0, PointerAction.Up, shoulder));
    }
}

sealed class CostumeTopExhibit() : CareExhibit("costume-top", SceneName.CostumeTop, cat => new CostumeTopScene.Input { PlayableCharacter = cat });
sealed class CostumeChangeExhibit() : CareExhibit("costume-change", SceneName.CostumeChange, cat => new CostumeChangeScene.Input(cat));
sealed class CostumeListExhibit() : CareExhibit("costume-list", SceneName.CostumeList, _ => null);

sealed class CostumeNoticeExhibit() : DialogExhibit("costume-notice")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new CostumeChangeConfirmDialog.Input());
}

sealed class BrushingLimitExhibit() : DialogExhibit("brushing-limit")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new BrushingLimitConfirmDialog.Input(
        services.Resolve<CharacterFactory>().CreateCharaInfoPanelDataList()[0], new() { IsAvailableAd = true, MaxAdCount = 3 }));
}

/// <summary>Nothing is left for today.</summary>
sealed class BrushingOverExhibit() : DialogExhibit("brushing-over")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        foreach (var ticket in services.Resolve<UserData>().UserTickets.Values) ticket.Value = 0;
        return dialogs.ShowAsync(new BrushingLimitConfirmDialog.Input(services.Resolve<CharacterFactory>().CreateCharaInfoPanelDataList()[0], new() { MaxAdCount = 3 }));
    }
}
