/** Who holds a stage of the campaign and what beating them pays. No table: only the server needs it. */

import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { playerLevels } from '../player/playerLevels';
import { diamonds, gold, heroExp, type ItemValue, item, money } from '../values';
import { produce, type StageRow } from './campaign';
import { chapterLands } from './chapterLands';

/** The level of the steady player at a stage: one for each of the first three wins, 10 at stage 20, then one for two. */
export function stageLevel(stage: number): number {
  if (stage <= 4) return stage;
  return stage <= 20 ? 4 + ((stage - 4) * 6) / 16 : stage / 2;
}

/** How far gear has lifted a steady player above the curve at a stage: fast from 140 to 200, slowly from there. */
export const gearAt = (stage: number): number =>
  Math.max(1, Math.min(1 + (stage - 140) * 0.012, 1.72 + (stage - 200) * 0.0025));

const STAGES_PER_KIND = 5;
const LEAST_KINDS = 4;

/** A land begins with two of its kinds, and every few stages brings one more; those of the land before fade out. */
function kindsAt({ id, state }: StageRow): readonly number[] {
  const met = 2 + Math.floor((id - produce.find(state)!.levelmin) / STAGES_PER_KIND);
  const own = chapterLands[state - 1]!.monster.slice(0, met);
  const before = chapterLands[state - 2]?.monster.slice(own.length - LEAST_KINDS) ?? [];
  return own.length < LEAST_KINDS ? [...own, ...before] : own;
}

/** The guide leads through these, first with a single hero, so their enemies are few and weak. */
const GUIDED = 5;
/** In the first hour these test whether the heroes were raised, and are won as soon as they are. */
const TESTS: Readonly<Record<number, number>> = { 8: 0.38, 15: 0.3, 20: 0.25 };

/** What a gate adds to the strength of its enemies: each fifth stage is one, more so a chapter's last. */
function gateAt(id: number): number {
  if (id <= GUIDED) return 0;
  return TESTS[id] ?? (id % 20 === 0 ? 0.15 : id % 5 === 0 ? 0.05 : 0);
}

function usualAt(id: number): { factor: number; size: number } {
  if (id <= GUIDED) return { factor: 0.4, size: id <= 2 ? 2 : 3 };
  return { factor: Math.min(Math.max(0.65, 0.5 + id / 200), 0.8), size: id <= 7 ? 4 : 6 };
}

export function stageEnemies(stage: StageRow) {
  const { id } = stage;
  const { factor, size } = usualAt(id);
  return {
    seed: `stage${id}`,
    level: stageLevel(id),
    // A line-up with gear grows slowly: a gate of the full height would hold it for weeks.
    factor: factor * gearAt(id) + gateAt(id) / gearAt(id),
    size,
    pool: kindsAt(stage),
  };
}

/** Up to this stage the victories alone bring the player's levels; later idle time has to bring more and more of them. */
const CARRIED = 30;
/** A victory is worth so many minutes of idle time. */
const MINUTES = 30;

export function firstWinReward({ id, coin, heroexp }: StageRow): ItemValue[] {
  const level = stageLevel(id);
  const needed = playerLevels.find(Math.round(level))!.itemValue.count * (stageLevel(id + 1) - level);
  return [
    money(RewardType.TYPE_PLAYER_EXP, Math.ceil((needed * Math.min(1, CARRIED / id)) / 10) * 10),
    gold(coin * MINUTES),
    heroExp(heroexp * MINUTES),
    item(Item.stageJade, 5 + Math.floor(id / 4)),
    ...(id % 5 === 0 ? [diamonds(id % 20 === 0 ? 100 : 20)] : []),
  ];
}
