import { RewardType } from '../../../protocol/enums/reward';
import type { CurrencyRecord } from '../../../protocol/messages';
import { GameData } from '../state/GameData';

interface Gained {
  dataId: number;
  num?: number;
  number?: number;
}

/** What a reply counts, as rewards of one type. */
export function getRewardStruct(records: Gained | readonly Gained[], type: number) {
  return [records].flat().map(({ dataId, num, number }: Gained) => ({ type, id: dataId, num: num ?? number ?? 1 }));
}

/** Who tells of a new amount. The other currencies are only kept. */
const SETTERS: Readonly<Record<number, (amount: number) => void>> = {
  [RewardType.TYPE_DIAMOND]: GameData.setDiamond,
  [RewardType.TYPE_GOLD]: GameData.setGold,
  [RewardType.TYPE_HERO_EXP]: GameData.setHeroExp,
  [RewardType.TYPE_PLAYER_EXP]: GameData.setPlayerExp,
  [RewardType.TYPE_情报]: GameData.setQB,
  [RewardType.TYPE_友情点]: GameData.setYQ,
  [RewardType.TYPE_招募积分]: GameData.setZMJF,
  [RewardType.TYPE_VIP经验]: GameData.setVipExp,
  [RewardType.TYPE_普通寻宝幸运值]: GameData.setPTXB,
  [RewardType.TYPE_高级寻宝幸运值]: GameData.setGJXB,
  [RewardType.TYPE_联盟战积分]: GameData.setLMZJF,
  [RewardType.TYPE_天梯积分]: GameData.setTTJF,
  [RewardType.TYPE_平叛积分]: GameData.setPPJF,
  [RewardType.TYPE_限时兑换积分]: GameData.setXSDHJF,
  [RewardType.TYPE_树神水晶]: GameData.setSSSJ,
  [RewardType.TYPE_营养水]: GameData.setYYS,
  [RewardType.TYPE_金锭]: GameData.setJD,
};

/** Takes over new amounts: all of them are known before the first is told. */
export function updateDatas(list: readonly CurrencyRecord[]): void {
  GameData.setCurrencyNum(list);
  for (const { type, number } of list) SETTERS[type]?.(number);
}
