namespace Hidamari.Client.Screens.DialogManagement;

/// <summary>Builds one kind of dialog. The manager finds every class that has this interface.</summary>
public interface IDialogLayout
{
    Type Dialog { get; }

    /// <summary>Anew for each time that the dialog is shown; its root holds the dialog.</summary>
    SceneObject Build();
}
