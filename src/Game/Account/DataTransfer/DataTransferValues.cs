namespace Hidamari.Game.Account.DataTransfer;

/// <summary>The ways to another device.</summary>
public enum DataTransferType { SignInWithApple, SignInWithGoogle, Password }

/// <summary>Good for one sign-in. The server knows it by the id.</summary>
public sealed record ServerNonce(string Id, string Nonce);

/// <summary>The diner that an account belongs to.</summary>
public sealed record DataTransferAccountUser(string UserName, int StoreLevel);

/// <summary>The id and password that open a restaurant on another device.</summary>
public sealed record DataTransferPasswordSecret(string Id, string Password)
{
    /// <summary>For logs, which the password must not get into.</summary>
    public override string ToString() => $"Id: {Id}";
}
