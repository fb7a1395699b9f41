/** The four races of a day. */
import { RushRankType } from '../../../../protocol/enums/activity';
import { Item } from '../../goods/itemIds';
import { rankBands } from '../../social/rankBands';
import { listed } from '../../table';
import type { ActivityTask } from '../../tasks';
import { diamonds, gold, type ItemValue, item } from '../../values';

/**
 * The last digit of the type picks a block of a hundred ids, so two types that end in the same
 * digit would clash. Steps count from 1 for the prize and the gold: the third target of
 * convertGold, 6, pays 15 diamonds and 15,000 gold.
 */
function steps(type: RushRankType, goal: ActivityTask['goal'], targets: number[], prize: (step: number) => ItemValue) {
  return targets.map(
    (target, index): ActivityTask => ({
      id: 41_000 + (type % 10) * 100 + index + 1,
      goal,
      target,
      rewards: [prize(index + 1), gold(5000 * (index + 1))],
    }),
  );
}

/**
 * Both records below are keyed by these members. Their Record type demands an entry for each
 * member of the enum, so a new race needs tasks and a figure there before it compiles.
 */
const { TYPE_DIANJIN, TYPE_FUBEN, TYPE_JIAOFEI, TYPE_SAODANG } = RushRankType;

/** A race counts the goal of its tasks. */
export const rushTasks: Readonly<Record<RushRankType, readonly ActivityTask[]>> = {
  [TYPE_DIANJIN]: steps(TYPE_DIANJIN, 'convertGold', [1, 3, 6, 9, 15, 25], (step) => diamonds(5 * step)),
  [TYPE_FUBEN]: steps(TYPE_FUBEN, 'fightDungeons', [1, 2, 3, 5, 8], (step) => item(Item.artifactIron, 5 * step)),
  [TYPE_JIAOFEI]: steps(TYPE_JIAOFEI, 'finishMissions', [1, 2, 3, 5], (step) => diamonds(10 * step)),
  [TYPE_SAODANG]: steps(TYPE_SAODANG, 'sweep', [1, 2, 3, 4], (step) => item(Item.stageJade, 10 * step)),
};

/** Of each deed. */
export const RUSH_POINTS = 10;

/** How often the keenest of the invented players does a race's deed in its day. */
export const rushRecords: Readonly<Record<RushRankType, number>> = {
  [TYPE_DIANJIN]: 40,
  [TYPE_FUBEN]: 24,
  [TYPE_JIAOFEI]: 10,
  [TYPE_SAODANG]: 13,
};

/**
 * One entry for each bound given to rankBands below, so the two lists must stay equally long.
 */
const DIAMONDS = [300, 220, 160, 100, 70, 50, 30, 20, 10];

/**
 * Band 0 gets 3 tokens, 300 diamonds and 150,000 gold; from band 3 on there are no tokens.
 */
export const rushRankRewards = listed(
  'acttaskrankreward',
  rankBands([1, 2, 3, 10, 20, 50, 100, 200, 999], (band) => [
    ...(band < 3 ? [item(Item.superSummonToken, 3 - band)] : []),
    diamonds(DIAMONDS[band]!),
    gold(DIAMONDS[band]! * 500),
  ]),
);
