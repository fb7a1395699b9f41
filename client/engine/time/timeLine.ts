import { EventSource } from '../base/events';
import { backIn, backOut, circOut, cubicIn, cubicInOut, cubicOut, type Ease, linear, strongOut } from './ease';
import { tweens } from './tweens';

const eases = { linear, backIn, backOut, cubicIn, cubicOut, cubicInOut, strongOut, circOut } as const;
type EaseName = keyof typeof eases;
type Value = number | string | boolean;

/** It begins so much before its start, where labels at the very start are still to come. */
const BEFORE = 1e-6;

/** A step: the target's values at a time in ms. Numbers move there from the step before, all else changes at once. */
export interface Key {
  target: object;
  at: number;
  values: Readonly<Record<string, Value>>;
  ease?: EaseName;
}

/** One property's way through the steps. */
interface Track {
  target: Record<string, Value>;
  property: string;
  stops: { at: number; value: Value; ease: Ease }[];
}

function tracksOf(keys: readonly Key[]): Track[] {
  const tracks: Track[] = [];
  for (const key of [...keys].sort((a, b) => a.at - b.at))
    for (const [property, value] of Object.entries(key.values)) {
      const target = key.target as Track['target'];
      let track = tracks.find((t) => t.target === target && t.property === property);
      // Without a step at the start it begins as it was made.
      const start = { at: 0, value: target[property]!, ease: eases.linear };
      if (!track) tracks.push((track = { target, property, stops: key.at > 0 ? [start] : [] }));
      track.stops.push({ at: key.at, value, ease: eases[key.ease ?? 'linear'] });
    }
  return tracks;
}

/**
 * Moves several objects together, mostly nodes of a page.
 * Events: label (its name), stopped, complete. A loop raises complete each round and stopped only when it is stopped.
 */
export class TimeLine extends EventSource {
  readonly duration: number;
  /** While this is so, a loop leaves everything where it is and only goes on with its time. */
  isUnseen = (): boolean => false;
  private readonly _labels: readonly (readonly [name: string, at: number])[];
  private readonly _tracks: readonly Track[];
  private _state: 'still' | 'playing' | 'paused' = 'still';
  private _loop = false;
  private _now = 0;

  constructor(keys: readonly Key[], labels: Readonly<Record<string, number>> = {}) {
    super();
    this._tracks = tracksOf(keys);
    this._labels = Object.entries(labels);
    this.duration = Math.max(0, ...keys.map((key) => key.at), ...Object.values(labels));
  }

  get isPlaying(): boolean {
    return this._state === 'playing';
  }

  /** Where it stands, in ms. Setting it moves everything there. */
  get time(): number {
    return this._now;
  }
  set time(time: number) {
    const before = this._now;
    this._now = time;
    if (!this._loop || !this.isUnseen()) for (const track of this._tracks) show(track, time);
    if (this._state === 'playing')
      for (const [name, at] of this._labels) if (at > before && at <= time) this.event('label', name);
  }

  /** From a time in ms or a label. */
  play(from: number | string = 0, loop = false): void {
    const start = typeof from === 'number' ? from : (this._labels.find(([name]) => name === from)?.[1] ?? 0);
    this._loop = loop;
    this._state = 'still';
    this.time = start;
    this._now = start - BEFORE;
    this._run();
  }
  /** Leaves everything where it is. */
  stop(): void {
    if (this._state === 'still') return;
    this._state = 'still';
    tweens.clearAll(this);
    this.event('stopped');
  }
  pause(): void {
    if (this._state !== 'playing') return;
    this._state = 'paused';
    tweens.clearAll(this);
  }
  resume(): void {
    if (this._state === 'paused') this._run();
  }

  private _run(): void {
    this._state = 'playing';
    const done = () => this._end();
    tweens.to<TimeLine>(this, { time: this.duration }, this.duration - this._now, { done, replace: true });
  }
  private _end(): void {
    if (this._loop) {
      this._now = -BEFORE;
      this._run();
    } else {
      this._state = 'still';
      this.event('stopped');
    }
    this.event('complete');
  }
}

function show({ target, property, stops }: Track, time: number): void {
  let next = 0;
  while (next < stops.length && stops[next]!.at <= time) next++;
  const from = stops[next - 1] ?? stops[0]!;
  const to = stops[next];
  if (!to || typeof from.value !== 'number' || typeof to.value !== 'number') target[property] = from.value;
  else target[property] = from.value + (to.value - from.value) * to.ease((time - from.at) / (to.at - from.at));
}
