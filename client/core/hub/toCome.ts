/**
 * What is called already of views and services that are not built yet. The real class takes the place of an entry as soon
 * as it declares itself, and the compiler then tells what it lacks; whoever builds it strikes the entry out.
 */
import type { UnionMainResponse } from '../../../protocol/messages';
import type { AnyRow } from '../cfg/rows';
import type { SettlingView } from '../general/clearReplies';

export interface ViewsToCome {
  BagLayer: { FlushBagDataEx(): void };
  FriendFindLayer: { FlushSendCode(playerCode: string): void };
  GameStartLayer: { BeginSwitch(): void };
  GangMainLayer: { SetGangInfo(reply: UnionMainResponse): void };
  ArenaFightLayer: SettlingView;
  ChibiFightLayer: SettlingView;
  DailyDungeonFightLayer: SettlingView;
  GgzjFightLayer: SettlingView;
  RoleBagLayer: { FlushFormat(): void };
}

export interface ServicesToCome {
  action: {
    getActionList(tab: number): readonly AnyRow[];
    getRedPointByActType(type: number): number | undefined;
    /** Asks the server for the state of one activity. */
    getActivityQuery(query: { actId: number }): void;
  };
  guide: {
    triggerGuide(trigger?: number, segment?: number): void;
    showSigninWindow(): void;
    getGuideAction(kind: string, argument?: string): unknown;
  };
  shenqi: {
    getFormationOpenByIndex(index: number): boolean;
    isPassWeaponTask?(): boolean;
  };
}
