import { ActType } from '../../../protocol/enums/activity';
import { buyGifts, commonGifts, gearGifts } from '../artifact/artifactGifts';
import { listed } from '../table';

/** Something that is bought with money. */
export interface ChargeRow {
  id: number;
  name: string;
  /** 0 the packs of the recharge window; the other values group the goods of activities. */
  type: number;
  /** The price in fen, and as the button shows it. */
  money: number;
  dismoney: string;
  /** The value without the discount, in yuan. */
  original: number;
  diamond: number;
  /** Diamonds on top, and those on top at the first purchase. */
  give: number;
  frgive: number;
  icon: string;
  vipexp: number;
}

/** The recharge packs in yuan; a yuan buys ten diamonds. */
const PACKS = [6, 18, 50, 98, 198, 488, 998, 1998, 2998];
const FIRST_PACK = 90003;

const RECHARGE = 0;
const ARTIFACT_GIFTS = 20;

function pack(yuan: number, index: number): ChargeRow {
  const diamond = yuan * 10;
  return {
    id: FIRST_PACK + index,
    name: `${diamond}仙玉`,
    type: RECHARGE,
    money: yuan * 100,
    dismoney: `${yuan}元`,
    original: 100,
    diamond,
    give: yuan,
    frgive: diamond,
    icon: `item/cz_yuanbao${index + 1}.png`,
    vipexp: diamond,
  };
}

/** Goods whose content stands in another table. */
const gift = (id: number, type: number, { name, price }: { name: string; price: number }): ChargeRow => ({
  id,
  name,
  type,
  money: price * 100,
  dismoney: `${price}元`,
  original: price,
  diamond: 0,
  give: 0,
  frgive: 0,
  icon: '-1',
  vipexp: price * 10,
});

/** The goods of one activity: their group, their name, and each one's id, price and worth in yuan. */
interface Group {
  type: number;
  name: string;
  /** For goods that each have a name of their own, in their order. */
  names?: readonly string[];
  goods: readonly (readonly [id: number, yuan: number, worth?: number])[];
  /** Where each has a picture: its address up to the number, which counts from 1. */
  icons?: string;
}

/** Goods with ids that follow each other. */
const from = (first: number, ...prices: number[]) => prices.map((yuan, index) => [first + index, yuan] as const);

/** A pack is said to be worth so many times its price. */
const USUAL_WORTH = 5;

