using Hidamari.Client.Domain.Clock;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Night.Scripts;
using Hidamari.Game.Restaurant.Service.Figures;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>One of the player's cats at night. It does one thing at a time.</summary>
public sealed partial class NightTimeMainCharacter(NightTimeMainCharacterModel model, CharacterBody body, NightPlaces places)
{
    /// <summary>Seconds of rest after most actions.</summary>
    const double Rest = 2;

    readonly ParticleRenderer snore = Snore.Over(body.View);
    CancellationTokenSource? current;
    CharacterNightActionData? reaction;

    public NightTimeMainCharacterModel Model => model;
    public CharacterBody Body => body;
    public int CharacterId => body.Model.GetCharacterId;

    public bool IsAsleep => model.CurrentNightActionData?.NightActionData.IsSleep ?? false;

    /// <summary>Plays with another cat or has promised to.</summary>
    public bool IsPlayingWithOther => model.CurrentNightActionData?.Game is { IsOver: false } || model.ForceNextNightActionData?.Game is { IsOver: false };

    /// <summary>Once a frame of the night.</summary>
    public void OnUpdate() => body.OnUpdate(isLifted: true);

    /// <summary>Ends when the action is over, or when something ended it before its time.</summary>
    public async Task DoNightActionAsync(CharacterNightActionData record, CancellationToken night)
    {
        model.Begin(record);
        using var source = CancellationTokenSource.CreateLinkedTokenSource(night, record.Game?.Over ?? default);
        current = source;
        try
        {
            await StepAsideAsync(record, source.Token);
            await ChangeStylesAsync(record.NightActionData, source.Token);
            if (IsAsleep) Snore.Begin(snore);
            await PlayAsync(record, source.Token);
        }
        catch (OperationCanceledException) when (!night.IsCancellationRequested) { /* Somebody touched the cat, or its friend has left the game. */ }
        finally
        {
            current = null;
            Snore.FadeAway(snore);
            record.Game?.End();
        }
        // In the middle of a jump or a door there is no floor to stop on.
        await Wait.Until(() => !body.Links.IsOnOffMesh && !body.Links.IsJumping, night);
        ClearAction();
    }

    /// <summary>Drops what it does for something else.</summary>
    public void React(CharacterNightActionData reaction)
    {
        this.reaction = reaction;
        current?.Cancel();
    }

    public CharacterNightActionData? TakeReaction()
    {
        var taken = reaction;
        reaction = null;
        return taken;
    }

    /// <summary>Stands, sits or lies still where it is.</summary>
    void ClearAction()
    {
        places.Leave(CharacterId);
        body.Agent.Cancel();
        body.Rig.EnableSetDirectionInUpdate = true;
        body.Rig.SetIdleAnimation();
    }

    /// <summary>At nightfall it takes off its work clothes and is somewhere in the area; in the morning it stands upright and dressed.</summary>
    public void SetTimeCycle(TimeCycle timeCycle, MainMapArea? nightArea)
    {
        if (timeCycle == TimeCycle.Night && nightArea != null) body.Agent.Warp(places.Take(CharacterId, nightArea.MapMeshArea));
        body.Agent.Agent.Covers = 0;
        ((PlayableCharacterView)body.View).Synchronization(timeCycle == TimeCycle.Night ? TimeCycle.Day : TimeCycle.Night, timeCycle);
        body.Rig.ChangeStyles(PhysicalState.Standing, timeCycle == TimeCycle.Night ? WalkingStyle.Quadrupedal : WalkingStyle.Bipedal, MoveStyle.Walk);
        ClearAction();
    }

    Task PlayAsync(CharacterNightActionData record, CancellationToken token) => (ScriptableNightActionType)record.NightActionData.Id switch
    {
        ScriptableNightActionType.RunAroundAlone or ScriptableNightActionType.RunAround => NightActionRunAround.PlayAsync(this, record, token),
        ScriptableNightActionType.Wave => NightActionWave.PlayAsync(this, record, token),
        ScriptableNightActionType.TouchReaction => NightActionTouchReaction.PlayAsync(this, record.NightActionData, token),
        _ => PlayUsualAsync(record, token),
    };

    async Task PlayUsualAsync(CharacterNightActionData record, CancellationToken token)
    {
        var action = record.NightActionData;
        if (action.AnimationStyle is NightActionAnimationStyle.StyleOnly or NightActionAnimationStyle.PlayOnly) ShowFace();
        var movement = action.AnimationStyle switch
        {
            NightActionAnimationStyle.StyleOnly => AnimateAsync(action.AnimationName, "", token),
            NightActionAnimationStyle.PlayOnly => AnimateAsync(action.AnimationName, action.AnimationName2, token),
            NightActionAnimationStyle.PlayWithMove => StrollAsync(record, token),
            NightActionAnimationStyle.PlayAfterGather => MeetAsync(record, token),
            _ => Task.CompletedTask,
        };
        model.PlayVoice();
        var ball = action is { AnimationStyle: NightActionAnimationStyle.PlayOnly, AnimationName: "play" } ? ThreadBall.Between(body.View, body.View) : null;
        try
        {
            await Wait.Seconds(action.MinSeconds, token);
            await movement;
        }
        finally { ball?.Object.Destroy(); }
        await Wait.Seconds(Rest, token);
    }

    async Task StrollAsync(CharacterNightActionData record, CancellationToken token)
    {
        var action = record.NightActionData;
        MainAreaProperty[] excluded = action.PhysicalState == PhysicalState.Sleeping
            ? [MainAreaProperty.DisableNightAction, MainAreaProperty.DisallowWideAction] : [MainAreaProperty.DisableNightAction];
        if (record.MainMapArea is not { } area || area.MapMeshArea.GetValidMeshAreaList(excluded).Count == 0) return;
        body.Rig.Loop(action.AnimationName);
        await WalkAsync(places.Take(CharacterId, area.MapMeshArea, excluded), action, token);
        ShowFace();
        if (action.AnimationName2.Length > 0) body.Rig.Loop(action.AnimationName2);
    }

    /// <summary>Two cats toss a ball to each other, for as long as the action lasts.</summary>
    async Task MeetAsync(CharacterNightActionData record, CancellationToken token)
    {
        await GoToGameAsync(record, token);
        if (record.Game is not { } game) return;
        var friend = game.FriendOf(this);
        // The player sees both faces.
        body.Rig.EnableSetDirectionInUpdate = false;
        body.Model.SetDirection(friend.Body.Agent.Position.X > body.Agent.Position.X ? Direction.SE : Direction.SW);
        body.Rig.Loop(record.NightActionData.AnimationName, from: game.Host == this ? 0 : .5f);
        if (game.Host == this) game.Over.Register(ThreadBall.Between(body.View, friend.Body.View).Object.Destroy);
        await Wait.Seconds(record.NightActionData.MinSeconds, token);
    }
}
