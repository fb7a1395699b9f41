/*
 * Shows gains on a board that grows with them and closes on a tap or by one of two buttons.
 * `showRewardLayer` hands its arguments on as a tuple; the constructor also takes an object with
 * buttons and brings both forms into the same four fields. From these it chooses between tap and
 * buttons, sizes the board and lets the list fill its cells through `displayComponents`. Motion
 * and sound wait until the view is open.
 */
import { RewardType } from '../../../protocol/enums/reward';
import type { SoulRecord } from '../../../protocol/messages';
import { HunYuInfoType } from '../../core/enums/popups';
import { btnAddClickWithName } from '../../core/general/widgets/buttons';
import { lightTurn } from '../../core/general/widgets/motion';
import { onTap } from '../../core/general/widgets/taps';
import type { PromptButton, RewardLike } from '../../core/hub/services';
import { Res } from '../../core/res/Res';
import { SoundMgr } from '../../core/sound/SoundMgr';
import { applyFunc, type Callable } from '../../core/utils/func';
import type { CellOf } from '../../engine/controls/list';
import type { Picture } from '../../engine/nodes/picture';
import type { Label } from '../../engine/text/label';
import { UI_SHOW_TYPE, UI_ZORDER } from '../tables/UIConst';
import { UIName } from '../tables/UIName';
import { UISkin } from '../tables/UISkin';
import { ZOrderLevel } from '../tables/ZOrderLevel';
import { gameview } from '../view/gameview';
import { ViewMgr } from '../view/ViewMgr';
import { displayComponents, normalised } from './displayComponents';
import { UI_huodeban } from './RewardLayer.page';

/** A reward, or a soul jade that was just made, which comes as a whole. */
export type Gain = RewardLike & { info?: SoulRecord };

/**
 * Callbacks and labels share their index: 0 belongs to `btn_ok`, 1 to `btn_10times`.
 */
type Callbacks = readonly (Callable | null | undefined)[];
type Labels = readonly (string | undefined)[];
type RewardArgs =
  | readonly [rewards: readonly Gain[], target?: unknown, callbacks?: Callbacks | null, labels?: Labels | null]
  | { rewards: readonly Gain[]; btns?: readonly PromptButton[] | undefined };

/** A gain that is no reward, such as points of an event: it brings its picture and name. */
const SHOWN_ONLY = -1;
const COLUMNS = 4;
/** Lines that are in sight at once. */
const LINES = 3;
/**
 * A line with the gap of 12 below it. The page keeps 256 above the list and 124 below, so n lines
 * leave it 368 + 169n - 380 = 169n - 12, without the last gap. These numbers must change together
 * with the page.
 */
const LINE = 169;
/** Of the board without its lines of rewards. */
const BOARD = 368;
const TURN_MS = 12_000;

/** What the player just got. A tap closes it, or one of two buttons that do something else beside. */
@gameview('RewardLayer', { zorderLevel: ZOrderLevel.REWARD })
export class RewardLayer extends UI_huodeban {
  private readonly _rewards: readonly Gain[];
  private readonly _target: unknown;
  private readonly _callback: Callbacks;
  private readonly _btnLabels: Labels;

  constructor(args: RewardArgs) {
    super();
    if ('rewards' in args) {
      const { rewards, btns = [] } = args;
      this._rewards = rewards;
      this._target = null;
      // A button serves as its own callback, so its label and its function come from one object.
      this._callback = btns;
      this._btnLabels = btns.map(({ label }) => label);
    } else {
      const [rewards, target, callbacks, labels] = args;
      this._rewards = rewards;
      this._target = target;
      this._callback = callbacks ?? [];
      this._btnLabels = labels ?? [];
    }
    this.showButtons();
    this.showRewards();
  }

  override onOpened(): void {
    this.ani1.play();
    lightTurn(this.img_light, TURN_MS);
    SoundMgr.playEffect(Res.Sound.sound_reward);
  }

