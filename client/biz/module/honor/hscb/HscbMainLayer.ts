/*
 * Shows which camps are open and leads on to their levels, the ranking and the purchase of tries.
 * A server state arrives in `onState`, is kept in `infoJson`, redraws tries and camps, and goes on
 * to the list of levels if that is open. The reply to a purchase is written into the same object
 * instead of replacing it. Between states a timer rewrites the countdowns and nothing else.
 */
import type { CliffCampRow } from '../../../../../content/tables/contest/redCliff';
import {
  ChibiBuyTimesResponse,
  type ChibiCamp,
  ChibiMainRequest,
  type ChibiMainResponse,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { getTimeNow } from '../../../../core/general/clock';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { MINUTE } from '../../../../core/utils/durations';
import { time2Str2 } from '../../../../core/utils/time';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { timers } from '../../../../engine/time/timers';
import { live } from '../../../../net/live';
import { openInfoEx } from '../../../../ui/helper/infoButtons';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { opener } from '../../../../ui/view/opener';
import { HeroMgr } from '../../main-menu/role/HeroMgr';
import { UI_huoshaochibi } from './HscbMainLayer.page';
import { resumeFight } from './resumeFight';
import { offerPurchase, showTries } from './tries';

const open = opener(UI_ZORDER.ZORDER_2nd_UI);

const OPEN = '#00FF00';
const SHUT = '#ff6a5c';

/**
 * Whole seconds, rounded down: 90,500 ms left give 90. Past the end it turns negative, which
 * `tick` cuts to 0.
 */
const secondsLeft = ({ endtime }: ChibiCamp) => Math.floor((endtime - getTimeNow()) / 1000);

/** The five camps on the burning river. It holds the event's state, which the list of a camp's levels shares. */
@gameview('HscbMainLayer')
export class HscbMainLayer extends UI_huoshaochibi {
  readonly sendCmd: () => void;
  infoJson: ChibiMainResponse | undefined;
  /**
   * There is no camp 4. A table row whose type has no node here is skipped by `showCamp`.
   */
  private readonly camps: Partial<Record<number, Node>> = {
    1: this.img_1,
    2: this.img_2,
    3: this.img_3,
    5: this.img_5,
    6: this.img_6,
  };

  constructor() {
    super();
    // Read at the time of the tap: until the first state has come, the button does nothing.
    btnAddClick(this.btn_add, this, () => this.infoJson && offerPurchase(this, this.infoJson));
    btnAddClick(this.btn_rank, this, () => open(UIName.UI_Name_HscbRank));
    openInfoEx(this, this.btn_help);
    ServiceHub.net.listenResponse(ChibiBuyTimesResponse, { thisObj: this, func: this.onBought });
    this.ani_fire.play(0, true);
    // A first drawing without a state: blank counts, and the camps shut with their opening days,
    // until `onState` draws them again.
    this.updateTimes();
    this.showCamps();
    this.sendCmd = live(this, ChibiMainRequest, this.onState);
  }

  /**
   * The answer is not needed, as the map opens with or without a running battle.
   */
  override onAwake(): void {
    resumeFight();
  }

  updateTimes(): void {
    showTries(this, this.infoJson);
  }

  private onState(record: ChibiMainResponse): void {
    this.infoJson = record;
    this.updateTimes();
    this.showCamps();
    layerIsInStage(UIName.UI_Name_HscbDetail)?.updateList(record);
  }
  private onBought({ times, buytimes }: ChibiBuyTimesResponse): void {
    // Without a state there is nothing to correct; the first one brings its own counts.
    if (!this.infoJson) return;
    // Changed in place, because the list of levels was handed this very object and would keep the
    // old counts if a new one took its place.
    Object.assign(this.infoJson, { times, buytimes });
    this.updateTimes();
    layerIsInStage(UIName.UI_Name_HscbDetail)?.updateTimes();
  }

  private showCamps(): void {
    // This runs again with each new state; without the clearing, timers could pile up. It also
    // starts the minute afresh from the times just drawn.
    timers.clear(this, this.tick);
    for (const row of CfgUtil.getJsonRes(Res.Json.JSON_chibishow) ?? []) this.showCamp(row);
    timers.loop(MINUTE, this, this.tick);
  }
  private showCamp(row: CliffCampRow): void {
    const node = this.camps[row.type];
    if (!node) return;
    // Undefined both before the first state and for a camp that is listed but not open; the two
    // look the same.
    const state = this.infoJson?.boss.find(({ type, open }) => open && type === row.type);
    const [picture, head] = [node.find<Picture>('img_bg')!, node.find<Picture>('img_head')!];
    const line = node.find<Label>('lab_open')!;
    node.find<Label>('lab_name')!.text = row.showlist;
    head.skin = HeroMgr.getCfg(row.name)?.icon ?? '';
    head.visible = state !== undefined;
    picture.gray = !state;
    line.color = state ? OPEN : SHUT;
    line.text = state ? time2Str2(secondsLeft(state)) : row.notopen;
    // Drops the tap of the last drawing, which would otherwise open the levels with an outdated
    // state, or open a camp that has shut since.
    picture.offPointer();
    if (state) onTap(picture, this, this.openCamp, [row, state]);
  }
  /**
   * Touches the text of open camps alone. Colour, picture and taps wait for the next state, even
   * when a countdown has reached 0.
   */
  private tick(): void {
    for (const state of this.infoJson?.boss ?? []) {
      const line = this.camps[state.type]?.find<Label>('lab_open');
      if (line && state.open) line.text = time2Str2(Math.max(secondsLeft(state), 0));
    }
  }

  /**
   * `infoJson` is surely set here: the tap is wired only for a camp whose state was found in it.
   */
  private openCamp(row: CliffCampRow, state: ChibiCamp): void {
    open(UIName.UI_Name_HscbDetail, [row, state, this.infoJson!]);
  }
}
