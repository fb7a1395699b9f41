/*
 * Lays out the scene before a promotion match: the present badge, the next one in its halo, the
 * framed teams of guards and the button with its ticket cost. The frame and its list are drawn for
 * three teams, and the view shrinks both when the next tier has fewer.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnBig, btnClose } from '../../../../ui/parts/controls/buttons';
import { frame } from '../../../../ui/parts/layout/panel';
import { scene } from '../../../../ui/parts/layout/scene';
import { Words } from '../../../../ui/parts/Words';
import { badge, halo, might, sceneTitle, ticketCost } from '../parts';
import { TEAM_ROW, teamRow } from './teamRow';

/**
 * The middle of both halo and next badge, which keeps them concentric.
 */
const NEXT = { x: 440, y: 380 };

/**
 * The list ends at 68 + 3 * 74 = 290 within a frame of 316. The frame's lower edge is at 606 + 316
 * = 922, next to the button's top at 920.
 */
export const UI_zyltjinji = DialogPage(
  'view/zylt/UI_zyltjinji',
  {},
  scene(
    'res/ui/zylt_jinji_bg.jpg',
    halo('img_halo', 520, NEXT),
    badge('img_from', 170, { x: 130, y: 480 }),
    img('', { skin: 'zylt/onward.png', x: 222, y: 430, width: 88, height: 66, rotation: -18 }),
    badge('img_to', 260, NEXT),
    lab('lab_from', { ...Words.banner, fontSize: 34, stroke: 6, x: 30, y: 562, width: 200, align: 'center' }),
    lab('lab_to', { ...Words.banner, fontSize: 52, stroke: 9, x: 340, y: 506, width: 200, align: 'center' }),
    sceneTitle(UIText.TEXT_ZYLT_JINJI_TITLE),
    frame(
      'img_guards',
      { x: 20, y: 606, height: 316 },
      lab('', { ...Words.body, text: UIText.TEXT_ZYLT_JINJI_TIP, x: 42, y: 32 }),
      might('lab_total', { x: 440, y: 30 }, Words.body),
      list('list_team', { x: 38, y: 68, width: 524, height: 3 * TEAM_ROW, repeatX: 1 }, teamRow()),
    ),
    btnBig('btn_fight', UIText.TEXT_ZLZY_MAIN_BTN_LAB_1, { centerX: 0, y: 920 }, ...ticketCost(36)),
    btnClose({ right: 18, top: 110 }),
  ),
);
