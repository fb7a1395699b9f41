/** What invented players do of their own accord, so that a player alone on a server has company. */
import { FRIEND_GIFT } from '../../../content/tables/social/friends';
import { prepare } from '../../accounts/prepared';
import { Deed, onDeed } from '../../game/deeds';
import type { Player } from '../../game/player';
import { Random } from '../../game/random';
import { every } from '../../game/time/jobs';
import { daily, MINUTE } from '../../game/time/periods';
import { onlineTime } from '../../rules/campaign/onlineTime';
import { rivalOf } from '../../rules/player/rivals';
import { befriend, contactsOf, enter, lackOfRoom } from '../../rules/social/friends';
import { peersOf } from '../../rules/social/strangers';

/** One applies each day to a player who has stayed so long, unless so many are waiting already. */
const STAY = 10 * MINUTE;
const WAITING = 3;

const todayOf = (player: Player) => player.doc('company', () => ({ givers: [] as string[], applied: false }), daily);

const whimOf = ({ code, turn }: Player) => new Random('company', code, turn.period(daily).number);

/** Together they give as often as the player may: a hundred of them bring no more than ten. */
function sendGifts(player: Player): void {
  const { friends, gifts } = contactsOf(player);
  const { givers } = todayOf(player);
  const left = FRIEND_GIFT.uplimit - givers.length;
  if (left <= 0) return;
  const willing = friends.filter(
    (code) => !givers.includes(code) && !gifts.includes(code) && rivalOf(player.turn, code),
  );
  const chosen = whimOf(player).shuffled(willing).slice(0, left);
  givers.push(...chosen);
  gifts.push(...chosen);
}

function sendApplication(player: Player): void {
  const { applicants } = contactsOf(player);
  const today = todayOf(player);
  if (today.applied || applicants.length >= WAITING || onlineTime(player) < STAY) return;
  today.applied = true;
  const [code] = whimOf(player).shuffled(peersOf(player).filter((peer) => !applicants.includes(peer)));
  if (code && !lackOfRoom(player, code)) enter(applicants, code);
}

onDeed(Deed.enter, sendGifts);

every(MINUTE, (turn) => {
  for (const code of turn.online) {
    sendGifts(turn.player(code));
    sendApplication(turn.player(code));
  }
});

prepare((player, by) => {
  const { friends, applicants, black } = by({
    new: { friends: 0, applicants: 0, black: 0 },
    middle: { friends: 4, applicants: 2, black: 0 },
    rich: { friends: 14, applicants: 3, black: 2 },
  });
  if (friends === 0) return;
  const peers = new Random('company').shuffled(peersOf(player));
  for (const code of peers.splice(0, friends)) befriend(player, code);
  Object.assign(contactsOf(player), { applicants: peers.splice(0, applicants), black: peers.splice(0, black) });
});
