/** The summon of gods and demons, and the choice of its favourite. */
import { ghostPool } from '../../../../content/tables/activity/cards/ghostPool';
import { parameters } from '../../../../content/tables/parameters';
import { diamonds, times } from '../../../../content/tables/values';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActGhostGachaHeroRequest,
  ActGhostGachaHeroSelectRequest,
  ActGhostGachaInfoRequest,
} from '../../../../protocol/messages';
import { Deed, did } from '../../../game/deeds';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { activity } from '../../../rules/activity/activity';
import { summonFavourite } from '../../../rules/activity/favourite';
import { grant, owned, pay, reward } from '../../../rules/goods/goods';

/**
 * Lets a player choose a favourite hero and summon for tokens, with the favourite certain at a
 * fixed count. The choice and the number of summons made live in one state per player: the select
 * request writes the first, the summon request reads both and raises the second. A choice must
 * come before any summon.
 */
const NONE = 0;
const { idealcondition: certainAt, costValue: token, idealValue, indicia, itemValue } = ghostPool;
/**
 * Joins two lists by index: the number in indicia is what the client sends as an id, and the hero
 * at the same index is what it wins.
 */
const heroes = new Map(idealValue.map((hero, index) => [indicia[index]!, hero]));

const event = activity(ActType.TYPE_神魔卡池);
const stateOf = event.doc('pool', () => ({ selectid: NONE, made: 0 }));
const tokensOf = (player: Player) => owned(player, token.type, token.id);

event.answer(ActGhostGachaInfoRequest, ({ player, run: { start, end } }) => {
  const { selectid, made } = stateOf(player);
  const hhs = [...heroes].map(([signid, hero]) => ({ signid, cur: reward(hero) }));
  return { hhs, selectid, gachanum: made, itemnum: tokensOf(player), start, end };
});

event.answer(ActGhostGachaHeroSelectRequest, ({ player, req: { id } }) => {
  if (!heroes.has(id)) refuse(Result.ParamError);
  const state = stateOf(player);
  // The first choice and a repeat of the same one are free; only a real change costs diamonds. The
  // count of summons is left alone, so progress towards the certain one carries over to the new
  // favourite.
  if (state.selectid !== NONE && state.selectid !== id) pay(player, [diamonds(parameters.actghostHeroCost)]);
  state.selectid = id;
  return {};
});

event.answer(ActGhostGachaHeroRequest, ({ player, req: { id, type: count } }) => {
  const { turn } = player;
  const state = stateOf(player);
  const favourite = heroes.get(state.selectid) ?? refuse(Result.ActNOSelect);
  if (id !== state.selectid || (count !== 1 && count !== 10)) refuse(Result.ParamError);
  pay(player, times([token], count));
  const { random } = turn;
  // The count passed in is the one before this batch. With 33 made and a certain hit at 40, a ten
  // covers 34 to 43 and its seventh is the favourite. Raising the count first would shift that
  // place.
  const prizes = summonFavourite({ made: state.made, count, certainAt, favourite, others: itemValue, random });
  state.made += count;
  did(player, Deed.summonGodsAndDemons, count);
  return { display: grant(player, prizes) };
});

event.redPoint(RedPointId.活动_神魔卡_抽将, (player) => tokensOf(player) >= token.count);
