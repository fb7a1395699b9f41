/** What hangs on a fighter, the banner of a rage skill, and the panels of the artifacts. */
import { FightSkin } from '../../../client/biz/module/fight/stage/fightSkins';
import { colours, dark, light } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { clipped, gradient, radial } from '../../draw/paint';
import { circle, ellipse, faded, line, path, place, rect, roundRect } from '../../draw/shape';
import { barColours, barFill } from '../kit/bars';
import { goldStops } from '../kit/frames';
import type { Entry, Picture } from '../picture';

/**
 * Draws the pieces shown around a fighter, the banner of a rage skill and the artifact panel, and
 * lists them for one atlas. The addresses come from FightSkin in the client's code, so both sides
 * share one set of constants. This helper joins address, size and draw function into a record;
 * more is spread last, so its fields, such as stretched, are added to the others and would win
 * over them.
 */
const picture = (address: string, width: number, height: number, draw: () => string, more = {}): Picture => ({
  address,
  width,
  height,
  draw,
  ...more,
});

/**
 * The filling is only 24 wide and marked as stretched, unlike its back, which is drawn at the full
 * 86. The three life colours share this one shape.
 */
const life = (address: string, colour: string) =>
  picture(address, 24, 9, () => barFill(24, 9, colour), { stretched: true });
/**
 * Both radii are half the height of their shape, 6.5 of 13 and 5.3 of 10.6, so the ends are true
 * half circles and the rim keeps an even 1.2 all round.
 */
const lifeBack = () =>
  path(roundRect(0, 0, 86, 13, 6.5), { fill: colours.rim }) +
  path(roundRect(1.2, 1.2, 83.6, 10.6, 5.3), { fill: '#2c1a18', stroke: '#d9a650', width: 1 });

/**
 * Full and empty pips share this outline, so exchanging one for the other changes the colour and
 * nothing else.
 */
const pip = (fill: string) => path('M6,0.8 L11,5 L6,9.2 L1,5 Z', { fill, stroke: '#2a0c10', width: 1.4 });

/** Lacquer that runs out in the strokes of a dry brush; the caster's end is at the left. */
function band(colour: string): string {
  // The last four numbers run the gradient from left to right. The colour holds its opacity for 72
  // percent of the way and then fades to nothing; across 916 that is solid up to about 660.
  const along = (fill: string, alpha: number) =>
    gradient(
      [
        [0, fill, alpha],
        [0.72, fill, alpha],
        [1, fill, 0],
      ],
      0,
      0,
      1,
      0,
    );
  // The left side is straight and the right side is torn into points. The longest point reaches
  // 916, the full width of the picture.
  const body = 'M0,10 H860 L780,30 L900,42 L800,60 L916,76 L790,92 L870,108 L760,116 L820,130 H0 Z';
  // Each streak starts 47 further right than the one before, and the lengths run through 300, 390
  // and 480. The last one starts at 408 and ends at 798.
  const streaks = [24, 47, 66, 88, 112].map((y, i) =>
    path(`M${220 + i * 47},${y} l${300 + (i % 3) * 90},-2 l-140,5 Z`, { fill: light(colour, 0.55), alpha: 0.4 }),
  );
  const lacquer =
    rect(0, 10, 916, 120, { fill: along(colour, 0.96) }) +
    rect(0, 84, 916, 46, { fill: along(dark(colour, 0.6), 0.4) }) +
    glow(430, 70, 330, light(colour, 0.25), 0.55, 70);
  // A gold line of 5 over a dark one of 9 leaves 2 of rim above and below. These edges are joined
  // on after the clipping, because the upper one begins at 4.5, above the top of the body at 10,
  // and would be cut.
  const edge = (y: number, length: number) =>
    rect(0, y - 4.5, length, 9, { fill: along(colours.rim, 1) }) +
    rect(0, y - 2.5, length, 5, { fill: along('#ffd66a', 1) });
  return clipped(body, lacquer + streaks.join('')) + edge(9, 880) + edge(131, 830);
}

/**
 * It has the same 168 canvas as headRing and so fits under it when both are put at the same point.
 */
const headBack = () =>
  path(roundRect(4, 4, 160, 160, 28), {
    fill: radial([
      [0, '#ffe9a0'],
      [1, '#c8661e'],
    ]),
  });
