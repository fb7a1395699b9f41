/** Whatever is raised and undone again comes back at most once. The prices of trades: content/tables/shopGoods/. */
import { expect, it } from 'vitest';
import { debris } from '../../../content/tables/goods/debris';
import { formId, lineNamed, lineOfForm } from '../../../content/tables/hero/heroLines';
import { heroStars, ORDERS, starOrderOf } from '../../../content/tables/hero/heroStars';
import { type ItemValue, summed, times } from '../../../content/tables/values';
import type { Draft, RequestClass } from '../../../protocol/codec';
import { StarCostType } from '../../../protocol/enums/hero';
import { RewardType } from '../../../protocol/enums/reward';
import * as m from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { DAY } from '../../game/time/periods';
import { artifactsOf } from '../../rules/artifact/artifacts';
import { starKey } from '../../rules/battle/attributes';
import { MONEY, PACKAGES } from '../../rules/goods/goods';
import { addHero } from '../../rules/hero/heroes';
import { firstStar } from '../../rules/hero/starRefund';
import type { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();
const { TYPE_HERO, TYPE_碎片: SHARDS, TYPE_武将精魄: ESSENCE } = RewardType;

/** Purse and bag, with heroes and their shards counted together by the star that they are born with. */
function wealthOf({ purse, bag, roster }: Player): ItemValue[] {
  // The id is the star at birth and not the dataId, so a hero who is swapped for another one born
  // with the same star changes nothing in the sum.
  const heroes = (id: number, count: number) => ({ type: TYPE_HERO, id, count });
  const inBag = ([type, stock]: [string, Record<string, number>]) =>
    Object.entries(stock).map(([id, count]) => {
      // Keys of an object are text, so type and id are turned back into numbers. Shards that have
      // a row count as a part of a hero: 25 of them with a synthesis of 50 make half a hero.
      const row = Number(type) === SHARDS && debris.find(Number(id));
      return row
        ? heroes(row.star, count / row.synthesis)
        : { type: Number(type) as RewardType, id: Number(id), count };
    });
  return [
    ...Object.values(RewardType).flatMap((type) =>
      MONEY.has(type) && !PACKAGES.has(type) ? { type, id: -1, count: purse[type] ?? 0 } : [],
    ),
    ...Object.entries(bag).flatMap(inBag),
    ...roster.heroes.map(({ dataId }) => heroes(firstStar(dataId), 1)),
  ];
}

class Trader {
  readonly client: TestPlayer;
  /** The heroes that were handed in on the way, as `wealthOf` counts them. */
  readonly given: ItemValue[] = [];

  constructor(client: TestPlayer) {
    this.client = client;
  }

  on<T>(act: (player: Player) => T): T {
    // The copy cuts the result off from the server's state. Without it, a hero or a list kept from
    // an earlier moment could change under the test with later requests.
    return this.client.onServer((player) => structuredClone(act(player)));
  }

  async does<Request>(type: RequestClass<Request, { result: m.ResultInfo | null }>, fields: Draft<Request>) {
    // A refused request fails the test here; otherwise a round in which nothing happened would
    // pass as one that gains nothing.
    expect((await this.client.ask(type, fields)).result!.number, type.name).toBe(0);
  }

  /** A hero as it is born, raised by requests with the cheapest heroes of its camp. */
  async hero(name: string, star: number): Promise<string> {
    const line = lineNamed(name);
    const { code, star: born } = this.on((player) => addHero(player, formId(line, line.stars[0]!)));
    // Heroes made as material come through here too, since they are built by the same method.
    // Without this entry, each hero that addHero puts into the roster for free would look like a
    // gain.
    this.given.push({ type: TYPE_HERO, id: born, count: 1 });
    for (let from = born; from < star; from++) {
      // Read anew for each star, because on returns a copy and the one from the round before still
      // has the old star.
      const hero = this.on((player) => player.hero(code));
      const row = heroStars.find(starKey(hero))!;
      // A star with herostarorder is reached by a series of orders, each with its own price and
      // request; any other takes a single request.
      for (let starStage = 1; starStage <= (row.herostarorder ? ORDERS : 1); starStage++) {
        const expend: string[] = [];
        // Where there is no row for the order, the price of the star itself is used.
        for (const { conditionType, starLv, count } of (starOrderOf(hero, starStage) ?? row).starCost) {
          // A starLv of 3 is met by the first name, 4 to 6 by the second, and anything higher by
          // the third.
          const cheapest = starLv === 3 ? '张良' : starLv <= 6 ? '黄忠' : '韩信';
          const kind = conditionType === StarCostType.APPOINT_HERO ? lineOfForm(hero.dataId).name : cheapest;
          // Items are paid from what the character owns, and only heroes are made. The recursion
          // ends at materials whose starLv is not above the star they are born with, as the loop
          // does not run for them.
          if (conditionType !== StarCostType.ITEM)
            for (let made = 0; made < count; made++) expend.push(await this.hero(kind, starLv));
        }
        if (row.herostarorder) await this.does(m.HeroStarStageUpRequest, { code, expend, star: from, starStage });
        else await this.does(m.HeroStarUpRequest, { code, expend });
      }
    }
    return code;
  }

  async levelled(star: number): Promise<string> {
    const code = await this.hero('关羽', star);
    // Nineteen levels and then a stage, so that the round has put in more than heroes by the time
    // it is undone.
    for (let level = 1; level < 20; level++) await this.does(m.HeroLevelUpRequest, { code, times: 1 });
    await this.does(m.HeroStageUpRequest, { code });
    return code;
  }
}

/**
 * The optional third entry names the one type of reward that may be left over after the round.
 */
const ROUNDS: [name: string, round: (me: Trader) => Promise<void>, mayBring?: RewardType][] = [
  ['levels and a rebirth', async (me) => me.does(m.HeroRebirthConfirmRequest, { code: await me.levelled(5) })],
  ['stars and the altar', async (me) => me.does(m.AltarHeroDoRequest, { heros: [await me.levelled(8)] }), ESSENCE],
  [
    'eleven stars and the senior rollback, then the altar',
    async (me) => {
      const hero = await me.levelled(11);
      // The hero keeps his code through the rollback, so the same code can be handed to the altar
      // next.
      await me.does(m.SeniorAltarBackRequest, { hero });
      await me.does(m.AltarHeroDoRequest, { heros: [hero] });
    },
    ESSENCE,
  ],
  [
    "an artifact's growth and its reset",
    async (me) => {
      const { code } = me.on(artifactsOf).owned[0]!;
      for (let step = 0; step < 20; step++) await me.does(m.NiuBeeStrongRequest, { code, times: 1 });
      await me.does(m.NiuBeeForgingRequest, { code, times: 1 });
      await me.does(m.NiuBeeTalentRequest, { code, times: 1 });
      await me.does(m.NiuBeeResetRequest, { code });
    },
  ],
  [
    "a seal's stages and their reset",
    async (me) => {
      // The seals are not offered on the first day, and the requests below would be refused.
      server.pass(DAY);
      // What the prepared seal was given comes back once.
      await me.does(m.JadeSealStageUpResetRequest, { camp: 1 });
      // The first response is the one of the reset just made. Its goods are brought into the form
      // of wealthOf, with dataId as id and number as count, so that they can be subtracted at the
      // end.
      me.given.push(
        ...me.client
          .all(m.JadeSealStageUpResetResponse)[0]!
          .display.map(({ type, dataId, number }) => ({ type: type as RewardType, id: dataId, count: number })),
      );
      // These three stages are paid by the character, so the second reset may return their price
      // and no more.
      for (let step = 0; step < 3; step++) await me.does(m.JadeSealStageUpRequest, { camp: 1 });
      await me.does(m.JadeSealStageUpResetRequest, { camp: 1 });
    },
  ],
];

// The altar pays essence for the hero itself, which is gone.
it.each(ROUNDS.map(([name, round, mayBring]) => ({ name, round, mayBring })))(
  'a round of $name gains nothing',
  async ({ name, round, mayBring }) => {
    const me = new Trader(await server.join(`rich.round${ROUNDS.findIndex(([one]) => one === name)}`));
    const before = me.on(wealthOf);
    await round(me);
    // Wealth at the end, less wealth at the start and what was given on the way. With 2 heroes
    // before, 3 given and 4 after, the change is -1, which is a loss and passes.
    const change = summed([...me.on(wealthOf), ...times([...before, ...me.given], -1)]);
    // Only a surplus counts. Shards are counted in fractions of a hero, so tiny rounding
    // differences have to be let through.
    expect(change.filter(({ type, count }) => count > 1e-6 && type !== mayBring)).toEqual([]);
  },
);
