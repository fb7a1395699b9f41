/*
 * Lists the privilege packs as the server sends them and sells them for money or diamonds. The
 * answer becomes the list's array, and showRow joins an entry with its charge shop row for name,
 * text and rewards. A tap goes to BuyTQSD with the entry; the diamond way ends in the window
 * asking for fresh info, so what is still for sale comes from the server's word.
 */
import { LimitPeriod, PurchaseType } from '../../../../protocol/enums/recharge';
import {
  ActPrerogativeBuyRequest,
  ActPrerogativeInfoRequest,
  type ActPrerogativeInfoResponse,
  type PrivilegeEntry,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { time2Str2Ex } from '../../../core/utils/time';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { buy, chargeOf } from '../parts/payment';
import { showTimeLeft } from '../parts/showTimeLeft';
import type { ChongZhiLayer } from './ChongZhiLayer';
import type { RechargePage } from './ChongZhiLayer.page';
import { Pane } from './Pane';
import { rechargeSkin } from './rechargeSkin';

type Row = RechargePage['list_tqsd_tqsdlist']['cells'][number];

/** Packs that bring a privilege, for money or for diamonds. */
export class PrivilegeShop extends Pane<ActPrerogativeInfoResponse, readonly PrivilegeEntry[]> {
  readonly request = ActPrerogativeInfoRequest;

  constructor(view: ChongZhiLayer) {
    super(view);
    view.list_tqsd_tqsdlist.onRender(this, this.showRow);
  }

  draw(): void {
    this.view.list_tqsd_tqsdlist.array = this.info ?? [];
  }
  protected read({ pginfo }: ActPrerogativeInfoResponse): readonly PrivilegeEntry[] {
    return pginfo;
  }

  private showRow(row: Row, index: number): void {
    // draw puts info itself into the list, so a row's index finds its entry here.
    const entry = this.info![index]!;
    const { pgid, limittype, purchasetype, purchasever, canbuy, endtime } = entry;
    row.img_limiticon.visible = row.lab_tag.visible = limittype !== LimitPeriod.NONE;
    row.lab_tag.text = UIText.TEXT_TQSD_INFO2[limittype] ?? '';
    const pack = CfgUtil.getJsonDataById(Res.Json.JSON_ChargeShop, 'id', pgid);
    // An entry without a row in the table gets only its period tag; the rest of the cell stays as
    // it was.
    if (!pack) return;
    row.img_sign.skin = rechargeSkin(`img_privilege${pgid}`);
    row.lab_name.text = pack.pakename;
    row.html_info.innerHTML = pack.describe;
    showRewards(row.list_reward, pack.itemValue);

    const isForMoney = purchasetype === PurchaseType.MONEY;
    row.btn_buy.visible = canbuy === 1;
    row.img_gold.visible = row.lab_num.visible = !isForMoney;
    row.lab_num.text = `${purchasever}`;
    // For money, purchasever is the id of a charge, whose price names the button; for diamonds it
    // is the amount itself, shown in lab_num, and the button's name stays empty.
    btnAddClickWithName(row.btn_buy, this, this.BuyTQSD, isForMoney ? chargeOf(purchasever)?.dismoney : '', [entry]);

    const isForLife = limittype === LimitPeriod.LIFE;
    // Packs for life have no countdown: once canbuy is not 1, img_none is shown and the button is
    // hidden.
    row.img_none.visible = isForLife && canbuy !== 1;
    row.lab_time.visible = !isForLife;
    if (!isForLife) showTimeLeft(row.lab_time, endtime, { text: time2Str2Ex });
  }

  private BuyTQSD({ pgid, purchasetype, purchasever }: PrivilegeEntry): void {
    if (purchasetype === PurchaseType.MONEY) buy(purchasever);
    else if (purchasetype === PurchaseType.DIAMONDS) this.claim(ActPrerogativeBuyRequest, { csid: pgid });
  }
}
