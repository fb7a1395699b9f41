import { pools } from '../../../../engine/base/pools';
import type { Node } from '../../../../engine/nodes/node';
import { backIn, backOut } from '../../../../engine/time/ease';
import { tweens } from '../../../../engine/time/tweens';
import { hero_talk } from './heroTalk.page';

const GROW_MS = 200;
const READ_MS = 2000;

/** What a figure says, in a bubble that comes and goes by itself. */
export class TalkObj extends hero_talk {
  inPool?: boolean;

  say(text: string): void {
    this.lab_text.text = text;
    this.scaleX = this.scaleY = 0;
    const shrink = () =>
      tweens.to<TalkObj>(this, { scaleX: 0, scaleY: 0 }, GROW_MS, {
        ease: backIn,
        delay: READ_MS,
        done: () => this.recover(),
      });
    tweens.to<TalkObj>(this, { scaleX: 1, scaleY: 1 }, GROW_MS, { ease: backOut, done: shrink });
  }
  /** Lets the bubble lie at the left of the mouth instead of the right. */
  turnLeft(): void {
    this.anchorX = 1;
    this.img_pao.scaleX = -1;
    this.img_pao.x = this.width;
  }
  recover(): void {
    pools.give(this);
  }
  onRecover(): void {
    tweens.clearAll(this);
    this.scaleX = this.scaleY = this.img_pao.scaleX = 1;
    this.anchorX = this.img_pao.x = 0;
    this.removeSelf();
  }
}

export function createTalkObj(owner: Node, text: string): TalkObj {
  const talk = owner.addChild(pools.take(TalkObj));
  talk.say(text);
  return talk;
}
