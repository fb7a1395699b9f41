/** The houses of the city. */
import { colours, dark } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { blob, circle, disc, line, path, place } from '../../draw/shape';
import { label } from '../../draw/text';
import { starPath } from '../kit/marks';
import {
  awning,
  balustrade,
  banner,
  crate,
  finial,
  hall,
  lantern,
  lanternRope,
  roof,
  storey,
  terrace,
} from '../scene/building';
import { meadow, sparks, stone, tree } from '../scene/nature';
import type { Building } from './building';

/**
 * Drawn around its own middle, so x and y name the centre and size scales it in place. The gold
 * frame is 60 wide inside; two characters at 22 take about 44 of it, and a longer text would need
 * a smaller label.
 */
const board = (text: string, x: number, y: number, size = 1) =>
  place(
    x,
    y,
    blob('M-34,-13 H34 V13 H-34 Z', '#1f4a7a', { rim: 3.4 }) +
      path('M-30,-9.500 H30 V9.500 H-30 Z', { stroke: colours.gold, width: 2 }) +
      label(text, 0, 8, 'title', { size: 22, width: 3, stroke: '#0c1c30' }),
    size,
  );

/** 天机阁: the great hall on its white terrace, an armillary sphere turning above the roofs. */
const secrets: Building = {
  width: 380,
  height: 372,
  below: 16,
  glow: 6,
  draw() {
    // Dark at 7 under gold at 4 leaves a rim of 1.5 on both sides. The turn is about 0,0, so the
    // rings share one centre, which place moves above the roof afterwards.
    const ring = (rx: number, ry: number, turn: number) =>
      `<g transform="rotate(${turn})">${path(disc(0, 0, rx, ry), { stroke: '#7a4a14', width: 7 }) + path(disc(0, 0, rx, ry), { stroke: '#ffd65a', width: 4 })}</g>`;
    // The side halls stand 16 lower than the main hall and are drawn before it, so the main hall
    // covers them where they meet.
    const wing = (x: number) =>
      hall(x, -14, 74, 1, { roof: '#2a9a86', wall: '#c4452f', floor: 46, terrace: 12 }).drawing;
    const main = hall(0, -30, 196, 3, { roof: '#1f8f7c', wall: '#c8402e', floor: 58, taper: 0.7, terrace: 20 });
    // The light around the sphere is centred at -324 with a reach of 52, so it comes to -376, 4
    // above the stated height of 372. The glow of 6 on this building makes room for that; raise
    // the sphere and the height has to grow with it.
    return (
      terrace(0, 0, 336, 34, 96, '#e6dccb') +
      wing(-124) +
      wing(124) +
      main.drawing +
      glow(0, -324, 52, '#ffe27a', 0.9) +
      place(
        0,
        -322,
        ring(30, 30, 0) +
          ring(30, 11, 24) +
          ring(30, 11, -40) +
          circle(0, 0, 8, { fill: '#3fc8a0', stroke: '#0c4a36', width: 2.5 }),
      ) +
      board('天机', 0, -104) +
      balustrade(-164, -56, -32) +
      balustrade(56, 164, -32) +
      lantern(-66, -62, 0.5) +
      lantern(66, -62, 0.5) +
      meadow('secrets', 14, -160, -4, 90, 12, '#8dbb52') +
      meadow('secrets2', 14, 70, -4, 90, 12, '#8dbb52')
    );
  },
};

