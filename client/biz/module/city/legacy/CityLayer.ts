/*
 * Runs the earlier city: it ties the nodes of the page to openers, gates, red points and timers.
 * Events of the game lead to a few refreshing methods, which hand the work to ButtonLists for
 * which buttons show and where, and to Offers for what counts down. CityActTimers holds the
 * remaining times outside this class; the Flush methods pass server replies to it and then have
 * the labels rewritten. The constructor does the whole set-up at once, so a new city is ready when
 * it returns.
 */
import { FightType } from '../../../../../protocol/enums/fight';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import type { WeiXinOnlineInfoResponse } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Channel, ChannelType, isMiniGame } from '../../../../core/config/Channel';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { getIsRed } from '../../../../core/general/redPoints';
import { getWxParmas } from '../../../../core/general/values';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { stage } from '../../../../engine/nodes/stage';
import type { Label } from '../../../../engine/text/label';
import { gameArea } from '../../../../ui/view/gameArea';
import { gameview } from '../../../../ui/view/gameview';
import type { City, CityParts, CityView } from '../City';
import { CityActTimers, type Offer } from '../main/CityActTimers';
import { recommendPack } from '../recommendPack';
import { ButtonLists } from './ButtonLists';
import { BUILDINGS, type BuildingName, buildingNames } from './buildings';
import { UI_zhucheng } from './CityLayer.page';
import { setUpGameBox } from './gameBox';
import { legacyOpeners } from './legacyOpeners';
import { Offers } from './Offers';
import { redOf, showRedPoints } from './redPoints';

/** The earlier city, for those who ask for it in the page's address. */
@gameview('CityLayer', { modal: false })
export class CityLayer extends UI_zhucheng implements City {
  /**
   * True from the start, as nothing is loaded later; see the event at the end of the constructor.
   */
  readonly inited = true;
  /** It is its own handle. */
  readonly __view: CityView;
  readonly openBCSD = legacyOpeners.openBCSD;
  readonly openJRTH = legacyOpeners.openJRTH;
  /**
   * Fields are set after super() has built the page and before the rest of the constructor, so
   * both helpers find the nodes there, but not yet __view.
   */
  private readonly lists = new ButtonLists(this);
  private readonly offers = new Offers(this);

  constructor() {
    super();
    // Object.assign returns the same object with the openers added, so __view is the city itself
    // and not a copy.
    const parts: CityParts = Object.assign(this, legacyOpeners);
    this.__view = parts as CityView;
    // The events are heard from here on, before the first showing below. Each handler gets this
    // city as its caller.
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.updateRedPoint);
    DataEvents.on(GameEvent.Event_CHANGE_MISSION, this, this.onMission);
    DataEvents.on(GameEvent.Event_FightChange, this, this.showFights);
    DataEvents.on(GameEvent.Event_ACT_STATE, this, this.onActivity);
    DataEvents.on(GameEvent.Event_LV, this, this.showButtons);
    DataEvents.on(GameEvent.Event_RESIZE, this, this.reCenter);

