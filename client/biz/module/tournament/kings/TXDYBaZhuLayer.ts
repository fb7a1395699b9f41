/*
 * Shows the kings with their fans and worship buttons, and the player's own standing beneath them.
 * The page does not ask for its data: `showOverview` is handed a reply, keeps its kings in a field
 * and has `showKings` redraw every place from there. A worship is the one request sent from here;
 * its reply exchanges a single king in that field, goes through the same redraw and ends in a tip
 * about the gift.
 */
import { KowState } from '../../../../../protocol/enums/tournament';
import {
  type KowKing,
  KowKingFanRequest,
  type KowKingFanResponse,
  type KowUIResponse,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { operation } from '../../../../net/operation';
import { showPedestal } from '../../../../ui/parts/players/showPedestal';
import { displayComponents } from '../../../../ui/reward/displayComponents';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { isKnockout, stateTime } from '../stateTime';
import { UI_txdy_bazhu } from './TXDYBaZhuLayer.page';
import { THRONES, thronesOf } from './thrones';

/**
 * Id of the row in the package table whose first item the tip announces.
 */
const WORSHIP_PACKAGE = 2;
const NORMAL_FORMATION = 0;

/**
 * The text depends on the state: a fixed one while closed, the name of the player's level from the
 * best eight on, and the bare group rank in between.
 */
function standingOf({ state, groupRank, nowLevel }: KowUIResponse): string {
  if (state === KowState.CLOSED) return UIText.TEXT_TXDY_MAIN_INFO2;
  return isKnockout(state) ? UIText.TEXT_TXDY_MAIN_INFO3[nowLevel]! : `${groupRank}`;
}

/** The best four of the last final, and where the player stands. */
@gameview('TXDYBaZhuLayer', { subView: true })
export class TXDYBaZhuLayer extends UI_txdy_bazhu {
  private kings: KowKing[] = [];

  constructor() {
    super();
    btnAddClick(this.btn_format, this, this.openFormation);
    // `kings` is still empty, so this hides the titles and buttons of all four places until the
    // first overview comes.
    this.showKings();
    this.ani_halo.play(0, true);
  }

  Clean(): void {
    this.destroy();
  }

  private openFormation(): void {
    ViewMgr.createUIByName(UIName.UI_Name_BuZhen, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_3rd_UI, [NORMAL_FORMATION]);
  }

  /** The main view has asked for it. */
  showOverview(overview: KowUIResponse): void {
    this.lab_now.text = standingOf(overview);
    this.lab_best.text = UIText.TEXT_TXDY_MAIN_INFO3[overview.bestLevel]!;
    this.lab_fans.text = `${overview.fans}`;
    this.lab_time.text = stateTime(overview);
    this.kings = overview.king;
    this.showKings();
  }

  /**
   * Goes through vacant places too, because a new overview may empty one that was filled: sign,
   * title and button are then hidden and the fans read 0. The click is bound here since the
   * request needs the code of the king now in the place.
   */
  private showKings(): void {
    const thrones = thronesOf(this.kings);
    for (const place of THRONES) {
      const king = thrones[place];
      const button = this[`btn_worship${place}`];
      showPedestal(this[`box_king${place}`], king?.playerInfo);
      this[`box_king${place}`].find('img_sign')!.visible = Boolean(king);
      this[`img_title${place}`].visible = button.visible = Boolean(king);
      this[`lab_fans${place}`].text = `${king?.fans ?? 0}`;
      // Set both ways, as the place may pass from a king already liked to one who is not.
      button.disabled = king?.liked ?? false;
      btnAddClick(button, this, () =>
        operation(KowKingFanRequest)({ code: king?.playerInfo?.playerCode }, this, this.onWorshipped),
      );
    }
  }

  private onWorshipped({ king }: KowKingFanResponse): void {
    const code = king?.playerInfo?.playerCode;
    // Only the king with the code from the reply is exchanged. The others keep their order, which
    // `thronesOf` goes by among kings of the same level; a reply without a king changes nothing.
    this.kings = this.kings.map((one) => (king && one.playerInfo?.playerCode === code ? king : one));
    this.showKings();
    // The gift is read from the table and not from the reply. Without an entry there is no tip,
    // but the kings have been redrawn by then.
    const gift = CfgUtil.getJsonDataById(Res.Json.JSON_PackAgeData, 'id', WORSHIP_PACKAGE)?.itemValue[0];
    if (!gift) return;
    const name = displayComponents(null, null, null, null, { ...gift })?.name ?? '';
    SystemEvents.event(GameEvent.SHOW_TIP_LAYER, format(UIText.TEXT_TXDY_BAZHU_TIP1, gift.count, name));
  }
}
