import type { HeroCollectionRow } from '../../../../../content/tables/hero/heroCollection';
import type { HeroStarRow, StarOrderRow } from '../../../../../content/tables/hero/heroStars';
import { CampType, HeroCollectState } from '../../../../../protocol/enums/hero';
import {
  HeroCollectionInfoResponse,
  HeroCollectionNotification,
  HeroCollectionReceiveRequest,
  type HeroCollectRecord,
  HeroEquipChangeFastRequest,
  HeroEquipOffFastRequest,
  HeroFetterActivateRequest,
  HeroLevelUpRequest,
  HeroLockRequest,
  type HeroRecord,
  HeroStarStageUpRequest,
  HeroStarUpRequest,
  HerosRequest,
  type HerosResponse,
  HerosUpperRequest,
} from '../../../../../protocol/messages';
import { rowGetter, tableGetter } from '../../../../core/cfg/ownTables';
import { CampIcon } from '../../../../core/enums/campIcons';
import { campOf, lineOf, starRowOf } from '../../../../core/general/heroes/heroes';
import { getSkillUpStarList, getSkillUpStarMap } from '../../../../core/general/heroes/skillSlots';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { onReset } from '../../../../engine/base/reset';
import { BaseMgr } from '../../../../net/BaseMgr';
import { live } from '../../../../net/live';
import { bareOperation, operation } from '../../../../net/operation';

const TableType = {
  HERO: Res.CONFIG.HERO_DATA,
  HERO_COLLECTION: Res.CONFIG.HERO_COLLECTION,
  HERO_ADVANCED: Res.CONFIG.HERO_ADVANCED,
  HERO_STAR_ORDER: Res.CONFIG.HERO_STAR_ORDER,
  HERO_ADVANCED_DATA: Res.CONFIG.HERO_ADVANCED_DATA,
  HERO_FETTER: Res.CONFIG.HERO_FETTER,
  HERO_FETTER_ATTRIBUTE: Res.CONFIG.HERO_FETTER_ATTRIBUTE,
} as const;

const CAMPS: Readonly<Record<string, readonly unknown[]>> = {
  id: Object.values(CampType),
  icon: CampIcon,
  name: UIText.TEXT_CAMPS,
};

/** A hero in the book of heroes, and whether the player has won it and taken its reward. */
export type HeroCollectEntry = HeroCollectionRow & { status: number };

interface Form {
  dataId: number;
  star: number;
}

/** The tables of heroes, their requests, and the player's book of heroes. The heroes themselves lie in the profile. */
export class HeroMgr extends BaseMgr {
  static readonly TableType = TableType;
  static readonly getTable = tableGetter(TableType);
  static readonly getCfg = rowGetter(TableType, 'HERO');
  /** Null until it was asked for. Views mark these very entries, so that all of them agree. */
  static heroCollectInfo: HeroCollectEntry[] | null = null;

  static readonly getSkillUpStarList = getSkillUpStarList;
  static readonly getSkillUpStarMap = getSkillUpStarMap;

  static readonly getHerosUpper = bareOperation(HerosUpperRequest);
  static readonly getHeroLock = operation(HeroLockRequest);
  static readonly getHeroEquipChangeFast = operation(HeroEquipChangeFastRequest);
  static readonly getHeroEquipOffFast = operation(HeroEquipOffFastRequest);
  static readonly getHeroLevelUp = operation(HeroLevelUpRequest, { onError: null });
  static readonly getHeroStarUp = operation(HeroStarUpRequest);
  static readonly sendHeroStarStageUp = operation(HeroStarStageUpRequest);
  static readonly sendHeroFetterActivate = operation(HeroFetterActivateRequest);
  static readonly getHeroCollectionReceive = operation(HeroCollectionReceiveRequest);

  /** The player's heroes, for who shows them. All views share the profile's list and its records. */
  static liveHeros<Owner extends object>(owner: Owner, show: (this: Owner, reply: HerosResponse) => unknown) {
    return live(owner, HerosRequest, (reply) => show.call(owner, Object.assign(reply, { heros: renew(reply.heros) })));
  }

  /** What a form is at a star, and what the next star costs. */
  static getAdvanceCfg(hero: Form): HeroStarRow | undefined;
  static getAdvanceCfg(configId: number, star: number): HeroStarRow | undefined;
  static getAdvanceCfg(hero: Form | number, star = 0): HeroStarRow | undefined {
    return typeof hero === 'number' ? starRowOf(hero, star) : starRowOf(hero.dataId, hero.star);
  }

