/** Actions that lead from one view to another. */
import { ActHubType } from '../../../../../../../protocol/enums/activity';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { MainMenuBtnType, openArea } from '../../../../../../ui/helper/mainMenu';
import { UIName } from '../../../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../../../ui/view/ViewMgr';
import { GuideAction, type OperateMap } from './GuideAction';

/** The numbers of the step take the place of the view's usual arguments. */
const opens =
  (view: string, ...usual: number[]) =>
  (...given: number[]) => {
    // Given numbers replace the usual ones as a whole and are not merged with them. For `action`,
    // 2 and 101 give `[2, 101]`, and no numbers give the one usual hub.
    const list = given.length > 0 ? given : usual;
    // The numbers travel as one array argument. With neither given nor usual numbers the argument
    // is left out altogether, so the view is not handed an empty list.
    ServiceHub.ui.showView(view, ...(list.length > 0 ? [list] : []));
  };

/**
 * The keys are the names that steps write after `op|`, as in `op|zhaomu@0`. Renaming one breaks
 * the steps that use it.
 */
const VIEW_MAP: OperateMap<'op'> = {
  zhaomu: opens(UIName.UI_Name_Summon),
  bag: opens(UIName.UI_Name_Bag),
  rolebag: opens(UIName.UI_Name_RoleBag),
  buzhen: opens(UIName.UI_Name_BuZhen),
  gqreward: opens(UIName.UI_Name_GqReward),
  market: opens(UIName.UI_Name_Market),
  task: opens(UIName.UI_Name_Task),
  tenlian: opens(UIName.UI_Name_Act10LIAN),
  action: opens(UIName.UI_Name_ActionBg, ActHubType.TYPE_福利),
  arena: opens(UIName.UI_Name_Arena),
  qiyu: opens(UIName.UI_Name_Jiaofei),
  xlt: opens(UIName.UI_Name_XiuLianTa),
  qtdl: opens(UIName.UI_Name_ActQTDL),
  gongfang: opens(UIName.UI_Name_GongFang),
  bcsd: opens(UIName.UI_Name_ActBCSD),
};

/**
 * Supplies only the table of openers, and leaves the choice among them to the base class.
 */
export class GuideActOpen extends GuideAction {
  protected override readonly OPERATE_MAP = VIEW_MAP;
}

export class GuideActCloseTop extends GuideAction {
  /**
   * Hands back the function itself and does not call it here, just as the other actions return
   * something still to be run.
   */
  protected override operation() {
    return ViewMgr.closeTopZOrderDialog;
  }
}

export class GuideActNav extends GuideAction {
  /**
   * The tab comes as text, so each button type is turned into text before the two are compared.
   */
  protected override operation(tab: string) {
    const area = Object.values(MainMenuBtnType).find((type) => `${type}` === tab);
    // Compared with undefined because tab 0 is a real one: a plain truth check would drop the
    // value 0 for `nav|0`. A tab that matches no type gives no operation.
    return area === undefined ? undefined : () => openArea(area);
  }
}

/** The requests that a step may send by itself: none so far. */
const PROTOBUF_MAP: OperateMap<'sd'> = {};

/**
 * With an empty table there is no name here for a step to match. An entry added to the map is all
 * this class needs to offer it.
 */
export class GuideActSend extends GuideAction {
  protected override readonly OPERATE_MAP = PROTOBUF_MAP;
}
