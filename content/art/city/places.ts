/** The places of the city that are no houses: squares, ruins, gates and things that float. */
import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { blob, circle, disc, ellipse, line, path, place, rect } from '../../draw/shape';
import { banner, crate, lantern, roof, terrace } from '../scene/building';
import { island, lotus, meadow, sparks, stone, tree, waterfall } from '../scene/nature';
import type { Building } from './building';

/** 召唤阵: a dais with runes of light and the crystal that calls heroes. */
const summoning: Building = {
  width: 320,
  height: 250,
  below: 64,
  glow: 6,
  // As in the other places here, x 0 is the middle and y grows downwards, so whatever rises has a
  // negative y.
  draw() {
    // Flattened to 0.36 of its width to lie on the dais, whose inner disc of 106 by 38 has nearly
    // the same proportion. Another factor would make the rings seem to tilt off the floor.
    const ring = (r: number, stroke: string, width: number, dash?: string) =>
      path(disc(0, 0, r, r * 0.36), { stroke, width, dash });
    // Clear at one end and 0.8 opaque at the other, so the beam has no visible rim where it
    // dissolves.
    const beam = gradient([
      [0, '#7ae8ff', 0],
      [1, '#7ae8ff', 0.8],
    ]);
    // The y is that of its foot: the shaft rises 44 and the point another 14, so a pillar at -30
    // ends at -88. The strip of light runs from 40 to 18 above the foot.
    const pillar = (x: number, y: number) =>
      blob(`M${x - 9},${y} v-44 l9,-14 l9,14 v44 z`, '#d0c4b4', { rim: 4 }) + line(`M${x},${y - 40} v22`, '#6ae8ff', 4);
    // Order gives the depth. The two rear pillars at y -30 come before the runes, the beam and the
    // crystal; the four at 2 and 38 come after and so stand in front of the light. The runes are
    // drawn about their own centre and moved to 0,-8, the middle of the inner disc, so both must
    // move together.
    return (
      ellipse(0, 34, 156, 50, { fill: '#1a1020', alpha: 0.35 }) +
      blob('M-146,-4 A146,52 0 0 0 146,-4 V20 A146,52 0 0 1 -146,20 Z', '#a89a92') +
      blob(disc(0, -4, 146, 52), '#e0d4c4') +
      line('M-100,34 l-8,14 M0,48 v16 M100,34 l8,14', '#8a7c74', 3) +
      blob(disc(0, -8, 106, 38), '#46568c', { rim: 4, top: 0.1 }) +
      pillar(-74, -30) +
      pillar(74, -30) +
      place(
        0,
        -8,
        glow(0, 0, 116, '#5ad8ff', 0.95, 44) +
          ring(92, '#bff4ff', 4) +
          ring(74, '#7ae0ff', 2.5, '10 7') +
          ring(50, '#fff', 3) +
          path('M-48,0 L24,-15 L24,15 Z M48,0 L-24,-15 L-24,15 Z', { stroke: '#d8fbff', width: 2.5 }),
      ) +
      path('M-58,-8 L-88,-226 H88 L58,-8 Z', { fill: beam }) +
      glow(0, -96, 70, '#9af0ff', 0.95) +
      blob('M0,-158 L26,-108 L0,-48 L-26,-108 Z', '#5ad0ff', {
        lights: ['M0,-158 L-26,-108 L-6,-100 Z'],
        lightAlpha: 0.9,
        shades: ['M0,-158 L26,-108 L0,-48 Z'],
      }) +
      [-40, 44].map((x, i) => blob(`M${x},${-120 - i * 30} l8,12 l-8,14 l-8,-14 z`, '#b0f0ff', { rim: 3 })).join('') +
      pillar(-124, 2) +
      pillar(124, 2) +
      pillar(-72, 38) +
      pillar(72, 38) +
      sparks('summon', 12, -84, -210, 168, 170, '#c8f8ff')
    );
  },
};

