/** The tables of artifacts, and how their keys are made. */
import type { ArtifactRow } from '../../../../../content/tables/artifact/artifacts';
import type { NiuBeeResponse, ShenqiRecord } from '../../../../../protocol/messages';
import type { CfgKey, CfgTable } from '../../../../core/cfg/CfgTable';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import type { RowOf } from '../../../../core/cfg/rows';
import { Res } from '../../../../core/res/Res';

type TableKey = Extract<keyof typeof Res.CONFIG, `WEAPON${string}`>;
type Row<Key extends TableKey> = RowOf<(typeof Res.CONFIG)[Key]>;

/** An artifact as views hand it on: its row, and its record if the player owns it. */
export interface ShenqiEntry {
  cfg: Readonly<ArtifactRow>;
  info?: ShenqiRecord | null;
}

export interface OwnedEntry extends ShenqiEntry {
  info: ShenqiRecord;
}

/** A view's own copy of what the server told of the artifacts. */
export type ShenqiData = Pick<NiuBeeResponse, 'act' | 'tasks' | 'niubees' | 'format'>;

const UNRAISED = { star: 1, strong: 0, forging: 0, talent: 0, frequency: 0 };

/** How far it is raised; one that is not owned counts as new. */
export const levelsOf = ({ info }: Pick<ShenqiEntry, 'info'>): Readonly<typeof UNRAISED> => info ?? UNRAISED;

export const getTable = <Key extends TableKey>(key: Key): CfgTable<Row<Key>> => CfgTables.getTable(Res.CONFIG[key]);

export const getCfg = <Key extends TableKey = 'WEAPON'>(
  id: CfgKey | null | undefined,
  key: Key = 'WEAPON' as Key,
  field?: string,
  copy?: boolean,
): Row<Key> | undefined => getTable(key).getCfg(id, field, copy);

/** A missing row is how a ladder tells its top, so these give no warning. */
const rung = <Key extends TableKey>(key: Key, id: number): Row<Key> | undefined => getTable(key).data[id];

export const getWeaponCultureCfg = (id: number, star: number) => rung('WEAPON_CULTURE', id * 100 + star);
export const getWeaponUpCfg = (level: number, quality: number) => rung('WEAPON_UP', level * 100 + quality);
export const getWeaponForgingCfg = (level: number) => rung('WEAPON_FORGING', level);
export const getWeaponTalentCfg = (id: number, level: number) => rung('WEAPON_TALENT', id * 100 + level);
export const getWeaponFetterCfg = (sign: number, star: number) =>
  getTable('WEAPON_FETTER').rows.find((row) => row.sign === sign && row.weaponStar === star);

/** The rows from 1 up to the first that is missing: `ladder((star) => getWeaponCultureCfg(id, star))`. */
export function ladder<Rung>(rowAt: (level: number) => Rung | undefined): Rung[] {
  const rows: Rung[] = [];
  for (let row = rowAt(1); row; row = rowAt(rows.length + 1)) rows.push(row);
  return rows;
}

/** Every artifact in the order of the table, each with its record among these. */
export const entriesOf = (owned: readonly ShenqiRecord[]): ShenqiEntry[] =>
  getTable('WEAPON').rows.map((cfg) => ({ cfg, info: owned.find(({ dataId }) => dataId === cfg.id) }));
