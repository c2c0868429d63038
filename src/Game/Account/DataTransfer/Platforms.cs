/*
 * Lets the model deal with Google and Apple accounts through one interface. DataTransferModel
 * makes both and keeps the first that the device supports, or none. A sign-in with a server nonce
 * gives the proof, and linking, asking for the owner and moving send that proof with the same
 * nonce. The two classes hold no state of their own: they choose the repository's method for their
 * provider and pass its answer on.
 */
using Hidamari.Game.Account.SignIn;

namespace Hidamari.Game.Account.DataTransfer;

/// <summary>What one kind of phone does with the accounts of its provider.</summary>
public interface IPlatform
{
    /// <summary>
    /// Finds the provider's entry in the list of linked ways, for the row's mark as well as for the
    /// dialog.
    /// </summary>
    DataTransferType Type { get; }
    /// <summary>
    /// Asked when the model is made. If both were supported, Google would win, as it stands first
    /// in the model's list.
    /// </summary>
    bool IsSupported { get; }

    /// <returns>The proof that the other calls show to the server.</returns>
    Task<string> SignInAsync(ServerNonce nonce);
    /// <summary>
    /// The result is the full list after the change, as with CancelLinkageAsync.
    /// </summary>
    Task<DataTransferType[]> LinkAsync(ServerNonce nonce, string idToken);
    /// <summary>
    /// Null means that the account belongs to nobody yet. Asking neither links nor moves anything.
    /// </summary>
    Task<DataTransferAccountUser?> GetAccountUserAsync(ServerNonce nonce, string idToken);
    /// <summary>
    /// Replaces the player stored on this device, so the model calls it only after an owner was
    /// found.
    /// </summary>
    Task ExecuteDataTransferAsync(ServerNonce nonce, string idToken);
    Task<DataTransferType[]> CancelLinkageAsync();
}

sealed class Google(DataTransferRepository repository, ISignInWithGoogle signIn) : IPlatform
{
    public DataTransferType Type => DataTransferType.SignInWithGoogle;
    public bool IsSupported => signIn.IsSupportDevice;
    /// <summary>
    /// Hands over the nonce but not its id, which just the server needs. Google's sign-in also
    /// wants the client id of the app.
    /// </summary>
    public Task<string> SignInAsync(ServerNonce nonce) => signIn.SignInAsync(GlobalConstants.AppPlatformWebClientId, nonce.Nonce);
    public Task<DataTransferType[]> LinkAsync(ServerNonce nonce, string idToken) => repository.LinkToGoogleAsync(nonce, idToken);
    public Task<DataTransferAccountUser?> GetAccountUserAsync(ServerNonce nonce, string idToken) => repository.GetGoogleAccountUserAsync(nonce, idToken);
    public Task ExecuteDataTransferAsync(ServerNonce nonce, string idToken) => repository.ExecuteDataTransferWithGoogleAsync(nonce, idToken);
    public Task<DataTransferType[]> CancelLinkageAsync() => repository.CancelGoogleLinkageAsync();
}

/// <summary>
/// Differs from Google in the sign-in, which takes the nonce alone, and in the endpoints behind the
/// repository's methods.
/// </summary>
sealed class Apple(DataTransferRepository repository, ISignInWithApple signIn) : IPlatform
{
    public DataTransferType Type => DataTransferType.SignInWithApple;
    public bool IsSupported => signIn.IsSupportDevice;
    public Task<string> SignInAsync(ServerNonce nonce) => signIn.SignInAsync(nonce.Nonce);
    public Task<DataTransferType[]> LinkAsync(ServerNonce nonce, string idToken) => repository.LinkToAppleAsync(nonce, idToken);
    public Task<DataTransferAccountUser?> GetAccountUserAsync(ServerNonce nonce, string idToken) => repository.GetAppleAccountUserAsync(nonce, idToken);
    public Task ExecuteDataTransferAsync(ServerNonce nonce, string idToken) => repository.ExecuteDataTransferWithAppleAsync(nonce, idToken);
    public Task<DataTransferType[]> CancelLinkageAsync() => repository.CancelAppleLinkageAsync();
}