    // Runs once for each key of BUILDINGS. A building whose gate opens later keeps its grey look
    // until a new city is made.
    for (const name of buildingNames) this.setUpBuilding(name);
    btnAddClick(this.img_tong, this, () => legacyOpeners.openTong());
    this.ani_life.play(0, true);
    this.reCenter();
    this.showButtons();
    this.updateRedPoint();
    this.showFights();
    if (isMiniGame()) logInvitation();
    // Comes after the first layout; the drawer shows itself when the list of games arrives, which
    // may be at once or much later.
    if (Channel.CUR_CHANNEL === ChannelType.CHANNEL_QN) setUpGameBox(this);
    // Goes out before the constructor returns. Code that has just made a city can't hear it any
    // more and has to look at inited.
    this.event('complete');
  }

  /** Its look is decided once; a tap asks the gate anew. */
  private setUpBuilding(name: BuildingName): void {
    const { gate, opener } = BUILDINGS[name];
    const picture = this[`img_${name}`];
    btnAddClick(picture, this, () => legacyOpeners[opener]());
    // The lock lies beside the picture, not inside it, hence the way through the parent.
    const lock = picture.parent!.find('img_lock')!;
    // One answer sets both: a closed gate makes the picture grey and shows the lock.
    picture.gray = lock.visible = !checkFunctionIsOpen(gate);
    // The level is read from the row whose modular equals the gate. For level 50 the lock reads
    // 50级开启; without a row or a level the number is left out and the tip stands alone.
    const level = CfgUtil.getJsonDataById(Res.Json.JSON_Function, 'modular', gate)?.playerlv;
    lock.find<Label>('lab_text')!.text = `${level ?? ''}${UIText.TEXT_OPEN_TIP}`;
  }

  private reCenter(): void {
    // With the global allScreen exactly true the city covers the whole stage, otherwise the game
    // area. In a window 900 wide that makes 900 or 640.
    const { width, height } = Reflect.get(globalThis, 'allScreen') === true ? stage : gameArea();
    this.setSize(width, height);
    // The corner boxes shift their content 40 to the right by their pivot, so in a width of 640
    // they stand at 560 and their first button has its middle at 600.
    const x = width - 80;
    for (const node of [this.box_shou, this.img_btns3, this.img_btns4]) Object.assign(node, { x, y: 140 });
    // Measured from the lower edge, so these groups move down with a taller city: at a height of
    // 1136 they stand at 976.
    for (const node of [this.box_more, this.img_btns1]) Object.assign(node, { x, y: height - 160 });
    // Above the chat button, which keeps its height on a longer phone.
    Object.assign(this.img_btns2, { x, y: stage.designHeight - 160 });
  }

  private showFights(): void {
    // The marker shows exactly as long as there is fight information; it is asked again on
    // Event_FightChange.
    this.ani_xiulianta.visible = Boolean(ServiceHub.fight.getFightInfo(FightType.TYPE_修炼塔));
    this.ani_zhanchang.visible = Boolean(ServiceHub.fight.getFightInfo(FightType.TYPE_赤壁之战));
  }

  /**
   * Missions can change before a map is known; the buttons are then left as they are.
   */
  private onMission(): void {
    if (GameData.gameData.game.curMapData) this.showButtons();
  }
  /**
   * The event may come without a record, which is passed on as it is.
   */
  private onActivity(record?: { acttype: number; state: number }): void {
    recommendPack(record);
    this.showButtons();
  }
  private showButtons(): void {
    this.FlushRBShow();
    this.FlushRTShow();
  }
  FlushRBShow(): void {
    this.lists.placeBottom();
  }
  /**
   * The order matters: ask() sends requests just for visible buttons, so what is due must be shown
   * first. The placing comes last, when the gates have had their say, so that hidden buttons leave
   * no gaps.
   */
  FlushRTShow(): void {
    this.lists.showDue();
    this.offers.ask();
    this.lists.applyGates();
    this.lists.placeTop();
  }
  /**
   * Places the buttons anew without asking the server, unlike FlushRTShow.
   */
  placeTopButtons(): void {
    this.lists.placeTop();
  }

  /**
   * The reply first changes the shared time in CityActTimers, and showGifts then reads it from
   * there. An empty list of offers makes the button go. The two methods below work the same way.
   */
  FlushYCLB(offers: readonly Offer[]): void {
    CityActTimers.FlushYCLB(offers, this);
    this.offers.showGifts();
  }
  FlushDJLB(offers: readonly Offer[]): void {
    CityActTimers.FlushDJLB(offers, this);
    this.offers.showGifts();
  }
  FlushGYXS(offers: readonly Offer[]): void {
    CityActTimers.FlushGYXS(offers, this);
    this.offers.showGifts();
  }
  /**
   * Writes no label itself; the city is handed over, and ShowShareTime is the way to have the time
   * shown.
   */
  FlushZXFX(reply: WeiXinOnlineInfoResponse): void {
    CityActTimers.FlushZXFX(reply, this);
  }
  ShowShareTime(): void {
    this.offers.showShare();
  }

  updateRedPoint(): void {
    showRedPoints(this);
    this.updateHpJqRedPoint();
  }
  updateHpJqRedPoint(): void {
    redOf(this.btn_haoping).visible = getIsRed(RedPointId.安卓_好评);
    redOf(this.btn_jiaqun).visible = getIsRed(RedPointId.安卓_加群);
  }
}

function logInvitation(): void {
  // Outside a launch with parameters there may be nothing to read, and an empty code is not
  // logged.
  const query = getWxParmas()?.query as { inviteCode?: string } | undefined;
  if (query?.inviteCode) console.log('邀请码', query.inviteCode);
}
