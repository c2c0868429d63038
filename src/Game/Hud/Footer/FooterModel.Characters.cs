/*
 * Handles the presses in the characters' panel, which PrepareAsync connects to these methods.
 * Following a cat only publishes its id; the others build the input of a screen and hand it to
 * NextScene, which closes the panel and goes there. Brushing first finds out from the server which
 * right the player has, and may ask the player up to two questions on the way.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Game.Brushing;
using Hidamari.Game.Brushing.Limit;
using Hidamari.Game.Characters;
using Hidamari.Game.Costumes.Top;

namespace Hidamari.Game.Hud.Footer;

/// <summary>What the buttons of the characters' panel do. They leave without asking the screen.</summary>
public sealed partial class FooterModel
{
    public void OnClickCharacterFollow(int playableCharacterId) => onSelectFollowCharacter.OnNext(playableCharacterId);

    public Task GoCharacterInfoScene(CharacterInfoPanelItemData item) => GoCharacterInfoScene(item, CharacterInfoTabType.CharacterInfo);
    public Task GoVoiceListScene(CharacterInfoPanelItemData item) => GoCharacterInfoScene(item, CharacterInfoTabType.VoiceList);

    Task GoCharacterInfoScene(CharacterInfoPanelItemData item, CharacterInfoTabType tab) => NextScene(new CharacterInfoScene.Input
    {
        CharacterId = item.CharacterId, CharacterIdType = item.CharacterIdType, InfoType = item.CharacterInfoType, FirstTabView = tab,
    });

    public Task GoCostumeTopScene(PlayableCharacter cat) => NextScene(new CostumeTopScene.Input { PlayableCharacter = cat });

    /// <summary>The day's free brushing first, then one for an advert watched before, else the player chooses.</summary>
    public async Task OnClickCharacterBrushButton(CharacterInfoPanelItemData item)
    {
        // The item must carry a cat and its friendship; both are used without a check.
        var cat = item.PlayableCharacter!;
        // Asked before the server is, so a no costs no request.
        if (repository.IsFriendshipLevelMax(item.Friendship!.Lv) && !await OnFriendshipLevelConfirmAsync(cat.Name)) return;
        BrushingRightInfo right;
        // The connection sign is gone again before a dialog can open.
        using (loader.ShowConnection()) right = await repository.RequestBrushingRightAsync();
        if (right.IsAvailableDaily) await Brush(ConsumeType.Daily);
        else if (right.IsAvailableAdViewed) await Brush(ConsumeType.Ad);
        else
        {
            // Reached only when neither the daily nor the advert right is left. The dialog gets
            // the rights to show, and anything but a positive answer ends here without a change of
            // screen.
            var choice = await dialogManager.ShowAsync(new BrushingLimitConfirmDialog.Input(item, right));
            if (!choice.IsPositive) return;
            if (choice.ConsumeType == ConsumeType.Ad)
            {
                // The advert is reported before the screen changes. If the request fails, the
                // brushing does not begin.
                using (loader.ShowConnection()) await repository.RequestAdViewAsync("brushing", cat.PlayableCharacterId);
            }
            // The ticket id comes from the player's choice; the two ways without a dialog pass 0.
            await Brush(choice.ConsumeType, choice.TicketId);
        }

        Task Brush(ConsumeType consumeType, int ticketId = 0) => NextScene(new BrushingSelectScene.Input
        {
            PlayableCharacterId = cat.PlayableCharacterId, ConsumeType = consumeType, TicketId = ticketId,
        });
    }

    /// <summary>Brushing earns no more friendship then.</summary>
    Task<bool> OnFriendshipLevelConfirmAsync(string name) => dialogManager.AskAsync(SceneText.Common.Confirm, SceneText.BrushingIntimacyLimit.IntimacyLimitBody.ToText(name));
}
