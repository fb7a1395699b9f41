/*
 * Lays out the success page of a new stage: the hero's cell on top, the stage pips under it, and a
 * framed list of changes. `successShow` puts the title and light around them.
 */
import { UIText } from '../../../../../../core/text/UIText';
import { DialogPage, list } from '../../../../../../engine/pages/page';
import { itemGrid } from '../../../../../../ui/parts/goods/itemCell';
import { frame, heading } from '../../../../../../ui/parts/layout/panel';
import { changeRow } from '../../../../../../ui/parts/progress/changes';
import { successShow } from '../../../../../../ui/parts/progress/successShow';
import { stagePips } from '../parts/stagePips';

/**
 * Cell and frame share the middle line x = 320: 256 + 64 and 60 + 260.
 */
export const UI_jinjiechenggong = DialogPage(
  'view/chenggong/UI_jinjiechenggong',
  {},
  ...successShow(
    { title: 'tongyong/img_gongxijinjie.png', height: 590, lightY: 84 },
    itemGrid({ size: 128, x: 256, y: 20 }),
    stagePips('list_stage', 40, { centerX: 0, y: 172 }),
    frame(
      '',
      { x: 60, y: 230, width: 520, height: 350 },
      heading(UIText.TEXT_ROLE_ADVANCEUP_SHOW_INFO1, { centerX: 0, y: 34 }),
      list('list_attr', { x: 50, y: 74, width: 440, height: 240 }, changeRow()),
    ),
  ),
);
