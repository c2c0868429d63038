/*
 * Shows the information screen of a cat or a guest, on the page of facts or on that of voices. All
 * of them rest on CareExhibit for the player's data; the friendship of 4 in the first replaces its
 * usual 7. The listening ones then play two voices, the second 0.4 seconds after the first.
 */
using Hidamari.Client.Domain.Characters;
using Hidamari.Game.Characters;
using Hidamari.Masters.Codes;

namespace Hidamari.Desktop.Gallery;

/// <summary>A cat that keeps its last secrets yet.</summary>
sealed class CharacterExhibit() : CareExhibit("character", SceneName.CharacterInfo, cat => new CharacterInfoScene.Input { CharacterId = cat.PlayableCharacterId }, friendship: 4);

/// <summary>Somebody listens to one line, and to another before the first is over.</summary>
abstract class ListeningExhibit(string name, CharacterInfoScene.Input character) : CareExhibit(name, SceneName.CharacterInfo, _ => character)
{
    protected override async Task UseAsync(GameHost host)
    {
        // Needs at least two voices in the list, since the first and second are played.
        var voices = host.World.Scenes.Find<CharacterInfoView>()!.Voices.Items;
        await Wait.Seconds(.8);
        voices[0].Play();
        await Wait.Seconds(.4);
        voices[1].Play();
    }
}

sealed class VoicesExhibit() : ListeningExhibit("character-voices", new() { CharacterId = 1, FirstTabView = CharacterInfoTabType.VoiceList });

sealed class GuestExhibit() : CareExhibit("character-guest", SceneName.CharacterInfo, _ => Lynx())
{
    /// <summary>
    /// Static, so that the exhibit of the guest's voices can call it for its base constructor and
    /// change nothing but the tab.
    /// </summary>
    public static CharacterInfoScene.Input Lynx(CharacterInfoTabType tab = CharacterInfoTabType.CharacterInfo) => new()
    {
        CharacterId = 900000013, CharacterIdType = CharacterIdType.Unplayable, InfoType = CharacterInfoType.UnPlayableCharactor, FirstTabView = tab,
    };
}

sealed class GuestVoicesExhibit() : ListeningExhibit("character-guest-voices", GuestExhibit.Lynx(CharacterInfoTabType.VoiceList));
