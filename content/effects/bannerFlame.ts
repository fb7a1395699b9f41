/*
 * Builds one clip, `burn`, in which fifteen flames catch from left to right while ten sparks fly
 * off. Two loops fill shared records of parts, bones and shades, which `puppetOf` joins at the
 * end, so a part needs the same name in each. The flicker comes from sine waves of the indices,
 * not from chance, so the keys are the same at each build.
 */
import type { Key, Shade } from '../skeleton/clip';
import { puppetOf, type Thing } from '../skeleton/puppet';
import type { Puppet } from '../skeleton/skeleton';
import { halo } from './halo';
import { tongue } from './powers';
import { star } from './shapes';

const LENGTH = 1.3;
const FLICKER = 0.11;
/** The upper edge of the band, behind which the flames stand. */
const EDGE = -48;

const flame = (bend: number) =>
  tongue(96, 76, '#e8461a', bend) + tongue(72, 52, '#ff9a2a', bend * 0.8) + tongue(46, 30, '#ffe27a', bend * 0.5);

/** Fire runs along the banner of a rage skill from the caster's end, which is the left; the middle is 0,0. */
export function bannerFlame(): Puppet {
  const things: Record<string, Thing> = {
    heat: { svg: halo(0, 0, 460, '#ff6a1e', 0.7, 170), x: -110, add: true, detail: 0.15 },
  };
  const bones: Record<string, Key[]> = {};
  const shades: Record<string, Shade[]> = {
    heat: [
      { at: 0, alpha: 0 },
      { at: 0.25, alpha: 1 },
      { at: LENGTH, alpha: 0.4 },
    ],
  };
  for (let i = 0; i < 15; i++) {
    // Flame 0 catches at 0.06, flame 14 at 0.06 + 14 * 0.018 = 0.312; until then its scale is held
    // at 0.
    const caught = 0.06 + i * 0.018;
    // Highest around the head, dying down towards the far end.
    const size = (i < 5 ? 1.45 : 1.25 - i * 0.05) * (i % 2 ? 0.78 : 1);
    // Rounding down keeps the last lick inside the clip: flame 0 has 1.24 / 0.11, so 11 licks, the
    // last at 1.27.
    const licks = Array.from({ length: Math.floor((LENGTH - caught) / FLICKER) }, (_, k): Key => {
      const wave = Math.sin(k * 2.1 + i * 1.7);
      return {
        at: caught + (k + 1) * FLICKER,
        scaleX: size * (1 - wave * 0.12),
        scaleY: size * (1 + wave * 0.24),
        turn: wave * 7 - 10,
      };
    });
    things[`flame${i}`] = { svg: flame(i % 2 ? 14 : -10), x: -440 + i * 52, y: EDGE, detail: 0.7 };
    bones[`flame${i}`] = [{ at: 0, scaleX: 0, scaleY: 0 }, { at: caught, scaleX: 0, scaleY: 0 }, ...licks];
  }
  for (let i = 0; i < 10; i++) {
    // Five starting times, each used twice; the latest spark runs from 0.63 to 1.23, within the
    // clip.
    const from = 0.15 + (i % 5) * 0.12;
    const to = from + 0.6;
    things[`spark${i}`] = { svg: star(14, '#ffc04a'), x: -400 + i * 66, y: EDGE - 20, add: true, detail: 0.6 };
    bones[`spark${i}`] = [
      { at: from },
      { at: to, ease: 'out', x: 60 + (i % 3) * 24, y: 110 + (i % 4) * 22, turn: 140 },
    ];
    shades[`spark${i}`] = [
      { at: 0, alpha: 0 },
      { at: from, alpha: 0 },
      { at: from + 0.08, alpha: 1 },
      { at: to, alpha: 0 },
    ];
  }
  return puppetOf(things, { burn: { length: LENGTH, bones, shades } }, 1, 1.4);
}
