import { battles } from '../tables/battle/battles';
import { skills } from '../tables/battle/skills';
import { produce, stages } from '../tables/campaign/campaign';
import { playerLevels } from '../tables/player/playerLevels';
import { everyValue } from './walk';

/** The least and the most that a field of this name may hold, in whatever table it stands. */
const RANGES: Readonly<Record<string, readonly [number, number]>> = {
  quality: [0, 6],
  star: [0, 15],
  startcs: [1, 15],
  starlv: [1, 15],
  position: [1, 4],
  herotype: [1, 5],
  percentParameter: [1, 100],
  playerlv: [1, 999],
  rate2: [0, 10000],
  rate3: [0, 10000],
  rate4: [0, 10000],
  rate5: [0, 10000],
  // A tip of the guide lies to any side of its finger.
  tipcoordinatex: [-640, 640],
  tipcoordinatey: [-1136, 1136],
  // A lower difficulty takes from the attributes of a fort.
  difficulty1: [-9999, 0],
};

function valueFaults(): string[] {
  const faults: string[] = [];
  for (const { where, field, value } of everyValue()) {
    if (typeof value === 'number') {
      const [least, most] = RANGES[field] ?? [-1, Number.MAX_SAFE_INTEGER];
      if (!(value >= least && value <= most)) faults.push(`${where} is ${value}, not ${least} to ${most}`);
    } else if (value === undefined) faults.push(`${where} is missing`);
    else if (field === 'name' && value === '') faults.push(`${where} is empty`);
  }
  return faults;
}

/** A description takes as many numbers as it has places for them. */
const descriptionFaults = () =>
  skills.rows
    .filter(({ describe, parametertype }) => describe.split('%s').length - 1 !== parametertype.indexOf(-1))
    .map(({ id }) => `${skills.file} ${id} describe and parametertype tell of different numbers`);

/** Numbers out of their range, and rows that leave a gap. */
export function rangeFaults(): string[] {
  return [
    ...valueFaults(),
    ...descriptionFaults(),
    ...playerLevels.rows
      .filter(({ lv }, index) => lv !== index + 1)
      .map(({ id }) => `${playerLevels.file} ${id} lv does not follow the level before`),
    ...stages.rows
      .filter(({ id }) => !produce.rows.some(({ levelmin, levelmax }) => levelmin <= id && id <= levelmax))
      .map(({ id }) => `${produce.file} has no band for stage ${id}`),
    ...battles.rows.filter(({ huihe }) => huihe < 1).map(({ id }) => `${battles.file} ${id} huihe allows no round`),
  ];
}
