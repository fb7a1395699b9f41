/*
 * Shows the forts of one side in a guild battle and opens the other battle windows. The
 * constructor binds the buttons and hands showWar to `live`; each war delivered is stored, toggles
 * the panels, is passed on to windows already open above and, during a battle, redraws labels and
 * forts. The stored war and `side` are what showForts and chooseFort work from, so switching sides
 * redraws without asking the server.
 */
import { FORT_STARS, UnionWarState } from '../../../../../../protocol/enums/guild';
import { type UnionWarFort, UnionWarRequest, UnionWarResponse } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { getTimeNow } from '../../../../../core/general/clock';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { UIText } from '../../../../../core/text/UIText';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { live } from '../../../../../net/live';
import { openInfoEx } from '../../../../../ui/helper/infoButtons';
import { showCountdown } from '../../../../../ui/parts/controls/showCountdown';
import { FORT_PLACES } from '../../../../../ui/tables/fortPlaces';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';
import { FORT_SKINS } from '../parts';
import { challengeLine, showStars } from '../showParts';
import { chooseEnemyFort, openDefenceLog } from './chooseFort';
import { UI_lianmengzhan } from './GangBattleMapLayer.page';
import { sideButtonY } from './sideButtons';

const NAMES = {
  oppo: { color: '#ff0000', strokeColor: '#3a0c08' },
  self: { color: '#ffffff', strokeColor: '#16305a' },
};

const open = (name: string, args?: unknown[]) =>
  ViewMgr.createUIByName(name, UI_SHOW_TYPE.TYPE_SHOW, UI_ZORDER.ZORDER_2nd_UI, args);

/** The field of a guild battle with the forts of one side, and the way to all else of it. */
@gameview('GangBattleMapLayer')
export class GangBattleMapLayer extends UI_lianmengzhan {
  private readonly ask: () => void;
  /**
   * An empty message until the first reply, so the handlers have a war to read from the start.
   */
  private war = UnionWarResponse.of({});
  private side: 'oppo' | 'self' = 'oppo';
  /**
   * Slot and fort share an index: slots[0] is box_fort1 and shows the first fort of the chosen
   * side.
   */
  private readonly slots = FORT_PLACES.map((_, index) => this.box_map.find(`box_fort${index + 1}`)!);
  private readonly warButtons = [this.btn_duizhen, this.btn_atklist, this.btn_atklog, this.btn_reward];

  constructor() {
    super();
    openInfoEx(this, this.btn_help);
    for (const [button, name] of [
      [this.btn_duizhen, UIName.UI_Name_GangBattleVS],
      [this.btn_atklog, UIName.UI_Name_GangBattleAtkLog],
      [this.btn_reward, UIName.UI_Name_GangBattleRewardList],
      [this.btn_box, UIName.UI_Name_GangBattleRewardBox],
      [this.btn_ach, UIName.UI_Name_GangBattleAchieve],
      [this.btn_shop, UIName.UI_Name_GangBattleShop],
      [this.btn_rank, UIName.UI_Name_GangBattleRank],
    ] as const)
      btnAddClick(button, this, () => open(name));
    // Reads this.war at the click, so the list opens with the latest reply and not with the
    // constructor's empty message.
    btnAddClick(this.btn_atklist, this, () => open(UIName.UI_Name_GangBattleAtkList, [this.war]));
    onTap(this.btn_switch, this, this.switchSide, []);
    for (const [index, slot] of this.slots.entries()) btnAddClick(slot, this, () => this.chooseFort(index));
    this.list_top.onRender(this, ({ lab_rank, lab_name, dataSource: { rank, name } }) => {
      lab_rank.text = `${rank}`;
      lab_name.text = name;
    });
    this.showPanels(false);
    this.ask = live(this, UnionWarRequest, this.showWar);
  }

  private showPanels(isAtWar: boolean): void {
    for (const node of [this.box_map, this.box_fight, this.box_gain, ...this.warButtons]) node.visible = isAtWar;
    this.box_tip.visible = !isAtWar;
  }

