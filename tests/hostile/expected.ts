/** What the attack must be told: the sound values that guessing would not find, and what a rule may let pass. */

import { levelFunds } from '../../content/tables/activity/recharge/levelFunds';
import { charges } from '../../content/tables/goods/charges';
import { formId, heroLines } from '../../content/tables/hero/heroLines';
import { heroStars } from '../../content/tables/hero/heroStars';
import { strategies } from '../../content/tables/hero/strategies';
import { fieldsOf, type RequestClass } from '../../protocol/codec';
import { RewardType } from '../../protocol/enums/reward';
import { FormatType } from '../../protocol/kinds';
import * as m from '../../protocol/messages';
import type { Player } from '../../server/game/player';
import { starKey } from '../../server/rules/battle/attributes';
import { guildOf, membersOf } from '../../server/rules/guild/guilds';
import { freeIn } from '../../server/rules/hero/consume';
import { emptyFormat } from '../../server/rules/hero/heroes';
import { leftOver } from '../../server/rules/hero/stars';
import { contactsOf } from '../../server/rules/social/friends';
import type { Fields } from './values';

/** A hero of five stars, of whom each attacker has shards and many copies. */
export const SPARE = 2140105;

/** One of a camp whose seal no prepared account has. */
export const FOR_A_SEAL = formId(heroLines.find(({ camp, stars }) => camp === 5 && stars.includes(5))!, 5);

const codesOf = (things: readonly { code: string }[]) => things.map((one) => one.code);

/** A hero whose next star the others can pay for. */
function starUp(player: Player): Fields {
  const free = player.roster.heroes.filter(freeIn(player));
  for (const hero of free) {
    const others = free.filter((one) => one !== hero);
    const left = leftOver(others, heroStars.find(starKey(hero))!.starCost) ?? others;
    const expend = codesOf(others.filter((one) => !left.includes(one)));
    if (hero.star < 10 && expend.length > 1) return { code: hero.code, expend };
  }
  return {};
}

/** The fields that are known, and the codes to try in the others. */
export function soundFields(type: RequestClass, player: Player, other: string) {
  const {
    roster: { heroes, souls },
    formats,
    code,
  } = player;
  const format = formats[FormatType.NORMAL]!;
  const shards = { item: { type: RewardType.TYPE_碎片, dataId: SPARE, number: 1 } };
  const banner = { name: `山${code.slice(-6, -3)}`, abbr: type === m.UnionCreateRequest ? '海' : '山' };
  const wish = { selectids: [1, 2, 3] };
  const copies = heroes.filter(({ dataId, star }) => dataId === SPARE && star === 5);
  const fund = { type: levelFunds[0]!.type };
  const guild = guildOf(player.turn, code);
  const fellow = { code: guild && membersOf(player.turn, guild).findLast((member) => member.code !== code)?.code };
  const byType = new Map<unknown, Fields>([
    [m.AltarChipRequest, shards],
    [m.AltarChipDoRequest, shards],
    [m.ChipCompoundRequest, { dataId: SPARE }],
    [m.ItemUseRequest, { dataId: 2202, param: 6 }],
    [m.EquipSellRequest, { dataId: 11100 }],
    [m.SoulCompoundRequest, { codes: codesOf(souls.slice(-2)) }],
    [m.SoulChangeRequest, { hero: heroes[0]!.code, code: souls[0]?.code }],
    [m.StrategyLearnRequest, { id: strategies.rows[0]!.id }],
    [m.PlayerSignTypeRequest, { type: RewardType.TYPE_头像 }],
    [m.PlayerNameChangeRequest, { nickname: `客${code.slice(-6, -3)}` }],
    [m.PlayerGMOrderRequest, { order: 'exitGuide' }],
    [m.HeroStarUpRequest, type === m.HeroStarUpRequest ? starUp(player) : {}],
    [m.JadeSealUnlockRequest, { camp: 5, herocode: heroes.findLast(({ dataId }) => dataId === FOR_A_SEAL)?.code }],
    [m.TempleChangeRequest, { targets: codesOf(copies.slice(0, 5)) }],
    [m.ActBarrierFundInfoRequest, fund],
    [m.ActBarrierFundDrawRewardRequest, fund],
    [m.OrderRequest, { goodsid: charges.rows[0]!.id }],
    [m.TestFightRequest, { id: 'self' }],
    [m.HeroInfoRequest, { code: heroes[0]!.code, playerCode: code }],
    [m.UnionViceRequest, fellow],
    [m.UnionExpelRequest, fellow],
    [m.UnionAbdicateRequest, fellow],
    [m.UnionCreateRequest, banner],
    [m.UnionInfoRemendRequest, banner],
    [m.ActFlopCardWishSelectRequest, wish],
    [m.ActWeeklyCardWishSelectRequest, wish],
    [m.PlainsArenaFormatRequest, { format: heroes.slice(0, 3).map((hero) => ({ ...emptyFormat(), FU: hero.code })) }],
    [m.WuchaoFormatRequest, { heros: codesOf(heroes.slice(0, 5)) }],
  ]);
  const takesFormat = fieldsOf(type).some(({ name }) => name === 'format');
  return {
    known: { ...(takesFormat && { format }), ...byType.get(type) },
    codes: [
      other,
      ...codesOf([...heroes.slice(0, 5), ...heroes.slice(-3), ...souls.slice(0, 2)]),
      ...contactsOf(player).friends.slice(0, 3),
    ],
  };
}

