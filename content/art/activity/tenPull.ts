/** The ten-pull: a diviner under the stars, and the cards that he lays out. */
import { colours, dark } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { circle, ellipse, faded, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { innerStar, middleRing, outerRing } from '../city/summon/wheel';
import type { Entry, Picture } from '../picture';
import { cloud, mountains, sparks } from '../scene/nature';
import { stand } from '../scene/summit';
import { brocade } from './festive';

/**
 * Base of the whole night scene; the far mountains, the foot of the floor and the headline's
 * outline are darker shades of it.
 */
const NIGHT = '#3a2c94';
/**
 * Spread into each card's Picture, so the keys must keep these names. The drawings also use fixed
 * numbers, such as 93 for the middle of 186, which do not follow a change here.
 */
const CARD = { width: 186, height: 350 };

/**
 * Three layers around a common centre, painted from the outer ring to the star.
 */
const wheel = (colour: string) => outerRing(colour) + middleRing(colour) + innerStar(colour);

/**
 * The clouds at y 430 hide the seam where the floor begins. The headline is added after brocade,
 * so it lies over whatever that draws.
 */
const night = () =>
  brocade(
    620,
    880,
    NIGHT,
    sparks('ten-pull', 70, 10, 10, 600, 420, '#ffffff') +
      glow(486, 170, 200, '#a8c8ff', 0.8) +
      circle(486, 160, 112, { fill: '#fff6d8', alpha: 0.92 }) +
      mountains('ten-pull', 620, 440, 130, dark(NIGHT, 0.35), '#7a68c8') +
      stand({ hero: '诸葛亮', x: 478, y: 362, height: 246 }) +
      rect(0, 430, 620, 450, {
        fill: gradient([
          [0, '#5a48b0'],
          [1, dark(NIGHT, 0.7)],
        ]),
      }) +
      [-30, 130, 290, 440].map((x) => cloud(x, 430, 1.7, 0.8, '#c8b8f8')).join('') +
      glow(310, 720, 320, '#b890ff', 0.6, 90) +
      [290, 240].map((r) => ellipse(310, 716, r, r / 4.6, { stroke: '#e0c8ff', width: 2.5, alpha: 0.6 })).join(''),
  ) + label('十连预抽', 32, 122, 'banner', { size: 82, width: 14, align: 'start', stroke: dark(NIGHT, 0.7) });

/**
 * The dash pattern repeats every 36: a long stroke of 22, a gap, a dot of 4, a gap.
 */
const corners = () =>
  path(roundRect(19, 19, CARD.width - 38, CARD.height - 38, 14), { stroke: colours.gold, width: 2, dash: '22 5 4 5' });

/**
 * The wheel is placed by its centre and reduced to 0.3; both texts go on last, over it.
 */
const back = () =>
  brocade(
    CARD.width,
    CARD.height,
    '#6a34b8',
    glow(93, 160, 100, '#e8c8ff', 0.8) +
      faded(0.9, place(93, 160, wheel('#ffe9a0'), 0.3)) +
      sparks('card', 16, 20, 20, 146, 300, '#fff0c0') +
      corners(),
  ) +
  label('？', 92, 192, 'banner', { size: 92, width: 12, stroke: '#2c0c54' }) +
  label('必得五星', 93, 300, 'title', { size: 30, width: 6, stroke: '#2c0c54' });

/**
 * Bears no text or figure: light around 93,120, a shadow at 196 and a dark strip from 240 down.
 */
const face = () =>
  brocade(
    CARD.width,
    CARD.height,
    '#e08a24',
    rays(93, 120, 170, 14, '#fffbe0', 0.5) +
      glow(93, 120, 100, '#fffbe0', 0.9) +
      ellipse(93, 196, 62, 11, { fill: '#6a2a08', alpha: 0.35 }) +
      rect(0, 240, CARD.width, 110, { fill: '#4a1c10', alpha: 0.85 }) +
      line(`M0,240 H${CARD.width}`, colours.gold, 3),
  );

/**
 * The names of the two functions become the file names, back.png and face.png; renaming a function
 * moves its picture.
 */
const cards = Object.entries({ back, face }).map(
  ([name, draw]): Picture => ({ address: `shilian/${name}.png`, ...CARD, room: 200, draw }),
);

/**
 * The background stands alone, while the two cards share an atlas.
 */
export const entries: Entry[] = [
  { pictures: [{ address: 'res/ui/shilian_bg.png', width: 620, height: 880, scale: 1.5, room: 120, draw: night }] },
  { atlas: 'res/atlas/shilian.atlas', pictures: cards },
];
