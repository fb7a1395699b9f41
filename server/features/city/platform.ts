/*
 * Serves the platform on which a player seats heroes in slots, under a level that first comes from
 * a group of elders and after a breakthrough from a level of its own. Each handler fetches the
 * player's platform through opened, which checks the function gate, then refuses what the rules
 * forbid, pays where there is a price, and changes the platform in place. The slots array and
 * unlockedIndex are shared state: bought slots raise both, breakthrough slots lengthen the array
 * alone. A red point lights from the same rules without changing anything, and a prepare hook
 * fills the platform of prepared accounts.
 */
import { platformLevels, platformSlots } from '../../../content/tables/city/platform';
import { Item } from '../../../content/tables/goods/itemIds';
import { parameters } from '../../../content/tables/parameters';
import { diamonds, item } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  PlatformUpAddRequest,
  PlatformUpBrokenRequest,
  PlatformUpClearCdRequest,
  PlatformUpLvUpRequest,
  PlatformUpPanelRequest,
  PlatformUpRemoveRequest,
  PlatformUpUnlockRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { DAY } from '../../game/time/periods';
import { armyOf } from '../../rules/battle/army';
import {
  BREAKING_LEVEL,
  ELDERS,
  eldersOf,
  emptySlots,
  isBroken,
  isSeated,
  platformLevel,
  platformOf,
} from '../../rules/city/platform';
import { lacking } from '../../rules/goods/goods';
import { heroRecord } from '../../rules/hero/heroes';
import { checkOpen, isOpen } from '../../rules/player/functions';

/**
 * Relies on the last row being the highest level. A row's name serves as its level number, which
 * is also what a level-up stores.
 */
const TOP_LEVEL = platformLevels.rows.at(-1)!.name;

const stones = (count: number) => item(Item.platformStone, count);
const [CLEARING_STONES = 0, CLEARING_DIAMONDS = 0] = parameters.platformUpLatticeResetCdConsume;
/** By `XtwdCostType`. */
const CLEARING = [stones(CLEARING_STONES), diamonds(CLEARING_DIAMONDS)];

/**
 * The gate comes before the state, so a request for a closed function is refused before anything
 * is read or paid.
 */
function opened(player: Player) {
  checkOpen(player, FuncModule.TYPE_仙台悟道);
  return platformOf(player);
}

/**
 * An index outside the array finds no slot and is refused as locked, since slots not yet unlocked
 * do not exist in the array at all.
 */
const slotAt = (player: Player, index: number) => opened(player).slots[index] ?? refuse(Result.PlatUpBoxLock);

/**
 * The index sent to the client is the position in the array, so slots may be appended but not
 * removed or reordered. A slot without a hero is sent with null.
 */
function gridsOf(player: Player) {
  const army = armyOf(player);
  return platformOf(player).slots.map(({ hero, lockTime }, index) => ({
    index,
    lockTime,
    hero: hero ? heroRecord(player.hero(hero), army) : null,
  }));
}

/** Why there can be no breakthrough now. */
function hindrance(player: Player): number | undefined {
  // The order decides which reason the player is told: a breakthrough already made comes before
  // missing elders, and those before a level below BREAKING_LEVEL. Undefined means that nothing
  // stands in the way.
  if (isBroken(player)) return Result.PlatUpAlreadyBroken;
  if (eldersOf(player).length < ELDERS) return Result.PlatUpCannotBroken;
  return platformLevel(player) < BREAKING_LEVEL ? Result.PlatUpBrokenLvLimit : undefined;
}

answer(PlatformUpPanelRequest, ({ player }) => {
  const { slots, unlockedIndex } = opened(player);
  const army = armyOf(player);
  return {
    broken: isBroken(player),
    level: platformLevel(player),
    maxLv: TOP_LEVEL,
    heros: eldersOf(player).map((elder) => heroRecord(elder, army)),
    grids: gridsOf(player),
    unlockedNum: slots.length,
    unlockedIndex,
  };
});

answer(PlatformUpAddRequest, ({ req: { index, heroCode }, player, turn }) => {
  const slot = slotAt(player, index);
  const hero = player.hero(heroCode);
  if (slot.hero) refuse(Result.PlatUpBoxUsed);
  // A lock that ends exactly now no longer holds, which agrees with the handler that clears locks:
  // it refuses when lockTime is at or before now.
  if (slot.lockTime > turn.now) refuse(Result.PlatUpBoxCd);
  if (isSeated(player, hero)) refuse(Result.PlatUpHeroAlreadyUp);
  // An elder may not also sit in a slot, so a hero is either one of the elders or a seated one.
  if (eldersOf(player).includes(hero)) refuse(Result.PlatUpIsTeacher);
  Object.assign(slot, { hero: heroCode, lockTime: 0 });
  return { grid: gridsOf(player)[index] };
});

