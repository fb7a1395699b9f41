import type { FloorRow } from '../../../../../content/tables/trial/tower';
import type { TowerUIResponse } from '../../../../../protocol/messages';
import { TowerMgr } from '../TowerMgr';

export type TowerState = Pick<TowerUIResponse, 'floor' | 'times' | 'buytimes' | 'buycost' | 'quick'>;

/** How far the player has come, as each row of the list is told. */
export interface Climb {
  mainInfo?: TowerState;
  passLvl: number;
  facingLvl: number;
}

export type Floor = FloorRow & Climb & { floorType?: undefined };
/** The gate, the storey above it, and the roof. */
type Ornament = Climb & { floorType: 'fir' | 'sec' | 'end' };
export type Storey = Floor | Ornament;

/** What a floor asks of the tower view, on the system bus. */
export const XltFloorEvent = {
  CHECK_FLOOR_DETAIL: 'checkFloorDetail',
  CHALLENGE: 'challenge',
  SWEEP: 'sweep',
} as const;

/** From the roof down to the gate. */
export function storeysOfTower(): Storey[] {
  const start = { passLvl: 0, facingLvl: 1 };
  const floors = TowerMgr.getTable('TOWER').rows.map((row) => ({ ...row, ...start }));
  return [
    { floorType: 'end', ...start },
    ...floors.reverse(),
    { floorType: 'sec', ...start },
    { floorType: 'fir', ...start },
  ];
}

export function stateOf({ level, passLvl, facingLvl }: Floor) {
  const facing = level === facingLvl;
  const passed = level <= passLvl;
  return { facing, passed, locked: level > facingLvl, canFight: facing && !passed, canSweep: level === passLvl };
}