  /** Where the next star leads: a form that is complete goes on as the next one. */
  static getNextAdvanceCfg({ dataId, star }: Form): HeroStarRow | undefined {
    const form = HeroMgr.getCfg(dataId, 'HERO_ADVANCED_DATA');
    if (!form) return undefined;
    return starRowOf(star >= form.startop && form.evolutionid > 0 ? form.evolutionid : dataId, star + 1);
  }

  static getStarOrderCfg(configId: number, star: number, order: number): StarOrderRow | undefined {
    return HeroMgr.getCfg(`${lineOf(configId)}${star}${order}`, 'HERO_STAR_ORDER');
  }

  /** By its code, or the first of a form that has the fields of `match`. */
  static getOwnHero<Hero extends { code: string; dataId: number }>(
    key: string | number,
    heroes: readonly Hero[] | null | undefined,
    match: Partial<Hero> = {},
  ): Hero | undefined {
    if (!key) return undefined;
    if (typeof key === 'string') return heroes?.find(({ code }) => code === key);
    const fields = Object.keys(match) as (keyof Hero)[];
    return heroes?.find((hero) => hero.dataId === key && fields.every((field) => hero[field] === match[field]));
  }

  /** All forms of a hero share one entry of the book. */
  static getHeroCollectCfgByHeroId(configId: number): HeroCollectionRow | undefined {
    const row = HeroMgr.getTable('HERO_COLLECTION').data[lineOf(configId)];
    return row?.condition.includes(configId) ? { ...row } : undefined;
  }

  static isHasHeroCollectReward(): boolean {
    return HeroMgr.heroCollectInfo?.some(({ status }) => status === HeroCollectState.TYPE_ACTIVATED) ?? false;
  }

  /** The camps of new heroes since the log-in, while the profile may still list those from before. */
  private readonly newCamps = new Set<number | undefined>();

  protected override initGameAPI(): void {
    ServiceHub.hero = this;
  }

  getCampName(camp: number, withSuffix?: boolean): string {
    const name = UIText.TEXT_CAMPS[camp];
    return name ? name + (withSuffix ? '族' : '') : '';
  }
  getCampInfoList(kind = 'id'): readonly unknown[] | undefined {
    return CAMPS[kind];
  }
  hasHeroesOf(camp: number): boolean {
    return this.newCamps.has(camp) || ServiceHub.player.info.heros.some(({ dataId }) => campOf(dataId) === camp);
  }
  readonly getHeroCollectCfgByHeroId = HeroMgr.getHeroCollectCfgByHeroId;

  override onEnable(): void {
    BaseMgr.listenTvrResponse(HeroCollectionInfoResponse, { thisObj: this, func: takeCollection });
    BaseMgr.listenTvrResponse(HeroCollectionNotification, { thisObj: this, func: this.takeEntry });
  }
  /** The next player has a book of their own. */
  override onDisable(): void {
    BaseMgr.removeTvrListener(this);
    HeroMgr.heroCollectInfo = null;
    this.newCamps.clear();
  }
  private takeEntry({ hero }: HeroCollectionNotification): void {
    if (!hero) return;
    this.newCamps.add(HeroMgr.getCfg(hero.id, 'HERO_COLLECTION')?.power);
    const known = HeroMgr.heroCollectInfo?.find(({ id }) => id === hero.id);
    if (known) known.status = hero.status;
    else HeroMgr.heroCollectInfo?.push(...entriesOf(hero));
  }

  static {
    onReset(() => {
      HeroMgr.heroCollectInfo = null;
    });
  }
}

/** Brings the profile's list up to date where it is. */
function renew(told: readonly HeroRecord[]): HeroRecord[] {
  const { heros } = ServiceHub.player.info;
  const known = new Map(heros.map((hero) => [hero.code, hero]));
  heros.splice(0, heros.length, ...told.map((hero) => Object.assign(known.get(hero.code) ?? hero, hero)));
  return heros;
}

/** None for a hero that the tables don't know. */
function entriesOf({ id, status }: HeroCollectRecord): HeroCollectEntry[] {
  const row = HeroMgr.getCfg(id, 'HERO_COLLECTION');
  return row ? [{ ...row, status }] : [];
}

function takeCollection({ heros }: HeroCollectionInfoResponse): void {
  HeroMgr.heroCollectInfo = heros.flatMap(entriesOf);
}
