/*
 * Keeps three small facts about a new player on this device, each in a record of its own under its
 * own key. Reads go through Data and writes through Change, both from the shared base class. A
 * field that was never set holds its default, false or 0, which counts as not done yet.
 */
using Hidamari.Client.Core.LocalSaveData;

namespace Hidamari.Client.Domain.Tutorials;

/// <summary>Whether the first choice of a language is done.</summary>
public sealed class TitleLocalSaveData() : LocalSaveData<TitleLocalSaveData.JsonData>("TitleLocalSaveData")
{
    public sealed class JsonData
    {
        public bool HasLanguageSelectionFinished;
    }

    public bool GetHasLanguageSelectionFinished() => Data.HasLanguageSelectionFinished;
    public void SetHasLanguageSelectionFinished(bool value) => Change(d => d.HasLanguageSelectionFinished = value);
}

/// <summary>How far the player is in the main tutorial.</summary>
public sealed class TutorialLocalSaveData() : LocalSaveData<TutorialLocalSaveData.JsonData>("TutorialLocalSaveData")
{
    public sealed class JsonData
    {
        public int MainTutorialStep;
    }

    public int MainTutorialStep
    {
        get => Data.MainTutorialStep;
        set => Change(d => d.MainTutorialStep = value);
    }

    /// <summary>
    /// The enum needs its namespace here because the property of the same name hides it. Step 4000
    /// is still tutorial, 9999 no longer.
    /// </summary>
    public bool IsTutorial => Data.MainTutorialStep < (int)Domain.Tutorials.MainTutorialStep.Completed;
}

/// <summary>The terms that the player agreed to last.</summary>
public sealed class UserAgreementLocalSaveData() : LocalSaveData<UserAgreementLocalSaveData.JsonData>("UserAgreementLocalSaveData")
{
    public sealed class JsonData
    {
        public int AgreedTermsId;
    }

    public int GetAgreedTermsId() => Data.AgreedTermsId;
    public void SaveAgreedTermsId(int termsId) => Change(d => d.AgreedTermsId = termsId);
    /// <summary>
    /// 0 is the untouched default, so only ids from 1 up count as an agreement.
    /// </summary>
    public bool HasSaveData() => Data.AgreedTermsId > 0;
}
