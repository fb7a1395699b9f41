import { CfgUtil } from '../../../../../../core/cfg/CfgUtil';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../../core/res/Res';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../../ui/tables/UIName';

/** With `isEnd` it begins at its last line. */
export type Talk = readonly [id: number, target?: object, callback?: () => void, isEnd?: boolean];

/** In a segment's row: nothing is said. */
const SILENT = -1;

/** Shows a dialogue and calls back after it; at once for one that does not exist. */
export function showGameGuide(talk: Talk): void {
  const [id, target, callback] = talk;
  if (id !== SILENT && CfgUtil.getJsonDataById(Res.Json.JSON_GuideSay, 'id', id))
    ServiceHub.ui.showView({
      name: UIName.UI_Name_GameGuide,
      args: [talk],
      showType: UI_SHOW_TYPE.TYPE_ADD_CHILD,
      zorder: UI_ZORDER.ZORDER_HERO_SHOW + 120,
    });
  else if (target) callback?.call(target);
}
