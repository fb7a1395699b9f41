/*
 * Edits teams as a draft against a copy of what the server holds. load keeps the reply and
 * showTeam puts one team on the board; from then on the board's slots are the draft, and
 * hasChanged compares them with the stored record. The tabs and the close button both go through
 * leaveTeam, which asks first if the two differ. save sends the whole set of teams and takes it
 * over as the stored copy in its callback. Until the first reply there is no stored team, and
 * saving, changing teams and choosing an artifact do nothing.
 */
import { FightType } from '../../../../../protocol/enums/fight';
import {
  PlainsArenaFormatUIRequest,
  type PlainsArenaFormatUIResponse,
  type ShenqiRecord,
} from '../../../../../protocol/messages';
import { lineOf } from '../../../../core/general/heroes/heroes';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { live } from '../../../../net/live';
import { showPromptBoard } from '../../../../ui/prompt/showPromptBoard';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { FormationBoard } from '../../fight/formation/board/FormationBoard';
import { showArtifact } from '../../fight/formation/board/showBoard';
import {
  type Format,
  firstArtifactOf,
  formatsDiffer,
  isFilled,
  recordOf,
  type SlotHero,
  slotsOf,
} from '../../fight/formation/formatRecord';
import { ZyltMgr } from '../ZyltMgr';
import { UI_zyltbuzhen } from './ZyltBuZhenLayer.page';

const CAMPS = 6;

/** Edits the three teams of the Central Plains, one at a time. No line of heroes stands in two of them. */
@gameview('ZyltBuZhenLayer', { manualClose: true, modalClose: false })
export class ZyltBuZhenLayer extends UI_zyltbuzhen {
  /**
   * Its slots are the draft of the shown team, read by hasChanged and save.
   */
  readonly board: FormationBoard;
  /** As the server holds them, and so what changes are measured against. None before its reply. */
  private teams: readonly Format[] = [];
  /**
   * Kept from the reply, since the artifact is drawn again with each change of team and each
   * artifact save.
   */
  private niubees: ShenqiRecord[] = [];
  /**
   * Index into teams and tabs alike. After the start only showTeam changes it, which keeps the tab
   * in step.
   */
  private shown = 0;
  /** The heroes of the two teams that are not shown. */
  private others: readonly (SlotHero & { team: number })[] = [];

  constructor() {
    super();
    this.board = new FormationBoard(this, {
      allCamps: CAMPS,
      chooseArtifact: () => this.chooseArtifact(),
      refusal: (hero) => this.refusalOf(hero),
      // The lock goes by code and so marks the very hero who is placed elsewhere, while refusalOf
      // goes by line and also turns away his kin.
      drawCell: (cell, hero) => {
        cell.find('img_lock')!.visible = this.others.some(({ code }) => code === hero.code);
      },
    });
    this.board.wire(this.btn_auto, () => this.board.autoPlace());
    this.board.wire(this.btn_save, () => this.save({ closing: true }));
    btnAddClick(this.btn_close, this, () => this.leaveTeam(() => this.close()));
    this.tab_team.selectedIndex = this.shown;
    this.tab_team.on('change', this, this.chooseTeam);
    live(this, PlainsArenaFormatUIRequest, this.load);
  }

  /** The artifact formation has saved the shown team, with its heroes as they were stored. */
  onSaveFormat({ format: saved }: { format: Format }): void {
    // Only the stored copy changes. The slots on the board are left alone, so unsaved heroes still
    // count as a change. The index must exist, or with throws; chooseArtifact sees to that by
    // opening the other view only once teams are loaded.
    this.teams = this.teams.with(this.shown, saved);
    showArtifact(this, firstArtifactOf(saved), this.niubees);
  }

  private get stored(): Format | undefined {
    return this.teams[this.shown];
  }

  /**
   * False before the first reply, which lets load take that reply in.
   */
  private get hasChanged(): boolean {
    const { board, stored } = this;
    return stored !== undefined && formatsDiffer(recordOf(board.slots, stored), stored);
  }

  private load({ heros, format: teams, niubees }: PlainsArenaFormatUIResponse): void {
    // What the player is placing stays.
    if (this.board.isBusy || this.hasChanged) return;
    this.teams = teams;
    this.niubees = niubees;
    this.board.load(heros, {});
    // Comes last, because showTeam reads the teams, the artifacts and the board's heroes set
    // above.
    this.showTeam(this.shown);
  }

  private showTeam(index: number): void {
    const { board, teams } = this;
    // Set before the tab, so that a change event raised by the next line finds both equal and
    // chooseTeam returns at once.
    this.shown = index;
    this.tab_team.selectedIndex = index;
    // Needed before the board is filled, as its lock and refusal callbacks read it. With team 1
    // shown it holds the heroes of teams 0 and 2, each with his team's index.
    this.others = teams.flatMap((record, team) =>
      team === index
        ? []
        : slotsOf(record, board.heroes)
            .filter(isFilled)
            .map((hero) => ({ ...hero, team })),
    );
    showArtifact(this, firstArtifactOf(teams[index]!), this.niubees);
    board.fill(teams[index]!);
  }

  /**
   * Undefined means the hero may be placed. Otherwise the text names the team counted from 1, so a
   * twin in team 0 is reported as standing in team 1.
   */
  private refusalOf(hero: SlotHero): string | undefined {
    const twin = this.others.find(({ dataId }) => lineOf(dataId) === lineOf(hero.dataId));
    return twin && format(UIText.TEXT_BUZHEN_INFO7, twin.team + 1);
  }

  /**
   * The tab has already moved when this runs, so it is put back until the move is settled. Going
   * from 0 to 2 with changes, it returns to 0 while the player is asked, and reaches 2 only
   * through showTeam.
   */
  private chooseTeam(): void {
    const index = this.tab_team.selectedIndex;
    if (index === this.shown) return;
    this.tab_team.selectedIndex = this.shown;
    if (this.stored) this.leaveTeam(() => this.showTeam(index));
  }

  /** With unsaved changes the player is asked: who saves them stays, who drops them leaves. */
  private leaveTeam(leave: () => void): void {
    // Dropping changes needs no reset, because showTeam fills the board again from the stored
    // teams.
    if (this.hasChanged)
      showPromptBoard(UIText.TEXT_BUZHEN_TIP1, 2, this, [() => this.save({ closing: false }), leave]);
    else leave();
  }

  private save({ closing }: { closing: boolean }): void {
    if (!this.stored) return;
    // Built once and used again in the callback, so what is then stored is what was sent, even if
    // the player has gone on placing heroes.
    const teams = this.teams.with(this.shown, recordOf(this.board.slots, this.stored));
    ZyltMgr.sendPlainsArenaFormat({ format: teams }, this, () => {
      ServiceHub.ui.floatTips(UIText.TEXT_BUZHEN_MSG1);
      this.teams = teams;
      if (closing) this.close();
    });
  }

  /**
   * Hands over the stored teams and not the draft, so an artifact save does not carry unsaved
   * placements. The array is copied, though its records are shared.
   */
  private chooseArtifact(): void {
    if (!this.stored) return;
    ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Formation, {
      type: FightType.TYPE_修罗试炼,
      view: UIName.UI_Name_ZYLT_Buzhen,
      isSendMsg: false,
      format: [...this.teams],
      niubees: this.niubees,
      selectIndex: this.shown,
    });
  }
}
