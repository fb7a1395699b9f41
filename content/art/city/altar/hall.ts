/** The open hall on top of the altar's tower, in the points of its page: it is seen from y 184 to 510. */
import { dark, light, mix } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { blob, circle, disc, edge, ellipse, line, path, place, rect } from '../../../draw/shape';
import { curl, flame, GOLD, gem, gilt, mirrored, solid, tassel } from '../../artifacts/parts';
import { balustrade } from '../../scene/building';
import { cloud, mountains, sky, sparks } from '../../scene/nature';
import { SCENE_HEIGHT, vignette } from '../../scene/summit';

/** How far the picture reaches above its page, for long phones. */
const BEYOND = 72;
/**
 * Where the floor meets the view outside, in the points of the page. The top of the picture is
 * BEYOND higher than the page's 0.
 */
const FLOOR = 416;

/**
 * The colours that make one hall differ from another. Sky, mountains and clouds are mixed from
 * zenith and horizon, floor and balustrade from stone, so a new hall needs just these five and its
 * furniture.
 */
interface Hour {
  zenith: string;
  horizon: string;
  stone: string;
  silk: string;
  /** Of what burns or shines there. */
  shine: string;
}

const DIPPER = [
  [0, 0],
  [26, 6],
  [44, 22],
  [66, 36],
  [70, 62],
  [104, 66],
  [108, 38],
] as const;
/**
 * After the last star the line returns to 66,36, the fourth, which closes the bowl; the first
 * three stars are the handle.
 */
const dipper = () =>
  line(`M${DIPPER.join(' L')} L66,36`, '#ffffff', 1.2, 0.4) +
  DIPPER.map(([x, y]) => glow(x, y, 8, '#ffffff') + circle(x, y, 1.8, { fill: '#ffffff' })).join('');

/**
 * The seams fan out from the middle to give depth. They start 80 apart and lean 50 more with every
 * step: the one at i = 2 runs from 480,416 to 580,526. The cross lines do the same with gaps of
 * 18, 26 and 36. The ring on the floor is flattened to match.
 */
const paving = ({ stone, shine }: Hour) =>
  rect(0, FLOOR, 640, SCENE_HEIGHT, {
    fill: gradient([
      [0, stone],
      [0.12, dark(stone, 0.4)],
      [0.6, dark(stone, 0.8)],
    ]),
  }) +
  [-4, -3, -2, -1, 0, 1, 2, 3, 4]
    .map((i) => line(`M${320 + i * 80},${FLOOR} l${i * 50},110`, dark(stone, 0.5), 2, 0.6))
    .join('') +
  [0, 18, 44, 80].map((y) => line(`M0,${FLOOR + y} H640`, dark(stone, 0.5), 2, 0.6)).join('') +
  glow(320, 478, 260, shine, 0.45, 50) +
  line(disc(320, 482, 196, 36), GOLD, 2.5, 0.6) +
  path(disc(320, 482, 172, 29), { stroke: light(shine, 0.5), width: 2, dash: '14 8', alpha: 0.7 });

/** The right pillar and its half of the curtain, about the middle of the hall. */
const side = ({ silk, stone }: Hour) =>
  blob('M286,170 H330 V440 H286 Z', '#8e2a24', {
    lights: ['M292,170 h8 v270 h-8 Z'],
    inside: [300, 396].map((y) => edge(`M280,${y} h60`, 5)).join('') + curl(306, 348, 1.1, GOLD),
  }) +
  solid('M276,456 V442 Q276,430 288,430 H330 V456 Z', light(stone, 0.2)) +
  blob('M130,170 Q200,232 280,226 Q272,270 296,300 L330,310 V170 Z', silk, {
    inside: line('M170,176 Q230,212 296,204 M296,226 Q292,262 310,296', dark(silk, 0.4), 3),
  }) +
  edge('M130,170 Q200,232 280,226', 3) +
  tassel(226, 222, 30);

/**
 * The outer shift by BEYOND lets everything inside use the points of the page. The sky alone is
 * shifted back, so it begins at the very top and is 72 taller to still reach the floor. The
 * furniture comes after pillars and curtain and stands before them, and the vignette lies over
 * all, outside the shift.
 */
