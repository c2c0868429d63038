using Autofac;
using Hidamari.Client.Assets;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Managers;
using Hidamari.Client.Screens.Base;
using Hidamari.Client.Screens.DialogManagement;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Ui;

namespace Hidamari.Client.Screens.Scopes;

/// <summary>
/// The scope of a screen, below that of the system scene. It knows its input, if there is any, and the view, which stands on the same
/// object; derived scopes register what else the screen consists of.
/// </summary>
public abstract class LifetimeScopeBase : LifetimeScope
{
    /// <summary>What the caller handed to the scene; none when it handed nothing.</summary>
    public object? Input { get; private set; }

    protected override Type? ParentScope => typeof(SystemSceneLifetimeScope);

    protected override IEnumerable<SceneObject> InjectedObjects => Object.Scene!.Roots;

    /// <summary>Where the dialogs of this scene lie.</summary>
    protected virtual int DialogOrder => CanvasOrder.Dialogs;

    public void BuildWithData(object? input)
    {
        Input = input;
        Build();
    }

    protected override void Configure(ContainerBuilder builder)
    {
        var assets = Object.GetOrAdd<SceneAssetManager>();
        builder.RegisterExisting(assets);
        builder.Register<IAssetManager>(context =>
        {
            assets.Initialize(context.Resolve<AppAssetManager>());
            return assets;
        }).InstancePerLifetimeScope().ExternallyOwned();
        if (Input != null) builder.RegisterExisting(Input).As(Input.GetType());
        if (Object.Get<ISceneView>() is { } view) builder.RegisterExisting(view).As(view.GetType());
        builder.RegisterExisting(Object.Scene!.Find<IDialogManager>(includeInactive: true) ?? AddDialogs());
    }

    /// <summary>Beside the screen, so that it can be asked something before it is shown.</summary>
    IDialogManager AddDialogs()
    {
        var dialogs = DialogManager.Build(DialogOrder);
        Object.Scene!.Add(dialogs);
        return dialogs.Get<IDialogManager>()!;
    }
}

/// <summary>Registers the model too.</summary>
public abstract class LifetimeScopeBase<TModel> : LifetimeScopeBase where TModel : class
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<TModel>().InstancePerLifetimeScope();
    }
}
