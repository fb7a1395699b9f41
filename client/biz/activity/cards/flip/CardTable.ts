/*
 * Draws the cards of the board and remembers for each position which side was up. When new cards
 * arrive, that memory decides which of them turn over with a tween and which are simply painted. A
 * tap on a face-down card goes to the callback given by the owner; the table itself changes
 * nothing until show() is called again.
 */
import type { FlipCard } from '../../../../../protocol/messages';
import { lightTurn } from '../../../../core/general/widgets/motion';
import { onTap } from '../../../../core/general/widgets/taps';
import { Res } from '../../../../core/res/Res';
import { SoundMgr } from '../../../../core/sound/SoundMgr';
import type { CellOf } from '../../../../engine/controls/list';
import { tweens } from '../../../../engine/time/tweens';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import type { UI_fanpai } from './board.page';

type Cards = InstanceType<typeof UI_fanpai>['list_array'];
type Card = CellOf<Cards, FlipCard>;

/** In milliseconds. */
const HALF_TURN = 150;
const SHINE_HALF_ROUND = 4000;

/** The cards of the board. One that is to lie otherwise than before is seen turning over. */
export class CardTable {
  private readonly list: Cards;
  private readonly flip: (card: FlipCard) => void;
  /** By position. */
  private readonly faceUp = new Map<number, boolean>();

  constructor(list: Cards, flip: (card: FlipCard) => void) {
    this.list = list;
    this.flip = flip;
    list.onRender(this, this.lay).array = [];
  }

  show(cards: readonly FlipCard[]): void {
    // Must come before the list is filled: laying a card overwrites the memory that hasTurned
    // compares with. However many cards turn, the sound plays once.
    if (cards.some((card) => this.hasTurned(card))) SoundMgr.playEffect(Res.Sound.sound_card);
    this.list.array = cards;
  }

  private hasTurned({ position, flop }: FlipCard): boolean {
    // A position not seen before gives undefined, which equals neither boolean, so the first
    // showing has no turning. With false remembered and flop now true, false === false means
    // turned.
    return this.faceUp.get(position) === !flop;
  }

  private lay(cell: Card): void {
    const { box_card, dataSource: card } = cell;
    if (this.hasTurned(card)) {
      const done = () => {
        // Painted when the card is at zero width, so the change of side is not seen. The cell's
        // data is read at this moment, not when the turn began.
        this.paint(cell);
        tweens.to(box_card, { scaleX: 1, scaleY: 1 }, HALF_TURN);
      };
      tweens.to(box_card, { scaleX: 0, scaleY: 1.12 }, HALF_TURN, { done, replace: true });
    } else {
      this.paint(cell);
    }
    // Recorded at once, not when the tween ends, so laying the same card again does not start a
    // second turn.
    this.faceUp.set(card.position, card.flop);
  }

  private paint({ img_base, img_select, img_target, img_bg, dataSource: card }: Card): void {
    const { flop, grand, cur } = card;
    img_base.visible = !flop;
    img_select.visible = img_bg.visible = flop;
    img_select.skin = grand ? 'fanpai/face_grand.png' : 'fanpai/face.png';
    img_target.visible = grand;
    // A cell is painted many times. The old shine tween has to go, both for a card that is no
    // longer grand and before a new one starts.
    tweens.clearAll(img_target);
    if (grand) lightTurn(img_target, SHINE_HALF_ROUND);
    if (flop) showItem(img_bg, { ...cur! });
    else onTap(img_base, this, this.flip, [card]);
  }
}
