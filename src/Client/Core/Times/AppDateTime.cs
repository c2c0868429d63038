using System.Globalization;

namespace Hidamari.Client.Core.Times;

/// <summary>The server's clock in Japan time, carried on between answers; the clock of the device plays no part.</summary>
public sealed class AppDateTime
{
    DateTime lastServerDateTime, cachedNow;
    double lastRealTime;
    int lastUpdateFrame;

    /// <summary>False until the first answer of the server.</summary>
    public bool IsInitialized { get; private set; }

    /// <summary>The same for the whole frame, also when an answer arrives meanwhile.</summary>
    public DateTime Now
    {
        get
        {
            if (!IsInitialized) throw new InvalidOperationException("AppDateTime is not Initialized");
            var clock = World.Current.Clock;
            if (clock.Frame <= lastUpdateFrame) return cachedNow;
            lastUpdateFrame = clock.Frame;
            return cachedNow = lastServerDateTime.AddSeconds(clock.RealTime - lastRealTime);
        }
    }

    public void UpdateFromHeader(IReadOnlyDictionary<string, string>? headers)
    {
        if (headers == null || !headers.TryGetValue("server-time", out var text)) return;
        if (!long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var seconds))
            throw new FormatException($"The server's time \"{text}\" is no number.");
        DateTimeUtility.TryConvertUnixTimeToJstDateTime(seconds, out var time);
        UpdateFromServerTime(time);
    }

    public void UpdateFromServerTime(DateTime serverDateTime)
    {
        lastServerDateTime = serverDateTime;
        lastRealTime = World.Current.Clock.RealTime;
        IsInitialized = true;
    }
}
