/*
 * Runs a turntable of eight slots for each type of hunt. A player's slots are rolled when first
 * needed and kept until a refresh; spins pay a cost, draw from the slots not yet won and grant
 * luck, and luck opens boxes along a bar. Slots, the next free refresh and the claimed boxes are
 * stored for each player and hunt, while the log of wins lies on the turn and is shared. Spinning
 * and refreshing both change this state first and then send the whole record back.
 */
import { type HuntPrize, type HuntRow, huntPrizes, hunts, luckBoxes } from '../../../content/tables/activity/hunt';
import { type ItemValue, times } from '../../../content/tables/values';
import type { Draft } from '../../../protocol/codec';
import { ActType } from '../../../protocol/enums/activity';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  ActTurnTableDrawBoxRequest,
  ActTurnTableHandleRequest,
  ActTurnTableInfoRequest,
  ActTurnTableRefreshRequest,
  type TurnTableRecord,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import type { Player } from '../../game/player';
import { Random } from '../../game/random';
import { refuse } from '../../game/refusal';
import { daily } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { activity } from '../../rules/activity/activity';
import { deal, drawBatch } from '../../rules/activity/draws';
import { owned, pay, reward } from '../../rules/goods/goods';
import { vipLevel } from '../../rules/player/levels';
import { RIVALS, rival } from '../../rules/player/rivals';

/**
 * A prize as it lies on one player's table. Only rare slots are ever marked as won; common ones
 * can be won again.
 */
interface Slot extends HuntPrize {
  isRare: boolean;
  isWon: boolean;
}

interface Win {
  name: string;
  goods: ItemValue;
}

const SLOTS = 8;
/** The top and the bottom of the turntable. */
const RARE_PLACES = [0, 4];
/**
 * The newest lines are kept and older ones fall off the end.
 */
const LOG_LINES = 20;
/** A log that real players have not yet filled so far is filled up with invented ones. */
const FEWEST_LINES = 4;

const treasureHunt = activity(ActType.TYPE_寻宝);

const huntOf = (type: number) => hunts.rows.find((row) => row.type === type) ?? refuse(Result.ParamError);
const boxesOf = ({ type }: HuntRow) => luckBoxes.rows.filter((row) => row.type === type);
/**
 * Luck is an ordinary good that the player owns: the first entry of the hunt's getValue names it.
 */
const luckOf = (player: Player, { getValue: [luck] }: HuntRow) => owned(player, luck.type, luck.id);
/**
 * With freeAt at 0 a player's first refresh is free, and the empty slots mean that nothing has
 * been rolled yet.
 */
const stateOf = (player: Player, { type }: HuntRow) =>
  player.doc(`hunt/${type}`, () => ({ slots: [] as Slot[], freeAt: 0, claimed: [] as number[] }));
const logOf = (turn: Turn, { type }: HuntRow) => turn.doc(`huntLog/${type}`, () => ({ wins: [] as Win[] }));

/**
 * Deals for two rare places and six common ones, then lays them out by place, so that the rare
 * ones come at places 0 and 4. Each list is used up by pop, so the prize tables must be large
 * enough to fill their share.
 */
function roll({ random }: Turn, { type }: HuntRow): Slot[] {
  const rare = deal(random, huntPrizes[type]!.rare, RARE_PLACES.length);
  const common = deal(random, huntPrizes[type]!.common, SLOTS - rare.length);
  return Array.from({ length: SLOTS }, (_, place) => {
    const isRare = RARE_PLACES.includes(place);
    // The spread makes a new object, so that marking a slot as won never writes to the prize
    // table.
    return { ...(isRare ? rare : common).pop()!, isRare, isWon: false };
  });
}

function slotsOf(player: Player, hunt: HuntRow): Slot[] {
  const state = stateOf(player, hunt);
  // Rolled once and stored; without that, each look at the table would show other prizes than the
  // spin draws from.
  if (state.slots.length === 0) state.slots = roll(player.turn, hunt);
  return state.slots;
}

function winsOf(turn: Turn, hunt: HuntRow): Win[] {
  const { wins } = logOf(turn, hunt);
  // Seeded with the hunt and the number of the day, so that the invented lines do not change at
  // every request. They are made anew each time and never stored.
  const random = new Random('hunt', hunt.type, turn.period(daily).number);
  // One real win brings three invented ones; with four or more there are none.
  const invented = Array.from({ length: Math.max(0, FEWEST_LINES - wins.length) }, () => ({
    name: rival(turn, random.below(RIVALS)).nickname,
    goods: random.weighted(huntPrizes[hunt.type]!.rare),
  }));
  return [...wins, ...invented];
}

function record(player: Player, hunt: HuntRow): Draft<TurnTableRecord> {
  const { freeAt, claimed } = stateOf(player, hunt);
  const wait = Math.max(0, freeAt - player.turn.now);
  // Times are in milliseconds, and places are sent from 1 although they are kept from 0.
  return {
    type: hunt.type,
    randominfo: slotsOf(player, hunt).map((slot, at) => ({ sequence: at + 1, cur: reward(slot), hadget: slot.isWon })),
    freerefresh: wait === 0,
    lastfreerefresh: wait,
    getboxid: claimed,
    awardsinfo: winsOf(player.turn, hunt).map(({ name, goods }) => ({ name, item: reward(goods) })),
  };
}

