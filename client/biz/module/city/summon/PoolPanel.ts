/*
 * Runs one pool of the summon view, from its fixed terms and the state the server sends. The
 * constructor wires the two buttons to the draw callback; takeState then stores the pool's state
 * and sets the marks and the countdown. Prices depend on that state and on the tokens held, but
 * takeState does not redraw them, so showPrices has to be called after either changes.
 */
import type { SummonTermsRow } from '../../../../../content/tables/city/summonPools';
import type { SummonPoolType } from '../../../../../protocol/enums/shop';
import type { GachaPool } from '../../../../../protocol/messages';
import { getTimeNow } from '../../../../core/general/clock';
import { held, iconOf } from '../../../../core/general/holdings';
import { btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { showCountdown } from '../../../../ui/parts/controls/showCountdown';
import { SummonMgr } from './SummonMgr';

/**
 * The parts are searched by name: tab needs img_select, and buttons needs btn_summon1 and
 * btn_summon10, each with its icons and lab_num. With a countdown, the tab and the single button
 * need an img_red too.
 */
interface PoolNodes {
  tab: Node;
  scene: Node;
  buttons: Node;
  /** Where the pool has free draws. */
  countdown?: readonly [time: Label, caption: Label];
}

/** One pool's share of the summon view: its tab, its scene, and its two buttons with their prices. */
export class PoolPanel {
  readonly terms: SummonTermsRow;
  readonly nodes: PoolNodes;
  readonly wheel: string;
  /** Unknown until the server has told it. */
  state: GachaPool | undefined;
  private readonly single: Node;
  private readonly pack: Node;

  /**
   * The terms must be set first, as packCount reads them for the second button's caption and
   * argument. draw receives the number of draws: 1, or the pack's count.
   */
  constructor(type: SummonPoolType, wheel: string, nodes: PoolNodes, draw: (times: number) => void) {
    this.terms = SummonMgr.termsOf(type);
    this.wheel = wheel;
    this.nodes = nodes;
    this.single = nodes.buttons.find('btn_summon1')!;
    this.pack = nodes.buttons.find('btn_summon10')!;
    btnAddClickWithName(this.single, this, draw, UIText.TEXT_SUMMON_INFO1, [1]);
    btnAddClickWithName(this.pack, this, draw, format(UIText.TEXT_SUMMON_INFO2, this.packCount), [this.packCount]);
    if (nodes.countdown) nodes.countdown[1].text = UIText.TEXT_SUMMON_INFO3;
  }

  /**
   * Terms without a pack count make the second button a single draw as well.
   */
  get packCount(): number {
    return this.terms.packCount ?? 1;
  }
  get tokens(): number {
    return held(this.terms.itemCostValue);
  }
  /**
   * A pack is never free, and an unknown state counts as no free draws.
   */
  isFree(times: number): boolean {
    return times === 1 && (this.state?.freeTimes ?? 0) > 0;
  }

  select(isSelected: boolean): void {
    const { tab, scene, buttons } = this.nodes;
    tab.find('img_select')!.visible = scene.visible = buttons.visible = isSelected;
  }

  /** `freed` is called when the next free draw has come. */
  takeState(states: readonly GachaPool[], freed: () => void): void {
    // A reply without this pool leaves the earlier state and display as they are.
    const state = states.find(({ type }) => type === this.terms.type);
    if (!state) return;
    this.state = state;
    const { tab, countdown } = this.nodes;
    // Pools without free draws have their state stored and nothing more to show.
    if (!countdown) return;
    const isFree = this.isFree(1);
    for (const node of [tab, this.single]) node.find('img_red')!.visible = isFree;
    for (const label of countdown) label.visible = !isFree;
    // resetTime is a span from now, so the clock is added to get the moment at which it ends; 0
    // stands for no countdown.
    showCountdown(countdown[0], isFree ? 0 : getTimeNow() + state.resetTime, { done: freed });
  }

  showPrices(): void {
    this.showPrice(this.single, 1);
    this.showPrice(this.pack, this.packCount);
  }

  /** Nothing, or tokens if they cover all these draws, else diamonds where the pool takes them. */
  private showPrice(button: Node, times: number): void {
    const { itemCostValue, moneyCostValue, packItemCostValue = itemCostValue, packMoneyCostValue } = this.terms;
    // A pack has its own prices, and its token price falls back to the single one.
    const [token, money] = times > 1 ? [packItemCostValue, packMoneyCostValue] : [itemCostValue, moneyCostValue];
    // At one token a draw, ten draws need 10: with 9 held the money price is taken, if the pool
    // has one, and otherwise the token price stays.
    const price = money && this.tokens < token.count * times ? money : token;
    const isFree = this.isFree(times);
    const icon = button.find<Picture>('img_icon')!;
    icon.skin = iconOf(token);
    // price is one of the two objects above, so comparing by identity tells which icon belongs to
    // it.
    icon.visible = !isFree && price === token;
    button.find('img_yuanbao')!.visible = !isFree && price === money;
    const label = button.find<Label>('lab_num')!;
    // The count is per draw: a count of 2 over ten draws shows 20.
    label.text = isFree ? UIText.TEXT_SUMMON_INFO5 : `${price.count * times}`;
    label.centerX = isFree ? 0 : BESIDE_ICON;
  }
}

/**
 * Moves the number aside for the icon, while the word for a free draw is centred. The same 18 is
 * the label's centerX in the page.
 */
const BESIDE_ICON = 18;
