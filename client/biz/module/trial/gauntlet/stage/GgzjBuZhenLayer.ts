/*
 * Lets the player place living heroes and an artifact, then sends the formation with the
 * challenge. FormationBoard keeps the slots, while the artifact and the last stored formation live
 * in run.format. The artifact view is opened with the current placement and answers through
 * onSaveFormat, which writes to the run and refills the board. Both challenge buttons end in the
 * same method and differ only in the request.
 */
import {
  FormatRecord,
  FortDefeatChanllengeQuickRequest,
  FortDefeatChanllengeRequest,
} from '../../../../../../protocol/messages';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import type { Node } from '../../../../../engine/nodes/node';
import { showLife } from '../../../../../ui/parts/heroes/lifeBar';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { FormationBoard } from '../../../fight/formation/board/FormationBoard';
import { showArtifact } from '../../../fight/formation/board/showBoard';
import { type Format, isFilled, recordOf, type SlotHero } from '../../../fight/formation/formatRecord';
import { ShenqiMgr } from '../../../main-menu/artifact/ShenqiMgr';
import { lifeOf, type Run, type StageRow } from '../run';
import { UI_ggzj_buzhen } from './GgzjBuZhenLayer.page';

const MIDDLE = 320;

/** Places the living for a stage of the gauntlet. The formation is not saved: it travels with the challenge. */
@gameview('GgzjBuZhenLayer', { rootThrough: true, modalClose: false })
export class GgzjBuZhenLayer extends UI_ggzj_buzhen {
  private readonly run: Run;
  private readonly stageRow: StageRow;
  private readonly board: FormationBoard;

  /**
   * Slots and cells share one drawing function, as both show the life left in this run. The board
   * must exist before the formation is loaded into it. Only heroes with life above 0 are offered.
   * A run without a formation starts from an empty one, with an empty artifact code.
   */
  constructor([run, stage]: readonly [Run, StageRow]) {
    super();
    this.run = run;
    this.stageRow = stage;
    const drawLife = (node: Node, hero: SlotHero) => showLife(node, lifeOf(run, hero));
    this.board = new FormationBoard(this, {
      chooseArtifact: () => this.chooseArtifact(),
      drawCell: drawLife,
      drawSlot: drawLife,
    });
    btnAddClick(this.btn_fight, this, () => this.challenge(FortDefeatChanllengeRequest));
    btnAddClick(this.btn_fast, this, () => this.challenge(FortDefeatChanllengeQuickRequest));
    // The quick challenge needs both the run's own flag and the game setting, which has to be
    // exactly true.
    this.btn_fast.visible = run.quick && GameConfig.needSanxiao === true;
    if (!this.btn_fast.visible) this.btn_fight.x = MIDDLE;
    const living = run.heros.filter((hero) => lifeOf(run, hero) > 0);
    this.board.load(living, run.format ?? {});
    this.SetShenqi(run.format?.NB1 ?? '');
    this.showAnger();
  }

  /**
   * Only draws the artifact; the code itself is stored in run.format by onSaveFormat.
   */
  SetShenqi(code: string): void {
    showArtifact(this, code, this.run.niubees);
  }
  /** The artifact formation's answer. */
  onSaveFormat({ format }: { format: Format | null }): void {
    // Writes into the run shared with the map, so opening this screen again on the same run starts
    // from this formation. Object.assign skips null, so a null format gives a fresh FormatRecord.
    this.run.format = Object.assign(new FormatRecord(), format);
    this.SetShenqi(this.run.format.NB1);
    this.board.fill(this.run.format);
  }

  /**
   * Built anew at each reading, so it has the heroes as they stand on the board now. The stored
   * formation is passed along because the slots are not the whole record: NB1 is kept there.
   */
  private get record(): Format {
    return recordOf(this.board.slots, this.run.format ?? {});
  }
  /**
   * Leaves the bar hidden for weaponid 0 or an artifact without a config row. With angry 30 and
   * skillCd 120 the bar stands at 0.25 and reads "30/120".
   */
  private showAnger(): void {
    const { weaponid, angry } = this.run;
    const row = weaponid > 0 && ShenqiMgr.getCfg(weaponid, 'WEAPON');
    if (!row) return;
    Object.assign(this.pro_angry, { visible: true, value: angry / row.skillCd });
    this.lab_angry.text = `${angry}/${row.skillCd}`;
  }
  /**
   * Passes the placement as it is on the board, not the one last stored, so moves made since then
   * are not lost on the way through the artifact view.
   */
  private chooseArtifact(): void {
    ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Formation, {
      view: UIName.UI_Name_GgzjBuZhen,
      isSendMsg: false,
      format: this.record,
      niubees: this.run.niubees,
    });
  }
  /** The map hears the reply. */
  private challenge(req: typeof FortDefeatChanllengeRequest | typeof FortDefeatChanllengeQuickRequest): void {
    // At least one slot must be filled; otherwise a tip appears, nothing is sent and the screen
    // stays open.
    if (!this.board.slots.some(isFilled)) {
      ServiceHub.ui.floatTips(UIText.TEXT_GGZJ_INFO_LAB_6);
      return;
    }
    // The stage's row id goes out as fortId. The screen can close without waiting, since the map
    // listens for both kinds of reply.
    ServiceHub.net.sendMsg({ req, fortId: this.stageRow.id, format: this.record });
    this.close();
  }
}
