/** The way up the mountain, in the points of the map's page. The painting has its road through the same points. */
export type Spot = readonly [x: number, y: number];

/** From the foot up: each ledge has three stations and, where the road turns, a chest. All stand on their points. */
export const LEDGES: readonly { stations: readonly Spot[]; chest: Spot }[] = [
  {
    stations: [
      [110, 776],
      [262, 788],
      [420, 774],
    ],
    chest: [566, 738],
  },
  {
    stations: [
      [478, 654],
      [334, 666],
      [190, 650],
    ],
    chest: [66, 616],
  },
  {
    stations: [
      [152, 530],
      [300, 544],
      [444, 528],
    ],
    chest: [572, 496],
  },
  {
    stations: [
      [484, 408],
      [346, 422],
      [204, 408],
    ],
    chest: [74, 378],
  },
  {
    stations: [
      [150, 292],
      [292, 302],
      [446, 290],
    ],
    chest: [572, 296],
  },
];

export const STATION = { width: 112, height: 112, foot: 100 };
/** The painting is this much higher than the page, for long phones. */
export const SKY_ROOM = 144;
