using Autofac;
using Hidamari.Game.Account.Agreements;
using Hidamari.Game.Account.Notifications;
using Hidamari.Game.Domain.Agreements;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Account;

sealed class AccountServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<TermsFactory>().SingleInstance();
        builder.RegisterType<UserAgreementRepository>().As<IUserAgreementRepository>().SingleInstance();
        builder.RegisterType<LogPushNotification>().As<IPushNotification>().SingleInstance();
    }
}
