/*
 * Checks the two halves of paying coins into the header's purse: HeaderModel can hold its figures
 * still, and HeaderParticleAttractor tells when its flying coins are through. The first test feeds
 * server answers in through a TestDiner and reads the figures. The second steps a World by hand
 * and counts how often the end is told.
 */
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Items;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Tests.Domain;
using Hidamari.Protocol;

namespace Hidamari.Game.Tests.Ui;

public sealed class HeaderTests
{
    [Fact]
    public async Task The_purse_stands_still_while_a_screen_holds_it_and_then_catches_up()
    {
        using var diner = new TestDiner();
        var header = new HeaderModel(new Journey(), diner.User, new HeaderRepository(diner.Get<GameSettingFactory>()));
        await header.PrepareAsync();
        void Own(decimal coins, decimal gems) => diner.Answer(new ApiUserData
        {
            UserCurrency = [new() { CurrencyId = ItemConstants.COIN_ID, Value = coins }, new() { CurrencyId = ItemConstants.FREE_GEM_ID, Value = gems }],
        });
        Own(500, 3);
        // While this is off, the 900 and 7 must not show. Switching it on again must bring them at
        // once, without another answer from the server.
        header.SetEnableAutoRefrectUserData(false);
        Own(900, 7);
        Assert.Equal((500m, 3u), (header.Coin.CurrentValue, header.Gem.CurrentValue));
        header.SetEnableAutoRefrectUserData(true);
        Assert.Equal((900m, 7u), (header.Coin.CurrentValue, header.Gem.CurrentValue));
    }

    /// <summary>The purse would stay held for ever.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Flying_coins_always_tell_their_end_once(bool isHidden)
    {
        using var world = new World();
        // Three particles start at 0 and two at .2, so the last ones live until .2 + .5 = .7, well
        // past the Duration of .3. The end may be told only after that.
        var emitter = new ParticleEmitter(new() { Bursts = [new(0, 3), new(.2f, 2)], Duration = .3f, Life = .5f });
        var purse = new SceneObject("Purse", Place.Center(100, 100));
        var coins = new HeaderParticleAttractor(emitter, (RectTransform)purse.Transform);
        var flight = new SceneObject("Flight", Place.Center(0, 0)) { coins, new ParticleGraphic(emitter) };
        new SceneObject("Canvas", new RectTransform()) { purse, flight }.Place(null);
        var ends = 0;
        coins.Play(() => ends++);
        for (var i = 0; i < 20; i++) world.Step();
        Assert.Equal(0, ends);
        // A hidden flight must still tell its end, and the count of 1 also rules out telling it
        // twice.
        if (isHidden) flight.Active = false;
        for (var i = 0; i < 60; i++) world.Step();
        Assert.Equal(1, ends);
    }
}
