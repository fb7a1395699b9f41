/*
 * Plays temple requests as a joined client against one shared test server, then reads the server's
 * state to see what was taken, returned and changed. A test starts with visitor(), which makes its
 * own account, so rosters stay apart. Successful deeds are checked against the reply and the
 * stored hero alike, while refusals are checked by comparing a snapshot from before with one from
 * after. The test on copy counts needs no server: it compares the star refund with the numbers in
 * the star table.
 */
import { expect, it } from 'vitest';
import { Item } from '../../../content/tables/goods/itemIds';
import { heroLevels } from '../../../content/tables/hero/heroLevels';
import { heroStars } from '../../../content/tables/hero/heroStars';
import { strategies } from '../../../content/tables/hero/strategies';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { FormatType } from '../../../protocol/kinds';
import {
  type RewardRecord,
  SeniorAltarBackRequest,
  SeniorAltarSelectHeroRequest,
  SevenStarRequest,
  SevenStarRestoreRequest,
  TempleChangeRequest,
  TempleRequest,
  TempleTargetHerosRequest,
} from '../../../protocol/messages';
import type { Hero } from '../../game/state';
import { platformOf } from '../../rules/city/platform';
import { owned } from '../../rules/goods/goods';
import { collectionOf } from '../../rules/hero/collection';
import { heroUpper } from '../../rules/hero/heroBag';
import { addHero, emptyFormat } from '../../rules/hero/heroes';
import { starRefund } from '../../rules/hero/starRefund';
import { testServer } from '../../testServer';

const server = testServer();
/**
 * Counts up for each visitor, because the account name is built from it and tests on the same
 * server must not share a roster.
 */
let visitors = 0;
/**
 * Names and ids pair up by position, so an id added on one side needs its name at the same place
 * on the other.
 */
const [GUAN, GUAN_10, ZHANG, ZHANG_10, ZHAO, HUANG, FOX] = [
  2140105, 2140110, 2140205, 2140210, 2140305, 2130105, 2240105,
];
const { TYPE_HERO, TYPE_ITEM, TYPE_GOLD, TYPE_碎片, TYPE_魂玉 } = RewardType;
/**
 * The code tells two jades apart, which shows later which one stayed in its slot and which one
 * came off.
 */
const jade = (code: string) => ({ code, dataId: 101, property: [7], skill: [] });

/** A player of level 50 who can pay for one deed. */
async function visitor() {
  const client = await server.join(`middle.temple${++visitors}`);
  const { onServer } = client;
  onServer((player) => {
    player.profile.level = 50;
    // Sets these two amounts and leaves the rest of the bag alone. One deed uses up so much that a
    // second one can be refused for its cost.
    Object.assign(player.bag[TYPE_ITEM]!, { [Item.dragonCharm]: 3, [Item.fateStone]: 10 });
  });
  // The changes are laid over the new hero on the server and just the code comes back, so tests
  // name a hero the way a client does.
  const give = (dataId: number, change: Partial<Hero> = {}) =>
    onServer((player) => Object.assign(addHero(player, dataId), change).code);
  return {
    client,
    onServer,
    give,
    copies: (dataId: number, count: number) => Array.from({ length: count }, () => give(dataId)),
    // A deep copy, so a hero kept from before a deed does not change along with the one on the
    // server.
    hero: (code: string) => onServer((player) => JSON.parse(JSON.stringify(player.hero(code))) as Hero),
    // Comparing these strings catches a change in any of the four parts, including the order of
    // heroes. The profile and the platform are left out, which lets a test alter them between two
    // snapshots.
    all: () => onServer(({ roster, bag, purse, formats }) => JSON.stringify({ roster, bag, purse, formats })),
    // Amounts come back in the order of the goods, so they can be compared index by index.
    amounts: (goods: readonly RewardRecord[]) =>
      onServer((player) => goods.map(({ type, dataId }) => owned(player, type as RewardType, dataId))),
  };
}

/**
 * A row holds the price of leaving its level: for level 200, the rows with lv up to 199 are added
 * up. goldUpTo(260) - goldUpTo(200) is therefore the price of rows 200 to 259.
 */
