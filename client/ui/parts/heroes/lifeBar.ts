import type { ProgressBar } from '../../../engine/controls/progressBar';
import type { Node } from '../../../engine/nodes/node';
import { box } from '../../../engine/pages/elements';
import { progressBar } from '../controls/bars';

/** What is left of a hero's life, on a cell or a figure. */
export const lifeBar = ({ x, y, width, scale = 0.6 }: { x: number; y: number; width: number; scale?: number }) =>
  box(
    '',
    { name: 'img_hp', x, y, scaleX: scale, scaleY: scale },
    progressBar('', { name: 'pro_hp', width: Math.round(width / scale) }),
  );

/** Fills the `lifeBar` of a node. The dead have none. */
export function showLife(node: Node, life: number): void {
  const bar = node.find('img_hp')!;
  bar.visible = life > 0;
  bar.find<ProgressBar>('pro_hp')!.value = life;
}
