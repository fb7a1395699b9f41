import { globalParameter } from '../../../../core/cfg/globalParameter';

/** The moves of one phase. */
export const movesAllowed = (): number => globalParameter('threeCleanUpStepMax');

/** The crushed cells of one element that make a point of anger. */
export const cellsPerPoint = (): number => globalParameter('threeCleanUpCondition');
