/*
 * Fills in one row of the stage list from its table row, its state and the tries and price of its
 * theme. A won stage offers a sweep, free or at a price; another offers a challenge or tells what
 * it waits for.
 */
import { DungeonStageState } from '../../../../../protocol/kinds';
import type { DungeonTheme } from '../../../../../protocol/messages';
import { UIText } from '../../../../core/text/UIText';
import type { CellOf } from '../../../../engine/controls/list';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import type { UI_richangfuben } from './DailyDungeonLayer.page';
import { isClosed, obstacleTo, type Stage } from './stages';

export type StageCell = CellOf<InstanceType<typeof UI_richangfuben>['list_stage'], Stage>;

/**
 * Moves the price to the right, clear of the gem in the button.
 */
const PRICE_SHIFT = 16;

export function showStage(cell: StageCell, { freetimes, cost }: DungeonTheme): void {
  const { dataSource: stage, lab_info, btn_fight: button } = cell;
  const { row } = stage;
  cell.img_grade.skin = row.difficultyicon;
  Object.assign(cell.lab_grade, { text: row.difficulty, color: row.color, strokeColor: row.stroke });
  showRewards(cell.list_reward, row.itemValue);

  const isCleared = stage.state === DungeonStageState.SWEEP;
  // A won stage is not held back by level or power, just as pressStage sweeps it without asking.
  const obstacle = isCleared ? undefined : obstacleTo(row);
  const isLocked = isClosed(stage) || obstacle !== undefined;
  const isPaid = isCleared && freetimes <= 0;
  // A lack of level or power is named before the general hint, which remains for stages that are
  // merely closed.
  lab_info.text = obstacle?.short ?? UIText.TEXT_DAILY_DUNGEON_LAB_7;
  lab_info.visible = isLocked;
  // It makes room for the line below it.
  button.centerY = lab_info.visible ? -11 : 0;
  button.gray = isLocked;
  cell.img_price.visible = isPaid;
  button.text.centerX = isPaid ? PRICE_SHIFT : 0;
  if (isCleared) button.label = isPaid ? `${cost?.number ?? 0}` : UIText.TEXT_DAILY_DUNGEON_LAB_5;
  else button.label = isLocked ? UIText.TEXT_DAILY_DUNGEON_LAB_3 : UIText.TEXT_DAILY_DUNGEON_LAB_4;
}
