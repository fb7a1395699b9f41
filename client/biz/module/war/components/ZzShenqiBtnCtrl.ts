/*
 * Shows the progress towards the next artifact and opens the artifact page on a tap. The reply to
 * NiuBeeRequest and the later task bonus messages both end in show, which redraws the button from
 * act and tasks alone. When no artifact is left, show destroys the owner, and the button doesn't
 * come back by itself.
 */
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { NiuBeeRequest, type NiuBeeResponse, NiuBeeTaskBonusResponse } from '../../../../../protocol/messages';
import type { HyperSkeleton } from '../../../../core/ani/HyperSkeleton';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { Res } from '../../../../core/res/Res';
import type { ProgressBar } from '../../../../engine/controls/progressBar';
import { Script } from '../../../../engine/nodes/script';
import type { Label } from '../../../../engine/text/label';
import { timers } from '../../../../engine/time/timers';
import { BaseMgr } from '../../../../net/BaseMgr';
import { live } from '../../../../net/live';
import { LinkGo } from '../../../../ui/helper/LinkGo';
import { UIName } from '../../../../ui/tables/UIName';

/** The row after the last artifact. */
const NONE = -1;

/** The campaign's way to the artifact that the player is about to win, with how many of its tasks are done. */
export class ZzShenqiBtnCtrl extends Script {
  shenqi: HyperSkeleton | null = null;
  plbl: Label | null = null;
  pbar: ProgressBar | null = null;

  override onAwake(): void {
    // Hidden until show has given it an animation to play.
    if (this.shenqi) this.shenqi.visible = false;
  }
  override onEnable(): void {
    BaseMgr.listenTvrResponse(NiuBeeTaskBonusResponse, { func: this.show, thisObj: this });
  }
  override onDisable(): void {
    BaseMgr.removeTvrListener(this);
    SystemEvents.offAllCaller(this);
    timers.clearAll(this);
  }
  override onStart(): void {
    // Wrapped before the request goes out, since show sets the source and plays it.
    if (this.shenqi) CfgUtil.wrapAni(this.shenqi, { thisObj: this, varName: 'shenqi' });
    live(this, NiuBeeRequest, this.show, undefined, { wait: false });
  }
  override onClick(): void {
    LinkGo({ linktype: UIName.UI_Name_ShenQi, linkmodular: FuncModule.TYPE_神器, linkref: [-1] });
  }

  private show({ act, tasks }: Pick<NiuBeeResponse, 'act' | 'tasks'>): void {
    // act is the last artifact reached, so the row wanted is the one after it: act 1 reads row 2.
    const row = CfgTables.getTable(Res.CONFIG.WEAPON).getCfg(act + 1);
    if (!row || row.order === NONE) {
      // Both a missing row and the closing row end the button; the return keeps the code below
      // from touching destroyed nodes.
      this.owner.destroy();
      return;
    }
    // Counts tasks whose reward flag is set: one of four gives "1/4" and a bar at 0.25.
    const claimed = tasks.filter(({ reward }) => reward).length;
    if (this.plbl) this.plbl.text = `${claimed}/${tasks.length}`;
    if (this.pbar) this.pbar.value = claimed / tasks.length;
    if (!this.shenqi) return;
    this.shenqi.source = row.animation;
    this.shenqi.play('ani_stand', true);
    this.shenqi.visible = true;
  }
}
