/*
 * Turns what is typed or picked into order strings, hands them to GmOrderMgr and shows a toast on
 * the reply. The combo box decides the kind of goods, and with it whether an id is needed; the
 * kind is read from the selected index each time, not stored. Known orders come from the server,
 * and copying one also puts it into the free command field, ready to be edited and sent. A test
 * fight has its own request, whose reply opens the battle view.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import {
  type GmOrder,
  PlayerGMOrderListRequest,
  type PlayerGMOrderListResponse,
  type TestFightResponse,
} from '../../../../protocol/messages';
import { CfgTables } from '../../../core/cfg/CfgTables';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import { live } from '../../../net/live';
import { leaveForMainScreen } from '../../../ui/helper/mainMenu';
import { ItemMgr } from '../../../ui/item/ItemMgr';
import { showTipLayer } from '../../../ui/toast/TipLayer';
import { gameview } from '../../../ui/view/gameview';
import { copyText } from '../../common/copyText';
import { GmOrderMgr } from './GmOrderMgr';
import { gmview } from './McGmView.page';

/**
 * The combo box lists the kinds in this order, so a selected index leads straight back to its
 * kind: index 0 is type 1, index 4 is type 5.
 */
const KINDS = Object.values(RewardType);

/** The kinds that name a single thing. */
const WITH_ID: readonly RewardType[] = [
  RewardType.TYPE_ITEM,
  RewardType.TYPE_HERO,
  RewardType.TYPE_EQUIP,
  RewardType.TYPE_碎片,
  RewardType.TYPE_魂玉,
  RewardType.TYPE_宝物,
  RewardType.TYPE_宝石,
  RewardType.TYPE_称号,
  RewardType.TYPE_头像框,
  RewardType.TYPE_形象,
  RewardType.TYPE_神器碎片,
];

/**
 * The currency table has the first say; a kind without a name there takes the general display
 * text.
 */
const kindName = (type: RewardType) =>
  CfgTables.getTable(Res.CONFIG.CURRENCY).getCfg(type, 'type')?.name ?? UIText.TEXT_DISPLAY[type];

/** The game masters' console. It only puts orders together: the server judges them. */
@gameview('McGmView', { modalClose: false })
export class McGmView extends gmview {
  constructor() {
    super();
    this.textInput_game.text = 'self';
    btnAddClick(this.btn_close, this, this.leave);
    // An empty field counts as 0 and sends levelUp_0.
    btnAddClick(this.btn_level, this, () => this.order(`levelUp_${Number(this.textInput_level.text)}`));
    // Kind, id and count are read at the moment of the press: kind 5, id 1002 and count 10 give
    // addGoods_5_1002_10.
    btnAddClick(this.btn_item, this, () =>
      this.order(`addGoods_${this.kind}_${this.goodsId}_${this.textInput_item2.text}`),
    );
    btnAddClick(this.btn_diamond, this, () => this.order(`addGold_${this.textInput_diamond.text}`));
    btnAddClick(this.btn_commond, this, () => this.order(this.textInput_commond.text));
    btnAddClick(this.btn_game, this, () =>
      GmOrderMgr.onTestFightRequest({ id: this.textInput_game.text }, this, this.playFight),
    );
    // The labels go in as one string, separated by commas, in the order of KINDS.
    this.comboBox_item.labels = KINDS.map(kindName).join();
    this.comboBox_item.selectedIndex = 0;
    this.comboBox_item.on('change', this, this.showIdField);
    // The index was set before the listener was attached, so the field is fitted to the first kind
    // by a direct call.
    this.showIdField();
    // Stays empty until showOrders receives the list from the server.
    this.list_all.onRender(this, this.showOrder).array = [];
    live(this, PlayerGMOrderListRequest, this.showOrders);
  }

  private get kind(): RewardType {
    return KINDS[this.comboBox_item.selectedIndex]!;
  }
  /**
   * Kinds that name no single thing send 0 as their id.
   */
  private get goodsId() {
    if (!WITH_ID.includes(this.kind)) return 0;
    const { text } = this.textInput_item1;
    // Text that survives the trip through Number unchanged is an id; the rest is looked up as an
    // item name. So 1002 passes as it is and 普通召唤令 becomes 1001, while 01002 comes back as 1002,
    // differs from the text, matches no name and ends as 0.
    return `${Number(text)}` === text ? text : (ItemMgr.getCfg(text, 'ITEM', 'name')?.id ?? 0);
  }
  private showIdField(): void {
    const field = this.textInput_item1;
    field.editable = WITH_ID.includes(this.kind);
    // The parent is the frame around the input; both go together, or an empty frame would remain.
    for (const node of [field, field.parent!]) node.visible = field.editable;
    // Cleared so that an old id does not turn up again under the next kind that takes one.
    if (!field.editable) field.text = '';
  }

  private order(order: string): void {
    GmOrderMgr.reqGmOrder(order, this, this.onOrdered);
  }
  private onOrdered(): void {
    showTipLayer(UIText.TEXT_GANG_RECRUIT_MSG3);
  }
  private playFight({ battleResp }: TestFightResponse): void {
    // A reply without a playback opens nothing.
    if (battleResp?.playback) ServiceHub.ui.showView('ArenaFightLayer', battleResp.playback, false);
  }

  private showOrders({ GmOrderList }: PlayerGMOrderListResponse): void {
    this.list_all.array = GmOrderList;
  }
  private showOrder({ lab_desc, btn_copy, dataSource: { desc, order } }: CellOf<McGmView['list_all'], GmOrder>): void {
    lab_desc.text = `${desc}：${order}`;
    // The order travels as an argument, renewed with each render, so a press copies what its row
    // shows.
    btnAddClick(btn_copy, this, this.copyOrder, [order]);
  }
  private copyOrder(order: string): void {
    copyText(order);
    this.textInput_commond.text = order;
  }

  private leave(): void {
    leaveForMainScreen(this);
  }
}
