/** In what the screens of the endless trial and the solo ride differ. */
import {
  InfiniteChanllengeRequest,
  InfiniteRankRequest,
  InfiniteUIRequest,
  SoloRideRankRequest,
  SoloRideSelectHeroRequest,
  SoloRideUIRequest,
} from '../../../../../protocol/messages';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { UIName } from '../../../../ui/tables/UIName';
import { ENDLESS, SOLO_RIDE } from '../../fight/modes/series/seriesModes';

/**
 * Spreads the fight mode's own settings first, so a field named below wins over one of the same
 * name. `as const` keeps the requests and view names as exact types.
 */
export const ENDLESS_TRIAL = {
  ...ENDLESS,
  title: UIText.TEXT_SJSL_TITLE,
  rankTitle: UIText.TEXT_SJSL_RANL_TITLE,
  scene: 'res/ui/shenjiangshilian_bg.jpg',
  stages: Res.Json.JSON_infinite,
  rewards: Res.Json.JSON_infinitereward,
  bands: Res.Json.JSON_infiniterankreward,
  stateRequest: InfiniteUIRequest,
  startRequest: InfiniteChanllengeRequest,
  rankRequest: InfiniteRankRequest,
  rankView: UIName.UI_Name_SjslRank,
  previewView: UIName.UI_Name_SjslReward,
} as const;

/**
 * Needs the same fields as ENDLESS_TRIAL, since the shared layers read them from either. Its start
 * request fetches the heroes to choose from, so a ride begins with a dialog where the endless
 * trial goes on to its battle.
 */
export const SOLO_RIDE_TRIAL = {
  ...SOLO_RIDE,
  title: UIText.TEXT_QLZDJ_TITLE,
  rankTitle: UIText.TEXT_QLZDJ_RANK_TITLE,
  scene: 'res/ui/qianlizoudanqi_bg.png',
  stages: Res.Json.JSON_soloride,
  rewards: Res.Json.JSON_soloridereward,
  bands: Res.Json.JSON_soloriderankreward,
  stateRequest: SoloRideUIRequest,
  startRequest: SoloRideSelectHeroRequest,
  rankRequest: SoloRideRankRequest,
  rankView: UIName.UI_Name_QlzdjRank,
  previewView: UIName.UI_Name_QlzdjReward,
} as const;

/**
 * A union of the two objects: a field that only one of them has cannot be read without telling
 * them apart first.
 */
export type SeriesTrial = typeof ENDLESS_TRIAL | typeof SOLO_RIDE_TRIAL;

/** The `type` of a row of a trial's rewards. */
export const RewardRow = { PREVIEW: 1, STAGE: 2 } as const;
