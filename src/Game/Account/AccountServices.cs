/*
 * Registers the account services with the container, each as a single instance, so that all who
 * resolve one share its state.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Game.Account.Agreements;
using Hidamari.Game.Account.DataTransfer;
using Hidamari.Game.Account.Deletion;
using Hidamari.Game.Account.Notifications;
using Hidamari.Game.Account.SignIn;

namespace Hidamari.Game.Account;

sealed class AccountServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<UserAgreementRepository>().As<IUserAgreementRepository>().SingleInstance();
        // Registered under its own type, so users ask for the class itself.
        builder.RegisterType<DataTransferRepository>().SingleInstance();
        // Chosen once, when Load runs: a later change of ActsAsPhone does not swap the service.
        // Either class has to implement IDeviceAccounts.
        builder.RegisterType(PlatformUtility.ActsAsPhone ? typeof(DesktopAccounts) : typeof(NoDeviceAccounts)).As<IDeviceAccounts>().SingleInstance();
        builder.RegisterType<SignInWithGoogle>().As<ISignInWithGoogle>().SingleInstance();
        builder.RegisterType<SignInWithApple>().As<ISignInWithApple>().SingleInstance();
        builder.RegisterType<UserDeletion>().SingleInstance();
        builder.RegisterType<DesktopPushNotification>().As<IPushNotification>().SingleInstance();
        builder.RegisterType<PushNotificationStartUp>().As<IStartUpService>().SingleInstance();
    }
}
