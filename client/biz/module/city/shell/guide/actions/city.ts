/** Actions in the buildings of the city, and on tasks. */
import type { TaskRow } from '../../../../../../../content/tables/tasks';
import type { ShopGoods } from '../../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { GameData } from '../../../../../../core/state/GameData';
import { SummonMgr } from '../../../summon/SummonMgr';
import { city } from '../screens';
import { GuideAction, type OperateMap, withCell } from './GuideAction';

export class GuideActZhaomu extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'zhaomu'> = {
    // "zhaomu@2&1" arrives as type 2 and num 1. No view is looked for: the request goes out
    // whatever is open, and the finger hides until the result has been shown.
    zhaomu: (type, num) => {
      SummonMgr.sendGuideGacha({ type, num }, this);
      GameData.newTaskLay?.HideDrawEx();
    },
  };
}

/**
 * `item` picks the goods and `buy` confirms them, so they have to be two steps in this order.
 */
export class GuideActMarket extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'market'> = {
    item(index) {
      const market = layerIsInStage('MarketLayer');
      return withCell(market?.list_shop, index, (goods: ShopGoods) => market?.ButtonShop(goods, index));
    },
    buy() {
      const market = layerIsInStage('MarketLayer');
      if (!market) return;
      market.BuyShop();
      // The prompt is closed here, after the purchase, so that it does not lie over the next
      // target.
      layerIsInStage('PromptBoardLayer')?.close();
    },
  };
}

/**
 * Both operations mark the arena as the guide's, and the request that starts the fight carries
 * that mark.
 */
export class GuideActArena extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'arena'> = {
    open: () => city()?.openjingjichang({ isGuide: true }),
    challenge: (index) => layerIsInStage('ArenaLayer')?.challengeAt(index, true),
  };
}

export class GuideActTask extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'task'> = {
    type(tab) {
      const view = layerIsInStage('TaskLayer');
      // Setting the index stands in for a tap on the tab. A later `taskget` counts cells in the
      // view's list, so the tab is chosen in a step before it.
      if (view) view.tab_list.selectedIndex = tab;
    },
    taskget(index) {
      const view = layerIsInStage('TaskLayer');
      return withCell(view?.list_array, index, (task: TaskRow) => view?.ButtonGet(task));
    },
  };
}
