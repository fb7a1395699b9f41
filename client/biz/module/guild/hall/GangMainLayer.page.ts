/*
 * Lays out the guild's seat as a picture: six buildings as buttons over the background, the notice
 * below them, and the flag, title and folding info box above. A building is placed by the foot of
 * its picture and gets a sign hanging below, so its button reaches 40 - 12 = 28 under the foot;
 * those given badges also get a script for the red dot. Taps, changing texts and the info box's
 * movement come from the layer, which reaches the elements by their names.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, btn, img, lab } from '../../../../engine/pages/elements';
import { DialogPage, ref } from '../../../../engine/pages/page';
import { btnClose } from '../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../ui/parts/controls/marks';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { redFor } from '../../../common/redPoint/badges';
import type { Badge } from '../../../common/redPoint/isRed';
import { guildExpBar } from '../parts/header';
import { INFO_BOX } from './infoBox';

const LIGHT = { ...Words.art, stroke: 3 };
const CAPTION = { ...LIGHT, color: Words.power.color };
/** The name hangs below the picture. */
const SIGN = { width: 140, height: 40, overlap: 12 };

/**
 * Yields a scripts property to spread into an element. The name must be that of the element
 * itself, as the script finds what it swings by this reference.
 */
const drifting = <const N extends string>(name: N, direction: 'ver' | 'hor', range: number, rate: number) =>
  ({
    scripts: [
      ['biz/common/component/MotionCtrl', { type: 'swing', target: ref(name), direction, range, rate, autoPlay: true }],
    ],
  }) as const;

/** A building, by the middle of its picture's lower edge. */
const tile = <const N extends string>(
  name: N,
  text: string,
  [x, foot, width, height]: readonly [number, number, number, number],
  ...badges: Badge[]
) =>
  btn(
    `btn_${name}`,
    {
      ...pressable({ x: x - width / 2, y: foot - height, width, height: height + SIGN.height - SIGN.overlap }),
      scripts: badges.length > 0 ? [redFor(...badges)] : [],
    },
    img('', { skin: `lianmeng/${name}.png`, width, height }),
    img(
      '',
      { ...Kit.sign, width: SIGN.width, centerX: 0, bottom: 0 },
      lab('', { ...Words.art, fontSize: 24, stroke: 4, text, centerX: 0, centerY: -1 }),
    ),
    redDot({ right: (width - SIGN.width) / 2 - 10, top: height - SIGN.overlap - 12 }),
  );

/**
 * The whole plate is the tap target for the info box. The arrow starts flipped, with scaleY -1,
 * which toggleInfo also uses for closed.
 */
const title = () =>
  img(
    'btn_title',
    { ...Kit.glass, x: 134, y: 112, width: 424, height: 112 },
    lab('lab_name', { ...Words.art, fontSize: 30, x: 20, y: 8 }),
    lab('lab_level', { ...Words.power, right: 56, y: 12 }),
    img('img_arrow', {
      skin: 'lianmeng/arrow.png',
      ...pressable({ x: 378, y: 16, width: 28, height: 22 }),
      scaleY: -1,
    }),
    lab('lab_power', { ...CAPTION, x: 20, y: 49 }),
    lab('lab_number', { ...LIGHT, right: 20, y: 49 }),
    guildExpBar({ x: 18, y: 77, width: 388 }),
  );

/**
 * Starts out as toggleInfo leaves it when closed: at INFO_BOX.closed, transparent and invisible.
 * It comes before the title in the page, so it slides out from beneath it.
 */
const infoBox = () =>
  box(
    '',
    { x: 134, y: 218, mouseThrough: true },
    img(
      'box_info',
      { ...Kit.row, y: INFO_BOX.closed, width: 424, height: 140, alpha: 0, visible: false, mouseEnabled: true },
      lab('lab_leader', { ...Words.body, x: 20, y: 16 }),
      lab('lab_post', { ...Words.body, right: 20, y: 16 }),
      lab('lab_slogan', { ...Words.note, x: 20, y: 52, width: 384, height: 76, wordWrap: true }),
    ),
  );

/**
 * Later children lie on top, so the order counts: the boss button ends at 694 + 28 = 722, while
 * the shop's begins at 916 - 210 = 706, and the sign wins those 16 pixels. The skill building sits
 * in box_rock to drift along with it. Buildings and notice hang on the bottom edge, flag and title
 * on the top, so a taller screen only widens the gap between them.
 */
export const UI_lianmeng = DialogPage(
  'view/lianmeng/UI_lianmeng',
  {},
  box(
    '',
    { width: 640 },
    img('', { skin: 'res/ui/lianmeng_bg.jpg', width: 640, height: 1280, bottom: 0 }),
    box(
      '',
      { width: 640, height: 1136, bottom: 0 },
      img('img_mist', {
        ...drifting('img_mist', 'hor', 60, 0.05),
        skin: 'lianmeng/mist.png',
        x: -50,
        y: 530,
        width: 740,
        height: 110,
      }),
      box(
        'box_rock',
        { ...drifting('box_rock', 'ver', 8, 0.2), mouseThrough: true },
        img('', { skin: 'lianmeng/rock.png', x: 465, y: 426, width: 170, height: 120 }),
        tile('skill', '仙术修行', [550, 466, 180, 250], '联盟_科技按钮'),
      ),
      tile('manage', '宗门管理', [304, 510, 290, 264], '联盟_有玩家申请'),
      tile('shop', '宗门商店', [156, 916, 224, 210]),
      tile('donate', '宗门捐献', [480, 920, 200, 200], '联盟_捐献按钮'),
      // Their names lie over the roofs below, and take the taps there.
      tile('boss', '宗门首领', [106, 694, 210, 210], '联盟_BOSS按钮'),
      tile('battle', '宗门战', [520, 716, 230, 200]),
      img(
        '',
        { ...Kit.glass, x: 12, y: 952, width: 616, height: 70 },
        lab('', {
          ...CAPTION,
          text: UIText.TEXT_GANG_MANAGER_INFO6,
          x: 18,
          width: 44,
          wordWrap: true,
          leading: 4,
          y: 12,
        }),
        lab('lab_notice', {
          ...LIGHT,
          fontSize: 17,
          x: 74,
          y: 5,
          width: 528,
          height: 60,
          wordWrap: true,
          valign: 'middle',
          leading: 2,
        }),
      ),
    ),
    img(
      'img_flag',
      { x: 8, y: 96, width: 120, height: 210 },
      lab('lab_abbr', { ...Words.art, fontSize: 46, color: '#ffe9a0', centerX: 0, centerY: -11 }),
    ),
    infoBox(),
    title(),
    btnClose({ right: 8, top: 112 }),
  ),
);
