/*
 * Lists the milestones of one ranking and lets the player claim their rewards. Each answer to the
 * info request rebuilds the rows in showMilestones: the reached ones by id, then a few from the
 * rankschedule table that are still ahead. showMilestone draws a row and offers its button only if
 * the ranking is open and the reward claimable. A claim shows its rewards and asks again, so new
 * states come from the server's answer and are not patched locally.
 */
import type { FuncModule } from '../../../../protocol/enums/funcModule';
import { MilestoneState, RankType } from '../../../../protocol/enums/social';
import {
  type RankedPlayer,
  type RankMilestone,
  RankProgressRewardDrawRequest,
  type RankProgressRewardDrawResponse,
  RankProgressRewardInfoRequest,
  type RankProgressRewardInfoResponse,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { checkFunctionIsOpen } from '../../../core/general/functions';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { CellOf } from '../../../engine/controls/list';
import { live } from '../../../net/live';
import { operation } from '../../../net/operation';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { ZOrderLevel } from '../../../ui/tables/ZOrderLevel';
import { gameview } from '../../../ui/view/gameview';
import { showHolder } from './holder';
import { UI_paihang_jiangli1 } from './RankRewardLayer.page';
import { RANK_KINDS } from './rankKinds';

/**
 * How many unreached milestones follow the reached ones.
 */
const SHOWN_AHEAD = 2;
const SCROLL = { perRow: 100, longest: 500 };

const LABELS: Readonly<Record<number, string | undefined>> = {
  [MilestoneState.AHEAD]: UIText.TEXT_ACT_SDJJ_INFO1[0],
  [MilestoneState.CLAIMABLE]: UIText.TEXT_TASK_INFO3[0],
  [MilestoneState.CLAIMED]: UIText.TEXT_TASK_INFO3[1],
};

/** The goals of one ranking that somebody on the server has reached, and the next ones. */
@gameview('RankRewardLayer', { zorderLevel: ZOrderLevel.REWARD })
export class RankRewardLayer extends UI_paihang_jiangli1 {
  private readonly type: RankType;
  /**
   * Players by playerCode, rebuilt from each answer, so a row can turn its finishplayercode into a
   * head and a name.
   */
  private players = new Map<string, RankedPlayer>();
  /**
   * Repeats the info request; onClaimed uses it to refresh the rows.
   */
  private readonly ask: () => void;
  /** The next reward comes into sight at the opening and after a claim; else the list stays where it is. */
  private seeksReward = true;

  constructor(type: RankType = RankType.TYPE_ZHENGZHAN) {
    super();
    this.type = type;
    this.lst_array.onRender(this, this.showMilestone);
    this.ask = live(this, RankProgressRewardInfoRequest, this.showMilestones, () => ({ type }));
  }

  private showMilestones({ psiminfos, rfinfos }: RankProgressRewardInfoResponse): void {
    this.players = new Map(psiminfos.map((player) => [player.playerCode, player]));
    // Sorted into a copy, so the answer stays as it came and the last element has the highest id.
    const reached = rfinfos.toSorted((a, b) => a.id - b.id);
    // With nothing reached this is 0, and the rows ahead start from the first positive id in the
    // table.
    const lastId = reached.at(-1)?.id ?? 0;
    // Takes the next rows in table order. If 302 is the highest reached id and the table goes on
    // with 303, 304 and 305, then 303 and 304 are added as AHEAD.
    const ahead = CfgUtil.getJsonDatasById(Res.Json.JSON_rankschedule, 'type', this.type)
      .filter(({ id }) => id > lastId)
      .slice(0, SHOWN_AHEAD)
      .map(({ id }) => ({ id, state: MilestoneState.AHEAD, finishplayercode: '' }));
    this.lst_array.array = [...reached, ...ahead];
    if (!this.seeksReward) return;
    // Cleared even if nothing is claimable, so a later answer does not move the list under the
    // player.
    this.seeksReward = false;
    const index = reached.findIndex(({ state }) => state === MilestoneState.CLAIMABLE);
    // The second argument grows with the rows above the target, less one, up to a limit: index 0
    // or 1 gives 0, index 4 gives 300, index 6 or more gives 500.
    if (index >= 0) this.lst_array.scrollTo(index, Math.min(SCROLL.perRow * Math.max(index - 1, 0), SCROLL.longest));
  }

  private get opens(): FuncModule {
    // Relies on the type passed to the view having an entry in RANK_KINDS.
    return RANK_KINDS.find(({ type }) => type === this.type)!.opens;
  }
  /** Beginners may look at what waits for them. */
  private get openingLabel(): string {
    const { playerlv } = CfgUtil.getJsonDataById(Res.Json.JSON_Function, 'modular', this.opens)!;
    return format(UIText.TEXT_FUNCTION_OPEN_LAB_3, playerlv);
  }

  private showMilestone(cell: CellOf<RankRewardLayer['lst_array'], RankMilestone>): void {
    const { id, state, finishplayercode } = cell.dataSource;
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_rankschedule, 'id', id);
    if (!row) {
      console.error(`RANK REWARD can not find data by id = ${id}`);
      return;
    }
    cell.lab_title.text = `${row.descriptio1}${row.condition}${row.description2}`;
    showHolder(cell, this.players.get(finishplayercode));
    showRewards(cell.lst_reward, row.itemValue);
    const isOpen = checkFunctionIsOpen(this.opens);
    // While the ranking is closed the button names the level that opens it, whatever the
    // milestone's state.
    btnAddClickWithName(cell.btn_get, this, this.claim, isOpen ? LABELS[state] : this.openingLabel, [id]);
    cell.btn_get.gray = !isOpen || state !== MilestoneState.CLAIMABLE;
    // Has to follow the binding above, or a greyed button would keep the handler it was just
    // given.
    if (cell.btn_get.gray) cell.btn_get.offPointer();
  }

  private claim(id: number): void {
    operation(RankProgressRewardDrawRequest)({ type: this.type, id }, this, this.onClaimed);
  }

  private onClaimed({ rewards }: RankProgressRewardDrawResponse): void {
    showRewardLayer(rewards);
    // Set before asking, so that the coming answer scrolls to the next claimable reward.
    this.seeksReward = true;
    this.ask();
  }
}
