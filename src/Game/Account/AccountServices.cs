using Hidamari.Game.Account.Agreements;
using Hidamari.Game.Account.DataTransfer;
using Hidamari.Game.Account.Deletion;
using Hidamari.Game.Account.Notifications;

namespace Hidamari.Game.Account;

sealed class AccountServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<UserAgreementRepository>().As<IUserAgreementRepository>().SingleInstance();
        builder.RegisterType<DataTransferRepository>().SingleInstance();
        builder.RegisterType<UserDeletion>().SingleInstance();
        builder.RegisterType<DesktopPushNotification>().As<IPushNotification>().SingleInstance();
        builder.RegisterType<PushNotificationStartUp>().As<IStartUpService>().SingleInstance();
    }
}
