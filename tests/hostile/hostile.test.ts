/*
 * Sends every request that has a rule to a running server, with spoiled fields and with sound
 * ones, and gathers what goes wrong in `faults`. In each round time passes, the owner gets fresh
 * belongings, and `attack` handles the requests that are due for one player after another.
 * `reached` and `granted` last through all rounds: they decide what is still worth spoiling, and
 * at the end they prove that no rule was left out. Requests that take something away wait for a
 * round of their own at the end.
 */
import { expect, test } from 'vitest';
import { activities } from '../../content/tables/activity/activities';
import { charges } from '../../content/tables/goods/charges';
import { shard } from '../../content/tables/values';
import { fieldsOf, type RequestClass } from '../../protocol/codec';
import { Result } from '../../protocol/enums/result';
import * as messages from '../../protocol/messages';
import { ruleFor } from '../../server/game/answer';
import { Deed, did } from '../../server/game/deeds';
import { DAY, HOUR } from '../../server/game/time/periods';
import { fixedStates } from '../../server/rules/activity/states';
import { buy } from '../../server/rules/activity/testActivity';
import { artifactsOf } from '../../server/rules/artifact/artifacts';
import { grant } from '../../server/rules/goods/goods';
import { addHero, levelCap } from '../../server/rules/hero/heroes';
import { addSoul } from '../../server/rules/hero/souls';
import { setWorldLevel } from '../../server/rules/player/world';
import { TestPlayer } from '../../server/testPlayer';
import { testServer } from '../../server/testServer';
import { MORNING } from '../pinnedServer';
import { Attacker, CLOSED, type Outcome, watchServer } from './Attacker';
import {
  COUNTS_REFUSALS,
  FOR_A_SEAL,
  FREE_AGAIN,
  HARMLESS,
  LAST,
  OPEN_TO_ALL,
  SPARE,
  soundFields,
  UNGRANTED,
} from './expected';
import { BELONGINGS } from './foreign';
import { STATES } from './states';
import { type Fields, spoil } from './values';

/** From a Monday morning through the evenings of the week, on which the contests take their turns. */
const PAUSES = [0, 9 * HOUR, DAY, DAY, DAY, DAY];
/**
 * For the requests in `FREE_AGAIN`: so many gifts may follow the first before it counts as a
 * fault.
 */
const MOST_FREE_TRIES = 40;

const server = testServer({ now: () => MORNING });
/**
 * Faults are collected, not thrown, so that one run shows them all; the same text counts once.
 */
const faults = new Set<string>();
/** The requests that got past the check whether their function is open, and those that were granted. */
const [reached, granted] = [new Set<RequestClass>(), new Set<RequestClass>()];

/** Somebody for whom all is open, who has done much and bought everything. */
async function attacker(account: string): Promise<Attacker> {
  const line = await TestPlayer.join(server, account);
  server.game.turn((turn) => {
    const player = turn.player(line.code);
    setWorldLevel(turn, 120);
    for (const { type } of activities.rows) fixedStates(turn)[type] = 1;
    // Deeds numbered up to and including `pay` are left out; the purchases are made by `buy`
    // below.
    for (const deed of Object.values(Deed)) if (deed > Deed.pay) did(player, deed, 500);
    grant(player, [shard(SPARE, 500)]);
    for (let made = 0; made < 12; made++) addSoul(player, 101);
    addHero(player, FOR_A_SEAL);
    // Many equal copies at their highest level, so that requests which use heroes up, such as a
    // star up, do not run short.
    for (let made = 0; made < 24; made++) {
      const hero = addHero(player, SPARE);
      hero.level = levelCap(hero);
    }
  });
  // Comes after the turn above and not inside it, since `buy` is given the game itself.
  for (const { id } of charges.rows) buy(server.game, line.code, id);
  return new Attacker(server, line);
}

/**
 * An exchange does not count: who gains a hero and loses gold has something in both lists.
 */
