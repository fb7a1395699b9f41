/** The pieces of a `FightScene`, for the fight view's page and for any other that hosts a fight. */
import type { Skeleton } from '../../../../engine/animation/skeleton';
import type { Button } from '../../../../engine/controls/button';
import type { Node } from '../../../../engine/nodes/node';
import { box, btn, digits, img, lab, skeleton } from '../../../../engine/pages/elements';
import { type Props, ref, type ScriptEl } from '../../../../engine/pages/page';
import { progressBar } from '../../../../ui/parts/controls/bars';
import { btnSmallWood } from '../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * With the anchor in the middle, x and y name the centre of a node, and scaling grows it evenly to
 * all sides.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * The two plates lie symmetrically in the 640 wide head: the left one begins at 6, and the right
 * one ends at 402 + 232 = 634.
 */
const NAME_PLATE = { width: 232, height: 52, y: 10 };
/**
 * The names keep 5 from the race icons: the left one starts at 62, after an icon that ends at 57,
 * and the right one ends at 408 + 170 = 578, before an icon at 583.
 */
const NAME = { ...Words.art, fontSize: 22, width: 170, y: 22 };
/**
 * The hit area reaches 10 beyond the picture on each side, 46 + 2 * 10 = 66, because the icon
 * alone is a small target for a finger.
 */
const RACE = { width: 46, height: 46, y: 13, hitArea: { x: -10, y: -10, width: 66, height: 66 } };
/**
 * Shared by the plaque and the round's number, so that both are centred on 320, half the head's
 * width. The number then sets its own y, one higher.
 */
const ROUND = { ...MIDDLE, x: 320, y: 36 };
export const FIGHT_BUTTON = { width: 164, height: 64 } as const;

/** The script that shakes the node of this name. */
export const shake = (target: string): ScriptEl => [
  'biz/common/component/MotionCtrl',
  { type: 'shake', target: ref(target), range: 9, rate: 14, damping: 0.7, times: 1 },
];

/** Both players with their bonds, and the round between them: 640 x 72. */
export const fightHead = (props: Props<Node> = {}) =>
  box(
    'boxTop',
    { width: 640, height: 72, ...props },
    img('', { ...NAME_PLATE, skin: 'zhandou/name_left.png', x: 6 }),
    img('', { ...NAME_PLATE, skin: 'zhandou/name_right.png', x: 402 }),
    img('imgPlayerLeftRace', pressable({ ...RACE, x: 11 })),
    img('imgPlayerRightRace', pressable({ ...RACE, x: 583 })),
    lab('lblPlayerLeftName', { ...NAME, x: 62 }),
    lab('lblPlayerRightName', { ...NAME, x: 408, align: 'right' }),
    img('bgRound', { ...ROUND, skin: 'zhandou/round.png', width: 160, height: 60, visible: false }),
    lab('lblRound', { ...Words.art, ...ROUND, fontSize: 22, strokeColor: '#4a0f0a', y: 35 }),
  );

/** Where the digits begin, and their size. */
const TOTAL = { x: 118, scale: 0.86 };

/** It grows by a tenth when it appears. */
export const totalDamage = ({ width = 310, ...place }: Readonly<{ x: number; y: number; width?: number }>) =>
  box(
    'boxTotalDamage',
    { ...MIDDLE, width, height: 52, visible: false, ...place },
    img('', { ...Kit.glass, width, height: 52 }),
    img('imgLblTotalDmg', { x: 14, centerY: 0, scaleX: 0.88, scaleY: 0.88 }),
    digits('fntTotalDamage', {
      x: TOTAL.x,
      y: 8,
      width: (width - TOTAL.x - 10) / TOTAL.scale,
      align: 'center',
      spaceX: -7,
      scaleX: TOTAL.scale,
      scaleY: TOTAL.scale,
    }),
  );

/**
 * Centred on a page 640 wide: (640 - 360) / 2 = 140. It starts hidden, so the host has to show it
 * while it loads.
 */
export const loadingBar = (y: number) =>
  progressBar('pgbInit', { fill: 'gold', width: 360, x: 140, y, visible: false });

/**
 * Neither visible nor playing at first: the host must do both when the battle begins. Its props
 * come last and can replace any of these settings.
 */
export const startAnimation = (props: Props<Skeleton>) =>
  skeleton('aniStart', {
    autoPlay: false,
    visible: false,
    source: 'view_assets/fight/ani/fightStart/skeleton.sk',
    ...props,
  });

export const buffsButton = (props: Props<Button>) => btnSmallWood('btnBuffs', '增益', { ...FIGHT_BUTTON, ...props });

/** The level that opens the button, while that is to come. */
const lockWords = () => lab('', { ...Words.art, name: 'lab_lock', fontSize: 20, centerX: 0, bottom: -4 });

/**
 * The lock label has a node name and no page name, because the speed button holds a child
 * `lab_lock` too. Look it up within its button.
 */
export const skipButton = (props: Props<Button>) =>
  btn('btnSkip', pressable({ ...FIGHT_BUTTON, ...props }), lockWords());

/**
 * The effect sits at 82, 32, the middle of a button of 164 x 64. A host that passes another size
 * does not move it along.
 */
export const speedButton = (props: Props<Button>) =>
  btn(
    'btnSpeedup',
    pressable({ ...FIGHT_BUTTON, skin: 'tongyong/btn_jiasu1.png', ...props }),
    skeleton('', {
      name: 'sk_speedup',
      visible: false,
      source: 'view_assets/fight/ani/speedup/skeleton.sk',
      x: 82,
      y: 32,
    }),
    lockWords(),
  );
