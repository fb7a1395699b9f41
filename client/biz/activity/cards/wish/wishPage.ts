/*
 * Makes the base class for wish screens, where the player marks gifts and sends them off together.
 * The info response fills gifts in id order, and a gift's index there is also its lantern's place.
 * Marks are kept locally in picks until wish sends them; after success they are dropped and fresh
 * info is asked for, so the lit lanterns then come from the server's select flags. Each change
 * ends in showLanterns, which redraws all lanterns from these two lists.
 */
import type { CommandMessage, RequestClass } from '../../../../../protocol/codec';
import { GIFTS_OF_A_WISH } from '../../../../../protocol/enums/cardEvents';
import type { ActFlopCardWishInfoResponse, WishGift } from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { Node } from '../../../../engine/nodes/node';
import type { Label } from '../../../../engine/text/label';
import { tweens } from '../../../../engine/time/tweens';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { activityPage } from '../../activityPage';
import { showTimeLeft } from '../../parts/showTimeLeft';
import type { UI_xuyuan } from './wish.page';

type Wishes = Pick<ActFlopCardWishInfoResponse, 'wcws' | 'end' | 'result'>;
type Send = (fields: { selectids: number[] }, caller: object, func: () => void) => void;

/**
 * Each finished swing starts the next one to the opposite angle, so 2.5 is followed by -2.5 and so
 * on without end.
 */
function sway(lantern: Node, rotation: number, ms: number): void {
  tweens.to(lantern, { rotation }, ms, { done: () => sway(lantern, -rotation, ms) });
}

/** What unlocks a gift, in one of two wordings. */
function conditionOf({ condition1, condition2 }: WishGift, vitality: string, payment: string): string {
  // The first condition wins if both are set. With neither above zero the text is empty, and pick
  // then shows no tip.
  if (condition1 > 0) return format(vitality, condition1);
  return condition2 > 0 ? payment : '';
}

/** Gifts hang as lanterns. The player lights three of them, once a day. */
export function wishPage(
  page: typeof UI_xuyuan,
  request: RequestClass<CommandMessage, CommandMessage & Wishes>,
  send: Send,
) {
  return class WishPage extends activityPage(page, request) {
    gifts: readonly WishGift[] = [];
    /**
     * Holds ids and not places, so marks stay with their gifts when a new response replaces the
     * list.
     */
    private picks: number[] = [];

    constructor() {
      super();
      this.box_gifts.children.forEach((lantern, place) => {
        // Looks the gift up at the time of the click, because the list is still empty when this is
        // wired.
        lantern.on('click', this, () => this.pick(this.gifts[place]));
        // Neighbours set out in opposite directions and take 1500, 1750 or 2000 ms, so the
        // lanterns do not swing in step.
        sway(lantern, place % 2 ? 2.5 : -2.5, 1500 + (place % 3) * 250);
      });
      btnAddClick(this.btn_wish, this, this.wish);
      showTimeLeft(this.lab_time, 0);
      this.start();
    }

    protected showInfo({ wcws, end }: Wishes): void {
      this.gifts = [...wcws].sort((a, b) => a.id - b.id);
      // Some are locked anew each day.
      this.picks = this.picks.filter((pick) => wcws.some(({ id, unlock, select }) => id === pick && unlock && !select));
      // A single gift already selected means that the wish was made, which blocks the button for
      // this response.
      this.btn_wish.disabled = wcws.some(({ select }) => select);
      this.showLanterns();
      showTimeLeft(this.lab_time, end);
    }

    private showLanterns(): void {
      this.box_gifts.children.forEach((lantern, place) => {
        const gift = this.gifts[place];
        const [goods] = gift?.curs ?? [];
        // Compared with false on purpose: a place without a gift gives undefined and must not show
        // a lock.
        const isLocked = gift?.unlock === false;
        lantern.visible = true;
        lantern.find('img_bg')!.visible = goods !== undefined;
        if (goods) showItem(lantern, goods);
        // Lit either by the server's record or by a mark that is not sent yet.
        lantern.find('img_light')!.visible = gift !== undefined && (gift.select || this.picks.includes(gift.id));
        lantern.find('img_lock')!.visible = isLocked;
        lantern.find<Label>('lab_condition')!.text = isLocked
          ? conditionOf(gift, UIText.TEXT_ACT_ZK_WISH_VITALITY, UIText.TEXT_ACT_ZK_WISH_PAYMENT)
          : '';
      });
    }

    /**
     * A tap on an unlocked gift marks it or takes the mark away. Once GIFTS_OF_A_WISH are marked,
     * another one is refused with a tip, and the player has to unmark one first.
     */
    private pick(gift?: WishGift): void {
      if (!gift || gift.select) return;
      if (!gift.unlock) {
        const condition = conditionOf(gift, UIText.TEXT_ACT_ZK_WISH_INFO6, UIText.TEXT_ACT_ZK_WISH_INFO7);
        if (condition) showTipLayer(condition);
      } else if (this.picks.includes(gift.id)) this.picks = this.picks.filter((id) => id !== gift.id);
      else if (this.picks.length < GIFTS_OF_A_WISH) this.picks.push(gift.id);
      else showTipLayer(UIText.TEXT_ACT_ZK_WISH_INFO3);
      this.showLanterns();
    }

    private wish(): void {
      // Sends a copy, so later changes to picks cannot reach into the request.
      if (this.picks.length < GIFTS_OF_A_WISH) showTipLayer(UIText.TEXT_ACT_ZK_WISH_INFO4);
      else send({ selectids: [...this.picks] }, this, this.wished);
    }

    private wished(): void {
      // Cleared before new info is asked for, so no old mark is left to be mixed with the server's
      // selection.
      this.picks = [];
      showTipLayer(UIText.TEXT_ACT_ZK_WISH_INFO5);
      this.ask();
    }
  };
}
