/*
 * Shows cards one at a time in the order they were queued. Apply queues a card and calls
 * ActionSummon only while the popup isn't active. ActionSummon takes the next card, shows the
 * light and schedules ShowResult, which a touch can also call sooner. OnOk then starts the next
 * card, or closes once the queue is empty.
 */
namespace Nivra.Game;

/// <summary>Cards in a new form step out of a light, one after the other. A touch shortens the wait.</summary>
public sealed class SummonCompletePopup : baseUI
{
    const double Suspense = 2.5;

    readonly Queue<CardData> dataList = [];
    readonly CardInfoUI card = new();
    readonly Particles stars = new(Bursts.Stars(48, 760, 56));
    Node ScreenAnim = null!, ResultGroup = null!, light = null!;
    Label NameText = null!;
    Call? result;

    public Action? ShowResultCall { get; set; }

    protected override void Layout(Node root)
    {
        root.Add(Over(
            ScreenAnim = Pressable(Place.Fill(), ShowResult, light = Shine(Place.At(0, 96, 720, 720), Style.Gold)),
            ResultGroup = Group(Place.Fill(),
                Glory(Place.At(0, 96, 960, 960)),
                card.At(Place.At(0, 96, 320, 400)),
                NameText = Heading("", Place.At(0, -160, 560, 64)),
                Button(Texts.Ok, Look.Primary, Place.At(0, -272, 256, Style.ButtonHeight), OnOk)),
            stars.At(Place.At(0, 96, 200, 200))));
        stars.Node.Hide();
    }

    public override void Sample() => Apply(InventoryManager.I.Invenlist.First(card => card.Star > 0));

    /// <summary>The heroine with this key has changed her element: she is another card now, and begins without a star.</summary>
    public static void Reborn(int id, int key)
    {
        if (InventoryManager.I.GetCardByKey(key) is not { } heroine) return;
        heroine.ApplyData(id, key);
        GlobalUI.Get<SummonCompletePopup>().Apply(heroine);
    }

    public void Apply(CardData shown)
    {
        dataList.Enqueue(shown);
        // While another card is on screen the new one only waits; OnOk takes it from the queue
        // later.
        if (!isActiveUI) ActionSummon();
    }

    void ActionSummon()
    {
        var next = dataList.Dequeue();
        card.SetUp(next.BaseData.ReferenceID, named: false);
        NameText.Text = next.NAME;
        (ScreenAnim.On, ResultGroup.On) = (true, false);
        Open();
        // The last card left the light at 1.6, so each one starts small again.
        light.Scale = new(.2f);
        light.ScaleTo(1.6f, Suspense);
        result = this.Later(Suspense, ShowResult);
    }

    void ShowResult()
    {
        // After a touch the timer is still pending, and would replay the stars and invoke
        // ShowResultCall a second time.
        result?.Cancel();
        (ScreenAnim.On, ResultGroup.On) = (false, true);
        stars.PlayOnce();
        // Runs once for each card shown, not once for the whole queue.
        ShowResultCall?.Invoke();
    }

    void OnOk()
    {
        if (dataList.Count > 0) ActionSummon();
        else Close();
    }

    protected override void OnClosed() => result?.Cancel();
}
