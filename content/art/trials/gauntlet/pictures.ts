/** For each difficulty of the gauntlet its mountain, its stations and its card; and the marks on its map. */
import { STATION } from '../../../../client/biz/module/trial/gauntlet/map/route';
import { colours } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { clipped, gradient } from '../../../draw/paint';
import { blob, disc, edge, place, rect, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { sword } from '../../common/menuIcons';
import type { Entry, Picture } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { cloud, island, petals } from '../../scene/nature';
import { LOOKS, type Look } from './looks';
import { heavens, mountain } from './mountain';
import { STATIONS } from './stations';

const CARD = { width: 544, height: 214 };

function card(look: Look, index: number): string {
  const { width, height } = CARD;
  const outline = roundRect(4, 4, width - 8, height - 8, 16);
  // Starts fully clear, so no edge shows at y 100, where the shaded strip begins.
  const shade = gradient([
    [0, '#1a0d18', 0],
    [1, '#1a0d18', 0.6],
  ]);
  // The three looks show stations 0, 2 and 3: archway, fort and palace. The tower appears on no
  // card.
  const scene =
    heavens(look, width, height, [420, 70]) +
    cloud(190, 70, 0.9, 0.7, look.mist) +
    island(424, 120, 210, look.grass, look.rock) +
    look.plant(346, 120, 0.42, 0) +
    look.plant(502, 120, 0.46, 1) +
    place(424, 122, STATIONS[[0, 2, 3][index]!]!(look), 0.7) +
    petals('card', 16, 0, 10, width, 150, look.motes) +
    rect(0, 100, width, height - 100, { fill: shade });
  // The edge is drawn outside the clip; within it the outer half of the stroke would be cut away.
  return clipped(outline, scene) + edge(outline, 4);
}

/**
 * The sword is first shifted by -50,-50, which brings the middle of a 100 wide drawing to 0,0, so
 * both copies turn about the point where they cross.
 */
const crossedSwords = () =>
  blob([disc(32, 30, 26), 'M20,50 L32,69 L44,50 Z'], '#d8382e', { rim: 6, rimColour: colours.gold }) +
  [-42, 42].map((turn) => place(32, 30, place(-50, -50, sword()), 0.52, turn)).join('');

const halo = () => rays(95, 95, 95, 14, '#fff6c0', 0.7) + glow(95, 100, 84, '#ffe27a', 1);

/**
 * Drawn around 0,0 so that it tilts about its middle. Turned by 10 degrees, 58 by 26 takes up
 * about 62 by 36, which still fits the 68 by 40 picture with its rim.
 */
const fallen = () =>
  place(
    34,
    20,
    blob(roundRect(-29, -13, 58, 26, 5), '#b8281c', { rim: 4 }) +
      label('阵亡', 0, 7, 'power', { size: 20, width: 3, fill: '#fff6dc' }),
    1,
    -10,
  );

const picture = (name: string, { width, height }: { width: number; height: number }, draw: () => string): Picture => ({
  address: `ggzj/${name}.png`,
  width,
  height,
  draw,
});

/**
 * Looks are numbered from 1 but stations from 0, so `guan_2_3` is the palace in the second look.
 * At 0.6 a station 170 wide shrinks to about 102.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/ggzj.atlas',
    pictures: [
      ...LOOKS.flatMap((look, index) => [
        { ...picture(`nandu_${index + 1}`, CARD, () => card(look, index)), room: 200 },
        ...STATIONS.map((draw, kind) =>
          picture(`guan_${index + 1}_${kind}`, STATION, () => place(STATION.width / 2, STATION.foot, draw(look), 0.6)),
        ),
      ]),
      picture('zhandou', { width: 64, height: 72 }, crossedSwords),
      picture('guang', { width: 190, height: 190 }, halo),
      picture('zhenwang', { width: 68, height: 40 }, fallen),
    ],
  },
  {
    pictures: LOOKS.map((look, index) => backdropAt(`res/ui/ggzj_bg${index + 1}.jpg`, () => mountain(look))),
  },
];