  private showWar(war: UnionWarResponse): void {
    this.war = war;
    // SETTLE counts as battle here: the forts stay in view, though chooseEnemyFort then opens
    // their records and not a fight.
    const isAtWar = war.state === UnionWarState.WAR || war.state === UnionWarState.SETTLE;
    this.showPanels(isAtWar);
    // Must follow showPanels, since it reads what that made visible. With all seven in view
    // btn_box takes place 4, at 311 + 100 * 4 = 711; with the four war buttons hidden it moves up
    // to place 0, at 311.
    const buttons = [...this.warButtons, this.btn_box, this.btn_ach, this.btn_shop].filter(({ visible }) => visible);
    for (const [place, button] of buttons.entries()) button.y = sideButtonY(place);
    this.lab_tip.text =
      war.state === UnionWarState.BYE ? UIText.TEXT_GANG_BATTLE_MAP_TIP2 : UIText.TEXT_GANG_BATTLE_MAP_TIP;
    // Runs before the early return, so that open windows also close when there is no battle.
    this.renewAbove(isAtWar);
    // endtime is a span still to run and not a moment, hence the sum with the present time. `ask`
    // goes along as `done`, so the end of the countdown fetches the war again.
    showCountdown(this.lab_time, isAtWar ? getTimeNow() + war.endtime : 0, { done: this.ask });
    // The slots lie in box_map, hidden by now, so they may keep their old content until the next
    // battle.
    if (!isAtWar) return;
    for (const side of ['self', 'oppo'] as const) {
      this[`lab_${side}Name`].text = war[side]?.name ?? '';
      this[`lab_${side}Star`].text = `${war[side]?.star ?? 0}`;
    }
    this.lab_gain.text = `${war.buff}`;
    this.lab_times.text = challengeLine(war);
    this.list_top.array = war.top;
    this.showForts();
  }

  /** What shows this battle too follows it, and ends with it. */
  private renewAbove(isAtWar: boolean): void {
    const list = layerIsInStage(UIName.UI_Name_GangBattleAtkList);
    const fort = layerIsInStage(UIName.UI_Name_GangBattleFightInfo);
    if (isAtWar) list?.showWar(this.war);
    else list?.close();
    // The fight window lasts only through WAR: at SETTLE the list above is still renewed while
    // this one closes.
    if (this.war.state === UnionWarState.WAR) fort?.showWar(this.war);
    else fort?.close();
  }

  private switchSide(): void {
    this.side = this.side === 'oppo' ? 'self' : 'oppo';
    this.btn_switch.find<Label>('lab_text')!.text =
      UIText.TEXT_GANG_BATTLE_MAP_BTN_LAB_8[this.side === 'oppo' ? 0 : 1]!;
    this.showForts();
  }

  private showForts(): void {
    for (const [index, slot] of this.slots.entries()) {
      // Reads oppoForts or selfForts. A side with fewer forts than slots leaves the surplus slots
      // hidden, which also keeps chooseFort from an index without a fort.
      const fort = this.war[`${this.side}Forts`][index];
      slot.visible = fort !== undefined;
      if (fort) this.showFort(slot, fort);
    }
  }

  private showFort(slot: Node, { name, power, star }: UnionWarFort): void {
    slot.find<Picture>('img_fort')!.skin = FORT_SKINS[this.side];
    slot.find('img_rubble')!.visible = slot.find('ani_fire')!.visible = star === FORT_STARS;
    Object.assign(slot.find<Label>('lab_name')!, { text: name, ...NAMES[this.side] });
    slot.find<Label>('lab_power')!.text = UIText.TEXT_GANG_BATTLE_ACTLIST_LAB_1 + CfgUtil.formatNum(power);
    showStars(slot.find('box_stars')!, star);
  }

  private chooseFort(index: number): void {
    if (this.side === 'self') openDefenceLog(this, this.war.selfForts[index]!);
    else chooseEnemyFort(this, this.war, index);
  }
}
