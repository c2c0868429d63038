/*
 * Prepares the costumes for the list and offers those of the active tab. PrepareAsync fetches the
 * effect sum from the server, filters the costumes and groups their icons by cat. After that
 * CurrentCostumes turns each tab index into a cat and its sorted icons, with no further request.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Costumes;
using Hidamari.Client.Server.Requests;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Helps;
using Hidamari.Game.Items.Icons;
using Hidamari.Protocol;

namespace Hidamari.Game.Costumes.List;

/// <summary>The clothes of each cat, without those that it came with.</summary>
public sealed class CostumeListModel(
    IRequestRunnerManager requestRunnerManager, CharacterFactory characterFactory, CostumeFactory costumeFactory, GameSettingFactory gameSettingFactory, AppDateTime dateTime,
    IAssetManager assetManager, IDialogManager dialogManager, ISceneController sceneController)
{
    /// <summary>
    /// Null until PrepareAsync has run, so CurrentCostumes must not be subscribed to before. A cat
    /// without an entry yields an empty sequence, not an exception.
    /// </summary>
    ILookup<int, CostumeItemIconPresenter> icons = null!;

    public int CostumeEffectValueSum { get; private set; }
    /// <summary>
    /// The tab index is used as an index into this list, so the number of tabs must match its
    /// count.
    /// </summary>
    public IReadOnlyList<PlayableCharacter> Cats { get; } = characterFactory.GetPlayableCharacters();
    public TabListModel TabListModel { get; } = new(characterFactory.GetPlayableCharacters().Length);

    /// <summary>The clothes of the chosen cat: owned ones first, then the strongest.</summary>
    public Observable<CostumeItemIconPresenter[]> CurrentCostumes => TabListModel.ActiveTabIndex.Select(tab => icons[Cats[tab].PlayableCharacterId]
        .OrderByDescending(icon => icon.Costume.Qty).ThenByDescending(icon => icon.Costume.EffectValue).ThenByDescending(icon => icon.Costume.CostumeId).ToArray());

    public async Task PrepareAsync()
    {
        // The sum is the server's; it is not added up from the icons below.
        CostumeEffectValueSum = (await requestRunnerManager.GetAsync<CostumeResponse>(Endpoints.Costume)).CostumeEffectValueSum;
        var everyday = Cats.Select(cat => cat.DefaultCostume.CostumeId).ToHashSet();
        // ToLookup runs the query here and now: the viewing period is checked once, and the same
        // icons serve every change of tab.
        icons = costumeFactory.GetAllCostume()
            .Where(costume => !everyday.Contains(costume.CostumeId) && DateTimeUtility.IsWithIn(dateTime.Now, costume.ViewStartAt, costume.ViewEndAt))
            .Select(costume => new CostumeItemIconPresenter(new(costume, dialogManager), assetManager)).ToLookup(icon => icon.Costume.PlayableCharacterId);
        // Tabs change at once.
        foreach (var cat in Cats)
            foreach (var icon in icons[cat.PlayableCharacterId]) icon.Prepare();
    }

    public void GoToHelp() => sceneController.GoNext(
        SceneHistoryBehaviour.Keep, new HelpScene.Input(gameSettingFactory.GetInt(GameSettingConstant.COSTUME_LIST_HELP_ID, 0)));

    public void OnBackButton() => sceneController.BackOr(SceneName.Menu);
}
