/*
 * Shows the charge rows whose type is 0 as cells that can be bought, and marks those whose first
 * purchase bonus is still open. The rows are set once, in the constructor; an answer from the
 * server only changes info, and draw then has the cells rendered again so that they read it. A tap
 * hands the whole row to the SDK.
 */
import type { ChargeRow } from '../../../../content/tables/goods/charges';
import { ActGoldFristPayInfoRequest, type ActGoldFristPayInfoResponse } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { SDKUtils } from '../../../core/native/SDKUtils';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import type { ChongZhiLayer } from './ChongZhiLayer';
import { Pane } from './Pane';

/** The group of the packs in the charge table. */
const RECHARGE = 0;

/** The packs of diamonds. Its info tells by goods id whether the bonus of the first purchase is still to come. */
export class DiamondPacks extends Pane<ActGoldFristPayInfoResponse, Record<string, boolean>> {
  readonly request = ActGoldFristPayInfoRequest;

  constructor(view: ChongZhiLayer) {
    super(view);
    view.list_congzhi.onRender(this, (cell) => {
      const pack: ChargeRow = cell.dataSource;
      // Before the first answer, and for an id the answer lacks, the pack counts as one without
      // the bonus and shows give, not frgive.
      const isFirst = this.info?.[pack.id] ?? false;
      cell.img_icon.skin = pack.icon;
      cell.img_first.visible = isFirst;
      cell.lab_text.text = UIText.TEXT_CHONGZHI_INFO5;
      cell.lab_givenum.text = `${isFirst ? pack.frgive : pack.give}`;
      cell.lab_goldnum.text = `${pack.diamond}`;
      cell.lab_gold.text = pack.dismoney;
      btnAddClick(cell.img_frame, this, () => SDKUtils.SDKPay(pack));
    }).array = CfgUtil.getJsonDatasById(Res.Json.JSON_Charge, 'type', RECHARGE);
  }

  draw(): void {
    this.view.list_congzhi.refresh();
  }
  protected read({ firstpayinfo }: ActGoldFristPayInfoResponse): Record<string, boolean> {
    return JSON.parse(firstpayinfo);
  }
}
