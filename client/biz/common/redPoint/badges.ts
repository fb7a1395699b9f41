import type { ScriptEl } from '../../../engine/pages/page';
import type { Badge } from './isRed';

const RED_POINT = 'biz/common/component/RedPointCtrl';

/** A badge, or one that waits until the player may take part in an activity: "活动_签到奖励,TYPE_签到". */
export type Entry = Badge | `${Badge},TYPE_${string}`;

/** Red while one of these badges is on. */
export const redFor = (...funcID: readonly Entry[]): ScriptEl => [RED_POINT, { type: '功能检查', funcID }];
/** Nobody is called to what has to be paid where nobody can pay. */
export const redForPayers = (...funcID: readonly Entry[]): ScriptEl => [
  RED_POINT,
  { type: '功能检查', funcID, addition: 'GameConfig.isCanPay' },
];
/** Red as the tree of badges says. */
export const redBy = (flag: string): ScriptEl => [RED_POINT, { type: '指定索引', flag }];
/** Red while it is folded and one of the buttons within is red. */
export const redWithin = (...boxes: readonly string[]): ScriptEl => [
  RED_POINT,
  { type: '容器检查', boxToCheck: boxes.map((node) => ({ node })), addition: 'showRed' },
];
