/*
 * Shows one tile for each login day, with the rewards and claim button of the chosen day below.
 * The info reply enters through showInfo, which may move the choice and then redraws; a tap on a
 * tile moves it too and redraws from the info already held. Messages count days from 1, while
 * selecIndex and the tiles count from 0, so each crossing between them adds or takes one.
 */
import { CanGet } from '../../../../protocol/enums/activity';
import {
  ActSevenLoginDrawRewardRequest,
  ActSevenLoginInfoRequest,
  type ActSevenLoginInfoResponse,
  type LoginDay,
} from '../../../../protocol/messages';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { lightTurn } from '../../../core/general/widgets/motion';
import { UIText } from '../../../core/text/UIText';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../ui/parts/layout/ListUtil';
import { INK } from '../../../ui/parts/Words';
import { displayComponents } from '../../../ui/reward/displayComponents';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { showClaim } from '../parts/showClaim';
import { UI_qitiandenglu } from './ActQTDLLayer.page';

/**
 * Days counted from 1, hence the index + 1 where the lights are set.
 */
const SHINING_DAYS = [2, 3, 5, 7];
const HALF_TURN_MS = 4500;

const nameOf = (index: number) => UIText.TEXT_ACT_QTDL_INFO1[index] ?? '';

/** A gift for each of the first seven days on which the player comes. */
@gameview('ActQTDLLayer')
export class ActQTDLLayer extends activityPage(UI_qitiandenglu, ActSevenLoginInfoRequest) {
  selecIndex = 0;
  /** The day that was shown of itself. The player may have chosen another since. */
  private dueDay = 0;
  /**
   * Read once, before the first centerList call, so that each later centring starts from the same
   * x.
   */
  private readonly listPlace = { x: this.list_array.x };

  constructor() {
    super();
    btnAddClick(this.btn_get, this, this.ButtonGet);
    this.btn_get.disabled = true;
    for (const [index, tile] of this.box_days.children.entries()) {
      const light = tile.find('img_light')!;
      light.visible = SHINING_DAYS.includes(index + 1);
      if (light.visible) lightTurn(light, HALF_TURN_MS);
      tile.find<Label>('lab_day')!.text = nameOf(index);
      tile.on('click', this, () => this.selectDay(index));
    }
    this.start();
  }

  /** Whatever the state of the chosen day is: the server decides. */
  ButtonGet(): void {
    this.claim(ActSevenLoginDrawRewardRequest, { id: this.selecIndex + 1 });
  }

  protected showInfo({ sevenlogininfos: days }: ActSevenLoginInfoResponse): void {
    // An open day goes before a taken one. With days 1 and 2 taken and day 3 open this gives day
    // 3; once that is claimed and nothing is open, it stays at day 3 as the last taken.
    const due =
      days.find(({ canget }) => canget === CanGet.OPEN) ?? days.findLast(({ canget }) => canget === CanGet.TAKEN);
    // Only a new due day moves the choice. If day 2 is due and the player looks at day 5, another
    // reply with day 2 leaves day 5 chosen; when day 3 falls due, selecIndex becomes 2.
    if (due && due.days !== this.dueDay) this.selecIndex = due.days - 1;
    this.dueDay = due?.days ?? 0;
    this.redraw();
  }

  private selectDay(index: number): void {
    if (index === this.selecIndex) return;
    this.selecIndex = index;
    this.redraw();
  }

  private redraw(): void {
    const records = this.info?.sevenlogininfos;
    // A tile can be tapped before the first reply; the index is kept, but there is nothing to draw
    // yet.
    if (!records) return;
    const dayAt = (index: number) => records.find(({ days }) => days === index + 1);
    for (const [index, tile] of this.box_days.children.entries()) {
      const day = dayAt(index);
      if (day) showDay(tile, day, index === this.selecIndex);
    }
    this.lab_info1.text = nameOf(this.selecIndex);
    const chosen = dayAt(this.selecIndex);
    // Without a record for the chosen day, the rewards and the button keep what they showed
    // before.
    if (!chosen) return;
    showRewards(this.list_array, chosen.rewards);
    ListUtil.centerList(this.list_array, this.listPlace);
    showClaim(this.btn_get, chosen.canget, { get: () => this.ButtonGet(), spaced: true });
  }
}

function showDay(tile: Node, { days, canget, display }: LoginDay, isChosen: boolean): void {
  const isOpen = canget === CanGet.OPEN;
  const name = tile.find<Label>('lab_name')!;
  displayComponents(tile.find<Picture>('img_icon'), name, null, null, display);
  name.color = INK;
  tile.find<Label>('lab_day')!.text = isOpen ? UIText.TEXT_SJSL_LAB_12 : nameOf(days - 1);
  tile.find('img_complete')!.visible = canget === CanGet.TAKEN;
  // The chosen tile is marked by img_select instead, so an open day shows this effect only while
  // another is chosen.
  tile.find('effect_available')!.visible = isOpen && !isChosen;
  tile.find('img_select')!.visible = isChosen;
}
