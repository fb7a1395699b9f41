/*
 * Lists the matches of the finals for betting and for replays. The info reply fills the list, the
 * list calls `showMatch` for a row, and that calls `showSide` for its left and its right player.
 * The reply to a bet brings a single match, whose players are written into the match already held
 * before the rows are drawn again. An error in answer to the info request closes the view.
 */
import { betTypeOf } from '../../../../../protocol/enums/tournament';
import {
  KowFinalFanRequest,
  type KowFinalFanResponse,
  KowFinalInfoRequest,
  type KowFinalInfoResponse,
  type KowMatch,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import { live } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { serverName } from '../../../../ui/parts/players/serverNames';
import { showHead } from '../../../../ui/parts/players/showHead';
import { openPlayerCard } from '../../../../ui/popups/player/openPlayerCard';
import { gameview } from '../../../../ui/view/gameview';
import { playRecord } from '../../fight/view/playRecord';
import { UI_txdy_jingcai } from './TXDYJingCaiLayer.page';

type Row = CellOf<TXDYJingCaiLayer['list_match'], KowMatch>;

/**
 * The index of a hand is also that of its player in `players`; one more than it is the
 * `battleResult` with which that player wins.
 */
const HANDS = ['L', 'R'] as const;

/** The matches of the finals: one bet on each that is to come, and the replay of each that is fought. */
@gameview('TXDYJingCaiLayer')
export class TXDYJingCaiLayer extends UI_txdy_jingcai {
  /**
   * The same array that the list shows, so a match changed here appears with the next `refresh`.
   */
  private matches: KowMatch[] = [];

  constructor() {
    super();
    this.list_match.onRender(this, this.showMatch).array = [];
    // The finals are over.
    live(this, KowFinalInfoRequest, this.showMatches, undefined, { onError: () => this.close() });
  }

  private showMatches({ finalInfo }: KowFinalInfoResponse): void {
    this.list_match.array = this.matches = finalInfo;
  }

  /**
   * Takes over just the players, which carry the new fans and the `liked` mark. The match is
   * sought by its code; if it is not in the list, nothing changes but the drawing.
   */
  private onBet({ finalInfo }: KowFinalFanResponse): void {
    const match = this.matches.find(({ finalCode }) => finalCode === finalInfo?.finalCode);
    if (match && finalInfo) match.players = finalInfo.players;
    this.list_match.refresh();
  }

  /**
   * The negative index reads the round names from the end: type 1 takes the last text, type 2 the
   * one before it.
   */
  private showMatch(row: Row): void {
    const { finalCode, record } = row.dataSource;
    // The types count from the final.
    row.lab_round.text = UIText.TEXT_TXDY_SAIKUANG_INFO7.at(-betTypeOf(finalCode))!;
    // The same test as `isFought` in `showSide`, so the replay button appears together with the
    // results.
    row.btn_look.visible = record !== '';
    btnAddClick(row.btn_look, this, () => playRecord(this, record));
    for (const index of HANDS.keys()) this.showSide(row, index);
  }

  private showSide(row: Row, index: number): void {
    const { finalCode, players, battleResult, record } = row.dataSource;
    const { fans, liked, playerInfo: player } = players[index]!;
    if (!player) return;
    const hand = HANDS[index]!;
    // With 30 fans against 90 the bars stand at 0.25 and 0.75. While nobody has fans the total is
    // 0, and the check below keeps the division from giving NaN.
    const total = players.reduce((sum, side) => sum + side.fans, 0);
    // Depends on the round and not on the side, so both buttons name the same stake; it is 0 if
    // the table has no row for the type.
    const stake = CfgUtil.getJsonDataById(Res.Json.JSON_TXDYJingCai, 'type', betTypeOf(finalCode))?.costnum ?? 0;
    const isFought = record !== '';

    showHead(row, player, hand);
    onTap(row[`img_headFrame${hand}`], this, openPlayerCard, [player.playerCode]);
    row[`lab_name${hand}`].text = player.nickname;
    row[`lab_server${hand}`].text = serverName(player.serverId);
    row[`lab_power${hand}`].text = UIText.TEXT_TXDY_SAIKUANG_INFO5 + CfgUtil.formatNum(player.power);
    row[`prg_share${hand}`].value = total > 0 ? fans / total : 0;
    row[`lab_fans${hand}`].text = format(UIText.TEXT_TXDY_JINGCAI_INFO3, fans);
    row[`lab_stake${hand}`].text = `${CfgUtil.formatNum(stake)}`;
    // A result of 2 gives the right side, index 1, the picture of victory and the left that of
    // defeat. An unfought match gets a picture too, but the next line hides it.
    row[`img_result${hand}`].skin = battleResult === index + 1 ? 'tongyong/img_shengli.png' : 'tongyong/img_shibai.png';
    row[`img_result${hand}`].visible = isFought;
    row[`img_backed${hand}`].visible = liked && !isFought;
    // A bet on either side takes the button from both, which keeps it to one bet a match.
    row[`btn_bet${hand}`].visible = !isFought && !players.some((side) => side.liked);
    // Bound as the row is drawn, so that a tap bets on the match and the player that it shows now.
    btnAddClick(row[`btn_bet${hand}`], this, () =>
      operation(KowFinalFanRequest)({ finalCode, code: player.playerCode }, this, this.onBet),
    );
  }
}
