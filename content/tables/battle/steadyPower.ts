import { dutyShare } from '../hero/heroData';
import { parameters } from '../parameters';
import { curveAt } from './curve';

const LINEUP = ['tank', 'warrior', 'warrior', 'assassin', 'mage', 'healer'] as const;

/** The power of a usual line-up on the curve: what a table shows of its enemies, who are then made to measure. */
export function steadyPower(level: number, factor = 1): number {
  const point = curveAt(level);
  const of = (value: 'life' | 'attack' | 'defence' | 'speed') =>
    LINEUP.reduce((sum, duty) => sum + point[value] * dutyShare(duty, value), 0);
  const { lifePowerValue, attackPowerValue, defensePowerValue, speedPowerValue } = parameters;
  const scaled = of('life') * lifePowerValue + of('attack') * attackPowerValue + of('defence') * defensePowerValue;
  return Math.round(scaled * factor + of('speed') * speedPowerValue);
}
