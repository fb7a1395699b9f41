/*
 * Fills the bracket from nothing but the group and level of the finalists. `sitterOf` finds who
 * sits in a seat, and a line is lit when the group of somebody further in leads through it. The
 * bracket is drawn empty at first and anew with each reply, which also gives the tip and the time.
 * Levels count downwards: the smaller the number, the further the player has come.
 */
import { KowLevel } from '../../../../../protocol/enums/tournament';
import { type KowFinalist, KowFinalUIRequest, type KowFinalUIResponse } from '../../../../../protocol/messages';
import { getHeadByPlayerInfo } from '../../../../core/general/widgets/heads';
import { onTap } from '../../../../core/general/widgets/taps';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { live } from '../../../../net/live';
import { openPlayerCard } from '../../../../ui/popups/player/openPlayerCard';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { gameview } from '../../../../ui/view/gameview';
import { stateTime } from '../stateTime';
import { furthest, GROUPS, HALVES, PAIRS, sitterOf, tipFor } from './bracket';
import { UI_txdy_guanjun } from './TXDYGuanJunLayer.page';

/** The round that is fought while a level is the furthest. */
const ROUND_AT: Readonly<Record<number, number>> = { [KowLevel.TOP8]: 1, [KowLevel.TOP4]: 2, [KowLevel.FINAL]: 3 };

/**
 * An empty seat has its pictures, sign and tap reset as well, because the same node may have shown
 * a player at an earlier drawing.
 */
function showSeat(seat: Node, player: KowFinalist['playerInfo'] | undefined): void {
  const [head, frame] = [seat.find<Picture>('img_head')!, seat.find<Picture>('img_frame')!];
  const sign = seat.find('img_sign')!;
  sign.visible = Boolean(player);
  if (!player) {
    head.skin = 'tx/tx_moren.png';
    frame.skin = 'txkuang/txkuang.png';
    seat.offPointer();
    return;
  }
  getHeadByPlayerInfo(head, frame, player);
  sign.find<Label>('lab_name')!.text = player.nickname;
  sign.find<Label>('lab_server')!.text = format(UIText.TEXT_TXDY_GUANJUN_INFO1, player.serverId);
  onTap(seat, seat, openPlayerCard, [player.playerCode, UI_ZORDER.ZORDER_3rd_UI]);
}

/** The bracket of the eight groups' firsts. */
@gameview('TXDYGuanJunLayer', { subView: true })
export class TXDYGuanJunLayer extends UI_txdy_guanjun {
  constructor() {
    super();
    // With no players the lines are dark and the marks hidden, so the page shows bare seats until
    // the first reply.
    this.showBracket([]);
    this.ani_marks.play(0, true);
    // At the end of the finals the main view leaves this page.
    live(this, KowFinalUIRequest, this.showFinals, undefined, { onError() {} });
  }

  Clean(): void {
    this.destroy();
  }

  private showFinals(finals: KowFinalUIResponse): void {
    const { players } = finals;
    const own = players.find(({ playerInfo }) => playerInfo?.playerCode === GameData.gameData.playerCode);
    this.showBracket(players);
    // A player who is not among the finalists counts as NONE and gets the first tip. So does one
    // whose level is behind the furthest, who can no longer win.
    this.lab_tip.text = tipFor(own?.level ?? KowLevel.NONE, furthest(players));
    this.lab_time.text = stateTime(finals);
  }

  private showBracket(players: readonly KowFinalist[]): void {
    for (const seat of [...GROUPS, ...PAIRS, ...HALVES, 'win'] as const)
      showSeat(this.box_seats.find(`img_player${seat}`)!, sitterOf(players, seat)?.playerInfo);

    // Collects group numbers rather than players, since a finalist keeps the group through the
    // rounds. Seats that nobody has reached add nothing.
    const winnersOf = (seats: typeof PAIRS | typeof HALVES | ['win']) =>
      seats.flatMap((seat) => sitterOf(players, seat)?.group ?? []);
    // If the player of group 5 sits in seat 56, the winners of the pairs include 5, so the line
    // from seat 5 is lit and that from seat 6 stays dark. A champion from group 5 lights the left
    // half in the same way, as 1256 contains 5.
    const leadsOn = (seat: string, groups: number[]) => groups.some((group) => seat.includes(`${group}`));
    for (const group of GROUPS) this.box_lines.find(`img_1_${group}`)!.visible = leadsOn(group, winnersOf(PAIRS));
    for (const pair of PAIRS) this.box_lines.find(`img_2_${pair}`)!.visible = leadsOn(pair, winnersOf(HALVES));
    this.img_winL.visible = leadsOn('1256', winnersOf(['win']));
    this.img_winR.visible = leadsOn('3478', winnersOf(['win']));

    // While the top four is the furthest level this is 2, and just the marks named `ani_2_` are
    // seen. Once there is a champion no round is found, no name fits the prefix and the marks are
    // all hidden.
    const round = ROUND_AT[furthest(players)];
    for (const mark of this.box_marks.children) mark.visible = mark.name.startsWith(`ani_${round}_`);
  }
}
