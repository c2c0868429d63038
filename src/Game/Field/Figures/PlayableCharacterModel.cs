using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Presentation.Rigs;

namespace Hidamari.Game.Field.Figures;

/// <summary>One of the player's cats. By day it wears what the player chose, at night it is itself.</summary>
/// <param name="isOverrideCostume">The caller says what is worn, day and night; 0 is the cat's own look.</param>
public sealed class PlayableCharacterModel(
    PlayableCharacter playableCharacter, ContentSize contentSize, IReadonlyTimeCycle dayNightScheduler, IAssetManager assetManager,
    bool isOverrideCostume = false, int overrideCostume = 0) : CharacterModel(contentSize, assetManager)
{
    readonly Subject<Unit> onTouch = new();

    public override int GetCharacterId => playableCharacter.PlayableCharacterId;
    public override int GetDefaultCostumeId => playableCharacter.DefaultCostume.ItemId;
    public override string GetName => playableCharacter.Name;

    public PlayableCharacter PlayableCharacter => playableCharacter;
    public TimeCycle CurrentTimeCycle => dayNightScheduler.CurrentTimeCycle;
    public bool HasUserSetCostume => playableCharacter.WearCostume != null;
    public bool HasOverrideCostume => isOverrideCostume && overrideCostume > 0;

    public MainRigTemplate? DefaultCostumeTemplate { get; private set; }

    /// <summary>None for a cat that wears nothing special.</summary>
    public MainRigTemplate? UserSetCostumeTemplate { get; private set; }

    /// <summary>When the player last touched it with success.</summary>
    public DateTime LatestTouchTime { get; set; }
    public Observable<Unit> OnTouch => onTouch;

    public override void Prepare()
    {
        base.Prepare();
        AssetManager.Load<MainRigTemplate>(AssetPath.Rig.GetMainPath(GetDefaultCostumeId), template => DefaultCostumeTemplate = template);
        var worn = HasOverrideCostume ? overrideCostume : playableCharacter.WearCostume?.ItemId;
        if (worn is { } costume) AssetManager.Load<MainRigTemplate>(AssetPath.Rig.GetMainPath(costume), template => UserSetCostumeTemplate = template);
    }

    public bool IsDefaultCostume(TimeCycle timeCycle) => isOverrideCostume ? overrideCostume < 1 : timeCycle != TimeCycle.Day || !HasUserSetCostume;

    /// <summary>Nobody works at night.</summary>
    public bool IsBare(TimeCycle timeCycle) => !isOverrideCostume && timeCycle == TimeCycle.Night;

    public void OnTouchCharacter() => onTouch.OnNext(Unit.Default);
}