  private showButtons(): void {
    // A target alone brings the buttons too, even without labels. Both then appear, and a tap on
    // the background no longer closes the board.
    const asked = Boolean(this._target) || this._btnLabels.length > 0;
    if (!asked) this.img_click.on('click', this, () => this.close());
    this.img_tip.visible = !asked;
    for (const [index, button] of [this.btn_ok, this.btn_10times].entries()) {
      button.visible = asked;
      btnAddClickWithName(button, this, this.answer, this._btnLabels[index], [index]);
    }
  }
  private answer(index: number): void {
    // Runs while the board is still open; the close follows even when there is no callback.
    applyFunc(this._callback[index], this._target);
    this.close();
  }

  private showRewards(): void {
    const { length } = this._rewards;
    // Nine gains need three lines, so 368 + 169 * 3 = 875; from thirteen on the height stays and
    // the list scrolls.
    this.box_board.height = BOARD + LINE * Math.min(LINES, Math.ceil(length / COLUMNS));
    // A short line is narrowed to its cells, so that the centred list keeps them in the middle.
    if (length <= COLUMNS) this.list_array.width = this.list_array.cellWidth * length;
    this.list_array.scrollBar.hide = true;
    // A tap between two rewards is one beside them, unless a finger is to scroll there.
    this.list_array.mouseThrough = length <= COLUMNS * LINES;
    this.list_array.onRender(this, this.showReward).array = this._rewards;
  }
  private showReward({ img_bg, dataSource: reward }: CellOf<RewardLayer['list_array'], Gain>): void {
    const icon = img_bg.find<Picture>('img_icon')!;
    const name = img_bg.find<Label>('lab_name')!;
    const count = img_bg.find<Label>('lab_num')!;
    // Made anew for each cell, since `displayComponents` writes the widgets it finds into its
    // extras.
    const white = { color: '#ffffff' };
    const { type, info } = reward;
    if (type === SHOWN_ONLY) {
      // Filling the cell as a single diamond hides the marks and makes the name white. Picture,
      // name and count are then replaced, while the diamond's frame stays if the gain has no
      // quality.
      displayComponents(icon, name, count, white, { type: RewardType.TYPE_DIAMOND, num: 1 });
      icon.skin = reward.res ?? '';
      name.text = reward.name ?? '';
      count.text = `${normalised(reward).num}`;
      if (reward.quality === undefined) return;
      img_bg.find<Picture>('img_frame')!.skin = UISkin.COLOR_FRAME[reward.quality] ?? '';
      img_bg.find<Picture>('img_circle')!.skin = UISkin.COLOR_CIRCLE[reward.quality] ?? '';
    } else if (type === RewardType.TYPE_魂玉 && info && !reward.id && !reward.dataId) {
      // The picture comes from the record's `dataId`, as the gain has no id. The clickable
      // argument is left out, because a tap shall open this very jade and not the general details.
      displayComponents(icon, name, count, null, { type, id: info.dataId, num: 1 });
      onTap(img_bg, this, this.showSoulJade, [info]);
    } else {
      const isMoney = type === RewardType.TYPE_DIAMOND || type === RewardType.TYPE_GOLD;
      displayComponents(icon, name, count, isMoney ? white : null, reward, true);
    }
  }
  private showSoulJade(jade: SoulRecord): void {
    const { TYPE_POPUP } = UI_SHOW_TYPE;
    ViewMgr.createUIByName(UIName.UI_Name_HunYuInfo, TYPE_POPUP, UI_ZORDER.ZORDER_5th_UI, [HunYuInfoType.SHOW, jade]);
  }
}

/** Shows what was gained; nothing when there is nothing. */
export function showRewardLayer(
  rewards: Gain | readonly Gain[] | null | undefined,
  target?: unknown,
  callbacks?: Callbacks | null,
  labels?: Labels | null,
): void {
  // A single gain, a list and nothing all become a list, since `flat` unwraps an array but leaves
  // a lone gain in its wrapping.
  const list = [rewards ?? []].flat() as readonly Gain[];
  if (list.length === 0) return;
  const args = [list, target, callbacks, labels] as const;
  ViewMgr.createUIByName(UIName.UI_Name_Reward, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_5th_UI, args);
}
