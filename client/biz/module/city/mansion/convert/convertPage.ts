/*
 * Builds the nodes of the conversion page. The heroes, the wheel and the flash share `box_pair`,
 * so `Converting` can lower them with one tween, while the list sits in `box_choice` and can be
 * hidden on its own. Nodes of the two heroes differ just by `Left` or `Right` in their names,
 * which lets `showHero` fill either side.
 */
import { box, img, lab, skeleton } from '../../../../../engine/pages/elements';
import { btnGold, btnHelp, btnWood } from '../../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { heroGrid } from '../../../../../ui/parts/heroes/heroes';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { frame } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { backdrop, mansionPicture, SCREEN } from '../mansionParts';

/**
 * The heroes stand 152 to either side of the wheel's centre at 320. Pictures, figures and the tap
 * area hang on these values: `box_figure` covers x 88 to 248 and y 300 to 530, over the left hero.
 */
const [LEFT, RIGHT, FEET] = [168, 472, 520];
/**
 * The skeletons look to the left by themselves, so the left hero gets -0.92 as `scaleX` and turns
 * to face the other.
 */
const FIGURE = 0.92;
const CAMP = 72;

/**
 * Takes the centre and returns the corner: 260 by 340 around (168, 470) starts at (38, 300).
 * Without a height the picture is square. The wheel overrides `x` and `y` again, because its
 * anchors of 0.5 already refer to the centre.
 */
const picture = (name: string, x: number, y: number, width: number, height = width) => ({
  skin: mansionPicture(name),
  x: x - width / 2,
  y: y - height / 2,
  width,
  height,
});

/** A hero with name, camp and stars. The right one looks to the left. */
const stand = <const S extends 'Left' | 'Right'>(side: S, x: number) =>
  box(
    `box${side}`,
    { x, y: FEET },
    skeleton(`sk${side}`, { scaleX: side === 'Left' ? -FIGURE : FIGURE, scaleY: FIGURE }),
    img(
      '',
      { ...Kit.name_plate, x: -86, y: 26, width: 172, height: 38 },
      img(`imgCamp${side}`, { x: -16, y: -4, width: 46, height: 46 }),
      lab(`labName${side}`, { ...Words.name, fontSize: 24, centerX: 10, centerY: -1 }),
    ),
    box('', { x: -86, y: 66, width: 172 }, img(`imgStar${side}`, { centerX: 0 })),
  );

/**
 * Buttons are 72 wide with gaps of 16, so camp 4 starts at 4 * 88 = 352. They are added in the
 * order of the camp numbers, and `Converting` passes them on as a plain row of children, so that
 * order must stay.
 */
const campButton = (camp: 0 | 1 | 2 | 3 | 4) =>
  box(
    '',
    pressable({ x: camp * (CAMP + 16), width: CAMP, height: CAMP }),
    img('', { ...Kit.camp_on, name: 'img_select', visible: false }),
    img('', Kit[`camp_${camp}`]),
  );

/** Two heroes face each other across the wheel of rebirth. `Converting` runs it. */
export const convertPage = () =>
  box(
    'box_convert',
    SCREEN,
    backdrop('res/ui/zhaixinglou_lunhui_bg.jpg'),
    box(
      'box_pair',
      SCREEN,
      img('img_wheel', { ...picture('img_wheel', 0, 0, 320), x: 320, y: 404, anchorX: 0.5, anchorY: 0.5 }),
      img('', picture('img_stand1', LEFT, FEET - 50, 260, 340)),
      img('', picture('img_stand2', RIGHT, FEET - 50, 260, 340)),
      img('img_add', picture('img_add', LEFT, FEET - 100, 130, 210)),
      img('img_result', picture('img_result', RIGHT, FEET - 100, 130, 210)),
      stand('Left', LEFT),
      stand('Right', RIGHT),
      box('box_figure', { x: LEFT - 80, y: FEET - 220, width: 160, height: 230 }),
      img('img_flash', { ...picture('img_flash', RIGHT, FEET - 110, 360), alpha: 0 }),
    ),
    frame(
      'box_choice',
      { x: 20, y: 664, height: 344 },
      box('box_camp', { x: 109, y: 42, scaleX: 0.9, scaleY: 0.9 }, ...([0, 1, 2, 3, 4] as const).map(campButton)),
      heroGrid('list_hero', { x: 43, y: 112, width: 520, height: 204, repeatX: 5, spaceY: 8 }),
      emptyHint('box_empty', '没有可置换的4星或5星英雄', { x: 100, y: 116 }),
    ),
    btnGold(
      'btn_change',
      '',
      { x: 210, y: 622, width: 220 },
      img('img_changeCost', { x: 24, y: 12, width: 42, height: 42 }),
    ),
    btnWood('btn_cancel', '', { x: 78, y: 840 }),
    btnGold('btn_ok', '', { x: 382, y: 840 }),
    btnHelp('btn_convertHelp', { x: 14, y: 334 }),
  );
