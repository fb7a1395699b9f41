import { CfgTables } from '../../core/cfg/CfgTables';
import { CfgUtil } from '../../core/cfg/CfgUtil';
import { openMergedTables } from '../../core/cfg/mergedTables';
import { GameConfig } from '../../core/config/GameConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { SoundMgr } from '../../core/sound/SoundMgr';
import { GameData } from '../../core/state/GameData';
import { type LoadItem, loader } from '../../engine/loader';
import { type Description, putPages } from '../../engine/pages';
import { stage } from '../../engine/stage';
import { timers } from '../../engine/timers';
import { tweens } from '../../engine/tweens';
import { gameArea } from '../../ui/view/gameArea';
import { GameBaseLayer } from '../root/GameBaseLayer';
import { getClientParam } from './clientParam';
import { extraFiles, loginPictures, neededFiles } from './loadList';
import { drawBar, UI_loading } from './UI_loading';

/** Loading that is over sooner needs no word. */
const LONG = 500;
/** More names would tell no more. */
const NAMED = 3;
/** What each part of the load takes of the whole, roughly by its size. */
const SHARES = { needed: 0.3, extra: 0.3, pictures: 0.4 };

/** What players write has letters that the game itself does not use. */
const MORE_LETTERS = 'fonts/more/fzcy.ttf';
const EASE_MS = 200;

/** Brings all that the login and the first screens need, then makes way for the root layer. */
export class LoadingLayer extends UI_loading {
  private readonly done = { needed: 0, extra: 0, pictures: 0 };
  private _shown = 0;

  constructor() {
    super();
    drawBar(this);
    this.btn_retry.on('click', this, this.load);
    stage.on('resize', this, this.fit);
    this.fit();
    getClientParam();
    void this.load();
  }
  private fit(): void {
    const { width, height, offsetX, offsetY } = gameArea();
    this.setSize(width, height);
    this.x = offsetX;
    this.y = offsetY;
  }

  private async load(): Promise<void> {
    this.showFailure([]);
    timers.once(LONG, this, () => ServiceHub.native.call('start-load'));
    const extra = this.loadPart('extra', extraFiles());
    const failed = await this.loadPart('needed', neededFiles());
    if (failed.length > 0) {
      this.showFailure(failed);
      return;
    }
    await Promise.all([extra, this.loadPart('pictures', loginPictures())]);
    this.onLoaded();
  }
  private async loadPart(part: keyof typeof SHARES, files: readonly LoadItem[]): Promise<readonly string[]> {
    const progress = (value: number) => {
      this.done[part] = value;
      const { needed, extra, pictures } = this.done;
      const whole = needed * SHARES.needed + extra * SHARES.extra + pictures * SHARES.pictures;
      tweens.to<LoadingLayer>(this, { shown: whole }, EASE_MS);
    };
    return (await loader.load(files, { progress })).failed;
  }
  get shown(): number {
    return this._shown;
  }
  set shown(part: number) {
    this._shown = part;
    this.lab_percent.text = `${Math.ceil(part * 100)}%`;
    this.bar_progress.value = part;
    this.box_pearl.x = part * this.bar_progress.width;
  }
  private showFailure(files: readonly string[]): void {
    const more = files.length > NAMED ? [`… 共 ${files.length} 个文件`] : [];
    this.lab_files.text = [...files.slice(0, NAMED), ...more].join('\n');
    this.box_failure.visible = files.length > 0;
    // Some channels want to see nothing but the picture.
    const isBare = (globalThis as { hideDuihuanma?: number }).hideDuihuanma === 1;
    this.box_progress.visible = files.length === 0 && !isBare;
  }

  private onLoaded(): void {
    SoundMgr.init();
    if (GameConfig.isUseMerge) openMergedTables();
    CfgTables.onCfgLoaded(Res.CONFIG);
    CfgUtil.injectJsonData(Res.CONFIG);
    putPages(loader.get<Record<string, Description>>(GameConfig.uiUrl)!);
    this.goGame();
  }
  private goGame(): void {
    stage.offAllCaller(this);
    this.destroy();
    for (const picture of [Res.Png.PNG_Loading, Res.Png.PNG_PRO_1]) loader.free(loader.frame(picture)?.page ?? picture);
    GameData.gameBaseLayer = new GameBaseLayer();
    stage.addChild(GameData.gameBaseLayer);
    void loader.load(MORE_LETTERS, { priority: 4 });
  }
}
