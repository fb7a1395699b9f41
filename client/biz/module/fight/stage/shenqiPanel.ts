/*
 * Builds the elements of one side's artifact panel for a page to include. Positions are written
 * for the left side and mirrored for the right. The slots are made first, because the panel's
 * controller is given references to them by name, in the order of their index.
 */
import type { Node } from '../../../../engine/nodes/node';
import { box, img, lab } from '../../../../engine/pages/elements';
import { type El, make, type Props, ref } from '../../../../engine/pages/page';
import { Words } from '../../../../ui/parts/Words';
import type { FightShenqiInfo } from '../ctrl/FightShenqiInfo';
import { FightSkin } from './fightSkins';

const SHENQI_PANEL = { width: 248, height: 68 } as const;
const SLOT = 56;
const MIDDLE = { anchorX: 0.5, anchorY: 0.5, x: SLOT / 2, y: SLOT / 2 };
const slotImage = make<FightShenqiInfo>('biz/module/fight/ctrl/FightShenqiInfo');

/**
 * Only the slot gets a name of its own on the page; its parts carry theirs as a property, since
 * the same names recur in every slot.
 */
const slot = (name: string, x: number) =>
  slotImage(
    name,
    { skin: FightSkin.shenqiSlot, width: SLOT, height: SLOT, x, y: 6 },
    img('', { ...MIDDLE, name: 'img_artifact', width: 52, height: 52 }),
    box('', { name: 'spCD', x: MIDDLE.x, y: MIDDLE.y, alpha: 0.5 }),
    img('', { ...MIDDLE, name: 'img_suo', skin: FightSkin.lock, width: 30, height: 30 }),
    img('', { name: 'img_lingli', skin: FightSkin.lingli, width: 26, height: 26, x: 33, y: 34 }),
    lab('', { ...Words.count, name: 'lab_number', fontSize: 16, stroke: 4, width: 26, align: 'center', x: 33, y: 36 }),
  );

/** A side's spirit power and its three artifacts, for a fight's page; the power stands at the screen's edge. */
export function shenqiPanel<const N extends string>(name: N, side: 'left' | 'right', props: Props<Node> = {}) {
  // Mirrors a left edge within the panel: slots at 64, 124 and 184 go to 248 - 64 - 56 = 128, then
  // 68 and 8. The power is anchored at its centre, so it passes width 0 and moves from 34 to 214.
  const across = (x: number, width: number) => (side === 'left' ? x : SHENQI_PANEL.width - x - width);
  const slots = [0, 1, 2].map((index) => slot(`${name}_slot${index}`, across(64 + index * 60, SLOT)));
  const list = slots.map((one) => ref(one.name));
  // `props` is spread last, so a caller can override the size, but passing `scripts` would replace
  // the controller.
  return box(
    name,
    { ...SHENQI_PANEL, scripts: [['biz/module/fight/ctrl/FightShenqiPanelCtrl', { list }]], ...props },
    img('', { ...SHENQI_PANEL, skin: FightSkin.shenqiBack }),
    ...(slots as El[]),
    box(
      '',
      { name: 'boxLingli', width: 52, height: 52, anchorX: 0.5, anchorY: 0.5, x: across(34, 0), y: 34 },
      img('', { skin: FightSkin.lingli, width: 52, height: 52 }),
      lab('', { ...Words.count, name: 'lab_allnumber', fontSize: 26, text: '0', centerX: 0, centerY: -1 }),
    ),
  );
}
