/** How a pack is praised when it pops up by itself. */
import { ActType } from '../../../../protocol/enums/activity';
import { chargesOf } from '../../goods/charges';
import { keyed } from '../../table';
import { growthPacks, timedLevelPacks } from './timedPacks';

export interface GiftShowRow {
  id: number;
  activity: ActType;
  /** A row of the charge table. */
  giftId: number;
  pic: string;
  text: string;
  /** 1: the button buys; 2: it leads to the activity's page. */
  jump: number;
  /** 1 level packs, 2 materials, 3 growth. */
  type: number;
}

/**
 * Matched by position to timedLevelPacks, so the first line praises the pack for level 25 and the
 * seventh the one for 120. Nothing checks the length: a pack beyond the last line would show the
 * word undefined in its text.
 */
const LEVEL_LINES = [
  '初窥仙途，这份薄礼正好助你一程！',
  '道行渐深，是时候召唤更强的伙伴了！',
  '前路妖王挡道，备足粮草再出发！',
  '威名已传遍三界，岂能少了排场？',
  '离飞升只差一步，老道再送你一程！',
  '百炼成仙，这等机缘可不常有！',
  '登峰造极，压箱底的宝贝都归你了！',
];

/**
 * Matched by position to the material charges, so the order here must follow theirs.
 */
const MATERIAL_LINES = [
  '修为不够用了？这里管够，升级不必再等！',
  '囊中羞涩？财神到了，灵石一次补足！',
  '进阶只差一点材料，带上这份就能突破！',
  '养成材料成箱上架，省下的都是修行的工夫！',
  '本周最丰厚的一箱材料，错过就要再等了！',
];

const level = { activity: ActType.TYPE_等级礼包限时, pic: 'res/ui/tuijian_dengji.png', jump: 1, type: 1 };
const material = { activity: ActType.TYPE_材料特惠, pic: 'res/ui/tuijian_cailiao.png', jump: 2, type: 2 };
const growth = { activity: ActType.TYPE_养成礼包, pic: 'res/ui/tuijian_yangcheng.png', jump: 2, type: 3 };

/**
 * Ids are given after the three lists are joined. With seven level packs the first material row
 * gets id 8, and a further level pack would move every later id up by one.
 */
export const giftShows = keyed(
  'giftShow',
  'id',
  [
    ...timedLevelPacks.map((pack, index) => ({
      ...level,
      giftId: pack.goodsid,
      text: `恭喜升到${pack.level}级！${LEVEL_LINES[index]}`,
    })),
    ...chargesOf(material.activity).map(({ id }, index) => ({ ...material, giftId: id, text: MATERIAL_LINES[index]! })),
    ...growthPacks.map(({ goodsid, star }) => ({
      ...growth,
      giftId: goodsid,
      text: `麾下有了${star}星英雄！趁热打铁，再助他更上一层楼吧！`,
    })),
  ].map((row, index): GiftShowRow => ({ id: index + 1, ...row })),
);
