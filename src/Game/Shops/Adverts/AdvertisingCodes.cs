namespace Hidamari.Game.Shops.Adverts;

/// <summary>Why a film brought nothing.</summary>
public enum AdvertisingFailedType { TimeoutPrepare = -1, NoAdInStock = -2, Failure = -3, StopPlayingMovie = -4 }

/// <summary>Failures as the networks of the two kinds of phones number them.</summary>
public enum AdvertisingErrorCodeAndroid
{
    NoAd, NoNetwork, Loading, InvalidAppID, APIRequestFailure, NoSupportAPIVersion, PlayerItemLoadFailure, PlayerItemPlayFailure, OtherError,
}

/// <inheritdoc cref="AdvertisingErrorCodeAndroid"/>
public enum AdvertisingErrorCodeIos { OutOfStock = 203, NoAdNetwork = 400, APIRequestFailure = 500, AlreadyLoading = 999 }

/// <summary>What a film was watched for, as the server knows it.</summary>
public static class AdvertisingConstant
{
    public const string ADVERTISING_TYPE_BRUSHING = "brushing", ADVERTISING_TYPE_GACHA = "gacha", ADVERTISING_TYPE_GAME = "game";
}
