/*
 * Paints the harbour from back to front onto a Sketch: what Draw calls later covers what came
 * before, so the order of its lines is the depth of the picture. Banks of cloud go between the
 * lighthouse, the two ships and the quay and hide their lower parts. Planks and Moorings take
 * their places from the Quay plane, Cargo and Gangway from fixed spots. Whoever moves the near
 * ship or the quay has to move the ropes and the gangway by hand.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>A quay above the clouds on washing day: the Second Opinion lies at her ropes, the lighthouse floats beyond.</summary>
static class CloudHarbour
{
    const string Air = "#b8dcfc";

    static readonly Plain Quay = new(330, 480);

    static readonly Ramp
        Deck = new("#fff8dc", "#fcd8a0", "#e0a47c", "#946068"), Oak = new("#f8c890", "#b87c58", "#80546c", "#46305c"),
        Sail = new("#ffb8a0", "#f05c54", "#c03c5c", "#782c58"), Cream = new("#ffffff", "#fff4e0", "#c8c4e4", "#7c7cb0"),
        Navy = new("#98c0f8", "#3c64b8", "#2c448c", "#202c64"), Gold = new("#fffbd8", "#ffd064", "#d88c48", "#8c5048"),
        Rope = new("#fff8e0", "#e8cc98", "#b08c78", "#645060"), Cliff = new("#f0e0e0", "#b0a4c8", "#8484bc", "#5c64a4");

    public static void Draw(Sketch s)
    {
        Sky(s, 540, "0 #2468d0", "0.45 #60b0f4", "0.8 #c4e8ff", "1 #fff4dc");
        s.Light(60, 140, 380, "#c8f4ff", 0.7);
        Thunderhead(s);
        Lighthouse(s, 150, 430);
        CloudSea(s, 2, 520, 34, "#fffaf0", "#c8dcf8");
        // A negative size mirrors a shape left to right without turning it over, so the far ship
        // faces the other way. The near ship is the same drawing at full size.
        s.At(70, 596, -0.19, () => s.Faint(0.85, () => Ship(s)));
        CloudSea(s, 3, 596, 50, "#ffffff", "#b0ccf4");
        Balloon(s, 300, 186);
        Birds(s, "#ffffff", (246, 300, 15), (280, 326, 11), (226, 346, 9));
        s.Nearer();
        s.At(540, 620, 1, -3, () => Ship(s));
        CloudSea(s, 5, 680, 66, "#ffffff", "#9cbcf0");
        CloudSea(s, 8, 770, 76, "#f4f8ff", "#7ca0e4");
        Planks(s);
        Gangway(s);
        Moorings(s);
        Cargo(s);
        s.Nearer();
        Laundry(s);
        Corners(s);
    }

    static void Thunderhead(Sketch s)
    {
        var random = new Random(5);
        Billows(s, random, "#fffdf4", "#9cc4f4", 480, (470, 200, 86), (380, 300, 80), (600, 280, 100), (500, 380, 120),
            (700, 380, 90));
        Billows(s, random, "#fffaec", "#b4d4f8", 530, (320, 420, 64), (230, 470, 56), (420, 470, 70), (20, 440, 70));
        Wisp(s, 220, 180, 260, "#ffffff", 0.5, 3);
    }

    static void Lighthouse(Sketch s, double x, double y) => s.At(x, y, () =>
    {
        // The outline ends where it starts, which closes the ring. Its fill reaches Air at 100
        // down, so the rock dissolves into the sky instead of ending.
        s.Inked(Polygon(Rugged(new Random(3), 0.14, 2, (-104, 0),
            (100, 0), (70, 44), (24, 96), (-20, 70), (-70, 52), (-104, 0))), s.Down(0, 100, Cliff.Ground, Air), 0, () =>
            s.Fill("M20 0 34 40 14 100H110V0ZM-50 0-40 34-24 70-18 20Z", Cliff.Line, 0.35));
        s.Fill(Billow(new Random(2), -2, -2, 104, 10, 22), s.Down(-12, 12, "#b8e488", "#58a884"));
        Foliage(s, -66, -20, 30, 20, Mix(Ramp.Of("#60b478"), Air, 0.2), 2, 0, 7);
        s.Inked("M-36-4-22-200H22L36-4Q0 4-36-4Z", s.Round(-34, 34, Cream), 2, () =>
        {
            // Each stripe climbs 30 from left to right and runs past the tower on both sides; the
            // outline cuts it off, so the bands seem to wind round.
            s.Fill(Many(3, i => $"M-40 {-30 - i * 66}q40-2 80-30v-30q-40 28-80 30Z"), s.Round(-34, 34, Sail));
            s.Fill(Arch(-6, 0, 15, 26) + Arch(-4, -78, 8, 15) + Arch(-3, -146, 7, 13), Navy.Shade);
        });
        // The beam loses its light over a length of 330. It has to come before the lamp room,
        // which covers its point.
        s.Fill("M0-228 330-290V-190Z", s.Across(0, 330, "#fff8c8 0.8", "#fff8c8 0"));
        s.Inked(Box(-17, -244, 34, 40), s.Glow(0, -226, 24, "0.3 #ffffff", "1 #ffd064"), 2);
        s.Light(0, -226, 70, Wick, 0.8);
        s.Inked("M-34-206H34L24-194H-24Z", s.Round(-34, 34, Navy), 2);
        s.Line("M-33-218H33M-7-244v38M7-244v38" + Many(7, i => $"M{i * 11 - 33}-218v12"), Navy.Shade, 1.4);
        s.Inked("M-24-243Q-20-266-2-270L0-290 2-270Q20-266 24-243Z", s.Round(-24, 24, Sail), 2);
        Cottage(s, 56, 2, 0.46, Cream, Navy, 1.4);
    });

    /// <summary>
    /// Rigging and masts come first, so the sails lie over them, and Hull comes last, so the masts
    /// stand behind its rail.
    /// </summary>
    static void Ship(Sketch s) => s.Stamp(() =>
    {
        s.Line("M-262-176-40-470 110-410 200-170M-40-470-120-104M110-410 40-100" + Many(4, i => $"M-40-330 {i * 14 - 10}-96"),
            Oak.Line, 1.3);
        s.Rod("M110-100V-430M-40-90V-490M-170-122-266-178", Oak, 7, 2.4);
        s.Inked("M-40-490q26-12 48 0t52-4q-22 24-52 16t-48 6Z", Gold.Ground, 2);
        s.Inked("M110-430q20-8 34 0t36-2q-16 17-36 12t-34 4Z", Navy.Ground, 2);
        Canvas(s, 110, -396, 46, 76, Cream);
        Canvas(s, 110, -306, 66, 124, Sail);
        Canvas(s, -40, -452, 58, 92, Sail);
        Canvas(s, -40, -344, 88, 176, Sail);
        // The emblem isn't centred on the mast, because the sail bulges to the left: the middle of
        // its centre seam lies near (-70, -256).
        s.Spark(-66, -252, 46, Cream.Ground);
        s.At(-66, -252, 1, 45, () => s.Spark(0, 0, 28, Gold.Ground));
        s.Inked("M-250-182-106-378Q-170-270-150-176Q-200-196-250-182Z", s.Across(-220, -130, Cream.Light, Cream.Shade), 2.4);
        Hull(s);
    });

    static void Canvas(Sketch s, double x, double y, double half, double height, Ramp cloth) => s.At(x, y, () =>
    {
        // One seam from yard to foot, at a share of the half width from -1 (left edge) to 1 (right
        // edge). The yard slopes, so the left end starts 8 lower and the right end 8 higher. With
        // half 88 and height 176, Seam(-1) runs from (-88, 8) to about (-95, 184), bulging to the
        // left on the way.
        string Seam(double at) => $"{N(at * half)} {N(-at * 8)}C{N(at * half - half * 0.4)} {N(height * 0.3)} " +
            $"{N(at * half - half * 0.5)} {N(height * 0.7)} {N(at * half * 1.08)} {N(height - at * 8)}";
        // Goes down Seam(-1), along the arched foot and up the right side. The foot ends where
        // Seam(1) would, at 1.08 of the half width, so the inner seams fit the outline.
        s.Inked($"M{Seam(-1)}Q{N(-half * 0.2)} {N(height * 0.78)} {N(half * 1.08)} {N(height - 8)}" +
            $"Q{N(half * 0.66)} {N(height * 0.5)} {N(half)}-8Z",
            s.Across(-half * 1.5, half * 0.2, cloth.Light, cloth.Ground, cloth.Ground), 2.6, () =>
        {
            s.Fill($"M{Seam(0.6)}H200V-20Z", cloth.Shade, 0.85);
            s.Line(Many(4, i => "M" + Seam(i * 0.4 - 0.6)), cloth.Line, 1, 0.4);
        });
        s.Rod($"M{N(-half - 8)} 9 {N(half + 8)}-9", Oak, 5, 2.4);
    });

    static void Hull(Sketch s)
    {
        // The hull's outline, the blue band and the gold rail all begin with this path, so a
        // change here keeps the three together. It has to stay open, since each use adds its own
        // ending.
        const string Rail = "M-196-136Q-120-88 0-88T104-100V-140L214-160";
        // The parabola sets the posts' tops on the curve of the handrail, lowest near x = 4: post
        // 0 stands at x = -124 and starts at about -118.7. The hull, painted next, hides their
        // feet.
        s.Line("M-190-150Q-120-104 0-104T104-116" + Many(12, i => $"M{i * 20 - 124} {N(-104 - Math.Pow(i - 6.4, 2) * 0.36)}v20"),
            Oak.Shade, 3);
        s.Inked(Rail + "Q206-70 170 0Q100 50-60 40Q-170 10-196-136Z",
            s.Down(-100, 30, Oak.Ground, Oak.Ground, Oak.Shade), 3, () =>
        {
            s.Line(Many(6, i => $"M-200 {i * 16 - 96}Q-60 {i * 19 - 14} 220 {i * 16 - 86}"), Oak.Line, 1.2, 0.55);
            s.Fill(Rail + "V-84Q-40-14-200-96Z", Navy.Ground);
            s.Rod("M-200-96Q-40-14 214-84", Gold, 5, 2);
        });
        s.Rod(Rail, Gold, 6, 2.4);
        Panes(s, 130, -100, 13, 26, 3, 24);
        foreach (var (x, y) in (Spot[])[(-110, -82), (-56, -72), (0, -70), (56, -74)])
        {
            s.Oval(x, y, 9, 9, Gold.Ground);
            s.Oval(x, y, 6, 6, Navy.Line);
        }
        s.Rod("M-190-120C-226-140-214-176-196-166q8 8-3 13", Gold, 7, 2.4);
        // Six blades fan out, from 150 long at -14 degrees to 65 long at 31 degrees. Shorter ones
        // lie over longer ones, and the gold disc that follows covers the place where they meet.
        for (var i = 0; i < 6; i++)
            s.Inked(Leaf((-20 - i * 4, -30 + i), 150 - i * 17, -14 + i * 9, 0.16),
                s.Across(-20, 130, Cream.Shade, Cream.Ground, Cream.Light), 2.2);
        s.Inked("M-46-26a13 13 0 1 0 26 0a13 13 0 1 0-26 0Z", s.Round(-46, -20, Gold), 2.4);
    }

    static void Balloon(Sketch s, double x, double y) => s.At(x, y, 0.6, () =>
    {
        s.Line("M-14 46-8 72M14 46 8 72", Navy.Ground, 1.6);
        s.Fill("M-11 70H11L8 84H-8Z", Oak.Ground);
        s.Inked("M-14 48C-80-10-36-56 0-56S80-10 14 48Z", s.Round(-50, 50, Cream), 0, () =>
            s.Fill("M-9 48C-56-10-24-56 0-56C-14-50-22-10-3 48ZM9 48C56-10 24-56 0-56C14-50 22-10 3 48Z",
                s.Round(-50, 50, Gold)));
    });

    static void Gangway(Sketch s)
    {
        // A point on the gangway: share 0 is the near end and 1 the ship's end, side -1 and 1 are
        // its edges. The half width shrinks from 46 to 20, so On(0, -1) is (374, 796) and On(1, 1)
        // is (476, 534).
        Spot On(double share, int side) =>
            (double.Lerp(420, 456, share) + side * double.Lerp(46, 20, share), double.Lerp(796, 534, share));
        var plank = Polygon(On(0, -1), On(1, -1), On(1, 1), On(0, 1));
        s.Again(plank, Oak.Line, 5, 4);
        s.Inked(plank, s.Down(530, 796, Deck.Shade, Deck.Ground));
        // The power of 0.8 draws the rungs together with distance: the first gap is about 36 high,
        // the last between two rungs about 18.
        s.Rod(Many(12, i => Polyline(On(Math.Pow(i / 12.0, 0.8), -1), On(Math.Pow(i / 12.0, 0.8), 1))), Oak, 3, 0);
        foreach (var side in (int[])[-1, 1])
        {
            // Posts shrink with distance as the plank does: 60 high at the near end, 45 in the
            // middle, 30 at the ship.
            Spot Above(double share) => (On(share, side).X, On(share, side).Y - 60 + share * 30);
            s.Rod(Many(3, i => Polyline(On(i / 2.0, side), Above(i / 2.0))), Oak, 4.4, 2.4);
            s.Rod(Sag(Above(0), Above(0.5), 12) + Sag(Above(0.5), Above(1), 10), Rope, 2.4, 2);
        }
    }

    static void Planks(Sketch s)
    {
        const double Left = -640, Right = 1300, Far = 2.75;
        // Painted before the boards, which cover its inner half and leave a dark edge around the
        // quay.
        s.Line(Quay.Patch(Left, Right, 0.9, Far), Ink, 6);
        Quay.Boards(s, 5, Left, Right, 0.95, Far, 0.08, Deck);
        s.Within(Quay.Patch(Left, Right, 0.9, Far), () =>
        {
            var random = new Random(4);
            s.Fill(Billow(random, 640, 1010, 250, 60) + Billow(random, 60, 1160, 260, 70), "#6860b0", 0.11);
            s.Haze(260, 820, 330, 110, "#fffbe0", 0.5);
            Dusk(s, 880, "#643c78", 0.6);
        });
    }

    static void Moorings(Sketch s)
    {
        (double Aside, double Far)[] posts = [(700, 2.7), (-200, 2.7), (-610, 2.7), (-610, 2), (-560, 1.5)];
        // The first ends are fixed spots on the near ship: (350, 500) is its bow, 190 left of and
        // 120 above the place where Draw sets it. The other ends are the first two posts.
        s.Rod(Sag((350, 500), Quay.At(-200, 2.7, 110), 30) + Sag((700, 520), Quay.At(700, 2.7, 110), 50), Rope, 3.4, 2.4);
        for (var i = 0; i < posts.Length; i++)
        {
            var (aside, far) = posts[i];
            // Links posts 1 to 2, 2 to 3 and 3 to 4. The gap between 0 and 1 stays open for the
            // gangway, and stopping before 4 keeps i + 1 inside the array. Rope goes before its
            // two bollards, so they cover its ends.
            if (i is > 0 and < 4)
                s.Rod(Sag(Quay.At(aside, far, 120), Quay.At(posts[i + 1].Aside, posts[i + 1].Far, 120), 20), Rope, 4.4, 2.4);
            var (x, y) = Quay.At(aside, far);
            s.Footing(x + 4, y, 36 / far, 0.3);
            Bollard(s, x, y, 1.3 / far, Oak, Rope);
        }
        Gull(s, Quay.At(-610, 2.7, 160));
    }

    static void Gull(Sketch s, Spot perch) => s.At(perch.X, perch.Y, 0.8, () =>
    {
        s.Line("M-3 0v-12M4 0v-12", Gold.Shade, 2);
        s.Inked("M18-44 30-40 18-37Z", Gold.Ground, 2);
        s.Inked("M-32-24Q-8-24 2-34C0-54 22-54 20-36Q24-8 0-9Q-16-9-32-24Z", Cream.Light);
        s.Inked(Leaf((8, -24), 40, 178, 0.3), Cream.Shade, 1.6);
        s.Oval(13, -43, 1.7, 1.7, Ink);
    });

    static void Cargo(Sketch s)
    {
        s.Footing(650, 850, 96, 0.35);
        Crate(s, 626, 836, 0.9);
        // Stands on the crate below: that one's front top edge is 96 * 0.9 above 836, at about
        // 750.
        Crate(s, 648, 748, 0.66);
        Barrel(s, 590, 872, 0.72);
        s.Footing(110, 930, 56, 0.3);
        s.Oval(110, 912, 44, 20, Rope.Line);
        for (var turn = 0; turn < 4; turn++)
            s.Rod(Disc(110, 924 - turn * 7, 48 - turn * 2, 15), Rope, 7, 2.6);
        s.Rod("M150 912q30 30-6 44t34 22", Rope, 7, 2.6);
    }

    static void Crate(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        // Dividing by size undoes the scaling of At, so large and small crates get the same 3.6
        // outline.
        s.Inked("M0 0-24-24V-112H70L100-96V0Z", Oak.Ground, 3.6 / size);
        s.Fill("M0 0-24-24V-112L0-96Z", Mix(Oak.Ground, Oak.Light, 0.4));
        s.Fill("M-24-112H70L100-96H0Z", Oak.Light);
        s.Fill(Box(0, -96, 100, 96), Mix(Oak.Ground, Oak.Shade, 0.5));
        s.Line("M28-96V0M50-96V0M72-96V0M-12-102V-14", Oak.Line, 1.4, 0.6);
        s.Rod("M8-8 92-88M6-6V-90H94V-6Z", Oak, 10, 1.6);
    });

    static void Barrel(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        s.Footing(4, 0, 48, 0.3);
        s.Inked("M-38-110Q-56-56-38-4Q0 14 38-4Q56-56 38-110Q0-128-38-110Z", s.Round(-48, 48, Oak), 2 + 2 / size, () =>
        {
            s.Line("M-20-104Q-30-50-20 4M2-100V8M22-104Q32-50 22 4", Oak.Line, 1.3, 0.6);
            s.Rod("M-50-90Q0-68 50-90M-50-34Q0-10 50-34", Navy, 8, 1.6);
        });
        s.Oval(0, -110, 38, 10, Oak.Light);
        s.Oval(0, -109, 32, 7, Oak.Ground);
    });

    static void Laundry(Sketch s)
    {
        const string Shirt = "M-26 0H-8Q0 8 8 0H26L50 22 40 36 28 28Q34 56 42 76Q14 72-14 82Q-24 56-24 30L-34 40-46 26Z",
            Sock = "M-9 0H9L14 36 32 46Q36 60 20 58L-2 46Z", Towel = "M-38 0H38Q44 36 62 60Q36 56 20 68T-18 72Q-38 40-38 0Z";
        Spot from = (-20, 96), to = (400, -20);
        s.Rod(Sag(from, to, 26), Rope, 3, 2.4);
        foreach (var (share, cut, cloth, striped) in ((double, string, Ramp, bool)[])[(0.17, Shirt, Cream, true),
            (0.35, Sock, Sail, false), (0.54, Towel, Gold, false), (0.74, Sock, Cream, true)])
        {
            // Needs the same ends and sag as the rope above, or the washing leaves the line. The
            // tilt grows with share, as the rope gets steeper to the right: about -8 degrees for
            // the shirt, -22 for the last sock.
            var (x, y) = OnSag(from, to, 26, share);
            s.At(x, y, 1, -4 - share * 24, () =>
            {
                s.Inked(cut, s.Across(-20, 50, cloth.Ground, cloth.Ground, cloth.Shade), 3.6, () =>
                {
                    if (striped)
                        s.Line(Many(6, i => $"M-50 {14 + i * 13}q50 6 110-4"), Navy.Ground, 5);
                    s.Fill(Curve.Strand("-18,2,0 -10,40,7 2,76,0") + Curve.Strand("18,2,0 24,36,7 40,66,0"), cloth.Line, 0.25);
                });
                s.Rod(cut == Sock ? "M0-6V6" : "M-20-6V6M20-6V6", Oak, 4, 2.4);
            });
        }
    }

    static void Corners(Sketch s)
    {
        Barrel(s, 30, 1330, 1.7);
        Bollard(s, 690, 1320, 1.9, Oak, Rope);
        var buoy = Disc(648, 1236, 58);
        s.Rod(buoy, Cream, 30, 5);
        // Paints the same ring again in red, but only inside three wedges that start at its
        // centre. Path and width must match the pale ring; the outline is 0, so no ink crosses it.
        s.Within("M648 1236 560 1200V1130H620ZM648 1236 690 1140 740 1200ZM648 1236 560 1270 600 1330Z", () =>
            s.Rod(buoy, Sail, 30, 0));
    }
}
