/** The guilds that were here before the players, as they were on the server's first day. */
import { GuildTitle } from '../../../protocol/enums/guild';
import { rivalCode } from '../player/rivals';
import type { Guild } from './guilds';

const FOUNDED = [
  ['青云宗', '青', '青云直上，与君同行。'],
  ['蜀山剑派', '蜀', '御剑乘风来，除魔天地间。'],
  ['昆吾宫', '昆', '每日捐献，宗门战必到。'],
  ['落霞谷', '霞', '休闲养老，来去随缘。'],
  ['听雨楼', '雨', '小楼一夜听春雨，静候知音。'],
  ['天枢阁', '枢', '诚招活跃道友，共讨首领。'],
  ['凌波殿', '波', '同道中人，速来论剑。'],
  ['沧浪门', '沧', '不问出身，只问道心。'],
  ['万剑山庄', '剑', '万剑归宗，只差你这一剑。'],
  ['玄天观', '玄', '新人有问必答，老手倾囊相授。'],
  ['丹霞洞天', '丹', '炉火正旺，就等你来。'],
  ['归云居', '云', '小门小户，其乐融融。'],
] as const;

/** Each takes every so-manieth invented player. One such row is left over for the guilds to come. */
const STRIDE = FOUNDED.length + 1;

export const OLD_GUILDS = FOUNDED.map(([name, abbr, slogan], index) => {
  const guild: Guild = {
    code: `g${index + 1}`,
    name,
    abbr,
    flag: 1 + (index % 3),
    level: 5 - Math.floor((index * 5) / FOUNDED.length),
    exp: 400 * (FOUNDED.length - index),
    slogan,
    notice: '今日事今日毕，捐献莫忘。周一、三、五宗门战，请诸位同门准时出战！',
    join: { condition: 1, value: 15, audit: index % 3 === 2 },
  };
  const members = Array.from({ length: 25 - index }, (_, place) => ({
    code: rivalCode(index + STRIDE * (3 * index + place)),
    post: place === 0 ? GuildTitle.Master : place <= 2 ? GuildTitle.Vice : GuildTitle.Member,
    contribution: 110 * (4 * guild.level + Math.floor((25 - place) / 2)),
  }));
  return { guild, members };
});

export const oldGuild = (code: string) => OLD_GUILDS.find(({ guild }) => guild.code === code);

export const FIRST_GUILD_OF: ReadonlyMap<string, string> = new Map(
  OLD_GUILDS.flatMap(({ guild, members }) => members.map(({ code }) => [code, guild.code] as const)),
);
