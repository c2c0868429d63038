/*
 * Shows the archive of films and pictures, full and empty, along with the watchword dialog and one
 * enlarged illustration. The full archive is made from the loaded masters: each comic and
 * illustration row becomes a row owned by the player, which is given to the running game before
 * the archive scene is opened on the wanted tab. The empty one opens the scene and gives nothing.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Archives;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Engine.Graphics;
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
class ArchiveExhibit(string name, ArchiveTabType tab) : ScreenExhibit(name, SceneName.Menu)
{
    public ArchiveExhibit() : this("archive", ArchiveTabType.Comic) { }

    protected override async Task OpenAsync(World world)
    {
        await base.OpenAsync(world);
        var (masters, now) = (MasterContainer.Instance.Loaded, world.Clock.Now.ToUnixTimeSeconds());
        // The first comic gets the present second as its CreatedAt and the others get 1, a second
        // after the start of 1970, so a single film counts as recent. Master ids serve as row ids
        // too.
        RunningGame.Give(world, new()
        {
            UserComic = [.. masters.ComicMasterTable.All.Select(row => new UserComic { Id = $"{row.Id}", ComicId = row.Id, CreatedAt = row == masters.ComicMasterTable.All[0] ? now : 1 })],
            UserIllustration = [.. masters.IllustrationMasterTable.All.Select(row => new UserIllustration { Id = $"{row.Id}", IllustrationId = row.Id, CreatedAt = 1 })],
        });
        await RunningGame.GoAsync(world, new ArchiveScene.Input(tab));
    }
}

sealed class EmptyArchiveExhibit() : ScreenExhibit("archive-empty", SceneName.Archive);

sealed class ArchivePicturesExhibit() : ArchiveExhibit("archive-pictures", ArchiveTabType.Illustration);

sealed class IllustrationExhibit() : DialogExhibit("illustration")
{
    internal override async Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        // Takes the first illustration of the masters, so at least one must exist.
        var picture = AssetPath.Illustration.GetIllustrationAssetPath(MasterContainer.Instance.Loaded.IllustrationMasterTable.All[0].Id);
        await dialogs.ShowAsync(new IllustrationDisplayDialog.Input(await services.Resolve<IAssetManager>().LoadImmediatelyAsync<Sprite>(picture)));
    }
}
