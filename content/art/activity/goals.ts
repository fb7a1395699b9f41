/** The banners of the races and of the practice, and the windows of the seven days and the campaign log. */
import { colours, dark, light, mix } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { circle, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { coins } from '../common/coins';
import { book, ingot, order } from '../common/tokens';
import { chest } from '../kit/chest';
import type { Entry, Picture } from '../picture';
import { banner as flag } from '../scene/building';
import { cloud, crane, lotus, mountains, sparks } from '../scene/nature';
import { stand } from '../scene/summit';
import { type Banner, banner } from './banner';

/** The page lays the headline of its race over the banner. */
const race = (name: string, { headline, ...look }: Banner): Picture[] => [
  banner(`chongbang_${name}`, { ...look, headline: '' }),
  {
    address: `res/ui/chongbang_${name}.png`,
    width: 360,
    height: 96,
    // The words get a picture of their own, 360 wide, with 180 as its middle. Their outline is
    // derived from `look.colour`, the same colour that the banner receives, so a race that changes
    // its colour changes both pictures together.
    draw: () => label(headline, 180, 76, 'banner', { size: 78, width: 14, stroke: dark(look.colour, 0.72) }),
  },
];

/**
 * Even indices are ingots at y 322 and odd ones gold coins at y 308, so x 330 and 372 make one
 * pair and 548 and 584 the other. Each coin comes after its ingot and overlaps it.
 */
const riches = () =>
  [330, 372, 548, 584].map((x, i) => place(x, 322 - (i % 2) * 14, i % 2 ? coins.gold() : ingot(), 0.7)).join('');

/**
 * Holds what differs between the windows. Positions are in units of the 600 × 900 picture, and
 * `scene` and `front` are finished drawings, not functions.
 */
interface Window {
  headline: string;
  /**
   * The gradient of the cloth and the outline of the headline are both derived from this.
   */
  colour: string;
  /**
   * Goes to `stand`, which sets the hero at y 296. Whatever lies below `waist` is clipped away.
   */
  hero: string;
  /** What is seen behind the headline, down to the sheet. */
  scene: string;
  /** The parchment that the rows lie on. */
  sheet: readonly [top: number, bottom: number];
  /** Where the hero is cut off, and what lies before. */
  waist: number;
  /**
   * Painted over the hero and the gold rim but under the sheet and the headline. It is not clipped
   * to the cloth, so it must keep inside the frame by its own measures.
   */
  front: string;
}

/** A window of 600 × 900, whose hero stands out over its upper edge. */
function window({ headline, colour, hero, scene, sheet: [top, bottom], waist, front }: Window): string {
  // The rim is 12 wide and lies half outside this outline, so the cloth keeps 7 from the sides: 7
  // - 6 = 1 on the left and 593 + 6 = 599 on the right. The same outline clips the rays and the
  // scene.
  const cloth = roundRect(7, 46, 586, 847, 24);
  const face = gradient([
    [0, dark(colour, 0.25)],
    [0.2, light(colour, 0.25)],
    [0.34, colour],
    [1, dark(colour, 0.55)],
  ]);
  // `sheet` gives two heights on the page, not a height and a length, hence the subtraction: 352
  // and 750 make a sheet 398 high. The bottom must stay greater than the top.
  const sheet = roundRect(18, top, 564, bottom - top, 12);
  return (
    path(cloth, { fill: face }) +
    clipped(cloth, rays(450, 130, 420, 22, '#fff4d0', 0.16) + glow(450, 130, 190, '#fff0c0', 0.7) + scene) +
    path(cloth, { stroke: colours.rim, width: 12 }) +
    path(cloth, { stroke: colours.gold, width: 7 }) +
    clipped(roundRect(0, 0, 600, waist, 0), stand({ hero, x: 466, y: 296, height: 250 })) +
    front +
    path(sheet, { fill: colours.paperHigh }) +
    path(sheet, { stroke: colours.gold, width: 3 }) +
    label(headline, 30, 116, 'banner', { size: 76, width: 14, align: 'start', stroke: dark(colour, 0.72) })
  );
}

const DAWN = '#2f7fb8';
/**
 * Three measures hang together here: the hero is cut at 172, where the dark band of the front
 * begins, and the band ends at 172 + 118 = 290, where the pale ground of the scene begins. Move
 * one and the others must follow, or the cut edge of the hero shows.
 */
const sevenDays = () =>
  window({
    headline: '七日目标',
    colour: DAWN,
    hero: '九天玄女',
    scene:
      mountains('seven goals', 600, 180, 80, mix(DAWN, '#ffffff', 0.3), mix(DAWN, '#fff0d8', 0.7)) +
      crane(356, 78, 0.6) +
      cloud(560, 160, 0.8, 0.7) +
      rect(0, 290, 600, 610, { fill: light(DAWN, 0.7) }) +
      cloud(110, 884, 1.2, 0.7) +
      cloud(500, 890, 1.4, 0.7),
    sheet: [352, 750],
    waist: 172,
    front:
      rect(11, 172, 578, 118, { fill: dark(DAWN, 0.55) }) +
      line('M11,172 H589 M11,290 H589', colours.gold, 3) +
      glow(76, 806, 56, '#ffd88a', 0.7) +
      circle(76, 806, 36, { fill: dark(DAWN, 0.7), stroke: colours.gold, width: 4 }),
  });

const CAMP = '#8a3a2a';
/**
 * The hero is cut at 274, two units below the top of the sheet at 272, so the sheet hides the cut.
 * The dark plaque ends at 178 + 84 = 262 and stays clear of the sheet.
 */
const campaignLog = () =>
  window({
    headline: '征战日志',
    colour: CAMP,
    hero: '韩信',
    scene:
      mountains('campaign log', 600, 280, 120, dark(CAMP, 0.45), CAMP) +
      flag(548, 200, 1.1, '#d8402e') +
      sparks('campaign log', 30, 20, 60, 560, 820, '#ffc070'),
    sheet: [272, 740],
    waist: 274,
    front: path(roundRect(26, 178, 374, 84, 14), { fill: dark(CAMP, 0.7), alpha: 0.8 }),
  });

/**
 * The size must agree with the numbers written into `window`. `draw` is only handed on here; the
 * window is painted when somebody calls it.
 */
const windowPicture = (name: string, draw: () => string): Picture => ({
  address: `res/ui/${name}_bg.png`,
  width: 600,
  height: 900,
  scale: 1.5,
  room: 80,
  draw,
});

/**
 * `race` gives two pictures, the banner and its headline, and so it is spread into the list, while
 * `banner` and `windowPicture` give one each.
 */
export const entries: Entry[] = [
  {
    pictures: [
      ...race('dianjin', { headline: '点金冲榜', colour: '#c88a1e', setting: 'palace', hero: '周瑜', front: riches }),
      ...race('fuben', {
        headline: '副本冲榜',
        colour: '#5a8a2e',
        hero: '黄忠',
        front: () => place(330, 296, chest('ready'), 0.9),
      }),
      ...race('jiaofei', {
        headline: '奇遇冲榜',
        colour: '#8a2e52',
        setting: 'night',
        hero: '花木兰',
        front: () => place(336, 300, order(), 0.8, -8),
      }),
      ...race('saodang', {
        headline: '扫荡冲榜',
        colour: '#34569a',
        hero: '后羿',
        // The flags are given as `scene` and not as `front`, unlike the goods of the other races,
        // so they count as scenery.
        scene: () => flag(370, 390, 1.5, '#d8402e', true) + flag(590, 390, 1.5, '#d8402e'),
      }),
      banner('xiuxing', {
        headline: '修行达标',
        colour: '#5a7f96',
        hero: '南极仙翁',
        front: () => lotus(560, 380, 1) + place(334, 300, book('道', '#2f6fb0'), 0.8, -8),
      }),
      windowPicture('qirimubiao', sevenDays),
      windowPicture('zhengzhanrizhi', campaignLog),
    ],
  },
];
