/*
 * Fuses pieces of one kind into the next of their chain. The position gives the chain, the
 * selected entry and the stock give the most fusions possible, and the chosen number gives the
 * gold shown. Each new package goes through keep, which replaces the stock and has redraw work out
 * the rest; a plain fusion and a one-key fusion both get there through fused. Choosing a position
 * or another entry also ends in redraw, which puts the number back to the most.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  EquipementFusionOneButtonCheckResponse,
  EquipementFusionRequest,
  type EquipementFusionResponse,
  EquipementRequest,
  type EquipementResponse,
  type PackageRecord,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { SoundMgr } from '../../../../../core/sound/SoundMgr';
import { UIText } from '../../../../../core/text/UIText';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { showPiece, showRed } from '../cells';
import type { UI_gongfang } from '../GongFangLayer.page';
import { type ChainEntry, canFuseAt, chainOf } from './chain';

type Page = InstanceType<typeof UI_gongfang>;

const POSITIONS = [1, 2, 3, 4];
const fuse = operation(EquipementFusionRequest);
/** Of the material, no more than this goes into one request. */
const MOST_MATERIAL = 3000;
const [AFFORDABLE, TOO_DEAR] = ['#ffffff', '#ff5a48'];

/** The workshop's equipment tab. */
export class FusionPanel {
  private readonly view: Page;
  /** By id; nothing is drawn before the first package. */
  private stock: ReadonlyMap<number, number> | undefined;
  private position = 1;
  private chain: readonly ChainEntry[] = [];
  private selected = 0;
  /**
   * Counts fusions, not pieces, and stays between 0 and most.
   */
  private number = 0;
  private most = 0;
  private readonly ask: () => void;

