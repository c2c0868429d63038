/*
 * Puts the card of a newly dropped decoration on a canvas of its own above the title. BuildAsync
 * starts the game, blurs the title, lays out card and prompt, and then joins model, presenter and
 * view in that order. PlayAsync takes over and plays the card in. The exhibits at the end supply
 * only a name, a drop and a moment.
 */
using Hidamari.Client.Assets;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Presentation.Sounds;
using Hidamari.Client.Screens.Effects;
using Hidamari.Client.Ui;
using Hidamari.Client.Ui.Kit;
using Hidamari.Client.Ui.Prompts;
using Hidamari.Engine.Graphics;
using Hidamari.Game.Reveals;

namespace Hidamari.Desktop.Gallery;

/// <summary>The card of a decoration just obtained, over the blurred title.</summary>
abstract class RevealExhibit(string name, DropDecoration drop, double seconds) : IExhibit
{
    public string Name => "reveal-" + name;
    public double Seconds => seconds;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.StartAsync(host.World);
        var services = RunningGame.Services(host.World);
        var assets = services.Resolve<AppAssetManager>();
        host.World.Scenes.Find<BlurEffector>()!.Intensity = 1;
        SceneObject card = RevealCardLayout.Build(), prompt = TapPromptLayout.Build();
        new SceneObject("canvas", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.Animation },
            new SceneObject("dark", Place.Fill()) { new Image(Color.Hex("#3d2433b8")) },
            card, prompt,
        }.Place(null);
        var model = new GachaPerformanceAnimatorModel(drop, services.Resolve<IDecorationRepository>());
        model.Initialize();
        var presenter = new GachaPerformanceAnimatorPresenter(model, assets);
        presenter.Initialize();
        // Waits after the presenter is initialised and before the view receives it, so the card
        // does not start while assets are still loading.
        await assets.WaitAsync();
        var view = card.Get<GachaPerformanceAnimatorView>()!;
        view.Initialize(presenter, services.Resolve<ISoundPlayer>());
        // Not awaited: it stops at the prompt until someone taps, and the build has to end before
        // that.
        PlayAsync(view, prompt.Get<TapScreenAnimator>()!).Forget();
    }

    /// <summary>
    /// Strictly one after another: the prompt appears once the card has come in, and the card
    /// leaves only after the tap.
    /// </summary>
    static async Task PlayAsync(GachaPerformanceAnimatorView card, TapScreenAnimator prompt)
    {
        await card.PlayAndWaitStartAnimationAsync(default);
        await prompt.WaitUntilTapAsync(TextLook.Cream, default);
        await card.PlayAndWaitEndAnimationAsync(default);
    }
}

sealed class NewRevealExhibit() : RevealExhibit("new", new(102001083, false, 0, 0), 3);
/// <summary>
/// The same decoration as in the next exhibit; only the last two numbers of the drop differ.
/// </summary>
sealed class SecondRevealExhibit() : RevealExhibit("again", new(102001062, false, 0, 1), 3.8);
sealed class CountUpRevealExhibit() : RevealExhibit("count", new(102001062, false, 1, 2), 3.8);
sealed class MostRevealExhibit() : RevealExhibit("most", new(102001023, false, 6, 7), 3.8);
sealed class TicketRevealExhibit() : RevealExhibit("ticket", new(102001063, true, 4, 4), 3);
