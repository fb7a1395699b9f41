/*
 * Lays out the result dialog of a fort challenge: crest and light on top, two contestants with the
 * stars between them, then score, rewards and the statistics button. It holds places and names
 * only; the layer that extends it fills them.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { headCell } from '../../../../../ui/parts/heroes/heroes';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import {
  background,
  band,
  board,
  defeatCrest,
  light,
  rewards,
  statisticsButton,
  victoryCrest,
} from '../../../fight/result/outcome/outcomeParts';
import { starRow } from '../parts';

/**
 * The side becomes part of the label's name, lab_nameA or lab_nameB, which lets the layer fill
 * both in one loop. At x 16 and 404 the boxes span 16 to 236 and 404 to 624, mirrored about 320.
 */
const contestant = <const S extends string>(side: S, x: number) =>
  box(
    '',
    { width: 220, height: 140, x, y: 340 },
    headCell({ x: 66 }, side),
    lab(`lab_name${side}`, { ...Words.art, fontSize: 24, centerX: 0, y: 106 }),
  );

export const UI_lianmengzhanjieguo = DialogPage(
  'view/lianmengzhan/UI_lianmengzhanjieguo',
  {},
  background(),
  board(
    light(),
    band('win', 566),
    victoryCrest(),
    defeatCrest(),
    contestant('A', 16),
    starRow('box_stars', 56, { centerX: 0, y: 360 }),
    contestant('B', 404),
    img(
      '',
      { ...Kit.glass, width: 170, height: 46, centerX: 0, y: 438 },
      lab('', { ...Words.art, text: UIText.TEXT_GANG_BATTLE_FIGHTINFO_LAB_9, x: 30, centerY: 0 }),
      lab('lab_score', { ...Words.power, x: 88, centerY: 0 }),
    ),
    rewards(526),
    statisticsButton(724),
  ),
);
