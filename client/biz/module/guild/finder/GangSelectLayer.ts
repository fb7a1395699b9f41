/*
 * Lists guilds that the player can search and apply to, and leads on to founding one. Two sources
 * feed the same list: hot-list replies go through showHotList, which also remembers them, and
 * search results go straight to showGuilds. The remembered array therefore tells search whether
 * the player is looking at results or at the usual choice. A hall message is dealt with by
 * hearHall.
 */
import {
  UnionApplyRequest,
  UnionHotListResponse,
  UnionQuickRequest,
  UnionSearchRequest,
  type UnionSummary,
} from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import type { CellOf } from '../../../../engine/controls/list';
import { bareOperation, operation } from '../../../../net/operation';
import { leaveForMainScreen } from '../../../../ui/helper/mainMenu';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { gameview } from '../../../../ui/view/gameview';
import { memberCount, showGuildFlag } from '../parts/showHeader';
import { UI_jiarulianmeng } from './GangSelectLayer.page';
import { hearHall } from './hearHall';

/** The guilds that one who has none can apply to. The game's root view hears how an application fares. */
@gameview('GangSelectLayer', { isRootView: true, isFullScreen: true })
export class GangSelectLayer extends UI_jiarulianmeng {
  /** Those to choose from while nothing is searched. */
  private hotList: readonly UnionSummary[] = [];

  constructor([unions]: readonly [unions: UnionSummary[]]) {
    super();
    hearHall(this);
    const hot = { thisObj: this, func: (reply: UnionHotListResponse) => this.showHotList(reply.unions) };
    // A later reply replaces what is shown, search results included.
    ServiceHub.net.listenResponse(UnionHotListResponse, hot);
    btnAddClick(this.btn_search, this, this.search);
    btnAddClick(this.btn_create, this, this.create);
    btnAddClick(this.btn_quick, this, () =>
      bareOperation(UnionQuickRequest)(this, () => showTipLayer(UIText.TEXT_GANG_JIARU_MSG1)),
    );
    btnAddClick(this.btn_close, this, () => leaveForMainScreen(this));
    this.list_guilds.onRender(this, this.showRow);
    this.showHotList(unions);
  }

  private showHotList(unions: readonly UnionSummary[]): void {
    this.hotList = unions;
    this.showGuilds(unions);
  }
  /**
   * Each new array starts at the top, as the old scroll position means nothing in it.
   */
  private showGuilds(unions: readonly UnionSummary[]): void {
    this.list_guilds.array = unions;
    this.list_guilds.scrollTo(0);
    this.box_empty.visible = unions.length === 0;
  }

  /**
   * Fills a cell from its data; the tap is bound here with the guild, so that the button applies
   * to the one now in the row.
   */
  private showRow(row: CellOf<GangSelectLayer['list_guilds'], UnionSummary>): void {
    const guild = row.dataSource;
    showGuildFlag(row, guild);
    row.lab_name.text = guild.name;
    row.lab_level.text = UIText.TEXT_GANG_JIARU_INFO6 + guild.level;
    row.lab_leader.text = UIText.TEXT_GANG_JIARU_INFO7 + guild.leaderName;
    row.lab_number.text = UIText.TEXT_GANG_JIARU_INFO8 + memberCount(guild);
    row.lab_slogan.text = guild.slogan;
    btnAddClick(row.btn_apply, this, this.apply, [guild]);
  }

  /**
   * Sent without a callback, so nothing in this method waits for the answer.
   */
  private apply({ code }: UnionSummary): void {
    ServiceHub.net.sendMsg({ req: UnionApplyRequest, code });
  }

  private search(): void {
    // A keyword is searched for. An empty field after a search brings the hot list back, and a
    // second tap then gives the tip, for the shown array is now the remembered one itself; the
    // comparison is by identity, so a copy would break it.
    const keyword = this.input_search.text;
    if (keyword !== '') operation(UnionSearchRequest)({ keyword }, this, ({ unions }) => this.showGuilds(unions));
    // Who has seen enough of what was found goes back to the others.
    else if (this.list_guilds.array !== this.hotList) this.showGuilds(this.hotList);
    else showTipLayer(UIText.TEXT_GANG_JIARU_TIP1);
  }

  private create(): void {
    ServiceHub.ui.showView({
      name: UIName.UI_Name_GangCreate,
      showType: UI_SHOW_TYPE.TYPE_POPUP,
      zorder: UI_ZORDER.ZORDER_1st_UI,
    });
  }
}
