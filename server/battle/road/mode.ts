/** The road of a single battle: the challenge fixes it, the execute fights it, the clear pays it. */
import { battles } from '../../../content/tables/battle/battles';
import type { ItemValue } from '../../../content/tables/values';
import type { Draft, RequestClass } from '../../../protocol/codec';
import type { FightType } from '../../../protocol/enums/fight';
import { Result } from '../../../protocol/enums/result';
import type { BattleReq, BattleResp, Playback } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { refuse, refuseWith } from '../../game/refusal';
import { vipLevel } from '../../rules/player/levels';
import { lineupOf } from '../playback';
import { chargedAsBefore } from './charge';
import { drawSeed, type Fought, fight, type Teams } from './fight';
import type { Report } from './reports';
import { addMode, isTooEarly, payOut, type Rewards, refuseClear, settleLeftover } from './unsettled';

/** `about` is plain data that tells the mode later what was fought for: a floor, a stage. */
export interface Matchup<About> extends Teams {
  about: About;
}

type ClearRequest = RequestClass<{ battleCode: string }, { info: Playback | null }>;

interface Mode<About, Clear extends ClearRequest> {
  type: FightType;
  execute: RequestClass<{ battleReq: BattleReq | null }, { battleResp: BattleResp | null }>;
  /** Without one, the battle is settled as it is executed. */
  clear?: Clear;
  /** How far the player has come, where the `parameter` of the battle table makes skipping depend on that. */
  progress?(player: Player): number;
  /** Runs once for each battle, won or lost, maybe days later: notes what it changes and returns what it pays. */
  settle(player: Player, about: About, fought: Fought): readonly ItemValue[];
  /** The mode's own fields of the clear reply, when all is paid. */
  cleared?(player: Player, about: About): Draft<InstanceType<NoInfer<Clear>['reply']>>;
}

/** A player's latest battle of a mode. It has been challenged; with `fought` executed; with `rewards` settled. */
interface Latest<About> extends Teams {
  about: About;
  seed: number;
  fought?: Omit<Fought, keyof Teams>;
  rewards?: Rewards;
}

function maySkip(player: Player, type: FightType, progress: number): boolean {
  const row = battles.find(type);
  if (!row) return true;
  const senior = player.profile.level >= row.levelLimit || vipLevel(player.purse) >= row.vipLimit;
  return row.skipSwitch === 1 && senior && progress >= row.parameter;
}

/** Answers the mode's execute and clear. The mode answers its own challenges, with what this returns. */
export function battleMode<About, Clear extends ClearRequest>(mode: Mode<About, Clear>) {
  const { type } = mode;
  const name = `battles/${type}`;
  const latestOf = (player: Player) => player.find<{ latest?: Latest<About> }>(name)?.latest;
  const skips = (player: Player) => maySkip(player, type, mode.progress?.(player) ?? 0);

  function begin(player: Player, matchup: () => Matchup<About>): Latest<About> {
    settleLeftover(player, type);
    const { left, right, about } = matchup();
    const latest = { left, right, about, seed: drawSeed(player.turn) };
    player.doc<{ latest?: Latest<About> }>(name, () => ({})).latest = latest;
    return latest;
  }

  function execute(player: Player, latest: Latest<About>): Report {
    const { won, outcome, playback } = fight(player, type, latest, { seed: latest.seed });
    latest.fought = { won, outcome, playback: { ...playback, skip: skips(player) } };
    if (!mode.clear) unsettledOf(player)?.settle();
    return latest.fought.playback;
  }

  function unsettledOf(player: Player) {
    const latest = latestOf(player);
    if (!latest?.fought || latest.rewards) return undefined;
    const { left, right, about, fought } = latest;
    const settle = () => (latest.rewards = payOut(player, mode.settle(player, about, { left, right, ...fought })));
    return { about, report: fought.playback, endtime: fought.playback.endtime, settle };
  }
  addMode(type, unsettledOf);

  answer(mode.execute, ({ player }) => {
    const latest = latestOf(player) ?? refuse(Result.BattleRecordExpired);
    const battleResp = { playback: latest.fought?.playback ?? execute(player, latest) };
    return mode.clear ? { battleResp } : { battleResp, rewards: latest.rewards };
  });

  if (mode.clear)
    answer(mode.clear, ({ req: { battleCode }, player, now }) => {
      const open = unsettledOf(player);
      if (open?.report.battlecode !== battleCode) return refuseClear(player, type, battleCode);
      const { report: info, about, settle } = open;
      // With the report the client can put the battle back among those that it waits for.
      if (isTooEarly(now, info) && !skips(player)) refuseWith(Result.BattleIsNotFinished, { info });
      const rewards = settle();
      return { info, rewards, ...mode.cleared?.(player, about) };
    });

  return {
    /** The `battle` of the reply. `matchup` checks the request; it runs when an earlier battle has been settled. */
    challenge: (player: Player, matchup: () => Matchup<About>) => lineupOf(begin(player, matchup)),

    /** Challenge and execute in one, with the anger of the day's last match-3 phase: the `battleResp` of the reply. */
    quick(player: Player, matchup: () => Matchup<About>) {
      const latest = begin(player, matchup);
      latest.left = chargedAsBefore(player, latest);
      return { playback: execute(player, latest) };
    },
  };
}
