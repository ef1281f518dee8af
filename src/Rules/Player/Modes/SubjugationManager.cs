namespace Nivra.Rules;

/// <summary>Subjugation: levels fought one after the other, a few a day, until the progress falls back.</summary>
public sealed class SubjugationManager : Singleton<SubjugationManager>
{
    public int m_ToDayPlayCount { get; set; }

    /// <summary>Adverts watched today, each worth one more play.</summary>
    public int m_AdCount { get; set; }

    /// <summary>Until the progress falls back, and the level it falls back to.</summary>
    public CustomTimer ResetTimer { get; } = new();
    public int m_ResetIndex { get; set; }

    /// <summary>The level cleared last.</summary>
    public int m_LastIndex { get; set; }

    /// <summary>The level of the coming battle.</summary>
    public SubjugationReferenceData? m_SubjugationReferenceData { get; set; }

    /// <summary>Rewards of the last clear.</summary>
    public List<DropItem_Info> m_ClearRewardList { get; set; } = [];

    public static int ToDayMaxPlayCount => DefaultDataTBL.GetData(DefaultData.subjugation_play_num);

    public override void Init()
    {
        m_ToDayPlayCount = m_AdCount = m_LastIndex = m_ResetIndex = 0;
        ResetTimer.Reset();
        m_SubjugationReferenceData = null;
        m_ClearRewardList = [];
    }
}
