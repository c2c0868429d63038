using System.Text.Json;

namespace Hidamari.Masters.Rules;

/// <summary>Numbers of the game's balance that only the game server needs. They travel beside the master data, never to the client.</summary>
public sealed record GameRules
{
    internal static readonly JsonSerializerOptions Json = new(JsonSerializerDefaults.Web)
    {
        WriteIndented = true,
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
    };

    // A business day: likes of each guest and each tapped good sign. The point of a sign grows by one every so many store levels.
    public required int CustomerGoodPoint { get; init; }
    public required int GoodSignsPerDay { get; init; }
    public required int GoodSignPoint { get; init; }
    public required int GoodSignPointLevels { get; init; }
    public required int SideDishPercent { get; init; }

    // Days that nobody received: worth a share of a full day, as long as they are not too many; receiving them pays the factor.
    public required int AwayOpenedPercent { get; init; }
    public required int AwayClosedPercent { get; init; }
    public required int AwayMaxDays { get; init; }
    public required int AwayFactor { get; init; }

    public required int BrushingPerDay { get; init; }
    public required int BrushingExtraPerDay { get; init; }

    public required int GachaPointPerPull { get; init; }
    public required int TenPullsMinRarity { get; init; }

    public required int EventSignsPerDay { get; init; }
    public required int EventSignSeconds { get; init; }
    public required int EventSignPoint { get; init; }
    public required int EventSignKoban { get; init; }

    // The hundred rivals of the rankings: what the first has, and what each following one has of it.
    public required int Rivals { get; init; }
    public required int RivalTopPoint { get; init; }
    public required int RivalStepPercent { get; init; }
    public required int CoinRivalTop { get; init; }
    public required double CoinRivalGrowth { get; init; }
    public required int CoinRivalStepPercent { get; init; }

    /// <summary>What the rivals are called, by the name of a language. In each the same diner has the same place; there are more than take part.</summary>
    public required IReadOnlyDictionary<string, IReadOnlyList<string>> RivalNames { get; init; }

    public required IReadOnlyList<Gift> WelcomePresent { get; init; }

    /// <summary>How many days presents with a certain text wait in the box. All others wait for ever.</summary>
    public required IReadOnlyDictionary<int, int> PresentDays { get; init; }

    /// <summary>What filling a friendship level gives.</summary>
    public required IReadOnlyList<FriendshipReward> FriendshipRewards { get; init; }

    /// <summary>For players who were not asked for their name, by the name of the language that they read.</summary>
    public required IReadOnlyDictionary<string, PlayerNames> PlayerNames { get; init; }

    public static GameRules Read(ReadOnlySpan<byte> file) => JsonSerializer.Deserialize<GameRules>(file, Json) ?? throw new MasterDataException("the rules are empty");

    public byte[] ToBytes() => JsonSerializer.SerializeToUtf8Bytes(this, Json);
}

public sealed record Gift(int ItemId, int Value);

public sealed record FriendshipReward(int PlayableCharacterId, int Level, int ItemId, int ItemCount);

/// <summary>Any front goes with any back.</summary>
public sealed record PlayerNames(IReadOnlyList<string> Fronts, IReadOnlyList<string> Backs);
