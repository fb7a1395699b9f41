/** The road of a series: one team fights one enemy after another, with the life and anger that it has left. */
import { type ItemValue, summed } from '../../../content/tables/values';
import type { RequestClass } from '../../../protocol/codec';
import type { FightType } from '../../../protocol/enums/fight';
import { Result } from '../../../protocol/enums/result';
import type { BattleReq, RewardRecord } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { reward } from '../../rules/goods/goods';
import { lineupOf } from '../playback';
import { carriedOver, type Team } from '../team';
import { charged } from './charge';
import { drawSeed, fight } from './fight';
import type { Report } from './reports';
import { addMode, isTooEarly, payOut, type Rewards, refuseClear, settleLeftover } from './unsettled';

/** `about` is plain data that tells the mode later what was fought for. */
export interface Foe<About> {
  right: Team;
  about: About;
}

export interface Lineup<About> {
  left: Team;
  /** In their order; the series ends at the first that is not beaten. */
  foes: readonly Foe<About>[];
  /** What the run has won before its first battle, however that ends. */
  headStart?: About;
}

interface Series<About> {
  type: FightType;
  clear: RequestClass<{ battleCode: string }, { rewards: RewardRecord[] }>;
  /** Its first battle opens with the match-3 phase. */
  match3?: boolean;
  /** What a victory is worth. It is asked as the battle is fought and changes nothing: the player may still quit. */
  pays(player: Player, about: About): readonly ItemValue[];
  /** Notes a victory as it is paid. */
  won(player: Player, about: About): void;
}

interface Fight<About> {
  about: About;
  code?: string;
  endtime?: number;
  goods?: readonly ItemValue[];
}

/** `foes` are those that wait for the execute. */
interface Run<About> extends Omit<Lineup<About>, 'headStart'> {
  seed: number;
  challenged: number;
  starttime?: number;
  /** All so far, after the head start, which has no code. Only the last can be lost, and then has no goods. */
  battles: Fight<About>[];
  /** So many of them count: the head start, and the victories that the player has seen to their end. */
  seen: number;
  /** The battles that were sent last, each with what the run had earned before it. */
  sent: { playback: Report; rewards: Rewards }[];
}

/** So many battles ahead of the show are enough: the files of the next are fetched during the one before. */
const IN_STOCK = 2;

/** Answers the mode's clear. The mode answers challenge and execute, whose replies have fields of its own. */
export function seriesMode<About>(mode: Series<About>) {
  const { type } = mode;
  const name = `battles/${type}`;
  const placeOf = (player: Player) => player.doc<{ run?: Run<About> }>(name, () => ({}));
  const runOf = (player: Player) => player.find<{ run?: Run<About> }>(name)?.run;
  const endOf = (run: Run<About> | undefined) => run?.sent.at(-1)?.playback.endtime;
  const earned = (battles: readonly Fight<About>[]) => summed(battles.flatMap(({ goods }) => goods ?? []));

  function begin(player: Player, lineup: () => Lineup<About>): Run<About> {
    settleLeftover(player, type);
    const { left, foes, headStart } = lineup();
    if (foes.length === 0) refuse(Result.ParamError);
    const battles = headStart === undefined ? [] : [{ about: headStart, goods: mode.pays(player, headStart) }];
    const { turn } = player;
    const seen = battles.length;
    const run = { left, foes, seed: drawSeed(turn), challenged: turn.now, battles, seen, sent: [] };
    return (placeOf(player).run = run);
  }

  function fightOn(player: Player, run: Run<About>, foes: Lineup<About>['foes']): Run<About>['sent'] {
    let start = Math.max(player.turn.now, endOf(run) ?? 0);
    run.starttime ??= start;
    Object.assign(run, { foes: [], sent: [] });
    for (const { right, about } of foes) {
      const seed = `${run.seed}/${run.battles.length}`;
      const { won, outcome, playback } = fight(player, type, { left: run.left, right }, { seed, start });
      run.sent.push({ playback, rewards: earned(run.battles).map(reward) });
      const { battlecode: code, endtime } = playback;
      run.battles.push({ code, endtime, about, goods: won ? mode.pays(player, about) : undefined });
      if (!won) break;
      run.left = carriedOver(run.left, outcome.left);
      start = playback.endtime;
    }
    return run.sent;
  }

  function settle(player: Player, run: Run<About>): Rewards {
    placeOf(player).run = undefined;
    const counting = run.battles.slice(0, run.seen);
    for (const { about } of counting) mode.won(player, about);
    return payOut(player, earned(counting));
  }

  /** The run with the battle of this code, and its place there. */
  function findBattle(player: Player, battleCode: string): [run: Run<About>, index: number] {
    const run = runOf(player);
    const index = run?.battles.findIndex(({ code }) => code === battleCode) ?? -1;
    return run && index >= 0 ? [run, index] : refuseClear(player, type, battleCode);
  }

  addMode(type, (player) => {
    const run = runOf(player);
    const endtime = endOf(run);
    return run && endtime ? { endtime, settle: () => settle(player, run) } : undefined;
  });

  answer(mode.clear, ({ req: { battleCode }, player }) => ({
    rewards: settle(player, findBattle(player, battleCode)[0]),
  }));

  return {
    /** The `battle` of the reply. `lineup` checks the request; it runs when an earlier run has been settled. */
    challenge(player: Player, lineup: () => Lineup<About>) {
      const { left, foes } = begin(player, lineup);
      return lineupOf({ left, right: foes[0]!.right });
    },

    /** The `battleResp` of the reply, and the same again when it is asked twice. */
    execute(player: Player, battleReq: BattleReq | null) {
      const run = runOf(player) ?? refuse(Result.BattleRecordExpired);
      const [first] = run.foes;
      if (!first) return run.sent;
      if (mode.match3) run.left = charged(player, { left: run.left, right: first.right }, battleReq, run.challenged);
      return fightOn(player, run, run.foes);
    },

    /** Challenge and execute in one. */
    start(player: Player, lineup: () => Lineup<About>) {
      const run = begin(player, lineup);
      return fightOn(player, run, run.foes);
    },

    /**
     * The player has seen this victory to its end: it counts from now on. When few battles are left to be shown and
     * none of them is lost, `more` names the foes who come after the last. Gives what the victory was about, and the
     * battles that are new.
     */
    see(player: Player, battleCode: string, more: (last: About) => Lineup<About>['foes']) {
      const [run, index] = findBattle(player, battleCode);
      const { about, goods, endtime = 0 } = run.battles[index]!;
      if (!goods) refuse(Result.ParamError);
      if (isTooEarly(player.turn.now, { starttime: run.starttime ?? 0, endtime })) refuse(Result.BattleIsNotFinished);
      if (index >= run.seen) run.seen = index + 1;
      const last = run.battles.at(-1)!;
      const isShort = last.goods && run.battles.length - run.seen <= IN_STOCK;
      const foes = isShort ? more(last.about) : [];
      return { about, battleResp: foes.length > 0 ? fightOn(player, run, foes) : [] };
    },

    /** Pays a run that got no clear, and shows the player the rewards. */
    settle: (player: Player) => settleLeftover(player, type),
  };
}
