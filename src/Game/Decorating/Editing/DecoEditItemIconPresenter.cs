using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Decorating.Editing;

public sealed class DecoEditItemIconPresenter(DecoEditItemIconModel model, IAssetManager assetManager)
{
    public DecoEditItemIconModel Model => model;
    public DecorationItemIconPresenter DecorationItemIconPresenter { get; } = new(model.DecorationItemIconModel, assetManager);
    public CueSoundData? InstallationSe { get; private set; }
    public CueSoundData? RemovalSe { get; private set; }

    public void Prepare()
    {
        DecorationItemIconPresenter.Prepare();
        assetManager.LoadSe(Se.Deco.CueSheetName, Se.Deco.InstallationCueName, sound => InstallationSe = sound);
        assetManager.LoadSe(Se.Deco.CueSheetName, Se.Deco.RemovalCueName, sound => RemovalSe = sound);
    }
}
