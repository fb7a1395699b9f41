/*
 * Lets the player choose the heroes to spend on one slot, and takes them out of formations on the
 * way. The constructor keeps the heroes that fit the slot and are not taken elsewhere; after that,
 * chosen holds the picked codes and redraw shows them. A hero in a formation is first asked about,
 * then unloaded by request, and is chosen when the reply names no failed formation. Confirming
 * hands the codes to a view found on the stage: the order dialog or hero view if a hero is raised,
 * else the altar.
 */
import { StarCostType } from '../../../../../../../protocol/enums/hero';
import { RewardType } from '../../../../../../../protocol/enums/reward';
import { FormatType } from '../../../../../../../protocol/kinds';
import {
  FormatSaveResponse,
  type HeroRecord,
  type HeroUnloadFormatsResponse,
  PlainsArenaFormatResponse,
} from '../../../../../../../protocol/messages';
import { campOf, lineOf } from '../../../../../../core/general/heroes/heroes';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { btnAddClickWithName } from '../../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../../core/state/GameData';
import { UIText } from '../../../../../../core/text/UIText';
import { format } from '../../../../../../core/utils/string';
import { showPromptBoard } from '../../../../../../ui/prompt/showPromptBoard';
import { UIName } from '../../../../../../ui/tables/UIName';
import { gameview } from '../../../../../../ui/view/gameview';
import { FightMgr } from '../../../../fight/ctrl/FightMgr';
import type { StarCostSlot, StarSelection } from '../materials/StarCostSlot';
import { shardOf } from '../materials/shardOf';
import { formatRowOf } from './formatRowOf';
import { chosenText, type PickerCell, showPickable } from './heroCell';
import { UI_shengxingxuanzhong } from './picker.page';

/**
 * starupSelectList covers all slots of the star-up, and index names the entry that belongs to this
 * one.
 */
type StarUpSelectArgs = readonly [
  slot: StarCostSlot,
  starupSelectList?: StarSelection | null,
  index?: number,
  heroes?: readonly HeroRecord[],
  raised?: { readonly code: string } | null,
  flag?: boolean,
];

/**
 * The last row of the list. It is a string among records, so showCell tells it apart by a plain
 * comparison.
 */
const ADD = 'add';

/**
 * The star must match exactly: a cost2 of 6 refuses both 5 and 7. The meaning of cost1 hangs on
 * conditiontype: a hero id whose line must match for APPOINT_HERO, not read for ANY_HERO, and a
 * camp for the other kinds.
 */
function fits({ dataId, star }: HeroRecord, { conditiontype, cost1, cost2 }: StarCostSlot): boolean {
  if (star !== cost2) return false;
  if (conditiontype === StarCostType.APPOINT_HERO) return lineOf(dataId) === lineOf(cost1);
  return conditiontype === StarCostType.ANY_HERO || campOf(dataId) === cost1;
}

/** Picks the heroes that are given for one slot of a star-up. */
@gameview('StarUpSelectLayer')
export class StarUpSelectLayer extends UI_shengxingxuanzhong {
  private readonly slot: StarCostSlot;
  /**
   * Codes of the heroes picked for this slot; choose keeps it from growing past cost3.
   */
  private readonly chosen: Set<string>;
  /** Chosen when it opened. */
  private readonly before: ReadonlySet<string>;
  /** The caller's own records, so that it sees who has left a formation. */
  private readonly heroes: readonly HeroRecord[];

  constructor([slot, selection, index = 0, heroes = [], raised]: StarUpSelectArgs) {
    super();
    this.slot = slot;
    // Splits this slot's entry from the rest. With index 0 and a selection of { 0: [a], 1: [b] },
    // own is [a] and b counts as taken, so one hero cannot pay for two slots.
    const { [index]: own, ...others } = selection ?? {};
    // Without a raised hero this puts undefined into the set, which matches no hero's code.
    const taken = new Set([raised?.code, ...Object.values(others).flat()]);
    // Two separate sets, since taps change chosen while before must keep the state at opening. A
    // slot without an entry starts both of them empty.
    this.chosen = new Set(own);
    this.before = new Set(own);
    this.heroes = heroes.filter((hero) => fits(hero, slot) && !taken.has(hero.code));
    this.lab_tip.text = UIText.TEXT_STARUP_INFO3;
    this.list_array.onRender(this, this.showCell).array = [...this.heroes, ADD];
    this.redraw();
    const confirm = raised ? this.handToHero : this.handToAltar;
    btnAddClickWithName(this.btn_select, this, confirm, UIText.TEXT_STARUP_INFO1, [index]);
    // Formations can be saved while the picker stays open, so the held marks follow both kinds of
    // reply.
    ServiceHub.net.listenResponse(FormatSaveResponse, { thisObj: this, func: this.onFormatSave });
    ServiceHub.net.listenResponse(PlainsArenaFormatResponse, { thisObj: this, func: this.onFormatSave });
  }

