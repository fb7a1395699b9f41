/*
 * Runs a board of face-down cards: the player chooses a grand prize, turns cards for tokens and
 * goes on to the next round. The server's info is the only source of what is shown; each deed ends
 * in `ask`, and the answer comes back through `showInfo`. A won prize is held in `won` for a
 * moment, so that the card is seen turning first. While it is held, no other card can be turned.
 */
import { FlipTab } from '../../../../../protocol/enums/cardEvents';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  ActFlopCardLuckDrawInfoRequest,
  type ActFlopCardLuckDrawInfoResponse,
  ActFlopCardLuckDrawRequest,
  type ActFlopCardLuckDrawResponse,
  ActFlopCardNextRequest,
  type FlipCard,
  type RewardRecord,
} from '../../../../../protocol/messages';
import { iconOf } from '../../../../core/general/holdings';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { timers } from '../../../../engine/time/timers';
import { bareOperation, operation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { opener } from '../../../../ui/view/opener';
import { activityPage } from '../../activityPage';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { ItemPreviewType } from '../../preview/ActItemPreviewLayer';
import { FLIP_CARDS, goToTab } from '../host/events';
import { UI_fanpai } from './board.page';
import { CardTable } from './CardTable';

type Info = ActFlopCardLuckDrawInfoResponse;

const TOKEN = { type: RewardType.TYPE_ITEM, dataId: 1038 };
/** Milliseconds in which a card is seen turning, before the pop-up of its prize covers it. */
const SUSPENSE = 500;

/**
 * Undefined as long as no prize of the list has the id `grandid`, which the page takes as not
 * chosen yet.
 */
const chosenPrize = ({ fcgs, grandid }: Info) => fcgs.find(({ id }) => id === grandid)?.cur;
/**
 * A round ends with the grand prize or with the last card. A board without cards counts as done
 * too, since `every` holds for an empty list.
 */
const isDone = ({ fcs }: Info) => fcs.some(({ grand }) => grand) || fcs.every(({ flop }) => flop);
const openPopup = opener(UI_ZORDER.ZORDER_1st_UI);

/** The board of face-down cards, with the grand prize above it. */
@gameview('Act_FPChouJiangLayer', { subView: true })
export class Act_FPChouJiangLayer extends activityPage(UI_fanpai, ActFlopCardLuckDrawInfoRequest) {
  private readonly table = new CardTable(this.list_array, (card) => this.flip(card));
  /** The prize of the card that is turning. */
  private won: RewardRecord | null | undefined;

  /**
   * The clock gets 0 until the first info brings the real end. `start` comes last, when the
   * buttons and the table are ready for an answer.
   */
  constructor() {
    super();
    openInfo(this, this.btn_info);
    btnAddClick(this.btn_flush, this, () => bareOperation(ActFlopCardNextRequest)(this, this.onNextRound));
    btnAddClick(this.btn_add, this, () => goToTab(FLIP_CARDS, FlipTab.SHOP));
    btnAddClick(this.btn_preview, this, () => openPopup(UIName.UI_Name_ActItemPreview, [ItemPreviewType.FLIP_CARD]));
    btnAddClick(this.img_target, this, this.chooseGrandPrize);
    this.img_cost.skin = iconOf(TOKEN);
    showTimeLeft(this.lab_time, 0);
    this.start();
  }

  /**
   * A page closed within the 500 ms would take its timer along, so the waiting prize is shown
   * before it is destroyed.
   */
  override Clean(): void {
    this.showWon();
    super.Clean();
  }

  protected showInfo(info: Info): void {
    const prize = chosenPrize(info);
    this.lab_turn.text = format(UIText.TEXT_ACT_FP_CHOUJIANG_INFO3, info.turnnum);
    this.lab_cost.text = `${info.itemnum}`;
    this.img_none.visible = !prize;
    this.img_prize.visible = Boolean(prize);
    if (prize) showItem(this.img_prize, { ...prize });
    // The choice can be changed only until the round is done; from then on the button for the next
    // round takes over.
    this.img_reselect.visible = Boolean(prize) && !isDone(info);
    this.btn_flush.visible = isDone(info);
    this.lab_tip.visible = !isDone(info);
    // Cards are laid out by position, whatever order they came in. `toSorted` makes a new array
    // and leaves `info` as it was.
    this.table.show(info.fcs.toSorted((a, b) => a.position - b.position));
    showTimeLeft(this.lab_time, info.end);
  }

  private chooseGrandPrize(): void {
    if (!this.info) return;
    if (isDone(this.info)) ServiceHub.ui.floatTips(UIText.TEXT_ACT_FP_CHOUJIANG_INFO5);
    else openPopup(UIName.UI_Name_Act_FPSetting, [this.info]);
  }

  /**
   * `info` is certain here, because cards get onto the table only through `showInfo`.
   */
  private flip({ position }: FlipCard): void {
    if (this.won) return;
    if (chosenPrize(this.info!)) operation(ActFlopCardLuckDrawRequest)({ position }, this, this.onFlipped);
    else ServiceHub.ui.floatTips(UIText.TEXT_ACT_FP_CHOUJIANG_INFO4);
  }

  private onFlipped({ cur }: ActFlopCardLuckDrawResponse): void {
    // A prize still waiting from an earlier card is shown now, or the next line would overwrite
    // it.
    this.showWon();
    this.won = cur;
    timers.once(SUSPENSE, this, this.showWon);
    // Asked at once, without waiting for the pop-up, so that the board and the token count follow
    // the turn.
    this.ask();
  }

  /**
   * Reached from the timer, from the next answer and from `Clean`. Clearing `won` keeps a prize
   * from being shown twice and lets `flip` work again.
   */
  private showWon(): void {
    showRewardLayer(this.won);
    this.won = undefined;
  }

  private onNextRound(): void {
    ServiceHub.ui.floatTips(UIText.TEXT_ACT_FP_CHOUJIANG_INFO6);
    this.ask();
  }
}
