/*
 * Lays out the limited packs dialog: a window head, a framed list of pack rows and a close button.
 * Each row gets an extra label for the former price, which the layer fills as lab_base.
 */
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnClose } from '../../../../ui/parts/controls/buttons';
import { frame } from '../../../../ui/parts/layout/panel';
import { packRow } from '../../../../ui/parts/layout/rows';
import { BAD, Words } from '../../../../ui/parts/Words';
import { boardList, SCREEN } from '../../parts/scene';
import { windowHead } from '../windowHead';

/**
 * The strike is pinned 4 beyond both ends of the label, so it stretches with the price text.
 */
const formerPrice = () =>
  lab(
    'lab_base',
    { ...Words.note, color: BAD, x: 134, y: 18 },
    img('', { skin: 'libao/strike.png', left: -4, right: -4, centerY: -1, height: 4 }),
  );

export const UI_xianshilibao = DialogPage(
  'view/huodong/UI_xianshilibao',
  SCREEN,
  windowHead('xianshilibao', '好运当头，过时不候'),
  frame(
    '',
    { x: 20, y: 380, height: 474, mouseEnabled: true },
    boardList('list_array', packRow(formerPrice()), { height: 420 }),
  ),
  btnClose({ right: 14, top: 150 }),
);
