/*
 * Opens an empty screen with header and footer and puts two banner carousels of different sizes
 * and the mission balloon on it. The views are prepared first, then the assets are awaited, and
 * only then do the carousels run and the balloon show, so that loading takes nothing from the time
 * on view.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Screens.Base;
using Hidamari.Game.Restaurant.Screen.Balloons;
using Hidamari.Game.Restaurant.Screen.Banners;

namespace Hidamari.Desktop.Gallery;

/// <summary>The carousel of what is on, half-way to the next picture, and the balloon with the next mission.</summary>
sealed class BannerExhibit : IExhibit
{
    public string Name => "banners";
    public double Seconds => 6.12;

    public async Task BuildAsync(GameHost host)
    {
        // Filled by the contents callback below, which must have run by the time OpenAsync
        // completes, as the views are used right after it.
        MainBannerView banners = null!, large = null!;
        NextMissionBalloonView balloon = null!;
        var services = await EmptyScreen.OpenAsync(host.World, new()
        {
            IsShowHeader = true, HeaderAlignment = HeaderAlignment.AlignRight, IsShowFooter = true, FooterButtonType = FooterButtonType.Character,
        }, configure: builder =>
        {
            builder.RegisterModule<MainBannerModule>();
            builder.RegisterModule<NextMissionBalloonModule>();
        }, contents: () =>
        [
            (banners = new(Place.TopLeft(224, 260, 400, 110))).Object, (large = new(Place.Top(0, 560, 960, 264))).Object,
            (balloon = new(Place.Bottom(0, 330, 520, 116))).Object,
        ]);
        await banners.PrepareAsync();
        await large.PrepareAsync();
        await balloon.PrepareAsync();
        await services.Resolve<IAssetManager>().WaitAsync();
        banners.Run();
        large.Run();
        services.Resolve<INextMissionBalloonController>().Show();
    }
}
