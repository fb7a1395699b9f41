/** What each feature offers the others on the hub. The feature builds to this shape; whoever calls it reads only this. */
import type { Node } from '../../engine/nodes/node';
import type { AniConfig } from '../ani/AniConfig';
import type { HyperSkeleton } from '../ani/HyperSkeleton';
import type { AnyRow } from '../cfg/rows';
import type { Callable, CallbackRecord } from '../utils/func';

/** A reward as the UI reads it; replies and tables spell it in several ways. */
export interface RewardLike {
  type: number;
  id?: number;
  dataId?: number;
  num?: number;
  number?: number;
  count?: number;
  lv?: number;
  level?: number;
  lvl?: number;
  star?: number;
  battle?: boolean | number;
  biggold?: number;
  /** For type -1, which shows a gain that is no reward. */
  res?: string;
  name?: string;
  quality?: number;
}

/** Where a view's animation node goes: into a field of its owner, or under a name among its siblings. */
export interface AniWrap {
  thisObj?: unknown;
  varName?: string;
  childName?: string;
  aniOnComplete?: string;
}

export interface AnimationService {
  /** Puts a pooled skeleton in the node's place, and tells so on the node as its `aniShell`. */
  aniToSpine(node: Node & { aniShell?: Node }, wrap: AniWrap): Node;
  playAni(address: string, config?: AniConfig): HyperSkeleton;
}

export interface CommonService {
  getCmdResultMsg(code: number): string;
}

export interface GameService {
  toLogin(viewType: number, arg?: unknown): void;
}

export interface OpenRequest {
  view?: string;
  name?: string;
  args?: readonly unknown[];
  /** Files to load first. */
  res?: readonly string[];
  showType?: number;
  zorder?: number;
  afterOpen?: { func: string; args?: readonly unknown[] };
}

export type PromptButton = CallbackRecord & { label?: string };

export interface UiService {
  readonly config: { bannerStyle?: string };
  isViewShowed(name: string): Node | undefined;
  showConfirm(text: string, buttons: readonly PromptButton[], onLink?: Callable, promptKey?: string): unknown;
  showView(view: string | OpenRequest, ...args: unknown[]): unknown;
  showFuncDesc(text: string): void;
  showRewardPanel(rewards: readonly RewardLike[], buttons?: readonly PromptButton[]): void;
  floatTips(text: string): void;
  showError(code: number): void;
  showLevelUp(oldLevel: number, newLevel: number): void;
  linkGo(view: string, references?: unknown): void;
  showWaitLayer(showNow?: boolean, armOvertime?: boolean): void;
  closeWaitLayer(): void;
  showItemInfo(item: RewardLike): void;
  showTipGo(item: RewardLike): void;
}

export interface GuideService {
  triggerGuide(trigger?: number, segment?: number): void;
  showSigninWindow(): void;
  getGuideAction(kind: string, argument?: string): unknown;
}

export interface ShenqiService {
  getFormationOpenByIndex(index: number): boolean;
  isPassWeaponTask(): boolean;
}

export interface HeroService {
  getCampName(camp: number, withSuffix?: boolean): string;
  getCampInfoList(kind?: string): readonly unknown[] | undefined;
  getHeroCollectCfgByHeroId(heroId: number): AnyRow | undefined;
}

export interface ItemService {
  getItemCfgByType(id: number, type: number, key?: string): AnyRow | undefined;
  getItemNumByTypeAndId(type: number, id: number): number;
  getItemNumByTypeAndId(type: number, id: number, asText: true): string;
  getPackageItemNum(type: number, id: number): number;
  getDebrisCfg(camp: number, star: number): AnyRow | null;
}

export interface SkillService {
  getSkillDesc(skill: AnyRow | number): string;
  getSkillShowType(row: AnyRow | null | undefined): number;
  getSkillInfo(row: AnyRow): { id: number; rangeType: number; releasePosType: number };
}

export interface ChatService {
  scrollText(): void;
  getChatRedNumber(channel?: number): string;
}

export interface ActionService {
  getActionList(tab: number): readonly AnyRow[];
  getRedPointByActType(type: number): number | undefined;
}