/**
 * Only the two numbers of draws that the hunt names are allowed, each with its own VIP level and
 * cost. Any other number is refused, so it never reaches the draw or the grant.
 */
function termsOf(hunt: HuntRow, draws: number) {
  if (draws === hunt.frequency1) return { vip: hunt.VIPcondition1, cost: hunt.oneCostValue };
  if (draws === hunt.frequency2) return { vip: hunt.VIPcondition2, cost: hunt.tenCostValue };
  return refuse(Result.ParamError);
}

treasureHunt.answer(ActTurnTableInfoRequest, ({ player }) => ({
  turntableinfo: hunts.rows.map((hunt) => record(player, hunt)),
}));

treasureHunt.answer(ActTurnTableHandleRequest, ({ req: { type, num }, player, turn, grant }) => {
  const hunt = huntOf(type);
  const { vip, cost } = termsOf(hunt, num);
  if (vipLevel(player.purse) < vip) refuse(Result.NoViplv);
  // All refusals above come before the payment, so a spin turned down for its number or for VIP
  // costs nothing.
  pay(player, [cost]);

  const slots = slotsOf(player, hunt);
  const left = slots.filter(({ isWon }) => !isWon);
  // The rarest first: the spin lands on it, and the log tells of it.
  const won = drawBatch(turn.random, left, num, ({ isRare }) => isRare).sort((a, b) => a.weight - b.weight);
  // The drawn slots must be the very objects in the player's state: marking them here is what
  // takes won rare slots out of later spins, and indexOf below finds them by identity.
  for (const slot of won) slot.isWon = slot.isRare;
  // Strips weight and flags, leaving only what is granted and logged.
  const prizes = won.map(({ type, id, count }) => ({ type, id, count }));
  const log = logOf(turn, hunt);
  // One spin adds one line however many draws it has: the win with the lowest weight.
  log.wins = [{ name: player.profile.nickname, goods: prizes[0]! }, ...log.wins].slice(0, LOG_LINES);

  // Luck grows with the draws: ten draws give ten times the hunt's getValue.
  grant(times(hunt.getValue, num));
  return {
    display: grant(prizes),
    rollpoint: won.map((slot) => slots.indexOf(slot) + 1),
    turntableinfo: record(player, hunt),
  };
});

treasureHunt.answer(ActTurnTableRefreshRequest, ({ req, player, turn }) => {
  const hunt = huntOf(req.type);
  const state = stateOf(player, hunt);
  // A paid refresh leaves the waiting time as it was; only a free one starts it again. The table
  // gives seconds, so 3600 becomes 3,600,000 milliseconds.
  if (turn.now < state.freeAt) pay(player, [hunt.refreshCostValue]);
  else state.freeAt = turn.now + hunt.refreshfree * 1000;
  // A new roll also clears the marks, so rare slots can be won again.
  state.slots = roll(turn, hunt);
  return { tti: record(player, hunt) };
});

treasureHunt.answer(ActTurnTableDrawBoxRequest, ({ req: { type, boxid }, player, grant }) => {
  const hunt = huntOf(type);
  const state = stateOf(player, hunt);
  const boxes = boxesOf(hunt);
  const box = boxes.find(({ id }) => id === boxid) ?? refuse(Result.ParamError);
  if (state.claimed.includes(boxid)) refuse(Result.ActHadGet);
  // Claiming a box does not spend luck; it is only compared with the box's condition.
  if (luckOf(player, hunt) < box.condition) refuse(Result.ActCannotGet);
  state.claimed.push(boxid);
  // The bar begins anew when all are taken, in whatever order, so that none is lost.
  if (state.claimed.length === boxes.length) {
    // Only the last box's condition is taken away, so the surplus carries over: with a bar that
    // ends at 1,000, luck of 1,040 leaves 40. The last box in the table must therefore be the one
    // with the highest condition.
    pay(player, [{ ...hunt.getValue[0], count: boxes.at(-1)!.condition }]);
    state.claimed = [];
  }
  return { type, getboxid: state.claimed, display: grant([box.itemValue]) };
});

treasureHunt.redPoint(RedPointId.活动_夺宝宝箱奖励, (player) =>
  hunts.rows.some((hunt) => {
    const luck = luckOf(player, hunt);
    // Applies the same two tests as the claim, luck and not yet taken, so the red point stands for
    // a box that can be opened.
    return boxesOf(hunt).some(({ id, condition }) => luck >= condition && !stateOf(player, hunt).claimed.includes(id));
  }),
);

// They hold heaps of every currency, which is no use to a bar that ends at 1,000.
prepare(({ purse }, by) => {
  for (const { getValue } of hunts.rows) purse[getValue[0].type] = by({ new: 0, rich: 350 });
});
