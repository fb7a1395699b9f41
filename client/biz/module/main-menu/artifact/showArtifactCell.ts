import { getStarShow } from '../../../../core/general/widgets/heroLook';
import type { Picture } from '../../../../engine/nodes/picture';
import { UISkin } from '../../../../ui/tables/UISkin';
import { levelsOf, type ShenqiEntry } from './shenqiTables';

/** Draws an artifact with its stars in an `itemGrid` that has no script, or a card with the same parts. */
export function showArtifactCell(grid: Picture, entry: ShenqiEntry): void {
  const { icon, quality } = entry.cfg;
  const part = (name: string) => grid.find<Picture>(name)!;
  part('img_icon').skin = icon;
  part('img_frame').skin = UISkin.COLOR_FRAME[quality] ?? '';
  part('img_circle').skin = UISkin.COLOR_CIRCLE[quality] ?? '';
  part('img_star').visible = true;
  getStarShow(part('img_star'), levelsOf(entry).star);
}
