import type { ItemValue } from '../../../../content/tables/values';
import type { RewardRecord } from '../../../../protocol/messages';
import { Res } from '../../../core/res/Res';
import { SoundMgr } from '../../../core/sound/SoundMgr';
import { UIText } from '../../../core/text/UIText';
import { random } from '../../../core/utils/number';
import { format } from '../../../core/utils/string';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { timers } from '../../../engine/time/timers';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { showPrice } from '../../common/shop/showGoods';
import { SLOTS } from './turntable';

/** The view of a turntable. The spin's timers are its own, and end with it. */
export interface SpinHost {
  /** Draws of the batch button. */
  readonly batch: number;
  FlushData(): void;
  ButtonNum1(): void;
  ButtonNum15(): void;
}

/** Fast steps after the light has first come round to the top. */
const maxTurn = 24;
/** In milliseconds. */
const PACE = { idle: 300, start: 100, fast: 50, slow: 400, result: 300 };

/** The light that runs over a `turntable`: it wanders, races after a draw, slows down, and shows what was won. */
export class Spin {
  /** From a draw's reply to its result. */
  beginTurn = false;
  /** The lit slot, from 0; `SLOTS` while none is. */
  rewardSelectIndex = 0;
  private isDark = false;
  private rewardBeginIndex = 0;
  private rewardEndIndex = 0;
  private countTurn = 0;
  /** Who asks for more in the result's pop-up doesn't wait for another spin. */
  private jumpTurn = false;
  private rewardList: readonly RewardRecord[] = [];
  private readonly host: SpinHost;
  private readonly wheel: Node;

  constructor(host: SpinHost, wheel: Node) {
    this.host = host;
    this.wheel = wheel;
    this.ShowSelect(0);
    timers.loop(PACE.idle, host, () => this.FlushUnTurn());
  }

  /** For the reply to a draw. The light lands on the slot of that number, from 1; on any if there is no such. */
  play(rewards: readonly RewardRecord[], slot = 0): void {
    this.rewardList = rewards;
    if (this.jumpTurn) {
      this.jumpTurn = false;
      if (rewards.length > 0) this.showReward();
      return;
    }
    this.rewardEndIndex = slot >= 1 && slot <= SLOTS ? slot - 1 : random(0, SLOTS - 1);
    this.BeginTurn();
  }

  /** For a host that closes. There is no button for more: it would spend tickets unseen. */
  showPending(): void {
    showRewardLayer(this.rewardList);
    this.rewardList = [];
  }

  /** Puts the light out until it `resume`s at the first slot. */
  darken(): void {
    this.isDark = true;
    this.ShowSelect(SLOTS);
  }
  resume(): void {
    this.isDark = false;
  }

  ShowSelect(index: number): void {
    this.rewardSelectIndex = index;
    for (let slot = 0; slot < SLOTS; slot++) this.wheel.find(`img_reward${slot + 1}select`)!.visible = slot === index;
    this.wheel.find('img_needle')!.rotation = (index * 360) / SLOTS;
  }

  private step(): void {
    const next = this.rewardSelectIndex + 1;
    this.ShowSelect(next < SLOTS ? next : 0);
  }
  private FlushUnTurn(): void {
    if (!this.beginTurn && !this.isDark) this.step();
  }

  private BeginTurn(): void {
    this.beginTurn = true;
    this.rewardBeginIndex = this.rewardSelectIndex;
    this.countTurn = 0;
    this.after(PACE.start, this.FlushTurn);
  }
  private FlushTurn(): void {
    this.step();
    this.countTurn++;
    SoundMgr.playEffect(Res.Sound.sound_tick);
    if (this.countTurn < maxTurn + SLOTS - this.rewardBeginIndex) this.after(PACE.fast, this.FlushTurn);
    else if (this.rewardSelectIndex === this.rewardEndIndex) this.after(PACE.result, this.showReward);
    else this.after(PACE.slow, this.FlushTurn);
  }
  private after(ms: number, next: (this: Spin) => void): void {
    timers.once(ms, this.host, () => next.call(this));
  }

  private showReward(): void {
    const { host, rewardList } = this;
    const isBatch = rewardList.length > 1;
    const again = () => {
      if (isBatch) host.ButtonNum15();
      else host.ButtonNum1();
      this.jumpTurn = true;
    };
    const labels = [UIText.TEXT_REWARD_INFO1, format(UIText.TEXT_REWARD_INFO2, isBatch ? host.batch : 1)];
    host.FlushData();
    showRewardLayer(rewardList, host, [null, again], labels);
    this.rewardList = [];
    this.beginTurn = false;
  }
}

/** Fills a `drawButton`. */
export function showDraw(button: Node, draws: number, { type, id, count }: ItemValue): void {
  const cost = { type, dataId: id, number: count };
  button.find<Label>('lab_text')!.text = format(UIText.TEXT_ACT_XUNBAO_INFO5, draws);
  showPrice(button.find<Picture>('img_icon')!, button.find<Label>('lab_goldnum')!, cost);
}
