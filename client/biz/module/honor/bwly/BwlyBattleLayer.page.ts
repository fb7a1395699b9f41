/*
 * Lays out the battle panel from top to bottom: the picture with the guard and his life, the
 * actions, the damage ranking, and the player's own result beside the rewards button. The small
 * builders make the parts that repeat or would crowd the main tree. Parts with a name are filled
 * or switched by the class that extends this page, while the fixed words beside them have an empty
 * name and their text set here.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, btn, img, lab, skeleton } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { barText, progressBar } from '../../../../ui/parts/controls/bars';
import { btnGold, btnHelp, btnSmallGreen, btnSmallRed } from '../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { headCell } from '../../../../ui/parts/heroes/heroes';
import { bubble, emptyHint } from '../../../../ui/parts/layout/hints';
import { heading, panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { rankPlate, rankShine } from '../../../../ui/parts/players/ranks';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * Both action boxes take this same place, so only one of them may be visible at a time;
 * `BwlyBattleLayer` picks it by the player's side. The place ends at 364 + 104 = 468, just above
 * the heading of the ranking at 472.
 */
const ACTIONS = { x: 26, y: 364, width: 548, height: 104 };

/**
 * The picture and all that lies on it. Nested parts are placed from the corner of their parent:
 * the plate with the life bar starts at 226 and ends at 308, within the picture's height of 312.
 * The guard's figure stands at 222, right above that plate, so moving one calls for moving the
 * other.
 */
const rampart = () =>
  img(
    '',
    { skin: 'res/ui/bwly_rampart.jpg', x: 26, y: 44, width: 548, height: 312 },
    skeleton('sk_guard', { x: 150, y: 222, scaleX: 0.76, scaleY: 0.76 }),
    bubble('lab_taunt', { x: 256, y: 56, width: 220, height: 104 }),
    img(
      '',
      { ...Kit.glass_line, x: 250, y: 8, width: 290, height: 34 },
      lab('', { ...Words.art, text: UIText.TEXT_BWLY_BATTLE_INFO3, x: 26, centerY: 0 }),
      lab('lab_time', { ...Words.power, fontSize: 22, x: 166, centerY: 0 }),
    ),
    img(
      '',
      { ...Kit.glass_line, x: 320, y: 184, width: 220, height: 34 },
      lab('', { ...Words.art, text: UIText.TEXT_BWLY_BATTLE_INFO2, x: 26, centerY: 0 }),
      lab('lab_bonus', { ...Words.power, fontSize: 22, x: 130, centerY: 0 }),
    ),
    img(
      '',
      { ...Kit.glass, x: 6, y: 226, width: 536, height: 82 },
      headCell({ size: 64, x: 12, y: 6 }),
      lab('', { ...Words.power, text: UIText.TEXT_BWLY_BATTLE_INFO5, fontSize: 20, x: 90, y: 12 }),
      lab('lab_guard', { ...Words.art, fontSize: 22, x: 164, y: 11 }),
      progressBar('prg_life', { x: 88, y: 44, width: 434, height: 28, fill: 'red' }, barText('lab_life')),
    ),
    btnHelp('btn_help', { x: 4, y: 4 }),
  );

/** A round sign with its word. The time that it still rests stands apart, so that it does not turn grey with it. */
const support = <const N extends string>(name: N, text: string, x: number) =>
  [
    btn(
      `btn_${name}`,
      pressable({ x, width: 100, height: 104 }),
      img('', { skin: `bwly/${name}.png`, centerX: 0, width: 88, height: 88 }),
      lab('', { ...Words.button2, text, centerX: 0, y: 76 }),
    ),
    lab(`lab_${name}`, {
      ...Words.count,
      fontSize: 17,
      stroke: 4,
      x,
      y: 34,
      width: 100,
      align: 'center',
      mouseEnabled: false,
    }),
  ] as const;

/**
 * One row of the damage ranking. The suffix 'Row' keeps the names of this head apart from those of
 * the guard's head above, and `showHead` must be given the same suffix to fill it. The row and its
 * shine share the height of 84.
 */
const damageRow = () =>
  listRow(
    84,
    rankShine(84),
    rankPlate({ x: 4, y: 12 }),
    headCell({ size: 64, x: 104, y: 6 }, 'Row'),
    lab('lab_nickname', { ...Words.head, fontSize: 24, x: 186, y: 13 }),
    lab('lab_damage', { ...Words.note, x: 186, y: 47 }),
  );

/**
 * `support` gives a button and its time label, and the spread puts both straight into the box:
 * 'raid' becomes `btn_raid` and `lab_raid`. The ranking and the hint for an empty one lie over
 * each other, so the hint is to be shown only when there are no rows. The list ends at 506 + 268 =
 * 774, which leaves room for the own result at 780.
 */
export const UI_bwly_zhandou = DialogPage(
  'view/baoweiluoyang/UI_bwly_zhandou',
  {},
  panel(
    UIText.TEXT_BWLY_BATTLE_INFO0,
    { height: 872 },
    rampart(),
    box(
      'box_attackers',
      ACTIONS,
      ...support('inspire', '鼓舞', 14),
      btnGold('btn_attack', UIText.TEXT_BWLY_BATTLE_INFO13, { x: 174, y: 4, width: 200 }),
      img('img_clock', { skin: 'tongyong/img_shizhong.png', x: 198, y: 76, width: 28, height: 28 }),
      lab('lab_attack', { ...Words.body, x: 224, y: 79, width: 100, align: 'center' }),
      btnSmallRed('btn_reset', UIText.TEXT_BWLY_BATTLE_INFO11, { x: 418, y: 8, width: 116 }),
    ),
    box(
      'box_guards',
      ACTIONS,
      ...support('treatment', '医疗', 64),
      ...support('rescue', '急救', 224),
      ...support('raid', '袭营', 384),
    ),
    heading(UIText.TEXT_BWLY_BATTLE_INFO6, { x: 80, y: 472 }),
    list('list_rank', { x: 26, y: 506, width: 548, height: 268, repeatX: 1 }, damageRow()),
    emptyHint('box_empty', UIText.TEXT_BWLY_BATTLE_INFO9, { x: 100, y: 546 }),
    img(
      'box_own',
      { ...Kit.row_on, x: 26, y: 780, width: 396, height: 68 },
      lab('', { ...Words.note, text: UIText.TEXT_BWLY_BATTLE_INFO7, x: 18, centerY: 0 }),
      lab('lab_ownRank', { ...Words.body, x: 108, centerY: 0 }),
      lab('', { ...Words.note, text: UIText.TEXT_BWLY_BATTLE_INFO8, x: 194, centerY: 0 }),
      lab('lab_ownDamage', { ...Words.body, x: 264, centerY: 0 }),
    ),
    btnSmallGreen('btn_rewards', UIText.TEXT_BWLY_BATTLE_INFO10, { x: 430, y: 782, width: 144 }),
  ),
);