/** 坊市: two shops, awnings, lantern ropes and goods on the street. */
const market: Building = {
  width: 320,
  height: 236,
  below: 22,
  draw() {
    // A small heap: three below, 9 apart, and two in the gaps 7 higher. It is 18 + 2 × 5.5 = 29
    // wide, cut to sit on a crate of about 30. x is the middle of the first fruit and not the left
    // side of the heap.
    const fruit = (x: number, y: number, colour: string) =>
      [0, 9, 18].map((dx) => circle(x + dx, y, 5.5, { fill: colour, stroke: dark(colour, 0.6), width: 1.8 })).join('') +
      [4.5, 13.5]
        .map((dx) => circle(x + dx, y - 7, 5.5, { fill: colour, stroke: dark(colour, 0.6), width: 1.8 }))
        .join('');
    // The right shop stands 8 higher and comes first, so the left one counts as nearer and may
    // cover it. Each crate precedes its fruit, and the lantern rope, board and banner are laid
    // over the shops at the end.
    return (
      hall(74, -12, 112, 2, { roof: '#c8742a', wall: '#b8503a', floor: 50, terrace: 10 }).drawing +
      hall(-66, -4, 128, 2, { roof: '#e0892c', wall: '#c25a3c', floor: 54, terrace: 10 }).drawing +
      awning(-124, -62, 78, '#e0483a') +
      awning(40, -58, 74, '#2f9a86') +
      crate(-118, 6, 30, 20) +
      fruit(-112, -18, '#ff9a3a') +
      crate(-84, 6, 28, 15) +
      fruit(-79, -13, '#e8402e') +
      crate(48, 4, 30, 18) +
      fruit(54, -18, '#8fd05a') +
      blob(['M88,6 q-8,-30 10,-34 q20,4 12,34 z'], '#6f8fd0', { rim: 3.4 }) +
      lanternRope(-132, -134, 128, -128, 6, 0.36) +
      board('坊市', -66, -124, 0.8) +
      banner(136, 4, 0.8, '#d8402e', true)
    );
  },
};

/** 器室: a forge; fire in the chimney, an anvil that throws sparks, a wheel turned by the brook. */
const forge: Building = {
  width: 314,
  height: 250,
  below: 20,
  draw() {
    // Six directions, 60 degrees apart: spoke 1 ends at 20 and about 34.6. Their length of 40
    // equals the radius of the rim below, so both must change together.
    const spokes = Array.from(
      { length: 6 },
      (_, i) => `M0,0 L${40 * Math.cos((i * Math.PI) / 3)},${40 * Math.sin((i * Math.PI) / 3)}`,
    );
    // The dark strokes of the spokes are all laid before the light ones, so no dark line crosses
    // the hub. The rim follows and hides the ends of the spokes.
    const wheel =
      line(spokes.join(' '), '#4a2612', 9) +
      line(spokes.join(' '), '#9a6434', 5) +
      path(disc(0, 0, 40), { stroke: '#4a2612', width: 12 }) +
      path(disc(0, 0, 40), { stroke: '#a8703c', width: 7 });
    // Built upwards from its foot at 0. The cap is drawn over the shaft's upper end and the flames
    // over the cap, the yellow one last because it lies inside the orange one. Placed at -36, the
    // tip of the flame reaches -240, which leaves 10 below the height of 250.
    const chimney =
      blob('M-22,0 L-16,-152 H16 L22,0 Z', '#8a7a78', { rim: 4.5, shades: ['M4,-160 h40 v170 h-40 z'] }) +
      line('M-19,-40 H19 M-18,-80 H17 M-17,-120 H16', '#5a4a4c', 2.4) +
      blob('M-22,-150 H22 V-166 H-22 Z', '#a08c88', { rim: 4 }) +
      glow(0, -172, 34, '#ff8a2a', 0.95) +
      blob('M-12,-164 Q-18,-186 -2,-204 Q0,-190 10,-186 Q18,-176 12,-164 Z', '#ff9a2a', { rim: 0 }) +
      blob('M-6,-164 Q-8,-178 0,-188 Q8,-176 6,-164 Z', '#ffe27a', { rim: 0 });
    // The chimney comes before the house, whose roof may then hide its foot. The water comes after
    // the wheel: the wheel reaches down to 16 and the water begins near 10, so its lowest part
    // looks dipped. The hammer is turned about -92,-40, a point near its own head, and therefore
    // stays over the anvil instead of swinging round the origin.
    return (
      place(66, -36, chimney) +
      hall(-14, 0, 148, 2, { roof: '#4f6484', wall: '#b8855a', floor: 56, terrace: 12 }).drawing +
      place(104, -30, wheel) +
      path('M66,10 q40,-10 80,0 v10 h-80 z', { fill: '#5ab8d8', alpha: 0.9 }) +
      glow(-14, -30, 44, '#ff8a2a', 0.9) +
      board('器室', -14, -122, 0.8) +
      blob('M-112,-22 h46 q-2,12 -13,14 l5,20 h-30 l5,-20 q-13,-2 -13,-14 z', '#6a7488', {
        rim: 4,
        lights: ['M-110,-21 h42 v4 h-42 z'],
      }) +
      `<g transform="rotate(-24 -92 -40)">${blob('M-104,-46 h24 v12 h-24 z', '#8a94a8', { rim: 3 }) + blob('M-94,-34 h5 v30 h-5 z', '#8a5430', { rim: 2.6 })}</g>` +
      sparks('forge', 10, -116, -64, 60, 40, '#ff9a2a') +
      stone(120, 14, 22) +
      meadow('forge', 10, -130, 6, 90, 12, '#8dbb52')
    );
  },
};

