/*
 * Checks the size that ScreenController draws for a window and a ScreenSizeSetting, read both from
 * the controller and from the Stage of the world. The records outlive a controller, so a second
 * one shows which setting was stored.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Tests.Core;

public sealed class ScreenControllerTests : IDisposable
{
    readonly TestRecords records = new();
    readonly World world = new();

    public void Dispose()
    {
        world.Dispose();
        records.Dispose();
    }

    [Theory]
    [InlineData(1080, 2400, ScreenSizeSetting.High, 1080, 2400)]
    [InlineData(1080, 2400, ScreenSizeSetting.Medium, 972, 2160)]
    [InlineData(2400, 1080, ScreenSizeSetting.Low, 1600, 720)]
    [InlineData(2400, 1080, ScreenSizeSetting.Native, 2400, 1080)]
    [InlineData(2000, 3556, ScreenSizeSetting.High, 1600, 2845)]
    public void Large_screens_draw_fewer_pixels(int width, int height, ScreenSizeSetting setting, int drawnWidth, int drawnHeight)
    {
        var stage = Stage.Of(world);
        stage.WindowSize = new(width, height);
        var screen = new ScreenController(new());
        screen.InitializeScreenSize(isSetScreenSize: true, isSetFps: true, fps: 30);
        screen.ApplyScreenSizeSetting(setting, updatePlayerPrefs: true);
        Assert.Equal((drawnWidth, drawnHeight), screen.GetSettingScreenSize(setting));
        // Detail is the drawn share of the window's width. For 2000 by 3556 on High it is 1600 /
        // 2000 = 0.8, and 3556 * 0.8 = 2844.8 is expected as 2845.
        Assert.Equal((float)drawnWidth / width, stage.Detail, 1e-5f);
        Assert.Equal(30, stage.FrameRate);

        screen.ApplyScreenSizeSetting((ScreenSizeSetting)5, updatePlayerPrefs: true);
        // A new controller has only the records to go by, so this shows that the 5 did not replace
        // the stored setting.
        Assert.Equal(setting, new ScreenController(new()).CurrentScreenSizeSetting);
    }
}
