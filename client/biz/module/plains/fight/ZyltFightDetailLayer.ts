/*
 * Shows both sides of a coming challenge and sends the challenge itself. The constructor sizes the
 * page for the tier's number of teams, wires the buttons and asks for the two sides through live;
 * showSides then fills the page from the reply. A refused query and a refused challenge both end
 * in onRefused, which decides whether the view stays open. A challenge that goes through leads to
 * playFight or straight to showFightResult, depending on the skip box, and the view closes.
 */
import { Result } from '../../../../../protocol/enums/result';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  type HeroRecord,
  PlainsArenaChanllengeRequest,
  type PlainsArenaChanllengeResponse,
  type PlainsArenaMainResponse,
  PlainsArenaPlayerInfoRequest,
  type PlainsArenaPlayerInfoResponse,
  type PlainsPlace,
  type ResultInfo,
} from '../../../../../protocol/messages';
import { RoleShowInfoType } from '../../../../core/enums/popups';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { Node } from '../../../../engine/nodes/node';
import { live, outdate } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { showErrorByResult } from '../../../../ui/helper/failures';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { showHead } from '../../../../ui/parts/players/showHead';
import { openHeroCard } from '../../../../ui/popups/hero/openHeroCard';
import { openPlayerCard } from '../../../../ui/popups/player/openPlayerCard';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { HERO_FIELDS } from '../../fight/formation/formatRecord';
import { placeNumber, powerText, tierRow } from '../tiers';
import { FightKind, playFight, showFightResult } from './fightRoad';
import { TEAM_ROW } from './teamRow';
import { UI_zyltxiangqing } from './ZyltFightDetailLayer.page';

/**
 * The letters complete names on the page (list_teamA) and in the reply (fighterA, powerA), so one
 * loop serves both sides.
 */
const SIDES = ['A', 'B'] as const;
/**
 * TOP is where the first side starts, HEAD the height of a side above its rows, BOTTOM the margin
 * of the frame under the foot.
 */
const [TOP, HEAD, BOTTOM] = [46, 92, 26];

/** Both sides' teams before a challenge. */
@gameview('ZyltFightDetailLayer', { modalClose: true })
export class ZyltFightDetailLayer extends UI_zyltxiangqing {
  constructor([{ rank }, info]: readonly [PlainsPlace, PlainsArenaMainResponse]) {
    super();
    // Done from the tier, since the teams themselves come only with the reply. The level must be
    // one that tierRow knows, or this throws.
    this.makeRoom(tierRow(info.level)!.pvptype);
    this.chk_skip.selected = info.skip;
    btnAddClick(this.btn_format, this, this.openFormation);
    btnAddClick(this.btn_fight, this, () => this.challenge(rank));
    live(this, PlainsArenaPlayerInfoRequest, this.showSides, () => ({ rank }), {
      onError: ({ result }) => this.onRefused(result!),
    });
  }

  /**
   * Each step reads what the one before it set, so the order matters. With 2 teams a list is 2 *
   * 74 = 148 high and a side 92 + 148 = 240; side A stands at 46, side B at 46 + 240 + 6 = 292,
   * and the foot at 292 + 240 = 532.
   */
  private makeRoom(teams: number): void {
    for (const side of SIDES) {
      this[`list_team${side}`].height = teams * TEAM_ROW;
      this[`box_side${side}`].height = HEAD + teams * TEAM_ROW;
    }
    this.box_sideA.y = TOP;
    this.box_sideB.y = TOP + this.box_sideA.height + 6;
    this.box_foot.y = this.box_sideB.y + this.box_sideB.height;
    this.img_frame.height = this.box_foot.y + this.box_foot.height + BOTTOM;
  }

  private showSides(reply: PlainsArenaPlayerInfoResponse): void {
    this.img_own.visible = true;
    for (const side of SIDES) {
      const fighter = reply[`fighter${side}`];
      // A side without a fighter is passed over, and its box is not made visible here.
      if (!fighter) continue;
      this[`box_side${side}`].visible = true;
      showHead(this, fighter, side);
      onTap(this[`img_headFrame${side}`], this, openPlayerCard, [fighter.playerCode]);
      this[`lab_name${side}`].text = fighter.nickname;
      this[`lab_level${side}`].text = UIText.TEXT_LEVEL2 + fighter.level;
      this[`lab_rank${side}`].text = UIText.TEXT_ZYLT_FIGHT_DETAIL_LAB_3 + placeNumber(fighter.rank);
      // A record holds hero codes by field. Each is looked up among the side's heroes in the order
      // of HERO_FIELDS, and a field without a match yields an empty array that flatMap drops, so a
      // team of two gives two cells and no gaps.
      const teams = reply[`format${side}`].map((record) =>
        HERO_FIELDS.flatMap((field) => reply[`heros${side}`].find(({ code }) => code === record[field]) ?? []),
      );
      this[`list_team${side}`].onRender(this, (row, index) => {
        row.lab_team.text = format(UIText.TEXT_ZYLT_FIGHT_DETAIL_LAB_4, index + 1);
        // Powers are matched to teams by index; a team without one shows 0.
        row.lab_power.text = powerText(reply[`power${side}`][index] ?? 0);
        row.list_hero.onRender(this, (cell) => showHero(cell, cell.dataSource, fighter.playerCode)).array =
          teams[index]!;
      }).array = teams;
    }
  }

  private openFormation(): void {
    ViewMgr.createUIByName(UIName.UI_Name_ZYLT_Buzhen, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_3rd_UI);
    this.close();
  }

  /**
   * onFought receives refusals as well as successes, being passed as onError too, so it has to
   * tell them apart by the result number. A missing result and a number of 0 both count as
   * success.
   */
  private challenge(rank: number): void {
    // Read once, because the box could be changed while the reply is under way: the value sent to
    // the server also chooses between playback and result.
    const skip = this.chk_skip.selected;
    const onFought = (resp: PlainsArenaChanllengeResponse) => {
      if (resp.result?.number) {
        this.onRefused(resp.result);
        return;
      }
      (skip ? showFightResult : playFight)(FightKind.CHALLENGE, resp);
      this.close();
    };
    operation(PlainsArenaChanllengeRequest, { onError: onFought })({ rank, skip }, this, onFought);
  }

  /**
   * The error is shown for each refusal, but only PlainsArenaOppoOut goes further. After another
   * one the view stays open and the player can try again.
   */
  private onRefused(result: ResultInfo): void {
    showErrorByResult(result);
    if (result.number !== Result.PlainsArenaOppoOut) return;
    // He has moved, and the arena offers others.
    outdate();
    this.close();
  }
}

/**
 * The cell takes only the fields an item needs, with dataId as its id, while the card behind a tap
 * gets the whole record and its owner's code.
 */
function showHero(cell: Node, hero: HeroRecord, owner: string): void {
  const { dataId: id, star, level, platformLv } = hero;
  const card = [hero, RoleShowInfoType.TYPE_ALL, owner] as const;
  showItem(cell, { type: RewardType.TYPE_HERO, id, star, level, platformLv }, () => openHeroCard(card));
}
