import { onReset } from '../../engine/base/reset';
import { loader } from '../../engine/loading/loader';
import { Res } from '../res/Res';

/**
 * Opens the one file that holds the texts of all tables by their paths. Keyed tables go where they would lie had they
 * come alone, so wrap them after this.
 */
export function openMergedTables(): void {
  const texts = loader.get<Record<string, string>>(Res.json_mergeJson) ?? {};
  const tables = Object.entries(texts).map(([path, text]) => [path, JSON.parse(text)] as const);
  Res.mergeJson = Object.fromEntries(tables.filter(([, table]) => Array.isArray(table)));
  for (const [path, table] of tables) if (!Array.isArray(table)) loader.put(path, table);
}
onReset(() => {
  Res.mergeJson = null;
});
