/*
 * Builds one wish screen with eight hanging lanterns and uses it for two events that differ in
 * page path and backdrop. The lanterns are children of box_gifts in the order of their hooks, and
 * the code behind the page matches gifts to them by that order.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { Page } from '../../../../engine/pages/page';
import { btnBig, btnHelp } from '../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { banner, SCREEN, timeLeft } from '../../parts/scene';

/**
 * Used for the box and its picture alike, so the two keep the same size.
 */
const LANTERN = { width: 140, height: 196 };
/** Where they hang from the two ropes of the backdrop. */
const HOOKS = [262, 478].flatMap((y) => [0, 22, 22, 0].map((sag, place) => ({ x: 92 + place * 152, y: y + sag })));

/**
 * The hook's x is the lantern's middle, at 92, 244, 396 or 548, and the two inner ones of a row
 * hang 22 lower. The inner names repeat in every lantern, so they must be looked up within one
 * lantern and not on the page.
 */
const lantern = (hook: { x: number; y: number }, index: number) =>
  box(
    '',
    { name: `img_gift${index + 1}`, ...hook, ...LANTERN, anchorX: 0.5, visible: false },
    img('', { skin: 'xuyuan/lantern.png', ...LANTERN }),
    img('', {
      name: 'img_light',
      skin: 'xuyuan/lit.png',
      x: -40,
      y: -26,
      width: 220,
      height: 222,
      visible: false,
      mouseEnabled: false,
    }),
    itemGrid({ name: 'img_bg', size: 76, x: 32, y: 46, mouseEnabled: false }, ''),
    img('', { ...Kit.lock, name: 'img_lock', x: 86, y: 24, visible: false }),
    lab('', { ...Words.art, name: 'lab_condition', fontSize: 18, color: '#ffe9a0', centerX: 0, y: 136 }),
  );

const wishes = (backdrop: string) =>
  banner(
    backdrop,
    timeLeft({ x: 20, y: 206, width: 260 }),
    btnHelp('btn_info', { right: 84, y: 110 }),
    box('box_gifts', { ...SCREEN, mouseThrough: true }, ...HOOKS.map(lantern)),
    btnBig('btn_wish', UIText.TEXT_ACT_ZK_WISH_INFO2, { centerX: 0, y: 744 }),
    lab('lab_tip', { ...Words.art, text: UIText.TEXT_ACT_ZK_WISH_INFO1, centerX: 0, y: 846 }),
  );

/**
 * Both pages have the same elements, which lets wishPage take either one under a single type.
 */
export const UI_fanpai_xuyuan = Page('view/huodong/fanpai/UI_fanpai_xuyuan', SCREEN, wishes('fanpai_wish'));
export const UI_xuyuan = Page('view/huodong/zhouka/UI_xuyuan', SCREEN, wishes('zhouka_wish'));
