/*
 * Connects the controls of the settings page with the model. PrepareAsync first gives each control
 * its stored value and then listens to it, so opening the page does not count as a change by the
 * player. VolumeRow joins a slider with its number and reports both the moving and the letting go.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Ui.Dropdowns;
using Hidamari.Client.Ui.Tabs;

namespace Hidamari.Game.Menus.Settings;

public sealed class SettingView : Component, ISceneView
{
    public required VolumeRow Bgm { get; init; }
    public required VolumeRow Se { get; init; }
    public required VolumeRow Voice { get; init; }
    public required ChoiceSwitch Graphics { get; init; }
    public required AppDropdown Language { get; init; }

    IAssetManager assetManager = null!;

    public SettingModel Model { get; private set; } = null!;

    void Constructor(SettingModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        await assetManager.WaitAsync();
        Bgm.Bind(Model.BgmVolume, Model.OnChangeBgmVolume);
        Se.Bind(Model.SeVolume, Model.OnChangeSeVolume, Model.TrySe);
        Voice.Bind(Model.VoiceVolume, Model.OnChangeVoiceVolume, Model.TryVoice);
        Graphics.Prepare(Model.Graphics);
        // Subscribing repeats the current choice, and Skip(1) drops it; otherwise each opening
        // would save and set the quality again. Index 0 is high.
        Model.Graphics.ActiveTabIndex.Skip(1).Subscribe(choice => Model.OnChangeSelectGraphics(choice == 0)).AddTo(this);
        // The same sorted array gives the names, the starting index and the language for a picked
        // index, so the three always agree.
        var languages = LanguageUtility.CreateSortedLanguages();
        Language.Initialize([.. languages.Select(pair => pair.Name)], Array.FindIndex(languages, pair => pair.Language == Model.Language));
        Language.Index.Skip(1).Subscribe(index => Model.SetLanguage(languages[index].Language)).AddTo(this);
    }

    public void OnBackKey()
    {
        // With the list of languages open, the first press closes it and the next one leaves the
        // page.
        if (Language.IsOpen) Language.Close();
        else Model.OnBack();
    }
}

/// <summary>A slider with its value in per cent.</summary>
public sealed class VolumeRow : Component, ICompound
{
    readonly ValueSlider slider = new(Place.Right(378, 0, 440, 0));
    readonly Label number = new("", TextLook.Title(35) with { Horizontal = Engine.Text.HorizontalAlignment.Right });

    /// <summary>
    /// The row is a finished settings row to which this component adds itself, so the layout can
    /// reach it through Object.
    /// </summary>
    public VolumeRow(Caption caption, string icon, RectTransform place)
    {
        var row = SettingLayout.Row(caption, icon, place);
        row.Add(this);
        row.Add(slider);
        row.Add(new SceneObject("Number", Place.Right(98, 0, 100, 60)) { number });
    }

    /// <param name="onRelease">Lets the player hear what he has chosen; music tells it by itself.</param>
    public void Bind(float volume, Action<float> onChange, Action? onRelease = null)
    {
        slider.Value = volume;
        // Runs with each move of the slider, so onChange has to be quick.
        slider.Changed.Subscribe(value =>
        {
            // The slider's value is a fraction: 0.456 is shown as 46.
            number.Text = $"{MathF.Round(value * 100)}";
            onChange(value);
        }).AddTo(this);
        // Waits for the release, so a sample plays once and not with each step of the slider.
        if (onRelease != null) slider.Released.Subscribe(_ => onRelease()).AddTo(this);
    }
}
