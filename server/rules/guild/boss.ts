/** A guild's way up the ladder of bosses. A boss's life is what its damage board has left of it. */
import { type GuildBossRow, guildBossBands, guildBosses } from '../../../content/tables/guild/bosses';
import { heroData } from '../../../content/tables/hero/heroData';
import { daily } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { damageBoard, newBlows } from '../contest/damage';
import { sendLetter } from '../social/letters';
import { mailRankRewards } from '../social/rankRewards';
import { type Guild, membersOf } from './guilds';
import type { Habit } from './life';

const STRIKING: Habit = { name: 'guild boss', times: 3, chance: 0.75 };

const keyOf = ({ code }: Guild) => `guild/${code}/boss`;
const ladderOf = (turn: Turn, guild: Guild) => turn.doc(keyOf(guild), () => ({ chapter: 1 }));

/** Whether anybody has come to the guild's lair yet. Until then nothing is owed to a real player. */
export const hasLadder = (turn: Turn, guild: Guild): boolean => turn.find(keyOf(guild)) !== undefined;

/** A boss as this guild has left it; without a row the current one. */
export function bossOf(turn: Turn, guild: Guild, row = guildBosses.find(ladderOf(turn, guild).chapter)!) {
  const board = damageBoard(turn, `${keyOf(guild)}/${row.id}`);
  const isKilled = row.id < ladderOf(turn, guild).chapter;
  return { row, board, residual: isKilled ? 0 : Math.max(row.life - board.total(), 1) };
}

function kill(turn: Turn, guild: Guild, row: GuildBossRow): void {
  const { board } = bossOf(turn, guild, row);
  const places = board.places();
  const content = `${guild.name}合力击败了${row.ordername}首领${heroData.find(row.front)!.name}，请收下击杀奖励。`;
  for (const { code } of places) sendLetter(turn, code, { title: '宗门首领击杀奖励', content, goods: row.killValue });
  mailRankRewards(turn, '宗门首领', places, guildBossBands.rows);
  // The last one comes back with its full life.
  if (guildBosses.find(row.id + 1)) ladderOf(turn, guild).chapter++;
  else board.clear();
}

/** A blow at the current boss. Returns what counted of it. */
export function strike(turn: Turn, guild: Guild, code: string, blow: number): number {
  const { row, board, residual } = bossOf(turn, guild);
  const counted = board.hit(code, blow, residual);
  if (counted === residual) kill(turn, guild, row);
  return counted;
}

/** Enters the blows of the invented members up to now. */
export function catchUpBoss(turn: Turn, guild: Guild): void {
  const stretch = { from: daily(turn.opened, turn).start, to: turn.now };
  for (const { code, damage } of newBlows(turn, keyOf(guild), membersOf(turn, guild), STRIKING, stretch))
    strike(turn, guild, code, damage);
}
