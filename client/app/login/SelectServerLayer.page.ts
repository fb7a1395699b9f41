/*
 * Lays out the server dialog: a narrow column of groups on the left, the servers of the chosen
 * group on the right, a hint for an empty group, and a row of state icons below. The view fills
 * both lists and switches the hint.
 */
import { UIText } from '../../core/text/UIText';
import { img, lab } from '../../engine/pages/elements';
import { cell, DialogPage, list } from '../../engine/pages/page';
import { emptyHint } from '../../ui/parts/layout/hints';
import { headScene, panel } from '../../ui/parts/layout/panel';
import { Words } from '../../ui/parts/Words';
import { Kit } from '../../ui/tables/Kit';
import { UISkin } from '../../ui/tables/UISkin';

/**
 * The group column starts at x 24 and so ends at 200, 8 before the field on its right.
 */
const LEFT = 176;
/**
 * The field is 4 wider and higher than the list inside it, which leaves a rim of 2: x 208 to 576
 * around 210 to 574.
 */
const RIGHT = 364;
/** The lists, below the scene. */
const [TOP, HEIGHT] = [168, 598];

export const UI_xuanfuwuqi = DialogPage(
  'view/login/UI_xuanfuwuqi',
  {},
  panel(
    UIText.TEXT_SELECT_SERVER_TITLE,
    { height: 850 },
    headScene('servers'),
    list(
      'list_group',
      { x: 24, y: TOP, width: LEFT, height: HEIGHT, repeatX: 1 },
      cell(
        { width: LEFT, height: 84 },
        img(
          'img_group',
          { ...Kit.btn_small_wood, width: LEFT, height: 78 },
          lab('lab_group', { ...Words.art, centerX: 0, centerY: -3, align: 'center' }),
        ),
      ),
    ),
    img('', { ...Kit.field, x: 208, y: TOP, width: RIGHT + 4, height: HEIGHT }),
    list(
      'list_server',
      { x: 210, y: TOP + 2, width: RIGHT, height: HEIGHT - 4, repeatX: 1 },
      cell(
        { width: RIGHT, height: 92 },
        img(
          'img_server',
          { ...Kit.row, x: 6, y: 4, width: RIGHT - 12, height: 84 },
          lab('lab_server', { ...Words.head, fontSize: 24, x: 18 }),
          lab('lab_role', { ...Words.note, x: 18, y: 46 }),
          img('img_state', { right: 14, centerY: 0 }),
        ),
      ),
    ),
    emptyHint('box_empty', UIText.TEXT_SELECT_SERVER_TIP, { x: 190, y: 360 }),
    ...UISkin.SERVER_STATE_SKIN.map((skin, state) => img('', { skin, centerX: (state - 1.5) * 90, y: 782 })),
  ),
);