/** 云游商人: a junk from far away, loaded higher than is wise. */
const traveller: Building = {
  width: 260,
  height: 232,
  below: 26,
  draw() {
    // The x is that of the mast and y the lower edge, with h measured upwards. All corners are
    // shares of w, uneven on purpose of the shape: 0.4 to the left and 0.52 to the right at the
    // top, 0.5 and 0.56 at the bottom, with the right edge bowed outwards as if full of wind.
    const sail = (x: number, y: number, w: number, h: number, colour: string) => {
      const ribs = Array.from({ length: 4 }, (_, i) => {
        // Gives 0.2, 0.4, 0.6 and 0.8, so no rib falls on the upper or lower edge of the sail.
        const t = (i + 1) / 5;
        // Each end slides in a straight line from the upper corner to the lower one: 0.4 to 0.5 on
        // the left, 0.52 to 0.56 on the right. These shares repeat those of the outline below and
        // must change with it. In the large sail the first rib, t 0.2, lies at y -166.8 and runs
        // from x -71.3 to 8.4. The control point 9 lower makes it sag.
        return `M${x - w * (0.4 + 0.1 * t)},${y - h * (1 - t)} Q${x},${y - h * (1 - t) + 9} ${x + w * (0.52 + 0.04 * t)},${y - h * (1 - t)}`;
      });
      // The ribs are joined into one path, so a single line call draws them over the cloth in a
      // darker tone of its own colour.
      return (
        blob(
          `M${x - w * 0.4},${y - h} Q${x + w * 0.1},${y - h - 12} ${x + w * 0.52},${y - h + 6} Q${x + w * 0.74},${y - h * 0.5} ${x + w * 0.56},${y} Q${x},${y + 10} ${x - w * 0.5},${y} Q${x - w * 0.3},${y - h * 0.5} ${x - w * 0.4},${y - h} Z`,
          colour,
          { rim: 4.5 },
        ) + line(ribs.join(' '), dark(colour, 0.42), 3)
      );
    };
    // Masts, sails and load come before the hull, so they seem to stand inside it. Each mast is
    // drawn twice along the same path, 9 dark under 5 light, which leaves a rim of 2; change both
    // paths together. The ripples come last and cross the bottom of the hull, so the boat sits in
    // the water instead of on it.
    return (
      ellipse(0, 12, 122, 16, { fill: '#1c5a78', alpha: 0.4 }) +
      line('M-36,-30 V-204 M48,-30 V-170', '#3a1a0c', 9) +
      line('M-36,-30 V-204 M48,-30 V-170', '#9a6434', 5) +
      sail(-36, -66, 84, 126, '#e8702e') +
      sail(50, -62, 62, 96, '#f2b43a') +
      blob('M-38,-206 q20,-8 40,2 l-8,8 l8,8 q-20,-6 -40,2 z', '#d8322e', { rim: 3 }) +
      crate(-76, -28, 30, 20) +
      crate(-44, -28, 26, 28) +
      blob(['M-10,-28 q-10,-34 12,-40 q24,6 14,40 z'], '#7a5ac0', { rim: 3.6 }) +
      line('M-6,-52 q8,6 16,0', '#ffd65a', 4) +
      blob('M20,-28 h26 v-18 q-13,-10 -26,0 z', '#d8a040', { rim: 3.6 }) +
      blob('M64,-26 V-54 H104 V-26 Z', '#b8502e', { rim: 4 }) +
      roof(84, -52, 44, 18, '#2f7a8c') +
      blob('M-122,-40 Q-96,-26 -70,-26 H80 Q108,-28 122,-46 Q114,2 84,14 H-78 Q-112,4 -122,-40 Z', '#9a5a34', {
        lights: ['M-116,-34 Q-90,-22 -68,-22 H84 l-2,7 H-70 Q-100,-18 -114,-28 Z'],
        shades: ['M-110,-4 H112 V20 H-110 Z'],
      }) +
      line('M-104,-10 H106', '#e2ab3e', 4) +
      circle(-88, -18, 7, { fill: '#fff', stroke: colours.rim, width: 3 }) +
      circle(-89, -18, 3, { fill: colours.rim }) +
      lantern(-112, -70, 0.46) +
      lantern(116, -62, 0.42) +
      line('M-120,12 q14,-7 28,0 t28,0 M40,16 q14,-7 28,0 t28,0', '#e8faff', 3.4, 0.85)
    );
  },
};

