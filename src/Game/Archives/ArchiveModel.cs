/*
 * Lists the comics and illustrations that the player has as archive items, and opens one of them
 * in a dialog. Each item carries its own delegate, so a tap enters through the public ShowAsync,
 * which lets one through at a time, and goes on from there to the comic or illustration method.
 * Both get their asset from LoadAsync, which asks a least recently used cache before it loads.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Core.Collections;
using Hidamari.Client.Domain.Archives;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Ui.Tabs;

namespace Hidamari.Game.Archives;

/// <param name="Name">Empty for a picture that speaks for itself.</param>
public sealed record ArchiveItem(string Name, string Thumbnail, bool IsNew, Func<Task> ShowAsync);

public sealed class ArchiveModel(
    ArchiveScene.Input input, ComicFactory comicFactory, IllustrationFactory illustrationFactory, AppDateTime dateTime, ISceneController sceneController, IDialogManager dialogs,
    IAssetManager assets, ILoader loader, ISoundPlayer sounds)
{
    const int ComicMovieCacheCapacity = 4, IllustrationSpriteCacheCapacity = 8;

    readonly LeastRecentlyUsedCache<string, RawAsset> movies = new(ComicMovieCacheCapacity);
    readonly LeastRecentlyUsedCache<string, Sprite?> pictures = new(IllustrationSpriteCacheCapacity);
    bool isShowing;

    public TabListModel Tabs { get; } = new(Enum.GetValues<ArchiveTabType>().Length, input.InitialSelectedTab.ToTabIndex());

    /// <summary>
    /// Highest priority first; equal priorities fall back to the id, so that the order stays the
    /// same. The delegate holds only the comic, and its film is not loaded before the item is
    /// shown.
    /// </summary>
    public ArchiveItem[] GetComics() =>
    [
        .. comicFactory.GetUserComics(dateTime.Now).OrderByDescending(comic => comic.Priority).ThenBy(comic => comic.ComicId)
            .Select(comic => new ArchiveItem(comic.LabelText, AssetPath.Comic.GetThumbnailPath(comic.ComicId), comic.IsNew, () => ShowComicAsync(comic.ComicId))),
    ];

    public ArchiveItem[] GetIllustrations() =>
    [
        .. illustrationFactory.GetUserIllustrations(dateTime.Now).OrderByDescending(picture => picture.Priority).ThenBy(picture => picture.IllustrationId)
            .Select(picture => new ArchiveItem("", AssetPath.Illustration.GetThumbnailPath(picture.IllustrationId), picture.IsNew, () => ShowIllustrationAsync(picture.IllustrationId))),
    ];

    /// <summary>One at a time, however often something is tapped.</summary>
    public async Task ShowAsync(ArchiveItem item)
    {
        if (isShowing) return;
        // Set before the first await, so a second tap returns even while the first is still
        // loading. The finally clears it when loading or the dialog throws; otherwise nothing
        // could be opened any more.
        isShowing = true;
        try { await item.ShowAsync(); }
        finally { isShowing = false; }
    }

    async Task ShowComicAsync(int comicId)
    {
        // The dialog plays the film from its file path, so the data is not asked for. Loading
        // comes before the pause, so a failed load leaves the music playing.
        var movie = await LoadAsync(movies, AssetPath.Comic.GetMovieRawAssetPath(comicId), path => assets.LoadRawImmediatelyAsync(path, withData: false));
        sounds.PauseWithCategory(CueSoundCategory.Bgm);
        try { await dialogs.ShowAsync(new ComicDisplayDialog.Input(movie)); }
        finally { sounds.ResumeWithCategory(CueSoundCategory.Bgm); }
    }

    async Task ShowIllustrationAsync(int illustrationId)
    {
        var picture = await LoadAsync(pictures, AssetPath.Illustration.GetIllustrationAssetPath(illustrationId), assets.LoadPictureNowAsync);
        await dialogs.ShowAsync(new IllustrationDisplayDialog.Input(picture));
    }

    /// <summary>What was looked at lately opens at once; older things make room.</summary>
    async Task<T> LoadAsync<T>(LeastRecentlyUsedCache<string, T> cache, string path, Func<string, Task<T>> load)
    {
        if (cache.TryGet(path, out var known)) return known;
        using var cover = loader.Show();
        var loaded = await load(path);
        // Reached only after a load that worked, so a failed one is tried again next time. What
        // the cache pushes out is unloaded here, for instance when a fifth film comes into the
        // room for four.
        cache.Add(path, loaded, (old, _) => assets.Unload(old));
        return loaded;
    }

    public void OnBack() => sceneController.BackOr(SceneName.Menu);
}
