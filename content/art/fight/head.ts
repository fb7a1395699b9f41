/** Above a fight: the plates of both players, and the round between them. */
import { colours, dark, light } from '../../draw/colour';
import { gradient } from '../../draw/paint';
import { path, roundRect } from '../../draw/shape';
import { goldStops } from '../kit/frames';
import type { Entry, Picture } from '../picture';

/**
 * Draws two name plates and the sign for the round, and adds them to the atlas that fighters.ts
 * also fills. Both shapes pass through rimmed, which paints them with this gradient, lighter at
 * the top and darker at the foot.
 */
const lacquer = (colour: string) =>
  gradient([
    [0, light(colour, 0.16)],
    [0.5, colour],
    [1, dark(colour, 0.4)],
  ]);

/**
 * The dark stroke is 3 wider than the gold one laid over it, so 1.5 of it shows on each side
 * whatever the rim.
 */
const rimmed = (outline: string, colour: string, rim: number) =>
  path(outline, { fill: lacquer(colour), stroke: colours.rim, width: rim + 3 }) +
  path(outline, { stroke: gradient(goldStops), width: rim });

const namePlate = (side: string, colour: string): Picture => ({
  address: `zhandou/name_${side}.png`,
  width: 232,
  height: 52,
  // The inset of 3 leaves room for the outer half of the dark stroke, 2.5 at a rim of 2.
  draw: () =>
    rimmed(roundRect(3, 3, 226, 46, 23), colour, 2) + path(roundRect(24, 7, 184, 8, 4), { fill: '#fff', alpha: 0.1 }),
});

const round: Picture = {
  address: 'zhandou/round.png',
  width: 160,
  height: 60,
  draw: () => rimmed('M22,4 H138 L156,30 L138,56 H22 L4,30 Z', '#8a1c14', 3.5),
};

export const entries: Entry[] = [
  { atlas: 'res/atlas/fighters.atlas', pictures: [namePlate('left', '#23446e'), namePlate('right', '#6e2234'), round] },
];
