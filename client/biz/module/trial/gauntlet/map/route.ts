/** The way up the mountain, in the points of the map's page. The painting has its road through the same points. */
export type Spot = readonly [x: number, y: number];

/** Three stations and a chest, which all stand on their points. The road turns and climbs on behind the chest. */
const ledge = (y: number, first: number, step: number) => ({
  stations: [0, 12, 0].map((dip, index): Spot => [first + index * step, y + dip]),
  chest: [first + 2.8 * step, y - 2] as Spot,
});

/** From the foot up. */
export const LEDGES = [
  ledge(776, 100, 148),
  ledge(654, 500, -136),
  ledge(532, 140, 136),
  ledge(410, 500, -136),
  ledge(290, 140, 144),
];

export const STATION = { width: 112, height: 112, foot: 100 };
/** The painting is this much higher than the page, for long phones. */
export const SKY_ROOM = 144;
