/*
 * Gives a report the server's label and the user's id, both read when the report asks for them.
 */
using Hidamari.Game.Debugging.Reports;

namespace Hidamari.Game.Debugging;

/// <summary>Whose game it is, and on which server.</summary>
sealed class ProjectLogProvider(GlobalSettings globalSettings, UserDataLocalSaveData userSaveData) : IAdditionalLogProvider
{
    public Task<string> ProvideAdditiveLogAsync() => Task.FromResult($"""
        server_environment={globalSettings.ServerEnvironment.Label}
        user_id={userSaveData.GetUserId()}


        """);
}
