namespace Nivra.Game;

/// <summary>Who is in the lobby today, or the pictures that the player hung up there instead.</summary>
sealed class LobbyGround : Component
{
    const double EachPicture = 10, Change = 1.2;
    const int OfAide = 3;

    /// <summary>Specks of light in the air.</summary>
    static readonly ParticleStyle motes = new()
    {
        Sprite = "shine/glow", Rate = 2.5f, Head = 12, Life = (7, 12), Speed = (4, 18), Angle = (50, 130), Size = (8, 22), Shape = SpawnShape.Box,
        Growth = [0, 1, .7f, 1, 0], Colors = [Color.Transparent, Colors.Read("ffe9a8"), Colors.Read("ffe9a8"), Color.Transparent],
    };

    readonly Live2DModel model = new Live2DModel(Place.BottomMiddle(0, -340, 936, 1664)).At(Place.Fill());
    readonly Node pictures;
    readonly Image picture, before;
    Sequence? show;
    SkinReferenceData? skin;
    bool greeted;

    public LobbyGround()
    {
        Node.Place = Place.Fill();
        Node.Add(model,
            pictures = Group(Place.Fill(), before = Picture("", Place.Fill(), Fit.Cover), picture = Picture("", Place.Fill(), Fit.Cover)),
            new Particles(motes).At(Place.Fill(0, 96, 0, 300)));
        model.oncharactertouch = Touch;
    }

    /// <summary>What she says; it lies in front of everything in the lobby.</summary>
    public CharacterTouchDialogue Dialogue { get; } = new();

    /// <summary>Anybody of those whom the player chose, or the pictures one after the other.</summary>
    public void Apply()
    {
        Dialogue.OnClose();
        show?.Stop();
        (pictures.On, skin) = (GameOption.bIsMainview, null);
        model.Node.On = !pictures.On;
        if (pictures.On)
        {
            show = Node.Run(Pictures());
            return;
        }
        var all = GameOption.BackgroundCharList;
        var card = all.Count > 0 ? InventoryManager.I.GetCardByIdx(all[World.Random.Next(all.Count)]) : null;
        skin = card == null ? null : SkinTBL.GetData(card.SkinID);
        if (skin != null) model.Apply(skin.ReferenceID);
        else model.Node.Hide();
    }

    /// <summary>Once, when the player comes in from outside.</summary>
    public void Greet()
    {
        if (greeted || skin == null) return;
        greeted = true;
        Speak(skin.Main_Dialogue_ID, string.Format(StringTBL.GetData(Texts.Dear), PlayerData.I.UserID));
    }

    void Touch()
    {
        model.OnCharacterTouchAni();
        if (skin!.Random_Dialogue_ID.Where(line => line > 0).ToArray() is { Length: > 0 } lines) Speak(lines[World.Random.Next(lines.Length)]);
    }

    void Speak(int line, string name = "") => Dialogue.SetUp(line, new(0, -70), model, name);

    IEnumerable<Wait> Pictures()
    {
        var all = GameOption.BackgroundIllustList[GameOption.SelectDeck];
        for (var last = -1; all.Count > 0;)
        {
            var next = World.Random.Next(all.Count);
            if (next == last && all.Count > 1) continue;
            if (next != last && IllustBGTBL.GetData(all[next]) is { } row)
            {
                before.Sprite = picture.Sprite;
                picture.Sprite = row.contents_type == OfAide ? $"aide_full_{row.illust_id}" : $"story_illust_{row.illust_id}";
                picture.Node.Opacity = 0;
                picture.Node.FadeTo(1, Change);
            }
            last = next;
            yield return Wait.For(EachPicture);
        }
    }
}
