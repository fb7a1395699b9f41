/*
 * Lets the player choose one kind of shard and an amount, then hands both to showSacrifice. Packs
 * come in through takePack, either from the live request or from the reply to a sacrifice, and are
 * sorted, checked against the selection and drawn. Each change of the amount goes through
 * setCount, which keeps it between 0 and what is owned and updates the label and button with it.
 */
import { CampType } from '../../../../../../protocol/enums/hero';
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  AltarChipDoResponse,
  PackageRequest,
  type PackageResponse,
  type RewardRecord,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { CompareSuiPian } from '../../../../../core/general/heroes/ordering';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { showItem } from '../../../../../ui/parts/goods/showRewards';
import { wireCamps } from '../../../../../ui/parts/heroes/wireCamps';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_suipianxianji } from './AltarSPXJLayer.page';
import { openHeroShop } from './openHeroShop';
import { SacrificeMode, showSacrifice } from './Sacrifice';

const SHARDS = RewardType.TYPE_碎片;
const rowOf = (id: number) => CfgUtil.getJsonDataById(Res.Json.JSON_Debris, 'id', id);

/** Turns shards of heroes into souls. */
@gameview('AltarSPXJLayer', { subView: true })
export class AltarSPXJLayer extends UI_suipianxianji {
  /**
   * All shards of the latest pack, whatever the camp; the list shows a filtered part.
   */
  private shards: RewardRecord[] = [];
  /** 0 for none. */
  private selectSoulid = 0;
  /**
   * Written by setCount alone, which keeps it from 0 to owned.
   */
  private selectSoulNum = 0;
  private camp: number = CampType.TYPE_ALL;

  /**
   * The renderer and the empty selection are set before the pack is asked for. The reply to a
   * sacrifice is listened for here, because showSacrifice is given no callback.
   */
  constructor() {
    super();
    btnAddClick(this.btn_wujiangshop, this, openHeroShop);
    btnAddClick(this.btn_max, this, () => this.setCount(this.owned));
    // Quick taps must all count.
    onTap(this.btn_add, this, () => this.setCount(this.selectSoulNum + 1), []);
    onTap(this.btn_reduce, this, () => this.setCount(this.selectSoulNum - 1), []);
    btnAddClick(this.btn_jianghunxianji, this, this.sacrifice);
    wireCamps(this.box_camp, this, this.chooseCamp);
    this.list_jianghun.onRender(this, this.showShard);
    this.choose(0);
    this.ani1.play(0, true);
    const { net } = ServiceHub;
    net.listenResponse(AltarChipDoResponse, { thisObj: this, func: this.onSacrificed });
    live(this, PackageRequest, this.takePack, () => ({ type: SHARDS }));
  }

  Clean(): void {
    this.destroy();
  }

  /**
   * The selection is cleared before the new pack is taken; otherwise takePack would keep the same
   * shard chosen if some were left.
   */
  private onSacrificed(reply: AltarChipDoResponse): void {
    ServiceHub.ui.showRewardPanel(reply.back);
    this.choose(0);
    this.takePack(reply);
  }
  /**
   * A missing pack counts as empty. If the chosen shard is gone, the selection is cleared; if
   * fewer are left, the amount shrinks to fit: 5 chosen with 3 left becomes 3.
   */
  private takePack({ pack }: Pick<PackageResponse, 'pack'>): void {
    this.shards = pack?.items ?? [];
    CompareSuiPian(this.shards, false);
    if (this.owned === 0) this.choose(0);
    else this.setCount(this.selectSoulNum);
    this.redraw();
  }
  /**
   * The selection outlives a change of camp, even when its shard is no longer listed, because
   * owned looks through all shards.
   */
  private chooseCamp(camp: number): void {
    this.camp = camp;
    this.redraw();
    this.list_jianghun.scrollTo(0);
  }

  private redraw(): void {
    const shown = this.shards.filter(
      ({ dataId }) => this.camp === CampType.TYPE_ALL || rowOf(dataId)?.power === this.camp,
    );
    this.list_jianghun.array = shown;
    this.box_empty.visible = shown.length === 0;
  }
  /**
   * A second tap on the chosen shard clears the choice. With 30 of 50 the bar stands at 0.6; with
   * 70 of 50 it stops at 1 while the text still reads 70/50. A need of 0 leaves the bar empty
   * instead of dividing by it.
   */
  private showShard(cell: CellOf<AltarSPXJLayer['list_jianghun'], RewardRecord>): void {
    const { dataId: id, number } = cell.dataSource;
    const needed = rowOf(id)?.synthesis ?? 0;
    showItem(cell, { type: SHARDS, id }, () => this.choose(id === this.selectSoulid ? 0 : id));
    cell.img_select.visible = id === this.selectSoulid;
    cell.prg_num.value = needed > 0 ? Math.min(number / needed, 1) : 0;
    cell.lab_prg.text = `${number}/${needed}`;
  }

  /**
   * The list is refreshed because the selection frame depends on selectSoulid. Asking for 1 gives
   * 1 for an owned shard and 0 when nothing is chosen.
   */
  private choose(id: number): void {
    this.selectSoulid = id;
    this.item_chosen.visible = id !== 0;
    if (id !== 0) showItem(this.img_socket, { type: SHARDS, id });
    this.list_jianghun.refresh();
    this.setCount(1);
  }
  private get owned(): number {
    return this.shards.find(({ dataId }) => dataId === this.selectSoulid)?.number ?? 0;
  }
  private setCount(count: number): void {
    // With 3 owned, 4 becomes 3 and -1 becomes 0, so the buttons may ask for one step too many.
    this.selectSoulNum = Math.max(0, Math.min(count, this.owned));
    this.lab_selectnum.text = `${this.selectSoulNum}`;
    this.btn_jianghunxianji.gray = this.selectSoulNum === 0;
  }

  /**
   * An amount of 0 only grays the button, so a tap can still arrive here and gets a hint instead.
   */
  private sacrifice(): void {
    if (this.selectSoulNum === 0) ServiceHub.ui.floatTips(UIText.TEXT_ALTAR_INFO11);
    else showSacrifice(SacrificeMode.SHARDS, this.selectSoulid, this.selectSoulNum);
  }
}
