/*
 * Fills the presentation of a won artifact from its record: the config is looked up by dataId,
 * then the texts and the altar are set, and the success animation is played last.
 */
import type { ShenqiRecord } from '../../../../../../protocol/messages';
import { playSuccess } from '../../../../../ui/parts/progress/playSuccess';
import { gameview } from '../../../../../ui/view/gameview';
import { showOnAltar } from '../altar';
import { ShenqiMgr } from '../ShenqiMgr';
import { UI_shenqijihuo } from './ShenQiEffectLayer.page';

/** Presents an artifact that was just won. */
@gameview('ShenQiEffectLayer', { keepAfterClose: true, rootThrough: true })
export class ShenQiEffectLayer extends UI_shenqijihuo {
  initView([info]: readonly [record: ShenqiRecord]): void {
    const cfg = ShenqiMgr.getCfg(info.dataId);
    // Without a config nothing is filled or played.
    if (!cfg) return;
    this.lab_name.text = cfg.name;
    this.lab_describe.text = cfg.describe;
    showOnAltar(this, { cfg, info });
    playSuccess(this);
  }
}
