/*
 * Holds the input of CostumeTopScene: the cat, or null if none is set.
 */
using Hidamari.Client.Domain.Characters;

namespace Hidamari.Game.Costumes;

/// <summary>Shows what a cat wears.</summary>
public sealed partial class CostumeTopScene
{
    public sealed class Input
    {
        public PlayableCharacter? PlayableCharacter { get; set; }
    }
}
