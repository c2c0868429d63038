/*
 * Checks signing in with a provider's account, from obtaining a proof to linking a restaurant and
 * moving it to another device. SignInAsync asks the server for a nonce, lets the server's own
 * sign-in page issue an identity token for it, and returns both as one SignInRequest. Ways then
 * names the three endpoints of a provider that take such a request: check, link and move. The
 * first test follows the honest path with three players, the second shows that altered, mixed, old
 * or used proofs are refused. Every sign-in needs a fresh nonce, so SignInAsync is called anew
 * before each step that spends one.
 */
using System.Text;
using System.Text.Json;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

/// <summary>Accounts of other providers as a way into the restaurant.</summary>
public class SignInTests
{
    static readonly HttpClient http = new();

    [Theory]
    [InlineData("google")]
    [InlineData("apple")]
    public async Task Linked_account_opens_the_restaurant_on_another_device(string provider)
    {
        await using var server = await TestServer.StartAsync();
        var ways = Ways.Of(provider);
        var (owner, rival, device) = (await TestPlayer.JoinAsync(server), await TestPlayer.JoinAsync(server), new TestPlayer(server));

        // This account is linked to nobody yet, so the check answers without user info and the
        // move is refused. The device has no restaurant of its own, which shows that the check
        // needs none.
        var signIn = await SignInAsync(server, device, provider, "mikan");
        Assert.Null((await device.CallAsync<AccountUserResponse>(ways.Check, body: signIn)).UserInfo);
        Assert.Equal(StatusCode.STATUS_INVALID_EXEC_TRANSFER, await device.StatusAsync(ways.Move, body: signIn));

        // One sign-in serves for the question and for the link, and for nothing after it.
        signIn = await SignInAsync(server, owner, provider, "mikan");
        Assert.Null((await owner.CallAsync<AccountUserResponse>(ways.Check, body: signIn)).UserInfo);
        var status = (await owner.CallAsync<TransferStatusResponse>(ways.Link, body: signIn)).TransferStatus!;
        Assert.Equal((provider == "google", provider == "apple", false), (status.Google, status.Apple, status.Unique));
        // The refusal comes from the spent sign-in, not from the account: further down the rival
        // links the same account with a fresh one.
        Assert.Equal(StatusCode.STATUS_INVALID_EXEC_TRANSFER, await rival.StatusAsync(ways.Link, body: signIn));

        signIn = await SignInAsync(server, device, provider, "mikan");
        var found = (await device.CallAsync<AccountUserResponse>(ways.Check, body: signIn)).UserInfo!;
        Assert.Equal(1, found.StoreLevel);
        // The move answers with a token for the owner's restaurant. Only after the device has
        // taken it over do the two ids agree and does the profile open.
        device.Token = (await device.CallAsync<ExecuteDataTransferResponse>(ways.Move, body: signIn)).Token!;
        Assert.Equal(owner.Id, device.Id);
        Assert.Equal(StatusCode.OK, await device.StatusAsync(Endpoints.Profile));

        // Somebody else takes the account over; whoever deletes his restaurant gives it back.
        await rival.CallAsync<TransferStatusResponse>(ways.Link, body: await SignInAsync(server, rival, provider, "mikan"));
        status = (await device.CallAsync<TransferInfoResponse>(Endpoints.TransferInfo)).TransferStatus!;
        Assert.False(status.Google || status.Apple);
        await rival.StatusAsync(Endpoints.DeleteUser);
        // The link does not fall back to the first owner: after the deletion the account leads to
        // no restaurant at all.
        Assert.Null((await device.CallAsync<AccountUserResponse>(ways.Check, body: await SignInAsync(server, device, provider, "mikan"))).UserInfo);
    }

