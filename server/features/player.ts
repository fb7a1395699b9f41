/*
 * Answers requests for a player's card, a random free name, a change of name and a change of
 * region. Names are unique across the server, so they are checked and taken through the player
 * index.
 */
import { PLAYER_NAMES } from '../../content/names/players';
import { parameters } from '../../content/tables/parameters';
import { cities } from '../../content/tables/regions';
import { diamonds } from '../../content/tables/values';
import { Result } from '../../protocol/enums/result';
import {
  PlayerInfoRequest,
  PlayerNameChangeRequest,
  PlayerRandomNameRequest,
  PlayerRegionChangeRequest,
} from '../../protocol/messages';
import { answer } from '../game/answer';
import { playerCard } from '../rules/cards';
import { freeName, isFree, takeName } from '../rules/playerIndex';

const MAX_NAME = 8;

answer(PlayerInfoRequest, ({ req, turn }) => ({ playerInfo: playerCard(turn, req.playerCode) }));

answer(PlayerRandomNameRequest, ({ turn }) => ({
  nickname: freeName(turn, Math.floor(Math.random() * PLAYER_NAMES)),
}));

answer(PlayerNameChangeRequest, ({ req, player, turn, pay, refuse }) => {
  const nickname = req.nickname.trim();
  if (!/^[\p{L}\p{N}]+$/u.test(nickname)) refuse(Result.PlayerNameNotStandard);
  // Spreading counts code points, so a rare character that takes two units in a string still
  // counts as one.
  if ([...nickname].length > MAX_NAME) refuse(Result.PlayerNameLengthTooLong);
  const { profile } = player;
  // Keeping the present name costs nothing and needs no free name, but still marks the player as
  // named.
  if (nickname !== profile.nickname) {
    if (!isFree(turn, nickname)) refuse(Result.PlayerNameUsed);
    // The first naming is free. Payment comes before takeName, so a refused payment leaves the
    // name untaken.
    if (profile.named) pay([diamonds(parameters.renameCost)]);
    takeName(turn, player.code, nickname);
  }
  Object.assign(profile, { nickname, named: true });
  return { nickname };
});

answer(PlayerRegionChangeRequest, ({ req: { region, city }, player, refuse }) => {
  if (cities.find(city)?.regionid !== region) refuse(Result.ParamError);
  Object.assign(player.profile, { region, city });
  return { region, city };
});
