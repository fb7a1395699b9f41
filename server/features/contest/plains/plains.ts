/*
 * Answers the requests of a ladder contest in tiers: a player fights the holders of places on a
 * tier's board, gathers wins, and then fights the tier's guards to move up. Handlers that touch
 * the ladder start from standingOf, which gives the season's record and the tier together. The
 * opponents kept in season.offered link the screens, because a lineup can be viewed or a fight
 * begun only with someone offered who still holds that place. Taken chests are noted in the
 * season, taken tier rewards in the career, and what nobody claimed goes out by mail.
 */
import { plainsChests, plainsTierRewards } from '../../../../content/tables/contest/plains';
import { Item } from '../../../../content/tables/goods/itemIds';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  PlainsArenaBoxRequest,
  PlainsArenaChanllengePromotedRequest,
  PlainsArenaChanllengeRequest,
  PlainsArenaFormatRequest,
  PlainsArenaFormatUIRequest,
  PlainsArenaLevelRewardRequest,
  PlainsArenaMainRequest,
  PlainsArenaPlayerInfoRequest,
  PlainsArenaPromotedInfoRequest,
  PlainsArenaRecordInfoRequest,
  PlainsArenaRecordRequest,
  PlainsArenaRefreshRequest,
} from '../../../../protocol/messages';
import { findReport } from '../../../battle/road/reports';
import { powerOf, type Team } from '../../../battle/team';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { redPoint } from '../../../game/redPoints';
import { refuse } from '../../../game/refusal';
import { weekly } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { artifactsOf } from '../../../rules/artifact/artifacts';
import { type Holder, placeEntry } from '../../../rules/contest/places';
import {
  checkPlains,
  fighterEntry,
  plainsCalendar,
  plainsCareer,
  plainsSeason,
  standingOf,
  type Tier,
  tiers,
} from '../../../rules/contest/plains/plains';
import {
  fightTeams,
  guardsOf,
  plainsFormats,
  savePlainsFormats,
  sideOf,
} from '../../../rules/contest/plains/plainsTeams';
import { fightRecords } from '../../../rules/contest/records';
import { claim } from '../../../rules/goods/claim';
import { goodsOf, owned, pay } from '../../../rules/goods/goods';
import { HERO_SLOTS, heroRecord, heroRecords } from '../../../rules/hero/heroes';
import { mailUnclaimed, sendEarnings } from '../../../rules/social/unclaimed';

const OPPONENTS = 3;
const NO_HERO = -1;
const NAME = '修罗试炼';

/**
 * The ranks in a record are those after the fight, because the handler that adds it first writes
 * the new places into both holders.
 */
const records = fightRecords<{ attacker: Holder; defender: Holder; won: boolean }>('plains');

/**
 * An offer is a snapshot of a code and a rank. It is stale once someone else holds that rank, even
 * if the offered player is still on the board elsewhere.
 */
const stillHolds = (turn: Turn, { board }: Tier, { rank, code }: Holder) => board.holderOf(turn, rank) === code;

/** The offered opponents. They are drawn anew on request, and when one of them has moved. */
function opponentsOf(player: Player, anew = false) {
  const { season, tier } = standingOf(player);
  const { turn } = player;
  // One stale opponent replaces the whole offer. The test for an empty list is needed because
  // every() is true for it, and after a fight or a promotion nothing would be drawn.
  if (anew || season.offered.length === 0 || !season.offered.every((one) => stillHolds(turn, tier, one)))
    season.offered = [...tier.board.offer(player, OPPONENTS)];
  return season.offered.map((one) => placeEntry(turn, one));
}

/** The player and the opponent who was offered at this place. */
function pairAt(player: Player, rank: number) {
  const { season, tier } = standingOf(player);
  const { turn, code } = player;
  // The rank comes from the client, so it is looked up among the stored offers and not on the
  // board. A rank that was not offered and one that has changed hands get the same refusal.
  const defender = season.offered.find((one) => one.rank === rank);
  if (!defender || !stillHolds(turn, tier, defender)) refuse(Result.PlainsArenaOppoOut);
  // Both holders are new objects, since the challenge overwrites their ranks after a win and must
  // not alter the stored offer through them.
  return { season, tier, attacker: { code, rank: tier.board.rankOf(turn, code) }, defender: { ...defender } };
}

/** A fight for the cost of a tier. */
function challenge(player: Player, { costValue }: Tier, defenders: readonly Team[]) {
  // The calendar is checked before the cost is taken, so a closed contest costs nothing. Once
  // paid, the cost is due whether the fight is won or lost.
  if (plainsCalendar.now(player.turn).state !== 'open') refuse(Result.PlainsArenaNotOpen);
  pay(player, [costValue]);
  const { won, reports } = fightTeams(player, defenders);
  return { won, reports, reply: { win: won, battleResp: reports.map((playback) => ({ playback })) } };
}

