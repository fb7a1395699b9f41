/*
 * Answers the requests of the mailbox: listing, reading, claiming and removing letters, one at a
 * time or by type. They all see letters through the same filter on expiry, and goods leave a
 * letter through a single function that marks it rewarded. That mark is shared by the claims, the
 * bulk removal and the red point, so it decides what can still be paid. New accounts get their
 * first letters here as well.
 */
import { laterLetters, openingNotice, welcomeLetter } from '../../../content/tables/social/letters';
import { type ItemValue, summed } from '../../../content/tables/values';
import type { Draft } from '../../../protocol/codec';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  MailListRequest,
  MailReadRequest,
  MailReceivedAllRequest,
  MailReceivedRemoveRequest,
  MailReceivedRequest,
  type MailRecord,
  MailRemoveReadedRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { grant, reward } from '../../rules/goods/goods';
import { heroRoom } from '../../rules/hero/heroes';
import { type Letter, LetterType, mailboxOf, sendLetter } from '../../rules/social/letters';

const MARKUP: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '\n': '<br/>' };

/**
 * The signs are replaced in a single pass, so the ampersands that the replacements bring in are
 * not escaped again.
 */
const recordOf = ({ content, goods, ...rest }: Letter): Draft<MailRecord> => ({
  ...rest,
  content: content.replace(/[&<>\n]/g, (sign) => MARKUP[sign]!),
  rewards: goods.map(reward),
});

/**
 * Expired letters are hidden on reading; they stay stored until remove writes the filtered list
 * back.
 */
const lettersOf = (player: Player) =>
  mailboxOf(player).letters.filter(({ expirytime }) => !player.turn.reached(expirytime));

/**
 * Unknown, removed and expired codes all get the same refusal.
 */
const letterOf = (player: Player, code: string) =>
  lettersOf(player).find((letter) => letter.code === code) ?? refuse(Result.MailExpired);

/** Gives what is still attached. */
function take(player: Player, letter: Letter): readonly ItemValue[] {
  // Guards against paying twice: a claimed letter yields an empty list, which lets its removal go
  // through without rewards. The marks are set after the grant, so a letter whose goods are
  // refused for lack of room stays unclaimed.
  if (letter.rewarded) return [];
  grant(player, letter.goods);
  letter.readed = letter.rewarded = true;
  return letter.goods;
}

function remove(player: Player, goes: (letter: Letter) => boolean): void {
  mailboxOf(player).letters = lettersOf(player).filter((letter) => !goes(letter));
}

const heroesIn = ({ goods }: Letter) =>
  goods.reduce((sum, { type, count }) => (type === RewardType.TYPE_HERO ? sum + count : sum), 0);

answer(MailListRequest, ({ player }) => ({ mails: lettersOf(player).map(recordOf) }));

// A letter without goods has nothing to claim, so reading it sets rewarded too. Otherwise it would
// keep the red point lit and escape the bulk removal.
answer(MailReadRequest, ({ req: { code }, player }) => {
  const letter = letterOf(player, code);
  letter.readed = true;
  if (letter.goods.length === 0) letter.rewarded = true;
  return { mail: recordOf(letter) };
});

answer(MailReceivedRequest, ({ req: { code }, player }) => {
  const letter = letterOf(player, code);
  // Must come before the next check, because a notice that has been read is marked rewarded as
  // well.
  if (letter.goods.length === 0) refuse(Result.MailNoRewared);
  if (letter.rewarded) refuse(Result.MailRewared);
  return { rewards: take(player, letter).map(reward), mail: recordOf(letter) };
});

// Whatever is still attached is given before the letter goes. If that is refused, the letter is
// not removed.
answer(MailReceivedRemoveRequest, ({ req: { code }, player }) => {
  const rewards = take(player, letterOf(player, code)).map(reward);
  remove(player, (letter) => letter.code === code);
  return { rewards, code };
});

answer(MailReceivedAllRequest, ({ req: { type }, player }) => {
  const waiting = lettersOf(player).filter((letter) => letter.type === type && !letter.rewarded);
  // Heroes for whom there is no room stay in their letter, and do not hold up the others.
  const goods = waiting.flatMap((letter) => (heroesIn(letter) > heroRoom(player) ? [] : take(player, letter)));
  // waiting holds the letters themselves, so the marks set by take show here. The refusal comes
  // only when letters waited and none could be paid; with nothing waiting the reply is simply
  // empty.
  if (waiting.length > 0 && !waiting.some(({ rewarded }) => rewarded)) refuse(Result.HeroCountUpper);
  return { rewards: summed(goods).map(reward), mails: lettersOf(player).map(recordOf) };
});

// Unclaimed letters stay, even when read, so no goods are lost. The reply lists what remains of
// both types.
answer(MailRemoveReadedRequest, ({ req: { type }, player }) => {
  remove(player, (letter) => letter.type === type && letter.rewarded);
  return { mails: lettersOf(player).map(recordOf) };
});

// What is unread is unclaimed too.
redPoint(RedPointId.主城_邮件按钮, (player) => lettersOf(player).some(({ rewarded }) => !rewarded));

prepare(({ turn, code }, by) => {
  sendLetter(turn, code, { ...openingNotice, type: LetterType.notice });
  for (const letter of [welcomeLetter, ...by({ new: [], middle: laterLetters })]) sendLetter(turn, code, letter);
});
