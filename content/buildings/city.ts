/** The moving buildings of the city, each as large as its place there. The skeleton's point is the place's x, y. */
import { CityPlaces } from '../../client/ui/tables/CityScape';
import { cityBuildings } from '../art/city/buildings';
import type { SkeletonSource } from '../skeleton/files';
import { type Life, Scene } from '../skeleton/scene';
import { Drawing } from '../skeleton/takeApart';
import { demonTower, exchange, forge, market, secrets, starTower } from './halls';
import { asura, battlefield, debate, enlightenment, planes, summoning, traveller } from './places';
import { blossom, cranes, farClouds, greatFish, nearClouds } from './sky';

/** By the art key of the building. */
const lives: Readonly<Record<string, Life>> = {
  gongfang: forge,
  shangpu: market,
  yingxiongshendian: secrets,
  shiji: traveller,
  kuafuzhan: planes,
  rongyaozhanchang: battlefield,
  zhaomu: summoning,
  jjc: debate,
  suoyaota: demonTower,
  zhuluzhongyuan: asura,
  zhihuanshendian: exchange,
  zhugongfu: starTower,
  xiantaiwudao: enlightenment,
};

const LOOP = 12;
/** As fine as the land around them; start-up loads them all. */
const SCALE = 1.6;

export const livingBuildings: readonly SkeletonSource[] = CityPlaces.map(({ res, animation, width }) => {
  const [, building] = cityBuildings[res]!;
  return {
    address: animation,
    puppet() {
      const drawing = new Drawing(building.draw());
      const scene = new Scene(LOOP);
      lives[res]!(scene, drawing);
      return scene.puppet(drawing.rest, width / building.width, SCALE);
    },
  };
});

const passing = (name: string, puppet: SkeletonSource['puppet']): SkeletonSource => ({
  address: `view_assets/maincity/ani/${name}/skeleton.sk`,
  puppet,
});

export const passingThings: readonly SkeletonSource[] = [
  passing('fuyun1', nearClouds),
  passing('fuyun2', farClouds),
  passing('xianhe', cranes),
  passing('huaban', blossom),
  passing('kun', greatFish),
];
