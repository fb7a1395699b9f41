/** The Central Plains: the field before the fortress, the stair to the next tier, and the hall of honour. */
import { colours, dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { blob, disc, faded, line, lock, path, place, rect, repeated } from '../../../draw/shape';
import type { Entry } from '../../picture';
import { balustrade, banner, hall, lantern, roof } from '../../scene/building';
import { cloud, crane, mountains, sky, sparks, stone } from '../../scene/nature';
import { vignette } from '../../scene/summit';

/**
 * The size all three backdrops share. Floors and the mirrored halves are worked out from it, but
 * many shapes use plain numbers that assume 640 across.
 */
const [WIDTH, HEIGHT] = [640, 1280];
const MIDDLE = WIDTH / 2;
const LACQUER = '#a82a24';

/**
 * Adds the mirror image about the middle of the screen, turning x into 640 - x. Parts on the axis
 * should stay outside it, or they are painted twice.
 */
const both = (left: string) => left + place(WIDTH, 0, left, -1);

/**
 * Stands on 0,0. The bowl is painted after the flames, because they rise from y -46, just below
 * its rim at -50, and their roots must be hidden.
 */
const brazier = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    glow(0, -60, 70, '#ff9030', 0.7) +
      line('M-18,0 L-8,-30 M18,0 L8,-30', '#3a2420', 7) +
      blob([lock(-12, -46, -16, -84, 20, -6), lock(0, -46, 3, -104, 30, 8), lock(13, -46, 19, -78, 18, 5)], '#ff7a20', {
        rim: 0,
      }) +
      blob(lock(0, -46, 0, -80, 18, -4), '#ffe27a', { rim: 0 }) +
      blob('M-30,-50 H30 Q26,-24 0,-24 Q-26,-24 -30,-50 Z', '#8a5a2c', { rim: 3 }),
    size,
  );

/** Paving that runs towards the middle of the line `y`. */
const floor = (y: number, near: string, far: string) =>
  rect(0, y, WIDTH, HEIGHT - y, {
    fill: gradient([
      [0, far],
      [0.7, near],
    ]),
  }) +
  faded(
    0.25,
    repeated(10, (i) => line(`M0,${Math.round(y + (i / 9) ** 1.7 * (HEIGHT - y))} H${WIDTH}`, '#1c0c14', 2)) +
      repeated(15, (i) => line(`M${MIDDLE + (i - 7) * 52},${y} L${MIDDLE + (i - 7) * 180},${HEIGHT}`, '#1c0c14', 2)),
  );

/**
 * `y` is the foot of the wall, whose top is 96 higher; the towers stand on that top and are
 * painted first.
 */
function rampart(y: number): string {
  // Battlements 24 wide, one every 40, which leaves gaps of 16. They run from -12 to 652, past
  // both sides of the screen, and share one shape with the wall so that no outline separates them.
  const teeth = repeated(17, (i) => `M${i * 40 - 12},${y - 96} v-16 h24 v16 Z `);
  // Four joints, 20 apart, which stay within the height of 96. For a foot at 640 they lie at 620,
  // 600, 580 and 560.
  const joints = repeated(4, (i) => line(`M0,${y - 20 * (i + 1)} H${WIDTH}`, '#2a1420', 1.5, 0.4));
  return (
    both(hall(96, y - 96, 120, 2).drawing) +
    blob([`M-10,${y} v-96 H${WIDTH + 10} v96 Z`, teeth], '#6e4a50', { rim: 3, inside: joints }) +
    blob(`M${MIDDLE - 52},${y} v-36 a52,46 0 0 1 104,0 v36 Z`, LACQUER, { rim: 4 }) +
    line(`M${MIDDLE},${y} v-82`, colours.rim, 3)
  );
}

/**
 * The wall and the floor both take 640; if they differed, a strip of sky would show or the floor
 * would cover the gate's foot.
 */
const field = () =>
  sky(WIDTH, HEIGHT, [
    [0, '#1c0c2c'],
    [0.16, '#5a1c44'],
    [0.3, '#c8483a'],
    [0.44, '#ffb060'],
  ]) +
  glow(MIDDLE, 370, 260, '#ffc070', 0.6) +
  cloud(-20, 280, 1.4, 0.3, '#ff9a70') +
  cloud(470, 250, 1.3, 0.3, '#ff9a70') +
  mountains('plains', WIDTH, 560, 190, '#5a2444', '#b8544a') +
  rampart(640) +
  floor(640, '#2c1824', '#9a6450') +
  both(banner(216, 690, 0.7, LACQUER) + brazier(14, 720, 0.8) + stone(20, 960, 70, '#5a4048')) +
  sparks('plains', 44, 0, 180, WIDTH, 700, '#ffc070') +
  vignette(0.55);

