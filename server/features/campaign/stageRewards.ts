/*
 * Pays a reward once for each campaign stage that a row of the table names. The ids taken are kept
 * per player, and the claim and the red dot both measure progress by the campaign's map id.
 */
import { type StageRewardRow, stageRewards } from '../../../content/tables/campaign/campaign';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { ConquestBonusReceiveProgressRequest, ConquestBonusReceiveRequest } from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { campaignOf } from '../../rules/campaign/campaign';
import { claim } from '../../rules/goods/claim';

const takenBy = (player: Player) => player.doc('stageRewards', () => ({ ids: [] as number[] })).ids;
/**
 * The map id is the stage still ahead, so the condition must be strictly below it: 3 is reached at
 * map 4.
 */
const isReached = (player: Player, { condition }: StageRewardRow) => condition < campaignOf(player).mapId;

answer(ConquestBonusReceiveProgressRequest, ({ player }) => ({ ids: takenBy(player) }));

answer(ConquestBonusReceiveRequest, ({ req: { id }, player, grant, refuse }) => {
  const row = stageRewards.find(id) ?? refuse(Result.ParamError);
  // This is the stored list itself. The claim adds the id to it, so the reply already contains the
  // new one.
  const ids = takenBy(player);
  claim(ids, id, isReached(player, row), { taken: Result.ConquestBonusRewarded, early: Result.ConquestBonusForbid });
  return { ids, rndRewards: grant(row.itemValue) };
});

redPoint(RedPointId.征战_通关奖励按钮, (player) =>
  stageRewards.rows.some((row) => isReached(player, row) && !takenBy(player).includes(row.id)),
);

prepare((player, by) => {
  // Marks the rewards up to and including this stage as taken, so prepared players do not start
  // with a pile of old ones.
  const upTo = by({ new: 0, middle: 50, rich: 200, all: 280 });
  takenBy(player).push(...stageRewards.rows.filter(({ condition }) => condition <= upTo).map(({ id }) => id));
});
