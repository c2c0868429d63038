namespace Hidamari.Game.Account.PlayerName;

public enum PlayerNameState { Valid, Empty, HasForbiddenWord }

public sealed class InputPlayerNameDialogModel(InputPlayerNameDialog.Input input, IInputPlayerNameRepository repository) : DialogModelBase
{
    /// <summary>The last name that was short enough.</summary>
    public string CurrentInputString { get; private set; } = input.UserNameDefault;

    public int MaxLength => repository.MaxPlayerNameByte;

    /// <summary>As the limit counts it.</summary>
    public int LengthOf(string text) => PlayerNameText.LengthOf(Clean(text));

    static string Clean(string text) => PlayerNameText.Clean(text);

    /// <param name="validatedText">What the field is to show: the cleaned name, or the one before it when the new one is too long.</param>
    public PlayerNameState SetAndValidateInputString(string input, out string validatedText)
    {
        if (LengthOf(input) <= MaxLength) CurrentInputString = Clean(input);
        validatedText = CurrentInputString;
        return validatedText.Length == 0 ? PlayerNameState.Empty : HasForbiddenWord(validatedText) ? PlayerNameState.HasForbiddenWord : PlayerNameState.Valid;
    }

    bool HasForbiddenWord(string name)
    {
        var harmless = repository.GetWhiteListStringDictionary();
        return repository.GetBlackListStringList().Exists(word => name.Contains(word, StringComparison.Ordinal)
            && !(harmless.TryGetValue(word, out var longer) && longer.Exists(one => name.Contains(one, StringComparison.Ordinal))));
    }

    public void OnClickPositiveButton() => Complete(CurrentInputString);
    public void OnAndroidBackKeyCore() => Complete(input.UserNameDefault);

    void Complete(string name) => ResultCompletionSource.TrySetResult(new InputPlayerNameDialog.Output(name));
}