// Opening this screen can change the season, since opponentsOf stores a new offer when the old one
// is empty or stale.
answer(PlainsArenaMainRequest, ({ player, turn }) => {
  const { season, tier } = standingOf(player);
  const { state, end } = plainsCalendar.now(turn);
  return {
    ...plainsCareer(player),
    level: season.level,
    win: season.win,
    box: season.box,
    rank: tier.board.rankOf(turn, player.code),
    open: state === 'open',
    updateTime: end,
    itemNum: owned(player, RewardType.TYPE_ITEM, Item.arenaTicket),
    show: opponentsOf(player),
  };
});

answer(PlainsArenaRefreshRequest, ({ player }) => ({ show: opponentsOf(player, true) }));

answer(PlainsArenaFormatUIRequest, ({ player }) => {
  checkPlains(player);
  return { format: plainsFormats(player), heros: heroRecords(player), niubees: artifactsOf(player).owned };
});

answer(PlainsArenaFormatRequest, ({ req: { format }, player }) => {
  checkPlains(player);
  savePlainsFormats(player, format);
  return { heros: heroRecords(player) };
});

function lineupOf(turn: Turn, code: string, count: number) {
  const { army, formats, teams } = sideOf(turn, code, count);
  const codes = new Set(teams.flatMap(({ heroes }) => heroes.map((hero) => hero.code)));
  // Filtering the army, instead of walking the teams, sends each fielded hero once and leaves out
  // those who stay at home.
  const heroes = army.heroes.filter((hero) => codes.has(hero.code)).map((hero) => heroRecord(hero, army));
  return { formats, heroes, powers: teams.map(powerOf) };
}

answer(PlainsArenaPlayerInfoRequest, ({ req: { rank }, player, turn }) => {
  // The preview passes the same checks as the fight, and tier.pvptype sets the count of defending
  // teams in both.
  const { tier, attacker, defender } = pairAt(player, rank);
  const own = lineupOf(turn, attacker.code, tier.pvptype);
  const other = lineupOf(turn, defender.code, tier.pvptype);
  return {
    fighterA: fighterEntry(turn, attacker),
    formatA: own.formats,
    herosA: own.heroes,
    powerA: own.powers,
    fighterB: fighterEntry(turn, defender),
    formatB: other.formats,
    herosB: other.heroes,
    powerB: other.powers,
  };
});

answer(PlainsArenaChanllengeRequest, ({ req: { rank, skip }, player, turn, grant }) => {
  const { season, tier, attacker, defender } = pairAt(player, rank);
  const { won, reports, reply } = challenge(player, tier, sideOf(turn, defender.code, tier.pvptype).teams);
  if (won) {
    // The board decides both new places. They are copied into the local holders so that the
    // records and the reply below show them; after a defeat both keep their old ranks.
    const { winner, loser } = tier.board.win(player, rank);
    attacker.rank = winner;
    defender.rank = loser;
    season.win++;
  }
  // The fight is filed under both codes, so the defender finds it too. In each copy, won is told
  // from the attacker's side.
  for (const { code } of [attacker, defender]) records.add(turn, code, { attacker, defender, won }, ...reports);
  // The offer is used up by a defeat as well, so nobody can be fought twice from one draw.
  season.offered = [];
  plainsCareer(player).skip = skip;
  // Who has dropped off the board is shown with the place that they lost.
  const shown = defender.rank === rank ? rank : -(defender.rank || rank);
  // The sign of shown tells whether the defender moved. For a defender met at rank 5: still at 5
  // gives 5, moved to 9 gives -9, and a new rank of 0 gives -5.
  return {
    ...reply,
    level: tier.rank,
    rewards: grant([won ? tier.winRewardValue : tier.loseRewardValue]),
    fighterA: fighterEntry(turn, attacker),
    fighterB: fighterEntry(turn, { ...defender, rank: shown }),
  };
});

/**
 * Only chests of the present level count, so the result changes as soon as the season's level
 * does.
 */
function waitingChests(player: Player) {
  const { level, win, box } = plainsSeason(player);
  return plainsChests.rows.filter(({ id, rank, condition }) => rank === level && win >= condition && !box.includes(id));
}

/** They are paid once in a life, but the tier that reaches them is that of the season. */
function waitingTierRewards(player: Player) {
  const { level } = plainsSeason(player);
  const { levelbox } = plainsCareer(player);
  return plainsTierRewards.rows.filter(({ id, condition }) => level >= condition && !levelbox.includes(id));
}

