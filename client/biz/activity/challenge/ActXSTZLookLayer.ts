/*
 * Lists the best clears of one enemy, with a replay and the player's profile behind each line. The
 * constructor sends the enemy's id with the request; showInfo turns the two parts of the answer
 * into one list of Line, which showLine draws. A Line carries its wording with it, so showLine
 * need not know which part it came from.
 */
import {
  ActChallengeVideoRequest,
  type ActChallengeVideoResponse,
  type ChallengeClear,
} from '../../../../protocol/messages';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { getHeadImg } from '../../../core/general/widgets/heads';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { playRecord } from '../../module/fight/view/playRecord';
import { activityPage } from '../activityPage';
import { UI_xianshitiaozhan_tongguanluxiang } from './challenge.page';

interface Line {
  clear: ChallengeClear;
  /** What its value is. */
  measure: string;
  /**
   * Empty on a line without a badge; showLine hides the tag by it.
   */
  badge: string;
}

/** Who has beaten an enemy of the challenge with the least power, and who in the fewest rounds. */
@gameview('ActXSTZLookLayer')
export class ActXSTZLookLayer extends activityPage(UI_xianshitiaozhan_tongguanluxiang, ActChallengeVideoRequest) {
  constructor([id = 1]: readonly [challengeId?: number] = []) {
    super();
    this.list_array.onRender(this, this.showLine).array = [];
    this.start(() => ({ id }));
  }

  protected showInfo({ bestpower, bestrounds }: ActChallengeVideoResponse): void {
    // Fewest rounds first: values 7, 3, 5 become 3, 5, 7, and just the 3, at place 0, gets the
    // badge.
    const lines = bestrounds
      .toSorted((a, b) => a.value - b.value)
      .map(
        (clear, place): Line => ({
          clear,
          measure: UIText.TEXT_ACT_XSTZ_LOOK_INFO2,
          badge: place === 0 ? UIText.TEXT_ACT_XSTZ_LOOK_INFO4 : '',
        }),
      );
    // Without a battle code there is no replay to offer, so the line is left out. Otherwise
    // unshift sets it above the rounds, and nothing here removes a fight that also stands among
    // them.
    if (bestpower?.battleCode)
      lines.unshift({
        clear: bestpower,
        measure: UIText.TEXT_ACT_XSTZ_LOOK_INFO1,
        badge: UIText.TEXT_ACT_XSTZ_LOOK_INFO3,
      });
    this.list_array.array = lines;
    this.img_none.visible = lines.length === 0;
  }

  private showLine(row: CellOf<ActXSTZLookLayer['list_array'], Line>): void {
    const { clear, measure, badge } = row.dataSource;
    getHeadImg(row.img_icon, clear.head, row.img_headFrame, clear.headFrame);
    row.lab_name.text = clear.nickname;
    row.lab_power.text = `${measure}${clear.value}`;
    row.img_min.visible = badge !== '';
    row.lab_min.text = badge;
    btnAddClick(row.btn_replay, this, () => playRecord(this, clear.battleCode));
    btnAddClick(row.img_frame, this, openProfile, [clear.playerCode]);
  }
}

function openProfile(playerCode: string): void {
  ServiceHub.ui.showView({
    name: UIName.UI_Name_PersonalInfo,
    showType: UI_SHOW_TYPE.TYPE_POPUP,
    zorder: UI_ZORDER.ZORDER_1st_UI,
    args: [[playerCode]],
  });
}
