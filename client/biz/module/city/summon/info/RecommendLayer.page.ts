import { scroll } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnClose } from '../../../../../ui/parts/controls/buttons';
import { frame, titlePlate } from '../../../../../ui/parts/layout/panel';

export const UI_tuijianzhenrong = DialogPage(
  'view/zhucheng/zhaomu/UI_tuijianzhenrong',
  {},
  frame(
    '',
    { height: 820 },
    titlePlate('', 340, 'lab_title'),
    btnClose(),
    scroll('panel_info', { x: 26, y: 52, width: 548, height: 740 }),
  ),
);