mailUnclaimed({
  name: NAME,
  within: ({ turn }) => turn.period(weekly),
  collect(player) {
    // The list must be made before the ids are pushed, because waitingTierRewards leaves out
    // whatever levelbox already holds. Without the push, the next collection would pay the same
    // rewards again, as the career outlasts the season.
    const rewards = waitingTierRewards(player);
    plainsCareer(player).levelbox.push(...rewards.map(({ id }) => id));
    return goodsOf([...waitingChests(player), ...rewards]);
  },
});

/**
 * The way up follows the promotion field to a tier's id, not the next rank. A tier whose promotion
 * matches no id has nothing above it and is refused.
 */
const above = ({ promotion }: Tier): Tier =>
  tiers.find(({ id }) => id === promotion) ?? refuse(Result.PlainsArenaCantPromoted);

answer(PlainsArenaPromotedInfoRequest, ({ player }) => {
  const { tier } = standingOf(player);
  // Called only for its refusal: without a tier above there is no promotion fight to show.
  above(tier);
  const guards = guardsOf(tier);
  // Gives one number for each slot, with -1 for an empty one, so heroes in slots 0 and 2 become
  // [a, -1, b, -1, ...]. The teams are joined into one flat list, and without the fillers the
  // client could not tell where the next team begins.
  const idsOf = ({ heroes }: Team) =>
    HERO_SLOTS.map((_, place) => heroes.find(({ slot }) => slot === place)?.dataId ?? NO_HERO);
  return { herosB: guards.flatMap(idsOf), powerB: guards.map(powerOf) };
});

answer(PlainsArenaChanllengePromotedRequest, ({ player, grant }) => {
  const { season, tier } = standingOf(player);
  const next = above(tier);
  if (season.win < tier.condition) refuse(Result.PlainsArenaNoPromoted);
  // The cost is that of the tier above, while the guards and the rewards belong to the present
  // one.
  const { won, reply } = challenge(player, next, guardsOf(tier));
  if (won) {
    // The chests must be sent before the season is reset, because waitingChests reads the old
    // level, wins and box. After the reset they could no longer be claimed.
    sendEarnings(player, NAME, goodsOf(waitingChests(player)));
    tier.board.leave(player);
    // The season is changed in place, so the reply below already carries the new level. Wins start
    // again from zero, and the old offers go because they name places on the board just left.
    Object.assign(season, { level: next.rank, win: 0, box: [], offered: [] });
  }
  return { ...reply, level: season.level, rewards: grant([won ? tier.promotionRewardValue : tier.loseRewardValue]) };
});

answer(PlainsArenaRecordRequest, ({ player, turn }) => ({
  records: records.of(player).map(({ number, date, won, attacker, defender }) => ({
    code: `${number}`,
    date,
    win: !won,
    fighterA: fighterEntry(turn, attacker),
    fighterB: fighterEntry(turn, defender),
  })),
}));

answer(PlainsArenaRecordInfoRequest, ({ req: { code }, player, turn }) => {
  // The list sends a record's number as a string, so the number is turned into one again to
  // compare.
  const record = records.of(player).find(({ number }) => `${number}` === code) ?? refuse(Result.PlainsArenaRecordOut);
  // One report that cannot be found refuses the whole request, so the client does not get a
  // playback with a gap.
  return { playback: record.reports.map((report) => findReport(turn, report) ?? refuse(Result.PlainsArenaRecordOut)) };
});

answer(PlainsArenaBoxRequest, ({ req: { box }, player, grant }) => {
  const { season } = standingOf(player);
  const { id, rank, condition, itemValue } = plainsChests.find(box) ?? refuse(Result.ParamError);
  const codes = { taken: Result.PlainsArenaBoxHasGet, early: Result.PlainsArenaBoxCantGet };
  // A chest of another tier is refused as too early even if enough wins are there; those left
  // behind by a promotion went out by mail.
  claim(season.box, id, rank === season.level && season.win >= condition, codes);
  return { rewards: grant(itemValue) };
});

answer(PlainsArenaLevelRewardRequest, ({ req: { level }, player, grant }) => {
  const { season } = standingOf(player);
  const { id, condition, itemValue } = plainsTierRewards.find(level) ?? refuse(Result.ParamError);
  const codes = { taken: Result.PlainsArenaLevelRewardGet, early: Result.PlainsArenaBoxCantGet };
  claim(plainsCareer(player).levelbox, id, season.level >= condition, codes);
  return { level, rewards: grant(itemValue) };
});

redPoint(
  RedPointId.逐鹿中原_中原擂台,
  (player) => waitingChests(player).length > 0 || waitingTierRewards(player).length > 0,
);
