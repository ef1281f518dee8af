namespace Nivra.Game;

/// <summary>Who is in the lobby today, or the pictures that the player hung up there instead.</summary>
sealed class LobbyGround : Component
{
    /// <summary>Specks of light in the air.</summary>
    static readonly ParticleStyle motes = new()
    {
        Sprite = "shine/glow", Rate = 2.5f, Head = 12, Life = (7, 12), Speed = (4, 18),
        Angle = (50, 130), Size = (8, 22), Shape = SpawnShape.Box, Growth = [0, 1, .7f, 1, 0],
        Colors = [Color.Transparent, Colors.Read("ffe9a8"), Colors.Read("ffe9a8"), Color.Transparent],
    };

    readonly Live2DModel model = new Live2DModel(Place.BottomMiddle(16, -136, 783, 1392)) { FollowsDay = true }.At(Place.Fill());
    readonly Node pictures = new BackgroundPictures().At(Place.Fill());
    SkinReferenceData? skin;

    public LobbyGround()
    {
        Node.Place = Place.Fill();
        Node.Add(model, pictures, new Particles(motes).At(Place.Fill(0, 96, 0, 300)));
        model.oncharactertouch = Touch;
    }

    /// <summary>What she says; it lies in front of everything in the lobby.</summary>
    public CharacterTouchDialogue Dialogue { get; } = new();

    /// <summary>Anybody of those whom the player chose, or the pictures one after the other.</summary>
    public void Apply()
    {
        Dialogue.OnClose();
        (pictures.On, skin) = (GameOption.bIsMainview, null);
        model.Node.On = !pictures.On;
        if (pictures.On) return;
        var all = GameOption.BackgroundCharList;
        var card = all.Count > 0 ? InventoryManager.I.GetCardByIdx(all[World.Random.Next(all.Count)]) : null;
        skin = card == null ? null : SkinTBL.GetData(card.SkinID);
        if (skin != null) model.Apply(skin.ReferenceID);
        else model.Node.Hide();
    }

    /// <summary>She answers beside her, between the round buttons and the banners.</summary>
    void Touch()
    {
        model.OnCharacterTouchAni();
        if (skin!.Random_Dialogue_ID.Where(line => line > 0).ToArray() is { Length: > 0 } lines)
            Dialogue.SetUp(lines[World.Random.Next(lines.Length)], new(186, -8), model);
    }
}
