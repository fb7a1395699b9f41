import type { RankedPlayer } from '../../../../protocol/messages';
import { getHeadByPlayerInfo } from '../../../core/general/widgets/heads';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';

export type HeadCell<Suffix extends string = ''> = Record<`img_head${Suffix}` | `img_headFrame${Suffix}`, Picture> &
  Record<`lab_headLevel${Suffix}`, Label>;

/** Fills the `headCell` of that suffix. Without a player it has one's own head and no level. */
export function showHead<Suffix extends string = ''>(
  nodes: HeadCell<NoInfer<Suffix>>,
  player: Pick<RankedPlayer, 'head' | 'headFrame' | 'level'> | null,
  suffix = '' as Suffix,
): void {
  const node = <T>(name: string) => nodes[`${name}${suffix}` as keyof typeof nodes] as T;
  getHeadByPlayerInfo(node('img_head'), node('img_headFrame'), player);
  node<Label>('lab_headLevel').text = `${player?.level ?? ''}`;
}
