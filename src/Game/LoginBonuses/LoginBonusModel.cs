using Hidamari.Client.Domain.LoginBonuses;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.DayBreak;
using Hidamari.Game.Restaurant.Screen;

namespace Hidamari.Game.LoginBonuses;

/// <summary>Leads from bonus to bonus and on into the restaurant.</summary>
public sealed class LoginBonusModel(
    LoginBonusScene.Input input, ISceneController sceneController, IDialogManager dialogManager, ILoginBonusRepository repository, IDayBreakRepository dayBreakRepository,
    ILoader loader)
{
    IReadOnlyList<LoginBonusData> waiting = input.LoginBonuses;
    bool isLeaving;

    /// <summary>The player has just left the card of another bonus.</summary>
    public bool ComesAfterAnother { get; } = input.LoginBonuses.Count > 0;

    /// <summary>None when the server had nothing to hand out after all.</summary>
    public LoginBonusData? CurrentLoginBonus => waiting.Count > 0 ? waiting[0] : null;

    public async Task PrepareAsync()
    {
        if (waiting.Count > 0) return;
        using (loader.ShowConnection()) waiting = await repository.RequestLoginBonusApiAsync();
    }

    /// <summary>A second tap meanwhile does nothing; after a failure the next one tries again.</summary>
    public async Task GoNextAsync()
    {
        if (isLeaving) return;
        isLeaving = true;
        try
        {
            if (waiting.Count > 1) sceneController.GoNext(SceneHistoryBehaviour.Clear, new LoginBonusScene.Input([.. waiting.Skip(1)]));
            // Another bonus may have begun meanwhile. Whoever got none must not be sent round in a circle.
            else if (await IsAnotherReceivableAsync() && CurrentLoginBonus != null) sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.LoginBonus);
            else sceneController.GoNext(SceneHistoryBehaviour.Clear, new MainScene.Input { IsCheckLeavingRevenue = true, IsDisplayPromotionDialog = true });
        }
        finally { isLeaving = false; }
    }

    async Task<bool> IsAnotherReceivableAsync()
    {
        using (loader.ShowConnection()) return await dayBreakRepository.IsLoginBonusReceivableAsync();
    }

    public async Task OnAndroidBackKeyAsync()
    {
        if (await dialogManager.AskAsync(SceneText.Common.GameExitTitle, SceneText.Common.GameExitBody,
            SceneText.Common.GameExitButton, no: SceneText.Common.GameStayButton)) sceneController.GoFirst();
    }
}
