import { Changed } from '../nodes/backend';
import { isHidden } from '../nodes/isHidden';
import { Node } from '../nodes/node';
import { type Player, players } from '../time/players';
import { HAIR, timers } from '../time/timers';
import { type Template, type Track, templates } from './templates';

/** The payload of an animation's events. */
export interface AnimationEvent {
  /** The clip, or the label. */
  name: string;
  target: Animation;
  isStop: boolean;
  /** True when somebody stopped it before its end. */
  immediate: boolean;
  /** The number that a label carries. */
  int: number;
}

interface Wish {
  clip: string | number;
  loop: boolean;
  start: number;
}

/**
 * What frame clips and skeletons have in common. Events: complete, stopped, label. A clip that was asked to run once
 * always stops, also when its file is missing: views wait for it.
 */
export abstract class Animation extends Node implements Player {
  /** What plays when nothing else was asked for. */
  defaultClip: string | number = 0;
  /** 1 is as drawn. */
  rate = 1;
  /** Whether it plays by itself once its file has come. */
  autoPlay: boolean;

  private _source = '';
  private _template: Template | undefined;
  private _missing = false;
  /** What was asked for before the file came: a clip, or to stay still. */
  private _wish: Wish | 'still' | null = null;
  private _track: Track | null = null;
  private _time = 0;
  private _loop = false;
  private _running = false;
  private _paused = false;
  /** Labels at the very start of a clip are still to come. */
  private _fresh = false;
  /** Counts plays and stops, so that an event's listener may change the clip. */
  private _turn = 0;

  constructor(autoPlay: boolean) {
    super();
    this.autoPlay = autoPlay;
  }

  /** The file's address; set to another one, it loads that one. */
  get source(): string {
    return this._source;
  }
  set source(address: string) {
    if (address === this._source) return;
    this._release();
    this._source = address;
    this._missing = false;
    if (address === '' || this.destroyed) return;
    const ready = templates.get(address);
    if (ready) this._arrive(ready);
    else
      void this.load(address).then((template) => {
        if (address === this._source && !this._template && !this.destroyed) this._arrive(template);
      });
  }
  /** The clip that plays or has played last. */
  get clip(): string {
    return this._track?.name ?? '';
  }
  get clips(): readonly string[] {
    return this._template?.clips.map((clip) => clip.name) ?? [];
  }
  get isPlaying(): boolean {
    return this._running && !this._paused;
  }
  /** Milliseconds within the clip. */
  get time(): number {
    return this._time;
  }

  /**
   * Once, unless told to loop; without arguments the default clip, looping, or the one that plays already. `force` false
   * leaves the same clip alone. Tells whether the clip exists; before the file has come, the wish is kept.
   */
  play(asked?: string | number, loop = asked === undefined, force?: boolean, start = 0): boolean {
    return this._play(asked ?? 0, loop, force, start);
  }
  private _play(clip: string | number, loop: boolean, force: boolean | undefined, start: number): boolean {
    const anything = clip === 0 && loop && !force && start === 0;
    if (!this._template) {
      if (!anything || !this.autoPlay) this._wish = { clip, loop, start };
      if (this._missing) this._endMissing(clip, loop);
      return !this._missing;
    }
    const wanted = anything ? this.defaultClip : clip;
    const track = this._template.clips.find((each, index) => each.name === wanted || index === wanted);
    if (!track) {
      this._endMissing(wanted, loop);
      return false;
    }
    const same = track === this._track && loop === this._loop;
    if (this.isPlaying && (anything || (force === false && same))) return true;
    this._turn++;
    this.leave();
    this._track = track;
    this._loop = loop;
    this._time = this.timeOf(start);
    this._running = true;
    this._paused = false;
    this._fresh = true;
    players.add(this);
    this.touch(Changed.drawing);
    return true;
  }
  stop(): void {
    if (!this._template) this._wish = 'still';
    if (!this._running) return;
    this._halt();
    this._raise('stopped', { isStop: true, immediate: true });
  }
  paused(): void {
    if (!this._template) this._wish = 'still';
    this._paused = true;
  }
  resume(): void {
    this._paused = false;
  }
  /** Stops and forgets the clip without an event. */
  clear(): void {
    this._halt();
    this._track = null;
    this._wish = null;
    this.touch(Changed.drawing);
  }
  override destroy(): void {
    if (this.destroyed) return;
    super.destroy();
    if (this.destroyed) this._release();
  }

