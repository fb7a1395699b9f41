/*
 * Runs the dialog in which groups of heroes are revealed and one is kept. The info reply sets the
 * round, the task line and the state of each card. Revealing a card asks the server first, then
 * refreshes the info and opens the summon show, while a tap on a turned card only shows its heroes
 * again. Keeping a group goes through a prompt before the claim is sent. Messages number the
 * groups from 1 and the cards array counts from 0, so group 1 is cards[0].
 */
import { TenPullState } from '../../../../protocol/enums/firstGifts';
import { RewardType } from '../../../../protocol/enums/reward';
import { SummonPoolType } from '../../../../protocol/enums/shop';
import {
  ActTenGachaDisplayRequest,
  ActTenGachaDrawRewardRequest,
  ActTenGachaInfoRequest,
  type ActTenGachaInfoResponse,
  type TenGachaGroup,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { taskById } from '../../../core/general/lookUps';
import { getTaskInfo } from '../../../core/general/tasks';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { Skeleton } from '../../../engine/animation/skeleton';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { operation } from '../../../net/operation';
import { fitFigure } from '../../../ui/parts/heroes/fitFigure';
import { showPromptBoard } from '../../../ui/prompt/showPromptBoard';
import { displayComponents } from '../../../ui/reward/displayComponents';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import type { DrawnHero } from '../../module/city/summon/result/drawnHero';
import { showFigure } from '../../module/main-menu/role/showFigure';
import { type Answered, activityPage } from '../activityPage';
import { releaseGuide } from '../parts/releaseGuide';
import { UI_10yuchou } from './Act10LIANLayer.page';

/** From the hero's feet up to the edge of its card. */
const HEADROOM = 184;

const [DONE, UNDONE] = ['#00ff00', '#ea1c00'];
/**
 * The nodes that appear together when a card is turned. The names must match those on the page's
 * card, since showCard takes each of them as found.
 */
const FACE = ['img_preview', 'sk_hero', 'img_bg', 'lab_name', 'lab_info'];

/** Three cards with ten heroes behind each. The player may look at all, and keeps one. */
@gameview('Act10LIANLayer')
export class Act10LIANLayer extends activityPage(UI_10yuchou, ActTenGachaInfoRequest) {
  /**
   * The order matters: a card's position plus one is the number of its group in requests and
   * replies.
   */
  private readonly cards = [this.img_show1, this.img_show2, this.img_show3];
  /** The number of the group that is being revealed. */
  private revealing = 0;

  constructor() {
    super();
    this.cards.forEach((card, index) => {
      // The face is hidden until the card is turned, so this tap serves only revealed groups. It
      // passes the group's number, whereas ButtonSummon takes the position from 0 and adds one
      // itself.
      btnAddClick(card.find('img_preview'), this, this.showHeroes, [index + 1, SummonPoolType.TYPE_PREVIEW]);
      btnAddClick(card.find('btn_summon'), this, this.ButtonSummon, [index]);
      btnAddClick(card.find('btn_get'), this, this.offerToKeep, [index + 1]);
    });
    this.start();
  }

  ButtonSummon(index: number): void {
    // Remembered before the request goes out, because revealed takes the group from here and not
    // from the reply.
    this.revealing = index + 1;
    operation(ActTenGachaDisplayRequest, { onError: this.revealRefused })({ type: index + 1 }, this, this.revealed);
  }

  protected showInfo({ group, taskid, progress, tgs }: ActTenGachaInfoResponse): void {
    this.lab_turn.text = format(UIText.TEXT_ACT_10LIAN_INFO1, group);
    this.showTask(taskid, progress);
    for (const pull of tgs) {
      // A group whose number has no card is passed over.
      const card = this.cards[pull.type - 1];
      if (card) showCard(card, pull);
    }
  }

  private showTask(id: number, progress: number): void {
    const task = taskById(id);
    this.lab_turn2.text = '';
    // An id with no task leaves lab_turn2 empty and ends here.
    if (!task) return;
    // The first number of finishref is the target. If the list is empty the target is 0, and a
    // progress of 0 already counts as reached.
    const [target = 0] = task.finishref;
    // The first text is a pattern that takes progress and target, the second a fixed text for a
    // finished task.
    const [counting, reached] = UIText.TEXT_ACT_10LIAN_INFO3;
    this.lab_tip.text = this.lab_turn2.text = getTaskInfo(task);
    this.lab_complete.text = progress >= target ? reached! : format(counting!, progress, target);
    this.lab_complete.color = this.lab_turn2.color = progress >= target ? DONE : UNDONE;
  }

  /**
   * The show does not wait for the fresh info: showHeroes reads the heroes from the info held at
   * that moment. The new info is for the card, which gets its face and the other button.
   */
  private revealed(): void {
    this.ask();
    this.showHeroes(this.revealing, SummonPoolType.TYPE_TENLIAN);
  }

  private revealRefused(reply: Answered): void {
    this.refused(reply);
    // The guide would wait for the end of a show that never begins.
    releaseGuide();
  }

  private showHeroes(group: number, mode: SummonPoolType): void {
    // Before the info has come, or for a group it does not contain, the list of heroes is empty.
    const heroids = this.info?.tgs.find(({ type }) => type === group)?.heroids ?? [];
    ServiceHub.ui.showView({
      name: UIName.UI_Name_SummonShow,
      args: [[mode, heroesOf(heroids), mode === SummonPoolType.TYPE_TENLIAN]],
      showType: UI_SHOW_TYPE.TYPE_SHOW,
      zorder: UI_ZORDER.ZORDER_2nd_UI,
    });
  }

  /**
   * The claim is sent only from the prompt's callback, so a tap on the button alone keeps nothing.
   */
  private offerToKeep(type: number): void {
    showPromptBoard(UIText.TEXT_ACT_10LIAN_INFO7, 2, this, [() => this.claim(ActTenGachaDrawRewardRequest, { type })]);
  }
}

/**
 * Ids without a row in the hero table are dropped, so the result may be shorter than the input.
 * Each hero is shown at level 1 with its starting stars.
 */
const heroesOf = (ids: readonly number[]): DrawnHero[] =>
  ids.flatMap((dataId) => {
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_HeroData, 'id', dataId);
    return row ? { dataId, level: 1, star: row.startcs } : [];
  });

