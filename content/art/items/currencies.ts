/*
 * Maps the file name of each currency to a function that draws it in a cell of 100, and offers the
 * resulting pictures for the item atlas. `own`, `emoji` and `sign` fit a drawing into the cell,
 * while `points` places a coloured badge there itself. All of them return functions, so loading
 * the module draws nothing; the work happens when a picture's `draw` is called.
 */
import { glow } from '../../draw/glow';
import { place } from '../../draw/shape';
import { badge } from '../common/badge';
import { coins } from '../common/coins';
import { crown, sandglass } from '../common/keepsakes';
import { menuIcons } from '../common/menuIcons';
import { letter } from '../common/signs';
import { ingot, wisp } from '../common/tokens';
import { chest } from '../kit/chest';
import type { Entry, Picture } from '../picture';
import { emoji, inCells, own, sign, type Thing } from './named';

/** Points of a contest: a coin with its sign. */
const points =
  (name: string, colour: string): Thing =>
  () =>
    place(15, 13, badge(name, colour, 70));

/**
 * The key becomes the address, as in `item/dj_qingbao.png`, so renaming a key moves the picture.
 */
const currencyPictures: readonly Picture[] = inCells('item', {
  dj_yuanbao: own(coins.gem),
  dj_wujiangjingyan: own(coins.exp),
  dj_zhugongjingyan: points('upgrade', '#3a8ac8'),
  // Placed by hand instead of through `own`, which would set it at 12,10 with a scale of 0.76.
  dj_qingbao: () => place(18, 18, letter(), 0.72),
  dj_youqingdian: emoji('heart-with-ribbon'),
  dj_jingpo: own(() => wisp('#6ad0ff')),
  dj_dianjianghun: own(() => wisp('#ff9a4a')),
  dj_chuangguanjifen: points('castle', '#b0702a'),
  dj_jingjijifen: points('laurels-trophy', '#c8402e'),
  dj_lianmengjifen: points('flying-flag', '#2f9a5a'),
  dj_lianmengzhanjifen: points('rally-the-troops', '#a83a5a'),
  dj_tiantijifen: points('stairs-goal', '#5a5ac8'),
  dj_pingpanjifen: points('ogre', '#7a4a3a'),
  dj_jinhejifen: own(() => chest('closed', '#c89a2a')),
  dj_zhaomujifen: points('round-star', '#8a4ac0'),
  dj_zhaoxianjifen: points('scroll-quill', '#2f8a6a'),
  dj_zhuangbanquan: sign('kimono', '#f08ab0'),
  dj_vipjingyan: own(crown),
  dj_xingyunzhi1: emoji('four-leaf-clover'),
  // `emoji` returns a function, hence the second pair of brackets. The glow comes first so that it
  // lies behind the leaf.
  dj_xingyunzhi2: () => glow(50, 48, 42, '#ffe27a', 0.85) + emoji('four-leaf-clover')(),
  dj_xianshijifen: own(sandglass),
  dj_shushenshuijing: sign('crystal-growth', '#7ae08a'),
  dj_yingyangshui: sign('water-flask', '#7ac8f0'),
  dj_jinding: own(ingot),
  dj_xianshi: sign('floating-crystal', '#d0a0ff'),
  dj_shenqijifen: own(menuIcons.artifact),
});

/**
 * The materials go to the same atlas and the same `item/` folder, so a key used in both lists
 * would give two pictures one address.
 */
export const entries: Entry[] = [{ atlas: 'res/atlas/item.atlas', pictures: currencyPictures }];