/** 论道会: an eight-sided stage under four banners; the best of the city meet here. */
const debate: Building = {
  width: 320,
  height: 200,
  below: 62,
  draw() {
    // Six corners about x 0, widest at y, with the far and near edges half as long as the full
    // width. For 142, 42 and 0 the near edge runs from -71,42 to 71,42. The side wall of the stage
    // repeats these near corners by hand and drops them by 18, so a new size has to be entered
    // there as well.
    const stage = (w: number, h: number, y: number) =>
      `M${-w},${y} L${-w * 0.5},${y - h} H${w * 0.5} L${w},${y} L${w * 0.5},${y + h} H${-w * 0.5} Z`;
    // Drawn about the foot of its frame and then moved to y -34. The disc hangs at -40 with a
    // radius of 19, which leaves 13 between it and the crossbeam at -72.
    const gong =
      line('M-24,0 V-72 H24 V0', '#3a1a0c', 9) +
      line('M-24,0 V-72 H24 V0', '#a8342a', 5.4) +
      blob(disc(0, -40, 19), '#e8b84a', {
        rim: 4,
        lights: ['M-14,-46 q6,-10 18,-9 q-10,5 -12,13 z'],
        lightAlpha: 0.8,
      }) +
      circle(0, -40, 7, { stroke: '#8a5a14', width: 2.4 });
    // The gong and the banners at y -18 come before the stage, so its surface covers whatever of
    // them reaches below the far edge. The banners at y 36 come after it and stand in front. The
    // sign in the middle is an ellipse of 62 by 21 divided by arcs of exactly half that, 31 by
    // 10.5; other radii would not meet at the centre.
    return (
      ellipse(0, 26, 156, 40, { fill: '#2a2030', alpha: 0.3 }) +
      banner(-112, -18, 1, '#d8402e') +
      banner(112, -18, 1, '#2f6fc0', true) +
      place(0, -34, gong) +
      blob(`M-142,0 L-71,42 H71 L142,0 V18 L71,60 H-71 L-142,18 Z`, '#a8988c', { bottom: 0.4 }) +
      blob(stage(142, 42, 0), '#e8dcc8') +
      path(stage(120, 34, 0), { stroke: '#c23a2a', width: 5 }) +
      place(
        0,
        0,
        path(disc(0, 0, 62, 21), { fill: '#fbf6ea', stroke: colours.gold, width: 4 }) +
          path('M-62,0 A62,21 0 0 1 62,0 A31,10.500 0 0 1 0,0 A31,10.500 0 0 0 -62,0 Z', { fill: '#3a3450' }) +
          ellipse(-31, 1, 7, 2.6, { fill: '#3a3450' }) +
          ellipse(31, -1, 7, 2.6, { fill: '#fbf6ea' }),
      ) +
      lantern(-142, -16, 0.5) +
      lantern(142, -16, 0.5) +
      place(-90, 36, banner(0, 0, 0.66, '#e0a21c')) +
      place(90, 36, banner(0, 0, 0.66, '#3c9a52', true))
    );
  },
};

