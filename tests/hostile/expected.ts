/** What the attack must be told: the sound values that guessing would not find, and what a rule may let pass. */

import { levelFunds } from '../../content/tables/activity/levelFunds';
import { charges } from '../../content/tables/charges';
import { heroStars } from '../../content/tables/heroStars';
import { strategies } from '../../content/tables/strategies';
import { fieldsOf, type RequestClass } from '../../protocol/codec';
import { RewardType } from '../../protocol/enums/reward';
import { FormatType } from '../../protocol/kinds';
import * as m from '../../protocol/messages';
import type { Player } from '../../server/game/player';
import { starKey } from '../../server/rules/attributes';
import { emptyFormat } from '../../server/rules/heroes';
import { leftOver } from '../../server/rules/stars';
import type { Fields } from './values';

/** A hero of five stars, of whom each attacker has shards and many copies. */
export const SPARE = 2140105;

/** The fields that are known, and the codes to try in the others. */
export function soundFields(type: RequestClass, { roster: { heroes, souls }, formats, code }: Player, other: string) {
  const format = formats[FormatType.NORMAL]!;
  const codesOf = (things: readonly { code: string }[]) => things.map((one) => one.code);
  const shards = { item: { type: RewardType.TYPE_碎片, dataId: SPARE, number: 1 } };
  const banner = { name: `山${code.slice(-3)}`, abbr: '山' };
  const wish = { selectids: [1, 2, 3] };
  const [rising, ...copies] = heroes.filter(({ dataId, star }) => dataId === SPARE && star === 5).reverse();
  const left = (rising && leftOver(copies, heroStars.find(starKey(rising))!.starCost)) ?? [];
  const fund = { type: levelFunds[0]!.type };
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
    [m.PlayerNameChangeRequest, { nickname: `客${code.slice(-3)}` }],
    [m.PlayerGMOrderRequest, { order: 'exitGuide' }],
    [m.HeroStarUpRequest, { code: rising?.code, expend: codesOf(copies.filter((copy) => !left.includes(copy))) }],
    [m.JadeSealUnlockRequest, { herocode: rising?.code }],
    [m.TempleChangeRequest, { targets: codesOf(copies.slice(0, 5)) }],
    [m.ActBarrierFundInfoRequest, fund],
    [m.ActBarrierFundDrawRewardRequest, fund],
    [m.OrderRequest, { goodsid: charges.rows[0]!.id }],
    [m.TestFightRequest, { id: 'self' }],
    [m.UnionCreateRequest, banner],
    [m.UnionInfoRemendRequest, banner],
    [m.ActFlopCardWishSelectRequest, wish],
    [m.ActWeeklyCardWishSelectRequest, wish],
    [m.PlainsArenaFormatRequest, { format: heroes.slice(0, 3).map((hero) => ({ ...emptyFormat(), FU: hero.code })) }],
    [m.WuchaoFormatRequest, { heros: codesOf(heroes.slice(0, 5)) }],
  ]);
  const byName = Object.entries({ format, playerCode: other }).filter(([name]) =>
    fieldsOf(type).some((field) => field.name === name),
  );
  return {
    known: { ...Object.fromEntries(byName), ...byType.get(type) },
    codes: [...codesOf([...heroes.slice(0, 5), ...heroes.slice(-3), ...souls.slice(0, 2)]), other],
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
  /Execute\.battleReq\b|BattleClear\.battletype |^Order\.(channel|system) /,
  /^(ActSevenGoalDrawReward\.type|UnionJoinSet\.join\.condition) /,
  // Each entry counts once.
  /^(QuestionnaireAnswer\.answer|WuchaoEventDrop\.code) (repeated|endless)$/,
  // Everybody has a fort.
  /^UnionWar(FortInfo|DefenceLog)\.code oneself$/,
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
  m.StairwayChanllengeQuickRequest,
  m.SoloRideChanllengeExecuteRequest,
];

/** They take away what others need, and so come at the end, in this order. */
export const LAST: readonly RequestClass[] = [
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
