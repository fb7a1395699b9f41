/*
 * Shows one ranking at a time and lets the player change its kind, honour the first and open the
 * rewards. The chosen kind is the shared state: its entry in RANK_KINDS decides the request, the
 * field to read from each entry and the badges. Choosing a tab clears the old ranking and asks
 * again; the reply comes to showRanking, which splits it into the dais, the list and the own row.
 * Badges are redrawn after each reply and on the red tip event.
 */
import { RankType } from '../../../../protocol/enums/social';
import type {
  PowerRankRequest,
  PowerRankResponse,
  PowerRankWorshipRequest,
  PowerRankWorshipResponse,
  RankEntry,
} from '../../../../protocol/messages';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { getAvatar, getHeadByPlayerInfo } from '../../../core/general/widgets/heads';
import { onTap } from '../../../core/general/widgets/taps';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import { liveAny } from '../../../net/live';
import { operation } from '../../../net/operation';
import { fitFigure } from '../../../ui/parts/heroes/fitFigure';
import { showRank } from '../../../ui/parts/players/showRanks';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { UISkin } from '../../../ui/tables/UISkin';
import { gameview } from '../../../ui/view/gameview';
import { showHolder } from './holder';
import { UI_paihangbang } from './RankLayer.page';
import { hasReward, isKindRed, openKinds, RANK_KINDS, type RankKind, titledValue, valueText } from './rankKinds';

/** From the feet of the first up to the tabs. */
const HEADROOM = 290;
/** The words on the pillars stay free. */
const BETWEEN_PILLARS = 290;

/** All kinds ask and answer alike. */
type Ranking = PowerRankResponse;
/**
 * Lets the requests of all kinds pass as one type; this holds as long as their replies keep the
 * same shape.
 */
type Question = { req: typeof PowerRankRequest };

/** The server's rankings: the first on a dais, the others in a list, and the own place. */
@gameview('RankLayer')
export class RankLayer extends UI_paihangbang {
  /**
   * A RankType, not a position among the tabs.
   */
  selectIndex: RankType;
  /**
   * The latest reply; undefined before the first one, and left as it is when the kind changes.
   */
  info: Ranking | undefined;
  private readonly ask: () => void;

