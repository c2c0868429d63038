/*
 * Plays the linking of a restaurant to a phone account through the real dialogs, once as Android
 * and once as iOS. Choose opens the dialog and presses a button in it; Read picks an account or an
 * outcome, waits for the message and closes it. One game serves two devices in turn, and the user
 * id shows whose restaurant is open.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Account;

/// <summary>What a player does with the accounts of his phone.</summary>
[Trait("speed", "slow")]
public sealed class PhoneWalks : IDisposable
{
    const string Mikan = "mikan@example.com", Momo = "momo@example.com";

    PlayedGame game = null!;

    public void Dispose()
    {
        game.Dispose();
        // The platform is static and would otherwise stay set for tests that follow.
        PlatformUtility.ActsAs = null;
    }

    [Theory]
    [InlineData(PlatformType.Android)]
    [InlineData(PlatformType.Ios)]
    public void An_account_takes_the_restaurant_to_another_phone(PlatformType phone)
    {
        // Has to be set before the game is made, so that it starts as this phone.
        PlatformUtility.ActsAs = phone;
        game = new();
        game.Enter();
        var owner = User;
        game.Click("fotter@menu_button");
        game.Click("menu@link_ins");
        // Taking the paths also empties them, so a later check sees only what was asked since.
        game.TakePaths();

        Choose("account_linkage_execute_button");
        Read("data_transfer_cancel_body", then: () => game.Click("Window/RoundButton"));
        if (phone == PlatformType.Android)
        {
            Choose("account_linkage_execute_button");
            Read("google_play_service_unavaiable_body", then: () => game.Click("desktop_accounts@no_service"));
        }
        Choose("account_linkage_execute_button");
        Read("google_apple_sign_in_error_body", then: () => game.Click("desktop_accounts@error"));
        Choose("data_transfer_execute_button");
        // Nobody has linked this account yet, so there is no restaurant to fetch.
        Read("data_transfer_failed_body", then: () => game.Click(Mikan));
        Assert.False(game.Player.Sees("data_transfer@account_linkage_enabled"));
        game.TakePaths();

        Choose("account_linkage_execute_button");
        Read("account_linkage_completed_body", then: () => game.Click(Mikan));
        Assert.True(game.Player.Sees("data_transfer@account_linkage_enabled"));
        var provider = phone == PlatformType.Android ? "google" : "apple";
        // The earlier failures left no trace here: linking asks for a nonce, a check and then the
        // link itself, in this order.
        Assert.Equal(["/transfer/nonce", $"/transfer/{provider}/check", $"/transfer/{provider}"], game.TakePaths());

        // Somebody else on another phone finds that diner, and goes there in the end.
        game.TakeDevice("another");
        game.Enter();
        Assert.NotEqual(owner, User);
        game.Click("fotter@menu_button");
        game.Click("menu@link_ins");
        Choose("account_linkage_execute_button");
        // This account already belongs to the first diner, so no link is made; the offer to go
        // there is turned down for now.
        game.Click(Mikan);
        game.Click("Window/RoundButton");
        Choose("account_linkage_execute_button");
        Read("account_linkage_completed_body", then: () => game.Click(Momo));
        // The second account is let go before the first one is tried again.
        Choose("account_linkage_cancel_button");
        Read("account_linkage_cancellation_completed_body");
        Choose("account_linkage_execute_button");
        game.Click(Mikan);
        Read("data_transfer_completed_body", then: () => game.Click("data_transfer_dialog@data_transfer_execute_button"));
        game.Enter();
        Assert.Equal(owner, User);

        // The old phone hears of it and is still at home.
        game.TakeDevice("device");
        game.ReachTitle();
        game.Click("Start");
        game.Click("Title Screen");
        game.Enter();
        Assert.Equal(owner, User);
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Asks the running game each time, so the id must be kept in a local before the device
    /// changes. Needs a game that has been entered.
    /// </summary>
    string User => game.Get<UserData>().User!.Id;

    void Choose(string button)
    {
        game.Click("data_transfer@account_linkage/data_transfer@open");
        game.Click($"data_transfer_dialog@{button}");
    }

    /// <summary>Waits for a message and closes it.</summary>
    void Read(string text, Action? then = null)
    {
        then?.Invoke();
        // Only the first line is looked for, as the message may have several.
        var words = new SceneTextId($"data_transfer_dialog@{text}").ToText().Split('\n')[0];
        game.Until(() => game.Player.Sees(words), $"told: {words}");
        game.Click(SceneText.Common.CloseButton.ToText());
        // Waits until the message is gone, so that the next click does not meet it.
        game.Until(() => !game.Player.Sees(words), $"closed: {words}");
    }
}
