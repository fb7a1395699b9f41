import type { DungeonRow } from '../../../../../content/tables/trial/dungeons';
import { DungeonStageState } from '../../../../../protocol/kinds';
import type { DungeonTheme } from '../../../../../protocol/messages';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { DungeonMgr } from './DungeonMgr';

export type StageRow = Readonly<DungeonRow>;

/** A row with what the server says of it; no state where it says nothing. */
export interface Stage {
  row: StageRow;
  state?: number;
}

const CLOSED_SHOWN = 3;

/** The rows of each theme, in the order of the tabs. */
export function themeRows(): StageRow[][] {
  const themes: StageRow[][] = [];
  for (const row of DungeonMgr.getDailyDungeonList()) (themes[Math.floor(row.id / 100) - 1] ??= []).push(row);
  return themes;
}

export const isClosed = ({ state = DungeonStageState.CLOSE }: Stage) => state === DungeonStageState.CLOSE;

/** All that is reached, and a glimpse of what comes. */
export function stagesShown(rows: readonly StageRow[], theme: DungeonTheme): Stage[] {
  const stages = rows.map((row) => ({ row, state: theme.stages.find(({ id }) => id === row.id)?.state }));
  const beyond = stages.filter(isClosed)[CLOSED_SHOWN];
  return beyond ? stages.slice(0, stages.indexOf(beyond)) : stages;
}

/** Why the player cannot challenge it yet, if so: in a word for its row, and as the answer to a tap. */
export function obstacleTo({ leave, dps }: StageRow): { short: string; full: string } | undefined {
  const { level, power } = ServiceHub.player.info;
  if (level < leave)
    return { short: leave + UIText.TEXT_DAILY_DUNGEON_LAB_2, full: format(UIText.TEXT_DAILY_DUNGEON_OPEN_1, leave) };
  if (power < dps)
    return { short: format(UIText.TEXT_DAILY_DUNGEON_LAB_1, dps), full: format(UIText.TEXT_DAILY_DUNGEON_OPEN_2, dps) };
  return undefined;
}
