/*
 * Gathers what the rest of the client needs around battles into one object and publishes it as
 * ServiceHub.fight. The records of battles live in fightRecords and the play rate in GameData, so
 * the object itself holds no state of its own. Pauses and moves are divided by that rate through
 * realPlayTime. The static members of the manager send the requests for line-ups and for one kind
 * of fight.
 */
import type { Draft } from '../../../../../protocol/codec';
import { FormatType } from '../../../../../protocol/kinds';
import {
  FormatSaveRequest,
  type FormatSaveResponse,
  FortDefeatChanllengeBattleClearRequest,
  FortDefeatChanllengeExecuteRequest,
  HeroUnloadFormatsRequest,
} from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { GameData } from '../../../../core/state/GameData';
import type { Callback } from '../../../../engine/base/handler';
import type { Point } from '../../../../engine/nodes/node';
import { cubicInOut } from '../../../../engine/time/ease';
import { timers } from '../../../../engine/time/timers';
import { tweens } from '../../../../engine/time/tweens';
import { BaseMgr } from '../../../../net/BaseMgr';
import { clearOperation, executeOperation, operation, type Replied } from '../../../../net/operation';
import {
  clearFights,
  currFights,
  currPlayingFight,
  type FightInfo,
  getFightInfo,
  isFighting,
  rmFightInfo,
  setFightInfo,
} from './fightRecords';
import { genFightFullData } from './genFightFullData';
import { roleLayout } from './roleLayout';

/** Every pause and move of a battle goes through this. */
export const realPlayTime = (ms: number) => ms / GameData.FIGHT_SPEED;

const fight = {
  /** 1 or 2. */
  get playRate(): number {
    return GameData.FIGHT_SPEED;
  },
  // Counts for durations worked out from now on; one already handed to a timer or tween keeps its
  // length.
  set playRate(rate: number) {
    GameData.FIGHT_SPEED = rate;
  },
  realPlayTime,
  // Asked anew at each read, while currFights is one array handed out when this object is built.
  get currPlayingFight(): FightInfo | null {
    return currPlayingFight();
  },
  currFights: currFights as readonly FightInfo[],
  /** A hero on the stage; artifacts are not drawn. */
  isFighterDisplayObj: (object: unknown) => object instanceof Object && 'initX' in object,
  getFightInfo,
  genFightFullData,
  setFightInfo,
  rmFightInfo,
  isFighting,
  ctrl: {
    // At rate 2 a move of 300 ms takes 150. With a point missing or 0 ms no tween starts, and done
    // is not called from here.
    moveRoleTo(object: Point | null | undefined, to: Point | null | undefined, ms: number, done?: Callback): void {
      if (object && to && ms) tweens.to(object, { x: to.x, y: to.y }, realPlayTime(ms), { ease: cubicInOut, done });
    },
  },
  buzhen: { TYPES: FormatType },
  roleLayout,
  /** All shakes of one frame are one. */
  shakeScene(view: { readonly visible: boolean } | null | undefined): void {
    if (view?.visible) timers.frameOnce(1, view, raiseShake);
  },
};
export type FightService = typeof fight;

/**
 * One shared function rather than a closure per call, so that repeated shakes of a view hand the
 * timer the same caller and method.
 */
const raiseShake = () => SystemEvents.event(GameEvent.FIGHT_SHAKE_SCENE);

/** Knows the battles that run on the server, the speed at which they are shown, and the slots of the field. */
export class FightMgr extends BaseMgr {
  /**
   * FightCtrl reaches the records through ServiceHub.fight, so this has to run before a fight is
   * set up.
   */
  protected override initGameAPI(): void {
    ServiceHub.fight = fight;
  }
  /**
   * Drops the records only; the published object stays in place.
   */
  override onDisable(): void {
    clearFights();
  }

  static saveFormat<Caller extends object>(
    fields: Draft<FormatSaveRequest>,
    caller: Caller,
    func: Replied<Caller, FormatSaveResponse>,
  ): void {
    operation(FormatSaveRequest)(fields, caller, func);
  }
  /**
   * Built once with the class and then called like a function, whereas saveFormat builds its
   * operation at each call.
   */
  static readonly getHeroUnloadFormats = operation(HeroUnloadFormatsRequest);
  static readonly getFortDefeatFightExecute = executeOperation(FortDefeatChanllengeExecuteRequest);
  static readonly clearFortDefeatFight = clearOperation(FortDefeatChanllengeBattleClearRequest);
}
