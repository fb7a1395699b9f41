/** The panels of the four tabs. They lie on one sheet, and three of them share its foot. */
import { UIText } from '../../../../../../core/text/UIText';
import { box, html, img, lab } from '../../../../../../engine/pages/elements';
import { cell, list } from '../../../../../../engine/pages/page';
import { barText, progressBar } from '../../../../../../ui/parts/controls/bars';
import { btnSmallGold, btnSmallGreen } from '../../../../../../ui/parts/controls/buttons';
import { costSlot } from '../../../../../../ui/parts/goods/costs';
import { GOOD, Words } from '../../../../../../ui/parts/Words';
import { attributeCell } from '../../../../../../ui/popups/attributeCell';
import { Kit } from '../../../../../../ui/tables/Kit';
import { skillHead } from '../../artifactSkill';
import { talentLine } from '../../talentLine';

export const SHEET = { width: 548, height: 378 };
/**
 * The panels all cover the same area, and some are shown together. With mouseThrough, the empty
 * parts of an upper one do not keep taps from the one below.
 */
const PANEL = { ...SHEET, mouseThrough: true };
const INNER = { x: 18, width: 512 };
const TITLE = { ...Words.head, centerX: 0, y: 8 };
/**
 * Two buttons at 54 and 294 lie evenly about 274, the middle of the sheet; the single one at 174
 * has its centre there.
 */
const BUTTON = { y: 308, width: 200 };
const MIDDLE_BUTTON = { ...BUTTON, x: 174 };
const HINT = { ...Kit.glass, x: 54, y: 263, width: 440, height: 40 };
/**
 * The height is two value rows of 46 above a skill row of 92. Two cards and the gap of 56 fill the
 * inner width of 512.
 */
const CARD = { width: 228, height: 184 };

export const forgingPicture = (name: string) => `view_assets/artifact/forging/${name}.png`;

/**
 * Shared by the star panel and the foot, so that the mark stands in the same place on every tab.
 */
const TOP_MARK = { skin: forgingPicture('img_max'), x: 124, y: 278 };

/**
 * lab_added has no x because it is placed right behind the value once that text is known.
 */
const strengthened = (width: number) =>
  cell(
    { width, height: 46 },
    img(
      '',
      { ...Kit.field, width, height: 40 },
      img('img_icon', { width: 30, height: 30, x: 6, y: 5 }),
      lab('lab_value', { ...Words.body, fontSize: 19, x: 40, centerY: 0 }),
      lab('lab_added', { ...Words.body, fontSize: 19, color: GOOD, centerY: 0 }),
    ),
  );

/** An artifact at one star: its attributes above its skill. */
const starCard = () =>
  cell(
    CARD,
    list('list_value', { width: CARD.width, height: 92, repeatX: 1 }, strengthened(CARD.width)),
    img(
      'box_skill',
      { ...Kit.row, y: 92, width: CARD.width, height: 92 },
      img('img_skill', { x: 8, y: 10, width: 72, height: 72 }),
      lab('lab_skill', { ...Words.head, fontSize: 24, x: 86, y: 16 }),
      img('img_star', { x: 86, y: 52 }),
    ),
  );

/**
 * The parts of this box_skill belong to the screen itself, while those of the star cards belong to
 * their cells. The two values of 250 and their gap fill 512.
 */
const strengthening = () =>
  box(
    'box_strong',
    PANEL,
    lab('lab_strong', TITLE),
    list('list_strong', { ...INNER, y: 42, height: 46, spaceX: 12, repeatX: 2 }, strengthened(250)),
    img(
      'box_skill',
      { ...Kit.row, ...INNER, y: 88, height: 166 },
      ...skillHead(),
      lab('lab_info', { ...Words.note, fontSize: 17, x: 20, y: 85, width: 474, wordWrap: true }),
    ),
  );

/**
 * The arrow sits in the gap between the cards, which runs from 246 to 302, with 6 to spare on each
 * side.
 */
const starUp = () =>
  box(
    'box_star',
    PANEL,
    lab('', { ...TITLE, text: UIText.TEXT_SHENQI_INFO_26 }),
    list('list_star', { ...INNER, y: 42, height: CARD.height, spaceX: 56, repeatX: 2 }, starCard()),
    img('', { ...Kit.arrow_right, x: 252, y: 110, width: 44, height: 44 }),
    btnSmallGold('btn_star', '升星', MIDDLE_BUTTON),
  );

/**
 * Also used at the top star, so it holds both the button and the mark; only one of them is shown
 * at a time.
 */
const activation = () =>
  box(
    'box_active',
    PANEL,
    lab('lab_active', TITLE),
    list('list_active', { ...CARD, x: 160, y: 42, repeatX: 1 }, starCard()),
    btnSmallGreen('btn_active', '激活', MIDDLE_BUTTON),
    img('img_topstar', TOP_MARK),
  );

/**
 * A panel of its own because it goes with the activation card as well as with the star pair. The
 * bar at 234 starts below the cards, which end at 226.
 */
const shards = () =>
  box(
    'box_shards',
    PANEL,
    progressBar('prg_shards', { x: 94, y: 234, width: 360, fill: 'blue' }, barText('lab_shards')),
    // One pane over parchment is too light for the hint's green.
    img('', HINT),
    img('', HINT, html('html_shards', { ...Words.body, x: 8, y: 7, width: 425, align: 'center' })),
  );

/**
 * Ten flames of 48 fill the row of 480. They share one picture, and the unlit ones are only greyed
 * and faded when drawn.
 */
const forging = () =>
  box(
    'box_forging',
    PANEL,
    lab('lab_forging', TITLE),
    img('', { skin: forgingPicture('img_huochi'), ...INNER, y: 52, height: 132 }),
    list(
      'list_flame',
      { x: 34, y: 74, width: 480, height: 72, repeatX: 10 },
      cell({ width: 48, height: 72 }, img('img_flame', { skin: forgingPicture('img_huo'), width: 48, height: 72 })),
    ),
    list('list_forging', { ...INNER, y: 200, height: 46, spaceX: 12, repeatX: 2 }, attributeCell(250)),
  );

/**
 * The bar is hidden once no further talent is left, while the title and the lines of the talents
 * stay.
 */
const talent = () =>
  box(
    'box_talent',
    PANEL,
    lab('lab_talent', TITLE),
    progressBar('prg_talent', { x: 124, y: 46, width: 300, fill: 'gold' }, barText('lab_progress')),
    img('', { ...Kit.row, ...INNER, y: 78, height: 172 }),
    list('list_talent', { x: 44, y: 84, width: 472, height: 160, repeatX: 1 }, talentLine()),
  );

/**
 * The captions are empty because they change with the tab. The mark may overlap the buttons'
 * place, since it is shown only when they are hidden.
 */
const foot = () =>
  box(
    'box_foot',
    PANEL,
    list(
      'list_cost',
      { x: 44, y: 258, width: 460, height: 48, spaceX: 20, repeatX: 2 },
      cell({ width: 220, height: 48 }, costSlot({ width: 220 })),
    ),
    btnSmallGreen('btn_onekey', '', { ...BUTTON, x: 54 }),
    btnSmallGold('btn_raise', '', { ...BUTTON, x: 294 }),
    img('img_max', TOP_MARK),
  );

/**
 * As a constant tuple, each panel keeps its own type instead of merging into a common one, and
 * with it the names of its parts.
 */
export const panels = () => [strengthening(), starUp(), activation(), shards(), forging(), talent(), foot()] as const;
