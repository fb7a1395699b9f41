/*
 * Lays out the bar over a fighter, which `HeroHpBar` fills with pictures and values. Two life bars
 * share one place, `pro_hp2` behind `pro_hp`, so that life just lost shows as a strip past the end
 * of the front one. The glow ends at the alpha it began with, 0.35, so it can loop without a jump.
 */
import { bar, img, lab } from '../../../../../engine/pages/elements';
import { cell, list, Page, timeLine } from '../../../../../engine/pages/page';
import { Words } from '../../../../../ui/parts/Words';
import { FightSkin } from '../fightSkins';
import { FIGHTER_SCALE } from '../layout';

/**
 * Shared by both life bars: if their places differed, the rear one would show even with no life
 * lost.
 */
const LIFE = { x: 22, y: 1, width: 86, height: 13, barGrid: '0,4,0,4' };
/**
 * Six pips with a gap of -0.5 take 6 × 12 - 5 × 0.5 = 69.5, so from x 27 they end at 96.5, just
 * before the anger number at 97.
 */
const PIP = { width: 12, height: 10 };
const SMALL = { ...Words.count, fontSize: 14, stroke: 4 };

/** It undoes the scale of its fighter, so its measures are points of the stage. Two rows stand 112 apart. */
export const UI_HP = Page(
  'view/zhandou/UI_HP',
  { width: 108, height: 26, anchorX: 0.5, anchorY: 0.8, scaleX: 1 / FIGHTER_SCALE, scaleY: 1 / FIGHTER_SCALE },
  img('ani_full', { skin: FightSkin.angerLight, x: 12, y: 3, blend: 'add' }),
  bar('pro_hp2', { ...LIFE, skin: FightSkin.lifeBack, barSkin: FightSkin.lifeLost }),
  bar('pro_hp', LIFE),
  list(
    'lst_nuqi',
    { x: 27, y: 14, repeatX: 6, spaceX: -0.5 },
    cell(
      PIP,
      img('img_bg', { ...PIP, skin: FightSkin.pipEmpty }),
      img('img_full', { ...PIP, skin: FightSkin.pipFull }),
      img('img_full2', PIP),
    ),
  ),
  lab('fot_anger', { ...SMALL, color: '#ffd95a', x: 97, y: 10 }),
  img('img_bg', { skin: FightSkin.campBack, x: -1, y: -3 }),
  img('img_camp', { width: 26, height: 26, x: 0, y: -2 }),
  img('img_profession', { width: 30, height: 30, x: -3, y: -4 }),
  lab('lab_name', { ...SMALL, x: -4, y: 21 }),
  // It stands on its lower edge: a second row lies over the first.
  list(
    'lst_buf',
    { x: 24, y: 1, anchorY: 1, repeatX: 4, spaceX: 1, spaceY: 1 },
    cell({ width: 20, height: 20 }, img('img_buf', { width: 20, height: 20 })),
  ),
  timeLine('ani_glow', [
    { node: 'ani_full', at: 0, values: { alpha: 0.35 } },
    { node: 'ani_full', at: 400, values: { alpha: 1 }, ease: 'cubicOut' },
    { node: 'ani_full', at: 900, values: { alpha: 0.35 }, ease: 'cubicInOut' },
  ]),
);
