/*
 * Lays out the dialog that lists the enemy's forts: the attempts on top, a scrolling list with one
 * row for each fort, and a button to close it. The names given here become the fields that the
 * view's code fills, while elements with an empty name are fixed captions or pictures.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img, lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold, btnSmallGold } from '../../../../../ui/parts/controls/buttons';
import { panel } from '../../../../../ui/parts/layout/panel';
import { listRow } from '../../../../../ui/parts/layout/rows';
import { Words } from '../../../../../ui/parts/Words';
import { battlePicture, FORT_SKINS, starRow } from '../parts';

/**
 * House and rubble share this place, so the rubble, drawn later, lies exactly over the house once
 * it is shown. It ends at 124, and the texts begin to the right of that.
 */
const HOUSE = { x: 14, y: 8, width: 110, height: 99 };

export const UI_jingongyilan = DialogPage(
  'view/lianmengzhan/UI_jingongyilan',
  {},
  panel(
    UIText.TEXT_GANG_BATTLE_ACTLIST_TITLE,
    { height: 850 },
    lab('lab_times', { ...Words.head, fontSize: 24, centerX: 0, y: 54 }),
    list(
      'list_forts',
      { x: 26, y: 96, width: 548, height: 636, repeatX: 1 },
      listRow(
        118,
        img('', { skin: FORT_SKINS.oppo, ...HOUSE }),
        img('img_rubble', { skin: battlePicture('rubble'), ...HOUSE }),
        lab('', { ...Words.note, text: UIText.TEXT_GANG_BATTLE_ACTLIST_LAB_2, x: 140, y: 16 }),
        lab('lab_name', { ...Words.body, x: 232, y: 14 }),
        lab('', { ...Words.note, text: UIText.TEXT_GANG_BATTLE_ACTLIST_LAB_1, x: 140, y: 46 }),
        lab('lab_power', { ...Words.body, x: 192, y: 44 }),
        starRow('box_stars', 30, { x: 138, y: 74 }),
        btnSmallGold('btn_fight', UIText.TEXT_GANG_BATTLE_ACTLIST_BTN_LAB_1, { x: 412, y: 28, width: 118 }),
      ),
    ),
    btnGold('btn_ok', UIText.TEXT_GANG_BATTLE_ACTLIST_BTN_LAB_2, { x: 210, y: 746 }),
  ),
);
