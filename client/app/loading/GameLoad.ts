import { CfgTables } from '../../core/cfg/CfgTables';
import { CfgUtil } from '../../core/cfg/CfgUtil';
import { openMergedTables } from '../../core/cfg/mergedTables';
import { GameConfig } from '../../core/config/GameConfig';
import { Res } from '../../core/res/Res';
import { onReset } from '../../engine/base/reset';
import { loader } from '../../engine/loading/loader';
import { type Description, putPages } from '../../engine/pages/pages';
import { atlasFiles, commonFiles, tableFiles } from './loadList';

/** What did not come. Files can be asked for again; of a script, some browsers remember it until the page is opened anew. */
export type Lost = 'files' | 'script';

/** The features' code, pages and tables. The login needs none of them, so they come while the player logs in. */
export class GameLoad {
  /** From the end of the first loading until all of it is there. */
  static due: GameLoad | null = null;

  private attempt: Promise<Lost | undefined> | null = null;
  private readonly onLoaded: () => void;

  constructor(onLoaded: () => void) {
    this.onLoaded = onLoaded;
  }

  /** Begins, joins the attempt that is under way, or tries again after one that failed. */
  run(): Promise<Lost | undefined> {
    this.attempt ??= this.load().finally(() => {
      this.attempt = null;
    });
    return this.attempt;
  }

  private async load(): Promise<Lost | undefined> {
    const [features, { failed }] = await Promise.all([
      import('../start/features').catch((error) => console.warn('[main]', error)),
      loader.load([...tableFiles(), ...atlasFiles()]),
      // Without the font or a figure the game looks wrong; without one of the others it would go wrong.
      loader.load(commonFiles()),
    ]);
    if (!features) return 'script';
    if (failed.length > 0) return 'files';
    if (GameLoad.due !== this) return undefined;

    if (GameConfig.isUseMerge) openMergedTables();
    CfgTables.onCfgLoaded(Res.CONFIG);
    CfgUtil.injectJsonData(Res.CONFIG);
    putPages(loader.get<Record<string, Description>>(GameConfig.uiUrl)!);
    features.registerScripts();
    features.registerServices();
    GameLoad.due = null;
    this.onLoaded();
    return undefined;
  }

  static {
    onReset(() => {
      GameLoad.due = null;
    });
  }
}
