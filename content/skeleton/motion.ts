/*
 * Turns the keys of each bone into a channel once, then answers every question for a time and a
 * bone by sampling that channel. A key is filled up to five numbers in the order of FIELDS, and
 * motionOf unpacks them in the same order, so the two must change together. A bone without keys
 * gives undefined.
 */
import { type Channel, readCurve, sample } from '../../client/engine/animation/channel';
import type { Change } from '../draw/figure/rig';
import { type Clip, EASES, type Key } from './clip';

const FIELDS = ['turn', 'x', 'y', 'scaleX', 'scaleY'] as const;
const REST = { turn: 0, x: 0, y: 0, scaleX: 1, scaleY: 1 };

function channelOf(keys: readonly Key[]): Channel {
  return {
    width: FIELDS.length,
    times: keys.map((key) => key.at),
    values: keys.flatMap((key) => FIELDS.map((field) => key[field] ?? REST[field])),
    curves: keys.map((_, i) => readCurve(EASES[keys[i + 1]?.ease ?? 'soft'] ?? undefined)),
  };
}

/** Tells where each bone is at a time, as the players of the files do. */
export function motionOf(bones: Clip['bones']): (at: number) => (bone: string) => Change | undefined {
  const channels = new Map(Object.entries(bones).map(([name, keys]) => [name, channelOf(keys)]));
  // One buffer serves every lookup. Its numbers are copied into a new object before the return, so
  // an earlier result survives the next call.
  const numbers: number[] = [];
  return (at) => (bone) => {
    const channel = channels.get(bone);
    if (!channel) return undefined;
    sample(channel, at, numbers);
    const [turn, x, y, scaleX, scaleY] = numbers;
    return { turn, x, y, scaleX, scaleY };
  };
}
