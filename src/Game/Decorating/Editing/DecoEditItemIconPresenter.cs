/*
 * Turns what happens to one icon model into sounds and prepares the presenter of the icon inside
 * it. Prepare asks for the two cues and then subscribes to the model, and Dispose ends those
 * subscriptions. The choice of sound rests on previousState, which follows the model one step
 * behind.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Decorating.Editing;

/// <summary>Also plays the sounds of putting and taking away: the icon may lie out of view meanwhile.</summary>
public sealed class DecoEditItemIconPresenter(DecoEditItemIconModel model, IAssetManager assetManager, ISoundPlayer soundPlayer) : IDisposable
{
    readonly CompositeDisposable subscriptions = [];

    /// <summary>Decides which sound a selection has.</summary>
    DecoEditItemState previousState;

    public DecoEditItemIconModel Model => model;
    public DecorationItemIconPresenter DecorationItemIconPresenter { get; } = new(model.DecorationItemIconModel, assetManager);
    public CueSoundData? InstallationSe { get; private set; }
    public CueSoundData? RemovalSe { get; private set; }

    public void Prepare()
    {
        DecorationItemIconPresenter.Prepare();
        assetManager.LoadSe(Se.Deco.CueSheetName, Se.Deco.InstallationCueName, sound => InstallationSe = sound);
        assetManager.LoadSe(Se.Deco.CueSheetName, Se.Deco.RemovalCueName, sound => RemovalSe = sound);
        // Subscribing delivers the present state at once, so a piece that already stands starts as
        // Placed and selecting it gives the button sound, not that of putting down.
        model.State.Where(state => state is DecoEditItemState.Placed or DecoEditItemState.PlacedSelect).Subscribe(_ => previousState = DecoEditItemState.Placed).AddTo(subscriptions);
        model.OnState.Subscribe(PlaySound).AddTo(subscriptions);
        model.OnLongTapAsObservable.Subscribe(_ => PlayButtonSe()).AddTo(subscriptions);
    }

    void PlaySound(DecoEditItemState happening)
    {
        // The model reports before it changes its state, so previousState still tells what the
        // piece was: Default gives the installation sound, Placed or Selected the button sound.
        if (happening == DecoEditItemState.Remove) Play(RemovalSe);
        else if (previousState == DecoEditItemState.Default) Play(InstallationSe?.SetUniqueKeyId());
        else PlayButtonSe();
        previousState = happening == DecoEditItemState.Remove ? DecoEditItemState.Default : DecoEditItemState.Selected;
    }

    void PlayButtonSe() => Play(Se.Common.BuiltinOkButton.SetUniqueKeyId());

    void Play(CueSoundData? sound)
    {
        // A cue is null until its load has called back; until then the event passes in silence.
        if (sound != null) soundPlayer.Play(sound);
    }

    public void Dispose() => subscriptions.Dispose();
}
