namespace Nivra.Rules;

/// <summary>One summon banner as it stands for the player.</summary>
public sealed class summon_Info(SummonListRefData row)
{
    public SummonListRefData SummonData { get; } = row;
    public int nID => SummonData.ReferenceID;

    /// <summary>Summons counted towards the banner's pick-up reward.</summary>
    public int nStackCount { get; set; }

    public CustomTimer SummonTimer { get; } = new();

    /// <summary>Only a guest's banner ends; the others count down to a free summon, or to a new choice.</summary>
    public bool IsOver => SummonTimer.REMAIN_TIME <= 0 && !isSelectPickUp && SummonData.nCeiling_group <= 0;

    /// <summary>What the player chose on a banner with a choice; 0 before.</summary>
    public int targetId { get; set; }

    public List<int> selectCardList { get; } = [];

    public bool isPickUpReward => nStackCount >= SummonData.nCount_mileage;
    public bool isSelectPickUp => SummonData.summonSelectType != SummonSelectType.None;
}
