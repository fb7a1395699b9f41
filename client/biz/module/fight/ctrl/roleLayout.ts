import { Position } from '../../../../../protocol/enums/fight';
import { FightRolePos } from '../stage/layout';

/** A slot by its name or by its id. */
export type Slot = string | number;
export type Side = 'left' | 'right';

export interface FightPosInfo {
  readonly id: number;
  readonly name: string;
  readonly side: Side;
  readonly type: 'hero' | 'shenqi';
}

type Names = Readonly<Record<number, string>>;

/** From the days of one artifact a side. */
export const FightPosNameV1: Names = Object.fromEntries(
  'FUL FML FDL BUL BML BDL NBL FUR FMR FDR BUR BMR BDR NBR'.split(' ').map((name, i) => [i + 1, name]),
);
export const FightPosNameV2: Names = Object.fromEntries(Object.entries(Position).map(([name, id]) => [id, name]));

const ids: Readonly<Record<string, number>> = Position;
const posVersion = Object.keys(ids).length > 14 ? 2 : 1;
const names = posVersion === 2 ? FightPosNameV2 : FightPosNameV1;
const rightStartPos = posVersion === 2 ? 21 : 8;
const infos = new Map<string, FightPosInfo>();

const isPosName = (text: string) => Object.hasOwn(ids, text);

/** 0 for what is no slot, and nobody stands there. */
function getPosID(slot: Slot): number {
  if (typeof slot === 'number' || /^\d+$/.test(slot)) return Number(slot);
  return isPosName(slot) ? ids[slot]! : 0;
}

const getPosName = (slot: Slot) => names[getPosID(slot)] ?? '';

function getPosInfo(slot: Slot): FightPosInfo {
  const name = getPosName(slot);
  const known = infos.get(name);
  if (known) return known;
  const id = getPosID(slot);
  const side = id < rightStartPos ? 'left' : 'right';
  const info: FightPosInfo = Object.freeze({ id, name, side, type: name.includes('NB') ? 'shenqi' : 'hero' });
  if (name) infos.set(name, info);
  return info;
}

/** The slots of the field: their names, their ids and where they lie. */
export const roleLayout = {
  posVersion,
  rightStartPos,
  leftPos: FightRolePos[0],
  rightPos: FightRolePos[1],
  getPosID,
  getPosName,
  getPosInfo,
  isPosName,
} as const;
