using Nivra.Content.Maps;
using Nivra.Content.Puzzles;

namespace Nivra.Content;

/// <summary>All that is drawn by code, and where in content/ it goes. The same code always writes the same files.</summary>
static class Drawings
{
    public static void Write(string root)
    {
        var content = new Folder(root)["content"];
        var art = content["art"];
        Cast.Write(art["heroines"], content);
        Companions.Write(art["aides"], content);
        Bosses.Write(art["world/monsters"]);
        Places.Write(art["places"]);
        Scenes.Write(art["scenes"].Emptied());
        Map.Write(art["places"], content["tables"]);
        CrowdedPictures.Write(art["places"], art["interface/things"].Emptied(), content);
        Frames.Write(art["interface/cards"]);
        Bits.Write(art["effects"]);
        Lights.Write(art["summon"]);
        Title.Write(art["title"]);
        Lettering.Write(art["interface/title"]);
        Icon.Write(art, new Folder(root)["src/Game"]);
    }
}
