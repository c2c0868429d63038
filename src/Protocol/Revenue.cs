using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>Sent by no endpoint today: the away revenue is asked for without a body.</summary>
public sealed record CheckLeaveRevenueRequest(
    [property: JsonPropertyName("suddenly_good_num")] int SuddenlyGoodNum);

public sealed record CheckLeaveRevenueResponse : ApiResponseBase
{
    [JsonPropertyName("normal_revenue")] public ReceiveRevenue? NormalRevenue { get; set; }
    [JsonPropertyName("leave_revenue")] public PreLeaveRevenue? LeaveRevenue { get; set; }
    [JsonPropertyName("leave_max_at")] public long LeaveMaxAt { get; set; }
}

/// <summary>What an absence has earned so far, a decimal number as text.</summary>
public sealed record PreLeaveRevenue
{
    [JsonPropertyName("total")] public string? Total { get; set; }
}

public sealed record ReceiveRevenueResponse : ApiResponseBase
{
    [JsonPropertyName("receive_revenue")] public ReceiveRevenue? ReceiveRevenue { get; set; }
    [JsonPropertyName("leave_max_at")] public long LeaveMaxAt { get; set; }
}

public sealed record ReceiveLeaveRevenueResponse : ApiResponseBase
{
    [JsonPropertyName("leave_max_at")] public long LeaveMaxAt { get; set; }
}

/// <summary>The revenue of one closed day. Visitors, Sales and Total are numbers as text.</summary>
public sealed record ReceiveRevenue
{
    [JsonPropertyName("visitors")] public string? Visitors { get; set; }
    [JsonPropertyName("breakdown")] public Breakdown[]? Breakdown { get; set; }
    [JsonPropertyName("sales")] public string? Sales { get; set; }
    [JsonPropertyName("good")] public float Good { get; set; }
    [JsonPropertyName("total_effect")] public float TotalEffect { get; set; }
    [JsonPropertyName("total")] public string? Total { get; set; }
}

/// <summary>How many of one dish were sold.</summary>
public sealed record Breakdown
{
    [JsonPropertyName("menu_id")] public int MenuId { get; set; }
    [JsonPropertyName("sum")] public int Sum { get; set; }
}
