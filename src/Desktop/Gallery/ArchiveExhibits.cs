using Autofac;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Archives;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Hosting;
using Hidamari.Game.Archives;
using Hidamari.Game.Phrases;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Gallery;

sealed class WatchwordExhibit() : DialogExhibit("watchword")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new WatchwordDialog.Input());
}

/// <summary>Somebody who has collected all films and pictures.</summary>
class ArchiveExhibit(string name, ArchiveTabType tab) : IExhibit
{
    public ArchiveExhibit() : this("archive", ArchiveTabType.Comic) { }

    public string Name => name;
    public double Seconds => 2;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.Menu);
        var services = host.World.Scenes.Find<SystemSceneLifetimeScope>()!.Container;
        var (masters, now) = (MasterContainer.Instance.Loaded, host.World.Clock.Now.ToUnixTimeSeconds());
        services.Resolve<UserData>().Update(new ApiResponseBase { Shared = new() { ApiUserData = new()
        {
            UserComic = [.. masters.ComicMasterTable.All.Select(row => new UserComic { Id = $"{row.Id}", ComicId = row.Id, CreatedAt = row == masters.ComicMasterTable.All[0] ? now : 1 })],
            UserIllustration = [.. masters.IllustrationMasterTable.All.Select(row => new UserIllustration { Id = $"{row.Id}", IllustrationId = row.Id, CreatedAt = 1 })],
        } } });
        services.Resolve<ISceneController>().GoNext(SceneHistoryBehaviour.Keep, new ArchiveScene.Input(tab));
        await Wait.Until(() => host.World.Scenes.Find<ArchiveView>() != null);
    }
}

sealed class ArchivePicturesExhibit() : ArchiveExhibit("archive-pictures", ArchiveTabType.Illustration);

sealed class IllustrationExhibit() : DialogExhibit("illustration")
{
    internal override async Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        var picture = AssetPath.Illustration.GetIllustrationAssetPath(MasterContainer.Instance.Loaded.IllustrationMasterTable.All[0].Id);
        await dialogs.ShowAsync(new IllustrationDisplayDialog.Input(await services.Resolve<IAssetManager>().LoadImmediatelyAsync<Sprite>(picture)));
    }
}