/** 上古战场: the gate of an old war; the swords of giants still stand in the ground. */
const battlefield: Building = {
  width: 350,
  height: 262,
  below: 20,
  glow: 4,
  draw() {
    // Drawn point down about the place where it enters the ground, so size and turn leave that
    // spot where it is. The replace lifts the start of the grip from -108 to -144: with its length
    // of 36 it then ends at -108, on the guard, and the knob at -148 sits on top. The two calls
    // lean opposite ways, by -13 and 16.
    const sword = (x: number, y: number, size: number, turn: number, jewel: string) =>
      place(
        x,
        y,
        blob('M-13,0 V-96 H13 V0 L0,16 Z', '#b8c4d4', {
          rim: 5,
          lights: ['M-11,-96 h10 v110 h-10 z'],
          lightAlpha: 0.7,
        }) +
          blob('M-34,-96 Q0,-84 34,-96 V-110 Q0,-100 -34,-110 Z', '#b8863a', { rim: 4.5 }) +
          blob('M-6,-108 h12 v36 h-12 z'.replace('-108', '-144'), '#7a3a2a', { rim: 4 }) +
          blob(disc(0, -148, 10), '#d8a040', { rim: 4 }) +
          circle(0, -103, 5, { fill: jewel, stroke: colours.rim, width: 2 }),
        size,
        turn,
      );
    // Rises from y 0 to h, with a capital 13 higher. The joints are shares of h and move with it:
    // at 132 they lie at -39.6 and about -81.8.
    const column = (x: number, h: number) =>
      blob(`M${x - 19},0 V${-h} H${x + 19} V0 Z`, '#a8a0a8', { rim: 5, shades: [`M${x + 4},${-h} h30 v${h} h-30 z`] }) +
      line(`M${x - 16},${-h * 0.3} h32 M${x - 16},${-h * 0.62} h32`, '#6f6876', 3) +
      blob(`M${x - 26},${-h} h52 v-13 h-52 z`, '#bcb4bc', { rim: 4 });
    // The glow comes first and shines out from behind the swords and columns. The lintel follows
    // the columns because it must cover their capitals, which reach from -132 to -145. The skull
    // comes after the lintel and hides its middle; head and horns are one blob, so they share
    // colour and rim. Banners and stones stand in front of everything but the sparks.
    return (
      ellipse(0, 6, 156, 18, { fill: '#2a2030', alpha: 0.35 }) +
      glow(0, -76, 96, '#ff7a4a', 0.75) +
      sword(-118, 4, 1.1, -13, '#e8402e') +
      sword(124, 4, 0.95, 16, '#3a9ae0') +
      column(-62, 132) +
      column(62, 132) +
      path('M-40,0 V-118 Q0,-150 40,-118 V0 Z', {
        fill: gradient([
          [0, '#3a1838'],
          [0.6, '#b83a3a'],
          [1, '#ffb05a'],
        ]),
      }) +
      blob('M-98,-146 Q-60,-168 0,-166 Q60,-168 98,-146 L86,-128 Q0,-142 -86,-128 Z', '#8f8794', { rim: 5 }) +
      place(
        0,
        -174,
        blob(
          [
            'M-26,6 Q-32,-34 0,-36 Q32,-34 26,6 L16,10 L14,24 H-14 L-16,10 Z',
            'M-22,-26 Q-46,-40 -50,-66 Q-26,-56 -8,-34 Z',
            'M22,-26 Q46,-40 50,-66 Q26,-56 8,-34 Z',
          ],
          '#efe6d2',
          { rim: 4.5 },
        ) +
          path('M-18,-12 L-4,-4 L-16,4 Z M18,-12 L4,-4 L16,4 Z', { fill: '#d8322e', stroke: '#3a1410', width: 2.5 }) +
          line('M-7,14 v9 M0,14 v10 M7,14 v9', '#8a7a6a', 2.6),
      ) +
      banner(-34, 6, 0.62, '#8a2434', true) +
      banner(34, 6, 0.62, '#8a2434') +
      stone(-86, 12, 34) +
      stone(92, 12, 28) +
      stone(-140, 14, 22) +
      sparks('war', 10, -50, -140, 100, 130, '#ff9a4a')
    );
  },
};

