/*
 * Presents the heroes of a draw and offers to draw again. The constructor fills the cells, and
 * reveal() then deals with the hero at index: a rare one opens SummonEffectLayer, which calls back
 * when it is closed, and another one just has its cell grow. Each path ends in revealNext(), which
 * raises the index, until no hero is left and finish() enables the buttons. Without animation the
 * cells are visible from the start and only the rare heroes' shows are stepped through.
 */
import { SummonPoolType } from '../../../../../../protocol/enums/shop';
import { DataEvents } from '../../../../../core/events/DataEvents';
import { GameEvent, SpecialEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { held, iconOf } from '../../../../../core/general/holdings';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { getCostShow } from '../../../../../core/general/widgets/costs';
import { lightTurn } from '../../../../../core/general/widgets/motion';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import { UIText } from '../../../../../core/text/UIText';
import { dialogs } from '../../../../../engine/dialogs/dialogs';
import type { Label } from '../../../../../engine/text/label';
import { strongOut } from '../../../../../engine/time/ease';
import { timers } from '../../../../../engine/time/timers';
import { tweens } from '../../../../../engine/time/tweens';
import { Words } from '../../../../../ui/parts/Words';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { ZOrderLevel } from '../../../../../ui/tables/ZOrderLevel';
import { gameview } from '../../../../../ui/view/gameview';
import { SummonMgr } from '../SummonMgr';
import { showHeroCell } from '../showHeroCell';
import { LEGENDARY, RARE, summonPicture } from '../summonArt';
import type { DrawnHero } from './drawnHero';
import type { SummonEffectLayer } from './SummonEffectLayer';
import { UI_shilianchou } from './SummonShowLayer.page';
import type { UI_slot } from './slot.page';

const { TYPE_NORMAL, TYPE_SUPER, TYPE_FRIEND, TYPE_TENLIAN, TYPE_PREVIEW } = SummonPoolType;
/**
 * Durations in milliseconds; busy is the pause before reveal() looks again whether this view is on
 * top.
 */
const MS = { title: 100, start: 50, halfTurn: 4500, grow: 250, growRare: 400, flash: 450, busy: 200 };
/**
 * The place of a single hero. Its x also serves btn_ok when there is no second button beside it.
 */
const ALONE = { x: 320, y: 550 };
const ENOUGH = '#9eff5d';

/** The summon view's handler for each pool that can be drawn from again. */
const DRAW_AGAIN: Partial<Record<SummonPoolType, 'onClickNormal' | 'onClickSpecial' | 'onClickFriend'>> = {
  [TYPE_NORMAL]: 'onClickNormal',
  [TYPE_SUPER]: 'onClickSpecial',
  [TYPE_FRIEND]: 'onClickFriend',
};

type Slot = InstanceType<typeof UI_slot>;
type Result = readonly [
  mode: SummonPoolType,
  heroes?: readonly DrawnHero[],
  oneByOne?: boolean,
  ownedTokens?: number,
  newHeroIds?: readonly number[],
];

const isGuided = () => GameData.newTaskLay?.visible === true;

/** The heroes of a draw appear one after the other; each rare one has the whole screen first. */
@gameview('SummonShowLayer', { zorderLevel: ZOrderLevel.INFO })
export class SummonShowLayer extends UI_shilianchou {
  /**
   * Read by SummonEffectLayer when it closes, to choose which of the two callbacks continues the
   * row.
   */
  readonly isAnimated: boolean;
  private readonly mode: SummonPoolType;
  private readonly heroes: readonly DrawnHero[];
  /**
   * An id is removed when its hero is shown, so a second copy in the same draw no longer counts as
   * new.
   */
  private readonly newHeroIds: Set<number>;
  private readonly slots = this.box_slots.children as readonly Slot[];
  /** The hero whose turn it is. */
  private index = 0;
  private effectView: SummonEffectLayer | null = null;

  constructor([mode, heroes = [], oneByOne = true, ownedTokens = 0, newHeroIds = []]: Result) {
    super();
    this.mode = mode;
    // Cut to the number of cells, which is why fillSlot() can rely on a slot for every index.
    this.heroes = heroes.slice(0, this.slots.length);
    // A guided draw is animated even if the caller asked for all cells at once.
    this.isAnimated = oneByOne || isGuided();
    this.newHeroIds = new Set(newHeroIds);
    this.openEffect = null;
    btnAddClickWithName(this.btn_ok, this, this.closeDialog, UIText.TEXT_SUMMON_SHOW_INFO1);
    // The true arrives in closeDialog() as drawAgain.
    btnAddClickWithName(this.btn_summon, this, this.closeDialog, UIText.TEXT_SUMMON_SHOW_INFO2, [true]);
    // Outside a preview the buttons stay locked until the heroes have been shown, so that the view
    // isn't closed in the middle of the row.
    this.enableButtons(mode === TYPE_PREVIEW);
    if (mode === TYPE_PREVIEW) {
      this.img_title1.skin = this.img_title2.skin = 'tongyong/img_jiangliyulan2.png';
      this.showTitle();
    } else {
      // The summon animation ends in white.
      tweens.from(this.img_white, { alpha: 1 }, MS.flash);
      timers.once(MS.title, this, this.showTitle);
    }
    this.heroes.forEach(this.fillSlot, this);
    this.showCost(ownedTokens);
    // A single hero skips the row unless it is rare; an empty list starts neither.
    if (this.heroes.length > 1) timers.once(MS.start, this, this.reveal);
    else if (this.heroes[0]) this.showAlone(this.heroes[0]);
  }
  override onClosed(): void {
    // A grow tween left running would call revealNext() on a closed view, and the lights would go
    // on turning.
    for (const node of [this.img_light, ...this.slots, ...this.slots.map(({ img_light }) => img_light)])
      tweens.clearAll(node);
    // The hero's own show lies above, and would stay.
    if (this.effectView?.parent) this.effectView.close();
    // Another draw may have been answered meanwhile; the summon view can show it now that this one
    // is gone.
    layerIsInStage(UIName.UI_Name_Summon)?.showNextDraw();
  }

  closeDialog(drawAgain = false): void {
    this.close();
    // Pools missing from DRAW_AGAIN have no handler, and the view then just closes.
    const handler = drawAgain && DRAW_AGAIN[this.mode];
    if (handler) layerIsInStage(UIName.UI_Name_Summon)?.[handler](SummonMgr.termsOf(this.mode).packCount!);
  }
  /** A hero's own show has ended, and its cell grows. */
  ShowAniDelayComplete(_delay?: number): void {
    // The index stays as it is here: grow() raises it through revealNext() when the cell has
    // reached its size.
    this.grow(MS.growRare);
  }
  /** The same where all cells are there from the start. */
  ShowAniCompleteEx(): void {
    this.revealNext();
  }

  private showTitle(): void {
    this.img_light.visible = this.img_title1.visible = this.img_title2.visible = true;
    this.ani1.play();
    lightTurn(this.img_light, MS.halfTurn);
  }
  private fillSlot({ dataId, star, level }: DrawnHero, index: number): void {
    const slot = this.slots[index]!;
    // In an animated row grow() makes the cell visible when its turn comes.
    slot.visible = !this.isAnimated;
    showHeroCell(slot.img_bg, { dataId, star, level });
    // The colours of the qualities sink into the night sky.
    slot.img_bg.find<Label>('lab_name')!.color = star >= RARE ? Words.power.color : Words.art.color;
    // Among several heroes the turning light marks the legendary ones; a hero on its own gets it
    // from RARE upwards.
    slot.ui_turn.visible = star >= (this.heroes.length > 1 ? LEGENDARY : RARE);
    if (slot.ui_turn.visible) slot.ui_turn.play();
    slot.img_light.visible = star >= RARE;
    if (star < RARE) return;
    slot.img_light.skin = summonPicture(star >= LEGENDARY ? 'img_light5' : 'img_light4');
    lightTurn(slot.img_light, MS.halfTurn);
  }
  private showAlone({ star }: DrawnHero): void {
    // Moves the first cell to the middle and shows it, even where fillSlot() has just hidden it.
    Object.assign(this.slots[0]!, ALONE, { visible: true });
    this.sk_aura.alpha = 1;
    // Called from the constructor, before the view can be on top; reveal() asks for exactly that
    // and would otherwise lose a round of waiting. The button then stays locked until finish().
    if (this.isAnimated && star >= RARE) timers.callLater(this, this.reveal);
    else this.btn_ok.disabled = false;
  }
  private showCost(ownedTokens: number): void {
    // A single draw doesn't offer another, nor does a pool without a handler.
    const isOffered = this.mode in DRAW_AGAIN && this.heroes.length > 1;
    this.img_valueframe.visible = this.btn_summon.visible = isOffered;
    if (!isOffered) {
      this.btn_ok.x = ALONE.x;
      return;
    }
    const { itemCostValue, packMoneyCostValue, packCount = 1 } = SummonMgr.termsOf(this.mode);
    // The money price applies only when no token is left and the pool has one. With three tokens
    // remaining the cost still reads 3/10; with none and 2100 diamonds it reads 2100/2000.
    const price = (ownedTokens === 0 && packMoneyCostValue) || itemCostValue;
    // The caller's count is used for tokens; money and the friend pool's currency are looked up.
    const owned = price === itemCostValue && this.mode !== TYPE_FRIEND ? ownedTokens : held(price);
    this.img_icon.skin = iconOf(price);
    getCostShow(this.lab_num, owned, price.count * packCount, true, ENOUGH);
  }

  /**
   * Runs once per hero, and again every 200 ms while another dialog is on top. An index past the
   * last hero means the row is complete. In a preview rare heroes get no show of their own.
   */
  private reveal(): void {
    const hero = this.heroes[this.index];
    if (!hero) this.finish();
    // The player looks at a card or has gone to buy something, and the show would cover that.
    else if (dialogs.top() !== this) timers.once(MS.busy, this, this.reveal);
    else if (hero.star >= RARE && this.mode !== TYPE_PREVIEW) void this.showEffect(hero);
    else this.goOn(MS.grow);
  }
  private revealNext(): void {
    this.index++;
    this.reveal();
  }
  private goOn(growMs: number): void {
    if (this.isAnimated) this.grow(growMs);
    else this.revealNext();
  }
  private grow(ms: number): void {
    const slot = this.slots[this.index];
    if (!slot) return;
    slot.visible = true;
    // Grows from nothing to the cell's normal size; the next hero waits for the end of this tween.
    tweens.from(slot, { scaleX: 0, scaleY: 0 }, ms, { ease: strongOut, done: () => this.revealNext() });
    // The flash has alpha 0 on the page, so it starts bright and fades back to that.
    tweens.from(slot.img_flash, { alpha: 1 }, MS.flash);
  }
  /**
   * Doesn't move on itself when the view opens: the show's closeDialog() does that through one of
   * the callbacks. The delete yields true just for the first copy of a new hero, and this becomes
   * the show's isNew.
   */
  private async showEffect(hero: DrawnHero): Promise<void> {
    this.effectView = await ServiceHub.ui.showView({
      name: UIName.UI_Name_SummonEffect,
      args: [[hero, this.mode, this.newHeroIds.delete(hero.dataId)]],
      showType: UI_SHOW_TYPE.TYPE_ADD_CHILD,
      zorder: UI_ZORDER.ZORDER_HERO_SHOW + 101,
      opener: this,
    });
    // Without its picture there is no show, and the buttons must not wait for one.
    if (!this.effectView && !this.destroyed) this.goOn(MS.growRare);
  }
  private finish(): void {
    this.enableButtons(true);
    if (isGuided()) DataEvents.emit(GameEvent.Event_SUMMONEND);
    // A preview or a draw shown all at once doesn't send this event.
    if (this.isAnimated && this.mode === TYPE_TENLIAN)
      SystemEvents.event(GameEvent.SPECIAL_EVENTS, { name: SpecialEvent.FIRST_SUMMON_END });
  }
  /**
   * Both buttons change together, even if btn_summon is hidden.
   */
  private enableButtons(isEnabled: boolean): void {
    this.btn_ok.disabled = this.btn_summon.disabled = !isEnabled;
  }
}
