/*
 * Lays out one screen with two areas that take turns: the turntable with its ticket count and two
 * draw buttons, and the task frame with a progress bar of four boxes above a list of tasks. The
 * turntable is what shows at first, as the frame starts hidden. The two numbered tabs stand
 * outside both areas, so they stay in reach whichever is shown.
 */
import { box, lab } from '../../../../engine/pages/elements';
import { list, Page } from '../../../../engine/pages/page';
import { frame } from '../../../../ui/parts/layout/panel';
import { numberedTabs } from '../../../../ui/parts/layout/tabs';
import { boxBar } from '../../../../ui/parts/progress/boxBar';
import { Words } from '../../../../ui/parts/Words';
import { banner, SCREEN } from '../../parts/scene';
import { drawButton, tickets, turntable } from '../../parts/turntable';
import { eventTaskRow } from '../tasks/eventTaskRow';

/**
 * Act_FPTaskLayer switches img_xunbao and img_task by name, so whatever belongs to one tab must
 * stay inside its container.
 */
export const UI_huoyuehuodong = Page(
  'view/huodong/fanpai/UI_huoyuehuodong',
  SCREEN,
  banner(
    'fanpai_wheel',
    box(
      'img_xunbao',
      SCREEN,
      turntable('box_wheel', { x: 80, y: 300 }),
      tickets({ x: 420, y: 120 }),
      drawButton('btn_num1', 'gold', { x: 36, y: 804 }),
      drawButton('btn_num15', 'red', { x: 334, y: 804 }),
    ),
    numberedTabs('img_type', { count: 2, width: 200, labels: 'lab_type', buttons: 'img_type' }, { x: 320, y: 212 }),
    frame(
      'img_task',
      { x: 20, y: 272, height: 668, visible: false },
      lab('lab_task', { ...Words.body, x: 36, y: 30 }),
      boxBar('prg_task', 4, { x: 36, y: 58, width: 486 }),
      list('list_array', { x: 26, y: 196, width: 548, height: 428, repeatX: 1 }, eventTaskRow()),
    ),
  ),
);
