/*
 * Sends a new name to the server if it is not empty and the player has the diamonds for it, and
 * applies it only when the reply comes. The dialog can also be shown by the guide, whose presence
 * decides both how it is sized and how it ends. Cancelling and a successful rename leave by the
 * same method.
 */
import { PlayerNameChangeRequest, PlayerNameChangeResponse } from '../../../../protocol/messages';
import { globalParameter } from '../../../core/cfg/globalParameter';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { setUICenter } from '../../../core/general/widgets/motion';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { GameData } from '../../../core/state/GameData';
import { UIText } from '../../../core/text/UIText';
import { stage } from '../../../engine/nodes/stage';
import { showBuyDiamond } from '../../../ui/helper/shortages';
import { UIName } from '../../../ui/tables/UIName';
import { showTipLayer } from '../../../ui/toast/TipLayer';
import { gameview } from '../../../ui/view/gameview';
import { UI_gaiming } from './ChangeNameLayer.page';

/**
 * Added to the whole width and height, so a centred background reaches 50 past the stage on each
 * side.
 */
const BEYOND_STAGE = 100;

/**
 * A hidden or destroyed guide counts as none, and the dialog then closes in the usual way.
 */
function shownGuide() {
  const guide = GameData.newTaskLay;
  return guide?.visible && !guide.destroyed ? guide : undefined;
}

/** A new name, for diamonds. */
@gameview('ChangeNameLayer')
export class ChangeNameLayer extends UI_gaiming {
  private readonly cost = globalParameter('renameCost');

  constructor() {
    super();
    ServiceHub.net.listenResponse(PlayerNameChangeResponse, { thisObj: this, func: this.PlayerNameChangeResponse });
    DataEvents.on(GameEvent.Event_RESIZE, this, this.reCenter);
    btnAddClickWithName(this.btn_cancel, this, this.leave, UIText.TEXT_BUTTON_CANCEL);
    btnAddClickWithName(this.btn_ok, this, this.rename, UIText.TEXT_CHANGE_NAME_BTN);
    this.tit_name.prompt = UIText.TEXT_CHANGE_NAME_TIP1;
    this.lab_price.text = `${this.cost}`;
    this.reCenter();
  }

  /** The guide shows it outside the layer of dialogs, which would do this. */
  private reCenter(): void {
    if (!shownGuide()) return;
    this.imgbg.setSize(stage.width + BEYOND_STAGE, stage.height + BEYOND_STAGE);
    setUICenter(this);
  }

  private rename(): void {
    const nickname = this.tit_name.text;
    // Having exactly the price is enough: at a cost of 100, a player with 100 diamonds sends the
    // request and one with 99 does not.
    if (nickname === '') showTipLayer(UIText.TEXT_CHANGE_NAME_TIP2);
    else if (GameData.getDiamond() < this.cost) showBuyDiamond();
    else ServiceHub.net.sendMsg({ req: PlayerNameChangeRequest, nickname });
  }
  private PlayerNameChangeResponse({ nickname }: PlayerNameChangeResponse): void {
    showTipLayer(UIText.TEXT_CHANGE_NAME_SUC);
    GameData.gameData.player.name = nickname;
    this.leave();
    // The profile page wrote its name label when it opened, so the label is updated by hand if the
    // page is on the stage.
    const profile = layerIsInStage(UIName.UI_Name_PlayerInfo);
    if (profile) profile.lab_name.text = nickname;
  }

  private leave(): void {
    const guide = shownGuide();
    if (!guide) {
      this.close();
      return;
    }
    this.destroy();
    // Set ahead of the two calls below, so that the guide saves and checks with the step already
    // marked. Cancelling marks it too.
    if (GameData.gameGuide) GameData.gameGuide.changename = 1;
    guide.SaveGuildData(true);
    guide.CheckGuild();
  }
}
