/** The one curve of strength: enemies and invented players are measured against it. */

/** A hero of a steady player: how far it is raised, and the mean values of the line-up. */
export interface CurvePoint {
  star: number;
  heroLevel: number;
  stage: number;
  life: number;
  attack: number;
  defence: number;
  speed: number;
}

type Mark = readonly [
  level: number,
  star: number,
  heroLevel: number,
  stage: number,
  life: number,
  attack: number,
  defence: number,
  speed: number,
];

/**
 * The prepared accounts stand at the levels 1, 45, 120 and 200. Up to 60 tests/steady/ plays along it; later its gear
 * lifts it up to twice as high, which the late stages and the tower's upper half reckon with.
 */
const MARKS: readonly Mark[] = [
  [1, 4, 1, 0, 1050, 290, 118, 103],
  [10, 5, 15, 0, 1550, 430, 170, 103],
  [20, 5, 30, 2, 2500, 690, 270, 110],
  [45, 6, 60, 5, 6800, 1880, 640, 120],
  [60, 6, 95, 5, 10_800, 2700, 920, 121],
  [120, 11, 180, 5, 23_500, 6000, 1380, 121],
  [200, 15, 300, 5, 41_000, 10_200, 1800, 123],
];

/** Values grow by the same part with each level between two marks, and go on so past the last. */
export function curveAt(playerLevel: number): CurvePoint {
  const level = Math.max(playerLevel, 1);
  const index = Math.min(
    MARKS.findLastIndex(([from]) => from <= level),
    MARKS.length - 2,
  );
  const [low, high] = [MARKS[index]!, MARKS[index + 1]!];
  const way = (level - low[0]) / (high[0] - low[0]);
  const step = (column: 1 | 2 | 3) => Math.floor(low[column] + (high[column] - low[column]) * Math.min(way, 1));
  const value = (column: 4 | 5 | 6 | 7) => Math.round(low[column] * (high[column] / low[column]) ** way);
  return {
    star: step(1),
    heroLevel: step(2),
    stage: step(3),
    life: value(4),
    attack: value(5),
    defence: value(6),
    speed: value(7),
  };
}
