using Hidamari.Client.Server.Requests;
using Hidamari.Engine.Logging;
using Hidamari.Protocol;

namespace Hidamari.Game.Account.Deletion;

/// <summary>Has the server forget the player, and then this device.</summary>
public sealed class UserDeletion(IRequestRunnerManager requestRunnerManager)
{
    public async Task DeleteAsync()
    {
        await requestRunnerManager.PostAsync<ApiResponseBase>(Endpoints.DeleteUser);
        // Whatever still runs would write its record again, and the next start would find a player without an account.
        LocalSaveDataSettings.Initialize(new ForgottenRecords());
        var folder = $"{GlobalConstants.LocalSaveDataRootDirectory}/{ServerEnvironment.GetProductionEnvironment().Label}";
        // The server has deleted the account: the player must hear that, whatever stays behind here.
        try { if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { Log.Error($"{folder} could not be removed: {fault.Message}"); }
    }
}
