/*
 * Plays the mansion through requests to a test server and checks replies, costs and stored state.
 * The tests share one server and one current player, who joins under a fresh account in each case
 * and leaves after it. State that requests can't easily reach, such as a full bag or a given
 * formation, is set directly on the server. The first half covers recruiting and its refusals, the
 * second the conversion of heroes from offer to confirmation.
 */
import { afterEach, expect, test } from 'vitest';
import { recruitPools } from '../../../content/tables/city/mansion';
import { Item } from '../../../content/tables/goods/itemIds';
import { heroData } from '../../../content/tables/hero/heroData';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { FormatType } from '../../../protocol/kinds';
import {
  AltarHeroDoRequest,
  OfficeHeroChangeRequest as Change,
  OfficeHeroChangeConfirmRequest as Confirm,
  HeroStarUpRequest,
  OfficeUIRequest,
  OfficeSummonRequest as Recruit,
  OfficeSuperConscriptRequest as SuperSummon,
} from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { owned } from '../../rules/goods/goods';
import { collectionOf } from '../../rules/hero/collection';
import { isFree } from '../../rules/hero/consume';
import { addHero, emptyFormat, heroRoom } from '../../rules/hero/heroes';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();
const { TYPE_ITEM, TYPE_HERO } = RewardType;

let me: TestPlayer;
let joined = 0;
/**
 * The part before the dot chooses how the account is prepared, and the counter keeps accounts
 * apart, so no case inherits what another has spent.
 */
const join = async (kind: string) => (me = await TestPlayer.join(server, `${kind}.${joined++}`));
const stones = () => me.onServer((player) => owned(player, TYPE_ITEM, Item.conversionStone));
/**
 * A string is a snapshot: later changes to the live objects can't alter it, and two of them
 * compare with one toBe.
 */
const belongings = () => me.onServer(({ bag, purse, roster }) => JSON.stringify([bag, purse, roster]));
/**
 * Returns the code of the new hero, with the given fields laid over it, for use in requests.
 */
const give = (dataId: number, change = {}) =>
  me.onServer((player) => Object.assign(addHero(player, dataId), change).code);
afterEach(() => me?.leave());

test.each([
  [2, 1, [1]],
  [3, 2, [2]],
  [4, 3, [3]],
  [5, 5, [5, 6]],
])('type %i draws what the preview of pool %i shows, at the rates of its captions', async (type, pool, camps) => {
  // The rows of one pool are added up by quality and kind. Rounding to four places and back to a
  // number removes the noise of adding fractions.
  const rows = recruitPools.rows.filter((row) => row.type === pool);
  const percent = (quality: number, kind: number) =>
    rows
      .flatMap((row) => (row.quality === quality ? row.itemValue : []))
      .reduce((sum, prize) => sum + (prize.type === kind ? prize.probability : 0), 0)
      .toFixed(4);
  expect([percent(1, TYPE_HERO), percent(2, TYPE_HERO), percent(2, RewardType.TYPE_碎片)].map(Number)).toEqual([
    70, 10, 20,
  ]);

  await join('all');
  const drawn = [];
  // The drawn prize comes first in the rewards, ahead of what each recruitment gives besides.
  // Forty draws leave room for every expected camp and for both heroes and shards to turn up.
  while (drawn.length < 40) drawn.push((await me.ask(Recruit, { type })).rewards[0]!);
  for (const { type, dataId: id, number: count } of drawn)
    expect(rows.flatMap(({ itemValue }) => itemValue)).toContainEqual(expect.objectContaining({ type, id, count }));
  // Works for shards as well as heroes, because a shard carries the id of a hero form.
  expect([...new Set(drawn.map(({ dataId }) => heroData.find(dataId)!.power))].sort()).toEqual(camps);
  expect(new Set(drawn.map((prize) => prize.type)).size).toBe(2);
});

const fillBag = (player: Player) => {
  while (heroRoom(player) > 0) addHero(player, 2110101);
};
const asIs = () => {};

// The requests are wrapped in functions because me is set only once the case has joined.
test.each([
  ['a closed mansion', 'new', asIs, () => me.ask(Recruit, { type: 2 }), Result.FunctionNotOpen],
  ['the sealed card', 'middle', asIs, () => me.ask(Recruit, { type: -1 }), Result.OfficeCampSealed],
  ['a full bag', 'middle', fillBag, () => me.ask(Recruit, { type: 2 }), Result.HeroCountUpper],
  ['a low VIP level', 'middle', asIs, () => me.ask(SuperSummon, { refId: 1 }), Result.NoViplv],
  ['an unknown pool', 'rich', asIs, () => me.ask(SuperSummon, { refId: 5 }), Result.ParamError],
  ['nothing to confirm', 'rich', asIs, () => me.ask(Confirm, { confirm: true }), Result.OfficeNoChange],
])('%s is refused at no cost', async (_, kind, arrange, ask, refusal) => {
  await join(kind);
  me.onServer(arrange);
  const before = belongings();
  // The mansion takes its payment before it notices a full bag, so equal belongings afterwards
  // also show that a refusal undoes the payment. Ten tries catch a refusal that would depend on
  // the draw.
  for (let tries = 0; tries < 10; tries++) expect((await ask()).result.number).toBe(refusal);
  expect(belongings()).toBe(before);
});

