/*
 * Gathers the pictures, rig, sounds and reward icons for the current bonus before LoginBonusView
 * shows it. PrepareAsync lets the model fetch the bonuses if none were passed in, queues the
 * loads, and waits for the asset manager. The results arrive through callbacks that set the
 * properties, so the view reads them after PrepareAsync has finished.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.LoginBonuses;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.LoginBonuses;

/// <summary>Has everything loaded that the screen of one bonus shows and plays.</summary>
public sealed class LoginBonusPresenter(LoginBonusModel model, IDialogManager dialogManager, IAssetManager assetManager)
{
    public LoginBonusModel Model => model;
    public Sprite? Background { get; private set; }
    public Sprite? Logo { get; private set; }
    public FrontRigTemplate? RigTemplate { get; private set; }
    public CueSoundData? LoginBonusVoice { get; private set; }
    public CueSoundData? RewardSe { get; private set; }
    public CueSoundData? StampSe { get; private set; }

    /// <summary>The first reward of each day, in order.</summary>
    public ItemIconPresenter[] RewardItemPresenters { get; private set; } = [];

    public async Task PrepareAsync()
    {
        await model.PrepareAsync();
        // Without a bonus the properties stay null and the rewards empty; the view checks for the
        // missing bonus itself.
        if (model.CurrentLoginBonus is not { } bonus) return;
        // Needs at least one reward per sheet. The order matters, as the view and the card find
        // today's entry at ElapsedDay - 1.
        RewardItemPresenters = [.. bonus.SheetsAll.Values.Select(sheet => new ItemIconPresenter(new(sheet.Rewards[0].Item, dialogManager), assetManager))];
        // Queued before WaitAsync, so that the one wait covers the icons too.
        foreach (var reward in RewardItemPresenters) reward.Prepare();
        Load(bonus.LogoId, bonus.TodaySheet);
        await assetManager.WaitAsync();
    }

    void Load(int logoId, LoginBonusSheet today)
    {
        assetManager.LoadPicture(AssetPath.LoginBonus.GetBackgroundPath(today.BackgroundId), sprite => Background = sprite);
        assetManager.LoadPicture(AssetPath.LoginBonus.GetLogoPath(logoId), sprite => Logo = sprite);
        assetManager.Load<FrontRigTemplate>(AssetPath.Rig.GetFrontRigPath(today.RigResourceId), template => RigTemplate = template);
        assetManager.LoadVoice(today.VoiceCueSheetName, today.VoiceCueName, sound => LoginBonusVoice = sound);
        assetManager.LoadSe(Se.LoginBonus.CueSheetName, Se.LoginBonus.RewardCueName, sound => RewardSe = sound);
        assetManager.LoadSe(Se.LoginBonus.CueSheetName, Se.LoginBonus.StampCueName, sound => StampSe = sound);
    }
}
