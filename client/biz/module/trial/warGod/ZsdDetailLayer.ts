/*
 * Shows one seat and sends the challenge for it. The constructor fills the dialog from the
 * server's seat, the table row and the player's rank, and decides once whether the button works.
 * The chosen evolve count is the only state that changes afterwards, and a challenge sends it
 * along. A won reply or a refusal is then handled by its own method.
 */
import type { SeatRow } from '../../../../../content/tables/trial/warGod';
import { Result } from '../../../../../protocol/enums/result';
import {
  GodWarChanllengeExecuteRequest,
  type GodWarChanllengeExecuteResponse,
  type GodWarSeat,
} from '../../../../../protocol/messages';
import { getSkillUpStarList, type HeroSkillSlot } from '../../../../core/general/heroes/skillSlots';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { getPropertyNumShow, getPropertyShow } from '../../../../core/general/widgets/attributes';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { getHeadByPlayerInfo } from '../../../../core/general/widgets/heads';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import { operation } from '../../../../net/operation';
import { showErrorByResult } from '../../../../ui/helper/failures';
import { fitFigure } from '../../../../ui/parts/heroes/fitFigure';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ItemGridCtrl } from '../../../common/component/ItemGridCtrl';
import { HeroMgr } from '../../main-menu/role/HeroMgr';
import { showFigure } from '../../main-menu/role/showFigure';
import { throneSkin, titleOf } from './seats';
import { UI_zhanshendiantiaozhan } from './ZsdDetailLayer.page';

/** From the boss's feet up to the title. */
const HEADROOM = 260;

/**
 * Each number needs a chk_evolve control of that name in the page; the first is chosen at the
 * start.
 */
const EVOLUTIONS = [1, 5, 10] as const;
const BONUSES = [0, 1] as const;
/**
 * Skills are split by position: the first two go to the upper list, the rest to the lower.
 */
const ACTIVE_SKILLS = 2;
const zorder = UI_ZORDER.ZORDER_4th_UI;

/** One seat: its guardian, its holder, its title, and the challenge for it. */
@gameview('ZsdDetailLayer')
export class ZsdDetailLayer extends UI_zhanshendiantiaozhan {
  /**
   * Read when the button is pressed, so the latest choice is the one sent.
   */
  private evolve: number = EVOLUTIONS[0];

  constructor([seat, row, rank]: readonly [seat: GodWarSeat, row: SeatRow, rank: number]) {
    super();
    this.img_throne.skin = throneSkin(row.level);
    showFigure(this.sk_boss, row.main);
    // Fitted after showFigure, so that the figure is there to be measured.
    fitFigure(this.sk_boss, HEADROOM);
    this.lab_evolve.text = `${seat.evolve}`;
    this.showHolder(seat, row);
    this.showSkills(seat, row);
    this.showTitle(row);
    for (const count of EVOLUTIONS) this[`chk_evolve${count}`].on('change', this, () => this.choose(count));
    // Marks the default box, as none is selected by the page.
    this.choose(this.evolve);

    // A rank of 0 or less stands for no place and gets a text instead of a number.
    const place = rank > 0 ? UIText.TEXT_ZSD_FIGHT_TIP2 + rank : UIText.TEXT_SJSL_LAB_6;
    this.lab_tip.text = format(UIText.TEXT_ZSD_FIGHT_TIP, row.condition, place);
    // The row's condition is the lowest place that may challenge: with 10, rank 10 may, while 11
    // and 0 may not. A greyed button gets no click handler at all.
    if (rank > 0 && rank <= row.condition) btnAddClick(this.btn_fight, this, this.challenge, [seat]);
    else this.btn_fight.gray = true;
    btnAddClick(this.btn_record, this, () =>
      ServiceHub.ui.showView({ name: UIName.UI_Name_ZsdRecord, args: [seat], zorder }),
    );
  }