    /// <summary>Each try is wrong in one point only.</summary>
    [Fact]
    public async Task Nobody_gets_in_with_what_was_not_made_for_him()
    {
        await using var server = await TestServer.StartAsync();
        var ways = Ways.Of("google");
        var (owner, thief) = (await TestPlayer.JoinAsync(server), new TestPlayer(server));
        // Spent by the link in the next step, so it serves below as a proof that was right once.
        var used = await SignInAsync(server, owner, "google", "mikan");
        await owner.CallAsync<TransferStatusResponse>(ways.Link, body: used);
        var pair = (await owner.CallAsync<CreatePasswordResponse>(Endpoints.CreateTransferPassword)).TransferInfo!;
        // Made before the wait of five minutes and the other three after it, so that age is the
        // only thing wrong with this one.
        var old = await SignInAsync(server, thief, "google", "mikan");
        server.Wait(5 * 60);
        var good = await SignInAsync(server, thief, "google", "mikan");
        var other = await SignInAsync(server, thief, "google", "momo");
        var elsewhere = await SignInAsync(server, thief, "apple", "mikan");

        var tries = new List<SignInRequest>
        {
            used, old, elsewhere, new(), good with { IdToken = null }, good with { Nonce = null }, good with { NonceId = null }, good with { IdToken = owner.Token }, good with { IdToken = "a.b" },
            good with { Nonce = other.Nonce }, good with { NonceId = other.NonceId }, good with { IdToken = other.IdToken }, good with { Nonce = other.Nonce, NonceId = other.NonceId },
            good with { IdToken = old.IdToken },
        };
        // One sign in each place.
        foreach (var text in new[] { good.IdToken!, good.Nonce!, good.NonceId! })
            for (var at = 0; at < text.Length; at++)
            {
                // Puts an x in the place, or a y where an x already stands, so the text differs in
                // each try. The three parts are told apart by their value, and the two that are
                // not being changed stay as in the good sign-in.
                var changed = text[..at] + (text[at] == 'x' ? 'y' : 'x') + text[(at + 1)..];
                tries.Add(new SignInRequest
                {
                    IdToken = text == good.IdToken ? changed : good.IdToken, Nonce = text == good.Nonce ? changed : good.Nonce, NonceId = text == good.NonceId ? changed : good.NonceId,
                });
            }
        // Guards against loops that ran over nearly nothing: 14 tries are listed by hand, so at
        // least 187 must come from single changed signs.
        Assert.True(tries.Count > 200);
        foreach (var signIn in tries)
            foreach (var way in new[] { ways.Check, ways.Move })
                Assert.Equal(StatusCode.STATUS_INVALID_EXEC_TRANSFER, await thief.StatusAsync(way, body: signIn));
        // Keeps the right account id and the right end of the code and counts through the first
        // four signs, from 0000 to 0199. The seventh round, for instance, sends 0006 and the rest
        // of the true code.
        for (var at = 0; at < 200; at++)
            Assert.Equal(StatusCode.STATUS_INVALID_ACCOUNT, await thief.StatusAsync(
                Endpoints.TransferWithPassword, body: new ExecuteDataTransferWithPasswordRequest { Id = pair.AccountId, Passcode = $"{at:D4}{pair.Code![4..]}" }));
        // What a provider signs opens nothing by itself.
        thief.Token = good.IdToken!;
        Assert.Equal(StatusCode.API_UNAUTHORIZED, await thief.StatusAsync(Endpoints.Login));
        // Cleared again, because the remaining calls have to come from a device without a
        // restaurant.
        thief.Token = "";

        Assert.Equal("", thief.Id);
        // The untouched sign-in still works after all the refusals, so a failed try does not use
        // up its nonce. It also proves that the tries failed for their one wrong point. This must
        // stay behind them, since success spends the sign-in.
        Assert.Equal(StatusCode.OK, await thief.StatusAsync(ways.Move, body: good));
        // Comes last, when every one of these secrets has been through the server, and looks for
        // them in plain text both in what it keeps and in its log.
        foreach (var secret in new[] { good.IdToken!, good.Nonce!, used.Nonce!, other.Nonce!, pair.Code!, owner.Token, owner.Session })
            Assert.False(server.Keeps(secret) || server.Log.Any(line => line.Contains(secret)));
    }

    /// <summary>
    /// Gives a complete proof for the account, bound to a nonce that the server made for this call.
    /// A page that answers with an error throws here, so a test never goes on with an error text as
    /// its token.
    /// </summary>
    static async Task<SignInRequest> SignInAsync(TestServer server, TestPlayer device, string provider, string account)
    {
        var nonce = await device.CallAsync<CreateNonceResponse>(Endpoints.TransferNonce);
        // The page is shown the nonce itself for Google, but for Apple its SHA-256 in lower-case
        // hex. The request returned below carries the plain nonce in both cases, so the server has
        // to do the same hashing to compare them.
        var shown = provider == "google" ? nonce.Nonce! : Convert.ToHexStringLower(System.Security.Cryptography.SHA256.HashData(Encoding.UTF8.GetBytes(nonce.Nonce!)));
        using var body = new StringContent(JsonSerializer.Serialize(new AccountProofRequest(provider, account, shown), ProtocolJson.Options));
        using var answer = await http.PostAsync(new Uri(server.Host.Address + Endpoints.SignInPagePath), body);
        return new SignInRequest { IdToken = await answer.EnsureSuccessStatusCode().Content.ReadAsStringAsync(), Nonce = nonce.Nonce, NonceId = nonce.NonceId };
    }

    /// <summary>
    /// Lets one test body run for either provider; any name other than google gets the Apple
    /// endpoints.
    /// </summary>
    sealed record Ways(Endpoint Check, Endpoint Link, Endpoint Move)
    {
        public static Ways Of(string provider) => provider == "google"
            ? new(Endpoints.CheckGoogle, Endpoints.LinkToGoogle, Endpoints.TransferWithGoogle)
            : new(Endpoints.CheckApple, Endpoints.LinkToApple, Endpoints.TransferWithApple);
    }
}
