import { box, img, lab, skeleton } from '../../../../engine/pages/elements';
import type { El, ScriptEl } from '../../../../engine/pages/page';
import { redDot } from '../../../../ui/parts/controls/marks';
import { Words } from '../../../../ui/parts/Words';
import type { CityPlace } from '../../../../ui/tables/CityScape';
import { Kit } from '../../../../ui/tables/Kit';
import { redBy, redFor } from '../../../common/redPoint/badges';

/** By the art key of the building. */
const badges: Readonly<Record<string, ScriptEl>> = {
  gongfang: redFor('工坊_装备切页'),
  yingxiongshendian: redBy('main.altar.fuse'),
  shiji: redFor('商店_市集_免费刷新'),
  kuafuzhan: redBy('main.kuafu.city'),
  rongyaozhanchang: redBy('main.battlefield.city'),
  zhaomu: redFor('主城_招募建筑'),
  jjc: redBy('main.arena.city'),
  suoyaota: redBy('main.XLT.city'),
  zhuluzhongyuan: redFor('逐鹿中原_中原擂台'),
  zhihuanshendian: redFor('主城_置换神殿'),
  zhugongfu: redFor('主城_主公府'),
  xiantaiwudao: redFor('主城_仙台悟道'),
};

const PLATE_HEIGHT = 46;

export const buildingName = ({ res }: CityPlace) => `building_${res}`;

/** A building on the line that it stands on, with its name and its lock before the door. */
export const building = (place: CityPlace): El => {
  const { id, res, animation, x, y, width, height, below, sign } = place;
  const badge = badges[res];
  return box(
    buildingName(place),
    {
      x,
      y,
      // The house, not the light around its roof, nor the name that a farther one hangs out beside it.
      hitArea: { x: -0.42 * width, y: below - 0.9 * height, width: 0.84 * width, height: 0.9 * height, gable: 0.5 },
      scripts: [['biz/module/city/main/McBuildingCtrl', { bid: id }]],
    },
    skeleton('', { name: 'ani', source: animation, autoPlay: false }),
    img('', { ...Kit.lock, name: 'img_lock', anchorX: 0.5, anchorY: 1, y: sign - 20, visible: false }),
    img(
      '',
      { name: 'flag', anchorX: 0.5, y: sign, height: PLATE_HEIGHT, scripts: badge && [badge] },
      redDot({ right: -2, top: -10 }),
    ),
    box(
      '',
      { name: 'img_noopen', y: sign - 26, visible: false },
      lab('', { ...Words.art, name: 'lab_lv', anchorX: 0.5 }),
    ),
  );
};