  advance(ms: number): void {
    if (this._paused) return;
    // A loop that nobody sees needs no time; it goes on when it is drawn again.
    if (this._loop && !this.onStage) {
      players.remove(this);
      return;
    }
    const turn = this._turn;
    const { duration, labels } = this._track!;
    // Nor does a hidden one that has nothing to tell. The touch has it asked for its drawing once it is shown.
    if (this._loop && !this.tellsRounds && labels.length === 0 && isHidden(this)) {
      players.remove(this);
      this.touch(Changed.drawing);
      return;
    }
    let from = this._time;
    const end = duration - HAIR;
    let to = from + ms * this.rate;
    while (to >= end) {
      if (!this._tellLabels(from, duration, turn)) return;
      if (!this._loop || duration === 0) break;
      if (this.tellsRounds) this._raise('complete');
      if (turn !== this._turn) return;
      from = 0;
      to = Math.max(0, to - duration);
      this._fresh = true;
    }
    if (to < end && !this._tellLabels(from, to, turn)) return;
    const shown = this.pictureAt(this._time);
    this._time = Math.min(to, duration);
    // A pose that stands still is drawn once.
    if (duration === 0 && this._loop) players.remove(this);
    else if (this.pictureAt(this._time) !== shown) this.touch(Changed.drawing);
    if (to >= end && !this._loop) {
      this._halt();
      this.raiseEnd((event) => this._raise(event, { isStop: true }));
    }
  }

  /** Whether each round of a loop raises complete. */
  protected abstract readonly tellsRounds: boolean;
  /** Raises complete and stopped, in the order of its kind. */
  protected abstract raiseEnd(raise: (event: 'complete' | 'stopped') => void): void;
  protected abstract load(address: string): Promise<Template | undefined>;
  /** Where in the clip a play begins, in milliseconds. */
  protected timeOf(start: number): number {
    return start;
  }
  /** While this stays the same, nothing is drawn again. */
  protected pictureAt(_time: number): number {
    return Number.NaN;
  }
  /** The clip is about to change. */
  protected leave(): void {}

  protected get template(): Template | undefined {
    return this._template;
  }
  /** The clip to draw; a loop that had left the stage runs again. */
  protected track(): Track | null {
    if (this._running) players.add(this);
    return this._track;
  }

  private _arrive(template: Template | undefined): void {
    const wish = this._wish;
    this._wish = null;
    this._template = template;
    this._missing = !template;
    if (!template) {
      if (wish && wish !== 'still') this._endMissing(wish.clip, wish.loop);
      return;
    }
    template.users++;
    this._track = template.clips.find((clip) => clip.name === this.defaultClip) ?? template.clips[0] ?? null;
    this._time = 0;
    this.resized();
    if (wish === 'still') return;
    if (wish) this._play(wish.clip, wish.loop, true, wish.start);
    else if (this.autoPlay) this.play();
  }
  private _release(): void {
    this._halt();
    this._track = null;
    if (this._template) this._template.users--;
    this._template = undefined;
    this.touch(Changed.drawing);
  }
  private _halt(): void {
    this._turn++;
    this._running = false;
    players.remove(this);
  }

  /** In a later update, as if it had played. */
  private _endMissing(clip: string | number, loop: boolean): void {
    if (!loop) timers.frameOnce(1, this, this._tellMissing, [String(clip)], false);
  }
  private _tellMissing(name: string): void {
    this.raiseEnd((event) => this._raise(event, { name, isStop: true }));
  }
  /** False when a listener changed the clip. */
  private _tellLabels(from: number, to: number, turn: number): boolean {
    for (const { time, name, int } of this._track!.labels) {
      if (time > to || time < from || (time === from && !this._fresh)) continue;
      this._raise('label', { name, int });
      if (turn !== this._turn) return false;
    }
    this._fresh = false;
    return true;
  }
  private _raise(event: string, data: Partial<AnimationEvent> = {}): void {
    this.event(event, { name: this.clip, target: this, isStop: false, immediate: false, int: 0, ...data });
  }
}
