using Hidamari.Client.Core.Platforms;

namespace Hidamari.Game.Account.SignIn;

/// <summary>Asks the player to show that an account is his. Gives a signed proof of it; a player who changes his mind ends it as a cancellation.</summary>
public interface ISignInWithGoogle
{
    bool IsSupportDevice { get; }

    /// <param name="webClientId">The game's name with the provider.</param>
    /// <param name="nonce">From the server that will check the proof.</param>
    Task<string> SignInAsync(string webClientId, string nonce);
}

/// <inheritdoc cref="ISignInWithGoogle"/>
public interface ISignInWithApple
{
    bool IsSupportDevice { get; }

    Task<string> SignInAsync(string nonce);
}

/// <summary>The provider refused, for a reason that only it can explain.</summary>
public sealed class SignInException(string code, string message, Exception? innerException = null) : Exception(message, innerException)
{
    public string Code => code;
}

/// <summary>The phone lacks what signing in is done with.</summary>
public sealed class GooglePlayServiceUnavailableException(DependencyStatus status) : Exception($"status:{status}")
{
    public DependencyStatus Status => status;
}
