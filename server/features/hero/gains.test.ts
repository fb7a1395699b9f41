/*
 * Checks that every gain in the table reaches all the places where a hero's strength shows. For
 * each row a character is set up on the server and looked at, the gain is asked for as a client
 * would, and the character is looked at again. The two looks must differ in the named attribute
 * and in the power, the power must have been told to the client, and a simulated fight must come
 * out better.
 */
import { expect, it } from 'vitest';
import { formId, heroLines } from '../../../content/tables/hero/heroLines';
import { AttrType } from '../../../protocol/enums/hero';
import { FormatType } from '../../../protocol/kinds';
import {
  BattlePowerNotification,
  FormatSaveRequest,
  HeroFetterActivateRequest,
  HeroInfoRequest,
  HeroStarStageUpRequest,
  JadeSealLevelUpRequest,
  JadeSealStageUpRequest,
  NiuBeeFettersRequest,
  NiuBeeForgingRequest,
  NiuBeeStarUpRequest,
  NiuBeeStrongRequest,
  NiuBeeTalentRequest,
  StrategyLearnRequest,
  StrategyUpgradeRequest,
} from '../../../protocol/messages';
import { savedTeam } from '../../battle/road/teams';
import { simulate } from '../../battle/simulate';
import type { Team } from '../../battle/team';
import type { Player } from '../../game/player';
import { DAY } from '../../game/time/periods';
import { artifactsOf } from '../../rules/artifact/artifacts';
import { addHero, emptyFormat } from '../../rules/hero/heroes';
import type { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();
const { ATTACK, LIFE } = AttrType;
const WORN = 'n1';

function recruit(player: Player, name: string, star: number) {
  const line = heroLines.find((one) => one.name === name)!;
  return addHero(player, formId(line, star));
}

/** A ten-star 关羽 with one book and one artifact, alone in the formation, and all that his gains take. */
function field(player: Player) {
  // The first place of magics is left empty for the new book, and the second holds the book that
  // gets upgraded. Object.assign returns the same hero that addHero made, so the changes are made
  // on the hero in the roster.
  const hero = Object.assign(recruit(player, '关羽', 10), { level: 100, magics: [0, 101, 0] });
  // Only the last two codes go into expend, so the first spare stays in the roster.
  const spares = ['张飞', '张飞', '张飞'].map((name) => recruit(player, name, 5).code);
  player.formats[FormatType.NORMAL] = { ...emptyFormat(), FM: hero.code, NB1: WORN };
  artifactsOf(player).owned[0]!.strong = 10;
  return { code: hero.code, expend: spares.slice(1) };
}

/**
 * The gain gets what field returns. Its code and expend are named like the fields of the star
 * order request, so that the object can be spread into it.
 */
type Gain = (client: TestPlayer, hero: ReturnType<typeof field>) => Promise<{ result: { number: number } }>;

/**
 * The attribute in the second column is the one that must rise on the card, and it also decides
 * how the fight is measured. A new row needs its requirements met by field, or its request is
 * refused and the test fails at the result number.
 */
const GAINS: [name: string, raises: AttrType, gain: Gain][] = [
  ['a star order', ATTACK, (client, hero) => client.ask(HeroStarStageUpRequest, { ...hero, star: 10, starStage: 1 })],
  ['a new book', LIFE, (client, { code }) => client.ask(StrategyLearnRequest, { hero: code, pos: 0, id: 301 })],
  ['a higher book', ATTACK, (client, { code }) => client.ask(StrategyUpgradeRequest, { hero: code, pos: 1 })],
  ['a fetter', ATTACK, (client) => client.ask(HeroFetterActivateRequest, { attributeId: 1001205 })],
  ['a press of a seal', ATTACK, (client) => client.ask(JadeSealLevelUpRequest, { camp: 1 })],
  ['a stage of a seal', LIFE, (client) => client.ask(JadeSealStageUpRequest, { camp: 1 })],
  [
    'an artifact in a slot',
    ATTACK,
    (client, { code }) =>
      client.ask(FormatSaveRequest, { type: FormatType.NORMAL, format: { FM: code, NB1: WORN, NB2: 'n2' } }),
  ],
  ['strengthening', ATTACK, (client) => client.ask(NiuBeeStrongRequest, { code: WORN, times: 1 })],
  ["an artifact's star", ATTACK, (client) => client.ask(NiuBeeStarUpRequest, { code: WORN })],
  ['forging', ATTACK, (client) => client.ask(NiuBeeForgingRequest, { code: WORN, times: 1 })],
  ['a talent', LIFE, (client) => client.ask(NiuBeeTalentRequest, { code: WORN, times: 5 })],
  ['a bond of artifacts', ATTACK, (client) => client.ask(NiuBeeFettersRequest, { dataId: 101 })],
];

it.each(GAINS)('%s counts on the card, in the power and in the fight', async (name, raises, gain) => {
  // The row's index gives each gain a character of its own, so that no gain builds on an earlier
  // one.
  const client = await server.join(`rich.gain${GAINS.findIndex(([one]) => one === name)}`);
  // Seals come on the second day.
  server.pass(DAY);
  const { onServer } = client;
  const hero = onServer(field);
  // The card and its power come by request, as a client gets them, while the team is read directly
  // on the server in the form in which it enters a fight.
  async function look() {
    const { property, base } = (await client.ask(HeroInfoRequest, { code: hero.code })).info!;
    const values = new Map(property.map(({ type, count }) => [type, count]));
    return { values, power: base!.battlepower, team: onServer(savedTeam) };
  }
  const before = await look();
  expect((await gain(client, hero)).result.number).toBe(0);
  // Collected before the second look, so that only the gain itself can have caused the
  // notification. Exactly one is expected, with the power that the card shows afterwards; a second
  // one, or one with a value from halfway, fails the test.
  const told = client.all(BattlePowerNotification).map(({ power }) => power);
  const after = await look();

  expect(after.values.get(raises)).toBeGreaterThan(before.values.get(raises)!);
  expect(after.power).toBeGreaterThan(before.power);
  expect(told).toEqual([after.power]);
  expect(new Map(after.team.heroes[0]!.values)).toEqual(after.values);

  // One round with the same luck, against the hero as he was.
  function shown(left: Team): number {
    const outcome = simulate({ left, right: before.team, seed: 1, rounds: 1 });
    // More life does not raise the damage that a hero deals, so for LIFE the fighter's maxLife is
    // compared instead.
    return raises === LIFE ? outcome.left[0]!.maxLife : outcome.damage;
  }
  expect(shown(after.team)).toBeGreaterThan(shown(before.team));
});
