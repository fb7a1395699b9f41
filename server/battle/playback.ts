/** A battle in the messages that the client plays. */
import type { Draft } from '../../protocol/codec';
import { ACTION_TIME, Position } from '../../protocol/enums/fight';
import type { LineupEntry, Playback, PlaybackPlayer } from '../../protocol/messages';
import { type Side, sidesOf } from './side';
import type { Battle, Outcome } from './simulate';
import { powerOf, type Team } from './team';

/** Until the first action, in milliseconds. */
const OPENING_TIME = 2000;

/**
 * Anger and life are read as they stand at the call, so the side must not have fought yet. The
 * match-3 charge takes each slot's usual anger from these entries.
 */
function entriesOf({ fighters, artifacts }: Side): Draft<LineupEntry>[] {
  const entry = ({ name, member: { dataId, star, level } }: Side['fighters' | 'artifacts'][number]) => ({
    position: Position[name],
    dataId,
    star,
    level,
  });
  // Artifacts follow the fighters and carry neither anger nor life.
  return [
    ...fighters.map((fighter) => ({
      ...entry(fighter),
      anger: fighter.anger,
      hpc: fighter.life,
      hpu: fighter.maxLife,
    })),
    ...artifacts.map(entry),
  ];
}

const playerOf = (team: Team, dir: string): Draft<PlaybackPlayer> => ({
  name: team.name,
  head: team.head,
  power: powerOf(team),
  dir,
});

/** Both sides as the battle begins: the `BattleResponse` of a challenge. */
export const lineupOf = (teams: Pick<Battle, 'left' | 'right'>) => ({
  format: sidesOf(teams).flatMap(entriesOf),
  playerInfo: [playerOf(teams.left, 'L'), playerOf(teams.right, 'R')],
});

/**
 * The line-up is built from the teams, not from the outcome, so it shows the start of a fight that
 * is already simulated. `now` is when the playing starts, which can be the end of a battle before
 * it. Without actions the end is 2000 ms later, and each action adds `ACTION_TIME`.
 */
export const playbackOf = (
  battle: Battle,
  { script, result, statistic, actions }: Outcome,
  { type, code, now }: { type: number; code: string; now: number },
) =>
  ({
    battletype: type,
    battlecode: code,
    ...lineupOf(battle),
    battle: script,
    result,
    statistic,
    starttime: now,
    endtime: now + OPENING_TIME + ACTION_TIME * actions,
  }) satisfies Draft<Playback>;
