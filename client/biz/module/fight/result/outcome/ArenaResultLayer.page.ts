/*
 * Lays out the end of a battle between two players: the crests for both outcomes, the two
 * contestants side by side, the rewards and the button for the statistics.
 */
import { box, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { headCell } from '../../../../../ui/parts/heroes/heroes';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { scoreChange } from '../scoreChange';
import { background, band, board, defeatCrest, light, rewards, statisticsButton, victoryCrest } from './outcomeParts';

/**
 * The side ends the names of the parts, so the view can loop over A and B and build names such as
 * `lab_nameA`. Score and change lie inside `box_score`, so hiding that box hides both. With a
 * width of 250 the boxes cover x 40 to 290 and 350 to 600.
 */
const contestant = <const S extends string>(side: S, x: number) =>
  box(
    '',
    { width: 250, height: 200, x, y: 328 },
    headCell({ x: 81 }, side),
    lab(`lab_name${side}`, { ...Words.art, fontSize: 24, centerX: 0, y: 106 }),
    img(
      `box_score${side}`,
      { ...Kit.glass, width: 236, height: 46, centerX: 0, y: 144 },
      lab('', { ...Words.art, text: '积分', x: 16, centerY: 0 }),
      lab(`lab_score${side}`, { ...Words.power, fontSize: 24, x: 66, centerY: 0 }),
      scoreChange(`lab_change${side}`, { x: 174, centerY: 0 }),
    ),
  );

export const UI_jingjijieguo = DialogPage(
  'view/jingjichang/UI_jingjijieguo',
  {},
  background(),
  board(
    light(),
    band('win', 566),
    victoryCrest(),
    defeatCrest(),
    contestant('A', 40),
    img('', { skin: 'tongyong/zhanli.png', width: 64, height: 64, centerX: 0, y: 344 }),
    contestant('B', 350),
    rewards(542),
    statisticsButton(724),
  ),
);
