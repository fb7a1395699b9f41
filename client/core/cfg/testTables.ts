import { loader } from '../../engine/loading/loader';
import { Res } from '../res/Res';
import { CfgTables } from './CfgTables';
import { CfgUtil } from './CfgUtil';

/**
 * For tests: the files of these tables as if they had been loaded. The other keyed tables are empty. Loaded tables are
 * frozen, so they are copies: other tests use the same rows.
 */
export function openTables(files: Readonly<Record<string, object>>): void {
  for (const url of Object.values(Res.CONFIG)) loader.put(url, files[url] ?? {});
  for (const [url, content] of Object.entries(files)) loader.put(url, structuredClone(content));
  CfgTables.onCfgLoaded(Res.CONFIG);
  CfgUtil.injectJsonData(Res.CONFIG);
}
