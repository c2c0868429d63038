/*
 * Builds a screen whose one button starts a film; the view is made first, because the button takes
 * its Play method as handler while the same view joins the scene object as a component.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Samples.Adverts;

sealed class AdvertisingSampleLayout : ISceneLayout
{
    public string Name => "AdvertisingSample";
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        var view = new SampleAdvertisingModelUser();
        scene.Add(new SceneObject("AdvertisingSample", new RectTransform())
        {
            new AdvertisingSampleLifetimeScope(), new AdvertisingSampleScene(), new Canvas { Order = CanvasOrder.Screen }, view, SampleGround.Of(SceneText.Sample.Advert),
            new TextButton(SceneText.Sample.PlayFilm, ButtonLook.Coral, Place.Top(0, 780, 640, 108), view.Play) { Icon = Sprites.Film },
        });
    }
}