const isFreeGain = ({ gained, lost }: Outcome) => gained.length > 0 && lost.length === 0;

/** Sends each field spoiled while the others are sound, and then the sound request twice. */
async function attack(me: Attacker, type: RequestClass, victim: string, theirs: Fields): Promise<void> {
  // 'TowerSweepRequest' becomes 'TowerSweep', the form that the patterns in `expected.ts` are
  // written for.
  const name = type.name.replace(/Request$/, '');
  // What must hold for any request, spoiled or sound, is checked here: no error, and no document
  // written when it is refused.
  const send = async (what: string, fields: Record<string, unknown>) => {
    const outcome = await me.send(type, fields);
    const { code, changed, errors } = outcome;
    if (!CLOSED.includes(code)) reached.add(type);
    for (const error of errors) faults.add(`${what} throws ${error.slice(0, 400)}`);
    // A request that counts wrong codes has to write when it refuses, hence the exception.
    if (code !== Result.Success && changed.length > 0 && !COUNTS_REFUSALS.includes(type))
      faults.add(`${what} is refused and changes ${changed}`);
    return outcome;
  };
  const step = STATES.get(type);
  // Undefined both when the request needs no preparation and when the preparation is refused;
  // spread below, it then adds nothing.
  const arranged = step && me.arrange(step);
  const { known, codes, foreign } = me.look((player) => {
    // An artifact has the same code for all who own it.
    const isOwn = (code: unknown) => artifactsOf(player).owned.some((artifact) => artifact.code === code);
    // Codes that the player owns too are dropped, or a rightful success would be reported as a
    // fault.
    const others = Object.entries(theirs).filter(([, code]) => !isOwn(code));
    const foreign = { ...Object.fromEntries(others), oneself: player.code };
    return { ...soundFields(type, player, victim), foreign };
  });
  // Arranged values come last and so win over the known ones. `guess` fills the fields that
  // remain.
  const { fields, isSound } = me.guess(type, { ...known, ...arranged }, codes);
  // With sound fields it is news until the request is once granted, and again each time for those
  // in `LAST`. Without them it is news until some answer gets past the check for being open.
  const isNews = isSound ? !granted.has(type) || LAST.includes(type) : !reached.has(type);
  // One plain send remains for what is no news: its checks still apply, and a success supplies ids
  // for later guesses.
  if (!isNews) return void (await send(name, fields));
  if (isSound) granted.add(type);

  for (const spoiled of spoil(fieldsOf(type), fields, foreign)) {
    const what = `${name}.${spoiled.path} ${spoiled.how}`;
    // Rehearsed because success is allowed here but must leave nothing behind. An error thrown in
    // it waits in the shared list and is reported with the next send.
    if (HARMLESS.some((harmless) => harmless.test(what))) me.rehearse(type, spoiled.fields);
    else {
      const { code, changed } = await send(what, spoiled.fields);
      // A spoiled value may be answered as long as nothing is written. With another's code even
      // the answer is a fault, unless `OPEN_TO_ALL` lists it; `oneself` is not a key of `theirs`
      // and so is exempt.
      if (code === Result.Success && changed.length > 0)
        faults.add(`${what} is granted and changes ${changed.slice(0, 3)}`);
      else if (code === Result.Success && spoiled.how in theirs && !OPEN_TO_ALL.some((open) => open.test(what)))
        faults.add(`${what} is answered`);
    }
  }

  // A prepared deed is due exactly once: the first send must succeed even after all the spoiled
  // ones, and the second may bring no gain.
  if (step && isSound && !FREE_AGAIN.includes(type)) {
    const [first, second] = [await send(name, fields), await send(name, fields)];
    if (first.code !== Result.Success) faults.add(`${name} is refused when it is due`);
    if (second.gained.length > 0) faults.add(`${name} gives twice`);
    return;
  }
  const free = FREE_AGAIN.includes(type) ? MOST_FREE_TRIES : 1;
  // The first send is not judged, and a second always follows. With a limit of 1, a free gain on
  // the second send is a fault; with 40, it takes free gains on sends 2 to 41. A send that costs
  // something or gives nothing ends the loop.
  for (let gifts = 0; isFreeGain(await send(name, fields)) || gifts === 0; gifts++)
    if (gifts === free) return void faults.add(`${name} gives again and again`);
}

