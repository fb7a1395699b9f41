/*
 * Tries the altar, which turns heroes and shards back into goods: what it returns, whom it
 * accepts, what its one button picks and when its red dot lights. Each test joins a new player
 * stripped of heroes and shards, then gives exactly the heroes it needs, so the expected amounts
 * can be counted by hand. Preview requests are compared with the requests that really take the
 * heroes.
 */
import { expect, it } from 'vitest';
import { Item } from '../../../content/tables/goods/itemIds';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  AltarChipDoRequest,
  AltarChipRequest,
  AltarHeroDoRequest,
  AltarHeroOneButtonDoRequest,
  AltarHeroOneButtonRequest,
  AltarHeroRequest,
  AltarRequest,
  HeroStarUpRequest,
  type RewardRecord,
} from '../../../protocol/messages';
import type { Hero } from '../../game/state';
import { platformOf } from '../../rules/city/platform';
import { owned } from '../../rules/goods/goods';
import { addHero, emptyFormat } from '../../rules/hero/heroes';
import { addSoul } from '../../rules/hero/souls';
import { testServer } from '../../testServer';

const server = testServer();
const [JING, ZHANG, BEAR, HUANG, HUANG_5, BAI, GUAN] = [2110101, 2120103, 2220103, 2130104, 2130105, 2130404, 2140105];
const SHARDS = RewardType.TYPE_碎片;
/**
 * Numbers the accounts, so that no test inherits the heroes of another.
 */
let joined = 0;

/** A player of level 45 without heroes or shards. */
async function join() {
  const client = await server.join(`middle.${joined++}`);
  const { onServer } = client;
  onServer((player) => {
    player.roster.heroes = [];
    // The formation is emptied along with the roster, as it would go on naming heroes that no
    // longer exist.
    player.formats[1] = emptyFormat();
    player.bag[SHARDS] = {};
  });
  // Writes the extra fields straight onto the new heroes, past the rules of the game, and returns
  // their codes in the order of creation.
  const give = (dataId: number, count = 1, more: Partial<Hero> = {}) =>
    onServer((player) => Array.from({ length: count }, () => Object.assign(addHero(player, dataId), more).code));
  const codes = () => onServer(({ roster }) => roster.heroes.map(({ code }) => code));
  return { client, onServer, give, codes };
}

/**
 * Maps the id of each shard to its number. Two records with the same id would not be added up; the
 * later one would win.
 */
const shardsIn = (back: readonly RewardRecord[]) =>
  Object.fromEntries(back.filter(({ type }) => type === SHARDS).map(({ dataId, number }) => [dataId, number]));

it('gives just what its preview lists, and the gear of the hero with it', async () => {
  const { client, onServer, give, codes } = await join();
  const heros = [...give(GUAN, 1, { star: 7, level: 90, stage: 4 }), ...give(JING, 2)];
  const jade = onServer((player) => {
    const soul = addSoul(player, player.roster.souls[0]!.dataId);
    // The new soul was added at the end of the roster. It is taken out there and put on the hero,
    // so it exists only as his gear.
    player.roster.souls.pop();
    player.hero(heros[0]!).souls[0] = soul;
    return soul.code;
  });
  const { back } = await client.ask(AltarHeroRequest, { heros });
  // Souls are single pieces and not amounts, so the jade is left out here and looked up by its
  // code further down.
  const goods = back.filter(({ type }) => type !== RewardType.TYPE_魂玉);
  const held = () => onServer((player) => goods.map(({ type, dataId }) => owned(player, type as RewardType, dataId)));
  const before = held();
  // The preview must not have taken anybody.
  expect(codes()).toEqual(heros);

  expect(await client.ask(AltarHeroDoRequest, { heros })).toMatchObject({ back, heros: [] });
  // What the player owns grew by exactly the numbers that the preview listed.
  expect(held()).toEqual(goods.map(({ number }, index) => before[index]! + number));
  // The two plain heroes account for 2 × 10 of this, the raised one for the other 3000.
  expect(back).toContainEqual(expect.objectContaining({ type: RewardType.TYPE_武将精魄, number: 3020 }));
  expect(back).toContainEqual(expect.objectContaining({ dataId: Item.starStone, number: 100 }));
  // The same piece comes back, recognized by its code, and not a new one of its kind.
  expect(onServer(({ roster }) => roster.souls.at(-1)?.code)).toBe(jade);
  // The heroes are gone, so their codes are refused the second time.
  expect((await client.ask(AltarHeroDoRequest, { heros })).result.number).toBe(Result.AltarHeroForbid);
});

it('returns the very heroes that the stars took: a fused one does not come back as a born one', async () => {
  const { client, give } = await join();
  const fuse = async (code: string, expend: string[]) =>
    expect((await client.ask(HeroStarUpRequest, { code, expend })).result.number).toBe(0);
  const [raised, second] = give(HUANG, 2) as [string, string];
  // Each of the two takes one HUANG and four ZHANG.
  for (const code of [raised, second]) await fuse(code, [...give(HUANG), ...give(ZHANG, 4)]);
  await fuse(raised, [second, ...give(BAI, 4)]);
  const { back } = await client.ask(AltarHeroDoRequest, { heros: [raised] });
  // Three HUANG went in: one for each of the two fusions, and the second hero himself. With them
  // went eight ZHANG and four BAI. The raised hero's own body is not among the shards.
  expect(shardsIn(back)).toEqual({ [HUANG]: 3 * 30, [ZHANG]: 8 * 20, [BAI]: 4 * 30 });
});

