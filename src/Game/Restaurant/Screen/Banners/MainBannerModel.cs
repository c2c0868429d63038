/*
 * Keeps the list of active banners, their visibility and where a tap leads. PrepareAsync reads the
 * list once and makes the row visible; Hide and Show then change visibility alone, without asking
 * for banners again.
 */
using Hidamari.Client.Domain.Banners;
using Hidamari.Game.Events.Main;
using Hidamari.Game.Gachas.Select;

namespace Hidamari.Game.Restaurant.Screen.Banners;

public interface IMainBannerController
{
    void Hide();
    void Show();
}

/// <summary>The banners of the moment at which the screen was built.</summary>
public sealed class MainBannerModel(IMainBannerRepository repository, ISceneController sceneController) : IMainBannerController
{
    readonly ReactiveProperty<bool> isVisible = new();

    public IReadOnlyList<MainBanner> Banners { get; private set; } = [];
    public ReadOnlyReactiveProperty<bool> IsVisible => isVisible;

    public Task PrepareAsync()
    {
        Banners = repository.GetActiveBanners();
        isVisible.Value = true;
        return Task.CompletedTask;
    }

    public void Hide() => isVisible.Value = false;
    public void Show() => isVisible.Value = true;

    /// <summary>
    /// The index is a place in Banners and must lie within it; an empty list has no valid one.
    /// </summary>
    public Task OnClickBanner(int index)
    {
        var banner = Banners[index];
        // LinkParam is read by type: an event's id for Event, a gacha group's id for any other
        // type. A new banner type would therefore open the gacha screen until it gets its own
        // case.
        return banner.MainBannerType == MainBannerType.Event
            ? sceneController.GoNextAsync(SceneHistoryBehaviour.Clear, new EventMainScene.Input { EventId = banner.LinkParam })
            : sceneController.GoNextAsync(SceneHistoryBehaviour.Clear, new GachaSelectScene.Input { InitialSelectedGachaGroupId = banner.LinkParam });
    }
}
