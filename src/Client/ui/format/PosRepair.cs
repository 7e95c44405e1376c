namespace Client.ui.format;

/// <summary>A value that moves at one speed. When the truth turns out to be elsewhere, it gets there smoothly, within a hundred frames.</summary>
public sealed class PosRepair(float x, float speed)
{
    private const int Frames = 100;

    private float beginNum = x, offsetPX, offsetNum;
    private double beginTime = Clock.Time;
    private int offsetFrameNum, offsetFrameTotal;

    public float GetDistance() => (float)(Clock.Time - beginTime) * speed;

    /// <summary>Where it is in truth.</summary>
    public void SetNum(float endNum)
    {
        offsetPX += endNum - beginNum;
        beginTime = Clock.Time;
        offsetNum = 0;
        offsetFrameNum = 0;
        offsetFrameTotal = Frames;
    }

    public void ResetRepair()
    {
        offsetNum = 0;
        offsetFrameNum = 0;
        offsetFrameTotal = 0;
    }

    /// <summary>Where to show it. Once a frame.</summary>
    public float GetRepair()
    {
        if (offsetFrameTotal > 0)
        {
            offsetNum = (float)Equations.easeInOutSine(++offsetFrameNum, 0, offsetPX, offsetFrameTotal);
            if (offsetFrameNum >= offsetFrameTotal)
            {
                beginNum += offsetPX + GetDistance();
                beginTime = Clock.Time;
                offsetPX = 0;
                ResetRepair();
                Log.C(Txt.Format("0,,,,,{0}", beginNum));
            }
        }
        return offsetNum + beginNum + GetDistance();
    }
}