/** By request, field and kind of value: what is no attack there. The rule must still not throw. */
export const HARMLESS: readonly RegExp[] = [
  // Any words will do.
  /^((ChatSend|QuestionnaireAnswer)\.text|PlayerNameChange\.nickname|GuideSave\.guide|Union\w+\.(name|abbr|notice|slogan)) /,
  // A place stays empty, or is emptied.
  /\.format\.\w+ empty$|^SoulChange\.code empty$/,
  // "As often as can be paid."
  /^(HeroLevelUp|NiuBee(Strong|Talent|Forging))\.times (unknown|huge)$/,
  // The server goes by what it knows itself, and does not read these.
  /Execute\.battleReq\b|BattleClear\.(battletype|stage) |^Order\.(channel|system) /,
  /^(ActSevenGoalDrawReward\.type|UnionJoinSet\.join\.condition) /,
  // Each entry counts once.
  /^(QuestionnaireAnswer\.answer|WuchaoEventDrop\.code) (repeated|endless)$/,
  // They are players like any other, and a record's number reads as a level.
  /^(PlayerInfo|FriendApplicant|FriendBlack)\.playerCode foreign(Member|Applicant|Suitor)$|^TestFight\.id foreignRecord$/,
  // Everybody has a fort.
  /^UnionWar(FortInfo|DefenceLog)\.code oneself$/,
];

/** Where the code of another's belonging is answered, as long as nothing changes. */
export const OPEN_TO_ALL: readonly RegExp[] = [
  // Records name the battles of others, so that everybody can watch them.
  /^BattlePlay\./,
  // A search finds nobody by it, and what is not there needs no taking away.
  /^((Friend|Union)Search|DealOrder|HeroUnloadFormats|Friend(ApplicantRefuse|BlackListRemove|Delete)|UnionApplyDeal)\./,
];

/** Wrong codes are counted, so that nobody can try them all. */
export const COUNTS_REFUSALS: readonly RequestClass[] = [m.ActRedeemCodeDrawRewardRequest];

/** These have free tries, which must come to an end. */
export const FREE_AGAIN: readonly RequestClass[] = [
  m.CoinConversionRequest,
  m.ConquestSweepOnceRequest,
  m.ActSigninDrawRewardRequest,
  m.GuardChanllengeRequest,
  m.KowGroupChanllengeRequest,
  m.WorldBossChanllengeRequest,
  m.DungeonSweepRequest,
  m.TowerSweepRequest,
  m.ChibiSweepRequest,
  m.UnionBossChanllengeExecuteRequest,
  m.UnionBossSweepRequest,
  m.WorldBossChanllengeQuickRequest,
  m.StairwayChanllengeQuickRequest,
  m.SoloRideChanllengeExecuteRequest,
];

/** Never granted here: a replay and a quick joining, which give no goods, and a shop without stock. */
export const UNGRANTED: readonly RequestClass[] = [
  m.BattlePlayRequest,
  m.UnionQuickRequest,
  m.CreditPrimeShopBuyRequest,
];

/** They take away what others need, and so come at the end, in this order. */
export const LAST: readonly RequestClass[] = [
  m.NiuBeeTaskBonusRequest,
  m.FriendDeleteRequest,
  m.FriendBlackRequest,
  m.UnionExpelRequest,
  m.UnionAbdicateRequest,
  m.UnionQuitRequest,
  m.UnionCreateRequest,
  m.UnionDismissRequest,
  m.UnionApplyRequest,
  m.UnionQuickRequest,
];
