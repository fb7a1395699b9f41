import { items } from '../../content/tables/goods/items';
import { equipment } from '../../content/tables/hero/equipment';
import { reachableStage } from '../../content/tables/hero/heroLevels';
import { formId, type HeroLine, heroLines, lineIdOf } from '../../content/tables/hero/heroLines';
import { CurrencyTypes, RewardType } from '../../protocol/enums/reward';
import { FormatType } from '../../protocol/kinds';
import type { Player } from '../game/player';
import type { Turn } from '../game/turn';
import { heroBagOf } from '../rules/hero/heroBag';
import { addHero, emptyFormat, HERO_SLOTS, levelCap } from '../rules/hero/heroes';
import { beginLooks } from '../rules/player/looks';
import { freeName, preparedCodes, takeName } from '../rules/player/playerIndex';
import { giveShares, type Prepared } from './prepared';

/** How far a prepared character has come in what all features build on; each adds its own by `prepare`. */
interface Stand {
  level: number;
  vipExp: number;
  /** Of each currency. */
  money: number;
  /** Of each item and of a piece of equipment. */
  goods: number;
  /** How often the room for heroes was enlarged. */
  enlarged?: number;
  heroes: readonly HeroLine[];
  /** The star that the first of every four heroes has; the others stand a little behind. */
  star: number;
  heroLevel: number;
}

const byName = (...names: string[]) => heroLines.filter((line) => names.includes(line.name));
const fresh = byName('赵云', '花木兰', '华佗');
const ranked = heroLines.filter((line) => line.rank >= 3);

/** The accounts for trying things: log in with the name, or with the name, a point and anything else. */
const prepared: Record<Prepared, Stand> = {
  new: { level: 1, vipExp: 0, money: 0, goods: 0, heroes: fresh, star: 1, heroLevel: 1 },
  middle: {
    level: 45,
    vipExp: 500,
    money: 200_000,
    goods: 20,
    heroes: ranked.slice(0, 30),
    star: 6,
    heroLevel: 60,
  },
  rich: {
    level: 120,
    vipExp: 30_000,
    money: 500_000_000,
    goods: 5_000,
    enlarged: 60,
    heroes: ranked,
    star: 11,
    heroLevel: 180,
  },
  all: {
    level: 200,
    vipExp: 800_000,
    money: 5_000_000_000,
    goods: 99_999,
    enlarged: 100,
    heroes: heroLines,
    star: 15,
    heroLevel: 300,
  },
};

const preparedAs = (accountName: string) =>
  (Object.keys(prepared) as Prepared[]).find((name) => name === accountName.split('.')[0]);
/** It begins with the opening story, as every real player does; `new` has the guide behind it. */
const isNovice = (accountName: string) => accountName.split('.')[0] === 'novice';
export const isPrepared = (accountName: string): boolean =>
  isNovice(accountName) || preparedAs(accountName) !== undefined;

/** Places the strongest heroes, no two of one line. */
function lineUp(player: Player): void {
  const format = emptyFormat();
  const lines = new Set<number>();
  for (const hero of [...player.roster.heroes].sort((a, b) => b.star - a.star || b.level - a.level)) {
    const line = lineIdOf(hero.dataId);
    const slot = HERO_SLOTS[lines.size];
    if (!slot || lines.has(line)) continue;
    lines.add(line);
    format[slot] = hero.code;
  }
  player.formats[FormatType.NORMAL] = format;
}

function settle(player: Player, stand: Stand): void {
  const { purse, bag } = player;
  for (const type of [...CurrencyTypes, RewardType.TYPE_招募积分]) if (stand.money > 0) purse[type] = stand.money;
  // Experience lies in the profile; the client would take this amount for it.
  delete purse[RewardType.TYPE_PLAYER_EXP];
  purse[RewardType.TYPE_VIP经验] = stand.vipExp;
  if (stand.goods > 0) {
    const counted = (rows: readonly { id: number }[]) => Object.fromEntries(rows.map(({ id }) => [id, stand.goods]));
    bag[RewardType.TYPE_ITEM] = counted(items.rows);
    bag[RewardType.TYPE_EQUIP] = counted(equipment.rows.filter(({ quality }) => quality * 30 <= stand.level));
  }
  heroBagOf(player).bought = stand.enlarged ?? 0;
  stand.heroes.forEach((line, index) => {
    const star = Math.min(stand.star - (index % 4), line.top);
    const form = line.stars.findLast((first) => first <= star) ?? line.stars[0]!;
    const hero = addHero(player, formId(line, form));
    hero.star = Math.max(star, form);
    if (stand.heroLevel > 1) hero.stage = reachableStage(hero);
    hero.level = Math.min(stand.heroLevel, levelCap(hero));
  });
  lineUp(player);
}

/** Makes the character of an account; `accountName` may be that of a prepared one. */
export function createPlayer(turn: Turn, code: string, serverId: number, accountName: string): Player {
  const player = turn.player(code);
  const account = preparedAs(accountName) ?? 'new';
  const stand = prepared[account];
  const { now } = turn;
  const nickname = freeName(turn, Number(code));
  takeName(turn, code, nickname);
  if (isPrepared(accountName)) preparedCodes(turn).push(code);
  player.doc('profile', () => ({
    nickname,
    named: preparedAs(accountName) !== undefined,
    serverId,
    createTime: now,
    upgradeTime: now,
    level: stand.level,
    exp: 0,
    head: stand.heroes[0]!.id,
    headFrame: 1,
    avatar: byName('赵云')[0]!.id,
    title: 0,
    region: 0,
    city: 0,
    gm: isPrepared(accountName),
  }));
  settle(player, stand);
  giveShares(player, account);
  beginLooks(player);
  return player;
}
