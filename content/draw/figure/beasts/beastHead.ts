/** An animal head in place of a human one: for spirit beasts and creatures. */
import { dark } from '../../colour';
import { circle, line, path } from '../../shape';
import type { Mood } from '../head/face';
import type { Look } from '../look';
import { INK } from '../materials';
import { type BeastKind, beastKinds, type Spot } from './beastKinds';
import { beastEye, fang } from './beastParts';

/**
 * Centres of the far and the near eye. The far one has the smaller x, because these heads look to
 * the left. This pair serves kinds that set `long` and bring no `eyeAt` of their own.
 */
const LONG_HEAD: readonly [Spot, Spot] = [
  [174, 196],
  [262, 190],
];
const ROUND_HEAD: readonly [Spot, Spot] = [
  [178, 198],
  [266, 196],
];
/**
 * Compared with the key from `beastKinds`, so the spelling must match. These show no fangs while
 * the mouth is closed, but a shout bares them even here.
 */
const GRAZERS = ['goat', 'deer', 'monkey', 'horse', 'ox'];

/** Large eyes that belong to the skull: only lids and brows move. */
function lidsOnly(hero: Look, mood: Mood): string {
  // The fur disc must come first: it covers the open eye that the skull already shows, and the lid
  // is drawn upon it.
  if (mood === 'shut')
    return [180, 280]
      .map((x) => circle(x, 200, 42, { fill: hero.fur }) + line(`M${x - 32},204 q32,22 64,0`, INK, 7))
      .join('');
  const brows = mood === 'shout' ? 'M130,150 L214,184 M330,150 L246,184' : 'M136,150 L212,172 M324,150 L248,172';
  return line(brows, dark(hero.fur, 0.6), 13);
}

function mouth({ mouth: at, long, wide }: BeastKind, mood: Mood, grazer: boolean): string {
  // `wide` wins over a spot and looks the same in every mood.
  if (wide) return line(wide, INK, 6);
  if (!at) return '';
  const [x, y] = at;
  const w = long ? 44 : 30;
  if (mood === 'shout')
    return (
      path(
        `M${x - w},${y - 4} Q${x},${y - 14} ${x + w},${y - 6} Q${x + w * 0.7},${y + 34} ${x},${y + 36} ` +
          `Q${x - w * 0.7},${y + 30} ${x - w},${y - 4} Z`,
        { fill: '#7a1f2b', stroke: INK, width: 4 },
      ) +
      fang(x - w * 0.6, y - 4) +
      fang(x + w * 0.6, y - 5)
    );
  const lips = `M${x - w},${y - 4} Q${x - w * 0.4},${y + 10} ${x},${y - 2} Q${x + w * 0.4},${y + 10} ${x + w},${y - 6}`;
  return line(lips, INK, 5) + (grazer ? '' : fang(x - w * 0.55, y + 1, 0.8) + fang(x + w * 0.55, y, 0.8));
}

export function beastHead(hero: Look) {
  const beast = hero.beast ?? '';
  const kind = beastKinds[beast];
  if (!kind) throw new Error(`${hero.name} has the head of an unknown animal: "${beast}".`);
  const [far, near] = kind.eyeAt ?? (kind.long ? LONG_HEAD : ROUND_HEAD);
  // Both brows sink towards the middle. With the eyes of a round head they run from 150,172 to
  // 198,186 and from 240,182 to 300,166.
  const brows =
    `M${far[0] - 28},${far[1] - 26} L${far[0] + 20},${far[1] - 12} ` +
    `M${near[0] - 26},${near[1] - 14} L${near[0] + 34},${near[1] - 30}`;
  // Only this part depends on the mood, so it stays a function while the rest is drawn once. A
  // `blank` kind gets no mouth either.
  const features = (mood: Mood) =>
    kind.blank
      ? lidsOnly(hero, mood)
      : beastEye(...far, 0.86, hero.eyes, mood, kind.glow) +
        beastEye(...near, 1.1, hero.eyes, mood, kind.glow) +
        (mood === 'shut' || kind.glow ? '' : line(brows, dark(hero.fur, 0.6), 9)) +
        mouth(kind, mood, GRAZERS.includes(beast));
  return { rear: kind.rear?.(hero) ?? '', skull: kind.base(hero), features, top: kind.top?.(hero) ?? '' };
}