/**
 * The outline is inset by 7, half of the wide stroke, so the ring just reaches the edge of the
 * canvas. The narrower gold stroke on the same outline leaves 3 of dark rim on either side.
 */
const headRing = () =>
  path(roundRect(7, 7, 154, 154, 24), { stroke: colours.rim, width: 14 }) +
  path(roundRect(7, 7, 154, 154, 24), { stroke: gradient(goldStops), width: 8 }) +
  [13, 155]
    .map(
      (x) =>
        circle(x, 13, 10, { fill: colours.jade, stroke: colours.rim, width: 3 }) +
        circle(x - 3, 10, 3, { fill: '#fff', alpha: 0.7 }),
    )
    .join('');

const shenqiBack = () =>
  path(roundRect(1, 1, 246, 66, 33), { fill: colours.night, alpha: 0.78 }) +
  path(roundRect(1.5, 1.5, 245, 65, 32.5), { stroke: '#c8963c', width: 2 });
/**
 * The gold stroke is centred on radius 25.5 and reaches 26.8, so 1.2 of the dark disc of 28 stays
 * visible as a rim.
 */
const shenqiSlot = () =>
  circle(28, 28, 28, { fill: colours.rim }) +
  circle(28, 28, 25.5, {
    fill: radial([
      [0, '#7a3c7a'],
      [1, '#2c1638'],
    ]),
    stroke: gradient(goldStops),
    width: 2.6,
  });

/** A pearl of spirit power. */
const lingli = () =>
  circle(26, 26, 25, { fill: colours.rim }) +
  circle(26, 26, 22, {
    fill: radial(
      [
        [0, '#8ae0ff'],
        [0.55, '#2678d8'],
        [1, '#16307a'],
      ],
      0.5,
      0.72,
      0.7,
    ),
    stroke: gradient(goldStops),
    width: 2.6,
  }) +
  faded(0.45, ellipse(26, 14, 12, 6, { fill: '#fff' }) + line('M12,33 Q26,48 40,33', '#c8f4ff', 2));

/**
 * The ellipse fills its 160 by 44 canvas. The dark is even for 55 percent of the radius and is
 * gone at the rim, so no hard edge shows.
 */
const shadow = () =>
  ellipse(80, 22, 80, 22, {
    fill: radial([
      [0.55, colours.night, 0.36],
      [1, colours.night, 0],
    ]),
  });

/**
 * The right banner is the same band mirrored: the caster's end at 0 lands on 916 and the torn end
 * on 0. Without the shift by 916 the mirrored band would lie left of the canvas.
 */
const pictures: readonly Picture[] = [
  picture(FightSkin.shadow, 160, 44, shadow),
  picture(FightSkin.lifeBack, 86, 13, lifeBack),
  life(FightSkin.lifeLeft, barColours.green),
  life(FightSkin.lifeRight, barColours.red),
  life(FightSkin.lifeLost, '#fff0b8'),
  picture(FightSkin.campBack, 28, 28, () => circle(14, 14, 14, { fill: colours.rim })),
  picture(FightSkin.pipEmpty, 12, 10, () => pip('#5a4650')),
  picture(FightSkin.pipFull, 12, 10, () => pip('#ffd84a')),
  picture(FightSkin.angerLight, 100, 32, () => glow(50, 16, 50, '#ff8a1e', 1, 16)),
  picture(FightSkin.bannerLeft, 916, 140, () => band('#c22a1c')),
  picture(FightSkin.bannerRight, 916, 140, () => place(916, 0, band('#5a2aa8'), -1)),
  picture(FightSkin.bannerHeadBack, 168, 168, headBack),
  picture(FightSkin.bannerHeadRing, 168, 168, headRing),
  picture(FightSkin.shenqiBack, 248, 68, shenqiBack),
  picture(FightSkin.shenqiSlot, 56, 56, shenqiSlot),
  picture(FightSkin.lingli, 52, 52, lingli),
];

/**
 * The plates in head.ts name this same atlas, so the path has to be changed in both places to keep
 * them together.
 */
export const entries: Entry[] = [{ atlas: 'res/atlas/fighters.atlas', pictures }];
