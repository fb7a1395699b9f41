import type { TechLineRow } from '../../../../../content/tables/guild/tech';
import type { UnionTechState } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { isEnoughItem } from '../../../../core/general/widgets/costs';
import { Res } from '../../../../core/res/Res';

/** A line of the technology: its row, and how far the player has come in it. */
export interface Line extends TechLineRow, Pick<UnionTechState, 'level' | 'pos'> {}

export const isAtTop = ({ level, lvmax }: Line): boolean => level >= lvmax;

export const isHeldBack = ({ level, limitLevel }: Line, all: readonly UnionTechState[]): boolean =>
  all.some((other) => level - other.level >= limitLevel);

/** Of the next node; nothing at the top. */
export function nextPrice(line: Line) {
  const node = line.attributeValue[line.pos];
  const row = node && !isAtTop(line) ? CfgUtil.getJsonDataById(Res.Json.JSON_UnionSkillUpCost, 'id', node.type) : null;
  return (row?.itemValue ?? []).map(({ type, id, basecount, addcount }) => ({
    type,
    id,
    count: basecount + addcount * line.level,
  }));
}

export const canLight = (line: Line, all: readonly UnionTechState[]): boolean =>
  !isAtTop(line) && !isHeldBack(line, all) && isEnoughItem(nextPrice(line));

/** What each node gives by now. */
export const bonusesOf = ({ attributeValue, level, pos }: Line) =>
  attributeValue.map(({ type, count }, node) => ({ type, count: count * (level + Number(node < pos)) }));