answer(PlatformUpRemoveRequest, ({ req: { index }, player, turn }) => {
  const slot = slotAt(player, index);
  if (!slot.hero) refuse(Result.PlatUpBoxNoUse);
  // Emptying a slot starts its lock: it takes no new hero for one DAY unless the player pays to
  // clear it.
  Object.assign(slot, { hero: '', lockTime: turn.now + DAY });
  return { grid: { index, lockTime: slot.lockTime } };
});

answer(PlatformUpClearCdRequest, ({ req: { index, type }, player, turn, pay }) => {
  const slot = slotAt(player, index);
  if (slot.lockTime <= turn.now) refuse(Result.PlatUpNotCd);
  // The type indexes CLEARING, 0 for stones and 1 for diamonds; another value is refused before
  // any payment.
  pay([CLEARING[type] ?? refuse(Result.ParamError)]);
  slot.lockTime = 0;
  return { index };
});

answer(PlatformUpUnlockRequest, ({ player, pay }) => {
  const platform = opened(player);
  // The next slot's price is in the row after the count of slots bought so far: with unlockedIndex
  // 5, row 6 is read. No such row means that all are bought.
  const { stoneNum, jadeNum } = platformSlots.find(platform.unlockedIndex + 1) ?? refuse(Result.PlatUpMaxBox);
  // The price is never split: a player short of even one stone pays the whole diamond price and
  // keeps the stones.
  pay([lacking(player, [stones(stoneNum)]) ? diamonds(jadeNum) : stones(stoneNum)]);
  const unlockedNum = platform.slots.push(...emptySlots(1));
  // The push returned the new length, so the new slot's index is one less. That index can differ
  // from unlockedIndex, because slots from a breakthrough are not counted there.
  return { grids: { index: unlockedNum - 1 }, unlockedNum, unlockedIndex: ++platform.unlockedIndex };
});

answer(PlatformUpBrokenRequest, ({ player }) => {
  const platform = opened(player);
  const refusal = hindrance(player);
  if (refusal) refuse(refusal);
  // Stores the level held at this moment as the platform's own, from which paid level-ups then
  // count on.
  platform.ownLevel = platformLevel(player);
  const unlockedNum = platform.slots.push(...emptySlots(parameters.platformUpBreachLatticeNum));
  return { grid: gridsOf(player), unlockedNum, maxLv: TOP_LEVEL };
});

answer(PlatformUpLvUpRequest, ({ player, pay }) => {
  const platform = opened(player);
  if (!isBroken(player)) refuse(Result.PlatUpNotBroken);
  // Looks up the row one above the stored level; above the top level there is none, and the
  // request ends before payment.
  const next = platformLevels.find(platform.ownLevel + 1) ?? refuse(Result.PlatUpMaxLevel);
  pay(next.itemValue);
  platform.ownLevel = next.name;
  return { grid: gridsOf(player) };
});

/**
 * Wants both halves at once: an empty slot whose lock has run out, and an unseated hero below the
 * platform's level who would gain from it.
 */
function canLiftHero(player: Player): boolean {
  const level = platformLevel(player);
  return (
    platformOf(player).slots.some(({ hero, lockTime }) => !hero && player.turn.reached(lockTime)) &&
    player.roster.heroes.some((hero) => hero.level < level && !isSeated(player, hero))
  );
}

/**
 * Before the breakthrough, rising means that nothing hinders it; afterwards it means that a next
 * level exists and the player can pay for it.
 */
function canRise(player: Player): boolean {
  if (!isBroken(player)) return hindrance(player) === undefined;
  const next = platformLevels.find(platformLevel(player) + 1);
  return next !== undefined && !lacking(player, next.itemValue);
}

redPoint(
  RedPointId.主城_仙台悟道,
  (player) => isOpen(player, FuncModule.TYPE_仙台悟道) && (canLiftHero(player) || canRise(player)),
);

prepare((player, by) => {
  const platform = platformOf(player);
  // The count and the slots pushed next must agree, or the next unlock would read the price of the
  // wrong row.
  platform.unlockedIndex = by({ new: 0, rich: 5, all: 10 });
  platform.slots.push(...emptySlots(platform.unlockedIndex));
  if (by({ new: false, all: true })) for (const elder of eldersOf(player)) elder.level = BREAKING_LEVEL;
});
