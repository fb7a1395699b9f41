/*
 * Lays out the two dialogs of the challenge: the stage with its enemies, and the list of clears.
 * ActXSTZLayer and ActXSTZLookLayer are built on them and reach an element as a field by the name
 * given here, so a name changed here has to change there too. Positions count from the parent
 * element. Pictures and texts that depend on an answer are left for the classes to fill in.
 */
import { UIText } from '../../../core/text/UIText';
import { box, img, lab, skeleton } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { btnBig, btnClose, btnHelp, btnSmallGreen, btnSmallWood } from '../../../ui/parts/controls/buttons';
import { itemGrid, rewardList } from '../../../ui/parts/goods/itemCell';
import { emptyHint } from '../../../ui/parts/layout/hints';
import { panel } from '../../../ui/parts/layout/panel';
import { listRow } from '../../../ui/parts/layout/rows';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { timeLeft } from '../parts/scene';

const FIGURE = 1.2;
/**
 * Shared by the frame, the head and the head frame, so that they have one size and lie over one
 * another.
 */
const HEAD = { width: 88, height: 88 };
/**
 * The ring is placed by its centre: 50 is the middle of the 100 wide box, and a size of 120 lets
 * it stand out by 10 on each side. Scaling it then leaves the centre where it is.
 */
const CHOSEN = {
  skin: 'res/ui/xianshitiaozhan_chosen.png',
  anchorX: 0.5,
  anchorY: 0.5,
  x: 50,
  y: 50,
  width: 120,
  height: 120,
};

/**
 * The const type parameter keeps the name as a literal, which gives the page a field of that name.
 * Neither mark takes the mouse, so a tap goes to the enemy itself.
 */
const enemy = <const N extends string>(name: N, x: number) =>
  box(
    name,
    { x, y: 612, width: 100, height: 100 },
    img('', { ...CHOSEN, name: 'img_select', visible: false, mouseEnabled: false }),
    itemGrid({}, ''),
    img('', { ...Kit.tick, name: 'img_won', right: -12, bottom: -8, visible: false, mouseEnabled: false }),
  );

/**
 * The figure's feet are at y 494, from which HEADROOM in ActXSTZLayer reaches up to 494 - 336 =
 * 158, under the time that starts at 118. Moving the figure or the time calls for a new HEADROOM.
 */
export const UI_xianshitiaozhan = DialogPage(
  'view/huodong/xianshitiaozhan/UI_xianshitiaozhan',
  {},
  img(
    '',
    { skin: 'res/ui/xianshitiaozhan_bg.png', width: 600, height: 920 },
    img('', { skin: 'res/ui/denglong1.png', x: -14, y: 90, width: 91, height: 150 }),
    img('', { skin: 'res/ui/denglong2.png', x: 523, y: 90, width: 91, height: 150 }),
    skeleton('ani_role', { x: 300, y: 494, scaleX: FIGURE, scaleY: FIGURE }),
    timeLeft({ x: 186, y: 118, width: 228 }),
    img(
      '',
      { ...Kit.glass, x: 180, y: 514, width: 240, height: 82 },
      img('img_camp', { x: 14, y: 4, width: 40, height: 40 }),
      lab('lab_name', { ...Words.name, centerX: 8, y: 8 }),
      img('', { skin: 'tongyong/zhanli.png', x: 16, y: 43, width: 36, height: 36 }),
      lab('fot_power', { ...Words.power, centerX: 8, y: 46 }),
    ),
    enemy('img_enemy1', 100),
    enemy('img_enemy2', 250),
    enemy('img_enemy3', 400),
    lab('lab_info2', { ...Words.power, text: UIText.TEXT_ACT_XSTZ_INFO2, x: 70, y: 761 }),
    rewardList('list_array', { x: 220, y: 737, width: 336, height: 76, size: 76, spaceX: 24 }),
    btnSmallWood('btn_preview', UIText.TEXT_ACT_XSTZ_LINEUP, { x: 40, y: 834, width: 120 }),
    btnBig('btn_fight', UIText.TEXT_ACT_XSTZ_INFO3, { x: 180, y: 822, width: 240 }),
    btnSmallWood('btn_look', UIText.TEXT_XIULIANTA_LOG_BTN_LAB, { x: 440, y: 834, width: 120 }),
    btnHelp('btn_info', { x: 20, y: 18 }),
    btnClose(),
  ),
);

export const UI_xianshitiaozhan_tongguanluxiang = DialogPage(
  'view/huodong/xianshitiaozhan/UI_xianshitiaozhan_tongguanluxiang',
  {},
  panel(
    UIText.TEXT_ACT_XSTZ_LOOK_TITLE,
    { height: 636 },
    list(
      'list_array',
      { x: 26, y: 56, width: 548, height: 552, repeatX: 1 },
      listRow(
        130,
        box(
          'img_frame',
          { ...HEAD, x: 22, y: 22 },
          img('img_icon', HEAD),
          img('img_headFrame', HEAD),
          img(
            'img_min',
            { ...Kit.tag, x: -12, y: -12, width: 58 },
            lab('lab_min', { ...Words.art, fontSize: 17, stroke: 3, x: 8, centerY: -2 }),
          ),
        ),
        lab('lab_name', { ...Words.head, x: 128, y: 28 }),
        lab('lab_power', { ...Words.note, x: 128, y: 74 }),
        btnSmallGreen('btn_replay', UIText.TEXT_XIULIANTA_LOG_BTN_LAB, { x: 406, y: 33, width: 124 }),
      ),
    ),
    emptyHint('img_none', UIText.TEXT_ACT_XSTZ_LOOK_NONE, { x: 100, y: 210 }),
  ),
);
