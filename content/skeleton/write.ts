/** Clips in the form of the skeleton files. */
import type { ClipFile } from '../../client/engine/animation/skeletonFile';
import { type Clip, EASES, type Key, type Shade } from './clip';

type Curve = 'stepped' | readonly number[];
type Numbers = readonly number[];
/**
 * A key reduced to the numbers of one line: one for a turn, two for a place or a size. Its ease
 * still describes the way towards it.
 */
interface Step {
  time: number;
  values: Numbers;
  ease: Key['ease'];
}

const round = (value: number, places: number) => Number(value.toFixed(places));

/**
 * Compares the values alone, not time or ease. A missing neighbour is never the same, which keeps
 * the first and last step in thinned. The tolerance lies just above 0.01, so sizes of 1 and 1.01
 * count as equal, while turns and places, rounded to tenths, must match.
 */
const same = (a: Step | undefined, b: Step | undefined) =>
  a !== undefined && b !== undefined && a.values.every((value, i) => Math.abs(value - b.values[i]!) < 0.011);

/** Players turn bones the shorter way round, so a longer way needs a key in its middle. */
function longWays(steps: readonly Step[]): Step[] {
  return steps.flatMap((step, i) => {
    const before = steps[i - 1];
    // The limit stays below the half turn at which the direction becomes doubtful. A turn from 0
    // at 0 s to 270 at 1 s gets a key of 135 at 0.5 s, and each half then goes the intended way.
    if (!before || Math.abs(step.values[0]! - before.values[0]!) < 170) return [step];
    const middle = [(before.values[0]! + step.values[0]!) / 2];
    return [{ time: (before.time + step.time) / 2, values: middle, ease: step.ease }, step];
  });
}

/** Leaves out what changes nothing; nothing at all when the bone stays at rest. */
function thinned(steps: readonly Step[], rest: number): Step[] {
  // A step goes only if both neighbours equal it. Of 0, 0, 0, 5 the second is dropped, but the
  // third stays, because the change begins there; without it the bone would start moving too
  // early.
  const kept = steps.filter((step, i) => !(same(step, steps[i - 1]) && same(step, steps[i + 1])));
  if (kept.every(({ values }) => values.every((value) => value === rest))) return [];
  // A bone that holds one value away from rest needs a single key.
  return kept.every((step) => same(step, kept[0])) ? kept.slice(0, 1) : kept;
}

/**
 * The file keeps a curve with the step where a way begins, so it is read from the ease of the next
 * step. The last step and ways without a change have none, and an ease without a curve in EASES
 * leaves the field out.
 */
function curveOf(step: Step, next: Step | undefined): { curve?: Curve } {
  const curve = next && !same(step, next) ? EASES[next.ease ?? 'soft'] : null;
  return curve ? { curve } : {};
}

type Lines = NonNullable<ClipFile['bones']>[string];

/**
 * Splits the keys into turns, places and sizes, each thinned by itself, so a bone that only turns
 * gets no other lines. If all three stay at rest the result is empty, and clipFile drops the bone.
 */
function boneLines(keys: readonly Key[], unit: number): Lines {
  const steps = (read: (key: Key) => Numbers): Step[] =>
    keys.map((key) => ({ time: key.at, values: read(key), ease: key.ease }));
  const write = <T>(list: readonly Step[], entry: (values: Numbers) => T) =>
    list.map((step, i) => ({
      time: round(step.time, 2),
      ...entry(step.values),
      ...curveOf(step, list[i + 1]),
    }));
  const lines: { -readonly [K in keyof Lines]: Lines[K] } = {};
  // Values are rounded before they are compared, so differences too small to be written do not
  // hold keys in place. Long ways are split before thinning, which looks at the finished
  // neighbours.
  const turns = thinned(longWays(steps(({ turn = 0 }) => [round(turn, 1)])), 0);
  const places = thinned(
    steps(({ x = 0, y = 0 }) => [round(x * unit, 1), round(y * unit, 1)]),
    0,
  );
  const sizes = thinned(
    steps(({ scaleX = 1, scaleY = 1 }) => [round(scaleX, 3), round(scaleY, 3)]),
    1,
  );
  if (turns.length > 0) lines.rotate = write(turns, ([angle]) => ({ angle }));
  if (places.length > 0) lines.translate = write(places, ([x, y]) => ({ x, y }));
  if (sizes.length > 0) lines.scale = write(sizes, ([x, y]) => ({ x, y }));
  return lines;
}

/**
 * Two hex digits of alpha follow the colour: 0.5 becomes 128, which is 80, so the default tint
 * gives ffffff80. Clamping keeps an alpha outside 0 to 1 from producing a wrong number of digits.
 */
const colourOf = ({ alpha, tint = 'ffffff' }: Shade) =>
  tint +
  Math.round(Math.min(1, Math.max(0, alpha)) * 255)
    .toString(16)
    .padStart(2, '0');

/**
 * A part can have pictures, shades or both, so the names of both are joined first. Unlike the keys
 * of bones, these are all written, even where nothing changes.
 */
function slotLines({ pictures = {}, shades = {} }: Clip, kept: Kept): NonNullable<ClipFile['slots']> {
  const names = new Set([...Object.keys(pictures), ...Object.keys(shades)]);
  return Object.fromEntries(
    [...names]
      .filter((name) => kept.has(name))
      .map((name) => {
        const attachment = pictures[name]?.map((shown) => ({ time: round(shown.at, 2), name: shown.name }));
        const color = shades[name]?.map((shade, i, all) => {
          const next = all[i + 1];
          // Shades without an ease run evenly, whereas bones fall back to 'soft'.
          const curve = next ? EASES[next.ease ?? 'even'] : null;
          return { time: round(shade.at, 2), color: colourOf(shade), ...(curve ? { curve } : {}) };
        });
        return [name, { ...(attachment && { attachment }), ...(color && { color }) }];
      }),
  );
}

type Kept = ReadonlySet<string>;

/** `unit`: how many units of the skeleton a drawing unit has. Keys of bones and parts that are not kept are dropped. */
export function clipFile(clip: Clip, unit: number, keptBones: Kept, keptParts: Kept): ClipFile {
  // The root gets its shear key at the end of the clip after this loop, whatever else it has. That
  // key preserves the length even when thinning removed the last keys of the bones.
  const bones: Record<string, Lines> = {};
  for (const [name, keys] of Object.entries(clip.bones)) {
    const lines = keptBones.has(name) ? boneLines(keys, unit) : {};
    if (Object.keys(lines).length > 0) bones[name] = lines;
  }
  // A clip is as long as its last key.
  bones.root = { ...bones.root, shear: [{ time: clip.length }] };
  const slots = slotLines(clip, keptParts);
  const events = clip.labels?.map(({ at, ...label }) => ({ time: round(at, 2), ...label }));
  return {
    bones,
    ...(Object.keys(slots).length > 0 && { slots }),
    ...(events?.length && { events }),
  };
}
