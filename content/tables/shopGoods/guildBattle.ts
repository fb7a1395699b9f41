import { Item } from '../goods/itemIds';
import { battlePoints } from '../guild/battle';
import { gold, item } from '../values';
import { anyShards, jade } from './kinds';
import { perWeek, stock } from './stock';

/** `param` is the level that the guild needs. */
export const guildBattleStock = stock(64, battlePoints, [
  [item(Item.superSummonToken, 1), 640, perWeek(2, { param: 1, rebate: 8 })],
  [item(Item.stageJade, 100), 200, perWeek(5, { param: 1 })],
  [gold(200_000), 400, perWeek(5, { param: 1 })],
  [anyShards(4, 30), 1000, perWeek(2, { param: 2 })],
  [item(Item.artifactIron, 100), 300, perWeek(5, { param: 2 })],
  [anyShards(5, 10), 1400, perWeek(3, { param: 3, rebate: 7 })],
  [item(Item.talentSpirit, 2), 450, perWeek(5, { param: 4, rebate: 9 })],
  [jade(102), 600, perWeek(3, { param: 5 })],
  [item(Item.artifactToken, 1), 800, perWeek(3, { param: 6 })],
]);
