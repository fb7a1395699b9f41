/*
 * Builds the box `img_culture`, placed at `ROLE_SHEET`, as one tree of parts read from top to
 * bottom: four values, the skill list, a line with level and stage, then the cost beside the
 * action button. It holds no state and fills in no hero data; the named parts are there for other
 * code to fill and switch. Several parts share the bottom strip, so the hero's state has to decide
 * which of them shows: `img_maxlv` lies over `box_cost`, and the two buttons lie on each other.
 */
import { UIText } from '../../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../../engine/pages/elements';
import { list } from '../../../../../../engine/pages/page';
import { btnGold } from '../../../../../../ui/parts/controls/buttons';
import { heading } from '../../../../../../ui/parts/layout/panel';
import { BAD, BROWN, Words } from '../../../../../../ui/parts/Words';
import { skillCell } from '../../../../../../ui/popups/hero/skillCell';
import { Kit } from '../../../../../../ui/tables/Kit';
import { ROLE_SHEET } from '../roleSheet';
import { stagePips } from './stagePips';

/**
 * The shared height of the level and stage texts and of the pips, so that they stay on one line
 * when it moves.
 */
const LEVEL = 192;
/**
 * Both buttons take this place and start hidden, so none shows until other code picks one. It
 * begins at 380, just right of the cost box, which ends at 10 + 360 = 370. `lab_needstar` borrows
 * x and width alone, and so does not start hidden.
 */
const ACTION = { x: 380, y: 226, width: 180, visible: false };

/**
 * A field with a fixed caption on the left and the number on the right; `name` goes to the
 * number's label, the one part to be filled later. Columns step by 140 and are 136 wide, which
 * leaves 4 between them: column 3 runs from 426 to 562, within the sheet's 568.
 */
const value = <const N extends string>(name: N, text: string, column: number) =>
  img(
    '',
    { ...Kit.field, x: 6 + column * 140, y: 8, width: 136, height: 38 },
    lab('', { ...Words.note, leading: 0, fontSize: 18, text, x: 9, centerY: 0 }),
    lab(name, { ...Words.body, leading: 0, fontSize: 20, right: 9, centerY: 0 }),
  );

/** The first tab: values, skills, level and stage, and what the next step costs. */
export const culturePart = () =>
  box(
    'img_culture',
    ROLE_SHEET,
    value('lab_attack', '攻击', 0),
    value('lab_defence', '防御', 1),
    value('lab_speed', '速度', 2),
    value('lab_life', '生命', 3),
    heading(UIText.TEXT_ROLE_INFO1, { centerX: 0, y: 52, width: 500 }),
    list('list_skill', { centerX: 0, y: 90, height: 96, spaceX: 44, direction: 'horizontal' }, skillCell()),
    lab('', { ...Words.body, color: BROWN, text: UIText.TEXT_ROLE_INFO3, x: 14, y: LEVEL }),
    lab('lab_level', { ...Words.body, x: 80, y: LEVEL }),
    lab('lab_lvmax', { ...Words.body, color: BROWN, y: LEVEL }),
    lab('', { ...Words.body, color: BROWN, text: UIText.TEXT_ROLE_INFO2, x: 196, y: LEVEL }),
    stagePips('list_stage', 24, { x: 260, y: LEVEL }),
    img(
      'box_cost',
      { ...Kit.field, x: 10, y: 232, width: 360, height: 58 },
      img('img_gold', { ...Kit.cur_gold, x: 14, y: 7, width: 44, height: 44 }),
      lab('lab_gold', { ...Words.body, leading: 0, x: 64, centerY: 0 }),
      img('img_exp', { ...Kit.cur_exp, x: 186, y: 7, width: 44, height: 44 }),
      lab('lab_exp', { ...Words.body, leading: 0, x: 236, centerY: 0 }),
    ),
    img('img_maxlv', { skin: 'view_assets/hero/img/img_manji.png', x: 40, y: 228, visible: false }),
    btnGold('btn_levelup', UIText.TEXT_ROLE_INFO4, {
      ...ACTION,
      scripts: [['biz/common/component/UILongPressCtrl', { isOnceFlag: false }]],
    }),
    btnGold('btn_advance', UIText.TEXT_ROLE_INFO5, ACTION),
    lab('lab_needstar', { ...Words.body, color: BAD, x: ACTION.x, y: 248, width: ACTION.width, align: 'center' }),
    lab('lab_platform', {
      ...Words.note,
      fontSize: 16,
      color: BAD,
      text: UIText.TEXT_ROLE_INFO15,
      right: 8,
      y: 200,
      visible: false,
    }),
    img(
      'img_holdtip',
      { ...Kit.glass, x: 392, y: 184, width: 156, height: 38, visible: false },
      lab('', { ...Words.art, text: UIText.TEXT_ROLE_INFO19, centerX: 0, centerY: 0 }),
    ),
  );
