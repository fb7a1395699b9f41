/*
 * Presents the result of a battle between two players, with rewards, crest and both contestants.
 * The constructor draws everything once from the reply; after that only taps are handled. It
 * shares AddItemConst.arenaReward with the battle views, which read there whether a result still
 * waits to be shown. On closing it calls sendCmd on the arena view, if that is in the stage.
 */
import { FightResult, FightType } from '../../../../../../protocol/enums/fight';
import type { ArenaChanllengeStartResponse } from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { showHead } from '../../../../../ui/parts/players/showHead';
import { openPlayerCard } from '../../../../../ui/popups/player/openPlayerCard';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { AddItemConst } from '../../../arena/AddItemConst';
import { showScoreChange } from '../scoreChange';
import { UI_jingjijieguo } from './ArenaResultLayer.page';
import { showCrest } from './crests';
import { openStatistics } from './outcome';
import { showLoot } from './showLoot';

/** The reply to a challenge of another player. */
export type ContestOutcome = Pick<
  ArenaChanllengeStartResponse,
  'rewards' | 'battleResult' | 'battleResp' | 'fighterA' | 'fighterB'
>;

/**
 * Battle types that show no scores. The elements are typed as unknown so that `includes` also
 * takes the undefined type of a reply without a playback.
 */
const WITHOUT_SCORES: readonly unknown[] = [FightType.TYPE_天梯, FightType.TYPE_天下第一];
const LIST_MARGIN = 10;

/** The end of a battle between two players: arena, ladder, tournament. */
@gameview('ArenaResultLayer')
export class ArenaResultLayer extends UI_jingjijieguo {
  /**
   * Takes the reply itself or an array with it as the first element. An array has no key
   * `battleResult`, which tells the two apart.
   */
  constructor(given: ContestOutcome | readonly [ContestOutcome]) {
    super();
    const outcome = 'battleResult' in given ? given : given[0];
    const playback = outcome.battleResp?.playback;
    const hasWon = outcome.battleResult === FightResult.WIN;
    // The result no longer waits once it is shown here; ActFightLayer would otherwise add this
    // battle again when it is destroyed. Comparing by identity leaves another waiting result
    // alone.
    if (AddItemConst.arenaReward === outcome) AddItemConst.arenaReward = null;
    showLoot(this, outcome.rewards, LIST_MARGIN);
    showCrest(this, hasWon);
    for (const side of ['A', 'B'] as const) {
      const player = outcome[`fighter${side}`];
      // Set before a missing player is skipped, so both boxes follow the battle type in any case.
      // Without a playback the type is undefined, which is not in the list, and the scores stay
      // visible.
      this[`box_score${side}`].visible = !WITHOUT_SCORES.includes(playback?.battletype);
      // A side without a fighter gets no head, no texts and no tap on its frame.
      if (!player) continue;
      showHead(this, player, side);
      this[`lab_name${side}`].text = player.nickname;
      this[`lab_score${side}`].text = `${player.score}`;
      showScoreChange(this[`lab_change${side}`], player.change, hasWon);
      onTap(this[`img_headFrame${side}`], this, openPlayerCard, [player.code, UI_ZORDER.ZORDER_5th_UI]);
    }
    this.img_click.on('click', this, () => this.close());
    btnAddClick(this.btn_statistics, this, () => openStatistics(playback));
  }
  override onClosed(): void {
    layerIsInStage(UIName.UI_Name_Arena)?.sendCmd();
  }
}
