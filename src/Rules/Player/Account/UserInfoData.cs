/*
 * Holds another player's public profile, as attached to ranking lines and hall of fame missions;
 * texts and lists start empty rather than null.
 */
namespace Nivra.Rules;

/// <summary>What other players show of themselves.</summary>
public sealed class UserInfoData
{
    public int userID { get; set; }
    public string userName { get; set; } = "";
    public int userLevel { get; set; }
    public int profileCardID { get; set; }
    public int profileframeID { get; set; }
    public string desc { get; set; } = "";
    public List<CardData> decks { get; set; } = [];
    public List<AideData> slotAide { get; set; } = [];
}
