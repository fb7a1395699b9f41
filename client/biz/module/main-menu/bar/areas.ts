import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { UnionMainRequest } from '../../../../../protocol/messages';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { dialogs } from '../../../../engine/dialogs/dialogs';
import { SendMessage } from '../../../../net/SendMessage';
import { gameScreen, MainMenuBtnType } from '../../../../ui/helper/mainMenu';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../ui/view/ViewMgr';

interface Area {
  /** The function that must be open. */
  gate?: FuncModule;
  enter(): void;
}

const { TYPE_POPUP_TRUE, TYPE_SHOW_TRUE } = UI_SHOW_TYPE;

/** A window over the city. When there is none, the player is in the city. */
const overCity = (name: string, showType: UI_SHOW_TYPE) => () => {
  gameScreen()?.switchCityLayer();
  if (!ViewMgr.createUIByName(name, showType, UI_ZORDER.ZORDER_1st_UI)) gameScreen()?.showMainUI(true);
};

/** Where the buttons of the main menu lead; that of the culture stays on the bar. */
export const areas: Readonly<Partial<Record<number, Area>>> = {
  [MainMenuBtnType.TYPE_主城]: {
    enter() {
      dialogs.closeAll();
      gameScreen()?.switchCityLayer();
    },
  },
  [MainMenuBtnType.TYPE_武将]: { enter: overCity(UIName.UI_Name_RoleBag, TYPE_POPUP_TRUE) },
  [MainMenuBtnType.TYPE_背包]: { enter: overCity(UIName.UI_Name_Bag, TYPE_POPUP_TRUE) },
  [MainMenuBtnType.TYPE_征战]: {
    enter() {
      dialogs.closeAll();
      gameScreen()?.switchWarLayer();
    },
  },
  [MainMenuBtnType.TYPE_历练]: { gate: FuncModule.TYPE_历练, enter: overCity(UIName.UI_Name_Dungeon, TYPE_SHOW_TRUE) },
  [MainMenuBtnType.TYPE_联盟]: {
    gate: FuncModule.TYPE_联盟,
    // The game's root view opens the guild with the reply.
    enter() {
      gameScreen()?.switchCityLayer();
      SendMessage(new UnionMainRequest());
    },
  },
  [MainMenuBtnType.TYPE_神器]: {
    gate: FuncModule.TYPE_神器,
    enter() {
      if (layerIsInStage(UIName.UI_Name_ShenQi)) gameScreen()?.switchCityLayer();
      else overCity(UIName.UI_Name_ShenQi, TYPE_SHOW_TRUE)();
    },
  },
};
