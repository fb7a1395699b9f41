/*
 * Sends star requests to one server that all the tests share, each test with a player of its own.
 * Heroes and goods are put in place directly through onServer, while the steps under test go
 * through ask as a client's would. A refusal is checked twice over: by its result number, and by
 * comparing what the player holds before and after.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { Item } from '../../../content/tables/goods/itemIds';
import { equipment } from '../../../content/tables/hero/equipment';
import { heroLevels, heroStages } from '../../../content/tables/hero/heroLevels';
import { souls } from '../../../content/tables/hero/souls';
import { strategies } from '../../../content/tables/hero/strategies';
import { summed } from '../../../content/tables/values';
import { AttrType } from '../../../protocol/enums/hero';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { FormatType } from '../../../protocol/kinds';
import {
  type HeroDetail,
  HeroInfoRequest,
  HeroStarStageUpRequest,
  HeroStarUpRequest,
} from '../../../protocol/messages';
import type { Hero } from '../../game/state';
import { owned } from '../../rules/goods/goods';
import { addHero, emptyFormat } from '../../rules/hero/heroes';
import { addSoul } from '../../rules/hero/souls';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

/**
 * GUAN is used with stars five to nine and GUAN_10 from ten on, because a new star can bring a new
 * data id with it.
 */
const [GUAN, GUAN_10, ZHANG, FOX] = [2140105, 2140110, 2140205, 2240105];

const server = testServer();
let rich: TestPlayer;
let joined = 0;
/**
 * Adds a hero and writes the star and other fields straight onto it, with no price and no checks.
 * The result is the hero's code, which is how requests name it.
 */
const hero = (dataId: number, star: number, more: Partial<Hero> = {}) =>
  rich.onServer((player) => Object.assign(addHero(player, dataId), { star }, more).code);
/**
 * A string is a frozen picture: later changes to the live objects cannot reach it, and toBe can
 * compare two of them.
 */
const holdings = () => rich.onServer(({ roster, bag, purse }) => JSON.stringify({ roster, bag, purse }));

beforeEach(async () => {
  // The counter gives every test a new account (rich.0, rich.1 and so on), so nothing carries over
  // on the shared server.
  rich = await TestPlayer.join(server, `rich.${joined++}`);
});
afterEach(() => rich.leave());

/** The ninth star of a 关羽 takes another of him, a human of six stars and two of five. */
const ninthStar = () => ({
  code: hero(GUAN, 8),
  same: hero(GUAN, 5),
  six: hero(ZHANG, 6),
  fives: [hero(ZHANG, 5), hero(GUAN, 5)] as const,
});

it('takes the heroes in any order, also when a named one could stand for one of the camp', async () => {
  const { code, same, six, fives } = ninthStar();
  // Both fives[1] and same are GUAN with five stars. Whichever fills the named place, the other
  // has to count as one of the two humans of five stars.
  const expend = [fives[1], same, six, fives[0]];
  const stones = () => rich.onServer((player) => owned(player, RewardType.TYPE_ITEM, Item.starStone));
  const had = stones();
  expect(await rich.ask(HeroStarUpRequest, { code, expend })).toMatchObject({ info: { base: { star: 9 } }, expend });
  expect(had - stones()).toBe(300);
  expect(rich.onServer(({ roster }) => roster.heroes.filter((one) => expend.includes(one.code)))).toEqual([]);
});

it('refuses what does not fill the price exactly, and changes nothing', async () => {
  const { code, same, six, fives } = ninthStar();
  const [five] = fives;
  const guard = hero(ZHANG, 5);
  // The guard's code is put into a formation, which must keep him from being spent.
  rich.onServer(({ formats }) => {
    formats[FormatType.NORMAL + 1] = { ...emptyFormat(), FU: guard };
  });
  // Every case is appended to same, six and five, a list that lacks just one human of five stars.
  // The appended part alone therefore decides the reply, which is HeroStarFail unless the case
  // names another result.
  const cases: Record<string, [last: string[], result?: number]> = {
    'one too few': [[]],
    'one too many': [[fives[1], hero(ZHANG, 5)]],
    twice: [[five]],
    unknown: [['nobody']],
    'another camp': [[hero(FOX, 5)]],
    'another star': [[hero(ZHANG, 6)]],
    locked: [[hero(ZHANG, 5, { lock: true })]],
    'in a formation': [[guard]],
    itself: [[code], Result.HeroStarCantSelf],
  };
  // The right number of heroes with the right stars, but no GUAN among them for the named place.
  const noNamedOne = [hero(ZHANG, 5), hero(ZHANG, 5), six, five];
  // Taken only now, since building the cases above adds heroes to the roster.
  const before = holdings();
  for (const [name, [last, result = Result.HeroStarFail]] of Object.entries(cases)) {
    const reply = await rich.ask(HeroStarUpRequest, { code, expend: [same, six, five, ...last] });
    expect(reply.result?.number, name).toBe(result);
  }
  expect((await rich.ask(HeroStarUpRequest, { code, expend: noNamedOne })).result?.number).toBe(Result.HeroStarFail);
  expect(holdings()).toBe(before);
});

