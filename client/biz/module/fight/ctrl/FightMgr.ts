import type { Draft } from '../../../../../protocol/codec';
import { FormatType } from '../../../../../protocol/kinds';
import {
  FormatInfoRequest,
  FormatInfoResponse,
  FormatSaveRequest,
  FormatSaveResponse,
  FortDefeatChanllengeBattleClearRequest,
  FortDefeatChanllengeBattleClearResponse,
  FortDefeatChanllengeExecuteRequest,
  FortDefeatChanllengeExecuteResponse,
  HeroUnloadFormatsRequest,
  HeroUnloadFormatsResponse,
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
import type { ResponseOptions } from '../../../../net/NetApi';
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

type OnReply<Reply> = ResponseOptions<Reply>['func'];

export interface ClearOptions {
  once?: boolean;
  /** A refusal is shown, and the callback runs all the same. */
  errorBack?: boolean;
}

/** Every pause and move of a battle goes through this. */
export const realPlayTime = (ms: number) => ms / GameData.FIGHT_SPEED;

const fight = {
  /** 1 or 2. */
  get playRate(): number {
    return GameData.FIGHT_SPEED;
  },
  set playRate(rate: number) {
    GameData.FIGHT_SPEED = rate;
  },
  realPlayTime,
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

const raiseShake = () => SystemEvents.event(GameEvent.FIGHT_SHAKE_SCENE);

/** Knows the battles that run on the server, the speed at which they are shown, and the slots of the field. */
export class FightMgr extends BaseMgr {
  protected override initGameAPI(): void {
    ServiceHub.fight = fight;
  }
  override onDisable(): void {
    clearFights();
  }

  static getFormatInfo(type: number, thisObj: object, func: OnReply<FormatInfoResponse>): void {
    FightMgr.sendTvrMsg({ req: FormatInfoRequest, type }, FormatInfoResponse, { thisObj, func, once: true });
  }
  static saveFormat(fields: Draft<FormatSaveRequest>, thisObj: object, func: OnReply<FormatSaveResponse>): void {
    FightMgr.sendTvrMsg({ req: FormatSaveRequest, ...fields }, FormatSaveResponse, { thisObj, func, once: true });
  }
  static getHeroUnloadFormats(
    fields: Draft<HeroUnloadFormatsRequest>,
    thisObj: object,
    func: OnReply<HeroUnloadFormatsResponse>,
    once?: boolean,
  ): void {
    const form = { req: HeroUnloadFormatsRequest, ...fields };
    FightMgr.sendTvrMsg(form, HeroUnloadFormatsResponse, { thisObj, func, once });
  }

  static getFortDefeatFightExecute(
    fields: Draft<FortDefeatChanllengeExecuteRequest>,
    thisObj: object,
    func: OnReply<FortDefeatChanllengeExecuteResponse>,
    once = true,
  ): void {
    const form = { req: FortDefeatChanllengeExecuteRequest, ...fields };
    FightMgr.sendTvrMsg(form, FortDefeatChanllengeExecuteResponse, { thisObj, func, once });
  }
  static clearFortDefeatFight(
    fields: Draft<FortDefeatChanllengeBattleClearRequest>,
    thisObj: object,
    func: OnReply<FortDefeatChanllengeBattleClearResponse>,
    { once = true, errorBack }: ClearOptions = {},
  ): void {
    const form = { req: FortDefeatChanllengeBattleClearRequest, ...fields };
    const onError = errorBack ? null : undefined;
    FightMgr.sendTvrMsg(form, FortDefeatChanllengeBattleClearResponse, { thisObj, func, once, onError });
  }
}

declare module '../../../../core/hub/ServiceHub' {
  interface Services {
    fight: FightService;
  }
}