it('offers whom no lock or formation holds, and refuses all who are held, named twice or too many', async () => {
  const { client, onServer, give, codes } = await join();
  // Three heroes are held in different ways; eleven remain free, which is too many for one
  // request.
  const [locked, fighting, seated, ...free] = give(JING, 14) as [string, string, string, ...string[]];
  onServer((player) => {
    player.hero(locked).lock = true;
    player.formats[1]!.FU = fighting;
    platformOf(player).slots[0]!.hero = seated;
  });
  // The seated hero is offered although he cannot be given up; that refusal has a code of its own
  // below.
  expect((await client.ask(AltarRequest)).heros.map(({ code }) => code)).toEqual([seated, ...free]);
  for (const heros of [[], [locked], [fighting], [free[0]!, free[0]!], ['nobody'], free])
    expect((await client.ask(AltarHeroDoRequest, { heros })).result.number, `${heros}`).toBe(Result.AltarHeroForbid);
  const withSeated = await client.ask(AltarHeroDoRequest, { heros: [free[0]!, seated] });
  expect(withSeated.result.number).toBe(Result.PlatUpIsStudent);
  // One held hero spoils the whole request: the free hero named beside him is still there too.
  expect(codes()).toHaveLength(14);
  await client.ask(AltarHeroOneButtonDoRequest);
  // The button leaves out the seated hero and takes the eleven free ones without complaint.
  expect(codes()).toEqual([locked, fighting, seated]);
});

it('keeps with one button the four best of three stars in each camp, and all above', async () => {
  const { client, give, codes } = await join();
  give(JING, 12);
  const humans = give(ZHANG, 5);
  // Of the six ZHANG the one with level 9 and the first three stay, so two go. There are only
  // three BEAR, fewer than the four allowed, and HUANG is above three stars, so these all stay.
  const kept = [...humans.slice(0, 3), ...give(ZHANG, 1, { level: 9 }), ...give(BEAR, 3), ...give(HUANG)];
  const { back } = await client.ask(AltarHeroOneButtonRequest);
  // Twelve JING at 10 each and two ZHANG at 100 each.
  expect(back).toMatchObject([{ type: RewardType.TYPE_武将精魄, number: 12 * 10 + 2 * 100 }]);
  expect((await client.ask(AltarHeroOneButtonDoRequest)).back).toEqual(back);
  expect(codes()).toEqual(kept);
  // What was kept is not picked on a second press.
  expect((await client.ask(AltarHeroOneButtonRequest)).back).toEqual([]);
});

it.each([
  [{ number: 7 }, Result.Success, 0],
  [{ number: 8 }, Result.AltarChipLack, 7],
  [{ number: 0 }, Result.ParamError, 7],
  [{ number: -3 }, Result.ParamError, 7],
  [{ number: 1, type: RewardType.TYPE_ITEM }, Result.ParamError, 7],
  [{ number: 1, dataId: 5 }, Result.ParamError, 7],
])('takes of seven shards %j', async (asked, result, left) => {
  const { client, onServer } = await join();
  onServer(({ bag }) => Object.assign(bag[SHARDS]!, { [GUAN]: 7 }));
  // The asked fields come last, so a case can replace the type or the id as well as the number.
  const item = { type: SHARDS, dataId: GUAN, ...asked };
  // Preview and deed must answer alike. If the preview took the shards, the deed would find none
  // left.
  const replies = [await client.ask(AltarChipRequest, { item }), await client.ask(AltarChipDoRequest, { item })];
  // Success is 0, so only a refusal leaves the list empty. Seven shards at 15 each make 105.
  const back = result ? [] : [{ type: RewardType.TYPE_将点魂, number: 105 }];
  for (const reply of replies) expect(reply).toMatchObject({ result: { number: result }, back });
  expect(onServer((player) => owned(player, SHARDS, GUAN))).toBe(left);
});

it('calls while a fusion can be paid with free heroes', async () => {
  const { client, onServer, give } = await join();
  const isRed = () => client.isLit(RedPointId.祭坛_融合切页);
  give(HUANG_5, 1, { star: 6 });
  give(BAI, 4);
  const [copy] = give(HUANG_5);
  // The one free copy finds no partner for a fusion: the other hero of this kind already has six
  // stars.
  expect(isRed()).toBe(false);
  give(HUANG_5, 1, { lock: true });
  // A locked hero may be the one that is raised, with the free copy as payment.
  expect(isRed()).toBe(true);
  onServer((player) => Object.assign(player.hero(copy!), { lock: true }));
  // With both copies locked there is none left to spend, so the dot goes out.
  expect(isRed()).toBe(false);
});
