/*
 * Runs the mansion's window as a frame around two helpers, `Recruiting` and `Converting`, which
 * work directly on this view's nodes. The constructor wires the buttons, opens a tab and fills in
 * the amounts. After that `showTab` hands control to the helper of the opened tab, and each
 * `ITEM_NUMBER_UPDATE` redraws the amounts, whichever tab is open.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import { formatNum } from '../../../../core/cfg/numberText';
import { ZhuGongFuTab } from '../../../../core/enums/tabs';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { held, iconOf, type Resource } from '../../../../core/general/holdings';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { lightTurn } from '../../../../core/general/widgets/motion';
import { flushGameTab, SetGameTab } from '../../../../core/general/widgets/tabs';
import { UIText } from '../../../../core/text/UIText';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { openPrivilegeShop, sellsPrivileges } from '../../../common/shop/privilegeShop';
import { Converting } from './convert/Converting';
import { conversionStone, recruitPrice, superCurrency } from './prices';
import { Recruiting } from './recruit/Recruiting';
import { UI_zhugongfu } from './ZhuGongFuLayer.page';

const POINTS: Resource = { type: RewardType.TYPE_招贤积分, id: -1 };
const POPUP = [UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_2nd_UI] as const;
const HALF_TURN_MS = 12_000;

/** The mansion: recruitment by camp and the conversion of heroes, with the ways to its shops and the super summon. */
@gameview('ZhuGongFuLayer', { isRootView: true, isFullScreen: true })
export class ZhuGongFuLayer extends UI_zhugongfu {
  private tab: number | undefined;
  /**
   * Field initializers run right after `super()` has built the page and before the rest of the
   * constructor, so both helpers find the nodes in place when they receive `this`.
   */
  private readonly recruiting: Recruiting = new Recruiting(this);
  private readonly converting: Converting = new Converting(this);

  constructor(args?: readonly [tab?: ZhuGongFuTab] | null) {
    super();
    SetGameTab(this.box_tab, 'lab_tab', 'btn_tab', UIText.TEXT_ZHUGONGFU_INFO4, this, this.showTab);
    btnAddClick(this.btn_exchange, this, () => ViewMgr.createUIByName(UIName.UI_Name_Sjdh, ...POPUP));
    btnAddClick(this.btn_samsara, this, () => ViewMgr.createUIByName(UIName.UI_Name_Lunhui, ...POPUP));
    btnAddClick(this.btn_super, this, () => ViewMgr.createUIByName(UIName.UI_NAME_XBSG, ...POPUP));
    btnAddClick(this.btn_privilege, this, openPrivilegeShop);
    openInfo(this, this.btn_recruitHelp, ZhuGongFuTab.RECRUIT);
    openInfo(this, this.btn_convertHelp, ZhuGongFuTab.CONVERT);

    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showOwned);

    lightTurn(this.img_wheel, HALF_TURN_MS);
    // Whatever is not CONVERT, a missing argument included, opens the recruit tab. `tab` is still
    // undefined here, so `showTab` does not return early.
    this.showTab(args?.[0] === ZhuGongFuTab.CONVERT ? ZhuGongFuTab.CONVERT : ZhuGongFuTab.RECRUIT);
    this.showOwned();
  }

  /**
   * Looks the resources up anew at each call, icons included. `superCurrency()` is listed twice
   * because two places on the page show it. `as const` keeps the names literal, so that `img_` and
   * `lab_` plus a name are known fields of the page.
   */
  private showOwned(): void {
    const resources = [
      ['token', recruitPrice()],
      ['stone', conversionStone()],
      ['points', POINTS],
      ['fairyStone', superCurrency()],
      ['superCurrency', superCurrency()],
    ] as const;
    for (const [name, resource] of resources) {
      this[`img_${name}`].skin = iconOf(resource);
      this[`lab_${name}`].text = `${formatNum(held(resource))}`;
    }
  }

  private showTab(tab: number): void {
    // A tap on the open tab ends here. Otherwise `Converting.enter` would run again and drop the
    // selected hero.
    if (tab === this.tab) return;
    this.tab = tab;
    flushGameTab(this.box_tab, 'lab_tab', 'btn_tab', tab);
    // The pages are switched before the helper starts, because `Converting` reads
    // `box_convert.visible` to decide whether to ask the server.
    this.box_recruit.visible = tab === ZhuGongFuTab.RECRUIT;
    this.box_convert.visible = tab === ZhuGongFuTab.CONVERT;
    this.btn_privilege.visible = sellsPrivileges();
    if (tab === ZhuGongFuTab.RECRUIT) this.recruiting.draw();
    else this.converting.enter();
  }
}