const hall = (hour: Hour, furniture: string) =>
  place(
    0,
    BEYOND,
    place(
      0,
      -BEYOND,
      sky(640, FLOOR + BEYOND, [
        [0.45, hour.zenith],
        [0.75, mix(hour.zenith, hour.horizon, 0.45)],
        [1, hour.horizon],
      ]),
    ) +
      sparks('night', 46, 0, 184, 640, 150, '#ffffff') +
      place(96, 246, dipper(), 0.8, -12) +
      rays(320, 350, 330, 20, hour.shine, 0.14) +
      mountains('hall', 640, FLOOR, 96, mix(hour.zenith, hour.horizon, 0.25), hour.horizon) +
      [50, 200, 440, 590].map((x, i) => cloud(x, 392 + (i % 2) * 10, 1.1, 0.5, light(hour.horizon, 0.5))).join('') +
      balustrade(0, 640, FLOOR, 30, light(hour.stone, 0.35)) +
      paving(hour) +
      glow(320, 350, 150, hour.shine, 0.55) +
      place(320, 0, mirrored(side(hour))) +
      furniture,
  ) + vignette(0.3);

/** A round pedestal whose top is at 0,0, with a dark band for the stars of who stands on it. */
function pedestal(r: number, colour: string, shine: string): string {
  // The wall goes down from the left edge, round the front in half an ellipse and up again; the
  // lid is a full ellipse at y. Both are a sixth as high as wide, so that they meet.
  const drum = (y: number, radius: number, height: number, fill: string) =>
    blob(`M${-radius},${y} v${height} a${radius},${radius / 6} 0 0 0 ${2 * radius},0 v${-height} Z`, dark(fill, 0.45)) +
    blob(disc(0, y, radius, radius / 6), light(fill, 0.15), { rim: 0 }) +
    edge(disc(0, y, radius, radius / 6), 3.5);
  // The broad step is drawn first, because the drum above ends at 36, just where the step's top
  // lies, and has to cover its middle. The light widens from 0.8 of r to r, 250 up. With r in
  // their seed, the motes of the two pedestals have seeds of their own.
  return (
    ellipse(0, 56, r + 34, 16, { fill: '#0c0814', alpha: 0.4 }) +
    drum(36, r + 20, 12, colour) +
    drum(0, r, 36, colour) +
    mirrored(gem(r - 12, 26, 3.5, shine)) +
    glow(0, 0, r, shine, 0.9, r / 6) +
    path(`M${-r * 0.8},0 L${-r},-250 H${r} L${r * 0.8},0 Z`, {
      fill: gradient([
        [0, shine, 0],
        [1, shine, 0.42],
      ]),
    }) +
    place(0, 0, sparks(`motes${r}`, 12, -r, -190, 2 * r, 180, shine))
  );
}

/**
 * The flame is drawn before the bowl, whose rim at -78 then hides its root. Foot, flame and bowl
 * share the 0,0 on the floor at y 452.
 */
const lamp = (x: number, fire: string) =>
  place(
    x,
    452,
    glow(0, -96, 56, fire, 0.7) +
      gilt('M-22,0 L-7,-14 V-62 H7 V-14 L22,0 Z') +
      flame(0, -74, 0.7, fire) +
      gilt('M-26,-78 H26 Q22,-56 0,-56 Q-22,-56 -26,-78 Z') +
      gem(0, -34, 3.5, fire),
  );

/**
 * The pedestals are placed by their tops, at y 444; their steps reach further down, onto the ring
 * in the floor.
 */
export const fusionHall = () =>
  hall(
    { zenith: '#171243', horizon: '#9a6ac8', stone: '#6a6096', silk: '#54309a', shine: '#c8a8ff' },
    place(150, 444, pedestal(80, '#7a86b8', '#7ae8ff')) + place(478, 444, pedestal(94, '#c8883c', '#ffd86a')),
  );

/**
 * The middle is left free: there are only embers, spread evenly about x 320.
 */
export const fireHall = () =>
  hall(
    { zenith: '#2c0c24', horizon: '#e8743c', stone: '#86584e', silk: '#a82a2a', shine: '#ffb04a' },
    sparks('embers', 26, 190, 240, 260, 190, '#ffc85a'),
  );

/**
 * The lamps stand 170 to each side of the middle at 320.
 */
export const soulHall = () =>
  hall(
    { zenith: '#071c34', horizon: '#3aa8b0', stone: '#4a7484', silk: '#1c6a78', shine: '#7affe0' },
    lamp(150, '#3ad0d0') + lamp(490, '#3ad0d0') + sparks('souls', 26, 190, 230, 260, 200, '#9affe0'),
  );
