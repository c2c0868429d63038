using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Core.Settings;
using Hidamari.LocalServer;

namespace Hidamari.Desktop;

/// <summary>
/// The record that tells the game who the player is lies in one folder with the server's files, and can be damaged, lost or older than they are.
/// Whoever may read that folder owns the restaurant, so he gets a new key to it before the game starts.
/// </summary>
static class HouseKey
{
    /// <returns>False when the server has lost the restaurant that the record names.</returns>
    public static bool Renew(LocalServerHost server)
    {
        LocalSaveDataSettings.Initialize(new AppFileHandler(ServerEnvironment.GetProductionEnvironment()));
        var record = new UserDataLocalSaveData();
        if (server.LetIn(record.HasSaveData() ? record.GetUserId() : null, record.GetAuthToken()) is not var (id, token)) return !record.HasSaveData();
        if (token != record.GetAuthToken()) record.Set(id, record.GetSessionId(), record.GetUserName() ?? "", token);
        return true;
    }
}