const goldUpTo = (level: number) =>
  heroLevels.rows.filter(({ lv }) => lv < level).reduce((sum, { itemValue }) => sum + itemValue[0]!.count, 0);
/**
 * Gives undefined when no reward has the type, so a missing reward fails the comparison instead of
 * counting as zero.
 */
const numberOf = (back: readonly RewardRecord[], type: number) => back.find((one) => one.type === type)?.number;

it('the seven-star rollback leaves a bare five-star hero with its gear, its copies and what raised it', async () => {
  const { client, onServer, give, hero, all } = await visitor();
  const book = strategies.rows.find(({ level }) => level === 1)!;
  const code = give(GUAN, { star: 9, level: 150, stage: 5, souls: [jade('a'), null], magics: [book.id, 0, 0] });
  const restore = (which: string) => client.ask(SevenStarRestoreRequest, { hero: which });
  const copiesOwned = () => onServer(({ roster }) => roster.heroes.filter(({ dataId }) => dataId === GUAN).length);
  // A hero with too few stars, one in its ten-star form and an unknown code all get the same
  // refusal, since the server looks for code and fitness in one step.
  const unfit = [give(GUAN, { star: 6 }), give(GUAN_10), 'nobody'];
  const poor = give(ZHANG, { star: 7 });
  // Counted after the unfit heroes were given, because one of them is a copy of GUAN too.
  const had = copiesOwned();

  expect((await client.ask(SevenStarRequest)).heros.map((one) => one.code)).toEqual([code, poor]);
  for (const other of unfit) expect((await restore(other)).result.number).toBe(Result.TempleHeroCantRestore);
  const { back } = await restore(code);
  expect(hero(code)).toMatchObject({ dataId: GUAN, star: 5, level: 1, stage: 0, magics: [0, 0, 0] });
  expect(hero(code).souls[0]).toEqual(jade('a'));
  // The reply names 3 heroes, but one of them is the hero itself, who never left the roster, so
  // the roster grows by 3 - 1 = 2.
  expect([numberOf(back, TYPE_HERO), copiesOwned() - had, numberOf(back, TYPE_碎片)]).toEqual([3, 2, 275]);
  // A lower bound: the levels alone cost goldUpTo(150), and stage 5 is undone as well.
  expect(numberOf(back, TYPE_GOLD)).toBeGreaterThan(goldUpTo(150));
  expect(back.map(({ dataId }) => dataId)).toContain(book.costValue[0]!.id);

  // Taken after the successful restore. The hero now has five stars and no longer qualifies, and
  // the second one does qualify but the means are spent.
  const before = all();
  expect((await restore(code)).result.number).toBe(Result.TempleHeroCantRestore);
  expect((await restore(poor)).result.number).toBe(Result.CostFail);
  expect(all()).toBe(before);
});

// The obstacles pile up rather than replace each other: the roster stays full while the hero goes
// on the platform, and both remain when the level drops. Each later refusal thus also shows that
// its check answers ahead of the earlier ones.
it('a rollback without room for the copies, on the platform, or before the temple is open changes nothing', async () => {
  const { client, onServer, give, all } = await visitor();
  const hero = give(GUAN, { star: 7 });
  onServer((player) => {
    // Fills the roster to its limit, so the copies that the rollback returns have no place.
    while (player.roster.heroes.length < heroUpper(player)) addHero(player, ZHANG);
  });
  const before = all();
  expect((await client.ask(SevenStarRestoreRequest, { hero })).result.number).toBe(Result.HeroCountUpper);
  onServer((player) => Object.assign(platformOf(player).slots[0]!, { hero }));
  expect((await client.ask(SevenStarRestoreRequest, { hero })).result.number).toBe(Result.PlatUpIsStudent);
  onServer(({ profile }) => Object.assign(profile, { level: 49 }));
  expect((await client.ask(SevenStarRestoreRequest, { hero })).result.number).toBe(Result.FunctionNotOpen);
  expect((await client.ask(TempleRequest)).result.number).toBe(Result.FunctionNotOpen);
  expect(all()).toBe(before);
});

