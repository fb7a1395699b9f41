/*
 * Shows the sound setting, the server and the player code, and offers two ways back to the login.
 * Both buttons use one method and differ in the reason they hand over.
 */
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { SoundMgr } from '../../../core/sound/SoundMgr';
import { GameData } from '../../../core/state/GameData';
import { UIText } from '../../../core/text/UIText';
import { LoginViewType } from '../../../ui/helper/reloadGame';
import { gameview } from '../../../ui/view/gameview';
import { UI_shezhi } from './SettingLayer.page';

@gameview('SettingLayer')
export class SettingLayer extends UI_shezhi {
  constructor() {
    super();
    const { player, playerCode } = GameData.gameData;
    this.lab_sound.text = UIText.TEXT_SETTING_LAB_1;
    this.lab_server.text = UIText.TEXT_SETTING_LAB_2 + player.serverName;
    this.lab_id.text = UIText.TEXT_SETTING_LAB_4 + playerCode;
    this.lab_qq.text = UIText.TEXT_SETTING_LAB_5;
    // Set before the listener is added, so that showing the stored setting does not count as a
    // change.
    this.check_sound.selected = GameData.gameIsSound === 1;
    this.check_sound.on('change', this, () => SoundMgr.changeSound(this.check_sound.selected ? 1 : 0));
    btnAddClickWithName(this.btn_switch, this, this.leaveGame, UIText.TEXT_SETTING_BTN_LAB_1, [
      LoginViewType.SwitchAccount,
    ]);
    btnAddClickWithName(this.btn_quit, this, this.leaveGame, UIText.TEXT_SETTING_BTN_LAB_2, [LoginViewType.Logout]);
  }

  private leaveGame(reason: number): void {
    // Without a base layer the tap does nothing.
    GameData.gameBaseLayer?.switchToLogin(reason);
  }
}
