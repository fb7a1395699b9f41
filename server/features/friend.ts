/*
 * Blocks players and takes friendship requests, both kept in a 'friends' document per player. Each
 * request passes checkOther first. A block is written to the sender's own document, an application
 * to that of the player asked.
 */
import { parameters } from '../../content/tables/parameters';
import { Result } from '../../protocol/enums/result';
import { FriendApplicantRequest, FriendBlackRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import type { Player } from '../game/player';
import { refuse } from '../game/refusal';
import type { Turn } from '../game/turn';
import { rivalOf } from '../rules/rivals';

/** Whom a player blocked, and who asks for the player's friendship. */
const friendsOf = (player: Player) =>
  player.doc('friends', (): { black: string[]; applicants: string[] } => ({ black: [], applicants: [] }));

function checkOther(turn: Turn, player: Player, code: string): void {
  if (code === player.code) refuse(Result.FriendCantAddSelf);
  if (!rivalOf(turn, code) && !turn.player(code).exists) refuse(Result.PlayerNotExist);
}

answer(FriendBlackRequest, ({ req: { playerCode }, player, turn }) => {
  checkOther(turn, player, playerCode);
  const { black } = friendsOf(player);
  if (!black.includes(playerCode)) black.push(playerCode);
});

answer(FriendApplicantRequest, ({ req: { playerCode }, player, turn }) => {
  checkOther(turn, player, playerCode);
  if (friendsOf(player).black.includes(playerCode)) refuse(Result.FriendCantAddBlack);
  // A rival passes checkOther without needing a player record, so the request ends here as a
  // success and nothing is stored.
  if (rivalOf(turn, playerCode)) return;
  const { applicants, black } = friendsOf(turn.player(playerCode));
  if (applicants.length >= parameters.friendsMaximum) refuse(Result.FriendIsFullOppo);
  // One who is blocked or has asked before gets the same reply as a success, though a full list
  // refuses both earlier.
  if (!black.includes(player.code) && !applicants.includes(player.code)) applicants.push(player.code);
});
