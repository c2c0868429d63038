using Autofac;
using Hidamari.Game.Core.LocalSaveData;
using Hidamari.Game.Domain.Users;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Tutorial;

public interface IMainTutorialRepository
{
    /// <summary>Whether the first day still has to be played.</summary>
    bool IsTutorial { get; }
}

public sealed class MainTutorialRepository(UserData userData, TutorialLocalSaveData saveData) : IMainTutorialRepository
{
    const int Completed = 9999;

    /// <summary>The steps alone do not end it: the server must also have noted the film as played.</summary>
    public bool IsTutorial => userData.UserTutorial.Step < Completed && saveData.MainTutorialStep < Completed || !userData.UserTutorial.IsPlayedVideo;
}

sealed class TutorialServices : SystemModule
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterType<MainTutorialRepository>().As<IMainTutorialRepository>().SingleInstance();
}
