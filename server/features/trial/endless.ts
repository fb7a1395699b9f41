/*
 * Sets up the endless trial on the shared `seriesTrial` rules and answers the requests that are
 * not part of its settings. A challenge hands over the player's saved team, an execute request
 * fights the battles, and the state, shown, clear, chest and rank messages are named in the
 * settings for the shared rules to use.
 */
import { ENDLESS, endlessBands, endlessFirstClears, endlessStages } from '../../../content/tables/trial/seriesTrials';
import { FightType } from '../../../protocol/enums/fight';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import {
  InfiniteChanllengeBattleClearRequest,
  InfiniteChanllengeExecuteRequest,
  InfiniteChanllengeRequest,
  InfiniteFirstRewardRequest,
  InfiniteRankRequest,
  InfiniteShownRequest,
  InfiniteTickRequest,
  InfiniteUIRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { savedTeam } from '../../battle/road/teams';
import { answer } from '../../game/answer';
import { seriesTrial } from '../../rules/trial/seriesTrial';

const trial = seriesTrial({
  name: 'endless',
  title: '灵台试炼',
  module: FuncModule.TYPE_神将试炼,
  tip: RedPointId.历练_神将试炼切页,
  type: FightType.TYPE_灵台试炼,
  match3: true,
  design: ENDLESS,
  stages: endlessStages,
  chests: endlessFirstClears,
  bands: endlessBands,
  // Only fifty have a place, and a player in the midst of the game is to be among them.
  turnout: 0.09,
  state: InfiniteUIRequest,
  shown: InfiniteShownRequest,
  clear: InfiniteChanllengeBattleClearRequest,
  chest: InfiniteFirstRewardRequest,
  rank: InfiniteRankRequest,
});

// The line-up goes in as a function, so building it from the saved team is left to `challenge`.
answer(InfiniteChanllengeRequest, ({ player }) => ({
  battle: trial.series.challenge(player, () => trial.lineup(player, savedTeam(player))),
}));

answer(InfiniteChanllengeExecuteRequest, ({ req: { battleReq }, player }) =>
  trial.fights(player, trial.series.execute(player, battleReq)),
);

// The tick changes no state; the empty answer only acknowledges it.
answer(InfiniteTickRequest, () => ({}));

// The number for each kind of account is the progress it starts with, such as 32 for `middle`.
prepare((player, by) => trial.prepare(player, by({ new: 0, middle: 32, rich: 110, all: 190 })));
