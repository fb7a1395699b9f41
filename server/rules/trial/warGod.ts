/** The six seats of the war gods: who holds them, who guards them, and how they were won. */
import { type SeatRow, seats } from '../../../content/tables/trial/warGod';
import type { Draft } from '../../../protocol/codec';
import { FormatType } from '../../../protocol/kinds';
import type { GodWarRecord } from '../../../protocol/messages';
import { heroPool, steadyArmy } from '../../battle/enemies';
import type { Fought } from '../../battle/road/fight';
import { pin } from '../../battle/road/reports';
import { fielded, powerOf, type Team } from '../../battle/team';
import type { Player } from '../../game/player';
import type { Turn } from '../../game/turn';
import { rivalCode, rivalOf } from '../player/rivals';

interface Seat {
  evolve: number;
  holder?: string;
  wins: number;
  /** The latest first. */
  records: Draft<GodWarRecord>[];
}

interface Challenger {
  seat?: number;
  /** The title that was worn before the seat's. */
  formerTitle: number;
  readyAt: number;
}

const KEPT_RECORDS = 10;

/** By the place of the seat: who was there before all players. */
const FIRST_HOLDERS: Readonly<Record<number, Pick<Seat, 'holder' | 'evolve'>>> = {
  1: { holder: rivalCode(0), evolve: 6 },
  2: { holder: rivalCode(3), evolve: 5 },
  5: { holder: rivalCode(21), evolve: 2 },
};

export const seatOf = (turn: Turn, { id, level }: SeatRow) =>
  turn.doc(`warGod/${id}`, (): Seat => ({ evolve: 0, wins: 0, records: [], ...FIRST_HOLDERS[level] }));

export const challengerOf = (player: Player) =>
  player.doc('warGod', (): Challenger => ({ formerTitle: 0, readyAt: 0 }));

export const seatHeldBy = (player: Player): SeatRow | undefined => seats.find(challengerOf(player).seat ?? 0);

/** Each evolution strengthens them all, and counts as a stage of their leader, who learns his skills by it. */
export function guardsOf({ id, main, name, guardLevel: level, evolution }: SeatRow, evolve: number): Team {
  const factor = 1 + evolution * evolve;
  const army = steadyArmy({ seed: `warGod${id}`, level, factor, leader: main, pool: heroPool(level) });
  const leader = army.heroes[0]!;
  leader.stage = Math.min(leader.stage, evolve);
  return fielded(army, army.formats[FormatType.NORMAL]!, { name, head: Math.floor(main / 100) });
}

/** The title goes with the seat. */
function leaveSeat(player: Player): void {
  const row = seatHeldBy(player);
  if (!row) return;
  const challenger = challengerOf(player);
  delete seatOf(player.turn, row).holder;
  delete challenger.seat;
  if (player.profile.title === row.itemValue.id) player.profile.title = challenger.formerTitle;
}

export function takeSeat(player: Player, row: SeatRow, evolve: number, { left, playback }: Fought): void {
  const { turn, code, profile } = player;
  const seat = seatOf(turn, row);
  if (seat.holder && !rivalOf(turn, seat.holder)) leaveSeat(turn.player(seat.holder));
  leaveSeat(player);
  Object.assign(challengerOf(player), { seat: row.id, formerTitle: profile.title });
  profile.title = row.itemValue.id;
  seat.holder = code;
  seat.evolve += evolve;
  seat.records.unshift({
    nickname: profile.nickname,
    date: turn.now,
    power: powerOf(left),
    evolve,
    record: pin(turn, `warGod/${row.id}/${seat.wins++ % KEPT_RECORDS}`, playback),
    heros: left.heroes.map(({ dataId, star }) => ({ dataId, star })),
  });
  seat.records.splice(KEPT_RECORDS);
}
