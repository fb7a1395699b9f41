/*
 * Builds two timed effects to lie over the tree: a can that waters it, and light with leaves that
 * whirl up as it grows. Both pages are the size of the tree's picture, so positions here are
 * positions on that picture. The drops and leaves are computed from their index instead of at
 * random, so the effect looks the same each time it plays. Each table feeds both the images and
 * the keys of the timeline, which keeps the node names in step.
 */
import { Res } from '../../../../core/res/Res';
import { img } from '../../../../engine/pages/elements';
import { type KeyEl, Page, timeLine } from '../../../../engine/pages/page';
import { TREE } from './treePlaces';

/**
 * The point at the base of the tree where the puddle and the ring are centred, the drops land and
 * the leaves set out.
 */
const FOOT = { x: 240, y: 410 };
/**
 * Makes x and y the centre of an image, so it scales and turns about its middle. Without it the
 * puddle would spread away from its corner.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };

/**
 * Shared by the upright and the tipped can, so the swaps at 220 and 900 ms do not make it jump.
 * The drops start from it as well, at x 304 and y 220.
 */
const CAN = { x: 300, y: 150, width: 152, height: 144 };
/**
 * The starts are 42 ms apart: drop 0 sets out at 260 and drop 13 at 806, landing at 1166, before
 * the can is gone at 1200. The remainder spreads the landing points between -45 and 44 around the
 * foot; drop 3 gets 111 % 90 - 45 = -24.
 */
const DROPS = Array.from({ length: 14 }, (_, index) => ({
  node: `img_drop${index}`,
  at: 260 + index * 42,
  aside: ((index * 37) % 90) - 45,
}));

/** The can comes, tips and pours, and the ground drinks. */
export const UI_jiaoshui = Page(
  'view/huodong/zhouka/UI_jiaoshui',
  TREE,
  img('img_puddle', { skin: 'zhouka/ring.png', ...MIDDLE, ...FOOT, width: 220, height: 60, alpha: 0 }),
  ...DROPS.map(({ node }) => img(node, { skin: 'zhouka/drop.png', ...MIDDLE, width: 16, height: 24, alpha: 0 })),
  img('img_can', { skin: Res.Png.PNG_JiaoGuan1, ...CAN }),
  img('img_pouring', { skin: Res.Png.PNG_JiaoGuan2, ...CAN, visible: false }),
  timeLine('ani1', [
    { node: 'img_can', at: 0, values: { x: CAN.x + 90, alpha: 0, visible: true } },
    { node: 'img_can', at: 220, values: { x: CAN.x, alpha: 1, visible: false }, ease: 'cubicOut' },
    { node: 'img_pouring', at: 0, values: { visible: false } },
    { node: 'img_pouring', at: 220, values: { visible: true } },
    { node: 'img_pouring', at: 900, values: { visible: false } },
    { node: 'img_can', at: 900, values: { x: CAN.x, alpha: 1, visible: true } },
    { node: 'img_can', at: 1200, values: { x: CAN.x + 60, alpha: 0 }, ease: 'cubicIn' },
    { node: 'img_puddle', at: 0, values: { scaleX: 0.2, scaleY: 0.2, alpha: 0 } },
    { node: 'img_puddle', at: 560, values: { scaleX: 0.2, scaleY: 0.2, alpha: 0 } },
    { node: 'img_puddle', at: 800, values: { alpha: 1 } },
    { node: 'img_puddle', at: 1200, values: { scaleX: 1.2, scaleY: 1.2, alpha: 0 } },
    ...DROPS.flatMap(({ node, at, aside }): KeyEl[] => [
      { node, at: 0, values: { alpha: 0 } },
      { node, at, values: { x: CAN.x + 4, y: CAN.y + 70, alpha: 0 } },
      { node, at: at + 40, values: { alpha: 1 } },
      { node, at: at + 330, values: { x: FOOT.x + aside, alpha: 1 } },
      { node, at: at + 360, values: { y: FOOT.y, alpha: 0 }, ease: 'cubicIn' },
    ]),
  ]),
);

/**
 * Odd leaves fly right and even ones left, by 50 to 219, so their centres stay within the 480
 * width around the foot at 240. Leaf 1 goes 103 to the right, leaf 2 goes 156 to the left. The
 * heights run from 20 to 209, well above the foot. The last leaf starts at 715 and is gone at
 * 1515, just before the light fades out at 1550.
 */
const LEAVES = Array.from({ length: 16 }, (_, index) => ({
  node: `img_leaf${index}`,
  at: 40 + index * 45,
  aside: (index % 2 ? 1 : -1) * (50 + ((index * 53) % 170)),
  top: 20 + ((index * 71) % 190),
}));

/** Light wells up from the roots and whirls leaves with it, while the tree changes. */
export const UI_chengzhang = Page(
  'view/huodong/zhouka/UI_chengzhang',
  TREE,
  img('img_light', { skin: 'zhouka/light.png', ...MIDDLE, x: FOOT.x, y: 260, width: 480, height: 480, alpha: 0 }),
  img('img_ring', { skin: 'zhouka/ring.png', ...MIDDLE, ...FOOT, width: 380, height: 100, alpha: 0 }),
  ...LEAVES.map(({ node }) => img(node, { skin: 'zhouka/leaf.png', ...MIDDLE, width: 36, height: 36, alpha: 0 })),
  timeLine('ani1', [
    { node: 'img_light', at: 0, values: { scaleX: 0.3, scaleY: 0.3, rotation: 0, alpha: 0 } },
    { node: 'img_light', at: 800, values: { scaleX: 1.3, scaleY: 1.3, alpha: 1 }, ease: 'cubicOut' },
    { node: 'img_light', at: 1550, values: { rotation: 50, alpha: 0 } },
    { node: 'img_ring', at: 0, values: { y: FOOT.y, alpha: 0 } },
    { node: 'img_ring', at: 300, values: { y: FOOT.y, alpha: 1 } },
    { node: 'img_ring', at: 1300, values: { y: 70, alpha: 0 }, ease: 'cubicIn' },
    ...LEAVES.flatMap(({ node, at, aside, top }): KeyEl[] => [
      { node, at: 0, values: { alpha: 0 } },
      { node, at, values: { ...FOOT, rotation: 0, alpha: 0 } },
      { node, at: at + 100, values: { alpha: 1 } },
      { node, at: at + 600, values: { alpha: 1 } },
      {
        node,
        at: at + 800,
        values: { x: FOOT.x + aside, y: top, rotation: aside * 3, alpha: 0 },
        ease: 'cubicOut',
      },
    ]),
  ]),
);
