/** Fills the small reward board, which several views have as their page. */
import type { RewardLike } from '../../core/hub/services';
import type { Picture } from '../../engine/nodes/picture';
import type { Label } from '../../engine/text/label';
import { displayComponents } from './displayComponents';
import type { UI_jianglixiaoban } from './PublicReceiveLayer.page';

type Board = InstanceType<typeof UI_jianglixiaoban>;

/** As many fit side by side; the list scrolls beyond. */
const COLUMNS = 4;
/** What boards without a text are lower by, and those without a tip. */
const TEXT_ROOM = 70;
const TIP_ROOM = 34;
const NAME_COLOR = '#662d1b';

/** Once for each board. */
export function showBoardTexts(board: Board, text: string, tip: string): void {
  Object.assign(board.html_content, { innerHTML: text, visible: text !== '' });
  Object.assign(board.html_tip, { innerHTML: tip, visible: tip !== '' });
  if (!text) board.img_board.height -= TEXT_ROOM;
  if (tip) return;
  board.img_board.height -= TIP_ROOM;
  board.img_rewards.bottom! -= TIP_ROOM;
}

export function showBoardRewards({ lst_reward: list }: Board, rewards: readonly RewardLike[]): void {
  list.width = list.cellWidth * Math.min(COLUMNS, rewards.length);
  list.scrollBar.hide = true;
  list.onRender(list, ({ img_bg, dataSource }) => {
    const icon = img_bg.find<Picture>('img_icon');
    const [name, count] = [img_bg.find<Label>('lab_name'), img_bg.find<Label>('lab_num')];
    displayComponents(icon, name, count, { color: NAME_COLOR }, dataSource, true);
  }).array = rewards;
}
