/** What the result screens and the arena's log are made of. */
import { colours, dark } from '../../draw/colour';
import { gradient } from '../../draw/paint';
import { blob, circle, disc, path, place, rect } from '../../draw/shape';
import { label } from '../../draw/text';
import { heap } from '../artifacts/treasury/vault';
import { places } from '../city/places';
import { coins } from '../common/coins';
import { menuIcons } from '../common/menuIcons';
import { chest } from '../kit/chest';
import { type Entry, type Picture, picturesAt } from '../picture';
import { sparks } from '../scene/nature';

/**
 * Draws the pieces of the result screens, with victory and defeat built by the same functions and
 * told apart by colours and words alone. Bands, seals and medals are laid out from centred shapes,
 * and their signs are borrowed from the city, the menu and the treasury. The pieces are collected
 * in one list and go into one atlas under jiesuan.
 */
const picture = picturesAt('jiesuan/');

/** A band across the screen between two metal edges; pages stretch its middle downwards. */
function band(name: string, cloth: string, metal: string): Picture {
  // The colour is pure in the middle and darker towards both ends; atEnds is the opacity there.
  // The cloth keeps 0.92, the metal edge 0.6, and the thin line with 0 vanishes before it reaches
  // the sides.
  const across = (colour: string, atEnds: number) =>
    gradient(
      [
        [0, dark(colour, 0.5), atEnds],
        [0.5, colour, 1],
        [1, dark(colour, 0.5), atEnds],
      ],
      0,
      0,
      1,
      0,
    );
  // The sign of inwards puts the thin line on the inner side of its edge: 12 with 1 gives 20, and
  // 68 with -1 gives 60. The diamond is centred on 320, the middle of the band.
  const edge = (y: number, inwards: number) =>
    rect(0, y - 2, 640, 4, { fill: across(metal, 0.6) }) +
    rect(0, y + inwards * 8 - 0.5, 640, 1, { fill: across(metal, 0) }) +
    path(`M304,${y} l16,-9 l16,9 l-16,9 z`, { fill: metal, stroke: dark(metal, 0.6), width: 2 });
  // The cloth goes from 12 to 68 and the edges lie over its borders. The 12 left free above and
  // below hold the diamonds, which stand out by 9.
  const draw = () => rect(0, 12, 640, 56, { fill: across(cloth, 0.92) }) + edge(12, 1) + edge(68, -1);
  return { ...picture(name, 640, 80, draw), stretched: true };
}

/**
 * The word is drawn over two discs, and its outline is a darker form of the inner disc's colour,
 * so the letter stays legible on it.
 */
const seal = (name: string, word: string, colour: string, metal: string, fill: string) =>
  picture(
    name,
    72,
    72,
    () =>
      blob(disc(36, 36, 32), metal, { rim: 4 }) +
      blob(disc(36, 36, 26), colour, { rim: 2 }) +
      label(word, 36, 51, 'banner', { size: 44, width: 6, fill, stroke: dark(colour, 0.7) }),
  );

/** A way to grow stronger, on a medal. */
const way = (name: string, colour: string, sign: () => string) =>
  picture(
    `way_${name}`,
    116,
    116,
    () =>
      blob(disc(58, 58, 54), colours.gold, { rim: 5 }) +
      blob(disc(58, 58, 47), colour, { rim: 3 }) +
      circle(58, 58, 40, { stroke: '#fff', width: 1.5, alpha: 0.25 }) +
      sign(),
  );
/**
 * The heap comes first so that the chest and the gems lie on it, and the sparks go over
 * everything.
 */
const spoils = () =>
  place(240, 84, heap(170, 44)) +
  place(202, 16, chest('open'), 0.66) +
  place(142, 42, coins.gem(), 0.3, -14) +
  place(312, 44, coins.gem(), 0.28, 16) +
  sparks('spoils', 12, 90, 8, 300, 60, '#fff6c0');

/**
 * Returns a function, as way expects for its sign. The key type lets the compiler refuse a name
 * that menuIcons does not have.
 */
const icon = (of: keyof typeof menuIcons) => () => place(17, 16, menuIcons[of](), 0.82);

/**
 * The name of a way only forms its address; the sign is chosen apart from it, so train shows the
 * heroes icon and equip the campaign one.
 */
const pictures = [
  band('band_win', '#33160e', colours.gold),
  band('band_fail', '#1a2234', '#8794a8'),
  picture('spoils', 480, 84, spoils),
  seal('seal_win', '胜', '#c23a2a', colours.gold, '#ffe9a0'),
  seal('seal_fail', '败', '#3c4a66', '#8794a8', '#d4e2f4'),
  way('recruit', '#4a3a8a', () => place(58, 82, places.summoning.draw(), 0.36)),
  way('train', '#2f7a5a', icon('heroes')),
  way('equip', '#8a3a2a', icon('campaign')),
  way('artifact', '#2a5a8a', icon('artifact')),
];

export const entries: Entry[] = [{ atlas: 'res/atlas/jiesuan.atlas', pictures }];
