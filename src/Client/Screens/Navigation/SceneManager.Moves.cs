/*
 * Carries out moves on the stack of screens. GoNextAsync and Back check that the stack is ready,
 * then run their core step inside Move, which keeps IsTransitioning and logs failures. Each core
 * step prepares the coming scene while the old one still stands, and only then changes the stack.
 * A restart raises life at any time, so a move notes the value at its start and calls CheckLife
 * after waits, before it touches shared state.
 */
using Hidamari.Engine.Rendering;

namespace Hidamari.Client.Screens.Navigation;

/// <summary>The moves forward and back.</summary>
public sealed partial class SceneManager
{
    public async Task<IScene> GoNextAsync(SceneHistoryBehaviour behaviour, Scene nextScene, object? data = null)
    {
        CheckReady();
        return await ForceGoNextAsync(behaviour, nextScene, data);
    }

    /// <summary>Without asking whether the stack is ready for a move.</summary>
    public Task<IScene> ForceGoNextAsync(SceneHistoryBehaviour behaviour, Scene nextScene, object? data = null) =>
        Move($"{nextScene.Name}内でエラーが発生しました。Exception:", () => GoNextCoreAsync(behaviour, nextScene, data));

    public async Task Back()
    {
        CheckReady();
        if (!CanBack) throw new InvalidOperationException("前画面の情報はありません");
        await Move("前画面に遷移中エラーが発生しました。Exception: ", BackCoreAsync);
    }

    void CheckReady()
    {
        if (!IsInitialized) throw new InvalidOperationException("使用前に初期化を行ってください");
        if (IsTransitioning) throw new InvalidOperationException("既に遷移処理を開始しています");
    }

    /// <summary>
    /// Expects the caller to have checked IsTransitioning, as it sets the flag without asking.
    /// </summary>
    async Task<IScene> Move(string failureText, Func<Task<IScene>> move)
    {
        var mine = life;
        IsTransitioning = true;
        try { return await move(); }
        // The restart took the screen's services away while it was still being prepared. That is no failure of the screen.
        catch (Exception e) when (mine != life && e is not OperationCanceledException) { throw new OperationCanceledException(StartedAnew, e); }
        catch (Exception e)
        {
            LogFailure(failureText, e);
            throw;
        }
        finally
        {
            // After a restart the flag belongs to the new life, where another move may already
            // have set it.
            if (mine == life) IsTransitioning = false;
        }
    }

    async Task<IScene> GoNextCoreAsync(SceneHistoryBehaviour behaviour, Scene nextScene, object? data)
    {
        if (!Enum.IsDefined(behaviour)) throw new ArgumentOutOfRangeException(behaviour.ToString());
        var mine = life;
        IScene next;
        // PrepareAsync unloads a scene that fails, but it has not begun yet, so a scene without a
        // root is unloaded here.
        try { next = RootOf<IScene>(nextScene); }
        catch
        {
            Scenes.UnloadAsync(nextScene).Forget();
            throw;
        }
        // The callback runs after Initialize and one frame. If anything in it throws, PrepareAsync
        // unloads the new scene and the stack is not yet changed, except with PreResourceUnload.
        await PrepareAsync(nextScene, next, data, async () =>
        {
            if (behaviour == SceneHistoryBehaviour.PreResourceUnload)
            {
                // Empties histories, so the fade-out below and LeaveTop find no old scene and are
                // skipped.
                await Task.WhenAll(UnloadAll());
                await Wait.NextFrame();
                CheckLife(mine);
                Scenes.Active = nextScene;
            }
            await next.PrepareFromPreviousAsync();
            CheckLife(mine);
            await DrawingAhead.Of(nextScene.World).PrepareAsync(nextScene);
            CheckLife(mine);
            if (histories.Count > 0) await histories[^1].Scene.FadeOutAsync(nextScene.Name);
            CheckLife(mine);
        });

        // From here on nothing is awaited, so no restart can come between the steps that change
        // the stack.
        if (histories.Count > 0) LeaveTop(behaviour);
        histories.Add(new(nextScene, next));
        Scenes.Active = nextScene;
        next.Activate();
        next.FromPreviousAsync().Forget();
        return next;
    }

    /// <summary>
    /// Must run before the new scene is added, since it takes the top for the old one. Keep only
    /// deactivates it; KeepAndDestroyCurrentScene also unloads and removes it, so A, B becomes A
    /// before C is added.
    /// </summary>
    void LeaveTop(SceneHistoryBehaviour behaviour)
    {
        if (behaviour == SceneHistoryBehaviour.Clear)
        {
            foreach (var unload in UnloadAll()) unload.Forget();
            return;
        }
        var top = histories[^1];
        top.Scene.Deactivate();
        if (behaviour != SceneHistoryBehaviour.KeepAndDestroyCurrentScene) return;
        Scenes.UnloadAsync(top.EngineScene).Forget();
        histories.RemoveAt(histories.Count - 1);
    }

    /// <summary>
    /// Deactivates only the top, as the scenes below were deactivated when they were left. The
    /// tasks are returned so that PreResourceUnload can wait for the room while Clear does not.
    /// </summary>
    List<Task> UnloadAll()
    {
        var unloads = new List<Task>();
        if (histories.Count > 0) histories[^1].Scene.Deactivate();
        for (var i = histories.Count - 1; i >= 0; i--) unloads.Add(Scenes.UnloadAsync(histories[i].EngineScene));
        histories.Clear();
        return unloads;
    }

    async Task<IScene> BackCoreAsync()
    {
        var mine = life;
        // Back has made sure of two entries. With three, these are indexes 2 and 1, and two remain
        // afterwards.
        var (current, previous) = (histories[^1], histories[^2]);
        await previous.Scene.PrepareFromNextAsync();
        await DrawingAhead.Of(previous.EngineScene.World).PrepareAsync(previous.EngineScene);
        // Up to here the current scene is untouched, so a failed preparation leaves the player
        // where they were.
        CheckLife(mine);
        current.Scene.Deactivate();
        Scenes.Active = previous.EngineScene;
        previous.Scene.Activate();
        Scenes.UnloadAsync(current.EngineScene).Forget();
        histories.Remove(current);
        previous.Scene.FromNextAsync().Forget();
        return previous.Scene;
    }
}
