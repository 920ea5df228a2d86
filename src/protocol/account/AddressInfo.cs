/*
 * Carries one delivery address, sent as a list in one reply and singly, as the default address, in
 * another.
 */
namespace Qel.Protocol;

/// <summary>A delivery address.</summary>
public class AddressInfo
{
    public int id { get; set; }
    public long uid { get; set; }
    public string? name { get; set; }
    public string? mobile { get; set; } // dialling code, "-", number
    public string? country { get; set; }
    public string? city { get; set; }
    public string? area { get; set; } // street
    public string? zipcode { get; set; }
    /// <summary>
    /// A number rather than a bool, so JSON must carry 1, not true.
    /// </summary>
    public int isDefault { get; set; } // 1 = yes
    public int status { get; set; }
    public int createdAt { get; set; }
    public int updatedAt { get; set; }
}