/** Gives the owner one thing of each kind, whose codes the attack may use. Afterwards all must still serve the owner. */
async function amidBelongings(owner: Attacker, stranger: string, attacks: (theirs: Fields) => Promise<void>) {
  const kinds = Object.entries(BELONGINGS);
  // All belongings are made in one turn. Were one refused, none would be kept and there would be
  // no codes to use.
  const theirs = owner.arrange((player) =>
    Object.fromEntries(kinds.map(([kind, { make }]) => [kind, make(player, stranger)])),
  )!;
  await attacks(theirs);
  for (const [kind, { use }] of kinds) {
    // Rehearsed, so that the proof does not itself use up the belonging.
    const code = owner.rehearse(...owner.look((player) => use(`${theirs[kind]}`, player)));
    // No time has passed for a battle to end.
    if (code !== Result.Success && code !== Result.BattleIsNotFinished)
      faults.add(`${kind} is refused to its owner with ${code}`);
  }
}

test('no rule throws, gives or changes anything for a hostile value, or pays twice for one deed', async () => {
  const victim = await TestPlayer.join(server, 'rich.victim');
  // A member of a guild, a leader, and one with room to grow.
  const attackers = [await attacker('rich'), await attacker('all'), await attacker('middle')];
  // Prepared like the others but not among `attackers`, so it sends nothing itself while its
  // belongings are tried.
  const owner = await attacker('all.owner');
  const stranger = await TestPlayer.join(server, 'middle.stranger');
  // Starts after the players are prepared, so that errors from the preparation are not laid to the
  // first request.
  watchServer();
  // `messages` also exports what the server sends; asking for a rule leaves the requests that it
  // answers.
  const requests = (Object.values(messages) as RequestClass[]).filter(ruleFor);
  // What only tells is asked again each time: its ids are those that the others are tried with.
  const isDue = (type: RequestClass) =>
    !LAST.includes(type) && (!granted.has(type) || /(UI|Info|Main|List)Request/.test(type.name));
  // The pause comes before the round. The rounds after 0 and 9 hours include all three players,
  // the four after a whole day just the first two.
  for (const pause of PAUSES) {
    // The answer comes behind all that was still on its way, so the lists emptied next stay free
    // of older replies.
    for (const { line } of attackers) await line.ask(messages.HeartbeatRequest);
    for (const { line } of attackers) line.heard.length = 0;
    server.pass(pause);
    for (const { line } of attackers) await line.next(messages.HeartbeatResponse);
    await amidBelongings(owner, stranger.code, async (theirs) => {
      // The last of them stands below the contests.
      for (const me of pause < DAY ? attackers : attackers.slice(0, -1))
        for (const type of requests) if (isDue(type)) await attack(me, type, victim.code, theirs);
    });
  }
  // Each player goes through the whole of `LAST` before the next begins, which keeps the order
  // that the list depends on.
  await amidBelongings(owner, stranger.code, async (theirs) => {
    for (const me of attackers) for (const type of LAST) await attack(me, type, victim.code, theirs);
  });
  for (const line of [victim, stranger, ...[owner, ...attackers].map((me) => me.line)]) line.leave();

  // Lists are compared, not counts, so that a failure prints the faults and the names.
  expect([...faults]).toEqual([]);
  expect(requests.filter((type) => !reached.has(type)).map(({ name }) => name)).toEqual([]);
  // Those in `UNGRANTED` are excused from being granted, but not from being reached.
  expect(requests.filter((type) => !granted.has(type) && !UNGRANTED.includes(type)).map(({ name }) => name)).toEqual(
    [],
  );
}, 300_000);
