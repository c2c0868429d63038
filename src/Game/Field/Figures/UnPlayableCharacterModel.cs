using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Restaurant;

namespace Hidamari.Game.Field.Figures;

/// <summary>A guest, or the cat who washes up. Its figure has the number of the character and is loaded with the field.</summary>
public sealed class UnPlayableCharacterModel(int characterId, string name, ContentSize contentSize, IAssetManager assetManager)
    : CharacterModel(contentSize, assetManager)
{
    public override int GetCharacterId => characterId;
    public override int GetDefaultCostumeId => characterId;
    public override string GetName => name;

    public override void Prepare() => throw new NotSupportedException("A guest has nothing of its own to load.");
}
