/** The moving buildings of the city, each as large as its place there. The skeleton's point is the place's x, y. */
import { CityPlaces } from '../../client/ui/tables/CityScape';
import { cityBuildings } from '../art/city/buildings';
import type { SkeletonSource } from '../skeleton/files';
import { type Life, Scene } from '../skeleton/scene';
import { Drawing } from '../skeleton/takeApart';
import { demonTower, exchange, forge, market, secrets, starTower } from './halls';
import { asura, battlefield, debate, enlightenment, planes, summoning, traveller } from './places';
import { blossom, cranes, farClouds, greatFish, nearClouds } from './sky';

/** By the art key of the building: the name of its animation, its ending in the catalogue, and how it lives. */
const lives: Readonly<Record<string, readonly [animation: string, ending: 'sk' | 'json', life: Life]>> = {
  gongfang: ['gongfang', 'sk', forge],
  shangpu: ['shangpu', 'sk', market],
  yingxiongshendian: ['yingxiongshendian', 'sk', secrets],
  shiji: ['shiji', 'sk', traveller],
  kuafuzhan: ['kuafuzhan', 'sk', planes],
  rongyaozhanchang: ['rongyaozhanchang', 'sk', battlefield],
  zhaomu: ['zhaohuan', 'json', summoning],
  jjc: ['jingjichang', 'sk', debate],
  suoyaota: ['suoyaota', 'sk', demonTower],
  zhuluzhongyuan: ['zhuluzhongyuan', 'sk', asura],
  zhihuanshendian: ['zhihuanshendian', 'sk', exchange],
  zhugongfu: ['zhugongfu', 'sk', starTower],
  xiantaiwudao: ['qicai', 'sk', enlightenment],
};

const LOOP = 12;
/** As fine as the land around them; start-up loads them all. */
const SCALE = 1.6;
const address = (animation: string, ending = 'sk') => `view_assets/maincity/ani/${animation}/skeleton.${ending}`;

export const livingBuildings: readonly SkeletonSource[] = CityPlaces.map(({ res, width }) => {
  const [animation, ending, life] = lives[res]!;
  const [, building] = cityBuildings[res]!;
  return {
    address: address(animation, ending),
    puppet() {
      const drawing = new Drawing(building.draw());
      const scene = new Scene(LOOP);
      life(scene, drawing);
      return scene.puppet(drawing.rest, width / building.width, SCALE);
    },
  };
});

export const passingThings: readonly SkeletonSource[] = [
  { address: address('fuyun1'), puppet: nearClouds },
  { address: address('fuyun2'), puppet: farClouds },
  { address: address('xianhe'), puppet: cranes },
  { address: address('huaban'), puppet: blossom },
  { address: address('kun'), puppet: greatFish },
];
