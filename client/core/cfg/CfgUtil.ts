import { storage } from '../../engine/loading/storage';
import type { Node } from '../../engine/nodes/node';
import { ServiceHub } from '../hub/ServiceHub';
import type { AniWrap } from '../hub/services';
import { getDataById, getDatasById, getJsonDataById, getJsonDatasById, getJsonRes, injectJsonData } from './findRows';
import { changeToCN, formatNum } from './numberText';

/** A setting of this device, or the default when none is stored. `asNumber` is 1 for numbers. */
function loadDefaultData<T extends string | number>(defaultValue: T, key: string, asNumber = 0): T {
  const stored = storage.get(key);
  if (!stored) return defaultValue;
  return (asNumber === 1 ? Number(stored) : stored) as T;
}

/** Puts a pooled skeleton in the place of a page's animation node, once only. */
function wrapAni(node: Node, wrap: AniWrap = {}): Node {
  return (node as { aniShell?: Node }).aniShell ? node : ServiceHub.animation.aniToSpine(node, wrap);
}

/** Rows by any field, whether their table is keyed or a list, and small helpers that views use beside them. */
export const CfgUtil = {
  injectJsonData,
  getJsonRes,
  getJsonDataById,
  getJsonDatasById,
  getDataById,
  getDatasById,
  formatNum,
  changeToCN,
  loadDefaultData,
  wrapAni,
};
