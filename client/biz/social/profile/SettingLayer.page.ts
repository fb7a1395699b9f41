/*
 * Lays out a small settings popup: a sound switch, three lines of text and two buttons. Labels and
 * captions are blank because SettingLayer writes them.
 */
import { check, img, lab } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnRed, btnWood } from '../../../ui/parts/controls/buttons';
import { popup } from '../../../ui/parts/layout/panel';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * The check box is given both pictures, the off one as its skin and the on one as its selected
 * skin.
 */
export const UI_shezhi = DialogPage(
  'view/jiaosexinxi/UI_shezhi',
  {},
  popup(
    '设置',
    { height: 440 },
    img('', { ...Kit.row, x: 30, y: 60, width: 480, height: 100 }),
    img('', { skin: 'jiaosexinxi/shengyin.png', x: 48, y: 78, width: 64, height: 64 }),
    lab('lab_sound', { ...Words.head, x: 128, y: 96 }),
    check('check_sound', { ...Kit.check_off, selectedSkin: Kit.check_on.skin, x: 426, y: 78 }),
    img('', { ...Kit.sheet, x: 30, y: 172, width: 480, height: 144 }),
    lab('lab_server', { ...Words.body, x: 54, y: 192 }),
    lab('lab_id', { ...Words.body, x: 54, y: 232 }),
    lab('lab_qq', { ...Words.body, x: 54, y: 272 }),
    btnWood('btn_switch', '', { x: 46, bottom: 32, width: 210 }),
    btnRed('btn_quit', '', { x: 284, bottom: 32, width: 210 }),
  ),
);
