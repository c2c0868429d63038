/*
 * Plays the till's payment sound: Prepare queues the cue for loading, and PlayEffect plays it once
 * it has arrived.
 */
using Hidamari.Game.Assets.Sevrane;
using Hidamari.Game.Presentation.Sounds;
using Hidamari.Game.Restaurant.Hall;

namespace Hidamari.Game.Restaurant.Sales;

/// <summary>Lets the till ring and coins fly.</summary>
public sealed class CashierPaymentEffectController(ISoundPlayer soundPlayer, IAssetManager assetManager)
{
    /// <summary>
    /// Null until the load calls back; a payment before that passes in silence.
    /// </summary>
    CueSoundData? payment;

    public void Prepare() => assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.PaymentCueName, sound => payment = sound);

    public void PlayEffect(MainAreaCashier cashier)
    {
        if (payment != null) soundPlayer.Play(payment);
    }
}
