/** What every figure's moves have in common when they become clips: faces, lights and labels. */
import type { Clip, Key } from '../skeleton/clip';
import { lengthOf, type Move } from './move';

/** Faces change at once: a blow is no time for morphing. */
function faceChanges({ poses }: Move, pace: number): Clip['pictures'] {
  const changes = [{ at: 0, name: 'face' }];
  for (const { at, rest, face } of poses) {
    const name = rest || face === 'calm' ? 'face' : (face ?? changes.at(-1)!.name);
    if (name !== changes.at(-1)!.name) changes.push({ at: at * pace, name });
  }
  return changes.length > 1 ? { face: changes } : {};
}

/** One part shows all lights of a clip, one after the other. */
function lights({ trails = [] }: Move, pace: number): Pick<Clip, 'bones' | 'pictures' | 'shades'> {
  if (trails.length === 0) return { bones: {} };
  const bone: Key[] = [];
  const pictures: { at: number; name: string | null }[] = [{ at: 0, name: null }];
  const shades: { at: number; alpha: number }[] = [];
  trails.forEach(([name, start, end, turn, lastTurn, size], i) => {
    const from = start * pace;
    const next = trails[i + 1]?.[1] ?? Number.POSITIVE_INFINITY;
    const to = Math.min(end, next - 0.02) * pace;
    const wide = Math.abs(size);
    pictures.push({ at: from, name }, { at: to, name: null });
    shades.push({ at: from, alpha: 0.4 }, { at: from + (to - from) * 0.35, alpha: 1 }, { at: to, alpha: 0 });
    bone.push({ at: from, ease: 'jump', turn, scaleX: wide * 0.8, scaleY: size * 0.8 });
    bone.push({ at: to, ease: 'out', turn: lastTurn, scaleX: wide, scaleY: size });
  });
  return { bones: { trail: bone }, pictures: { trail: pictures }, shades: { trail: shades } };
}

/** So much sooner than the blow its effect begins at the target. */
const EFFECT_AHEAD = 0.06;

/** "skill" starts the effect of a skill, each "atk" is a blow that hurts. */
function labelsOf({ hits }: Move, pace: number): Clip['labels'] {
  if (!hits) return undefined;
  return [
    { at: hits[0]! * pace - EFFECT_AHEAD, name: 'skill' },
    ...hits.map((at, i) => ({ at: at * pace, name: 'atk', int: i + 1 })),
  ];
}

/** The clip of a move, with the keys of its bones already made; `pace` stretches its time. */
export function clipOf(move: Move, bones: Clip['bones'], pace = 1): Clip {
  const length = lengthOf(move) * pace;
  const light = lights(move, pace);
  const { blinkAt } = move;
  const blink = blinkAt !== undefined && {
    lids: [
      { at: 0, name: null },
      { at: blinkAt * pace, name: 'lids' },
      { at: blinkAt * pace + 0.1, name: null },
    ],
  };
  return {
    length,
    loop: move.loop,
    bones: { ...bones, ...light.bones },
    pictures: { ...faceChanges(move, pace), ...blink, ...light.pictures },
    shades: light.shades,
    labels: labelsOf(move, pace),
  };
}