/**
 * Sets one card to its back or its face and, on the face, presents the group's best hero.
 */
function showCard(card: Node, { heroids, display, canget }: TenGachaGroup): void {
  for (const name of FACE) card.find(name)!.visible = display;
  card.find('img_random')!.visible = !display;
  // This button needs a closed card and the next one a turned card, so both can't be visible at
  // once. In other states neither is.
  card.find('btn_summon')!.visible = !display && canget === TenPullState.MAY_REVEAL;
  card.find('btn_get')!.visible = display && canget === TenPullState.MAY_KEEP;
  // heroesOf returns a new array, so sorting it leaves the order in the reply alone. The sort is
  // stable: with stars 3, 5, 5 the first of the two fives is chosen.
  const [best] = heroesOf(heroids).sort((a, b) => b.star - a.star);
  // A closed card needs no hero, as its face is hidden, and a group with no known hero has none to
  // show.
  if (!display || !best) return;
  const icon = card.find('img_bg')!.find<Picture>('img_icon');
  displayComponents(icon, card.find<Label>('lab_name'), null, null, {
    type: RewardType.TYPE_HERO,
    id: best.dataId,
    num: 1,
  });
  const figure = card.find<Skeleton>('sk_hero')!;
  // The hero is put on the skeleton first and then fitted to the space above its feet and to the
  // card's width.
  showFigure(figure, best.dataId);
  fitFigure(figure, HEADROOM, card.width);
}
