/*
 * Draws the month's calendar and signs a day with a stamp. The reply fills the list, and renderDay
 * works out each day's state from info and attaches the click that fits it. A tap leads to
 * ButtonSign, which locks the page and plays the stamp; the end of the animation leads to
 * ShowSignEffect, which sends the claim and unlocks the page. The guide is released whether the
 * claim succeeds or is refused.
 */
import { CanGet } from '../../../../protocol/enums/activity';
import {
  ActSigninDrawRewardRequest,
  ActSigninInfoRequest,
  type ActSigninInfoResponse,
} from '../../../../protocol/messages';
import { Res } from '../../../core/res/Res';
import { SoundMgr } from '../../../core/sound/SoundMgr';
import { UIText } from '../../../core/text/UIText';
import type { Skeleton } from '../../../engine/animation/skeleton';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { openRecharge } from '../../../ui/helper/shortages';
import { showPromptBoard } from '../../../ui/prompt/showPromptBoard';
import { displayComponents } from '../../../ui/reward/displayComponents';
import { gameview } from '../../../ui/view/gameview';
import { type Answered, activityPage, type Claimed } from '../activityPage';
import { releaseGuide } from '../parts/releaseGuide';
import { UI_fuli_meiriqiandao } from './ActionMRQDLayer.page';

type Day = ActionMRQDLayer['list_array']['cells'][number];

const WEEK = 7;

/**
 * The days arrive as JSON text, so [1,2] becomes the numbers 1 and 2. Empty text stands for no
 * days, as JSON.parse would throw on it.
 */
const numbersIn = (json: string): number[] => JSON.parse(json || '[]');

/** The month's calendar, which gets a stamp for each sign-in. */
@gameview('ActionMRQDLayer', { subView: true })
export class ActionMRQDLayer extends activityPage(UI_fuli_meiriqiandao, ActSigninInfoRequest) {
  constructor() {
    super();
    // The list stays empty until the reply, because renderDay takes info for granted.
    this.list_array.onRender(this, this.renderDay).array = [];
    this.start();
  }

  /** Whoever calls it has chosen the cell; the server says whether it may be signed. */
  ButtonSign(index: number, effect: Skeleton): void {
    // No other day can be tapped while the stamp plays; ShowSignEffect lifts the lock.
    this.mouseEnabled = false;
    effect.visible = true;
    // Drops a listener left from an earlier stamp on the same cell, since two of them would send
    // two claims.
    effect.offAllCaller(this);
    effect.on('stopped', this, this.ShowSignEffect, [index, effect]);
    SoundMgr.playEffect(Res.Sound.sound_stamp);
    // Started last, when the listener for its end is already in place.
    effect.play(0, false, true);
  }

  protected showInfo({ signins }: ActSigninInfoResponse): void {
    this.list_array.array = signins;
  }

  protected override claimed(reply: Claimed): void {
    super.claimed(reply);
    releaseGuide();
  }
  /**
   * A refusal has to free the guide just as a reward does, or it would go on waiting for a sign-in
   * that has failed.
   */
  protected override claimRefused(reply: Answered): void {
    super.claimRefused(reply);
    releaseGuide();
  }

  /**
   * Runs when the stamp has stopped, so the request goes out only now. Cells count from 0 and days
   * from 1: the cell at index 0 claims day 1. Taps work again as soon as the request is sent,
   * before its answer.
   */
  private ShowSignEffect(index: number, effect: Skeleton): void {
    effect.offAllCaller(this);
    effect.visible = false;
    this.claim(ActSigninDrawRewardRequest, { day: index + 1 });
    this.mouseEnabled = true;
  }

  /**
   * While the extra reward is not yet earned, a tap only offers the way to the recharge view.
   * Otherwise it takes the same path as a first sign-in, with the same day number.
   */
  private ButtonSignAgain(index: number, effect: Skeleton, extra: number): void {
    if (extra === CanGet.NOT_YET) showPromptBoard(UIText.TEXT_ACT_MRQD_TIP1, 2, this, [() => openRecharge()]);
    else this.ButtonSign(index, effect);
  }

  private renderDay(cell: Day, index: number): void {
    const { signins, canget, hadget, getpay, cangetpay } = this.info!;
    const { img_bg, sk_effect } = cell;
    const number = index + 1;
    const isSigned = numbersIn(hadget).includes(number);
    // The extra reward belongs to the one day named by getpay, and is offered from the moment that
    // day is signed until it is taken.
    const offersExtra = isSigned && number === getpay && cangetpay !== CanGet.TAKEN;
    // Signed wins over due, should a day stand in both lists.
    const isDue = !isSigned && numbersIn(canget).includes(number);

    // Days 7, 14, 21 and 28 get the festive leaf.
    cell.img_leaf.skin = number % WEEK === 0 ? 'qiandao/leaf_feast.png' : 'qiandao/leaf.png';
    cell.lab_day.text = `${number}`;
    displayComponents(img_bg.find<Picture>('img_icon'), null, img_bg.find<Label>('lab_num'), null, signins[index]);
    // A signed day with its extra reward still open is neither greyed nor marked complete, so that
    // it looks worth a tap.
    img_bg.gray = cell.img_complete.visible = isSigned && !offersExtra;
    cell.img_select.visible = cell.ani_light.visible = offersExtra || isDue;
    cell.img_again.visible = offersExtra;
    sk_effect.visible = false;

    // Cells are drawn again with new data, so the old handler has to go first, or one tap would
    // also act on the day's earlier state. A day that is neither due nor offers an extra is left
    // without one.
    img_bg.offPointer();
    if (offersExtra) img_bg.on('click', this, () => this.ButtonSignAgain(index, sk_effect, cangetpay));
    else if (isDue) img_bg.on('click', this, () => this.ButtonSign(index, sk_effect));
  }
}