/** 位面之战: a ring that opens on another world. */
const planes: Building = {
  width: 270,
  height: 282,
  below: 74,
  glow: 8,
  draw() {
    const arms = Array.from({ length: 5 }, (_, i) => {
      // Five arms, so each is turned by a fifth of a circle, 72 degrees.
      const a = (i * 2 * Math.PI) / 5;
      // A point at distance r, turned in radians from the arm's own angle. One decimal keeps the
      // path short: for the first arm, r 72 and turn 0.7 give "55.1,46.4".
      const at = (r: number, turn: number) =>
        `${(r * Math.cos(a + turn)).toFixed(1)},${(r * Math.sin(a + turn)).toFixed(1)}`;
      // Runs from the centre out to 62, across to 72 and back to the centre. No point or control
      // point lies farther out than 74, so an arm cannot leave the disc of 80 that it turns in.
      // The outer points have the larger turns, which bends all arms the same way into a whirl.
      return `M0,0 Q${at(34, 0.5)} ${at(62, 1.25)} Q${at(74, 0.95)} ${at(72, 0.7)} Q${at(40, 0.2)} 0,0 Z`;
    });
    // Drawn about a point inside it, so size and turn change the shard without moving it.
    const shard = (x: number, y: number, size: number, turn: number) =>
      place(
        x,
        y,
        blob('M0,-30 L14,-6 L4,26 L-12,8 Z', '#b48aff', { rim: 4, lights: ['M0,-30 L-12,8 L-2,0 Z'], lightAlpha: 0.8 }),
        size,
        turn,
      );
    // Disc, arms, ring and gems all share the centre 0,-112, written out in each call, so moving
    // the gate means changing every one. The dark ring of width 19 on radius 86 covers 76.5 to
    // 95.5 and so hides the edges of both discs at 80 and 82. The lighter ring of 13 leaves 3 of
    // dark on either side, and the gems come after both.
    return (
      island(0, 0, 230, '#8a9ad8', '#7a6a98', 72) +
      terrace(0, 2, 132, 16, 44, '#c8c0e0') +
      glow(0, -112, 130, '#8a5aff', 0.8) +
      circle(0, -112, 82, { fill: '#1c1440' }) +
      circle(0, -112, 80, {
        fill: gradient([
          [0, '#5a2ab0'],
          [0.5, '#2a6ad0'],
          [1, '#5ad8e8'],
        ]),
      }) +
      place(
        0,
        -112,
        arms.map((d) => path(d, { fill: '#e0d0ff', alpha: 0.6 })).join('') +
          circle(0, 0, 13, { fill: '#fff' }) +
          glow(0, 0, 36, '#ffffff', 0.9),
      ) +
      circle(0, -112, 86, { stroke: colours.rim, width: 19 }) +
      circle(0, -112, 86, { stroke: '#7a6ab0', width: 13 }) +
      circle(0, -112, 90, { stroke: '#c8b8f8', width: 2.6, alpha: 0.8 }) +
      Array.from({ length: 8 }, (_, i) => {
        // Steps of 45 degrees. The 0.4 is about 23 degrees, half a step, so no gem sits at the
        // very top, bottom or side.
        const a = (i * Math.PI) / 4 + 0.4;
        // Radius 86 is the middle line of the ring; the first gem lands at about 79.2,-78.5. Only
        // the position goes round, so all gems stay upright.
        return place(
          86 * Math.cos(a),
          -112 + 86 * Math.sin(a),
          blob('M0,-13 L11,0 L0,13 L-11,0 Z', '#ffd65a', { rim: 3.4 }),
        );
      }).join('') +
      shard(-116, -150, 0.9, -18) +
      shard(114, -92, 0.7, 24) +
      shard(96, -214, 0.6, 8) +
      sparks('planes', 12, -120, -230, 240, 200, '#d8c8ff')
    );
  },
};

