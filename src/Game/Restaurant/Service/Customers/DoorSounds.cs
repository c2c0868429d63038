using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Restaurant.Service.Customers;

/// <summary>The sliding door, which tells that somebody comes or goes. A party moves it once.</summary>
public sealed class DoorSounds(ISoundPlayer soundPlayer, IAssetManager assetManager)
{
    CueSoundData? opening, closing;

    public void Prepare()
    {
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.SlidingDoorCueName, sound => opening = sound);
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.SlidingDoorCloseCueName, sound => closing = sound);
    }

    public void Open() => Play(opening);
    public void Close() => Play(closing);

    void Play(CueSoundData? sound)
    {
        if (sound != null) soundPlayer.Play(sound);
    }
}
