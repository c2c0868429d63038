/*
 * Lets a payment be heard and seen at the till. Prepare comes first: it requests the sound, fills
 * the settings of both emitters and places one renderer for the two in the area. PlayEffect then
 * emits into these same emitters, so it can be called again for every payment.
 */
using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Restaurant.Service.Kitchen;

namespace Hidamari.Game.Restaurant.Service.Till;

/// <summary>Lets the till ring and coins jump out of it.</summary>
public sealed class CashierPaymentEffectController(ISoundPlayer soundPlayer, IAssetManager assetManager, ServicePlaces places)
{
    /// <summary>From the cat at the till to the till.</summary>
    static readonly Vector2 till = new(-1, 1.6f);

    readonly ParticleEmitter coins = new(new()), sparks = new(new());
    CueSoundData? payment;

    public void Prepare(SceneObject area)
    {
        // The sound arrives through the callback, so payment can still be null when PlayEffect
        // runs; the coins then fly without it.
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.PaymentCueName, sound => payment = sound);
        coins.Settings = new()
        {
            Sprites = Of(Sprites.Coin), Direction = new(62, 118), Speed = new(5, 8), Gravity = new(0, -15), Life = new(.75f, .95f), Size = new(.9f, 1.15f), Spin = new(-200, 200),
            SizeOverLife = new((0, .4f), (.15f, 1.1f), (.3f, 1), (.85f, 1), (1, 0)),
        };
        sparks.Settings = new()
        {
            Sprites = Of(Sprites.Sparkle), Speed = new(2.5f, 5), Drag = 3, Life = new(.4f, .7f), Size = new(.5f, 1), Spin = new(-160, 160), Colors = Color.Hex("#ffd98a"),
            SizeOverLife = new((0, .4f), (.2f, 1), (1, 0)),
        };
        var effect = new SceneObject("Payment") { new ParticleRenderer(sparks, coins) { Order = int.MaxValue } };
        // Measured from the clerk's place, so the effect moves along if the plan puts the cashier
        // elsewhere.
        effect.Transform.LocalPosition = new(places.Cashier.ClerkCashier.Place + till, 0);
        effect.Place(area);
    }

    /// <summary>
    /// A missing picture gives an empty array, not an array with null in it.
    /// </summary>
    static Sprite[] Of(string name) => World.Current.Content.Sprite(name) is { } sprite ? [sprite] : [];

    public void PlayEffect()
    {
        coins.Emit(5);
        sparks.Emit(8);
        if (payment != null) soundPlayer.Play(payment);
    }
}
