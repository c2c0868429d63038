/*
 * Runs typed text through InputPlayerNameDialogModel under small fixed rules, and checks the
 * state, the text shown and the dialog's result.
 */
using Hidamari.Game.Account.PlayerName;

namespace Hidamari.Game.Tests.Ui;

public sealed class PlayerNameTests
{
    sealed class Rules : IInputPlayerNameRepository
    {
        /// <summary>
        /// Full-width letters count as two: six kana make 12 and fit, seven make 14, and then the
        /// earlier name はじめ comes back as Valid.
        /// </summary>
        public int MaxPlayerNameByte => 12;
        public List<string> GetBlackListStringList() => ["ばか"];
        /// <summary>
        /// The longer word rescues the forbidden one inside it, so そばかす passes while おばか does not.
        /// </summary>
        public Dictionary<string, List<string>> GetWhiteListStringDictionary() => new() { ["ばか"] = ["そばかす"] };
    }

    [Theory]
    [InlineData("ひだまりねこ", "ひだまりねこ", PlayerNameState.Valid)]
    [InlineData("ひだまりねこだ", "はじめ", PlayerNameState.Valid)]
    [InlineData("abcdefghijkl", "abcdefghijkl", PlayerNameState.Valid)]
    [InlineData("abcdefghijklm", "はじめ", PlayerNameState.Valid)]
    [InlineData(" か゛ハ゜ん゛ ", "がパん", PlayerNameState.Valid)]
    [InlineData("ねこ\U0001F9FF", "ねこ", PlayerNameState.Valid)]
    [InlineData("   ", "", PlayerNameState.Empty)]
    [InlineData("おばか", "おばか", PlayerNameState.HasForbiddenWord)]
    [InlineData("そばかす", "そばかす", PlayerNameState.Valid)]
    public void A_name_is_cleaned_measured_and_checked(string typed, string kept, PlayerNameState state)
    {
        var model = new InputPlayerNameDialogModel(new("はじめ"), new Rules());
        Assert.Equal(state, model.SetAndValidateInputString(typed, out var shown));
        Assert.Equal(kept, shown);
        // Whatever the state, the kept text becomes the result, even an empty one, and a back key
        // after the button does not change it.
        model.OnClickPositiveButton();
        model.OnAndroidBackKeyCore();
        Assert.Equal(new InputPlayerNameDialog.Output(kept), model.WaitResultAsync().Result);
    }
}
