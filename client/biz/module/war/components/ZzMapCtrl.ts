import type { Picture } from '../../../../engine/nodes/picture';
import { Script } from '../../../../engine/nodes/script';
import { stage } from '../../../../engine/nodes/stage';
import { timers } from '../../../../engine/time/timers';

const FRAME_MS = 1000 / 60;
/** After a longer pause the road goes on where it was. */
const MOST_FRAMES = 4;

/** The road without an end: two rows of pictures that slide by, the far one more slowly. */
export class ZzMapCtrl extends Script {
  frontImages: Picture[] = [];
  bgImages: Picture[] = [];
  /** Points in a sixtieth of a second, however often the screen is drawn. */
  frontSpeed = 2;
  bgSpeed = 0.5;
  private stem = '';
  private steppedAt = 0;

  switchMap(stem: string): void {
    this.stem = stem;
    this.showLand();
  }
  /** A land is large, so it is fetched only for a tab that is shown. */
  showLand(): void {
    if (!this.stem || !this.owner.visible) return;
    for (const image of this.frontImages) image.skin = `res/map/${this.stem}a.png`;
    for (const image of this.bgImages) image.skin = `res/map/${this.stem}b.png`;
  }

  setMapRun(run: boolean): void {
    this.steppedAt = stage.now;
    if (run) timers.frameLoop(1, this, this.step);
    else timers.clear(this, this.step);
  }
  private step(): void {
    const frames = Math.min((stage.now - this.steppedAt) / FRAME_MS, MOST_FRAMES);
    this.steppedAt = stage.now;
    slide(this.frontImages, this.frontSpeed * frames);
    slide(this.bgImages, this.bgSpeed * frames);
  }
}

function slide(images: readonly Picture[], by: number): void {
  for (const image of images) image.x -= by;
  images.forEach((image, index) => {
    const previous = images.at(index - 1)!;
    if (image.x < -image.width) image.x = previous.x + previous.width;
  });
}