  constructor(view: Page) {
    this.view = view;
    const { net } = ServiceHub;
    // The preview of one key sends it.
    net.listenResponse(EquipementFusionOneButtonCheckResponse, { thisObj: view, func: (reply) => this.fused(reply) });
    // Only the figures are drawn again here, because the colour of the price depends on the
    // player's gold; the stock itself changes in keep alone.
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, view, () => this.showNumber());
    for (const position of POSITIONS)
      onTap(view.tab_position.tab(position - 1)!, this, this.choosePosition, [position]);
    btnAddClick(view.btn_add, this, this.changeNumber, 1);
    btnAddClick(view.btn_minus, this, this.changeNumber, -1);
    btnAddClick(view.btn_autoMix, this, this.planAll);
    view.list_chain.onRender(this, this.showEntry);
    const show = ({ pack }: EquipementResponse) => this.keep(pack);
    this.ask = live(view, EquipementRequest, show, () => (view.box_equip.visible ? {} : null));
  }

  /**
   * On the first opening there is no stock yet, so choosePosition just sets the chain and the tab,
   * and the reply to ask draws the rest.
   */
  open(): void {
    this.ask();
    this.choosePosition(1);
  }

  /**
   * Inside the body, fuse is the module's operation, not this method. With a heavenum of 3, a
   * number of 2 stands for 6 pieces of material.
   */
  fuse(): void {
    const { entry, number } = this;
    if (entry && number > 0) fuse({ costId: entry.baseid, number }, this.view, (reply) => this.fused(reply));
    else ServiceHub.ui.floatTips(UIText.TEXT_WORKSHOP_TIP2);
  }

  /**
   * The position is nested twice because the dialog's constructor takes a single parameter, which
   * is itself a tuple.
   */
  private planAll(): void {
    ServiceHub.ui.showView({
      name: UIName.UI_Name_EquipAutoMix,
      args: [[this.position]],
      showType: UI_SHOW_TYPE.TYPE_POPUP,
      zorder: UI_ZORDER.ZORDER_2nd_UI,
    });
  }

  private fused({ pack, target }: Pick<EquipementFusionResponse, 'pack' | 'target'>): void {
    SoundMgr.playEffect(Res.Sound.sound_equip_merge);
    this.keep(pack);
    // A count of 0 in the reply is shown as 1.
    ServiceHub.ui.showRewardPanel(
      target.map(({ dataId, number }) => ({ type: RewardType.TYPE_EQUIP, id: dataId, num: number || 1 })),
    );
  }

  /**
   * Both old values are read first, because redraw overwrites them. With 2 chosen of 5 and a new
   * most of 3, redraw sets 3 and the step of -1 brings back 2; with a new most of 1 the clamp
   * leaves 1. Who had chosen all gets the new most.
   */
  private keep(pack: PackageRecord | null): void {
    const { number, most } = this;
    // A null package makes an empty map rather than undefined, so the tab is still drawn, with
    // nothing owned.
    this.stock = new Map(pack?.items.map(({ dataId, number }) => [dataId, number]));
    this.redraw();
    // Who has chosen fewer than all goes on with them.
    if (number < most) this.changeNumber(number - this.number);
  }

  private get entry(): ChainEntry | undefined {
    return this.chain[this.selected];
  }
  /**
   * An arrow function, so that it keeps its this when handed to canFuseAt.
   */
  private readonly owned = (id: number): number => this.stock?.get(id) ?? 0;

  private choosePosition(position: number): void {
    this.position = position;
    this.view.tab_position.selectedIndex = position - 1;
    this.chain = chainOf(position);
    this.selected = 0;
    this.redraw();
    this.view.list_chain.scrollTo(0);
  }
  private chooseEntry(index: number): void {
    // A second tap on the same entry must not reach redraw, which would reset the chosen number.
    if (index === this.selected) return;
    this.selected = index;
    this.redraw();
  }
  private changeNumber(by: number): void {
    this.number = Math.max(0, Math.min(this.number + by, this.most));
    this.showNumber();
  }

  private redraw(): void {
    if (!this.stock) return;
    const { view, entry } = this;
    // Every tab is marked, not just the open one, as a new package can change what any position
    // can fuse.
    for (const position of POSITIONS) showRed(view.tab_position.tab(position - 1), canFuseAt(position, this.owned));
    view.list_chain.array = this.chain;
    for (const node of [view.item_material, view.lab_material, view.prg_material, view.item_product, view.lab_product])
      node.visible = entry !== undefined;
    // Stays 0 when the chain is empty, which also disables both number buttons.
    this.most = 0;
    if (entry) {
      // With 7 owned and a heavenum of 3 the bar is full, the text reads 7/3 and most is 2. With
      // 4000 owned the cap makes it 3000/3 and 1000.
      const material = Math.min(this.owned(entry.baseid), MOST_MATERIAL);
      view.prg_material.value = Math.min(material / entry.heavenum, 1);
      view.lab_progress.text = `${material}/${entry.heavenum}`;
      showPiece(view.item_material, entry.baseid, view.lab_material);
      showPiece(view.item_product, entry.id, view.lab_product);
      this.most = Math.floor(material / entry.heavenum);
    }
    this.number = this.most;
    this.showNumber();
  }

  /**
   * The selection mark is set nowhere else, so it moves only when the list renders its cells
   * again.
   */
  private showEntry(cell: CellOf<Page['list_chain'], ChainEntry>): void {
    const { id, baseid, heavenum } = cell.dataSource;
    showPiece(cell.img_bg, id);
    showRed(cell.img_bg, this.owned(baseid) >= heavenum);
    cell.img_select.visible = cell.index === this.selected;
    onTap(cell.img_bg, this, this.chooseEntry, [cell.index]);
  }

  private showNumber(): void {
    const { view, number } = this;
    const gold = (this.entry?.cost ?? 0) * number;
    view.lab_number.text = `${number}`;
    view.lab_gold.text = `${CfgUtil.formatNum(gold)}`;
    view.lab_gold.color = gold < ServiceHub.player.info.goldNum ? AFFORDABLE : TOO_DEAR;
    view.btn_minus.disabled = number === 0;
    view.btn_add.disabled = number === this.most;
  }
}
