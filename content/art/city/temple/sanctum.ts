/** The temple within: two pedestals before a moon gate. 640 x 1280, drawn in the points of the page, which begins at 72. */
import { absent, whole } from '../../../cast/whole';
import { colours, dark, light } from '../../../draw/colour';
import { lookNamed } from '../../../draw/figure/looks';
import { glow, rays } from '../../../draw/glow';
import { gradient, radial } from '../../../draw/paint';
import { around, blob, circle, disc, edge, ellipse, faded, line, path, place, rect } from '../../../draw/shape';
import { billow, flame } from '../../campaign/lands/wayside';
import { balustrade } from '../../scene/building';
import { cloud, mountains, sky, sparks } from '../../scene/nature';
import { WHEEL } from './wheels';

/**
 * Only colours differ from room to room; every measure below is common to them all.
 */
export interface SanctumLook {
  /** From above to the horizon. */
  sky: readonly [string, string, string];
  /**
   * Each part darkens or lightens this one tone for its own joints, rims and tops, so changing it
   * shifts the floor, gate, balustrade and pedestals together.
   */
  stone: string;
  /** Of pillars and curtains. */
  lacquer: string;
  /** The light of the gate and of the lamps. */
  shine: string;
}

/**
 * Page y 0 lies this far down the picture, so a page point y is painted at y + 72.
 */
const MARGIN = 72;
/**
 * In page points: the sky ends and the floor begins here, which is 592 in the picture.
 */
const HORIZON = 520;
/**
 * The middle of the gate, from which the rays behind it spread as well.
 */
const GATE = { x: 320, y: 384 };
/**
 * The middles of the two, equally far from the sides: 640 - 150 = 490.
 */
const PEDESTALS = [150, 490];
/**
 * The height of the middle of a pedestal's top plate, not of its foot, because pedestal draws its
 * plate about 0,0.
 */
const FEET = 548;

/**
 * Painted from back to front about the middle of the gate. The cloud comes last because it has to
 * lie over the foot of the ring.
 */
function gate({ sky: [high], stone, shine }: SanctumLook): string {
  // The middle line of a stone band 24 wide, which covers 121 to 145 and so stays 3 clear of a
  // wheel of 118. The darker band of 30 beneath shows 3 on either side as an outline.
  const ring = WHEEL + 15;
  return place(
    GATE.x,
    GATE.y,
    glow(0, 0, 250, shine, 0.7) +
      blob('M-96,146 L-70,96 H70 L96,146 Z', dark(stone, 0.15)) +
      circle(0, 0, ring, {
        fill: radial([
          [0, dark(shine, 0.45)],
          [1, high],
        ]),
      }) +
      circle(0, 0, ring, { stroke: dark(stone, 0.65), width: 30 }) +
      circle(0, 0, ring, { stroke: stone, width: 24 }) +
      around(24, () => line(`M-8,${5 - ring} v-10 h16 v10 h-9 v-5`, dark(stone, 0.4), 2)) +
      edge(disc(0, 0, ring - 13), 3) +
      edge(disc(0, 0, ring + 13), 3) +
      place(0, 146, billow(light(shine, 0.75)), 0.8),
  );
}

function floor({ stone, shine }: SanctumLook): string {
  // Joints fan out from the horizon to give depth. Index 6 falls straight at x 320; index 7 starts
  // at 390 and ends at 540. They end at page y 1210, which is 1282 in the picture, just past its
  // lower edge.
  const joints = Array.from(
    { length: 13 },
    (_, index) => `M${320 + (index - 6) * 70},${HORIZON} l${(index - 6) * 150},690`,
  );
  const ground = gradient([
    [0, dark(stone, 0.25)],
    [0.4, dark(stone, 0.6)],
    [1, dark(stone, 0.75)],
  ]);
  // The gaps between the cross joints grow from 30 to 110 as they come nearer, which makes the
  // floor look flat. The ellipses are squeezed for the same reason.
  return (
    rect(0, HORIZON, 640, 1280 - HORIZON, { fill: ground }) +
    line(
      `${joints.join(' ')} ${[540, 570, 612, 670, 750, 860].map((y) => `M0,${y} H640`).join(' ')}`,
      dark(stone, 0.7),
      2,
      0.6,
    ) +
    glow(320, 610, 300, shine, 0.45, 70) +
    ellipse(320, 606, 306, 62, { stroke: shine, width: 3, alpha: 0.7 }) +
    ellipse(320, 606, 290, 54, { stroke: shine, width: 5, dash: '3 16', alpha: 0.7 })
  );
}

/**
 * Built upwards about the middle of the top plate: shadow, wide foot, narrower drum, petals. The
 * glow comes last so that it lies on the plate.
 */
