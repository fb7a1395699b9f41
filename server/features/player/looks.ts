/*
 * Lists and changes what a player wears, hands out frames and titles whose goals are reached, and
 * takes off a frame that has ended. Listing, wearing and the red points all judge ownership
 * through the same reckoning, so they can't disagree. News of a kind stays until the client lists
 * that kind, which is also what puts out its red point.
 */
import { headFrames, type LookGoal, titles } from '../../../content/tables/player/appearance';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  PlayerAvatarChangeRequest,
  PlayerHeadChangeRequest,
  PlayerHeadFrameChangeRequest,
  PlayerSignTypeRequest,
  PlayerTitleChangeRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { watch } from '../../game/watches';
import { bonus } from '../../rules/battle/army';
import { collectionOf } from '../../rules/hero/collection';
import { vipLevel } from '../../rules/player/levels';
import {
  addLook,
  goesWithSeat,
  isLook,
  keepsLook,
  type LookKind,
  tellProfile,
  wardrobeOf,
  wornFrame,
} from '../../rules/player/looks';
import { towerOf } from '../../rules/trial/towerFloor';
import { seatHeldBy } from '../../rules/trial/warGod';

const { TYPE_头像, TYPE_头像框, TYPE_形象, TYPE_称号 } = RewardType;

/**
 * The wardrobe's entries are filtered by keepsLook, so an entry alone does not make a look owned.
 * The title of a seat is added from the seat itself and needs no entry, so it is owned just as
 * long as the seat is held.
 */
function ownedOf(player: Player, kind: LookKind): number[] {
  const kept = Object.keys(wardrobeOf(player, kind).until)
    .map(Number)
    .filter((id) => keepsLook(player, kind, id));
  const seat = kind === TYPE_称号 && seatHeldBy(player);
  return seat ? [...kept, seat.itemValue.id] : kept;
}

/** What has ended or was lost before the player looked is no news. */
const newOf = (player: Player, kind: LookKind): number[] => {
  const { newfound } = wardrobeOf(player, kind);
  return newfound.length === 0 ? [] : ownedOf(player, kind).filter((id) => newfound.includes(id));
};

answer(PlayerSignTypeRequest, ({ req: { type }, player }) => {
  if (!isLook(type)) return refuse(Result.ParamError);
  // The news has to be read before the next line empties it, or the reply would never hold any.
  const newfound = newOf(player, type);
  wardrobeOf(player, type).newfound = [];
  return { type, sign: ownedOf(player, type).map((dataId) => ({ dataId })), newfound };
});

/**
 * The keys are the names of the profile fields that wear writes; each has the kind to look in and
 * the answer when the id is not owned.
 */
const WORN = {
  head: [TYPE_头像, Result.PlayerHeadNotGet],
  headFrame: [TYPE_头像框, Result.PlayerHeadframeNotGet],
  avatar: [TYPE_形象, Result.PlayerAvatarNotGet],
  title: [TYPE_称号, Result.PlayerTitleNotGet],
} as const;

function wear(player: Player, field: keyof typeof WORN, id: number): number {
  const [kind, notOwned] = WORN[field];
  // The next line writes without a further check, so refuse must end the request here.
  if (!ownedOf(player, kind).includes(id)) refuse(notOwned);
  player.profile[field] = id;
  return id;
}

answer(PlayerHeadChangeRequest, ({ req, player }) => ({ head: wear(player, 'head', req.head) }));
answer(PlayerHeadFrameChangeRequest, ({ req, player }) => ({ headFrame: wear(player, 'headFrame', req.headFrame) }));
answer(PlayerAvatarChangeRequest, ({ req, player }) => ({ avatar: wear(player, 'avatar', req.avatar) }));
answer(PlayerTitleChangeRequest, ({ req, player }) => ({ title: wear(player, 'title', req.title) }));

/**
 * Keyed by the goal's measure, so a new measure in the table's type does not compile until it is
 * given a way to be read.
 */
const REACHED: Record<LookGoal['measure'], (player: Player) => number> = {
  level: (player) => player.profile.level,
  floor: (player) => towerOf(player).floor,
  vip: (player) => vipLevel(player.purse),
  heroes: (player) => Object.keys(collectionOf(player)).length,
};

// The keepsLook test stops a look from being added again on every run, which matters because
// winning a frame again lengthens its term. A level goal with a least of 30 is passed over at 29
// and met at 30. Rows without a goal are not given here.
watch((player) => {
  for (const [kind, { rows }] of [
    [TYPE_头像框, headFrames],
    [TYPE_称号, titles],
  ] as const)
    for (const { id, goal } of rows)
      if (goal && !keepsLook(player, kind, id) && REACHED[goal.measure](player) >= goal.least)
        addLook(player, kind, id);
});

// A frame that has ended is taken off.
watch((player) => {
  // Writing and telling only on a difference keeps the client from getting its profile at every
  // run.
  const frame = wornFrame(player);
  if (frame === player.profile.headFrame) return;
  player.profile.headFrame = frame;
  tellProfile(player);
});

redPoint(RedPointId.主公_头像切页, (player) => newOf(player, TYPE_头像).length > 0);
redPoint(RedPointId.主公_头像框切页, (player) => newOf(player, TYPE_头像框).length > 0);
redPoint(RedPointId.主公_形象切页, (player) => newOf(player, TYPE_形象).length > 0);
redPoint(RedPointId.主公_称号切页, (player) => newOf(player, TYPE_称号).length > 0);

// The title of a seat counts by the seat already.
bonus(({ profile: { title } }) => {
  // A title without a row or without values adds an empty list. The values are looked up once, and
  // the returned function hands out that same list each time.
  const values = goesWithSeat(title) ? [] : (titles.find(title)?.attributeValue ?? []);
  return () => values;
});
