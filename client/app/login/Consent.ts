import { GameConfig } from '../../core/config/GameConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { UIText } from '../../core/text/UIText';
import { storage } from '../../engine/loading/storage';
import { UIName } from '../../ui/tables/UIName';
import type { UI_login } from './LoginLayer.page';

type Row = Pick<InstanceType<typeof UI_login>, 'box_user' | 'chk_user' | 'lab_agreement' | 'lab_privacy'>;

const AGREE = '同意';
const REFUSE = '拒绝';

/** The link targets in the question. */
const texts: Readonly<Record<string, string>> = {
  agreement: Res.TXT.TXT_useragreement,
  agreement2: Res.TXT.TXT_privacy,
};

/** Whether the player agrees to the legal texts: a line with a check box, and a question. */
export class Consent {
  private readonly row: Row;
  private readonly openAnnouncement: () => void;

  constructor(row: Row, openAnnouncement: () => void) {
    this.row = row;
    this.openAnnouncement = openAnnouncement;
    const { box_user, chk_user, lab_agreement, lab_privacy } = row;
    box_user.visible = GameConfig.isShowUser ?? false;
    chk_user.selected = GameData.agreeUser === 1;
    chk_user.on('change', this, () => this.store(chk_user.selected));
    lab_agreement.on('click', this, this.read, [Res.TXT.TXT_useragreement, false]);
    lab_privacy.on('click', this, this.read, [Res.TXT.TXT_privacy, false]);
  }

  /** The server may only be entered with it. */
  get missing(): boolean {
    return GameConfig.isShowUser === true && GameData.agreeUser === 0;
  }

  /** Without `store` the answer is not remembered. */
  ask(openAnnouncement: boolean, store: boolean): void {
    const again = () => this.ask(openAnnouncement, store);
    const agree = () => {
      if (store) this.store(true);
      if (openAnnouncement) this.openAnnouncement();
    };
    const leave = [{ func: () => ServiceHub.native.exitGame() }, { func: again }];
    const refuse = () => ServiceHub.ui.showConfirm(UIText.TEXT_LOGIN_AGREE_USER2, leave);
    ServiceHub.ui.showConfirm(
      UIText.TEXT_LOGIN_AGREE_USER,
      [
        { label: AGREE, func: agree },
        { label: REFUSE, func: refuse },
      ],
      (target: string) => this.read(texts[target]!, store),
    );
  }

  /** With `store` the question comes back when the text is closed. */
  read(text: string, store = false): void {
    ServiceHub.ui.showView(UIName.UI_Name_UserAgreement, text, store);
  }

  private store(agreed: boolean): void {
    GameData.agreeUser = agreed ? 1 : 0;
    this.row.chk_user.selected = agreed;
    storage.set('gd.agreeUser', `${GameData.agreeUser}`);
  }
}
