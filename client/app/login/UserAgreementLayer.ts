import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { UIText } from '../../core/text/UIText';
import { loader } from '../../engine/loading/loader';
import { timers } from '../../engine/time/timers';
import { UIName } from '../../ui/tables/UIName';
import { ZOrderLevel } from '../../ui/tables/ZOrderLevel';
import { gameview } from '../../ui/view/gameview';
import { ViewMgr } from '../../ui/view/ViewMgr';
import { UI_yonghuxieyi } from './UserAgreementLayer.page';

const { TXT_useragreement, TXT_privacy, TXT_agetip } = Res.TXT;
/** In the order of their titles. */
const TEXTS: readonly string[] = [TXT_useragreement, TXT_privacy, TXT_agetip];

/** Laying out a long text takes a moment, so its beginning comes first. */
const BEGINNING = 1000;
const REST_MS = 1000;

/** Shows one of the legal texts. */
@gameview('UserAgreementLayer', { zorderLevel: ZOrderLevel.PROMPT })
export class UserAgreementLayer extends UI_yonghuxieyi {
  private readonly path: string;
  /** It was opened from the question for consent, which is still open. */
  private readonly asked: boolean;

  constructor(path: string, asked = false) {
    super();
    this.path = path;
    this.asked = asked;
    this.lab_title.text = UIText.TEXT_USERAGREEMENT_TITLE[TEXTS.indexOf(path)] ?? '';
    const text = loader.get<string>(path) ?? '';
    this.lab_text.text = text.slice(0, BEGINNING);
    if (text.length > BEGINNING) timers.once(REST_MS, this, this.showAll, [text]);
  }

  private showAll(text: string): void {
    this.lab_text.text = text;
    this.panel_text.refresh();
  }

  override onClosed(): void {
    if (!this.asked || this.path === TXT_agetip || GameData.agreeUser === 1) return;
    ViewMgr.isViewInStage(UIName.UI_Name_Login)?.openUserAgreementTip(false, true);
  }
}