  /**
   * Shows the player who holds the seat, or the guardian when nobody does: its icon, its name and
   * the level of the seat.
   */
  private showHolder({ occupant }: GodWarSeat, { main, level }: SeatRow): void {
    const boss = HeroMgr.getHeroCollectCfgByHeroId(main);
    getHeadByPlayerInfo(this.img_head, this.img_headFrame, occupant ?? { head: 0, headFrame: 1 });
    // Has to come after getHeadByPlayerInfo, which was given a placeholder head for an empty seat;
    // the guardian's icon then replaces it.
    if (!occupant) this.img_head.skin = boss?.icon ?? '';
    this.lab_name.text = occupant?.nickname ?? boss?.name ?? '';
    this.lab_headLevel.text = `${occupant?.level ?? level}`;
  }
  /**
   * Without an advanced form of the guardian in the table, both lists stay empty.
   */
  private showSkills({ evolve }: GodWarSeat, { main }: SeatRow): void {
    const form = HeroMgr.getCfg(main, 'HERO_ADVANCED', 'heroid');
    if (!form) return;
    // One renderer serves both lists. The seat's evolve goes both to the cell, as its condition,
    // and to the skill window that a click opens.
    const show = ({ img_bg, index, dataSource: slot }: CellOf<ZsdDetailLayer['list_active'], HeroSkillSlot>) => {
      const args = [slot.id, form.heroid, form.starlv, evolve] as const;
      const open = () => ServiceHub.ui.showView({ name: UIName.UI_Name_SkillInfo, args: [args], zorder });
      img_bg.script(ItemGridCtrl)!.setData({ ...slot, condition: evolve }, index, open);
    };
    const skills = getSkillUpStarList(form);
    this.list_active.onRender(this, show).array = skills.slice(0, ACTIVE_SKILLS);
    this.list_passive.onRender(this, show).array = skills.slice(ACTIVE_SKILLS);
  }
  /**
   * Shows the title's picture and up to two bonuses.
   */
  private showTitle(row: SeatRow): void {
    const { icon, attributeValue } = titleOf(row);
    this.img_title.skin = icon;
    for (const index of BONUSES) {
      const [label, value] = [this[`lab_add${index}`], attributeValue[index]];
      // A title with a single bonus hides the second label, and its icon with it.
      label.visible = value !== undefined;
      if (!value) continue;
      getPropertyShow(this[`img_add${index}`], label, value.type);
      // Uses the label's current text as the prefix, so getPropertyShow has to run first.
      getPropertyNumShow(label, value.count, value.type, `${label.text}+`);
    }
  }
  /**
   * Sets every box anew, which makes them act as one choice: pressing the box already chosen
   * selects it again instead of leaving none.
   */
  private choose(evolve: number): void {
    this.evolve = evolve;
    for (const count of EVOLUTIONS) this[`chk_evolve${count}`].selected = count === evolve;
  }

  /**
   * Sends the seat's id with the chosen evolve count. onRefused is handed over as a bare method
   * and uses no `this`; keep it so unless it is bound.
   */
  private challenge({ id }: GodWarSeat): void {
    const fight = operation(GodWarChanllengeExecuteRequest, { onError: this.onRefused });
    fight({ id, evolve: this.evolve }, this, this.onFought);
  }
  /**
   * Opens the fight from the playback in the reply, asks the seats screen to fetch its state again
   * if it is on the stage, and closes this dialog.
   */
  private onFought(resp: GodWarChanllengeExecuteResponse): void {
    ServiceHub.ui.showView(UIName.UI_Name_ZsdFight, resp.battleResp!.playback!, false, { resp });
    layerIsInStage(UIName.UI_Name_Zsd)?.sendCmd();
    this.close();
  }
  /**
   * A refusal for the cooldown carries the time left as its first parameter. It is divided by 1000
   * and rounded down, so 65999 is shown as 65. Other refusals get the general message.
   */
  private onRefused({ result }: GodWarChanllengeExecuteResponse): void {
    if (result?.number === Result.GodWarCoolDown)
      ServiceHub.ui.floatTips(format(UIText.TEXT_ZSD_FIGHT_ERROR_TIP, Math.floor(Number(result.params[0]) / 1000)));
    else showErrorByResult(result!);
  }
}
