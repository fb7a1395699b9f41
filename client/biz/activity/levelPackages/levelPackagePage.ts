/*
 * Holds the behaviour shared by the window and the hub page of the level packages. The constructor
 * readies the list before `start`, and an answer then reaches showInfo, which sorts the packages,
 * fills the list and shows the time left. For a row, renderPackage works out how many packages are
 * left and lets showClaim join the button to ButtonGet or ButtonGo.
 */
import { NO_LIMIT } from '../../../../protocol/enums/firstGifts';
import {
  ActLevelPackageDrawRewardRequest,
  ActLevelPackageInfoRequest,
  type ActLevelPackageInfoResponse,
  type FreeLevelPackage,
} from '../../../../protocol/messages';
import { progressText } from '../../../core/cfg/numberText';
import { CompareActShow } from '../../../core/general/heroes/ordering';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import { time2Str2Ex } from '../../../core/utils/time';
import type { CellOf } from '../../../engine/controls/list';
import type { View } from '../../../engine/nodes/view';
import { MainMenuBtnType, openArea } from '../../../ui/helper/mainMenu';
import { UIHelper } from '../../../ui/helper/UIHelper';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { activityPage } from '../activityPage';
import { showClaim } from '../parts/showClaim';
import { realRewards } from '../parts/showPacks';
import { showTimeLeft } from '../parts/showTimeLeft';
import type { UI_dengjilibao } from './levelPackages.page';

/**
 * Names just the parts that this code touches, so that both the dialog and the hub page fit,
 * whatever else they contain.
 */
type Parts = Pick<InstanceType<typeof UI_dengjilibao>, 'btn_info' | 'lab_time' | 'list_array'>;

/**
 * The level packages have a window and a page in the hub: this is all that the two do. `stamp` is the name of the stamp in
 * its rows.
 */
export function levelPackagePage(page: new () => View & Parts, stamp: string) {
  return class LevelPackagePage extends activityPage(page, ActLevelPackageInfoRequest) {
    constructor() {
      super();
      UIHelper.openInfo(this, this.btn_info);
      this.list_array.onRender(this, this.renderPackage).array = [];
      this.start();
    }

    /**
     * Asks for no more than an id, so a caller does not need the whole package.
     */
    ButtonGet({ id }: Pick<FreeLevelPackage, 'id'>): void {
      this.claim(ActLevelPackageDrawRewardRequest, { id });
    }

    ButtonGo(): void {
      openArea(MainMenuBtnType.TYPE_征战);
    }

    protected showInfo({ levelpackage, endTime }: ActLevelPackageInfoResponse): void {
      // The sort works in place; the copy keeps the order of the answer itself.
      const rows = [...levelpackage];
      CompareActShow(rows);
      this.list_array.array = rows;
      showTimeLeft(this.lab_time, endTime, { text: time2Str2Ex });
    }

    private renderPackage(row: CellOf<Parts['list_array'], FreeLevelPackage>): void {
      const gift = row.dataSource;
      const { levelcondition, maxReceiveTimes, receiveTimes } = gift;
      // A package without a limit counts as one left, which keeps its button from being hidden
      // below. With a limit of 5000 and 5000 taken, 0 are left.
      const left = maxReceiveTimes === NO_LIMIT ? 1 : maxReceiveTimes - receiveTimes;
      const { level } = ServiceHub.player.info;
      row.lab_title.text = `${format(UIText.TEXT_ACT_DJLB_INFO4, levelcondition)}（${progressText(level, levelcondition)}）`;
      // The number left is shown just for packages with a positive limit; the others get an empty
      // text, which also clears what the row showed before.
      row.lab_num.text = maxReceiveTimes > 0 ? format(UIText.TEXT_ACT_DJLB_INFO5, left) : '';
      showClaim(row.btn_go, gift.canget, {
        get: () => this.ButtonGet(gift),
        go: () => this.ButtonGo(),
        mark: row.img_row.find(stamp)!,
      });
      // Has to follow showClaim, so that a package that has run out loses its button whatever the
      // claim state says.
      if (left <= 0) row.btn_go.visible = false;
      showRewards(row.list_reward, realRewards(gift.curs));
    }
  };
}