it.each([Item.starStone, Item.stageJade])('keeps the heroes when item %i is lacking', async (id) => {
  const [code, ...expend] = [hero(GUAN, 9), hero(GUAN, 5), hero(ZHANG, 6), hero(FOX, 8)];
  rich.onServer(({ bag }) => {
    // One piece is less than the price, so the payment must fail on this very item, and the reply
    // names its type and id.
    bag[RewardType.TYPE_ITEM]![id] = 1;
  });
  const before = holdings();
  const { result } = await rich.ask(HeroStarUpRequest, { code, expend });
  expect(result).toMatchObject({ number: Result.CostFail, params: [RewardType.TYPE_ITEM, id] });
  expect(holdings()).toBe(before);
});

it('gives back all that a consumed hero wore and had cost', async () => {
  // The hero wears a book reached by upgrading firstBook, so the prices of both levels are due
  // back.
  const firstBook = strategies.rows.find(({ upgradeid }) => upgradeid > 0)!;
  const book = strategies.find(firstBook.upgradeid)!;
  const weapon = equipment.rows[0]!.id;
  const jade = rich.onServer((player) => {
    addSoul(player, souls.rows[0]!.id);
    // The soul is popped from the roster so that it exists only on the hero. The round trip
    // through JSON detaches the copy from the server's objects.
    return JSON.parse(JSON.stringify(player.roster.souls.pop()));
  });
  const worn = { level: 3, stage: 1, equips: [weapon, 0, 0, 0], souls: [jade, null], magics: [book.id, 0, 0] };
  const [code, ...expend] = [hero(GUAN, 6), hero(ZHANG, 5, worn as Partial<Hero>), hero(ZHANG, 5), hero(ZHANG, 5)];
  // Level 3 cost the first two level rows, and stage 1 cost the row of stage 0. The weapon and
  // both book prices follow, with equal items added up by summed.
  const due = summed([
    ...heroLevels.rows.slice(0, 2).flatMap(({ itemValue }) => itemValue),
    ...heroStages.find(0)!.itemValue,
    { type: RewardType.TYPE_EQUIP, id: weapon, count: 1 },
    ...firstBook.costValue,
    ...book.costValue,
  ]);
  const counts = () => rich.onServer((player) => due.map(({ type, id }) => owned(player, type, id)));
  const had = counts();

  const { back } = await rich.ask(HeroStarUpRequest, { code, expend });
  // Measured as differences, because the player already owned some of these items.
  expect(counts().map((count, index) => count - had[index]!)).toEqual(due.map(({ count }) => count));
  expect(rich.onServer(({ roster }) => JSON.stringify(roster.souls))).toContain(JSON.stringify(jade));
  // The reply lists the goods in the order of due, and the closing 1 is the soul.
  expect(back.map(({ number }) => number)).toEqual([...due.map(({ count }) => count), 1]);
});

const growth = ({ property }: HeroDetail) => property.find(({ type }) => type === AttrType.LIFE_GROWTH)!.count;

it('each order brings its share of growth and level cap, and the last of the four the star', async () => {
  const code = hero(GUAN_10, 10, { stage: 5 });
  // Keyed by the number of the order, each with the heroes that it takes.
  const prices = { 3: [hero(ZHANG, 6)], 1: [hero(ZHANG, 5), hero(ZHANG, 5)], 4: [hero(FOX, 9)], 2: [hero(GUAN, 5)] };
  let last = (await rich.ask(HeroInfoRequest, { code })).info!;
  const won: number[][] = [];
  // Out of sequence on purpose: the orders may be filled in any order.
  for (const starStage of [3, 1, 4, 2] as const) {
    const info = (await rich.ask(HeroStarStageUpRequest, { code, star: 10, starStage, expend: prices[starStage] }))
      .info!;
    // The gain is the same for the fourth order, although the star then rises and the list of
    // orders is emptied. The new star has to carry on all that the orders had brought.
    expect([growth(info) - growth(last), info.levelUpper - last.levelUpper]).toEqual([375, 5]);
    expect(info.base!.battlepower).toBeGreaterThan(last.base!.battlepower);
    won.push([info.base!.star, ...info.base!.starStage]);
    last = info;
  }
  // starStage keeps the sequence in which the orders were filled, and it is empty once star 11 is
  // reached.
  expect(won).toEqual([[10, 3], [10, 3, 1], [10, 3, 1, 4], [11]]);
});

it('no star is had past its orders, its gate or the end of the line', async () => {
  const code = hero(GUAN_10, 10, { starStage: [1] });
  // Order 1 is already won and order 3 is paid for correctly, so each refusal below comes from the
  // one thing that is changed.
  const order = { code, star: 10, starStage: 3, expend: [hero(ZHANG, 6)] };
  const refusal = async (fields: Partial<typeof order>) =>
    (await rich.ask(HeroStarStageUpRequest, { ...order, ...fields })).result?.number;
  // A star with orders cannot be passed by the plain request.
  expect((await rich.ask(HeroStarUpRequest, { code })).result?.number).toBe(Result.HeroStarFail);
  expect(await refusal({ starStage: 1 })).toBe(Result.HeroStarStageUpper);
  expect(await refusal({ starStage: 5 })).toBe(Result.HeroStarStageFail);
  expect(await refusal({ star: 11 })).toBe(Result.HeroStarStageFail);
  expect(await refusal({ code: hero(GUAN, 9), star: 9 })).toBe(Result.HeroStarStageFail);
  expect(await refusal({ code: hero(GUAN_10, 15), star: 15 })).toBe(Result.HeroStarUpper);
  // Lowered last, as the earlier cases must not meet this gate. The call after it sends the order
  // unchanged.
  rich.onServer(({ profile }) => Object.assign(profile, { level: 44 }));
  expect(await refusal({})).toBe(Result.HeroStarLock);
});
