/*
 * Carries what a caller chooses about the character scene: the character, its kind and the first
 * tab, with InfoType Normal unless set.
 */
using Hidamari.Client.Domain.Characters;

namespace Hidamari.Game.Characters;

/// <summary>Tells about one character and plays its voices.</summary>
public sealed partial class CharacterInfoScene
{
    public sealed class Input
    {
        public int CharacterId { get; set; }
        public CharacterIdType CharacterIdType { get; set; }
        public CharacterInfoType InfoType { get; set; } = CharacterInfoType.Normal;
        public CharacterInfoTabType FirstTabView { get; set; }
    }
}
