/*
 * Takes a player from a title's row to the view named in it, or tells which level is still needed.
 * The level is checked first, so a refused player stays where he is; after that the main screen is
 * brought up and one of three ways is taken: the guild, the shop, or a view opened with the row's
 * numbers.
 */
import type { RowOf } from '../../../../core/cfg/rows';
import { getShopInfo } from '../../../../core/general/lookUps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { LinkGo } from '../../../../ui/helper/LinkGo';
import { gameScreen } from '../../../../ui/helper/mainMenu';
import { UI_SHOW_TYPE } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../ui/toast/TipLayer';

export type TitleRow = RowOf<typeof Res.Json.JSON_Chenghao>;

/** Leads to where the title is earned. */
export function followTitle({ lvcondition, linktype, Layernumb, numb, numc }: TitleRow): void {
  if (GameData.gameData.player.level < lvcondition) {
    showTipLayer(format(UIText.TEXT_GO_INFO3, lvcondition));
    return;
  }
  gameScreen()?.showMainUI(true);
  // The hall is built from the server's reply, and who has no guild is led to the list of them.
  if (linktype === UIName.UI_Name_GangMain) {
    LinkGo({ linktype });
    return;
  }
  const showType = UI_SHOW_TYPE.TYPE_SHOW_TRUE;
  if (linktype === UIName.UI_Name_Shop) {
    // For the shop, Layernumb is a key that getShopInfo turns into three values; they travel as
    // one array, the view's single argument.
    const { type, index, index2 } = getShopInfo(Layernumb);
    const args = [[type, index, index2]] as const;
    ServiceHub.ui.showView({ name: UIName.UI_Name_Shop, args, showType });
    return;
  }
  // The numbers count up to the first -1. The -1 added at the end makes indexOf find one even when
  // all three are set. With 2, -1, 5 the view gets [2] and the 5 is dropped; with -1 in front it
  // gets no argument at all.
  const numbers = [Layernumb, numb, numc, -1];
  const given = numbers.slice(0, numbers.indexOf(-1));
  const args = given.length > 0 ? [given] : [];
  ServiceHub.ui.showView({ name: linktype, args, showType });
}
