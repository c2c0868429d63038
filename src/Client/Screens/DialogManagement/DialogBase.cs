namespace Hidamari.Client.Screens.DialogManagement;

/// <summary>The root of anything that the dialog manager shows. Its steps come in the order of their declaration.</summary>
public abstract class DialogBase : Component
{
    /// <param name="input">What the caller handed over, of any type.</param>
    public abstract void Initialize(object? input);
    public virtual void Activate() => Object.Active = true;
    public virtual void Deactivate() => Object.Active = false;

    /// <summary>While the dialog is hidden.</summary>
    public virtual Task PrepareAsync() => Task.CompletedTask;

    /// <summary>From the first picture to the last; gives the output.</summary>
    public abstract Task<object?> RunAsync();

    /// <summary>A tap beside the dialog.</summary>
    public virtual void OnBackgroundButton() { }
    public virtual void OnAndroidBackKey() { }
}
