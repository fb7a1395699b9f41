/** What a donation does for the guild, whoever makes it. */
import { type DonationRow, guildLevels } from '../../../content/tables/guild/guilds';
import { daily } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { rivalOf } from '../player/rivals';
import type { Guild, Member } from './guilds';
import { nicknameOf, writeLog } from './log';

/** The progress towards today's chests. It stays when a donor leaves. */
export const donatedToday = (turn: Turn, { code }: Guild) =>
  turn.doc(`guild/${code}/donated`, () => ({ progress: 0 }), daily);

export const givenToday = (turn: Turn, { lastGift }: Member): number =>
  lastGift?.day === turn.period(daily).number ? lastGift.points : 0;

function gainExp(turn: Turn, guild: Guild, exp: number, time: number): void {
  const needed = () => guildLevels.find(guild.level)!.exp;
  guild.exp += exp;
  while (needed() > 0 && guild.exp >= needed()) {
    guild.exp -= needed();
    guild.level++;
    writeLog(turn, guild, '宗门升到了%s级', [`${guild.level}`], time);
  }
  if (needed() === 0) guild.exp = 0;
}

export function receiveDonation(turn: Turn, guild: Guild, member: Member, row: DonationRow, time = turn.now): void {
  const day = daily(time, turn).number;
  const points = row.rewardValue.count;
  member.contribution += points;
  member.lastGift = { day, points };
  if (day === turn.period(daily).number) donatedToday(turn, guild).progress += row.rewardstage;
  // The small gifts of invented members would push everything else out of the log within two days.
  if (!rivalOf(turn, member.code) || row.vipcondition > 0)
    writeLog(turn, guild, '%s捐献，宗门经验增加%s', [nicknameOf(turn, member.code), `${row.rewardexp}`], time);
  gainExp(turn, guild, row.rewardexp, time);
}
