import type { parameters } from '../../../content/tables/parameters';
import { Res } from '../res/Res';
import { CfgUtil } from './CfgUtil';

/** One value of the parameter sheet, with its type. */
export const globalParameter = <Name extends keyof typeof parameters>(name: Name) =>
  CfgUtil.getJsonDataById(Res.CONFIG.GLOBAL_PARAMETER, 'id', name);
