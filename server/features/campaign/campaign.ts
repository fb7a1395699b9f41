import { LAST_STAGE, stages } from '../../../content/tables/campaign/campaign';
import { firstWinReward, stageEnemies } from '../../../content/tables/campaign/stageFights';
import { FightType } from '../../../protocol/enums/fight';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  ConquestEnemyBattleClearRequest,
  ConquestEnemyExecuteRequest,
  ConquestEnemyRequest,
  TargetTaskProgressAcquireRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { enemyTeam } from '../../battle/enemies';
import { battleMode } from '../../battle/road/mode';
import { savedTeam } from '../../battle/road/teams';
import { answer } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { campaignOf, intelBandOf } from '../../rules/campaign/campaign';

const campaign = battleMode({
  type: FightType.TYPE_征战,
  execute: ConquestEnemyExecuteRequest,
  clear: ConquestEnemyBattleClearRequest,
  progress: (player) => campaignOf(player).mapId,
  settle(player, stage: number, { won }) {
    const state = campaignOf(player);
    // A game master may have moved the player meanwhile.
    if (!won || stage !== state.mapId) return [];
    const row = stages.find(stage)!;
    state.mapId = row.nextid;
    did(player, Deed.winStages, 1, stage);
    return firstWinReward(row);
  },
  cleared: (player) => ({ mapId: campaignOf(player).mapId, level: player.profile.level, exp: player.profile.exp }),
});

function matchup(player: Player) {
  const stage = stages.find(campaignOf(player).mapId)!;
  const next = stages.find(stage.nextid) ?? refuse(Result.ConquestAllWon);
  if (player.profile.level < next.condition) refuse(Result.PlayerLevelLimit);
  return { left: savedTeam(player), right: enemyTeam(stageEnemies(stage)), about: stage.id };
}

answer(ConquestEnemyRequest, ({ player }) => ({ battle: campaign.challenge(player, () => matchup(player)) }));

// The tab asks it with each refresh, and reads nothing of the reply.
answer(TargetTaskProgressAcquireRequest, () => ({}));

prepare((player, by) => {
  // Their gear lies in the bag: `rich` stands where it wins without it.
  campaignOf(player).mapId = by({ new: 1, middle: 90, rich: 185, all: LAST_STAGE });
  // Half of what can be kept, so that the chest has room for more.
  if (by({ new: false, middle: true, rich: false }))
    player.purse[RewardType.TYPE_情报] = intelBandOf(player).resourcecap / 2;
});
