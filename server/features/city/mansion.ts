/*
 * Recruits heroes from weighted pools and converts a hero into another of its camp and rank.
 * Recruiting pays, draws one prize and grants it within a single request. A conversion takes two:
 * the first pays and stores a target, the second applies or drops it. The stored pair of hero and
 * target is the state between them, and while it waits no other conversion can start.
 */
import { conversions, recruitment, recruitPools, superPools } from '../../../content/tables/city/mansion';
import { formId, heroLines, lineOfForm } from '../../../content/tables/hero/heroLines';
import type { ItemValue } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { CampType } from '../../../protocol/enums/hero';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  OfficeHeroChangeConfirmRequest,
  OfficeHeroChangeRequest,
  OfficeSummonRequest,
  OfficeSuperConscriptRequest,
  OfficeUIRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import type { Hero } from '../../game/state';
import { armyOf } from '../../rules/battle/army';
import { linesBeside, turnInto } from '../../rules/battle/formats';
import { conversionOf } from '../../rules/goods/conversion';
import { lacking } from '../../rules/goods/goods';
import { heroRecord, heroRoom } from '../../rules/hero/heroes';
import { checkOpen, isOpen } from '../../rules/player/functions';
import { vipLevel } from '../../rules/player/levels';

const MANSION = FuncModule.TYPE_主公府;
/** By the type of the request. */
const POOLS: Readonly<Record<number, number>> = { 2: 1, 3: 2, 4: 3, 5: 5 };

/**
 * Refuses on a full bag even if the draw would have given shards. The weight is left out of the
 * result, which is a plain item value.
 */
function drawOne(player: Player, prizes: readonly (ItemValue & { weight: number })[]): ItemValue {
  // Before the draw, or a full bag would turn the heroes away for free until shards come.
  if (heroRoom(player) === 0) refuse(Result.HeroCountUpper);
  const { type, id, count } = player.turn.random.weighted(prizes);
  return { type, id, count };
}

answer(OfficeSummonRequest, ({ req, player, pay, grant }) => {
  checkOpen(player, MANSION);
  // A type without an entry, such as -1, is refused as sealed before anything is paid.
  const pool = POOLS[req.type] ?? refuse(Result.OfficeCampSealed);
  pay([recruitment.costValue]);
  const prizes = recruitPools.rows.flatMap(({ type, itemValue }) => (type === pool ? itemValue : []));
  // The drawn prize goes first and the fixed extras follow. The draw happens after the payment, so
  // a full bag refused in drawOne relies on the refusal undoing the payment.
  return { rewards: grant([drawOne(player, prizes), ...recruitment.getValue]) };
});

answer(OfficeSuperConscriptRequest, ({ req, player, pay, grant }) => {
  checkOpen(player, MANSION);
  const { viplimit, costValue, itemValue } = superPools.find(req.refId) ?? refuse(Result.ParamError);
  if (vipLevel(player.purse) < viplimit) refuse(Result.NoViplv);
  pay([costValue]);
  return { rewards: grant([drawOne(player, itemValue)]) };
});

/**
 * Undefined when no conversion is listed for the star, which mayConvert uses to rule the hero out.
 */
const priceOf = ({ star }: Hero) => conversions.find(({ subtype }) => subtype === star)?.costValue;

/** Gods and devils stay who they are, and so does a hero that the player has locked. */
const mayConvert = (hero: Hero) =>
  !hero.lock && priceOf(hero) !== undefined && lineOfForm(hero.dataId).camp <= CampType.TYPE_YI;

/** The other heroes of its camp and rank, each in the form that has its star; nobody becomes who fights beside them. */
function peersOf(player: Player, hero: Hero): number[] {
  const own = lineOfForm(hero.dataId);
  // Its own line is barred too, or a player could pay to get the same hero back.
  const barred = [own.id, ...linesBeside(player, hero)];
  return heroLines
    .filter((line) => !barred.includes(line.id) && line.camp === own.camp && line.rank === own.rank)
    .map((line) => formId(line, hero.star));
}

answer(OfficeUIRequest, ({ player }) => {
  checkOpen(player, MANSION);
  const army = armyOf(player);
  const { waiting } = conversionOf(player);
  return {
    heros: player.roster.heroes.filter(mayConvert).map((hero) => heroRecord(hero, army)),
    target: waiting?.target ?? 0,
    change: waiting && heroRecord(player.hero(waiting.hero), army),
  };
});

answer(OfficeHeroChangeRequest, ({ req, player, turn, pay }) => {
  checkOpen(player, MANSION);
  const conversion = conversionOf(player);
  if (conversion.waiting) refuse(Result.OfficeChangeWaiting);
  const hero = player.hero(req.hero);
  if (!mayConvert(hero)) refuse(Result.OfficeHeroCantChange);
  const peers = peersOf(player, hero);
  // Checked before paying: with all peers beside the hero there is nothing to pick from.
  if (peers.length === 0) refuse(Result.FormatSameHero);
  pay([priceOf(hero)!]);
  const target = turn.random.pick(peers);
  // The target is fixed here and merely repeated by the panel, so asking again can't bring another
  // draw. The hero is kept by its code and looked up again on confirmation.
  conversion.waiting = { hero: hero.code, target };
  return { target };
});

answer(OfficeHeroChangeConfirmRequest, ({ req, player }) => {
  checkOpen(player, MANSION);
  const conversion = conversionOf(player);
  const { hero: code, target } = conversion.waiting ?? refuse(Result.OfficeNoChange);
  // Cleared for both answers, so a cancel ends the conversion with its price spent. If turnInto
  // refuses because of the formation, the conversion is waiting again afterwards, which relies on
  // the refusal undoing this line.
  conversion.waiting = null;
  if (!req.confirm) return {};
  const hero = player.hero(code);
  turnInto(player, hero, target);
  return { change: heroRecord(hero, armyOf(player)) };
});

// Lit when the cost of one ordinary recruitment is at hand; the super pools and conversions play
// no part.
redPoint(RedPointId.主城_主公府, (player) => isOpen(player, MANSION) && !lacking(player, [recruitment.costValue]));
