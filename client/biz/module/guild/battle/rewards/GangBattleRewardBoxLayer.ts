/*
 * Shows a list of chests from a live query and opens one on request. The constructor installs the
 * cell renderer and then subscribes; a reply replaces the whole list, and showChest turns an entry
 * into a cell. Opening goes to the server, after which the layer asks for the list again instead
 * of changing the cell itself.
 */
import { type UnionWarBox, UnionWarBoxGetRequest, UnionWarBoxRequest } from '../../../../../../protocol/messages';
import { iconOf } from '../../../../../core/general/holdings';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { openInfo } from '../../../../../ui/helper/infoButtons';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { BATTLE_POINTS } from './points';
import { UI_lianmengzhanbaoxiang } from './rewards.page';

/** The chests of the last battle, of which each member opens one. */
@gameview('GangBattleRewardBoxLayer')
export class GangBattleRewardBoxLayer extends UI_lianmengzhanbaoxiang {
  private readonly ask: () => void;

  constructor() {
    super();
    openInfo(this, this.btn_help);
    // The renderer goes in with an empty array, so no cells stand there before the first reply.
    this.list_chests.onRender(this, this.showChest).array = [];
    this.ask = live(this, UnionWarBoxRequest, ({ box }) => {
      this.list_chests.array = box;
      this.box_empty.visible = box.length === 0;
    });
  }

  private showChest(cell: CellOf<GangBattleRewardBoxLayer['list_chests'], UnionWarBox>): void {
    const { id, reward, name } = cell.dataSource;
    // A positive reward marks an opened chest: 50 shows the opened box, 0 the button.
    cell.box_opened.visible = reward > 0;
    cell.btn_open.visible = !cell.box_opened.visible;
    cell.lab_reward.text = `${reward}`;
    cell.lab_name.text = name;
    cell.img_points.skin = iconOf(BATTLE_POINTS);
    btnAddClick(cell.btn_open, this, () => this.openChest(id));
  }

  private openChest(id: number): void {
    operation(UnionWarBoxGetRequest)({ id }, this, ({ rewards }) => {
      this.ask();
      showRewardLayer(rewards);
    });
  }
}