  /**
   * The argument is one array, as views are opened with a list; without it, or with an empty one,
   * the type is TYPE_ZHENGZHAN. selectIndex is set before the tabs are filled, because drawing a
   * tab reads the current kind.
   */
  constructor([type = RankType.TYPE_ZHENGZHAN]: readonly [type?: RankType] = []) {
    super();
    this.selectIndex = type;
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showBadges);
    btnAddClick(this.btn_reward, this, this.openRewards);
    btnAddClickWithName(this.btn_worship, this, this.worship, UIText.TEXT_RANK_INFO7);
    this.list_type.onRender(this, this.showTab).array = openKinds();
    this.list_array.onRender(this, this.showRow);
    this.clear();
    // The request is made inside a function, so a later ask uses the kind chosen by then and not
    // the one the view was opened with.
    this.ask = liveAny(this, () => ({ req: this.kind.rankRequest }) as Question, this.showRanking);
  }

  /**
   * A type that is not in the table falls back to the first kind. The entry itself is returned,
   * not a copy, which showTab needs to compare by identity.
   */
  private get kind(): RankKind {
    return RANK_KINDS.find(({ type }) => type === this.selectIndex) ?? RANK_KINDS[0];
  }

  /** Nothing of another kind may stand under the title. */
  private clear(): void {
    // Reads the current kind, so selectIndex must already have its new value when this runs.
    const { type, rewardBadge } = this.kind;
    this.btn_reward.visible = rewardBadge !== null;
    this.lab_topinfo1.text = UIText.TEXT_RANK_INFO3[type]!;
    this.pal_one.visible = false;
    this.list_array.array = [];
    this.list_array.scrollTo(0);
  }

  private select({ type }: RankKind): void {
    // A tap on the open tab would otherwise empty the list, lose the scroll position and ask
    // again.
    if (type === this.selectIndex) return;
    this.selectIndex = type;
    this.list_type.refresh();
    this.clear();
    this.ask();
  }

  private showTab(tab: CellOf<RankLayer['list_type'], RankKind>): void {
    const kind = tab.dataSource;
    const isChosen = kind === this.kind;
    tab.img_icon.skin = UISkin.RANK_ICON_PATH[kind.type];
    tab.lab_name.text = tab.lab_SelectName.text = UIText.TEXT_RANK_TITLE[kind.type]!;
    // Both sets are written on every draw, since refresh draws the same tabs again after the
    // choice has moved.
    tab.img_select.visible = tab.img_selecttitle.visible = tab.lab_SelectName.visible = isChosen;
    tab.img_frametitle.visible = tab.lab_name.visible = !isChosen;
    tab.img_red.visible = isKindRed(kind);
    onTap(tab.img_frame, this, this.select, [kind]);
  }

  private showBadges(): void {
    this.list_type.refresh();
    this.btn_reward.find('img_red')!.visible = hasReward(this.kind);
  }

  private showRanking(info: Ranking): void {
    this.info = info;
    // toSorted makes a new array and leaves the reply as it came. Ranks 3, 1, 2 give 1 for the
    // dais and 2, 3 for the list; an empty ranking gives no first, which hides the dais, and an
    // empty list.
    const [first, ...others] = info.rank.toSorted((a, b) => a.rank - b.rank);
    if (info.my) this.showOwn(info.my);
    if (first) this.showFirst(first, info);
    this.pal_one.visible = first !== undefined;
    this.list_array.array = others;
    this.showBadges();
  }

  private showRow(row: CellOf<RankLayer['list_array'], RankEntry>): void {
    const entry = row.dataSource;
    showRank(row, entry.rank);
    showHolder(row, entry.playerInfo);
    // The kind names the field that holds its value, so one row serves all rankings.
    row.lab_info1.text = valueText(this.kind, entry[this.kind.field]);
  }

  private showOwn(my: RankEntry): void {
    showRank({ img_rank: this.img_selfrank, lab_rank: this.lab_selfrank }, my.rank);
    getHeadByPlayerInfo(this.img_selficon, this.img_selfcircle, my.playerInfo);
    this.lab_selfname.text = my.playerInfo?.nickname ?? '';
    this.lab_selflv.text = `${my.playerInfo?.level ?? ''}`;
    // A rank of 0 or less counts as unplaced and leaves the value blank, while name and level are
    // still shown.
    this.lab_selfinfo.text = my.rank > 0 ? valueText(this.kind, my[this.kind.field]) : '';
  }

  private showFirst(entry: RankEntry, { my, times }: Ranking): void {
    const { playerInfo, liked } = entry;
    showHolder(
      {
        img_frame: this.img_oneframe,
        img_icon: this.img_oneicon,
        img_circle: this.img_onecircle,
        lab_lv: this.lab_onelv,
        lab_name: this.lab_onename,
      },
      playerInfo,
    );
    this.lab_oneinfo.text = titledValue(this.kind, entry[this.kind.field]);
    getAvatar(this.ani_one, playerInfo?.avatar);
    fitFigure(this.ani_one, HEADROOM, BETWEEN_PILLARS);
    this.ani_one.play('ani_stand', true);
    // Needs both: this first place not yet honoured and a try left. Unliked with 1 left enables
    // the button and its dot; with 0 left both go off.
    const mayWorship = !liked && times > 0;
    // The player cannot honour himself, so the button is hidden, not just disabled, when he is the
    // first.
    this.btn_worship.visible = playerInfo?.playerCode !== my?.playerInfo?.playerCode;
    this.btn_worship.disabled = !mayWorship;
    this.btn_worship.find('img_red')!.visible = mayWorship;
  }

  private worship(): void {
    // The button belongs to the dais, so the rank sent is fixed at 1; the kind decides which
    // request carries it.
    operation(this.kind.worshipRequest as typeof PowerRankWorshipRequest)({ rank: 1 }, this, this.onWorshipped);
  }

  private onWorshipped({ rewards }: PowerRankWorshipResponse): void {
    // Asking again brings new values for liked and times, from which showFirst sets the button.
    this.ask();
    showRewardLayer(rewards);
  }

  private openRewards(): void {
    ServiceHub.ui.showView({
      name: UIName.UI_Name_RankReward,
      args: [this.selectIndex],
      showType: UI_SHOW_TYPE.TYPE_POPUP,
      zorder: UI_ZORDER.ZORDER_2nd_UI,
    });
  }
}
