import type { PartsDrawing } from '../nodes/drawing';
import { Animation } from './animation';
import { Pose } from './pose';
import { type Clip, type Rig, readRig } from './rig';
import type { SkeletonFile } from './skeletonFile';
import { type Template, templates } from './templates';

type SkeletonTemplate = Template & Rig;

/** An animation of bones that carry pictures (".sk" and ".json", with the picture beside it). */
export class Skeleton extends Animation {
  /** Milliseconds in which a new clip takes over from the pose of the old one. */
  fade = 100;
  private _pose: Pose | null = null;
  private _drawing: PartsDrawing | null = null;
  private _drawn = false;
  private _fading = 0;

  constructor() {
    super(true);
  }

  override drawing(): PartsDrawing | null {
    const clip = this.track() as Clip | null;
    if (!clip) return null;
    const rig = this.template as SkeletonTemplate;
    if (this._pose?.rig !== rig) {
      this._pose = new Pose(rig);
      this._drawing = { kind: 'parts', parts: this._pose.parts };
    }
    this._pose.take(clip, this.time, this._fading / (this.fade || 1));
    this._drawn = true;
    return this._drawing;
  }
  override advance(ms: number): void {
    this._fading = Math.max(0, this._fading - ms * this.rate);
    super.advance(ms);
  }

  protected readonly tellsRounds = false;
  protected raiseEnd(raise: (event: 'complete' | 'stopped') => void): void {
    raise('complete');
    raise('stopped');
  }
  protected override leave(): void {
    if (!this._drawn) return;
    this._pose?.leave();
    this._fading = this.fade;
  }
  protected load(address: string): Promise<Template | undefined> {
    return loadSkeleton(address);
  }
}

export const skeletonPicture = (address: string) => address.replace(/\.\w+$/, '.png');

export function loadSkeleton(address: string): Promise<SkeletonTemplate | undefined> {
  const picture = skeletonPicture(address);
  return templates.load<SkeletonTemplate>(address, [address, picture], (file) =>
    readRig(file as SkeletonFile, picture),
  );
}

/** How far the pictures of a skeleton reach from its origin, upwards and to either side. */
export interface Reach {
  up: number;
  aside: number;
}

/** When a clip begins; 0 without that file or clip. */
export async function reachOf(address: string, name: string): Promise<Reach> {
  const rig: Rig | undefined = await loadSkeleton(address);
  const clip = rig?.clips.find((each) => each.name === name);
  const reach = { up: 0, aside: 0 };
  if (!rig || !clip) return reach;
  const pose = new Pose(rig);
  pose.take(clip, 0, 0);
  for (const { region, matrix } of pose.parts) {
    const [a, b, c, d, x, y] = matrix;
    const [, , width = 0, height = 0] = region ?? [];
    const left = x + Math.min(0, a * width) + Math.min(0, c * height);
    const right = x + Math.max(0, a * width) + Math.max(0, c * height);
    reach.up = Math.max(reach.up, -(y + Math.min(0, b * width) + Math.min(0, d * height)));
    reach.aside = Math.max(reach.aside, -left, right);
  }
  return reach;
}
