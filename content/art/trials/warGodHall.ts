/** The hall of the war gods: three terraces above the clouds, and a throne for each of them. */
import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { blob, circle, disc, edge, faded, line, place } from '../../draw/shape';
import type { Entry, Picture } from '../picture';
import { backdropAt } from '../scene/backdropAt';
import { balustrade, banner } from '../scene/building';
import { cloud, crane, sky, sparks } from '../scene/nature';

const MARBLE = '#e0d0bc';
const CARPET = '#b8302c';

/**
 * Mirrors the left half about width / 2. The width is a parameter because the hall is 640 wide and
 * a throne 200.
 */
const both = (width: number, left: string) => left + place(width, 0, left, -1);

/** `y` is the line that its thrones stand on. */
function terrace(y: number, half: number): string {
  // `half` is half the width, measured from the middle at 320. The lowest terrace has 350 and so
  // runs 30 past both sides of the page.
  const [left, right] = [320 - half, 320 + half];
  // Counted generously, from the carpet outwards: a `half` of 130 gives 4 panels, the last from 90
  // to 46, though the wall ends at 190. Its outline has to hold them in.
  const panels = Array.from({ length: Math.floor(half / 30) }, (_, i) => `M${270 - i * 60},${y + 54} v84 h-44 v-84 z`);
  const steps = Array.from({ length: 11 }, (_, i) => `M270,${y + 44 + i * 15} h100`);
  return (
    balustrade(left + 20, right - 20, y - 44, 26) +
    blob(`M${left},${y + 30} H${right} V${y + 230} H${left} Z`, dark(MARBLE, 0.35), {
      inside: both(640, line(panels.join(' '), dark(MARBLE, 0.55), 3)),
    }) +
    blob(`M${left + 20},${y - 46} H${right - 20} L${right + 8},${y + 30} H${left - 8} Z`, MARBLE) +
    edge(`M${left - 8},${y + 32} H${right + 8}`, 7) +
    blob(`M286,${y + 30} h68 l12,200 h-92 Z`, CARPET, { rim: 3, inside: line(steps.join(' '), dark(CARPET, 0.4), 3) }) +
    both(640, edge(`M286,${y + 32} l-12,198`, 5))
  );
}

/**
 * Drawn for the left side, with the shade towards the middle. The bands rise to the right, and on
 * the mirrored column to the left.
 */
const column = () =>
  blob('M14,0 h44 V900 h-44 Z', '#a82c2c', { shades: ['M42,0 h20 V900 h-20 Z'] }) +
  [200, 300, 400, 500, 600, 700].map((y) => edge(`M14,${y + 30} Q40,${y + 26} 58,${y}`, 9)).join('');

/**
 * The terraces go from the highest to the lowest, because each wall reaches 230 below its line and
 * the next floor must cover its foot: the first ends at 750, and the second floor spans 684 to
 * 760. The clouds at 1140 and below hide the foot of the last.
 */
const hall = () =>
  sky(640, 1280, [
    [0, '#241448'],
    [0.25, '#a8484a'],
    [0.45, '#ffc070'],
    [1, '#fff0d0'],
  ]) +
  rays(320, 400, 620, 22, '#fff0b8', 0.2) +
  glow(320, 400, 260, '#fff0b8', 0.9) +
  faded(
    0.6,
    circle(320, 400, 150, { stroke: '#fff6dc', width: 3 }) +
      circle(320, 400, 138, { stroke: '#fff6dc', width: 6, dash: '2 14' }),
  ) +
  crane(130, 370, 1) +
  cloud(20, 540, 1.5, 0.85) +
  cloud(440, 530, 1.6, 0.85) +
  both(640, column()) +
  terrace(520, 130) +
  both(640, banner(200, 500, 1, CARPET, true)) +
  terrace(730, 255) +
  terrace(950, 350) +
  cloud(-60, 1140, 2.4, 0.95) +
  cloud(380, 1150, 2.4, 0.95) +
  cloud(100, 1230, 3.4, 1) +
  sparks('hall', 40, 60, 200, 520, 420, '#fff6dc');

/** 200 x 200; its holder stands at 100, 180. */
function throne(silk: string, metal: string, blades: number): string {
  // Points up from an origin that becomes the hub at 100,114. The blades fan from -56 to 56
  // degrees: five stand at -56, -28, 0, 28 and 56. The longest reach, 110, keeps the tips inside
  // the picture. At least two are needed, as one would divide 0 by 0.
  const blade = blob('M-5,-40 V-96 L0,-110 L5,-96 V-40 Z', light(metal, 0.5), { rim: 3 });
  // Filled with silk, then traced in metal. Its lower end at 150 disappears behind the seat, which
  // is drawn later.
  const back = 'M52,150 V74 Q38,52 62,48 Q78,46 82,34 Q100,18 118,34 Q122,46 138,48 Q162,52 148,74 V150 Z';
  return (
    Array.from({ length: blades }, (_, i) => place(100, 114, blade, 1, (i / (blades - 1) - 0.5) * 112)).join('') +
    blob('M8,176 v8 a92,14 0 0 0 184,0 v-8 Z', dark(metal, 0.25), { rim: 3.5 }) +
    blob(disc(100, 176, 92, 14), silk, { rim: 3.5 }) +
    blob(back, silk, { rim: 4 }) +
    edge(back, 7, metal) +
    blob(disc(100, 44, 7), '#7ae0d0', { rim: 3 }) +
    blob('M44,138 H156 V172 H44 Z', metal, { rim: 4 }) +
    blob('M50,128 H150 L156,144 H44 Z', light(silk, 0.2), { rim: 3 }) +
    both(
      200,
      blob(['M30,116 h20 V174 h-20 Z', disc(38, 112, 15, 12)], metal, { rim: 3.5 }) +
        circle(38, 112, 5, { fill: silk }),
    )
  );
}

/**
 * The order counts: the place in this list, plus one, becomes the number in the address.
 */
const THRONES = [
  ['#c8302c', colours.gold, 9],
  ['#7a3ac0', colours.gold, 7],
  ['#2f6fc0', '#d0d8e8', 5],
] as const;

export const entries: Entry[] = [
  { pictures: [backdropAt('res/ui/zsd_bg.jpg', hall)] },
  {
    atlas: 'res/atlas/zsd.atlas',
    pictures: THRONES.map(
      ([silk, metal, blades], index): Picture => ({
        address: `zsd/img_shenwei${index + 1}.png`,
        width: 200,
        height: 200,
        draw: () => throne(silk, metal, blades),
      }),
    ),
  },
];
