using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Decorating;

namespace Hidamari.Game.Reveals;

/// <summary>Loads what a card shows and sounds like. Initialise it, then await the asset manager.</summary>
public sealed class GachaPerformanceAnimatorPresenter(GachaPerformanceAnimatorModel model, IAssetManager assetManager)
{
    /// <summary>By stars, from one to three.</summary>
    readonly CueSoundData?[] decoSounds = new CueSoundData?[3], ticketSounds = new CueSoundData?[3];

    public DropDecoration DropDecoration => model.DropDecoration;
    public Rarity Rarity => model.Decoration.Rarity;
    public string Name => model.Decoration.Name;
    public string Description => model.ConvertedTicket is { } ticket ? SceneText.Decoration.BecameTicket.ToText(ticket.Name) : model.Decoration.Description;

    /// <summary>What the first copy brings.</summary>
    public int FirstEffectValue => model.Decoration.EffectMin;

    /// <summary>Counts from the first copy, so that it is one more than the last limit break.</summary>
    public int MaxBreakLimit => model.Decoration.MaxBreakLimitCount;
    public string IconBackgroundSpriteName => model.IconBackgroundSpriteName;
    public bool IsConvertedToTicket => DropDecoration.IsConvertedToTicket;

    public Sprite? IconSprite { get; private set; }
    public Sprite? DecoTicketSprite { get; private set; }
    public CueSoundData? DisappearSoundData { get; private set; }
    public CueSoundData? NewSoundData { get; private set; }
    public CueSoundData? CatMeowingSoundData { get; private set; }
    public CueSoundData? DecoMixSoundData { get; private set; }

    /// <summary>The fanfare of the rarity, for a decoration or for the ticket that it became.</summary>
    public CueSoundData? RaritySoundData => (IsConvertedToTicket ? ticketSounds : decoSounds)[(int)Rarity - 1];

    public void Initialize()
    {
        assetManager.Load<Sprite>(model.IconSpritePath, sprite => IconSprite = sprite);
        if (model.TicketIconSpritePath is { } path) assetManager.Load<Sprite>(path, sprite => DecoTicketSprite = sprite);
        Load(Se.Gacha.ItemGet1StarCueName, sound => decoSounds[0] = sound);
        Load(Se.Gacha.ItemGet2StarCueName, sound => decoSounds[1] = sound);
        Load(Se.Gacha.ItemGet3StarCueName, sound => decoSounds[2] = sound);
        Load(Se.Gacha.DecoTicket1StarCueName, sound => ticketSounds[0] = sound);
        Load(Se.Gacha.DecoTicket2StarCueName, sound => ticketSounds[1] = sound);
        Load(Se.Gacha.DecoTicket3StarCueName, sound => ticketSounds[2] = sound);
        Load(Se.Gacha.DisappearCueName, sound => DisappearSoundData = sound);
        Load(Se.Gacha.NewCueName, sound => NewSoundData = sound);
        Load(Se.Gacha.CatMeowingCueName, sound => CatMeowingSoundData = sound);
        Load(Se.Gacha.DecorationMixCueName, sound => DecoMixSoundData = sound);
    }

    void Load(string cueName, Action<CueSoundData> onLoaded) => assetManager.LoadSe(Se.Gacha.CueSheetName, cueName, onLoaded);
}
