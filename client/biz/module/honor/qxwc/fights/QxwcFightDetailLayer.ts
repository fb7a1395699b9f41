/*
 * Lets the player pick a hero, sends the challenge and shows how it went. A choice in the hero row
 * goes through showHero, which updates the own side and stores the hero on the map, so the next
 * pop-up starts with the same one. The reply leads either straight to a result or to the fight
 * view; in both cases the map is refreshed and the pop-up closes.
 */
import type { RaidPostRow } from '../../../../../../content/tables/contest/raid';
import { FightResult, FightType, FULL_LIFE } from '../../../../../../protocol/enums/fight';
import {
  WuchaoChanllengeRequest,
  type WuchaoChanllengeResponse,
  type WuchaoEvent,
  type WuchaoUIResponse,
} from '../../../../../../protocol/messages';
import { DataEvents } from '../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { operation } from '../../../../../net/operation';
import { UIName } from '../../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../../ui/toast/TipLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { battleRowOf, skipLock } from '../../../fight/ctrl/battleRules';
import { showResult } from '../../../fight/modes/modeRules';
import { type Fighter, FighterRow, showFighter, teamIn } from '../FighterRow';
import type { QxwcMainLayer } from '../QxwcMainLayer';
import { UI_qxwc_gongpo } from './QxwcFightDetailLayer.page';

const RAID = FightType.TYPE_奇袭乌巢;

/**
 * The guard's event, the table row of its post, the raid's current state, and the map that opened
 * the pop-up.
 */
type Post = readonly [guard: WuchaoEvent, row: Readonly<RaidPostRow>, record: WuchaoUIResponse, map: QxwcMainLayer];

/** One hero against one guard. The map remembers who was sent, and whether fights are skipped. */
@gameview('QxwcFightDetailLayer')
export class QxwcFightDetailLayer extends UI_qxwc_gongpo {
  private readonly record: WuchaoUIResponse;
  private readonly map: QxwcMainLayer;
  private readonly heroes = new FighterRow(this.list_hero, (hero) => this.showHero(hero));

  constructor([{ code, hp }, { main, level, grade }, record, map]: Post) {
    super();
    this.record = record;
    this.map = map;
    // Life is passed as a share of FULL_LIFE. A row with level 0 takes the first entry of grade as
    // the level instead.
    showFighter(this.box_guard, { code, life: hp / FULL_LIFE, dataId: main, level: level || grade[0]! });
    // Comes after record and map are set, because showHero reads both.
    this.heroes.show(teamIn(record), map.selectHero?.code);
    // Set before the listener is added, so restoring the old choice does not run changeSkip.
    this.chk_skip.selected = map.autoSkip;
    this.chk_skip.on('change', this, this.changeSkip);
    this.offerSkip();
    DataEvents.on(GameEvent.Event_LV, this, this.offerSkip);
    btnAddClick(this.btn_fight, this, this.fight, [code]);
  }

  /**
   * Looks the hero up again by code, as the map keeps the record's own entry, which also holds the
   * battle power.
   */
  private showHero(hero: Fighter): void {
    this.map.selectHero = this.record.heros.find(({ code }) => code === hero.code);
    showFighter(this.box_own, hero);
    this.lab_power.text = `${this.map.selectHero?.battlepower}`;
  }

  /**
   * Run at the start and on each Event_LV, so the box can appear while the pop-up is open. Without
   * a battle row it stays hidden.
   */
  private offerSkip(): void {
    this.box_skip.visible = battleRowOf(RAID)?.skipSwitch === 1;
  }
  /**
   * While a lock applies, the tick is taken back with a tip and the map's autoSkip keeps its old
   * value.
   */
  private changeSkip(): void {
    const lock = skipLock(RAID, this.record.stage);
    if (lock) {
      ServiceHub.ui.floatTips(lock.full);
      this.chk_skip.selected = false;
    } else this.map.autoSkip = this.chk_skip.selected;
  }

  private fight(code: string): void {
    operation(WuchaoChanllengeRequest)({ code, hero: this.heroes.chosen?.code }, this, this.WuchaoChanllengeResponse);
  }
  /**
   * The check box is read when the reply arrives, not when the fight is requested.
   */
  private WuchaoChanllengeResponse(resp: WuchaoChanllengeResponse): void {
    const playback = resp.battleResp!.playback!;
    if (this.chk_skip.selected) {
      // Any result other than a win opens the fail view, which gets the fight type added under
      // info.
      if (resp.battleResult === FightResult.WIN) showTipLayer(UIText.TEXT_QXWC_FIGHT_WIN);
      else showResult(UIName.UI_Name_Fail, { ...resp, info: { battletype: RAID } });
      // On this path no fight view is opened, so the end of the fight is announced from here.
      SystemEvents.event(GameEvent.FIGHT_END, { battleInfo: playback });
    } else ServiceHub.ui.showView(UIName.UI_Name_GangBossFight, playback, false, { ...this.record, type: RAID, resp });
    this.map.sendCmd();
    this.close();
  }
}
