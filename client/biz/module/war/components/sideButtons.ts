/** What floats in the sky of the campaign's page, in two rows above the figures. */
import { box, btn, img, lab, skeleton } from '../../../../engine/pages/elements';
import { type AnyEl, refs, type ScriptEl } from '../../../../engine/pages/page';
import { barText, progressBar } from '../../../../ui/parts/controls/bars';
import { btnSmallWood } from '../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../ui/parts/controls/marks';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { redBy } from '../../../common/redPoint/badges';

/**
 * Tops of the two rows of buttons; they lie 108 apart, which leaves 16 below a round button for
 * its plate or bar.
 */
const FIRST = 104;
export const SECOND_ROW = 212;
const ROUND = { width: 84, height: 92 };
/** The middles of the buttons that make room for each other. */
export const COLUMNS = { intel: 146, online: 244, rank: 494, daily: 586 } as const;
/**
 * Turns a middle into the x of a round button: rank gives 494 - 42 = 452 and daily 586 - 42 = 544,
 * the same x as the two buttons below them in the second row.
 */
export const leftOf = (column: keyof typeof COLUMNS): number => COLUMNS[column] - ROUND.width / 2;
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
const SMALL = { ...Words.art, fontSize: 16, stroke: 4 };
const GREEN = '#8cf26a';

/**
 * The names in refs must equal both the fields of the script and the names of the elements inside
 * the artifact button.
 */
const ARTIFACT: ScriptEl = ['biz/module/war/components/ZzShenqiBtnCtrl', refs('shenqi', 'plbl', 'pbar')];

const skinOf = (name: string) => `zhengzhan/${name}.png`;
/**
 * The name of a button's picture is also the end of its red dot key, so renaming a picture here
 * changes the key too: btn_rank listens to main.war.btn_rank.
 */
const badge = (name: string) => [redBy(`main.war.${name}`)];

/**
 * The kids go between the button and its red dot, and the dot comes last so that it lies over
 * them. The const type parameters keep the field name and the kids as literal types instead of
 * widening them to string and array.
 */
const roundButton = <const N extends string, const K extends readonly AnyEl[]>(
  field: N,
  { name, x, y }: { name: string; x: number; y: number },
  ...kids: K
) =>
  btn(
    field,
    pressable({ ...ROUND, skin: skinOf(name), x, y, scripts: badge(name) }),
    ...kids,
    redDot({ right: 0, top: -4 }),
  );

/**
 * Ends at x 8 + 296 = 304, just before the world level button at 310, which in turn ends at 442,
 * before the rank button at 452.
 */
const worldMapButton = () =>
  btn(
    'btnWorldMap',
    pressable({ skin: skinOf('btn_map'), width: 296, height: 76, x: 8, y: FIRST + 12 }),
    lab('lab_state', { ...Words.power, fontSize: 25, stroke: 5, x: 96, y: 10 }),
    lab('lab_name', { ...Words.art, x: 96, y: 41 }),
  );

/**
 * Put together without roundButton, which takes no script besides the badge; this one also carries
 * the artifact script. The bar starts at y 92, right under the picture of that height.
 */
const artifactButton = () =>
  btn(
    'btnShenqi',
    pressable({
      ...ROUND,
      skin: skinOf('btn_shenqi'),
      x: 452,
      y: SECOND_ROW,
      scripts: [ARTIFACT, ...badge('btn_shenqi')],
    }),
    skeleton('shenqi', { x: 42, y: 36, scaleX: 0.24, scaleY: 0.24 }),
    progressBar('pbar', { width: 76, x: 4, y: 92 }, barText('plbl', { fontSize: 16 })),
    redDot({ right: 0, top: -4 }),
  );

/**
 * The second row leaves x 202 to 286 free, which is the place of a round button in the online
 * column (244 - 42 = 202).
 */
export const sideButtons = () =>
  box(
    '',
    { width: 640, height: 330, mouseThrough: true },
    worldMapButton(),
    btnSmallWood('btnWorld', '世界等级', { x: 310, y: FIRST + 18, width: 132 }),
    roundButton('btnRank', { name: 'btn_rank', x: leftOf('rank'), y: FIRST }),
    roundButton('btnDaily', { name: 'btn_daily', x: leftOf('daily'), y: FIRST }),

    // Of the pie only a ring is seen, around the face that lies on it.
    roundButton(
      'btnJiaofei',
      { name: 'btn_jiaofei', x: leftOf('intel'), y: SECOND_ROW },
      box('boxIntel', { ...MIDDLE, width: 100, height: 100, x: 42, y: 40, rotation: -100 }),
      img('', { ...ROUND, skin: skinOf('btn_jiaofei_face') }),
      img(
        '',
        { ...Kit.name_plate, width: 88, height: 26, x: -2, y: 91 },
        img('', { skin: 'item/dj_qingbao.png', width: 24, height: 24, x: 2, y: 1 }),
        lab('lblIntel', { ...SMALL, color: GREEN, centerX: 11, centerY: 0 }),
      ),
    ),
    btn(
      'btnZhenrong',
      pressable({ ...ROUND, skin: skinOf('btn_zhenrong'), x: 8, y: SECOND_ROW }),
      lab('', { ...Words.art, name: 'lab_text', centerX: 0, y: 67 }),
    ),
    artifactButton(),
    roundButton(
      'btnLvlReward',
      { name: 'btn_lvlreward', x: 544, y: SECOND_ROW },
      // The two read as one sentence.
      img(
        '',
        { ...Kit.name_plate, width: 104, height: 26, right: -8, y: 91 },
        lab('lblRewardCount', { ...SMALL, fontSize: 14, right: 77, centerY: 0 }),
        lab('lblRewardTip', { ...SMALL, fontSize: 14, color: GREEN, right: 6, centerY: 0 }),
      ),
    ),
  );

/**
 * Starts hidden, and the script below gets references to it and its three labels. At y 340 it
 * begins beneath the 330 high box of the buttons.
 */
export const worldLevelBanner = () =>
  img(
    'boxWorldLevel',
    { ...Kit.glass, width: 520, height: 156, centerX: 0, y: 340, visible: false, mouseEnabled: false },
    lab('lblWorldTitle', { ...Words.title, fontSize: 36, centerX: 0, y: 12 }),
    lab('lblWorldAbout', { ...Words.art, centerX: 0, y: 66 }),
    lab('lblWorldLevel', { ...Words.power, centerX: 0, y: 104 }),
  );

/**
 * These names are matched as text to elements, so an element renamed above must be renamed here as
 * well.
 */
export const sideButtonsScript: ScriptEl = [
  'biz/module/war/components/ZzBtnCtrl',
  {
    ...refs('btnWorldMap', 'btnWorld', 'btnRank', 'btnDaily', 'btnJiaofei', 'btnZhenrong', 'btnShenqi', 'btnLvlReward'),
    ...refs('btnOnline', 'lab_state', 'lab_name', 'boxIntel', 'lblIntel', 'lblRewardCount', 'lblRewardTip'),
    ...refs('boxWorldLevel', 'lblWorldTitle', 'lblWorldAbout', 'lblWorldLevel'),
  },
];
