import type { Node } from '../../../../engine/nodes/node';
import { box, img, lab } from '../../../../engine/pages/elements';
import { type AnyEl, cell, type Props } from '../../../../engine/pages/page';
import { btnClose } from '../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../ui/parts/controls/marks';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { titlePlate } from '../../../../ui/parts/layout/panel';
import { screen } from '../../../../ui/parts/layout/scene';
import { Words } from '../../../../ui/parts/Words';
import { type BannerHeight, chainsPicture, lockPlace } from '../../../../ui/tables/banners';
import { Kit } from '../../../../ui/tables/Kit';

const BANNER_WIDTH = 600;
/** Above a banner, for its red dot: a list cuts off what leaves it. */
export const HEADROOM = 8;
/** The list stands between the title and the menu, and grows with the phone. */
export const BANNER_LIST = { x: 20, width: BANNER_WIDTH + 12, top: 190, bottom: 112, repeatX: 1 };

/** A whole screen with banners on it. */
export const hubScreen = <const K extends readonly AnyEl[]>(title: string, backdrop: string, ...kids: K) =>
  screen(backdrop, ...kids, box('', { width: 640, y: 152 }, titlePlate(title), btnClose({ right: 18, top: -32 })));

/** A painted banner with what can be won there; `showBanner` fills it. */
export const bannerCell = <const K extends readonly AnyEl[]>(
  { height, scripts = [] }: Pick<Props<Node>, 'scripts'> & { height: number },
  ...kids: K
) =>
  cell(
    { width: BANNER_WIDTH, height: height + HEADROOM, scripts },
    img('img_bg', { y: HEADROOM, width: BANNER_WIDTH, height }),
    rewardList('lst_reward', { x: 24, y: height - 72, width: 290, height: 62, size: 62, mouseThrough: true }),
    ...kids,
    redDot({ right: -6, top: 0 }),
  );

/** Over a banner that is not open yet, with what it asks for. */
export function chains(height: BannerHeight) {
  const { x, y } = lockPlace(height);
  const centerX = x - BANNER_WIDTH / 2;
  return img(
    'img_notopen',
    { skin: chainsPicture(height), y: HEADROOM, width: BANNER_WIDTH, height, mouseEnabled: false },
    img('', { ...Kit.lock, centerX, y: y - 24 }),
    lab('lab_notopen', { ...Words.art, fontSize: 26, centerX, y: y + 32 }),
  );
}