/** 镇妖塔: seven storeys in chains; something behind the windows is awake. */
const demonTower: Building = {
  width: 216,
  height: 486,
  below: 14,
  glow: 10,
  draw() {
    const tower = hall(0, -34, 92, 6, { roof: '#7a3f9c', wall: '#b04a52', floor: 50, taper: 0.885, terrace: 14 });
    // A solid dark line lies under a dashed gold one: 7 of gold, then 4 where the dark shows
    // through, which reads as links.
    const chain = (d: string) => line(d, '#3a2410', 8) + path(d, { stroke: '#e8b84a', width: 5, dash: '7 4' });
    // The 1 is the plain scale, given just to reach the turn after it. The strip is centred on 0,0
    // and so tilts about its own middle.
    const talisman = (x: number, y: number, turn: number) =>
      place(
        x,
        y,
        blob('M-8,-15 H8 V15 H-8 Z', '#ffe27a', { rim: 2.6 }) +
          line('M-3,-9 h6 M0,-9 V8 M-4,0 q4,-5 8,0 M-3,8 h6', '#c8322e', 2),
        1,
        turn,
      );
    // The violet light lies behind the tower and the chains in front of it. The strips hang where
    // chains bend or end, for example -30,-234 beside the end at -34,-232, so moving a chain means
    // moving its strip by hand.
    return (
      blob('M-96,0 Q-86,-34 -52,-44 H52 Q90,-34 98,0 Q0,12 -96,0 Z', '#8f9a8a', {
        rim: 4.5,
        shades: ['M10,-50 h100 v60 h-100 z'],
      }) +
      glow(0, -200, 120, '#b060ff', 0.5, 200) +
      tower.drawing +
      chain('M-92,-6 Q-40,-110 -30,-150 Q10,-120 44,-188') +
      chain('M92,-6 Q50,-90 40,-136 Q-10,-190 -34,-232') +
      talisman(-32, -152, -12) +
      talisman(42, -140, 14) +
      talisman(-30, -234, 8) +
      [-9, 9].map((x) => circle(x, -250, 3.4, { fill: '#ff4a3a' }) + glow(x, -250, 9, '#ff4a3a', 0.9)).join('') +
      lantern(-70, -44, 0.42) +
      lantern(70, -44, 0.42)
    );
  },
};