  private redraw(): void {
    this.lab_select.text = chosenText(this.chosen.size, this.slot.cost3);
    this.list_array.refresh();
  }
  private showCell(cell: PickerCell<HeroRecord | typeof ADD>): void {
    const hero = cell.dataSource;
    if (hero === ADD) {
      // A reused cell may have shown a hero, so the parts that showPickable handles are hidden
      // again.
      cell.img_bg.visible = cell.img_lock.visible = cell.img_select.visible = false;
      cell.img_add.visible = true;
      onTap(cell.img_add, this, this.showWhereToGet, []);
      return;
    }
    // This only marks the cell. The tap still arrives, and tapHero decides what a locked or
    // fighting hero leads to.
    const held = hero.lock || hero.formats.length > 0;
    showPickable(cell, hero, { chosen: this.chosen.has(hero.code), held }, () => this.tapHero(hero));
  }
  private showWhereToGet(): void {
    ServiceHub.ui.showTipGo({ type: RewardType.TYPE_碎片, id: shardOf(this.slot) });
  }

  /**
   * A tap either takes a choice back or tries to make one. The lock is asked about before the
   * formations, so a locked hero that also fights gets the lock tip and no offer to unload.
   */
  private tapHero(hero: HeroRecord): void {
    // delete returns true if the code was chosen, so the one call removes it and tells whether
    // anything is left to do.
    if (!this.chosen.delete(hero.code)) {
      // The copy that is raised may be locked or fight, so it can come back.
      if (this.before.has(hero.code)) this.choose(hero);
      else if (hero.lock) ServiceHub.ui.floatTips(UIText.TEXT_STARUP_INFO4);
      else if (hero.formats.length > 0) this.askToUnload(hero);
      else this.choose(hero);
    }
    this.redraw();
  }
  private choose({ code }: HeroRecord): void {
    // At the limit nothing happens and no tip is shown. This also covers a hero whose unload reply
    // arrives when the slot is already full.
    if (this.chosen.size < this.slot.cost3) this.chosen.add(code);
  }

  /**
   * Sends nothing by itself: the request goes out from the prompt's handler, and the hero is
   * chosen later, in onHeroUnloadFormatsResult. A formation without a config row is named with an
   * empty text.
   */
  private askToUnload({ code: heroCode, formats }: HeroRecord): void {
    const names = formats.map((kind) => format(UIText.TEXT_STARUP_INFO6, formatRowOf(kind)?.name ?? ''));
    const unload = () => FightMgr.getHeroUnloadFormats({ heroCode }, this, this.onHeroUnloadFormatsResult);
    showPromptBoard(format(UIText.TEXT_STARUP_INFO5, names.join('')), 2, this, [unload, null]);
  }
  /**
   * One failed formation is enough to leave the hero unchosen and open the dialog that lists the
   * failures. If none failed, the hero is chosen at once, without a second tap.
   */
  private onHeroUnloadFormatsResult(reply: HeroUnloadFormatsResponse): void {
    const { heroCode, failFormats } = reply;
    const hero = this.heroes.find(({ code }) => code === heroCode);
    // The failed formations are all that is left: a hero in [1, 3] whose reply names 3 ends with
    // [3]. It is written to the shared record, so the next tap and the held mark go by it.
    if (hero) hero.formats = failFormats;
    // The local formation data gives up the hero only when the normal formation did let it go.
    if (!failFormats.includes(FormatType.NORMAL)) GameData.removeFormatData(heroCode);
    if (failFormats.length > 0) ServiceHub.ui.showView(UIName.UI_Name_RoleUnloadFailLayer, [reply]);
    else {
      ServiceHub.ui.floatTips(UIText.TEXT_STARUP_INFO7);
      if (hero) this.choose(hero);
    }
    this.redraw();
  }
  private onFormatSave({ heros }: { heros: readonly HeroRecord[] }): void {
    // The reply is read as the full list of heroes in formations, so a hero that it does not name
    // ends with none.
    for (const hero of this.heroes) hero.formats = heros.find(({ code }) => code === hero.code)?.formats ?? [];
    this.redraw();
  }

  /** A star order lies over the hero view, so while it is open the picker is its own. */
  private handToHero(index: number): void {
    // The order dialog is asked first because the hero view can be on the stage beneath it; the
    // other way round, the choice would land in the wrong selection.
    const order = layerIsInStage(UIName.UI_Name_RoleStarOrder);
    const view = layerIsInStage(UIName.UI_Name_Role);
    if (order) {
      // Written before the redraw, which counts the chosen heroes from this entry. Other slots
      // keep theirs.
      order.starupSelectList[index] = [...this.chosen];
      order.updateUI();
    } else if (view) {
      view.starupSelectList[index] = [...this.chosen];
      view.FlushStarUp();
    }
    this.close();
  }
  /** The altar alone names no hero that is raised. */
  private handToAltar(index: number): void {
    // If the altar has left the stage, the choice is dropped and the picker still closes.
    layerIsInStage(UIName.UI_Name_Altar)?.FlushStarUp([...this.chosen], index);
    this.close();
  }
}