it('the senior rollback gives what it previews, and frees the slots that nine stars lack', async () => {
  const { client, onServer, give, hero, amounts } = await visitor();
  const [first, second] = strategies.rows.filter(({ level }) => level === 1).map(({ id }) => id);
  const souls: Hero['souls'] = [jade('a'), jade('b')];
  // Eleven stars, a begun star stage, a second jade and a book in the third slot are things that
  // must all be gone at nine stars.
  const code = give(GUAN_10, { star: 11, level: 260, stage: 5, starStage: [2], souls, magics: [first!, 0, second!] });
  const preview = (await client.ask(SeniorAltarSelectHeroRequest, { hero: code })).back;
  // Heroes and jades are left out here because they are checked on their own below.
  const goods = preview.filter(({ type }) => type !== TYPE_HERO && type !== TYPE_魂玉);
  const [had, heroes] = [amounts(goods), onServer(({ roster }) => roster.heroes.length)];

  const reply = await client.ask(SeniorAltarBackRequest, { hero: code });
  expect(reply.back).toEqual(preview);
  // The number is the star that the hero will have, not an amount: the hero count further down
  // stays the same.
  expect(preview[0]).toMatchObject({ type: TYPE_HERO, dataId: GUAN, number: 9 });
  expect(amounts(goods)).toEqual(goods.map(({ number }, index) => had[index]! + number));
  // Exact, since the level falls from 260 to 200 and just the rows between come back.
  expect(numberOf(preview, TYPE_GOLD)).toBe(goldUpTo(260) - goldUpTo(200));
  expect(hero(code)).toMatchObject({ dataId: GUAN, star: 9, level: 200, starStage: [], magics: [first, 0, 0] });
  // The jade from the lost second slot has to be the last one in the bag, while the first keeps
  // its place.
  expect([hero(code).souls, onServer(({ roster }) => ({ ...roster.souls.at(-1) }))]).toEqual([
    [jade('a'), null],
    jade('b'),
  ]);
  expect(onServer((player) => [player.roster.heroes.length, owned(player, TYPE_ITEM, Item.fateStone)])).toEqual([
    heroes,
    2,
  ]);
  expect((await client.ask(SeniorAltarBackRequest, { hero: code })).result.number).toBe(Result.TempleHeroCantBack);
});

it('no rollback returns more copies than the stars took, nor than a replacement did', () => {
  // One copy counts 50 in the refund, so the division gives copies. The form has to match the
  // star: below ten the base form, from ten on the other one.
  const copiesIn = (star: number, downTo?: number) =>
    starRefund({ dataId: star < 10 ? GUAN : GUAN_10, star, starStage: [] }, downTo).find(({ id }) => id === GUAN)!
      .count / 50;
  for (const { heroid, starlv, dropGetValue, barter, bartercostheronum } of heroStars.rows) {
    // The table's count includes the hero itself. At nine stars it is 3, so the refund must hold 2
    // copies, which is a count of 100.
    if (heroid === GUAN && dropGetValue) expect(dropGetValue[0].count).toBe(1 + copiesIn(starlv));
    // A replacement must cost at least as many copies as a later rollback of the new hero could
    // return, or repeating the two would create copies.
    if (heroid === GUAN_10 && barter) expect(bartercostheronum).toBeGreaterThanOrEqual(1 + copiesIn(starlv));
  }
});

