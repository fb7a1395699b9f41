/** Actions on the activities. */
import { ActType } from '../../../../../../../protocol/enums/activity';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../../core/state/GameData';
import type { List } from '../../../../../../engine/controls/list';
import type { Node } from '../../../../../../engine/nodes/node';
import { MainMenuBtnType, openArea } from '../../../../../../ui/helper/mainMenu';
import { UIName } from '../../../../../../ui/tables/UIName';
import { GuideAction, type OperateMap, withCell } from './GuideAction';

/** What the guide uses of the hub's page, where that has it. */
interface HubPage {
  list_array?: List;
  ButtonSign?(index: number, effect?: Node): void;
  ButtonGet?(data: unknown): void;
}

const shownPage = () => (layerIsInStage('ActionBgLayer')?.currentShow ?? undefined) as HubPage | undefined;

export class GuideActAction extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'action'> = {
    type: (index) => layerIsInStage('ActionBgLayer')?.selectObject(index),
    check(index) {
      const hub = layerIsInStage('ActionBgLayer');
      if (hub?.list_type.array?.[hub.selectIndex]?.type !== ActType.TYPE_签到) return undefined;
      const page = shownPage();
      return withCell(page?.list_array, index, (_day, cell) => {
        page?.ButtonSign?.(index, cell.find('sk_effect'));
        GameData.newTaskLay?.HideDrawEx?.();
      });
    },
  };
}

export class GuideActBcsd extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'bcsd'> = {
    get(index) {
      const page = shownPage();
      return withCell(page?.list_array, index, (data) => page?.ButtonGet?.(data));
    },
  };
}

export class GuideActTenLian extends GuideAction {
  protected override readonly OPERATE_MAP: OperateMap<'tenlian'> = {
    summon(group) {
      const view = layerIsInStage('Act10LIANLayer');
      if (!view) return;
      view.ButtonSummon(group);
      GameData.newTaskLay?.HideDrawEx?.();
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
      openArea(MainMenuBtnType.TYPE_主城);
      ServiceHub.ui.showView(UIName.UI_Name_ActCJSC);
    },
  };
}
