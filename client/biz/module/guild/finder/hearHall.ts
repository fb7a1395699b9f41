import { UnionMainResponse } from '../../../../../protocol/messages';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { View } from '../../../../engine/nodes/view';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';

/** While finder or creation is open, it is they who bring up the hall, and not the game's root view. */
export function hearHall(view: View): void {
  ServiceHub.net.listenResponse(UnionMainResponse, {
    thisObj: view,
    func(reply) {
      const name = UIName.UI_Name_GangMain;
      const hall = layerIsInStage(name);
      if (hall) hall.SetGangInfo(reply);
      else
        ServiceHub.ui.showView({
          name,
          showType: UI_SHOW_TYPE.TYPE_SHOW_TRUE,
          zorder: UI_ZORDER.ZORDER_1st_UI,
          args: [[reply]],
        });
    },
  });
}