// Each case breaks one condition of a conversion, and the list and the request must agree on it.
test.each([
  ['three stars', 2120103, {}],
  ['six stars', 2140105, { star: 6 }],
  ['a god', 2540105, {}],
  ['a locked hero', 2140105, { lock: true }],
])('%s: neither listed nor converted', async (_, dataId, change) => {
  await join('rich');
  const hero = give(dataId, change);
  expect((await me.ask(OfficeUIRequest)).heros.map(({ code }) => code)).not.toContain(hero);
  expect((await me.ask(Change, { hero })).result.number).toBe(Result.OfficeHeroCantChange);
});

// Each try pays in full although it is cancelled: 30 tries cost 600 stones at 20 and 3000 at 100.
// If the four peers are equally likely, the chance that 30 tries miss one is below one in a
// thousand.
test.each([
  [2130104, 20, [2130204, 2130304, 2130404, 2130504]],
  [2430505, 100, [2430105, 2430205, 2430305, 2430405]],
])('%i is offered each peer for %i stones, and a cancel returns nothing', async (dataId, price, peers) => {
  await join('rich');
  const hero = give(dataId);
  const [before, targets] = [stones(), new Set<number>()];
  for (let tries = 0; tries < 30; tries++) {
    targets.add((await me.ask(Change, { hero })).target);
    expect((await me.ask(Confirm, { confirm: false })).change).toBeNull();
  }
  expect([[...targets].sort(), before - stones()]).toEqual([peers, 30 * price]);
  expect(me.onServer((player) => player.hero(hero).dataId)).toBe(dataId);
});

// Level and equipment are set to unusual values so that losing them in the conversion would show.
test('while a conversion waits its hero is held; confirmed, it keeps all but its line', async () => {
  await join('middle');
  const hero = give(2440105, { level: 20, equips: [1, 0, 0, 0] });
  me.onServer(({ bag }) => Object.assign(bag[TYPE_ITEM]!, { [Item.conversionStone]: 200 }));
  // Copied in depth, since the hero on the server is changed in place later.
  const before = me.onServer((player) => JSON.parse(JSON.stringify(player.hero(hero))));
  const { target } = await me.ask(Change, { hero });
  expect((await me.ask(Change, { hero })).result.number).toBe(Result.OfficeChangeWaiting);
  expect((await me.ask(HeroStarUpRequest, { code: hero })).result.number).toBe(Result.OfficeChangeWaiting);
  expect((await me.ask(AltarHeroDoRequest, { heros: [hero] })).result.number).toBe(Result.OfficeChangeWaiting);
  // Of 200 stones one price of 100 is gone, so the refused second conversion cost nothing.
  expect([stones(), me.onServer((player) => isFree(player, player.hero(hero)))]).toEqual([100, false]);

  await me.ask(Confirm, { confirm: true });
  me.onServer((player) => {
    // Everything but dataId must equal the copy taken before the conversion.
    expect(player.hero(hero)).toEqual({ ...before, dataId: target });
    expect(isFree(player, player.hero(hero))).toBe(true);
    expect(collectionOf(player)).toHaveProperty(`${heroData.find(target)!.collectionId}`);
  });
});

test('a fighter becomes nobody who stands beside them, and pays nothing when all others do', async () => {
  await join('rich');
  const hero = give(2130104);
  const others = [2130204, 2130304, 2130404, 2130504].map((dataId) => give(dataId));
  // Puts the hero at FU and the given codes in the other places; missing codes leave a place
  // empty.
  const stand = (codes: readonly string[]) =>
    me.onServer(({ formats }) => {
      const [FM = '', BU = '', BM = '', BD = ''] = codes;
      formats[FormatType.NORMAL] = { ...emptyFormat(), FU: hero, FM, BU, BM, BD };
    });
  // Three of the four peers stand beside the hero, which leaves 2130204 as the one possible target
  // in all ten tries.
  stand(others.slice(1));
  for (let tries = 0; tries < 10; tries++) {
    expect((await me.ask(Change, { hero })).target).toBe(2130204);
    await me.ask(Confirm, { confirm: false });
  }
  stand(others);
  const before = stones();
  // With all four peers in the formation no target is left, and the refusal has to come before the
  // payment.
  expect([(await me.ask(Change, { hero })).result.number, stones()]).toEqual([Result.FormatSameHero, before]);
});

test('a conversion waits on while it would put twins into the formation', async () => {
  await join('rich');
  const hero = give(2140105);
  const { target } = await me.ask(Change, { hero });
  const stand = (FM: string) =>
    me.onServer(({ formats }) => Object.assign(formats, { [FormatType.NORMAL]: { ...emptyFormat(), FU: hero, FM } }));
  // The target is drawn first and its twin placed afterwards, so the clash arises while the
  // conversion is already waiting.
  stand(give(target));
  expect((await me.ask(Confirm, { confirm: true })).result.number).toBe(Result.FormatSameHero);
  stand('');
  // Succeeds only if the refused confirmation left the conversion waiting.
  expect((await me.ask(Confirm, { confirm: true })).change?.dataId).toBe(target);
});