it('a replacement takes only free five-star copies of one other line of the camp', async () => {
  const { client, give, copies, all } = await visitor();
  const hero = give(GUAN_10);
  const four = copies(ZHANG, 4);
  const [fifth, zhao] = [give(ZHANG), give(ZHAO)];
  const [locked, raised] = [give(ZHANG, { lock: true }), give(ZHANG, { star: 6 })];
  const [own, foxes, low] = [copies(GUAN, 5), copies(FOX, 5), copies(HUANG, 5)];
  const ordered = give(GUAN_10, { starStage: [1] });
  // The order of the server's checks decides which refusal a case meets. Five entries with a
  // repeat are 4 different copies and fail on the number, while six entries with a repeat are 5
  // different ones, pass that check and are refused later.
  const cases: [hero: string, targets: string[], refusal: number][] = [
    [ordered, [...four, fifth], Result.TempleHeroCantChange],
    [give(GUAN, { star: 9 }), [...four, fifth], Result.TempleHeroCantChange],
    [hero, [...four, hero], Result.TempleHeroCantExpendSelf],
    [hero, own, Result.TempleHeroCantChangeSame],
    [hero, [...four, zhao], Result.TempleHeroExpendSame],
    [hero, four, Result.TempleHeroExpendNumber],
    [hero, [...four, four[0]!], Result.TempleHeroExpendNumber],
    [hero, [...four, fifth, fifth], Result.TempleHeroCantChange],
    [hero, [...four, locked], Result.TempleHeroCantChange],
    [hero, [...four, raised], Result.TempleHeroCantChange],
    [hero, foxes, Result.TempleHeroCantChange],
    [hero, low, Result.TempleHeroCantChange],
  ];
  const before = all();
  for (const [which, targets, refusal] of cases)
    expect((await client.ask(TempleChangeRequest, { hero: which, targets })).result.number).toBe(refusal);
  expect(all()).toBe(before);

  expect((await client.ask(TempleRequest)).heros.map(({ code }) => code)).toEqual([hero]);
  // The offer may hold other heroes of the account, hence arrayContaining. ZHAO is offered next to
  // ZHANG, since the rule of one line applies to the chosen set and not to the list.
  const offered = (await client.ask(TempleTargetHerosRequest, { hero })).heros.map(({ code }) => code);
  expect(offered).toEqual(expect.arrayContaining([...four, fifth, zhao]));
  expect([locked, raised, ...own, ...foxes, ...low].filter((code) => offered.includes(code))).toEqual([]);
});

it('a replaced hero keeps code and gear, enters the book, and never stands beside its twin', async () => {
  const { client, onServer, give, copies, hero } = await visitor();
  const code = give(GUAN_10, { level: 220, stage: 5, souls: [jade('a'), jade('b')] });
  const twin = give(ZHANG);
  const targets = [...copies(ZHANG, 4), give(ZHANG, { souls: [jade('c'), null] })];
  const other = Object.values(FormatType).find((kind) => kind !== FormatType.NORMAL)!;
  const change = () => client.ask(TempleChangeRequest, { hero: code, targets });
  // Hero and twin stand together in two formations, so turning the hero into the twin's line would
  // double that line in both.
  onServer(({ formats }) => {
    for (const kind of [FormatType.NORMAL, other]) formats[kind] = { ...emptyFormat(), FU: code, BD: twin };
  });
  const was = hero(code);
  // The array is filled from left to right, so the hero is read after the reply. The same targets
  // serve again below, which works only if this refusal consumed none of them.
  expect([(await change()).result.number, hero(code)]).toEqual([Result.FormatSameHero, was]);

  onServer((player) => {
    // The twin leaves the normal formation but stays in the other one. The change now succeeds,
    // and the reply names the normal formation alone as the hero's place.
    player.formats[FormatType.NORMAL]!.BD = '';
    // Removed first, so that finding the entry afterwards proves that the change itself wrote it.
    delete collectionOf(player)[21402];
  });
  const reply = await change();
  expect(hero(code)).toEqual({ ...was, dataId: ZHANG_10 });
  // The single jade is the one worn by the last target: gear of consumed copies goes back to the
  // player.
  expect([reply.hero?.formats, numberOf(reply.back, TYPE_魂玉)]).toEqual([[FormatType.NORMAL], 1]);
  expect(onServer(({ roster }) => roster.heroes.some((one) => targets.includes(one.code)))).toBe(false);
  expect(onServer((player) => [21402 in collectionOf(player), owned(player, TYPE_ITEM, Item.fateStone)])).toEqual([
    true,
    0,
  ]);
});
