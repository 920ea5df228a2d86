/*
 * Runs messages through a marquee strip and checks their spacing, speed, order and removal. Each
 * test starts from an emptied strip, queues texts with ShowMessage and lets frames pass until
 * items appear below the line object. An item counts as running as long as it is a child of that
 * object, so the tests watch its parent to see when it leaves. Item positions are left edges,
 * measured from the left end of the strip.
 */
namespace Game.Tests.UI;

public class MarqueeTests : SampleWorld
{
    private UILanternController OpenEmpty()
    {
        var line = Open<UILanternController>("Marquee");
        // Drops what the sample shows by itself, so that the tests count only their own messages.
        line.ClearAllContentItem(true);
        return line;
    }

    private static List<UILanternMessageItem> Running(UILanternController line) => [.. line.Object.Below<UILanternMessageItem>()];

    [Theory, MemberData(nameof(EvenAndUneven))]
    public void Messages_run_behind_each_other_at_one_speed(int[] frames)
    {
        Lengths = frames;
        var line = OpenEmpty();
        var ids = new List<int>();
        line.OnCompleteTweenCallback += item => ids.Add(item.mInforData!.mMessageID);
        var strip = line.mViewMaskRectTrans.Size.X;
        var text = new string('M', 70);
        foreach (var end in "1234")
            line.ShowMessage(text + end);
        // Three of the four messages find room; the fourth has to wait, which the checks below
        // rely on.
        while (Running(line).Count < 3)
            Frame();

        var items = Running(line);
        var width = items[0].mWidth;
        Assert.True(width > strip);
        // The next message starts 20 units behind the end of the one before it. One width serves
        // for all three, as the texts differ only in their last digit.
        for (var i = 1; i < 3; i++)
            Assert.Equal(20, items[i].Rect.Position.X - items[i - 1].Rect.Position.X - width, 0.1f);
        foreach (var speed in Watch(() => items[2].Rect.Position.X, 3))
            Assert.Equal(-100, speed, 0.1f);

        // There is room for three. The first one waits for nobody when it comes to its end.
        Assert.Equal(3, Running(line).Count);
        var first = items[0];
        // The fourth message may not come in before the first has left its parent, so the count
        // stays at three in each frame until then.
        while (first.Object.Parent == line.Object)
        {
            Assert.Equal(3, Running(line).Count);
            Frame();
        }
        // By now the end of the first message has been reported, and just once.
        var firstId = Assert.Single(ids);
        Pass(2);
        Assert.Equal([firstId + 1, firstId + 2, firstId + 3], Running(line).ConvertAll(static item => item.mInforData!.mMessageID));
    }

    [Fact]
    public void A_short_message_starts_at_the_end_of_the_strip_and_leaves_it_fully()
    {
        var line = OpenEmpty();
        line.ShowMessage("short");
        line.ShowMessage(null);
        while (Running(line).Count == 0)
            Frame();
        var item = Running(line)[0];
        // At 100 units a second the tolerance covers about 0.034 seconds of travel since the
        // start.
        Assert.Equal(line.mViewMaskRectTrans.Size.X, item.Rect.Position.X, 3.4f);
        line.ShowMessage("next");
        Pass(3.1f);
        var next = Running(line)[1];
        // Behind a short message the gap is wider than the 20 units kept between long ones.
        Assert.True(next.Rect.Position.X > item.Rect.Position.X + item.mWidth + 20);
        var last = 0f;
        // Keeps the last position seen while the item still belongs to the strip.
        for (; item.Object.Parent == line.Object; Frame())
            last = item.Rect.Position.X;
        Assert.Equal(-item.mWidth - 20, last, 3.4f);
    }

    [Fact]
    public void New_messages_follow_those_that_run_or_take_their_place()
    {
        var line = OpenEmpty();
        line.ShowMessage("old");
        line.ShowMessage("never shown");
        Pass(1.6f);
        var old = Running(line);
        // With false the message that runs stays and the one that waits is dropped; with true, as
        // further down, the running ones go at once too.
        line.ClearAllContentItem(false);
        line.ShowMessage("new");
        Pass(3);
        Assert.Equal(["old", "new"], Running(line).ConvertAll(static item => $"{item.mInforData!.messageContent}"));
        Assert.Equal(old, Running(line)[..1]);

        // Hidden and shown again it goes on.
        line.Object.Active = false;
        line.ShowMessage("last");
        Pass(1);
        line.Object.Active = true;
        // The message given while the strip was hidden is there as well: old, new and last.
        Assert.Equal(3, Running(line).Count);

        line.ClearAllContentItem(true);
        Assert.Empty(Running(line));
        // Time passes once more to show that nothing queued comes in after the clearing.
        Pass(3);
        Assert.Empty(Running(line));
    }
}
