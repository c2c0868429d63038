using Hidamari.Client.Ui.Effects;

namespace Hidamari.Game.Samples;

/// <summary>What lies behind the parts of every sample.</summary>
static class SampleGround
{
    public static SceneObject[] Of(Caption title) =>
    [
        new BgCommon(Place.Fill(), TitleSprites.LoadingGround, new(40, 30)).Object, Tag.TitleOf(title).Object, DinerCat.Build("Host", DinerCat.Yuzu, Place.Bottom(0, -190, 0, 0), 2.1f),
    ];
}
