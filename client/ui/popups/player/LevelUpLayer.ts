import type { FunctionRow } from '../../../../content/tables/player/functions';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { GameEvent, SpecialEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { lightTurn } from '../../../core/general/widgets/motion';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import { timers } from '../../../engine/time/timers';
import { BROWN, GOOD } from '../../parts/Words';
import { Kit } from '../../tables/Kit';
import { gameview } from '../../view/gameview';
import { UI_shengjidh1 } from './LevelUpLayer.page';

/** So long a tap cannot close it: the player may be tapping something else just then. */
const HOLD_MS = 1000;
const TURN_MS = 12_000;
/** More functions scroll. */
const ROWS = 5;
/** Of the board without its functions, and of their heading. */
const BOARD = 360;
const HEADING = 46;

/** The player's new level, what it opens, and what comes next. */
@gameview('LevelUpLayer', { modalClose: false })
export class LevelUpLayer extends UI_shengjidh1 {
  private isCanClose = false;
  private readonly level: number;

  constructor([oldLevel, newLevel]: readonly [oldLevel: number, newLevel: number]) {
    super();
    this.level = newLevel;
    this.lab_now.text = `${oldLevel}`;
    this.lab_next.text = `${newLevel}`;
    this.showFunctions(announcedAt(newLevel));
    // The functions lie before it and may scroll, but there is nothing else to tap on them.
    for (const place of [this.img_click, this.list_array])
      place.on('click', this, () => this.isCanClose && this.close());
  }
  override onOpened(): void {
    this.ani1.play();
    lightTurn(this.img_light, TURN_MS);
    timers.once(HOLD_MS, this, () => {
      this.isCanClose = true;
    });
  }
  /** The guide waits for it. */
  override onClosed(): void {
    SystemEvents.event(GameEvent.SPECIAL_EVENTS, { name: SpecialEvent.FIRTST_CHARGE });
  }

  private showFunctions(functions: readonly FunctionRow[]): void {
    const { list_array: list, box_functions, box_board } = this;
    box_functions.visible = functions.length > 0;
    list.height = Math.min(ROWS, functions.length) * list.cellHeight;
    list.scrollBar.hide = true;
    list.onRender(this, this.showFunction).array = functions;
    box_board.height = BOARD + (box_functions.visible ? HEADING + list.height : 0);
  }
  private showFunction(row: CellOf<LevelUpLayer['list_array'], FunctionRow>): void {
    const { name, playerlv } = row.dataSource;
    const isOpen = playerlv === this.level;
    row.lab_name.text = name;
    row.lab_tip.text = playerlv + UIText.TEXT_DAILY_DUNGEON_LAB_2;
    row.lab_tip.color = isOpen ? GOOD : BROWN;
    row.img_row.skin = (isOpen ? Kit.row_on : Kit.row).skin;
  }
}

/** What opens at this level, then what opens at the next one that opens anything. */
function announcedAt(level: number): FunctionRow[] {
  const announced = (CfgUtil.getJsonRes(Res.Json.JSON_Function) ?? []).filter(({ tip }) => tip === 1);
  const next = Math.min(...announced.map(({ playerlv }) => playerlv).filter((playerlv) => playerlv > level));
  return [level, next].flatMap((at) => announced.filter(({ playerlv }) => playerlv === at));
}
