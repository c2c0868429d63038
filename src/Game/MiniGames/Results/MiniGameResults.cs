using Hidamari.Client.Domain.MiniGames;
using Hidamari.Client.Server.Requests;
using Hidamari.Client.Screens.Loading;
using Hidamari.Protocol;

namespace Hidamari.Game.MiniGames.Results;

/// <summary>Hands the results of runs to the server. One that no answer came for is kept until the player is back at the games.</summary>
public sealed class MiniGameResults(
    IRequestRunnerManager requestRunnerManager, MiniGameFactory miniGameFactory, UnsentResultLocalSaveData unsent, ISceneController sceneController, ILoader loader)
{
    public MiniGame GetMiniGameInfo(int miniGameId) => miniGameFactory.CreateMiniGame(miniGameId);

    public async Task<MiniGameResult> SendAsync(MiniGameResultRequest run)
    {
        var before = GetMiniGameInfo(run.MiniGameId);
        await KeepAsync(run);
        using (loader.Show()) await PostAsync(run, before.EventId);
        return new(run.Score, before, GetMiniGameInfo(run.MiniGameId));
    }

    /// <summary>The disk may take its time, which the cheering cats need not share.</summary>
    Task KeepAsync(MiniGameResultRequest? run) => World.Current.Tasks.Outside(Task.Run(() => unsent.Run = run));

    /// <summary>A run that the server no longer wants is forgotten.</summary>
    public async Task SendUnsentAsync()
    {
        if (unsent.Run is not { } run) return;
        try { await PostAsync(run, GetMiniGameInfo(run.MiniGameId).EventId); }
        catch (OperationCanceledException) when (IsHeard) { }
    }

    /// <summary>After a broken connection the game starts anew, and no screen is left.</summary>
    bool IsHeard => sceneController.CurrentSceneName.Length > 0;

    async Task PostAsync(MiniGameResultRequest run, int eventId)
    {
        try { await requestRunnerManager.PostAsync<MiniGameResultRequest, ApiResponseBase>(eventId > 0 ? Endpoints.EventMiniGameResult.For(eventId) : Endpoints.MiniGameResult, run); }
        finally
        {
            if (IsHeard) await KeepAsync(null);
        }
    }
}

/// <summary>The last run until the server has heard of it.</summary>
public sealed class UnsentResultLocalSaveData() : LocalSaveData<UnsentResultLocalSaveData.JsonData>("UnsentResultLocalSaveData")
{
    public sealed class JsonData
    {
        public MiniGameResultRequest? Run;
    }

    public MiniGameResultRequest? Run
    {
        get => Data.Run;
        set => Change(d => d.Run = value);
    }
}