/** 摘星楼: the highest room of the city, with a telescope and a star caught on its roof. */
const starTower: Building = {
  width: 220,
  height: 400,
  below: 16,
  glow: 10,
  draw() {
    // Height from which the two upper roofs, the star and its rod are measured. The gallery and
    // the telescope have their own numbers and do not follow it.
    const room = -196;
    // Each level stands on the one below, and the sums are written out by hand: 24 of terrace and
    // 54 of storey give the roof at -78, and from -110 a storey of 62 gives the gallery at -172.
    // The top room adds 44 and ends at -216, which is room - 20. Change one height and all levels
    // above it have to move.
    return (
      terrace(0, 0, 190, 24, 56, '#d8ccd8') +
      storey(0, -24, 108, 54, '#5a4a9c', true) +
      roof(0, -78, 116, 34, '#33407e') +
      storey(0, -110, 70, 62, '#6a5ab0') +
      blob(`M-62,-172 H62 L54,-160 H-54 Z`, '#c8a06a', { rim: 4 }) +
      storey(0, -172, 92, 44, '#7a68c0') +
      balustrade(-58, 58, -172, 15, '#ffe9c0') +
      roof(0, room - 20, 100, 44, '#33407e') +
      roof(0, room - 68, 50, 26, '#3d4c94') +
      rays(0, room - 132, 74, 14, '#fff0a0', 0.3, 0.2) +
      glow(0, room - 132, 56, '#ffe27a', 1) +
      path(starPath(0, room - 132, 27, 0.5), { fill: '#ffd24a', stroke: '#7a4a08', width: 4 }) +
      path(starPath(-2, room - 135, 13, 0.5), { fill: '#fffbe0', alpha: 0.85 }) +
      line(`M0,${room - 104} v14`, '#7a4a14', 5) +
      `<g transform="rotate(-32 52 -190)">${blob('M44,-196 h44 v12 h-44 z', '#c8863a', { rim: 3.4 }) + blob('M84,-199 h12 v18 h-12 z', colours.gold, { rim: 3 })}</g>` +
      sparks('stars', 12, -90, -380, 180, 130, '#fff3b0') +
      board('摘星', 0, -92, 0.7) +
      lantern(-62, -52, 0.44) +
      lantern(62, -52, 0.44)
    );
  },
};

/** The temple of exchange: a moon gate with the two halves of the world turning in it. */
const exchange: Building = {
  width: 264,
  height: 236,
  below: 14,
  glow: 6,
  draw() {
    // The full disc is painted light first, so the dark half needs one shape and the light half
    // none.
    const whole = disc(0, 0, 36);
    // In the dark shape the arc of 36 takes the right side, and two arcs of half that radius form
    // the S between the halves. Their middles lie at -18 and 18, which is why the two dots sit
    // there. The wall is 78 high from -26, so the roof starts at -104.
    return (
      terrace(0, 0, 216, 26, 64, '#d8d4e0') +
      storey(0, -26, 150, 78, '#4a8a9c') +
      circle(0, -64, 46, { fill: '#2a3050', stroke: colours.rim, width: 7 }) +
      circle(0, -64, 46, { stroke: colours.gold, width: 4 }) +
      glow(0, -64, 58, '#9af0ff', 0.8) +
      place(
        0,
        -64,
        path(whole, { fill: '#f4f8ff' }) +
          path('M0,-36 A36,36 0 0 1 0,36 A18,18 0 0 1 0,0 A18,18 0 0 0 0,-36 Z', { fill: '#24345a' }) +
          circle(0, -18, 5.5, { fill: '#24345a' }) +
          circle(0, 18, 5.5, { fill: '#f4f8ff' }),
        1,
        24,
      ) +
      roof(0, -104, 166, 50, '#3a5fa0') +
      finial(0, -160, 0.9) +
      tree(-100, 4, 0.4, '#f9b0c4', 'x1') +
      tree(102, 4, 0.36, '#f9b0c4', 'x2')
    );
  },
};

/**
 * cityBuildings looks the houses up here by these names; width, height and draw travel together in
 * each one.
 */
export const halls = { secrets, market, forge, demonTower, starTower, exchange };
