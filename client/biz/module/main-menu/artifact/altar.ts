import type { Skeleton } from '../../../../engine/animation/skeleton';
import { box, img, skeleton } from '../../../../engine/pages/elements';
import type { AnyEl } from '../../../../engine/pages/page';
import type { ShenqiEntry } from './shenqiTables';

/**
 * A whole screen of 640 × 1136 with the altar, and anything on it. The artifact floats between 190 and 440, and the
 * altar's steps end at 600.
 */
export const artifactAltar = <const K extends readonly AnyEl[]>(...kids: K) =>
  box(
    '',
    { width: 640, height: 1136 },
    img('', { skin: 'res/ui/shenqi_bg.jpg', y: -72, width: 640, height: 1280 }),
    skeleton('sk_shenqi', { x: 320, y: 314, scaleX: 0.92, scaleY: 0.92 }),
    ...kids,
  );

/** Lets an artifact float; it is grey until it is won. */
export function showOnAltar({ sk_shenqi }: { sk_shenqi: Skeleton }, { cfg, info }: ShenqiEntry): void {
  if (sk_shenqi.source !== cfg.animation) {
    sk_shenqi.source = cfg.animation;
    sk_shenqi.play('ani_stand', true);
  }
  sk_shenqi.gray = !info;
}
