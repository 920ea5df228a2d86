namespace Qel.Protocol;

/// <summary>Wins of every game that the user has not been shown yet. Bonuses are coins, times are Unix seconds.</summary>
public class MatchAwards : NewsReply
{
    public List<MatchProjectModel> matchAwards { get; set; } = [];
    public List<LotyProOrderModel> lottoAwards { get; set; } = [];
    public List<LotyProOrderModel> pickAwards { get; set; } = [];
    public List<LotyProOrderModel> ball5Awards { get; set; } = [];
    public List<TreasureAwardModel> treasureAwards { get; set; } = [];
    public string? ball5OpenCode { get; set; }
    public long ball5OpenTime { get; set; }
    public double ball5Bonus { get; set; }
    public int ball5Issue { get; set; }
    public double ball5AdvertBonus { get; set; } // what a video can add
    public double ball5SparedStake { get; set; } // paid for draws after a win that ended their order, and given back
    public string? lottoOpenCode { get; set; }
    public long lottoOpenTime { get; set; }
    public double lottoBonus { get; set; }
    public double lottoAdvertBonus { get; set; } // what a video can add
    public string? pickOpenCode { get; set; }
    public long pickOpenTime { get; set; }
    public double pickBonus { get; set; }
    public double pickAdvertBonus { get; set; } // what a video can add
    public long? nextIn { get; set; } // the seconds until the next draw in which the user takes part, or his next reminder
}
