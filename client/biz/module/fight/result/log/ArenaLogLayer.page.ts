import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../../ui/parts/buttons';
import { emptyHint } from '../../../../../ui/parts/hints';
import { panel } from '../../../../../ui/parts/panel';
import { listRow } from '../../../../../ui/parts/rows';
import { Words } from '../../../../../ui/parts/Words';
import { scoreChange } from '../scoreChange';

const HEAD = { width: 76, height: 76, centerX: 0 };

const player = <const S extends string>(side: S, x: number) =>
  box(
    '',
    { width: 156, height: 106, x, y: 50 },
    img(`img_head${side}`, HEAD),
    img(`img_frame${side}`, HEAD),
    lab(`lab_name${side}`, { ...Words.body, fontSize: 20, centerX: 0, y: 80 }),
  );

export const UI_tiaozhanjilu = DialogPage(
  'view/jingjichang/UI_tiaozhanjilu',
  {},
  panel(
    UIText.TEXT_ARENA_LOG_TITLE,
    { height: 836 },
    list(
      'list_records',
      { x: 26, y: 56, width: 548, height: 742 },
      listRow(
        168,
        lab('lab_outcome', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
        lab('lab_time', { ...Words.note, right: 22, y: 17 }),
        img('img_seal', { width: 72, height: 72, x: 16, y: 54 }),
        player('Own', 76),
        img('', { skin: 'tongyong/zhanli.png', width: 40, height: 40, x: 214, y: 68 }),
        player('Other', 236),
        scoreChange('lab_score', { x: 462, y: 54 }),
        btnSmallGreen('btn_watch', UIText.TEXT_ARENA_LOG_BTN_LAB, { x: 406, y: 90, width: 124 }),
      ),
    ),
    emptyHint('box_none', '暂无挑战记录', { centerX: 0, y: 300 }),
  ),
);
