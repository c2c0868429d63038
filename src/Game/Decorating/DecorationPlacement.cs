using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Decorating;

/// <summary>Tells the server which decorations stand in the restaurant. Until it has heard so, the choice is kept on the device.</summary>
public sealed class DecorationPlacement(
    IRequestRunnerManager requestRunnerManager, DecorationFactory decorationFactory, DecorationLocalSaveData records, UserDataLocalSaveData userRecord, AppDateTime dateTime)
{
    public void Keep(int[] decorationIds) => records.KeepUnsavedPlacement(userRecord.GetUserId(), decorationIds);

    public async Task SaveAsync(int[] decorationIds)
    {
        Keep(decorationIds);
        await requestRunnerManager.PostAsync<ExecuteDecorationEditRequest, ApiResponseBase>(Endpoints.EditDecorations, new(decorationIds));
        records.KeepUnsavedPlacement(null, null);
    }

    /// <summary>What a broken line or the end of the program has left behind.</summary>
    public async Task SaveKeptAsync()
    {
        if (records.GetUnsavedPlacement(userRecord.GetUserId()) is not { } kept) return;
        // A refusal would bar the way into the restaurant.
        var owned = decorationFactory.GetUserDecorations(dateTime.Now).Where(decoration => kept.Contains(decoration.DecorationId)).DistinctBy(decoration => decoration.PlaceId);
        await SaveAsync([.. owned.Select(decoration => decoration.DecorationId)]);
    }
}
