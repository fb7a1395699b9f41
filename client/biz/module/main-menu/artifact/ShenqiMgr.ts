/*
 * Offers the artifacts' tables, rules and request senders as static members, and registers its
 * instance as ServiceHub.shenqi. The shared state is weaponData: keep stores the latest reply
 * about the chain there and then announces it with WEAPON_DATA_UPDATE. The chain is asked for at
 * GAME_START_LATER, and isPassWeaponTask answers from what was stored. Both onDisable and a reset
 * clear it, so one player's progress is not taken for the next one's.
 */
import {
  NiuBeeActiveRequest,
  NiuBeeFettersRequest,
  NiuBeeForgingRequest,
  NiuBeeRequest,
  NiuBeeResetRequest,
  NiuBeeResponse,
  NiuBeeStarUpRequest,
  NiuBeeStrongRequest,
  NiuBeeTalentRequest,
  NiuBeeTaskBonusRequest,
  NiuBeeTaskBonusResponse,
  NiuBeeTreasureDrawRequest,
  NiuBeeTreasureScoreDrawRequest,
} from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { onReset } from '../../../../engine/base/reset';
import { BaseMgr } from '../../../../net/BaseMgr';
import { bareOperation, operation } from '../../../../net/operation';
import * as rules from './shenqiRules';
import * as tables from './shenqiTables';

const picture = (name: string) => `view_assets/artifact/img/${name}.png`;

/** By quality, which begins at 2. */
const BADGES = ['', '', ...['lan', 'zi', 'hong'].map((colour) => picture(`img_${colour}pinzhi`))];
/**
 * Indexed by quality like the badges: two empty strings fill 0 and 1, so quality 2 gives
 * img_kejiesuo1 and quality 4 gives img_kejiesuo3.
 */
const UNLOCK_MARKS = ['', '', ...[1, 2, 3].map((number) => picture(`img_kejiesuo${number}`))];
/**
 * From quality 2 on an entry is a pair, the plain frame first and the selected one second. Callers
 * must also handle the empty string, which getFetterQualityIconRes gives for a quality outside 2
 * to 4.
 */
const BOND_FRAMES: readonly ('' | readonly [frame: string, selected: string])[] = [
  '',
  '',
  ...['lan', 'zi', 'huang'].map(
    (colour) => [picture(`${colour}_jibankuang`), picture(`${colour}_xuanzhongkuang`)] as const,
  ),
];

/** The tables, rules and requests of artifacts, and how far the player is with their chain. */
export class ShenqiMgr extends BaseMgr {
  static readonly ONE_KEY_TYPE = { UP: 0, FORGING: 1, TALENT: 2 } as const;
  static readonly RED_POINT_TYPE = rules.RED_POINT_TYPE;

  /** The last reply that told of the chain. Views keep the artifacts themselves. */
  static weaponData: NiuBeeResponse | NiuBeeTaskBonusResponse | null = null;

  /**
   * These and the rules below are references to the functions of the two modules, so a change
   * there reaches whoever calls them through this class.
   */
  static readonly getTable = tables.getTable;
  static readonly getCfg = tables.getCfg;
  static readonly getWeaponCultureCfg = tables.getWeaponCultureCfg;
  static readonly getWeaponUpCfg = tables.getWeaponUpCfg;
  static readonly getWeaponForgingCfg = tables.getWeaponForgingCfg;
  static readonly getWeaponTalentCfg = tables.getWeaponTalentCfg;
  static readonly getWeaponFetterCfg = tables.getWeaponFetterCfg;

  static readonly getForgingMaxLv = rules.getForgingMaxLv;
  static readonly getWeaponScore = rules.getWeaponScore;
  static readonly getWeaponRed = rules.getWeaponRed;
  static readonly getTaskRewardProgress = rules.getTaskRewardProgress;
  static readonly getIdByCode = rules.getIdByCode;
  static readonly getCodeById = rules.getCodeById;

  static readonly getQualityIconRes = (quality: number) => BADGES[quality] ?? '';
  static readonly ResUnlockQualityIcon = (quality: number) => UNLOCK_MARKS[quality] ?? '';
  static readonly getFetterQualityIconRes = (quality: number) => BOND_FRAMES[quality] ?? '';

  /**
   * Calling operation here just prepares a sender; a request goes out when the member itself is
   * called with its data.
   */
  static readonly sendNiuBeeTaskBonus = operation(NiuBeeTaskBonusRequest);
  static readonly sendNiuBeeActive = operation(NiuBeeActiveRequest);
  static readonly sendNiuBeeStrong = operation(NiuBeeStrongRequest);
  static readonly sendNiuBeeStarUp = operation(NiuBeeStarUpRequest);
  static readonly sendNiuBeeForging = operation(NiuBeeForgingRequest);
  static readonly sendNiuBeeTalent = operation(NiuBeeTalentRequest);
  static readonly sendNiuBeeReset = operation(NiuBeeResetRequest);
  static readonly sendNiuBeeFetters = operation(NiuBeeFettersRequest);
  static readonly sendNiuBeeTreasureDraw = operation(NiuBeeTreasureDrawRequest);
  static readonly sendNiuBeeTreasureScoreDraw = bareOperation(NiuBeeTreasureScoreDrawRequest);

  protected override initGameAPI(): void {
    ServiceHub.shenqi = this;
  }

  /** Of the three slots of a formation, from 0. */
  getFormationOpenByIndex(index: number): boolean {
    // The rows count from 1, so slot 0 reads row 1. A missing row means closed, and a level equal
    // to the row's is enough.
    const slot = ShenqiMgr.getCfg(index + 1, 'WEAPON_ENTER');
    return slot !== undefined && ServiceHub.player.info.level >= slot.lv;
  }

  /**
   * Also false while no reply has come, so false can mean that the progress is not known yet.
   */
  isPassWeaponTask(): boolean {
    return ShenqiMgr.weaponData !== null && rules.isChainPassed(ShenqiMgr.weaponData);
  }

  // The class owns the listeners, so a second service of this kind hears nothing twice.
  protected override onInit(): void {
    // askAtStart is a constant declared below the class, so this may run only after the module has
    // loaded completely.
    SystemEvents.on(GameEvent.GAME_START_LATER, ShenqiMgr, askAtStart);
  }
  override onEnable(): void {
    // Both replies tell of the chain, so claiming a task's bonus brings the state up to date
    // without another NiuBeeRequest.
    BaseMgr.listenTvrResponse(NiuBeeResponse, { thisObj: ShenqiMgr, func: keep });
    BaseMgr.listenTvrResponse(NiuBeeTaskBonusResponse, { thisObj: ShenqiMgr, func: keep });
  }
  override onDisable(): void {
    BaseMgr.removeTvrListener(ShenqiMgr);
    ShenqiMgr.weaponData = null;
  }

  /**
   * Runs once, when the class is defined, so the reset is registered a single time however many
   * instances are made.
   */
  static {
    onReset(() => {
      ShenqiMgr.weaponData = null;
    });
  }
}

const askAtStart = () => ServiceHub.net.sendMsg(NiuBeeRequest, null, null, false);

function keep(reply: NiuBeeResponse | NiuBeeTaskBonusResponse): void {
  // Stored before the event, so that listeners calling isPassWeaponTask already get the new
  // answer.
  ShenqiMgr.weaponData = reply;
  SystemEvents.event(GameEvent.WEAPON_DATA_UPDATE, reply);
}
