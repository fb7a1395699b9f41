/*
 * Lays out the workshop page, with forge, furnace, two tabs and a close button in one box, and
 * builds its timeline, in which two flames and a hammer share one round.
 */
import { box } from '../../../../engine/pages/elements';
import { DialogPage, type KeyEl, timeLine } from '../../../../engine/pages/page';
import { btnClose } from '../../../../ui/parts/controls/buttons';
import { numberedTabs } from '../../../../ui/parts/layout/tabs';
import { forgePart } from './fusion/forgePart';
import { furnacePart } from './jades/furnacePart';

const ROUND = 2400;

/** Width and height of a flame, one after the other through a round. */
const FLICKER = [1, 1.08, 0.94, 1.05, 0.97, 1.1, 0.92, 1.04, 1];
/**
 * Nine heights make eight steps of 300 each. The width moves against the height by half as much:
 * 1.1 high gives 1.5 - 0.55 = 0.95 wide. The first and last heights are equal, so the round
 * repeats without a jump.
 */
const flicker = (node: string): KeyEl[] =>
  FLICKER.map((scaleY, step) => ({
    node,
    at: (step * ROUND) / (FLICKER.length - 1),
    values: { scaleY, scaleX: 1.5 - scaleY / 2 },
  }));

const BLOW = 1500;
/**
 * The sparks are made small and unseen just before BLOW, so they appear at the moment the hammer
 * reaches 0, then spread and fade. The hammer starts and ends at 18, which lets the round repeat
 * smoothly.
 */
const blow: KeyEl[] = [
  { node: 'img_hammer', at: 0, values: { rotation: 18 } },
  { node: 'img_hammer', at: BLOW - 130, values: { rotation: 44 }, ease: 'cubicInOut' },
  { node: 'img_hammer', at: BLOW, values: { rotation: 0 }, ease: 'cubicIn' },
  { node: 'img_hammer', at: ROUND, values: { rotation: 18 }, ease: 'cubicOut' },
  { node: 'img_sparks', at: 0, values: { alpha: 0 } },
  { node: 'img_sparks', at: BLOW - 1, values: { alpha: 0, scaleX: 0.3, scaleY: 0.3 } },
  { node: 'img_sparks', at: BLOW, values: { alpha: 1 } },
  { node: 'img_sparks', at: BLOW + 450, values: { alpha: 0, scaleX: 1.3, scaleY: 1.1 }, ease: 'cubicOut' },
];

export const UI_gongfang = DialogPage(
  'view/gongfang/UI_gongfang',
  {},
  box(
    '',
    { width: 640, height: 1136 },
    forgePart(),
    furnacePart(),
    numberedTabs('box_title', { count: 2, width: 170 }, { x: 320, y: 112 }),
    btnClose({ right: 12, top: 110 }),
  ),
  timeLine('ani_work', [...flicker('img_fire'), ...flicker('img_spirit'), ...blow]),
);
