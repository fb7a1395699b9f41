import { pools } from '../../engine/base/pools';
import type { Node } from '../../engine/nodes/node';
import { stage } from '../../engine/nodes/stage';
import { backOut } from '../../engine/time/ease';
import { tweens } from '../../engine/time/tweens';
import { UI_ZORDER } from '../tables/UIConst';
import { gameview } from '../view/gameview';
import { UI_tishiban } from './TipLayer.page';

const POP_MS = 300;
const HOLD_MS = 1500;
const FADE_MS = 800;
const RISE = 200;
/** Above and below the text. */
const MARGIN = 18;
const POOL = 'TipLayer';

/** A short text that pops up in the middle of the screen and fades away. Taps go through it. */
@gameview('TipLayer')
export class TipLayer extends UI_tishiban {
  constructor() {
    super();
    this.mouseEnabled = false;
  }

  init(text: string): void {
    const { img_bg, lab_tip } = this;
    lab_tip.text = text;
    lab_tip.visible = true;
    lab_tip.alpha = 1;
    img_bg.alpha = 1;
    // Long texts take a second line; both grow from the middle.
    lab_tip.y = (this.height - lab_tip.height) / 2;
    img_bg.height = lab_tip.height + 2 * MARGIN;
    img_bg.y = (this.height - img_bg.height) / 2;
    this.x = (stage.width - this.width) / 2;
    this.y = (stage.height - this.height) / 2;
    const middle = { x: stage.width / 2, y: stage.height / 2, scaleX: 0.05, scaleY: 0.05 };
    tweens.from<TipLayer>(this, middle, POP_MS, { ease: backOut, done: () => this.closeTip() });
  }
  private closeTip(): void {
    const { img_bg, lab_tip } = this;
    const rising = ({ y }: Node) => ({ y: y - RISE, alpha: 0 });
    tweens.to(lab_tip, rising(lab_tip), FADE_MS, { delay: HOLD_MS });
    tweens.to(img_bg, rising(img_bg), FADE_MS, { delay: HOLD_MS, done: () => this.recoverTip() });
  }
  private recoverTip(): void {
    tweens.clearAll(this);
    this.removeSelf();
    pools.give(this, POOL);
  }
}

export function showTipLayer(text: string): void {
  // It lies over the earlier ones, whose words would shine through.
  for (const earlier of stage.children) if (earlier instanceof TipLayer) earlier.lab_tip.visible = false;
  const tip = pools.takeNamed(POOL, () => new TipLayer());
  tip.init(text);
  tip.zOrder = UI_ZORDER.ZORDER_Prompt_UI;
  stage.addChild(tip);
}
