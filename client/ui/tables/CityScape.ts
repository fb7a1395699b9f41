/**
 * Where everything stands in the main city. Three layers slide at different speeds: the near one is as wide as the
 * scrolled content and follows the finger, the others are narrower and lag behind. The sky does not move.
 *
 * All heights are measured in pictures of 1400: on a screen of 1136 the first 132 and the last 132 points are hidden.
 */

export const CITY_HEIGHT = 1400;

export interface CityLayer {
  skin: string;
  width: number;
  /** Of the ground picture; it reaches down to the lower edge. */
  top: number;
}

export const CityLayers = {
  far: { skin: 'view_assets/maincity/img_far.png', width: 960, top: 480 },
  mid: { skin: 'view_assets/maincity/img_mid.png', width: 1300, top: 600 },
  near: { skin: 'view_assets/maincity/img_near.png', width: 1700, top: 790 },
} as const satisfies Record<string, CityLayer>;
export type CityLayerName = keyof typeof CityLayers;

export interface CityPlace {
  /** In the building table, and its art key there. */
  id: number;
  res: string;
  layer: CityLayerName;
  /** The middle of the line that the building stands on. */
  x: number;
  y: number;
  /** The picture, and how far its lower edge lies below that line. */
  width: number;
  height: number;
  below: number;
}

const place = (
  id: number,
  res: string,
  layer: CityLayerName,
  [x, y]: readonly [number, number],
  [width, height, below]: readonly [number, number, number],
): CityPlace => ({ id, res, layer, x, y, width, height, below });

/** From back to front. */
export const CityPlaces: readonly CityPlace[] = [
  place(10012, 'suoyaota', 'far', [104, 604], [172, 392, 12]),
  place(10046, 'xiantaiwudao', 'far', [372, 486], [240, 280, 88]),
  place(10008, 'kuafuzhan', 'far', [622, 556], [216, 285, 59]),
  place(10013, 'zhuluzhongyuan', 'far', [842, 636], [238, 222, 14]),

  place(10006, 'yingxiongshendian', 'mid', [322, 776], [380, 388, 16]),
  place(10015, 'zhugongfu', 'mid', [614, 764], [220, 416, 16]),
  place(10014, 'zhihuanshendian', 'mid', [836, 786], [264, 250, 14]),
  place(10009, 'rongyaozhanchang', 'mid', [1120, 780], [350, 282, 20]),

  place(10010, 'zhaomu', 'near', [300, 1000], [320, 314, 64]),
  place(10005, 'shangpu', 'near', [672, 1000], [320, 258, 22]),
  place(10011, 'jjc', 'near', [1006, 992], [320, 262, 62]),
  place(10004, 'gongfang', 'near', [1310, 1004], [314, 270, 20]),
  place(10007, 'shiji', 'near', [1572, 1026], [260, 258, 26]),
];
