/*
 * Lays out the skill card with icon, name and type at fixed places. The sheets for text, notes and
 * levels have no y or height here; the layers that use the page fill in the texts and then call
 * layOutSkill.
 */
import { html, img, lab } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { heading, popupNamed } from '../../parts/layout/panel';
import { BROWN, Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';

/**
 * Shared by the three texts: 20 free on both sides of a 472 wide sheet leaves 432.
 */
const text = { ...Words.note, x: 20, y: 14, width: 432, leading: 6 };

/** The frame is as high as its texts: each lies in a sheet of its own. */
export const UI_jinengxiangqing = DialogPage(
  'view/xiangqing/UI_jinengxiangqing',
  {},
  popupNamed(
    'img_bg',
    '技能详情',
    { height: 400 },
    img('img_icon', { x: 38, y: 58, width: 96, height: 96 }),
    lab('lab_name', { ...Words.head, fontSize: 28, x: 152, y: 66 }),
    lab('lab_lv', { ...Words.body, color: BROWN, y: 72 }),
    lab('lab_type', { ...Words.body, color: BROWN, x: 152, y: 110 }),
    img('img_content', { ...Kit.field, x: 34, width: 472 }, html('html_content', text)),
    img('img_notes', { ...Kit.field, x: 34, width: 472 }, html('html_notes', text)),
    img('img_next', { x: 34, width: 472, height: 32 }, heading('技能升级', { x: 16 })),
    img('img_levels', { ...Kit.sheet, x: 34, width: 472 }, html('html_levels', text)),
  ),
);
