/** The limited exchange: the hero of each round, and the tabs of the activities' shop. */
import { ActType } from '../../../protocol/enums/activity';
import { RewardType } from '../../../protocol/enums/reward';
import { lineNamed } from '../hero/heroLines';
import { source } from '../ledger';
import { keyed, listed } from '../table';
import { money } from '../values';

export const exchangeHeroes = keyed(
  'actexchangehero',
  'id',
  ['吕洞宾', '铁扇公主', '周瑜', '应龙'].map((name, index) => ({
    id: index + 1,
    stage: index + 1,
    heroID: lineNamed(name).id,
  })),
);

/** A tab is there while its activity, `actctionid`, is open. */
export const activityShops = listed('actshop', [
  { id: 101, shoptype: 1, name: '限时兑换', actctionid: ActType.TYPE_限时兑换 },
]);

export const pointSource = source('WarLayer', () => [money(RewardType.TYPE_限时兑换积分, 1)]);
