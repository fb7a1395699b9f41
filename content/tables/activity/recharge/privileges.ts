import { LimitPeriod, PurchaseType } from '../../../../protocol/enums/recharge';
import type { Values } from '../../../../protocol/enums/values';
import { Item } from '../../goods/itemIds';
import { listed } from '../../table';
import { diamonds, gold, type ItemValue, item } from '../../values';

/** The packs of the privilege shop, each by the privilege that it brings. */
export const Privilege = { stars: 101, sweep: 102, missions: 103, grandMissions: 104, treasury: 105 } as const;
export type Privilege = Values<typeof Privilege>;

export interface PrivilegeRow {
  id: Privilege;
  pakename: string;
  describe: string;
  purchasetype: PurchaseType;
  /** A row of the charge table, or the price in diamonds. */
  purchasever: number;
  limittype: LimitPeriod;
  itemValue: ItemValue[];
  /** For how long the privilege holds; for ever without it. */
  days?: number;
}

const DAYS = 30;

/** What each of the two adds to the missions: free refreshes each day, and one mission of this quality in each list. */
export const MISSION_PRIVILEGES = [
  { id: Privilege.missions, refreshes: 1, quality: 4 },
  { id: Privilege.grandMissions, refreshes: 2, quality: 5 },
] as const;

/** The percent of the treasury's prices in diamonds that is paid with its privilege. */
export const PRIVILEGED_DISCOUNT = 60;

/** Words in [brackets] stand out. */
const described = (text: string) =>
  text
    .split(/[[\]]/)
    .map((words, index) => `<span style='color:${index % 2 ? '#c5301f' : '#855332'};fontSize:19;'>${words}</span>`)
    .join('');

const [FINE, GRAND] = MISSION_PRIVILEGES;

export const privileges = listed<PrivilegeRow, 'chargeshop'>('chargeshop', [
  {
    id: Privilege.stars,
    pakename: '摘星礼包',
    describe: described('立得[招贤令]，可在摘星楼召唤指定阵营的英雄'),
    purchasetype: PurchaseType.MONEY,
    purchasever: 90033,
    limittype: LimitPeriod.WEEK,
    itemValue: [item(Item.campToken, 3), diamonds(680), item(Item.conversionStone, 20)],
  },
  {
    id: Privilege.sweep,
    pakename: '扫荡特权',
    describe: described(`[${DAYS}天]内每日免费扫荡[3]次，另可多购买[8]次`),
    purchasetype: PurchaseType.MONEY,
    purchasever: 90029,
    limittype: LimitPeriod.MONTH,
    itemValue: [diamonds(300), gold(500_000), item(Item.stageJade, 200)],
    days: DAYS,
  },
  {
    id: Privilege.missions,
    pakename: '奇遇高级特权',
    describe: described(`每日免费刷新[+${FINE.refreshes}]次，每次刷新必出[橙色]或更好的奇遇`),
    purchasetype: PurchaseType.DIAMONDS,
    purchasever: 980,
    limittype: LimitPeriod.LIFE,
    itemValue: [item(Item.banditTicket, 10), gold(300_000)],
  },
  {
    id: Privilege.grandMissions,
    pakename: '奇遇豪华特权',
    describe: described(`每日免费刷新[+${GRAND.refreshes}]次，每次刷新必出[红色]或更好的奇遇`),
    purchasetype: PurchaseType.DIAMONDS,
    purchasever: 1980,
    limittype: LimitPeriod.LIFE,
    itemValue: [item(Item.banditTicket, 25), gold(800_000)],
  },
  {
    id: Privilege.treasury,
    pakename: '宝库特权',
    describe: described(`[${DAYS}天]内在神器宝库以仙玉寻宝，只需[${PRIVILEGED_DISCOUNT / 10}折]`),
    purchasetype: PurchaseType.MONEY,
    purchasever: 93045,
    limittype: LimitPeriod.MONTH,
    itemValue: [item(Item.artifactToken, 5), diamonds(680), item(Item.artifactIron, 200)],
    days: DAYS,
  },
]);
