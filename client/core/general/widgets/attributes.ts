import { CfgTables } from '../../cfg/CfgTables';
import { Res } from '../../res/Res';

interface TextTarget {
  text: string;
}

const attributeRow = (id: number) => CfgTables.getTable(Res.CONFIG.ATTRIBUTE).getCfg(id);

/** Icon and name of an attribute. */
export function getPropertyShow(
  icon: { skin: string } | null | undefined,
  label: TextTarget | null | undefined,
  id: number,
): void {
  const row = attributeRow(id);
  if (!row) return;
  if (icon && row.icon !== '-1') icon.skin = row.icon;
  if (label) label.text = row.chineseName;
}

/** The value as players read it: a plain number, or a percentage that is stored in hundredths. */
export function getPropertyNumShow(
  label: TextTarget | null | undefined,
  value: number,
  id: number,
  prefix = '',
): string | undefined {
  const row = attributeRow(id);
  if (!row) return undefined;
  const text = `${prefix}${row.percentParameter === 1 ? value : `${value / 100}%`}`;
  if (label) label.text = text;
  return text;
}

export function getAttributeValueByType(attributes: readonly { type: number; count: number }[], id: number): string {
  return String(attributes.find(({ type }) => type === id)?.count ?? 0);
}
