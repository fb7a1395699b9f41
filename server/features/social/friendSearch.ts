import { FriendSearchRequest, FriendUpdateRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { contactRecord } from '../../rules/social/friends';
import { inventedStrangers, peersOf, realStrangers } from '../../rules/social/strangers';

const RECOMMENDED = 10;
/** The other places go to invented players, who are sure to answer. */
const REAL_RECOMMENDED = 6;
const FOUND = 20;

/** Real players first, and of them those who are in the game. */
function recommendedTo(player: Player): string[] {
  const { random, online } = player.turn;
  const real = random
    .shuffled(realStrangers(player).map(({ code }) => code))
    .sort((a, b) => Number(online.includes(b)) - Number(online.includes(a)));
  return [...real.slice(0, REAL_RECOMMENDED), ...random.shuffled(peersOf(player))].slice(0, RECOMMENDED);
}

/** The shortest names first, so that a whole name is always found. */
function bearersOf(player: Player, keyword: string): string[] {
  const invented = inventedStrangers(player).map(({ code, nickname }) => ({ code, name: nickname }));
  return [...realStrangers(player), ...invented]
    .filter(({ name }) => name.toLowerCase().includes(keyword.toLowerCase()))
    .sort((a, b) => a.name.length - b.name.length)
    .slice(0, FOUND)
    .map(({ code }) => code);
}

answer(FriendUpdateRequest, ({ player, turn }) => ({
  recommend: recommendedTo(player).map((code) => contactRecord(turn, code)),
}));

answer(FriendSearchRequest, ({ req, player, turn }) => {
  const keyword = req.keyword.trim();
  const found = keyword ? bearersOf(player, keyword) : recommendedTo(player);
  return { players: found.map((code) => contactRecord(turn, code)) };
});
