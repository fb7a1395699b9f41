/** Pieces of the summoning circle and of the show of its heroes. */
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { around, blob, circle, disc, edge, line, path, place, rect, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { halo } from '../../../effects/halo';
import { burst, spikes } from '../../../effects/shapes';
import { curl, GOLD, gem, gilt, mirrored, pearl, solid, tassel } from '../../artifacts/parts';
import { roundButton } from '../../kit/buttons';
import { ribbon } from '../../kit/frames';
import { starPath } from '../../kit/marks';
import { type Entry, type Picture, picturesAt } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { crystal, dragonPearl, peachKnot, scoreStar } from './hearts';
import { bambooGorge, heavenlyCourt, peachGarden, starHeight } from './places';

/**
 * Unlike the prefix of the shops, this one ends at the folder, so the names below bring their own
 * btn_ or img_.
 */
const piece = picturesAt('view_assets/zhaomu/img/');

/**
 * The name is just the middle of the address: zhugongfu_bg becomes res/ui/zhugongfu_bg.jpg. All
 * four places get the same room.
 */
const scene = (name: string, draw: () => string): Picture => backdropAt(`res/ui/${name}.jpg`, draw, { room: 300 });

/**
 * Leaves 5 free on every side of the 196 x 84 tab for its rim. chosenTab writes the same shape out
 * again at 13,13, so a change of size or corner belongs in both.
 */
const TAB = roundRect(5, 5, 186, 74, 14);

/**
 * The heart is drawn about 0,0, shrunk and set on 42,42, where the rays start as well. One colour
 * yields the ground, the rays and the edge of the word.
 */
const poolTab = (name: string, word: string, colour: string, heart: () => string) =>
  piece(
    `btn_${name}`,
    196,
    84,
    () =>
      solid(TAB, dark(colour, 0.25), { inside: rays(42, 42, 150, 14, light(colour, 0.6), 0.3) }) +
      edge(TAB, 3.5) +
      place(42, 42, heart(), 0.38) +
      label(word, 126, 52, 'title', { size: 27, width: 6, stroke: dark(colour, 0.75) }),
  );

/**
 * Two wide, faint lines under a sharp one make the shine: where both lie, 0.3 and 0.3 add up to
 * 0.51, and outside that to 0.3. Nothing is filled, so the tab beneath stays visible. The margin
 * is 13 instead of 5 to give the shine room.
 */
const chosenTab = () =>
  [14, 9].map((width) => line(roundRect(13, 13, 186, 74, 14), '#ffe27a', width, 0.3)).join('') +
  line(roundRect(13, 13, 186, 74, 14), '#fff6c8', 4.5) +
  gilt('M92,14 L106,2 L120,14 Z', { rim: 2.5 });

/**
 * The button of 72 leaves 12 at each side of the 96, which puts its middle at 48; the sign must be
 * drawn about 0,0 to sit there. The word stands below the button, which ends at 74.
 */
const tool = (name: string, word: string, colour: string, sign: () => string) =>
  piece(
    `btn_${name}`,
    96,
    96,
    () => place(12, 2, roundButton(72, colour)) + place(48, 37, sign()) + label(word, 48, 88, 'art', { size: 20 }),
  );

/**
 * All three stand on y 19 and grow upwards, since the top is 19 less the height. Together they
 * reach from -20 to 20, so the sign is centred.
 */
const bars = () =>
  [14, 26, 38].map((high, i) => gilt(roundRect(i * 14 - 20, 19 - high, 12, high, 2), { rim: 2.5 })).join('');
/**
 * Three columns 16 apart and two rows 18 apart, with pearls 15 across, so that they stay separate.
 */
const sixPlaces = () => [-16, 0, 16].map((x) => pearl(x, -9, 7.5, '#ff6a4a') + pearl(x, 9, 7.5, GOLD)).join('');

/** The score fills the ring about its glass. */
const scoreRing = () =>
  circle(50, 50, 36, { fill: '#2a1430' }) +
  edge(disc(50, 50, 39), 6) +
  place(
    50,
    50,
    around(4, () => gem(0, -41, 3, '#d63c2e'), 45),
  );

/** Black lacquer between two golden wings of cloud. */
const nameBoard = () =>
  place(
    260,
    56,
    mirrored(
      gilt('M170,-30 Q214,-50 252,-34 Q226,-26 222,-12 Q244,-12 254,2 Q228,4 218,14 Q230,24 230,36 Q196,40 170,28 Z') +
        curl(210, -2, 1.2, '#8a4a0c'),
    ) +
      solid('M-166,-44 H166 L196,0 L166,44 H-166 L-196,0 Z', '#4a1428', {
        inside: glow(0, 0, 190, '#c8402c', 0.7, 50),
      }) +
      edge('M-166,-44 H166 L196,0 L166,44 H-166 L-196,0 Z', 5),
  );

/** A hanging banner with the hero's rank, from top to bottom. */
const rankBanner = (name: string, word: string, colour: string) =>
  piece(
    name,
    88,
    250,
    () =>
      tassel(44, 196, 40) +
      solid('M12,14 H76 V174 L44,202 L12,174 Z', colour) +
      line('M19,22 V171 L44,193 L69,171 V22', GOLD, 2) +
      gilt(roundRect(3, 6, 82, 13, 6), { rim: 3 }) +
      [...word]
        .map((sign, i) => label(sign, 44, 84 + i * 62, 'banner', { size: 52, width: 8, stroke: dark(colour, 0.7) }))
        .join(''),
  );

/**
 * The golden discs reach 44 from the middle and the red one covers them up to 37, leaving a
 * scalloped edge. Sixteen of them stand about 14 apart and are 16 wide, so they close up without
 * gaps.
 */
const famousSeal = () =>
  place(
    48,
    48,
    around(16, () => gilt(disc(0, -36, 8), { rim: 2.5 })) +
      solid(disc(0, 0, 37), '#b8241c', { rim: 3 }) +
      circle(0, 0, 32, { stroke: '#ffe9a0', width: 1.6 }) +
      label('名将', 0, 10, 'title', { size: 29, width: 4, stroke: '#5a0c08' }),
  );

/**
 * The red disc of 37 is just larger than the 36 given to the spikes and hides where they begin.
 * The word is outside the shifted group, so its place counts from the corner of the picture.
 */
const newMark = () =>
  glow(64, 64, 64, '#ffd24a', 0.8) +
  place(
    64,
    64,
    spikes(62, 36, 14, '#ffe27a', 1) + blob(disc(0, 0, 37), '#e8321f', { rim: 3.5 }) + edge(disc(0, 0, 37), 3),
  ) +
  label('新', 64, 81, 'banner', { size: 52, width: 7, fill: '#fffbe8' });

/**
 * Each bright facet fills one half of a point and, repeated five times, makes the star look
 * folded. At 36 it is longer than the star's 33 and relies on being drawn inside the outline.
 */
const largeStar = () =>
  glow(40, 42, 40, '#ffd24a', 0.9) +
  blob(starPath(40, 42, 33, 0.5), '#ffc21c', {
    rim: 3,
    rimColour: '#7a3a08',
    inside: place(
      40,
      42,
      around(5, () => path('M0,0 V-36 L-11,-14 Z', { fill: '#fffbe0', alpha: 0.6 })),
    ),
  });

/**
 * The width of 440 is that of img_band, the picture it serves, and must change with it.
 */
const fadingStrip = (y: number, height: number, colour: string, alpha: number) => {
  // 0 and 1 leave no remainder and become fully clear, while 0.2 and 0.8 get the alpha. The strip
  // is thus even from 88 to 352 and fades out towards both ends.
  const stops = [0, 0.2, 0.8, 1].map((at) => [at, colour, at % 1 ? alpha : 0] as const);
  // The last four numbers turn the gradient from left to right.
  return rect(0, y, 440, height, { fill: gradient(stops, 0, 0, 1, 0) });
};
/** Behind words. */
const band = () => fadingStrip(0, 44, '#140a24', 0.8) + fadingStrip(0, 2, GOLD, 1) + fadingStrip(42, 2, GOLD, 1);

/**
 * The rays reach 80, the edge of the picture, and the halo lies over them with a radius of 72. The
 * two lights differ in colour alone.
 */
const slotLight = (name: string, colour: string) =>
  piece(name, 160, 160, () => rays(80, 80, 80, 12, light(colour, 0.3), 0.85) + halo(80, 80, 72, colour, 0.9));

/**
 * The places are pictures of their own, while the pieces share an atlas. A drawing made about 0,0
 * has to be moved to the middle of its piece here, as the star of the score to 30,30 of 60 and the
 * burst to 70,70 of 140; otherwise three quarters of it would be cut off.
 */
export const entries: Entry[] = [
  {
    pictures: [
      scene('zhaomu_putong', bambooGorge),
      scene('zhaomu_gaoji', heavenlyCourt),
      scene('zhaomu_youqing', peachGarden),
      scene('zhugongfu_bg', starHeight),
    ],
  },
  {
    atlas: 'res/atlas/view_assets/zhaomu.atlas',
    pictures: [
      poolTab('normal', '普通召唤', '#2a9ab0', crystal),
      poolTab('special', '高级召唤', '#d0482c', dragonPearl),
      poolTab('friend', '友情召唤', '#b05aa8', peachKnot),
      piece('img_select', 212, 100, chosenTab),
      tool('info', '概率详情', '#2f6f8c', bars),
      tool('formation', '推荐阵容', '#2f8a6a', sixPlaces),
      piece('img_scorering', 100, 100, scoreRing),
      piece('img_score', 60, 60, () => place(30, 30, scoreStar())),
      piece('img_round', 70, 70, () => circle(35, 35, 35, { fill: '#fff' })),
      piece('img_band', 440, 44, band),
      piece(
        'img_title',
        382,
        84,
        () => place(0, 8, ribbon(382)) + label('英雄降临', 191, 56, 'banner', { size: 48, width: 9 }),
      ),
      slotLight('img_light4', '#c05af0'),
      slotLight('img_light5', '#ffb82a'),
      piece('img_flash', 140, 140, () => place(70, 70, burst(68, '#a8d8ff'))),
      { ...piece('img_white', 8, 8, () => rect(0, 0, 8, 8, { fill: '#fff8e8' })), stretched: true },
      piece('img_name', 520, 112, nameBoard),
      rankBanner('img_quality3', '史诗', '#7a34b8'),
      rankBanner('img_quality4', '传说', '#c8321f'),
      piece('img_famous', 96, 96, famousSeal),
      piece('img_new', 128, 128, newMark),
      piece('img_star', 80, 80, largeStar),
    ],
  },
];
