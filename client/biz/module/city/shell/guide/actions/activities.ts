/** Actions on the activities. */
import { ActType } from '../../../../../../../protocol/enums/activity';
import type { FreeLevelPackage } from '../../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../../core/state/GameData';
import { MainMenuBtnType, openArea } from '../../../../../../ui/helper/mainMenu';
import { UIName } from '../../../../../../ui/tables/UIName';
import type { ActionDJLBLayer } from '../../../../../activity/levelPackages/ActionDJLBLayer';
import type { ActionMRQDLayer } from '../../../../../activity/signIn/ActionMRQDLayer';
import { GuideAction, type OperateMap, withCell } from './GuideAction';

/** What the guide uses of the hub's page, where that has it. */
function shownPage<Page, Used extends keyof Page>() {
  // The cast is not checked: another page may be on show. That is why the members are optional and
  // callers reach them with "?.".
  return layerIsInStage('ActionBgLayer')?.currentShow as Partial<Pick<Page, Used>> | undefined;
}

/**
 * Works on the activity hub and the page that it shows, so the hub has to be opened in an earlier
 * step.
 */
export class GuideActAction extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'action'> = {
    type: (index) => layerIsInStage('ActionBgLayer')?.selectObject(index),
    check(index) {
      const hub = layerIsInStage('ActionBgLayer');
      // With another page selected nothing is done, and as this is not NO_DATA, the step still
      // counts as done.
      if (hub?.list_type.array?.[hub.selectIndex]?.type !== ActType.TYPE_签到) return undefined;
      const page = shownPage<ActionMRQDLayer, 'list_array' | 'ButtonSign'>();
      return withCell(page?.list_array, index, (_day, cell) => {
        page?.ButtonSign?.(index, cell.sk_effect);
        // The finger stays away while the reward shows. HideDrawEx also starts a check, repeated
        // every 15 seconds, that brings it back if no answer is pending and no summon is on show.
        GameData.newTaskLay?.HideDrawEx();
      });
    },
  };
}

/**
 * Claims the package that the cell holds, by its data and not by its index. A cell that is still
 * empty keeps the guide on this step.
 */
export class GuideActBcsd extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'bcsd'> = {
    get(index) {
      const page = shownPage<ActionDJLBLayer, 'list_array' | 'ButtonGet'>();
      return withCell(page?.list_array, index, (data: FreeLevelPackage) => page?.ButtonGet?.(data));
    },
  };
}

export class GuideActTenLian extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'tenlian'> = {
    summon(group) {
      const view = layerIsInStage('Act10LIANLayer');
      // Leaving here also keeps the finger on show, since no summon will begin that could bring it
      // back.
      if (!view) return;
      view.ButtonSummon(group);
      GameData.newTaskLay?.HideDrawEx();
    },
  };
}

export class GuideActQtdl extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'qtdl'> = {
    get: () => layerIsInStage('ActQTDLLayer')?.ButtonGet(),
  };
}

export class GuideActFirstCharge extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'firstcharge'> = {
    open() {
      // Changing the area closes open dialogs, so the view is shown after it and not before.
      openArea(MainMenuBtnType.TYPE_主城);
      ServiceHub.ui.showView(UIName.UI_Name_ActCJSC);
    },
  };
}
