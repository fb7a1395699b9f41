/*
 * Lists the given heroes in a row with icon, name and number. The constructor sizes the list and
 * hands it the array; `showFighter` turns an entry into a reward of the hero type and leaves the
 * drawing to `displayComponents`.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import type { CellOf } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { displayComponents } from '../../reward/displayComponents';
import { gameview } from '../../view/gameview';
import { UI_xianshitiaozhan_zhenrongyulan } from './ZRPreviewLayer.page';

interface Fighter {
  id?: number;
  dataId?: number;
  lv?: number;
  starlv?: number;
}

/** So many fill the width; more of them scroll. */
const COLUMNS = 6;

/** The heroes that wait in a challenge. */
@gameview('ZRPreviewLayer')
export class ZRPreviewLayer extends UI_xianshitiaozhan_zhenrongyulan {
  constructor([fighters = []]: readonly [fighters?: readonly Fighter[]] = []) {
    super();
    const { list_array: list } = this;
    // The list is centred, so a short row must shrink to stay in the middle: three cells of 80
    // make 240. An empty lineup gives 0.
    if (fighters.length < COLUMNS) list.width = list.cellWidth * fighters.length;
    list.scrollBar.hide = true;
    list.onRender(this, this.showFighter).array = fighters;
  }

  private showFighter({ img_bg, dataSource }: CellOf<ZRPreviewLayer['list_array'], Fighter>): void {
    const { id, dataId = id, lv, starlv } = dataSource;
    // A level or star count of 0 is left out like a missing one, since spreading 0 adds no key.
    const hero = { type: RewardType.TYPE_HERO, id: dataId, num: 1, ...(lv && { lv }), ...(starlv && { star: starlv }) };
    const [icon, name, count] = [
      img_bg.find<Picture>('img_icon'),
      img_bg.find<Label>('lab_name'),
      img_bg.find<Label>('lab_num'),
    ];
    displayComponents(icon, name, count, { color: '#ffffff' }, hero);
  }
}