function pedestal({ stone, lacquer, shine }: SanctumLook): string {
  // A wall with a rounded foot, then a flattened disc as its top. The disc must follow the wall to
  // cover its straight upper edge. Its height is a fifth of its width: radius 100 gives 100 by 20.
  const drum = (radius: number, y: number, height: number, side: string) =>
    blob(`M${-radius},${y} v${height} a${radius},${radius * 0.2} 0 0 0 ${2 * radius},0 v${-height} Z`, side, {
      shades: [`M${radius * 0.6},${y} h60 v80 h-60 Z`],
    }) + blob(disc(0, y, radius, radius * 0.2), light(stone, 0.4), { rim: 3 });
  // The outer petals come first so that the inner ones overlap them. They also follow the curve of
  // the drum: x 84 sits at y 47.4 and leans 9.3 degrees, x 19 at 59.4 and leans 2.1.
  const petals = [-84, 84, -54, 54, -19, 19].map((x) =>
    place(x, 60 - (x * x) / 560, blob('M-18,0 Q-20,-16 0,-26 Q20,-16 18,0 Z', colours.gold, { rim: 2.5 }), 1, x / 9),
  );
  return (
    ellipse(0, 66, 134, 26, { fill: colours.rim, alpha: 0.4 }) +
    drum(118, 42, 16, stone) +
    drum(100, 0, 40, lacquer) +
    petals.join('') +
    edge(disc(0, 0, 90, 16), 3) +
    glow(0, 0, 86, shine, 0.9, 16)
  );
}

/**
 * Drawn for the left side, with the lamp hanging towards the middle of the room. The stone foot
 * covers the lower end of the shaft, and the bowl follows the flame to hide its root.
 */
const pillar = ({ lacquer, stone, shine }: SanctumLook) =>
  blob(`M-22,100 H22 V${HORIZON + 10} H-22 Z`, lacquer, { shades: ['M8,100 h20 V560 h-20 Z'] }) +
  [280, 350, 420].map((y) => edge(`M-22,${y + 26} Q0,${y + 22} 22,${y}`, 6)).join('') +
  blob(`M-32,${HORIZON + 16} v-18 l8,-12 h48 l8,12 v18 Z`, stone, { rim: 4 }) +
  line('M58,184 V300', colours.gold, 2) +
  place(58, 332, flame(shine), 0.6) +
  line('M58,300 L42,330 M58,300 L74,330', colours.gold, 1.5) +
  blob('M38,330 h40 q-4,18 -20,18 t-20,-18 Z', colours.gold, { rim: 3 });

/**
 * Starts 10 outside the picture so that no gap shows at the side. The closing edge retraces the
 * hem, so the two curves must change together.
 */
const curtain = ({ lacquer }: SanctumLook) =>
  blob('M-10,170 H210 Q130,246 -10,262 Z', lacquer, {
    inside: line('M-10,236 Q90,226 160,176 M-10,210 Q60,204 104,176', dark(lacquer, 0.35), 3),
  }) + edge('M210,170 Q130,246 -10,262', 4);

/**
 * The second copy is flipped by the negative scale, so a drawing made for the left leans inwards
 * on the right too: x 12 is answered by 628.
 */
const onBothSides = (drawing: string, x: number) => place(x, 0, drawing) + place(640 - x, 0, drawing, -1);

export function sanctum(look: SanctumLook): string {
  // Besides colouring, high and low are passed to sparks and mountains in the place where other
  // scenes give a name such as 'gate', so each room hands over its own strings.
  const [high, middle, low] = look.sky;
  const heavens = sky(640, HORIZON + MARGIN, [
    [0.3, high],
    [0.7, middle],
    [1, low],
  ]);
  // From back to front: the floor covers the feet of the mountains, the balustrade hides the seam
  // at the horizon, and the pedestals stand before everything.
  const hall =
    sparks(high, 46, 0, 190, 640, 240, light(look.shine, 0.6)) +
    rays(GATE.x, GATE.y, 420, 16, light(look.shine, 0.4), 0.16) +
    cloud(40, 380, 0.8, 0.25) +
    cloud(490, 350, 0.8, 0.25) +
    mountains(low, 640, HORIZON, 120, dark(middle, 0.25), low) +
    floor(look) +
    balustrade(0, 640, HORIZON + 2, 26, light(look.stone, 0.2)) +
    gate(look) +
    onBothSides(pillar(look), 12) +
    onBothSides(curtain(look), 0) +
    PEDESTALS.map((x) => place(x, FEET, pedestal(look))).join('');
  // The sky already includes the margin, so only the hall is moved down; moving both would leave a
  // bare strip on top.
  return heavens + place(0, MARGIN, hall);
}

/** Rises from a pedestal: 200 x 260. */
export const beam = () =>
  path('M6,0 H194 L184,244 A84,15 0 0 1 16,244 Z', {
    fill: gradient([
      [0, '#fff6dc', 0],
      [1, '#fff6dc', 0.55],
    ]),
  }) + sparks('beam', 14, 24, 60, 152, 170, '#fff6dc');

/** A hero who is not there yet, one whose arms reach no further than the picture: 200 x 260. */
export const phantom = () => faded(0.8, absent(place(99, 250, whole(lookNamed('周瑜')), 0.44)));

/** From the one pedestal to the other: 96 x 44. */
export const onward = () =>
  [0, 1, 2]
    .map((step) =>
      faded(0.6 + step * 0.2, blob(`M${6 + step * 26},4 h16 l16,18 l-16,18 h-16 l16,-18 Z`, '#ffd95a', { rim: 3.5 })),
    )
    .join('');
