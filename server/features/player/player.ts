/*
 * Gives out player cards, names and regions, and tells the client of a new level, experience or
 * title. The telling hangs on changes of the profile document, so code elsewhere that alters these
 * fields need not send anything itself.
 */
import { PLAYER_NAMES } from '../../../content/names/players';
import { parameters } from '../../../content/tables/parameters';
import { cities } from '../../../content/tables/player/regions';
import { diamonds } from '../../../content/tables/values';
import { Result } from '../../../protocol/enums/result';
import {
  PlayerInfoRequest,
  PlayerNameChangeRequest,
  PlayerRandomNameRequest,
  PlayerRegionChangeRequest,
  PlayerTitleNotification,
  UpgrageNotification,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { onChange } from '../../game/changes';
import type { Profile } from '../../game/state';
import { playerCard } from '../../rules/player/cards';
import { isName } from '../../rules/player/names';
import { freeName, isFree, takeName } from '../../rules/player/playerIndex';

const MAX_NAME = 8;

onChange<Profile>('profile', (player, { level, exp, title }, before) => {
  if (before.level !== level || before.exp !== exp) player.tell(UpgrageNotification, { level, exp });
  if (before.title !== title) player.tell(PlayerTitleNotification, { title });
});

answer(PlayerInfoRequest, ({ req, turn }) => ({ playerInfo: turn.reading(() => playerCard(turn, req.playerCode)) }));

answer(PlayerRandomNameRequest, ({ turn }) => ({
  nickname: freeName(turn, turn.random.below(PLAYER_NAMES)),
}));

answer(PlayerNameChangeRequest, ({ req, player, turn, pay, refuse }) => {
  const nickname = req.nickname.trim();
  if (!isName(nickname)) refuse(Result.PlayerNameNotStandard);
  // Spreading counts code points, so a character that takes two units in a string still counts as
  // one of the eight.
  if ([...nickname].length > MAX_NAME) refuse(Result.PlayerNameLengthTooLong);
  const { profile } = player;
  // Confirming the present name is free and skips the check for use by others, but still sets
  // named, so the next different name has to be paid for.
  if (nickname !== profile.nickname) {
    if (!isFree(turn, nickname)) refuse(Result.PlayerNameUsed);
    // Payment comes after the check that the name is free, so a refused name costs nothing.
    if (profile.named) pay([diamonds(parameters.renameCost)]);
    takeName(turn, player.code, nickname);
  }
  Object.assign(profile, { nickname, named: true });
  return { nickname };
});

answer(PlayerRegionChangeRequest, ({ req: { region, city }, player, refuse }) => {
  // An unknown city has no region to match, so it is refused like a city of another region.
  if (cities.find(city)?.regionid !== region) refuse(Result.ParamError);
  Object.assign(player.profile, { region, city });
  return { region, city };
});
