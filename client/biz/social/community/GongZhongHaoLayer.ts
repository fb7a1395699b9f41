/*
 * Fills the poster in the constructor: the texts, the motion of the three perks and the contents
 * of one pack from the tables. A press on the button then starts a chain of platform calls that
 * puts the account name on the clipboard and ends in a toast. The pack is only displayed: no
 * message to the server is sent here.
 */
import type { ItemValue } from '../../../../content/tables/values';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { isMiniGame } from '../../../core/config/Channel';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { lightTurn, scaleImg } from '../../../core/general/widgets/motion';
import { miniGame } from '../../../core/native/miniGame/platform';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { displayComponents } from '../../../ui/reward/displayComponents';
import { gameview } from '../../../ui/view/gameview';
import { UI_gongzhonghao } from './GongZhongHaoLayer.page';

const ACCOUNT_NAME = '新项目';
const GIFT_PACK = 90000;
const HALF_TURN = 4500;
const BREATH = 800;

/** Asks the player to follow the game's official account. */
@gameview('GongZhongHaoLayer')
export class GongZhongHaoLayer extends UI_gongzhonghao {
  constructor() {
    super();
    this.lab_info1.text = UIText.TEXT_GONGZHONG_INFO1;
    this.lab_info2.text = UIText.TEXT_GONGZHONG_INFO2;
    // The const assertion keeps each pair a tuple; without it perk and name would both have the
    // type of picture or string, and find() would not compile.
    for (const [perk, name] of [
      [this.img_day1, UIText.TEXT_GONGZHONG_INFO3],
      [this.img_day2, UIText.TEXT_GONGZHONG_INFO4],
      [this.img_day3, UIText.TEXT_GONGZHONG_INFO5],
    ] as const) {
      perk.find<Label>('lab_name')!.text = name;
      lightTurn(perk.find('img_light')!, HALF_TURN);
      scaleImg(perk.find('ui_effect')!, 1.05, 0.95, BREATH);
    }
    btnAddClickWithName(this.btn_get, this, this.copyAccount, UIText.TEXT_GONGZHONG_INFO6);
    const pack = CfgUtil.getJsonDataById(Res.Json.JSON_PackAgeData, 'id', GIFT_PACK);
    // onRender hands back the list, so the renderer is in place before the array arrives. A pack
    // that is not in the table gives an empty list.
    this.list_array.onRender(this, this.showReward).array = pack?.itemValue ?? [];
  }

  /**
   * Icon, name and count sit inside img_bg and are found by their names there.
   */
  private showReward({ img_bg, dataSource }: CellOf<GongZhongHaoLayer['list_array'], ItemValue>): void {
    const [name, count] = [img_bg.find<Label>('lab_name'), img_bg.find<Label>('lab_num')];
    displayComponents(img_bg.find<Picture>('img_icon'), name, count, null, dataSource, true);
  }

  private copyAccount(): void {
    // Outside a mini-game the press ends here, before a platform is asked for.
    if (!isMiniGame()) return;
    const platform = miniGame();
    const confirm = () => platform.showToast({ title: UIText.TEXT_PLAYERINFO_TIP_1 });
    // The toast waits for the read that follows the write, so it appears only after both calls
    // have succeeded.
    platform.setClipboardData({ data: ACCOUNT_NAME, success: () => platform.getClipboardData({ success: confirm }) });
  }
}
