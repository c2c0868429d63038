namespace Hidamari.Game.Debugging.Reports;

/// <summary>What the game itself has to say in a report.</summary>
public interface IAdditionalLogProvider
{
    Task<string> ProvideAdditiveLogAsync();
}

public sealed class NullAdditionalLogProvider : IAdditionalLogProvider
{
    public Task<string> ProvideAdditiveLogAsync() => Task.FromResult("");
}
