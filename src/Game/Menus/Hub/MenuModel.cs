/*
 * Turns taps on the menu into changes of scene and tells the view which badges to show. Most
 * handlers go through Open, which keeps the history so that the player can come back here; going
 * to the title or out to the field clears it instead. The phrase button alone stays on the menu
 * and works through dialogs. The badge properties are worked out anew at each read and announce no
 * change, so the view has to ask again.
 */
using Hidamari.Client.Domain.News;
using Hidamari.Client.Domain.Users;
using Hidamari.Game.Account.DataTransfer;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Phrases;
using Hidamari.Game.Shops.Exchange;

namespace Hidamari.Game.Menus.Hub;

public sealed class MenuModel(ISceneController sceneController, IDialogManager dialogManager, UserData userData, NoticeReadLocalSaveData readNotices)
{
    public bool IsShowNoticeBadge => readNotices.HasUnread(userData);
    public bool IsShowPresentBadge => userData.IsReceivePresent.CurrentValue;

    public void OnNoticeButton() => Open(SceneName.Notice);
    public void OnPresentButton() => Open(SceneName.Present);
    public void OnShopButton() => Open(new ShopScene.Input(EventId: 0, ShopId: 0));
    public void OnItemListButton() => Open(SceneName.ItemBelongings);
    public void OnDecoListButton() => Open(SceneName.DecorationList);
    public void OnArchiveButton() => Open(SceneName.Archive);
    public void OnProfileButton() => Open(SceneName.Profile);
    public void OnRankingButton() => Open(SceneName.RegularRanking);
    public void OnCostumeList() => Open(SceneName.CostumeList);
    public void OnHelpButton() => Open(SceneName.Help);
    public void OnSettingButton() => Open(SceneName.Setting);
    public void OnLinkInsButton() => Open(new DataTransferScene.Input { IsBackButtonVisible = false, EnableTimeCycleObserve = true });
    public void OnTitleButton() => sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.Title);

    /// <summary>The menu is the first page, so it leads out, wherever the player came from.</summary>
    public void OnBack() => sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);

    /// <summary>
    /// A click handler can't be awaited, so the dialogs run on by themselves.
    /// </summary>
    public void OnPhraseButton() => AskForWordAsync().Forget();

    async Task AskForWordAsync()
    {
        var answer = await dialogManager.ShowAsync(new WatchwordDialog.Input());
        // A null answer, a failed one and a success without items all end here quietly; only a
        // success with at least one item opens the second dialog.
        if (answer is { IsSuccess: true, ReceiveItems.Count: > 0 }) await dialogManager.ShowAsync(new ItemsReceivedDialog.Input([.. answer.ReceiveItems]));
    }

    void Open(string scene) => sceneController.GoNext(SceneHistoryBehaviour.Keep, scene);

    /// <summary>
    /// For scenes that need parameters, such as the shop; those known by name alone take the other
    /// overload.
    /// </summary>
    void Open(ISceneInput input) => sceneController.GoNext(SceneHistoryBehaviour.Keep, input);
}
