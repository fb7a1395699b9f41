/*
 * Holds one table that ties each ranking type to its opening condition, requests, value field,
 * card picture and badges, with small helpers that read it. Views pick an entry by type or take
 * the open ones from openKinds, then pass the entry back to the helpers for its badges and texts.
 * What differs between rankings is kept as data here, so the helpers branch only on the field and
 * on a missing reward badge.
 */
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { RankType } from '../../../../protocol/enums/social';
import {
  ArenaRankRequest,
  ArenaRankWorshipRequest,
  ConquestProgressRankRequest,
  ConquestProgressRankWorshipRequest,
  PowerRankRequest,
  PowerRankWorshipRequest,
  TowerRankRequest,
  TowerRankWorshipRequest,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { checkFunctionIsOpen } from '../../../core/general/functions';
import { getIsRed } from '../../../core/general/redPoints';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';

/** In the order of their `RankType`. `field` is where an entry has its value; the arena has no milestones. */
export const RANK_KINDS = [
  {
    type: RankType.TYPE_ZHENGZHAN,
    opens: FuncModule.TYPE_野外排行榜,
    rankRequest: ConquestProgressRankRequest,
    worshipRequest: ConquestProgressRankWorshipRequest,
    field: 'mapId',
    card: 'view_assets/paihangbang/img/phb_yw.png',
    worshipBadge: RedPointId.排行榜_膜拜_征战,
    rewardBadge: RedPointId.排行榜_进度宝箱_征战,
  },
  {
    type: RankType.TYPE_XIULIANTA,
    opens: FuncModule.TYPE_镇妖塔排行榜,
    rankRequest: TowerRankRequest,
    worshipRequest: TowerRankWorshipRequest,
    field: 'floor',
    card: 'view_assets/paihangbang/img/phb_zyt.png',
    worshipBadge: RedPointId.排行榜_膜拜_修炼塔,
    rewardBadge: RedPointId.排行榜_进度宝箱_修炼塔,
  },
  {
    type: RankType.TYPE_JINGJICHANG,
    opens: FuncModule.TYPE_论道会排行榜,
    rankRequest: ArenaRankRequest,
    worshipRequest: ArenaRankWorshipRequest,
    field: 'score',
    card: 'view_assets/paihangbang/img/phb_ldh.png',
    worshipBadge: RedPointId.排行榜_膜拜_竞技场,
    rewardBadge: null,
  },
  {
    type: RankType.TYPE_ZHANLI,
    opens: FuncModule.TYPE_战力排行榜,
    rankRequest: PowerRankRequest,
    worshipRequest: PowerRankWorshipRequest,
    field: 'power',
    card: 'view_assets/paihangbang/img/phb_zzl.png',
    worshipBadge: RedPointId.排行榜_膜拜_战力,
    rewardBadge: RedPointId.排行榜_进度宝箱_战力,
  },
] as const;

/**
 * A union of the literal entries, which as const keeps exact; this lets the compiler check
 * comparisons such as the one with 'mapId'.
 */
export type RankKind = (typeof RANK_KINDS)[number];

/**
 * Checked at each call, so a ranking that has opened since appears the next time the list is
 * built. Table order is kept.
 */
export const openKinds = (): RankKind[] => RANK_KINDS.filter(({ opens }) => checkFunctionIsOpen(opens));

/**
 * A null badge means there are no milestone rewards, and it must be ruled out before getIsRed is
 * asked.
 */
export const hasReward = ({ rewardBadge }: RankKind): boolean => rewardBadge !== null && getIsRed(rewardBadge);
/**
 * A card is marked for either reason: a worship still to give or a milestone reward to fetch.
 */
export const isKindRed = (kind: RankKind): boolean => getIsRed(kind.worshipBadge) || hasReward(kind);

/**
 * A campaign value is a map id and is shown as that map's name, or as nothing if the table has no
 * such row. Other values are shown as numbers, so a tower floor of 42 reads "42".
 */
export const valueText = ({ field }: RankKind, value: number): string =>
  field === 'mapId' ? (CfgUtil.getJsonDataById(Res.Json.JSON_map, 'id', value)?.name ?? '') : `${value}`;

/**
 * The title is looked up by the ranking type itself, so TEXT_RANK_INFO3 has to be indexed by
 * RankType and not by position in RANK_KINDS.
 */
export const titledValue = (kind: RankKind, value: number): string =>
  `${UIText.TEXT_RANK_INFO3[kind.type]}:${valueText(kind, value)}`;
