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

/** Each goes on past its last building, which would else end under the buttons on the right. */
export const CityLayers = {
  far: { skin: 'view_assets/maincity/img_far.png', width: 996, top: 480 },
  mid: { skin: 'view_assets/maincity/img_mid.png', width: 1410, top: 600 },
  near: { skin: 'view_assets/maincity/img_near.png', width: 1760, top: 790 },
} as const satisfies Record<string, CityLayer>;
export type CityLayerName = keyof typeof CityLayers;

export interface CityPlace {
  /** In the building table, and its art key there. */
  id: number;
  res: string;
  /** Its moving picture. */
  animation: string;
  layer: CityLayerName;
  /** The middle of the line that the building stands on. */
  x: number;
  y: number;
  /** The picture, and how far its lower edge lies below that line. */
  width: number;
  height: number;
  below: number;
  /** How far the name plate hangs below that line; where houses in front would hide it, it lies on the steps. */
  sign: number;
}

/** Of the animations that are not called as their buildings. */
const animations: Readonly<Record<string, string>> = {
  zhaomu: 'zhaohuan/skeleton.json',
  jjc: 'jingjichang/skeleton.sk',
  xiantaiwudao: 'qicai/skeleton.sk',
};

const place = (
  id: number,
  res: string,
  layer: CityLayerName,
  [x, y]: readonly [number, number],
  [width, height, below]: readonly [number, number, number],
  sign: number,
): CityPlace => {
  const animation = `view_assets/maincity/ani/${animations[res] ?? `${res}/skeleton.sk`}`;
  return { id, res, animation, layer, x, y, width, height, below, sign };
};

/** From back to front. */
export const CityPlaces: readonly CityPlace[] = [
  place(10012, 'suoyaota', 'far', [104, 604], [172, 392, 12], 4),
  place(10046, 'xiantaiwudao', 'far', [456, 480], [236, 275, 86], 22),
  place(10008, 'kuafuzhan', 'far', [628, 550], [206, 272, 56], -32),
  place(10013, 'zhuluzhongyuan', 'far', [816, 636], [226, 211, 14], -44),

  place(10006, 'yingxiongshendian', 'mid', [322, 776], [380, 388, 16], -24),
  place(10015, 'zhugongfu', 'mid', [618, 764], [220, 416, 16], -20),
  place(10014, 'zhihuanshendian', 'mid', [832, 784], [254, 241, 14], -26),
  place(10009, 'rongyaozhanchang', 'mid', [1100, 780], [316, 255, 18], -24),

  place(10010, 'zhaomu', 'near', [166, 1000], [284, 279, 57], 22),
  place(10011, 'jjc', 'near', [482, 996], [290, 237, 56], 22),
  place(10005, 'shangpu', 'near', [820, 1008], [290, 234, 20], 12),
  place(10004, 'gongfang', 'near', [1300, 1010], [286, 246, 18], 10),
  place(10007, 'shiji', 'near', [1572, 1028], [256, 254, 26], -4),
];
