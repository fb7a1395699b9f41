import { loader } from '../loading/loader';
import type { Part, PartsDrawing } from '../nodes/drawing';
import { Animation } from './animation';
import { type Template, type Track, templates } from './templates';

/** What an ".ani" file holds. */
interface FramesFile {
  /** Milliseconds a picture. */
  interval: number;
  /** Addresses of pictures. */
  frames: readonly string[];
  /** First and last picture of each clip; without any, all are one clip. */
  clips?: Readonly<Record<string, readonly [from: number, to: number]>>;
  /** Text by picture. */
  labels?: Readonly<Record<number, string>>;
  /** The point of the pictures that lies on the node's own point. */
  origin?: readonly [x: number, y: number];
  /** Light: it brightens what lies behind it. */
  add?: boolean;
}

type FramesTrack = Track & { from: number; to: number };
type FramesTemplate = Template & Required<Pick<FramesFile, 'interval' | 'frames' | 'origin' | 'add'>>;

function read({ interval, frames, clips, labels = {}, origin = [0, 0], add = false }: FramesFile) {
  const tracks = Object.entries(clips ?? { '': [0, frames.length - 1] as const }).map(
    ([name, [from, to]]): FramesTrack => {
      const within = Object.entries(labels).filter(([frame]) => Number(frame) >= from && Number(frame) <= to);
      return {
        name,
        from,
        to,
        duration: (to - from + 1) * interval,
        labels: within.map(([frame, text]) => ({ time: (Number(frame) - from) * interval, name: text, int: 0 })),
      };
    },
  );
  return { interval, frames, clips: tracks, origin, add };
}

/** An animation made of pictures shown one after the other (".ani"). */
export class FrameClip extends Animation {
  private readonly _part = {
    skin: '',
    region: null,
    matrix: [1, 0, 0, 1, 0, 0] as [number, number, number, number, number, number],
    color: 0xffffff,
    alpha: 1,
    add: false as boolean,
  } satisfies Part;
  private readonly _drawing: PartsDrawing = { kind: 'parts', parts: [this._part] };

  constructor() {
    super(false);
  }

  /** A number is the picture to begin with, in the clip of that name or else the present one. A text names the clip. */
  override play(from?: string | number, loop = from === undefined, nameOrForce?: string | boolean, start = 0): boolean {
    if (typeof from !== 'number')
      return super.play(from, loop, nameOrForce === undefined ? undefined : !!nameOrForce, start);
    return super.play(typeof nameOrForce === 'string' ? nameOrForce : this.clip || this.defaultClip, loop, true, from);
  }

  override drawing(): PartsDrawing | null {
    const track = this.track() as FramesTrack | null;
    if (!track) return null;
    const { frames, origin, add } = this.template as FramesTemplate;
    const frame = Math.min(track.to, track.from + this.pictureAt(this.time));
    this._part.skin = frames[frame] ?? '';
    this._part.add = add;
    this._part.matrix[4] = -origin[0];
    this._part.matrix[5] = -origin[1];
    return this._drawing;
  }

  protected readonly tellsRounds = true;
  protected override timeOf(picture: number): number {
    return picture * (this.template as FramesTemplate).interval;
  }
  protected override pictureAt(time: number): number {
    return Math.floor(time / (this.template as FramesTemplate).interval);
  }
  protected raiseEnd(raise: (event: 'complete' | 'stopped') => void): void {
    raise('stopped');
    raise('complete');
  }
  protected load(address: string): Promise<Template | undefined> {
    return loadFrames(address);
  }
}

/** With its pictures, since most effects are over before one that is asked for late would come. */
export async function loadFrames(address: string): Promise<Template | undefined> {
  const template = await templates.load<FramesTemplate>(address, [address], (file) => read(file as FramesFile));
  if (!template) return undefined;
  await loader.load(template.frames);
  await loader.load([...new Set(template.frames.map((frame) => loader.frame(frame)?.page ?? ''))]);
  return template;
}
