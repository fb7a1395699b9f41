/** The window of the limited-time challenge: a ring of stone among fires, under a red moon. */
import { colours, dark } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { thing } from '../../draw/icon';
import { gradient } from '../../draw/paint';
import { blob, circle, ellipse, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import type { Entry } from '../picture';
import { banner } from '../scene/building';
import { cloud, mountains, sparks } from '../scene/nature';
import { brocade } from './festive';

/**
 * The size of the window is shared by the picture's entry, its frame and the width of the sky and
 * mountains. Most other places in scene() are plain numbers for 600 by 920 and do not follow a
 * change.
 */
const [W, H] = [600, 920];
const NIGHT = '#3a1830';
const STONE = '#8a7a80';
/** Where the enemy's feet are. */
const FLOOR = 490;

/**
 * The fire is put between stand and bowl. It fills a square from -136 to -68, and the bowl,
 * starting at -78, hides the lowest 10 of it, so the flames seem to rise from inside.
 */
const brazier = (x: number, y: number) =>
  glow(x, y - 96, 90, '#ff9a3a', 0.7) +
  place(
    x,
    y,
    blob('M-20,0 L-9,-16 V-58 H9 V-16 L20,0 Z', dark(STONE, 0.3), { rim: 3 }) +
      thing('fire', -34, -136, 68) +
      blob('M-36,-78 H36 Q30,-52 0,-52 Q-30,-52 -36,-78 Z', '#b07a24', { rim: 3 }),
  );

/**
 * The wall goes from x = 64 across 472 to 536 and is closed by half an ellipse with radii 236 and
 * 56, the same as the stone top laid on it. Its height is the 30 of the two vertical strokes. A
 * new radius has to be entered in both, with 64 being 300 - 236.
 */
const ring = () =>
  ellipse(300, FLOOR + 40, 270, 60, { fill: '#12060e', alpha: 0.6 }) +
  blob(`M64,${FLOOR} v30 a236,56 0 0 0 472,0 v-30 Z`, dark(STONE, 0.4), { rim: 3 }) +
  ellipse(300, FLOOR, 236, 56, { fill: STONE, stroke: colours.rim, width: 3 }) +
  ellipse(300, FLOOR, 196, 43, { fill: '#8c2420', stroke: colours.gold, width: 3 }) +
  ellipse(300, FLOOR, 140, 29, { stroke: colours.gold, width: 2, alpha: 0.6 }) +
  glow(300, FLOOR, 190, '#ffc060', 0.5, 42);

/**
 * The layers run from back to front: sky, moon, clouds, far and near mountains, banners, ring,
 * braziers, embers. The sky stops at FLOOR, and below it the ground of brocade() shows, as this
 * drawing is passed to it as its inside. The dark panel from 730 to 820 comes near the end so that
 * it dims the embers it covers.
 */
const scene = () =>
  rect(0, 0, W, FLOOR, {
    fill: gradient([
      [0, '#1c0c26'],
      [0.6, '#7a1c2c'],
      [1, '#e8702c'],
    ]),
  }) +
  glow(300, 290, 250, '#ff7a40', 0.7) +
  circle(300, 290, 138, { fill: '#ffc98a', alpha: 0.9 }) +
  cloud(170, 250, 1, 0.5, '#5a1830') +
  cloud(440, 330, 1.1, 0.5, '#5a1830') +
  mountains('challenge far', W, 470, 130, '#5a1830', '#a83a2c') +
  mountains('challenge', W, FLOOR + 10, 70, '#2a1024', NIGHT) +
  banner(150, 452, 1.3, '#c8281e', true) +
  banner(450, 452, 1.3, '#c8281e') +
  ring() +
  brazier(84, FLOOR + 6) +
  brazier(516, FLOOR + 6) +
  sparks('embers', 40, 20, 120, 560, 380, '#ffc060') +
  path(roundRect(30, 730, 540, 90, 16), { fill: '#12060e', alpha: 0.55 }) +
  line('M150,660 H450', colours.gold, 3, 0.6);

/**
 * Both paths are strokes without a fill, so what the frame is laid over stays visible in the
 * middle. The rim is inset by 8 because the wide stroke of 15 reaches 7.5 outwards, which just
 * stays inside the 120 of the picture.
 */
function chosen(): string {
  const rim = roundRect(8, 8, 104, 104, 12);
  return path(rim, { stroke: '#ff9a20', width: 15, alpha: 0.55 }) + path(rim, { stroke: '#fffbd0', width: 6 });
}

export const entries: Entry[] = [
  {
    pictures: [
      { address: 'res/ui/xianshitiaozhan_chosen.png', width: 120, height: 120, draw: chosen },
      {
        address: 'res/ui/xianshitiaozhan_bg.png',
        width: W,
        height: H,
        scale: 1.5,
        room: 90,
        // The title is added after brocade(), so it is neither clipped to the inner panel nor
        // covered by the frame.
        draw: () =>
          brocade(W, H, NIGHT, scene()) + label('限时挑战', 300, 96, 'banner', { size: 78, width: 15, spacing: 4 }),
      },
    ],
  },
];
