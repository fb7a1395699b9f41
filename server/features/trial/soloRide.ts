/*
 * Sets up the solo ride, a series trial in which the player sends a single hero. The select
 * request lists the army and proposes the last rider; the execute request remembers the chosen
 * hero and starts a run with it. The rest, from chests to ranking, goes through the shared
 * `seriesTrial` rules.
 */
import {
  SOLO_RIDE,
  soloRideBands,
  soloRideFirstClears,
  soloRideStages,
} from '../../../content/tables/trial/seriesTrials';
import { FightType } from '../../../protocol/enums/fight';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import {
  SoloRideChanllengeBattleClearRequest,
  SoloRideChanllengeExecuteRequest,
  SoloRideFirstRewardRequest,
  SoloRideRankRequest,
  SoloRideSelectHeroRequest,
  SoloRideShownRequest,
  SoloRideUIRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { teamOf } from '../../battle/team';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { armyOf } from '../../rules/battle/army';
import { emptyFormat, heroRecord } from '../../rules/hero/heroes';
import { checkOpen } from '../../rules/player/functions';
import { seriesTrial } from '../../rules/trial/seriesTrial';

/**
 * Used by the trial and by the check in the select request, so both open together.
 */
const MODULE = FuncModule.TYPE_千里走单骑;

const trial = seriesTrial({
  name: 'soloRide',
  title: '远古秘境',
  module: MODULE,
  tip: RedPointId.历练_千里走单骑切页,
  type: FightType.TYPE_远古秘境,
  design: SOLO_RIDE,
  stages: soloRideStages,
  chests: soloRideFirstClears,
  bands: soloRideBands,
  turnout: 0.3,
  state: SoloRideUIRequest,
  shown: SoloRideShownRequest,
  clear: SoloRideChanllengeBattleClearRequest,
  chest: SoloRideFirstRewardRequest,
  rank: SoloRideRankRequest,
});

/** The hero that was sent last. */
const riderOf = (player: Player) => player.doc('soloRide/rider', () => ({ code: '' }));

// The last rider is looked up in the present army, so a hero who is no longer there is not
// proposed and the answer holds an empty code.
answer(SoloRideSelectHeroRequest, ({ player }) => {
  checkOpen(player, MODULE);
  const army = armyOf(player);
  return {
    heros: army.heroes.map((hero) => heroRecord(hero, army)),
    hero: army.heroes.find(({ code }) => code === riderOf(player).code)?.code ?? '',
  };
});

answer(SoloRideChanllengeExecuteRequest, ({ req, player }) => {
  // The lookup comes first: a code that is not the player's own is refused, and the remembered
  // rider stays as it was.
  const { code } = player.hero(req.hero);
  riderOf(player).code = code;
  // The team is built from an empty format with the rider in FM, so no other hero of the saved
  // format joins.
  const lineup = () => trial.lineup(player, teamOf(player, { ...emptyFormat(), FM: code }));
  return trial.fights(player, trial.series.start(player, lineup));
});

// For example, a `rich` account starts at 105, which leaves the chest of stage 100 waiting.
prepare((player, by) => trial.prepare(player, by({ new: 0, middle: 24, rich: 105, all: 160 })));
