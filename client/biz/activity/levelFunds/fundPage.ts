/*
 * Builds the hub page of a fund from a layout and a type. The constructor readies the list and
 * starts the info request; an answer reaches showInfo, which draws the purchase button and hands
 * the sorted rungs to the list, and the list calls showRung for a row. There offerOf decides
 * whether the row claims, opens the purchase or leads to the task. Rows and popup both read the
 * purchase state from `this.info`.
 */
import { type ActType, CanGet } from '../../../../protocol/enums/activity';
import {
  ActBarrierFundDrawRewardRequest,
  ActBarrierFundInfoRequest,
  type ActBarrierFundInfoResponse,
  type FundRung,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { progressText } from '../../../core/cfg/numberText';
import { CompareActShowEx } from '../../../core/general/heroes/ordering';
import { taskById } from '../../../core/general/lookUps';
import { getTaskInfo } from '../../../core/general/tasks';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { LinkGo } from '../../../ui/helper/LinkGo';
import { showItem, showRewards } from '../../../ui/parts/goods/showRewards';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import { activityPage } from '../activityPage';
import { realRewards } from '../parts/showPacks';
import type { UI_fuli_saodangjijin } from './funds.page';

/**
 * One layout stands for all three in the types, since the same builder makes them with the same
 * named parts.
 */
type FundPage = typeof UI_fuli_saodangjijin;
type Row = InstanceType<FundPage>['list_array']['cells'][number];

/** What the buttons of a rung offer. "again" leads to the purchase, which lets a rung pay once more. */
type Offer = 'claim' | 'taken' | 'again' | 'go' | undefined;

/**
 * A free part that is open can be claimed with or without the purchase, while an open paid part
 * counts only after it. With the free part taken, an unbought fund gives "again"; a bought one
 * gives "claim" while the paid part is open and "taken" once that is gone too. An unbought rung in
 * any other state gives undefined, which hides both buttons.
 */
function offerOf({ canget, paycanget }: FundRung, isBought: boolean): Offer {
  if (canget === CanGet.OPEN || (isBought && paycanget === CanGet.OPEN)) return 'claim';
  if (isBought) return canget === CanGet.TAKEN && paycanget === CanGet.TAKEN ? 'taken' : 'go';
  if (canget === CanGet.TAKEN) return 'again';
  return canget === CanGet.NOT_YET ? 'go' : undefined;
}

/**
 * Goes from the rung's id to its row in the reward table, and from there to the task. Without a
 * row there is no task: showRung then leaves both texts empty and btn_go does nothing.
 */
function taskOf({ id }: FundRung) {
  const row = CfgUtil.getJsonDataById(Res.Json.JSON_ActFundReward, 'id', id);
  return row && taskById(row.taskid);
}

/** The view of a fund that pays along the player's way. All funds share their messages, which name their type. */
export function fundPage(page: FundPage, type: ActType) {
  return class extends activityPage(page, ActBarrierFundInfoRequest) {
    constructor() {
      super();
      this.list_array.onRender(this, this.showRung).array = [];
      this.start(() => ({ type }));
    }

    protected showInfo({ buy, curs, bftinfos }: ActBarrierFundInfoResponse): void {
      btnAddClickWithName(this.btn_buy, this, this.openPurchase, UIText.TEXT_ACT_SDJJ_INFO2[Number(buy)]);
      this.btn_buy.visible = true;
      this.btn_buy.disabled = buy;
      this.ui_effect1.visible = this.ui_effect2.visible = !buy;
      showRewards(this.list_reward, curs);
      // Sorts the answer's own array in place, so it has to run before the list gets it.
      CompareActShowEx(bftinfos);
      this.list_array.array = bftinfos;
    }

    private showRung(row: Row): void {
      const rung = row.dataSource as FundRung;
      // A rung does not say whether its fund is bought; as long as there is no info it counts as
      // not bought.
      const isBought = this.info?.buy === true;
      const offer = offerOf(rung, isBought);
      const task = taskOf(rung);

      const [, get, got] = UIText.TEXT_ACT_SDJJ_INFO1;
      // One request serves both parts of a rung, so the button needs no separate claim for the
      // paid part.
      const claim = () => this.claim(ActBarrierFundDrawRewardRequest, { type, id: rung.id });
      if (offer === 'again') btnAddClickWithName(row.btn_get, this, this.openPurchase, UIText.TEXT_ACT_SDJJ_INFO5);
      else btnAddClickWithName(row.btn_get, this, claim, offer === 'taken' ? got : get);
      row.btn_get.visible = offer !== undefined && offer !== 'go';
      row.btn_get.disabled = offer === 'taken';
      row.btn_get.find('img_red')!.visible = offer === 'claim';
      row.btn_go.visible = offer === 'go';
      btnAddClick(row.btn_go, this, () => task && LinkGo(task));

      row.lab_info.text = task ? getTaskInfo(task) : '';
      // On floor 19, a rung that asks for floor 20 shows "(19/20)".
      row.lab_num.text = task ? `(${progressText(rung.progress, task.finishref[0]!)})` : '';
      showRewards(row.list_reward1, realRewards(rung.curs));
      row.list_reward2.onRender(row, (cell) => {
        showItem(cell, cell.dataSource);
        cell.img_lock.visible = cell.img_block.visible = !isBought;
      }).array = realRewards(rung.paycurs);
    }

    private openPurchase(): void {
      ViewMgr.createUIByName(UIName.UI_Name_ActionJJBuy, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_3rd_UI, [
        type,
        this.info,
      ]);
    }
  };
}
