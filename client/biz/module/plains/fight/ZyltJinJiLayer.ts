/*
 * Shows the guards of the next tier and starts the match against them. The constructor fills both
 * badges from the tier table, trims the page to the number of teams and asks for the guards
 * through live; showGuards cuts the flat reply into rows. A match that is accepted goes on to
 * playFight, and the view closes.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  PlainsArenaChanllengePromotedRequest,
  PlainsArenaPromotedInfoRequest,
  type PlainsArenaPromotedInfoResponse,
} from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { lightTurn } from '../../../../core/general/widgets/motion';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { timers } from '../../../../engine/time/timers';
import { live } from '../../../../net/live';
import { bareOperation } from '../../../../net/operation';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../ui/view/gameview';
import { HERO_FIELDS } from '../../fight/formation/formatRecord';
import { showTicketCost } from '../showTicketCost';
import { powerText, tierRow } from '../tiers';
import { FightKind, playFight } from './fightRoad';
import { TEAM_ROW } from './teamRow';
import { UI_zyltjinji } from './ZyltJinJiLayer.page';

const HALF_TURN_MS = 8000;
/**
 * The reply lists the guards in one row, so this is also the step from one team to the next.
 */
const TEAM = HERO_FIELDS.length;

/** The guards before the next tier, and the match against them. */
@gameview('ZyltJinJiLayer')
export class ZyltJinJiLayer extends UI_zyltjinji {
  constructor([level, mayFight]: readonly [level: number, mayFight: boolean]) {
    super();
    const [tier, next] = [tierRow(level), tierRow(level + 1)];
    if (!tier || !next) {
      // Without a tier above there is nothing to show. The close is put off because the
      // constructor is still running, and the return leaves the rest unwired and the guards
      // unasked for.
      timers.callLater(this, () => this.close());
      return;
    }
    this.img_from.skin = tier.icon;
    this.lab_from.text = tier.name;
    this.img_to.skin = next.icon;
    this.lab_to.text = next.name;
    lightTurn(this.img_halo, HALF_TURN_MS);
    // With a pvptype of 2 the spare height is 222 - 148 = 74. List and frame both lose it, and the
    // frame moves down by as much, so its lower edge stays at the button.
    const spare = this.list_team.height - next.pvptype * TEAM_ROW;
    this.list_team.height -= spare;
    this.img_guards.height -= spare;
    this.img_guards.y += spare;
    this.lab_total.text = '0';
    showTicketCost(this.btn_fight, this, next);
    btnAddClick(this.btn_fight, this, this.fight);
    this.btn_fight.disabled = !mayFight;
    live(this, PlainsArenaPromotedInfoRequest, this.showGuards);
  }

  /**
   * An id of -1 is an empty place. It is dropped only after the slicing, for dropping it earlier
   * would move later heroes into the wrong team. Were TEAM 6, then 12 ids would make two teams,
   * and a slice of 5, -1, 7, -1, -1, -1 would show two heroes.
   */
  private showGuards({ herosB, powerB }: PlainsArenaPromotedInfoResponse): void {
    const teams = Array.from({ length: Math.ceil(herosB.length / TEAM) }, (_, team) =>
      herosB
        .slice(team * TEAM, (team + 1) * TEAM)
        .flatMap((id) => (id === -1 ? [] : { type: RewardType.TYPE_HERO, id })),
    );
    this.lab_total.text = powerText(powerB.reduce((sum, power) => sum + power, 0));
    this.list_team.onRender(this, (row, index) => {
      row.lab_team.text = format(UIText.TEXT_ZYLT_FIGHT_DETAIL_LAB_4, index + 1);
      row.lab_power.text = powerText(powerB[index] ?? 0);
      showRewards(row.list_hero, teams[index]!);
    }).array = teams;
  }

  /**
   * The button is hidden while the request is out, so a second tap cannot send another. A refusal
   * brings it back; after a success it stays hidden and the view closes.
   */
  private fight(): void {
    this.btn_fight.visible = false;
    bareOperation(PlainsArenaChanllengePromotedRequest, { onError: null })(this, (reply) => {
      this.btn_fight.visible = Boolean(reply.result?.number);
      if (reply.result?.number) return;
      playFight(FightKind.PROMOTION, reply);
      this.close();
    });
  }
}
