/*
 * Turns the list of city places into two groups of pictures: a pair of name plates for each place,
 * open and locked, and one still picture of its building. Both groups walk CityPlaces and use res
 * as the key into cityBuildings, so that key picks the name, the drawing and the file names. A res
 * without an entry there throws as soon as the module loads. The drawings themselves wait in draw
 * functions until they are asked for.
 */
import { CityPlaces } from '../../../client/ui/tables/CityScape';
import { dark } from '../../draw/colour';
import { faded, line, path, place } from '../../draw/shape';
import { label, textWidth } from '../../draw/text';
import type { Entry, Picture } from '../picture';
import type { Building } from './building';
import { halls } from './halls';
import { places } from './places';

/** By the art key of the building table, with the name on its plate. */
export const cityBuildings: Readonly<Record<string, readonly [name: string, building: Building]>> = {
  gongfang: ['器室', halls.forge],
  shangpu: ['坊市', halls.market],
  yingxiongshendian: ['天机阁', halls.secrets],
  shiji: ['云游商人', places.traveller],
  kuafuzhan: ['位面之战', places.planes],
  rongyaozhanchang: ['上古战场', places.battlefield],
  zhaomu: ['召唤阵', places.summoning],
  jjc: ['论道会', places.debate],
  suoyaota: ['镇妖塔', halls.demonTower],
  zhuluzhongyuan: ['修罗试炼', places.asura],
  zhihuanshendian: ['置换神殿', halls.exchange],
  zhugongfu: ['摘星楼', halls.starTower],
  xiantaiwudao: ['仙台悟道', places.enlightenment],
};

/** A lacquered board with the name, 46 high; grey while the building is locked. */
function namePlate(name: string, open: boolean): string {
  const w = plateWidth(name);
  const colour = open ? '#a02c1c' : '#6b625c';
  // With w = 142 the top edge runs from 15 to 127 and the right tip sits at 139, so a longer name
  // stretches the middle and leaves the ends alone.
  const d = `M3,22 L15,5 H${w - 15} L${w - 3},22 L${w - 15},39 H15 Z`;
  const stud = (x: number) =>
    path(`M${x},16 l6,6 l-6,6 l-6,-6 z`, { fill: open ? '#ffd65a' : '#c8c0b4', stroke: '#3a1a08', width: 2 });
  return (
    place(0, 4, path(d, { fill: '#2a1408', alpha: 0.4 })) +
    path(d, { fill: colour, stroke: '#3a1408', width: 6 }) +
    path(d, { fill: colour, stroke: open ? '#f0bd4e' : '#b8b0a4', width: 3 }) +
    faded(0.35, line(`M18,10.500 H${w - 18}`, '#fff', 2)) +
    stud(19) +
    stud(w - 19) +
    label(name, w / 2, 31, 'title', {
      size: 28,
      fill: open ? '#fff3c0' : '#fffdf6',
      stroke: dark(colour, 0.8),
      width: 4,
      spacing: 1,
    })
  );
}
/**
 * The 58 leaves 29 on each side of the centred name; a stud covers 13 to 25 of that, so 4 stay
 * free. The 28 must match the label size in namePlate.
 */
const plateWidth = (name: string) => Math.round(textWidth(name, 28) + 58);

const platePictures: readonly Picture[] = CityPlaces.flatMap(({ res }) => {
  const [name] = cityBuildings[res]!;
  const plate = (suffix: string, open: boolean): Picture => ({
    address: `view_assets/maincity/pai_${res}${suffix}.png`,
    width: plateWidth(name),
    height: 46,
    draw: () => namePlate(name, open),
  });
  return [plate('', true), plate('2', false)];
});

/** For views where the buildings stand still. */
const buildingPictures: readonly Picture[] = CityPlaces.map(({ res, width, height, below }) => {
  const [, building] = cityBuildings[res]!;
  // The building's origin goes to the middle of the picture, raised by the part that hangs under
  // its line. Width alone sets the scale: a building 314 wide on a place 157 wide is drawn at 0.5.
  return {
    address: `view_assets/maincity/img_building_${res}.png`,
    width,
    height,
    glow: building.glow,
    // Places far away are drawn smaller.
    draw: () => place(width / 2, height - below, building.draw(), width / building.width),
  };
});

export const entries: Entry[] = [
  { atlas: 'res/atlas/view_assets/maincity.atlas', pictures: platePictures },
  { atlas: 'res/atlas/view_assets/buildings.atlas', pictures: buildingPictures },
];