/** 修罗试炼: a demon's mouth in the red rock; whoever comes out again is a master. */
const asura: Building = {
  width: 290,
  height: 260,
  below: 18,
  glow: 6,
  // Built up from the rock to the face. The glow of the eyes comes before their shapes, so it
  // spreads round them and not over them. Among the teeth, i % 3 is 0 for the first and last:
  // these start at -70 and are 36 long, while the inner two start at -79 and are 24 long, because
  // the upper lip is highest in the middle. The step is drawn over the mouth's lower edge, and the
  // sparks come last.
  draw: () =>
    ellipse(0, 6, 142, 16, { fill: '#2a1020', alpha: 0.35 }) +
    blob(
      'M-134,4 Q-140,-90 -96,-150 L-108,-204 L-58,-176 L-34,-232 L0,-188 L34,-232 L58,-176 L108,-204 L96,-150 Q140,-90 134,4 Z',
      '#8a3038',
      {
        rim: 5,
        shades: ['M30,-240 h120 v250 h-90 z'],
        lights: ['M-96,-150 Q-60,-186 0,-184 l0,12 Q-56,-172 -84,-138 Z'],
        lightAlpha: 0.3,
      },
    ) +
    line('M-100,-60 q16,-10 14,-34 M106,-50 q-18,-12 -14,-36 M-70,-150 q10,10 4,26', '#4a141c', 4, 0.7) +
    blob(
      ['M-92,-156 Q-140,-178 -146,-236 Q-104,-220 -64,-172 Z', 'M92,-156 Q140,-178 146,-236 Q104,-220 64,-172 Z'],
      '#e8dcc4',
      { rim: 5 },
    ) +
    glow(-44, -124, 34, '#ffb02a', 0.95) +
    glow(44, -124, 34, '#ffb02a', 0.95) +
    path('M-74,-140 L-20,-116 Q-46,-96 -70,-112 Z M74,-140 L20,-116 Q46,-96 70,-112 Z', {
      fill: '#ffe05a',
      stroke: '#3a0c10',
      width: 5,
    }) +
    path('M-42,-122 l8,4 M42,-122 l-8,4', { stroke: '#3a0c10', width: 7 }) +
    path('M-66,0 Q-70,-76 0,-80 Q70,-76 66,0 Z', {
      fill: gradient([
        [0, '#2a0810'],
        [0.55, '#c8321e'],
        [1, '#ffc04a'],
      ]),
      stroke: colours.rim,
      width: 6,
    }) +
    [-44, -15, 15, 44]
      .map((x, i) =>
        blob(`M${x - 11},${i % 3 ? -79 : -70} l11,${i % 3 ? 24 : 36} l11,${i % 3 ? -24 : -36} z`, '#fff6e0', {
          rim: 3.4,
        }),
      )
      .join('') +
    blob('M-40,8 L-26,-12 H26 L40,8 Z', '#6a5a60', { rim: 4 }) +
    line('M-33,-2 H33', '#3a2a30', 2.4) +
    lantern(-92, -28, 0.6) +
    lantern(92, -28, 0.6) +
    sparks('asura', 14, -70, -90, 140, 90, '#ff8a2a'),
};

/** 仙台悟道: a lotus of stone in the sky, the old tree, and room for one who thinks. */
const enlightenment: Building = {
  width: 300,
  height: 240,
  below: 110,
  glow: 4,
  // The waterfall comes before the island, so the rock covers it where they overlap. Flower,
  // cushion, figure, glow and rays are all centred on x 10, and the petals mirror each other about
  // that line, so they have to be moved as one. Petals are listed from the outside in, which lets
  // the upright one in the middle lie over its neighbours.
  draw: () =>
    waterfall(-78, 8, 16, 96) +
    island(0, 0, 250, '#8fc86a', '#a89084', 92) +
    rays(10, -110, 120, 16, '#fff3b0', 0.3) +
    glow(10, -104, 84, '#fff0a8', 0.85) +
    tree(-74, -2, 0.92, '#f59ab8', 'bodhi') +
    blob(
      [
        'M-26,0 Q-60,-6 -58,-34 Q-30,-30 -10,-6 Z',
        'M46,0 Q80,-6 78,-34 Q50,-30 30,-6 Z',
        'M-8,2 Q-36,-22 -24,-46 Q-2,-34 6,-4 Z',
        'M28,2 Q56,-22 44,-46 Q22,-34 14,-4 Z',
        'M10,4 Q-10,-28 10,-54 Q30,-28 10,4 Z',
      ],
      '#ffb8cc',
      { rim: 4, top: 0.5 },
    ) +
    blob(disc(10, -4, 52, 11), light('#f59ab8', 0.4), { rim: 4 }) +
    // A cushion of light above the flower
    ellipse(10, -72, 30, 8, { fill: '#fff6c8', stroke: colours.gold, width: 3 }) +
    circle(10, -104, 25, { stroke: '#fff8d8', width: 4, alpha: 0.9 }) +
    circle(10, -104, 13, { fill: '#fffbe8', alpha: 0.9 }) +
    rect(86, -28, 24, 28, { fill: '#b8a898', stroke: colours.rim, width: 4 }) +
    line('M90,-20 h16 M90,-12 h16', '#5a4a44', 2.4) +
    tree(112, 0, 0.4, '#8cc65a', 'bodhi2') +
    lotus(-20, 8, 0.8) +
    meadow('sky', 18, -110, 0, 220, 8, '#8fc86a') +
    sparks('sky', 10, -60, -190, 150, 120, '#fff3b0'),
};

/**
 * The shorthand makes each constant's name its key, so renaming a constant renames the place for
 * whoever looks it up.
 */
export const places = { summoning, traveller, debate, battlefield, planes, asura, enlightenment };
