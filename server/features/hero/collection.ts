/*
 * Lists the entries of the hero book with their status, pays the reward of activated entries, and
 * tells the client when a new one appears. All of it works on the record from collectionOf, which
 * maps an entry's id to its status; an id missing there is shown as not active. A claim turns
 * activated entries into received ones, and the red point is lit as long as one is still
 * activated.
 */
import { heroCollection } from '../../../content/tables/hero/heroCollection';
import { summed } from '../../../content/tables/values';
import { HeroCollectState } from '../../../protocol/enums/hero';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  GetItemNotification,
  HeroCollectionInfoRequest,
  HeroCollectionNotification,
  HeroCollectionReceiveRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { onChange } from '../../game/changes';
import { redPoint } from '../../game/redPoints';
import { type Collection, collectionOf } from '../../rules/hero/collection';

const { TYPE_NO_ACTIVE, TYPE_ACTIVATED, TYPE_RECEIVED } = HeroCollectState;
const ALL = -1;

answer(HeroCollectionInfoRequest, ({ player }) => {
  const collection = collectionOf(player);
  return { heros: heroCollection.rows.map(({ id }) => ({ id, status: collection[id] ?? TYPE_NO_ACTIVE })) };
});

answer(HeroCollectionReceiveRequest, ({ req: { hero_id }, player, grant, refuse }) => {
  const collection = collectionOf(player);
  const asked = hero_id === ALL ? heroCollection.rows : [heroCollection.find(hero_id) ?? refuse(Result.ParamError)];
  const waiting = asked.filter(({ id }) => collection[id] === TYPE_ACTIVATED);
  // A claim for -1 finds no status under that key, so with nothing waiting it ends in
  // TaskCantReward even when all was received before. TaskRewarded is the answer for a single
  // entry.
  if (waiting.length === 0) refuse(collection[hero_id] === TYPE_RECEIVED ? Result.TaskRewarded : Result.TaskCantReward);
  for (const { id } of waiting) collection[id] = TYPE_RECEIVED;
  player.tellAfterReply(GetItemNotification, { items: grant(summed(waiting.map(({ reward }) => reward))) });
  return { hero_id };
});

onChange<Collection>('collection', (player, after, before) => {
  // The heroes that a character is made with are no news.
  if (Object.keys(before).length === 0) return;
  // A line that was there before is skipped, so the step from activated to received is not told.
  for (const [line, status] of Object.entries(after))
    if (!(line in before)) player.tell(HeroCollectionNotification, { hero: { id: Number(line), status } });
});

redPoint(RedPointId.武将_图鉴, (player) => Object.values(collectionOf(player)).includes(TYPE_ACTIVATED));
