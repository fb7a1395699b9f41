/*
 * Wraps a line-up entry that is an artifact in a pooled object. `initObj` locks the entry's fixed
 * fields, then finds its place and its table row by them, and the getters answer from these three.
 * They hold only until `onRecover` drops them: after that `name` falls back to '', while the
 * getters that read `posInfo` throw.
 */
import type { ArtifactRow } from '../../../../../content/tables/artifact/artifacts';
import type { LineupEntry } from '../../../../../protocol/messages';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { PoolObject } from '../../../../core/hub/PoolObject';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { bindObj } from '../../../../core/utils/bindObj';
import { pools } from '../../../../engine/base/pools';
import type { FightPosInfo } from '../ctrl/roleLayout';

const FIXED = ['position', 'dataId', 'star', 'level'] as const;

/** An artifact in its slot, so that a script can name it like a fighter. It is seen on its side's panel only. */
@bindObj('info')
export class ShenqiObject extends PoolObject {
  info!: LineupEntry;
  /**
   * `declare` gives a type but creates no property, so no field of this class hides what
   * `bindObj('info')` supplies under these names.
   */
  declare readonly position: number;
  declare readonly dataId: number;
  declare readonly star: number;
  declare readonly level: number;
  declare anger: number;

  posInfo!: FightPosInfo;
  cfg: Readonly<ArtifactRow> | undefined;
  readonly isActive = true;

  static getOne(entry: LineupEntry): ShenqiObject {
    return pools.take(ShenqiObject, entry);
  }

  initObj(entry: LineupEntry): void {
    // A later write to one of these fields throws in module code, while `anger` stays writable. A
    // field that the entry lacks is skipped, or it would be added as undefined.
    for (const field of FIXED) if (field in entry) Object.defineProperty(entry, field, { writable: false });
    this.info = entry;
    this.posInfo = ServiceHub.fight.roleLayout.getPosInfo(entry.position);
    this.cfg = CfgTables.getTable(Res.CONFIG.WEAPON).getCfg(entry.dataId);
  }
  onRecover(): void {
    this.info = this.posInfo = this.cfg = undefined!;
  }

  get name(): string {
    return this.cfg?.name ?? '';
  }
  get fighterType(): FightPosInfo['type'] {
    return this.posInfo.type;
  }
  get isLeft(): boolean {
    return this.posInfo.side === 'left';
  }
  get posIndex(): number {
    return this.position;
  }
  get posName(): string {
    return this.posInfo.name;
  }
  get roleInfo(): string {
    return `(${this.$_GID}) ${this.posName}: ${this.name}`;
  }

  updateAnger(anger: number, _force?: boolean): void {
    this.anger = anger;
  }
  /**
   * It logs and does not throw, so the caller carries on.
   */
  addBuffs(_ids?: readonly number[]): void {
    console.error('[hero]', '神器无法添加 buff');
  }
  removeBuffs(_ids?: readonly number[]): void {
    console.error('[hero]', '神器无法移除 buff');
  }
}