/** Steps that widen from the line `top` down. */
const stair = (top: number, steps: number, colour: string) =>
  repeated(steps, (i) => {
    // Steps get deeper and wider as they near the viewer: the first is at `top` with a half width
    // of 130, the second 22.9 lower with 147. From a top of 590 the nineteenth starts at 1277.6,
    // almost at the bottom of the screen.
    const [y, half] = [top + i * 22 + i * i * 0.9, 130 + i * 17];
    // A tread is 24 + 2i high while the next one starts 22.9 + 1.8i lower, so they always overlap
    // and no gap opens between them.
    const tread = `M${MIDDLE - half},${y} h${2 * half} l8,${24 + 2 * i} h${-2 * half - 16} Z`;
    // The carpet takes two fifths of the tread, 104 of 260 on the first. Its height of 60 just
    // covers the nineteenth tread, which is 24 + 36 high.
    const carpet = rect(MIDDLE - half * 0.4, y, half * 0.8, 60, { fill: LACQUER });
    return blob(tread, dark(colour, i * 0.025), {
      rim: 2,
      inside: carpet + rect(0, y, WIDTH, 6, { fill: '#fff', alpha: 0.3 }),
    });
  });

/**
 * `y` is where the posts stand. The beam and roof cross the whole width, so only the posts and
 * lanterns are mirrored.
 */
const heavenGate = (y: number) =>
  both(blob(`M22,${y} v-250 h26 v250 Z`, LACQUER, { rim: 3.5 }) + lantern(74, y - 196, 0.6)) +
  blob(`M6,${y - 262} h628 v26 h-628 Z`, '#2f7a6a', { rim: 3.5 }) +
  roof(MIDDLE, y - 262, 620, 56, '#e0a030');

const ascent = () =>
  sky(WIDTH, HEIGHT, [
    [0, '#141c54'],
    [0.25, '#4a4aa8'],
    [0.45, '#f0a880'],
    [0.7, '#6a4a8c'],
  ]) +
  sparks('ascent', 40, 0, 60, WIDTH, 400, '#fff6dc') +
  rays(MIDDLE, 480, 620, 20, '#ffe9b0', 0.25) +
  glow(MIDDLE, 490, 210, '#fff2c8', 0.9) +
  mountains('ascent', WIDTH, 760, 200, '#54468c', '#b88aa8') +
  heavenGate(590) +
  stair(590, 19, '#e4d6cc') +
  both(cloud(-30, 640, 1.6, 0.85) + cloud(-60, 800, 1.8, 0.6)) +
  crane(80, 350, 0.9) +
  vignette(0.5);

/**
 * The shaft starts above the screen, so no top edge shows, and the gold base is 7 wider on each
 * side.
 */
const pillar = (x: number, width: number, foot: number) =>
  blob(`M${x},-10 h${width} V${foot} h${-width} Z`, LACQUER, { rim: 3, lights: [`M${x + 5},0 h6 V${foot} h-6 Z`] }) +
  blob(`M${x - 7},${foot} v-22 h${width + 14} v22 Z`, colours.gold, { rim: 3 });

/**
 * The left curtain. It reaches x 330, 10 past the middle, so that it overlaps its mirror image and
 * leaves no slit; it also runs off the top and left side to hide its outline there.
 */
const DRAPE = 'M-10,-10 H330 V150 Q240,230 150,186 Q90,280 -10,270 Z';

/**
 * The further pillars are drawn before the nearer, larger ones, whose foot is lower, at 520
 * against 480. The curtains come after all of them, so the shafts vanish behind the cloth.
 */
const honourHall = () =>
  sky(WIDTH, HEIGHT, [
    [0, '#1a0c20'],
    [0.4, '#5a2430'],
  ]) +
  blob(disc(MIDDLE, 370, 150), colours.gold, { rim: 4 }) +
  path(disc(MIDDLE, 370, 138), {
    fill: gradient([
      [0, '#2a2a78'],
      [1, '#e89060'],
    ]),
  }) +
  rays(MIDDLE, 370, 420, 24, '#ffe0a0', 0.2) +
  floor(470, '#3a1c28', '#b07858') +
  both(pillar(186, 24, 480) + pillar(6, 34, 520)) +
  blob(`M-10,640 H${WIDTH + 10} v44 H-10 Z`, '#8a5a4c', { rim: 3 }) +
  both(balustrade(-10, 110, 644, 26, light(colours.gold, 0.5))) +
  path(`M270,684 h100 L440,${HEIGHT} H200 Z`, { fill: LACQUER, stroke: colours.gold, width: 4 }) +
  both(
    blob(DRAPE, dark(LACQUER, 0.2), { rim: 3 }) + line('M330,142 Q240,222 150,178 Q90,272 -10,262', colours.gold, 4),
  ) +
  both(brazier(56, 880, 1.15)) +
  sparks('honour', 36, 0, 240, WIDTH, 640, '#ffe0a0') +
  vignette(0.5);

/**
 * The keys are file names under `res/ui`, so they are part of the address and not mere labels.
 */
const SCENES = { zylt_bg: field, zylt_jinji_bg: ascent, zylt_rongyao_bg: honourHall };

export const entries: Entry[] = [
  {
    pictures: Object.entries(SCENES).map(([name, draw]) => ({
      address: `res/ui/${name}.jpg`,
      width: WIDTH,
      height: HEIGHT,
      scale: 1.5,
      draw,
    })),
  },
];
