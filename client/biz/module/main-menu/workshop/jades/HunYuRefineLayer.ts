/*
 * Lets the player pick one jade and sends it off to be refined. The gains, the costs and the
 * result are the same for any jade, so the constructor draws them once, and redraw touches just
 * the chosen one. The picker shares the slots array, and redraw has to run after it has changed.
 */
import { type SoulRecord, SoulRefineRequest } from '../../../../../../protocol/messages';
import { CfgTables } from '../../../../../core/cfg/CfgTables';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { HunYuSelectMode } from '../../../../../core/enums/popups';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { Res } from '../../../../../core/res/Res';
import { operation } from '../../../../../net/operation';
import { UIHelper } from '../../../../../ui/helper/UIHelper';
import { showCost } from '../../../../../ui/parts/goods/showCost';
import { REFINED } from '../../../../../ui/popups/gear/jades';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';
import { showJade } from '../cells';
import { UI_hunyujinglian } from './HunYuRefineLayer.page';
import type { JadeSlots } from './slots';

/** Refines one of the highest jades. The workshop below it tells the outcome, also a refusal. */
@gameview('HunYuRefineLayer')
export class HunYuRefineLayer extends UI_hunyujinglian {
  /**
   * A single slot, in the same form as the workshop's, so that one picker can serve both.
   */
  private readonly slots: JadeSlots = [undefined];

  constructor([jades]: readonly [refinable: readonly SoulRecord[]]) {
    super();
    UIHelper.openInfo(this, this.btn_info);
    btnAddClick(this.btn_refine, this, this.ButtonRefine);
    onTap(this.item_base, this, this.openPicker, [jades]);
    // Only the first row of the table is used. It has to exist and to hold two costs, as nothing
    // here checks for them.
    const { describe, itemValue } = CfgTables.getTable(Res.Json.JSON_SoulRefine).getArray()[0]!;
    this.list_gain.onRender(this, (line) => {
      line.lab_gain.text = line.dataSource;
    }).array = describe;
    showCost(this.img_cost1, this.lab_cost1, itemValue[0]!);
    showCost(this.img_cost2, this.lab_cost2, itemValue[1]!);
    // The result is found by its fineheave, not through the chosen jade, so it can be shown before
    // anything is picked.
    showJade(
      this.item_result,
      CfgUtil.getJsonDataById(Res.Json.JSON_SoulData, 'fineheave', REFINED)?.id,
      this.lab_result,
    );
    this.redraw();
  }

  redraw(): void {
    showJade(this.item_base, this.slots[0]?.dataId, this.lab_base);
  }

  private openPicker(jades: readonly SoulRecord[]): void {
    const args = [HunYuSelectMode.REFINE, jades, this.slots] as const;
    ViewMgr.createUIByName(UIName.UI_Name_HunYuSelect, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, args);
  }

  /**
   * Without a chosen jade a tap does nothing. The reply just closes the dialog, as CompoundPanel
   * listens for the same response and updates its list.
   */
  private ButtonRefine(): void {
    const [jade] = this.slots;
    if (jade) operation(SoulRefineRequest)({ code: jade.code }, this, () => this.close());
  }
}
