/** What belongs to somebody else, by its code. */

import { charges } from '../../content/tables/goods/charges';
import { money } from '../../content/tables/values';
import type { RequestClass } from '../../protocol/codec';
import { WuchaoEventType } from '../../protocol/enums/raid';
import { RewardType } from '../../protocol/enums/reward';
import { FormatType } from '../../protocol/kinds';
import * as m from '../../protocol/messages';
import type { Player } from '../../server/game/player';
import { artifactsOf } from '../../server/rules/artifact/artifacts';
import { raidOf } from '../../server/rules/contest/raid/raid';
import { fightRecords } from '../../server/rules/contest/records';
import { placeOrder } from '../../server/rules/goods/orders';
import { membersOf } from '../../server/rules/guild/guilds';
import { addApplication } from '../../server/rules/guild/members';
import { guildFor } from '../../server/rules/guild/rights';
import { contactsOf, enter } from '../../server/rules/social/friends';
import { mailboxOf, sendLetter } from '../../server/rules/social/letters';
import { towerOf } from '../../server/rules/trial/towerFloor';
import { play } from './states';
import type { Fields } from './values';

/** Letters and records are numbered for each player; no attacker has come so far. */
const FAR = 500;

/**
 * `make` runs inside a turn and may change the owner directly. `use` just names a request and its
 * fields, which the test then rehearses without keeping the result.
 */
interface Belonging {
  /** Gives the owner one. `stranger` is a player without a guild. */
  make(owner: Player, stranger: string): string;
  /** What the owner can do with it: the proof that the code is a true one, and that the attack has left it so. */
  use(code: string, owner: Player): [RequestClass, Fields];
}

/**
 * The keys travel on as the kind of a spoiled value, and patterns in `expected.ts` such as
 * `foreignMember` match them. Whoever renames a key must rename it there too.
 */
export const BELONGINGS: Readonly<Record<string, Belonging>> = {
  foreignHero: {
    // Nothing is made: the owner must already have a hero, as for the jade and the artifact below.
    make: ({ roster }) => roster.heroes[0]!.code,
    use: (code) => [m.HeroLockRequest, { code }],
  },
  foreignJade: {
    make: ({ roster }) => roster.souls.at(-1)!.code,
    use: (code) => [m.SoulResolveRequest, { code }],
  },
  foreignArtifact: {
    make: (owner) => artifactsOf(owner).owned.at(-1)!.code,
    // The artifact cannot be tried alone, so the format seats one of the owner's heroes along with
    // it.
    use: (code, { roster }) => [
      m.FormatSaveRequest,
      { type: FormatType.NORMAL, format: { FU: roster.heroes[0]!.code, NB1: code } },
    ],
  },
  foreignLetter: {
    make(owner) {
      // Moves the counter ahead before the letter is written: with 3 letters made it goes to 503,
      // and the new code lies beyond those of the other players.
      mailboxOf(owner).made += FAR;
      // One gold goes with it, so that receiving the letter has something to give.
      sendLetter(owner.turn, owner.code, { title: '私信', content: '', goods: [money(RewardType.TYPE_GOLD, 1)] });
      return mailboxOf(owner).letters.at(-1)!.code;
    },
    use: (code) => [m.MailReceivedRequest, { code }],
  },
  foreignOrder: {
    // Marked as paid by hand, with no purchase behind it. `Object.assign` returns the order
    // itself, whose `id` is the code.
    make: (owner) => Object.assign(placeOrder(owner, charges.rows[0]!.id), { end: 'paid' }).id,
    use: (orderid) => [m.GoodsOrderRequest, { orderid }],
  },
  foreignBattle: {
    make(owner) {
      // With 40 floors passed, 41 is the next to challenge. The challenge has to come before the
      // execute, whose reply holds the battle's code.
      towerOf(owner).floor = 40;
      play(owner, m.TowerChanllengeRequest, { floor: 41 });
      return play(owner, m.TowerChanllengeExecuteRequest)!.battleResp!.playback!.battlecode!;
    },
    // No time passes between making and use, so `BattleIsNotFinished` also proves that the code is
    // known.
    use: (battleCode) => [m.TowerChanllengeBattleClearRequest, { battleCode }],
  },
  foreignSeries: {
    make(owner) {
      // One request yields several battles here; the code of the first stands for the series.
      const { battleResp } = play(owner, m.SoloRideChanllengeExecuteRequest, { hero: owner.roster.heroes[0]!.code })!;
      return battleResp![0]!.playback!.battlecode!;
    },
    use: (battleCode) => [m.SoloRideChanllengeBattleClearRequest, { battleCode }],
  },
  foreignRecord: {
    make(owner) {
      const records = fightRecords('plains');
      // Records are really added, 500 of them, where the letters just had their counter moved.
      for (let made = 0; made < FAR; made++) records.add(owner.turn, owner.code, {});
      // The number becomes a string, since codes are sent as text.
      return `${records.of(owner)[0]!.number}`;
    },
    use: (code) => [m.PlainsArenaRecordInfoRequest, { code }],
  },
  foreignFind: {
    make(owner) {
      // The raid gets its heroes first; the chest is then put among its events directly, under a
      // fixed code.
      play(owner, m.WuchaoFormatRequest, { heros: owner.roster.heroes.slice(0, 5).map(({ code }) => code) });
      raidOf(owner).events.push({ type: WuchaoEventType.Chest, level: 1, code: 'theirs' });
      return 'theirs';
    },
    use: (code) => [m.WuchaoEventChestRequest, { code }],
  },
  foreignMember: {
    // The owner is left out, because the request is to expel somebody else. The guild needs a
    // second member, or there is no code to return.
    make: (owner) => membersOf(owner.turn, guildFor(owner)).findLast(({ code }) => code !== owner.code)!.code,
    use: (code) => [m.UnionExpelRequest, { code }],
  },
  foreignApplicant: {
    make(owner, stranger) {
      // The code is the stranger's own; what belongs to the owner is the right to decide on the
      // application.
      addApplication(owner.turn, guildFor(owner), stranger);
      return stranger;
    },
    use: (code) => [m.UnionApplyDealRequest, { code, confirm: true }],
  },
  foreignSuitor: {
    make(owner, stranger) {
      // Entered on the owner's side alone, without a request from the stranger.
      enter(contactsOf(owner).applicants, stranger);
      return stranger;
    },
    use: (playerCode) => [m.FriendApplicantReceiveRequest, { playerCode }],
  },
};
