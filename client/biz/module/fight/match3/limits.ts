import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';

/** The moves of one phase. */
export const movesAllowed = (): number =>
  CfgUtil.getJsonDataById(Res.CONFIG.GLOBAL_PARAMETER, 'id', 'threeCleanUpStepMax');

/** The crushed cells of one element that make a point of anger. */
export const cellsPerPoint = (): number =>
  CfgUtil.getJsonDataById(Res.CONFIG.GLOBAL_PARAMETER, 'id', 'threeCleanUpCondition');