const GROUPS: Partial<Record<ActType, Group>> = {
  [ActType.TYPE_每日礼包]: {
    type: 1,
    name: '每日礼包',
    names: ['晨露礼包', '朝霞礼包', '流云礼包', '星辉礼包'],
    goods: from(92001, 6, 12, 30, 68),
  },
  [ActType.TYPE_限时抢购]: {
    type: 2,
    name: '限时抢购',
    names: ['初入仙途', '招贤纳士', '淬体炼魄', '群英来投', '名动六界', '问鼎九霄'],
    goods: from(92101, 6, 30, 68, 128, 328, 648),
  },
  [ActType.TYPE_限时礼包]: {
    type: 3,
    name: '限时礼包',
    names: ['福运锦囊', '鸿运宝匣', '天运仙箱'],
    goods: from(92201, 30, 98, 198),
  },
  [ActType.TYPE_每月特惠]: {
    type: 4,
    name: '每月特惠',
    names: [
      '新月礼包',
      '蛾眉礼包',
      '上弦礼包',
      '皓月礼包',
      '揽月礼包',
      '广寒礼包',
      '初月礼包',
      '弯月礼包',
      '盈月礼包',
      '望月礼包',
      '明月礼包',
      '满月礼包',
      '邀月礼包',
    ],
    goods: [...from(90016, 12, 30, 68, 128, 328, 648), ...from(93046, 18, 50, 98, 168, 198, 268, 488)],
  },
  [ActType.TYPE_每周特惠]: {
    type: 5,
    name: '每周特惠',
    names: ['天枢礼包', '天璇礼包', '天玑礼包', '天权礼包', '玉衡礼包', '开阳礼包', '摇光礼包', '北辰礼包'],
    goods: [...from(90022, 30, 50, 68, 98, 128, 198, 328), [90034, 648]],
  },
  [ActType.TYPE_特权商城]: {
    type: 6,
    name: '特权礼包',
    goods: [
      [90029, 30],
      [90033, 68],
      [93045, 68],
    ],
  },
  [ActType.TYPE_成长基金]: { type: 7, name: '成长基金', goods: from(90032, 98) },
  [ActType.TYPE_养成礼包]: { type: 8, name: '养成豪礼', goods: from(91009, 30, 68, 128, 328), icons: 'xianshi/growth' },
  [ActType.TYPE_月基金]: { type: 9, name: '月基金', goods: from(91013, 128, 328) },
  [ActType.TYPE_修炼塔基金]: { type: 10, name: '镇妖塔基金', goods: from(91015, 98) },
  [ActType.TYPE_征战基金]: { type: 10, name: '野外基金', goods: from(91016, 98) },
  [ActType.TYPE_扫荡基金]: { type: 10, name: '扫荡基金', goods: from(91017, 98) },
  [ActType.TYPE_等级礼包限时]: {
    type: 11,
    name: '等级豪礼',
    goods: from(93026, 6, 30, 68, 98, 128, 198, 328),
    icons: 'xianshi/level',
  },
  [ActType.TYPE_每日特惠]: {
    type: 12,
    name: '每日特惠',
    names: ['特惠福袋', '特惠锦盒', '特惠宝箱', '特惠全礼'],
    goods: [...from(92301, 1, 3, 6), [93034, 8, 50]],
  },
  [ActType.TYPE_关羽限时]: { type: 13, name: '名将限时', goods: from(92401, 98, 198) },
  [ActType.TYPE_翻牌活动]: {
    type: 17,
    name: '翻牌礼包',
    names: ['小试手气', '吉星高照', '时来运转', '鸿运当头', '天命所归'],
    goods: from(92501, 6, 30, 68, 128, 328),
  },
  [ActType.TYPE_神魔卡池]: {
    type: 18,
    name: '神魔礼包',
    names: ['神谕礼包', '神魔至尊礼包'],
    goods: [
      [93033, 6],
      [93035, 98],
    ],
  },
  [ActType.TYPE_周卡活动]: {
    type: 19,
    name: '周卡礼包',
    names: ['新芽礼包', '青枝礼包', '繁花礼包', '硕果礼包', '参天礼包', '召唤周卡', '点将周卡', '珍材周卡'],
    goods: [...from(92601, 6, 30, 68, 128, 328), ...from(92611, 18, 68, 30)],
  },
  [ActType.TYPE_日常战令]: { type: 16, name: '日常战令', goods: from(93036, 98) },
  [ActType.TYPE_爬塔战令]: { type: 16, name: '爬塔战令', goods: from(93037, 98) },
  [ActType.TYPE_一元礼包]: { type: 14, name: '一元礼包', goods: [[93038, 1, 60]] },
  [ActType.TYPE_材料特惠]: { type: 15, name: '材料特惠', goods: from(93039, 18, 18, 18, 30, 68) },
};

const rowsOf = ({ type, name, names, goods, icons }: Group): ChargeRow[] =>
  goods.map(([id, price, original = price * USUAL_WORTH], index) => ({
    ...gift(id, type, { name: names?.[index] ?? name, price }),
    original,
    ...(icons && { icon: `${icons}${index + 1}.png` }),
  }));

/** What an activity sells, the cheapest first. The contents stand in the activity's own table. */
export const chargesOf = (activity: ActType): ChargeRow[] =>
  rowsOf(GROUPS[activity]!).sort((a, b) => a.money - b.money);

export const rechargePacks = PACKS.map(pack);

export const charges = listed('charge', [
  ...rechargePacks,
  ...Object.values(GROUPS).flatMap(rowsOf),
  ...commonGifts.rows.map((row) => gift(row.id, ARTIFACT_GIFTS, row)),
  ...[...gearGifts, ...buyGifts].map((row) => gift(row.chargeId, ARTIFACT_GIFTS, row)),
]);
