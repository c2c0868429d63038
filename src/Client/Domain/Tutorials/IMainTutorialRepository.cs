using Hidamari.Client.Domain.Customers;
using Hidamari.Client.Domain.Restaurant;

namespace Hidamari.Client.Domain.Tutorials;

/// <summary>How far the player is in the first day, on this device and on the server, and what that day is made of.</summary>
public interface IMainTutorialRepository
{
    /// <summary>Whether the first day still has to be played.</summary>
    bool IsTutorial { get; }

    /// <summary>The step reached last, by whichever of device and server knows more.</summary>
    int TutorialStep { get; }

    bool IsPlayedTutorialVideo { get; }
    int MaxCharacterCount { get; }
    int GoodPerCharacter { get; }

    /// <summary>The stall, until the cats moved into their restaurant.</summary>
    FieldId CurrentFieldId { get; }

    /// <summary>Keeps a step that was played; the server hears only of those that say so.</summary>
    Task TutorialStepUpdateAsync(MainTutorialStepData tutorialStep);
    Task RequestTutorialStepUpdateApiAsync(int step);

    /// <summary>Unix seconds at which the earnings of an absence are full; 0 before the server named them.</summary>
    long GetNextPushNotificationTime();

    string GetRandomPlayerName();

    /// <summary>Takes over what the server knows more, as after a move to another device.</summary>
    void UpdateLocalStep();

    /// <summary>False when the server does not take the name.</summary>
    Task<bool> RequestChangeUserNameApiAsync(string newUserName);

    /// <summary>An everyday guest.</summary>
    Customer GetRandomCustomer();
    Customer GetTutorialCustomer();
    MainMenu GetTutorialMenu();
}
