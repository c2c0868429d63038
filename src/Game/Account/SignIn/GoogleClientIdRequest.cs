namespace Hidamari.Game.Account.SignIn;

/// <summary>What the provider's own program on the phone is called with. It would refuse anything else without saying why.</summary>
public sealed record GoogleClientIdRequest
{
    const int ShortestNonce = 16, LongestNonce = 500;

    public GoogleClientIdRequest(string clientId, string nonce)
    {
        if (clientId == null) throw new ArgumentNullException(nameof(clientId), "clientIdに非nullを指定してください");
        if (clientId == "") throw new ArgumentOutOfRangeException(nameof(clientId), "clientIdに空文字列以外を指定してください");
        if (nonce == null) throw new ArgumentNullException(nameof(nonce), "nullに非nullを指定してください");
        if (nonce.Length is < ShortestNonce or > LongestNonce || Uri.EscapeDataString(nonce) != nonce)
            throw new ArgumentOutOfRangeException(nameof(nonce), "nonceには有効な値を指定してください。");
        (ClientId, Nonce) = (clientId, nonce);
    }

    public string ClientId { get; }
    public string Nonce { get; }
}
