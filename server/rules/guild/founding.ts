/*
 * Checks a guild's name, abbreviation and flag, then founds or renames a guild with them.
 * `foundGuild` and `changeBanner` store the banner as it comes, so it must first pass
 * `checkedBanner`, which returns it trimmed. The name is kept both in the guild's document and in
 * the guild index, and uniqueness is judged by the index alone, so both must change together.
 */
import { GuildTitle } from '../../../protocol/enums/guild';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Turn } from '../../game/turn';
import { isName } from '../player/names';
import { type Guild, guildIndex } from './guilds';
import { beginLife } from './life';
import { writeLog } from './log';
import { enrol } from './members';

export type Banner = Pick<Guild, 'name' | 'abbr' | 'flag'>;

const NAME = { least: 2, most: 6 };
const FLAGS = 3;

/** Ends the request unless a guild may bear this. Its own name is free for it. */
export function checkedBanner(turn: Turn, wish: Banner, own?: Guild): Banner {
  const [name, abbr, { flag }] = [wish.name.trim(), wish.abbr.trim(), wish];
  if (flag < 1 || flag > FLAGS) refuse(Result.ParamError);
  if (![name, abbr].every(isName)) refuse(Result.UnionNameNotStandard);
  // Spreading counts code points, so a character outside the basic plane is one, where `length`
  // would say two.
  if ([...name].length > NAME.most || [...abbr].length > 1) refuse(Result.UnionNameLengthTooLong);
  if ([...name].length < NAME.least || !/\p{Script=Han}/u.test(abbr)) refuse(Result.UnionNameNotStandard);
  if (guildIndex(turn).listed.some((one) => one.name === name && one.code !== own?.code)) refuse(Result.UnionNameUsed);
  return { name, abbr, flag };
}

export function foundGuild(player: Player, banner: Banner): Guild {
  const { turn } = player;
  const index = guildIndex(turn);
  // Counted up before use: with twelve old guilds the first new one is `g13`.
  const code = `g${++index.made}`;
  index.listed.push({ code, name: banner.name, founder: player.code });
  const guild = turn.doc<Guild>(`guild/${code}`, () => ({
    code,
    ...banner,
    level: 1,
    exp: 0,
    slogan: '开宗立派，广邀天下同道。',
    notice: '',
    join: { condition: 1, value: 1, audit: true },
  }));
  // No check is made here that the founder is without a guild.
  enrol(turn, guild, player.code, GuildTitle.Master);
  beginLife(turn, guild);
  writeLog(turn, guild, '%s创建了宗门%s', [player.profile.nickname, banner.name]);
  return guild;
}

export function changeBanner({ turn, profile }: Player, guild: Guild, banner: Banner): void {
  Object.assign(guild, banner);
  // Throws if the guild is no longer listed.
  guildIndex(turn).listed.find(({ code }) => code === guild.code)!.name = banner.name;
  writeLog(turn, guild, '%s将宗门名称改为%s，旗号改为%s', [profile.nickname, banner.name, banner.abbr]);
}
