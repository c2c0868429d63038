namespace Hidamari.LocalServer.Api;

/// <summary>
/// What a subsystem answers. Each class of this kind is found by itself when the server starts. Its constructor may ask for the
/// <see cref="Storage.Database"/>, the <see cref="Accounts.Credentials"/>, the <see cref="Accounts.Seal"/> and the <see cref="LocalServerOptions"/>.
/// </summary>
interface IAnswers
{
    void AddTo(GameApi api);
}
