import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { LOGIN_PAGES } from '../../core/res/versions';
import { SoundMgr } from '../../core/sound/SoundMgr';
import { GameData } from '../../core/state/GameData';
import { type LoadItem, loader } from '../../engine/loading/loader';
import { picturePages } from '../../engine/loading/picturePages';
import { stage } from '../../engine/nodes/stage';
import { type Description, putPages } from '../../engine/pages/pages';
import { timers } from '../../engine/time/timers';
import { tweens } from '../../engine/time/tweens';
import { gameArea } from '../../ui/view/gameArea';
import { GameBaseLayer } from '../root/GameBaseLayer';
import { GameMgr } from '../root/GameMgr';
import { getClientParam } from './clientParam';
import { GameLoad } from './GameLoad';
import { cityPictures, loginFiles, loginIndexes, loginPictures, MORE_LETTERS } from './loadList';
import { drawBar, UI_loading } from './UI_loading';

/** Loading that is over sooner needs no word. */
const LONG = 500;
/** More names would tell no more. */
const NAMED = 3;
/** What each part of the load takes of the whole, roughly by its size. */
const SHARES = { indexes: 0.1, login: 0.4, pictures: 0.5 };

const EASE_MS = 200;

/** Brings all that the login needs, then makes way for the root layer and goes on with the rest of the game. */
export class LoadingLayer extends UI_loading {
  private readonly done = { indexes: 0, login: 0, pictures: 0 };
  private _shown = 0;

  constructor() {
    super();
    this.name = 'LoadingLayer';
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
    const indexes = this.loadPart('indexes', loginIndexes());
    const login = this.loadPart('login', loginFiles());
    const lost = await indexes;
    await Promise.all([login, this.loadPart('pictures', loginPictures())]);
    // Without the font or a picture the login looks wrong; without an index it would go wrong.
    if (lost.length > 0) this.showFailure(lost);
    else this.onLoaded();
  }
  private async loadPart(part: keyof typeof SHARES, files: readonly LoadItem[]): Promise<readonly string[]> {
    const progress = (value: number) => {
      this.done[part] = value;
      const { indexes, login, pictures } = this.done;
      const whole = indexes * SHARES.indexes + login * SHARES.login + pictures * SHARES.pictures;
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
    putPages(loader.get<Record<string, Description>>(LOGIN_PAGES)!);
    this.goGame();
  }
  private goGame(): void {
    stage.offAllCaller(this);
    this.destroy();
    for (const picture of [Res.Png.PNG_Loading, Res.Png.PNG_PRO_1]) loader.free(loader.frame(picture)?.page ?? picture);
    GameLoad.due = new GameLoad(onGameLoaded);
    GameData.gameBaseLayer = new GameBaseLayer();
    stage.addChild(GameData.gameBaseLayer);
    void GameLoad.due.run();
  }
}

function onGameLoaded(): void {
  GameData.gameBaseLayer?.script(GameMgr)?.addServices();
  void loadCity();
}

/** In the order in which they would be missed, since they share one line. */
async function loadCity(): Promise<void> {
  const later = { priority: 4 };
  await loader.load(cityPictures, later);
  await loader.load([...picturePages([...cityPictures, Res.Atlas.atlas_mc]), ...Res.MaincityRes], later);
  await loader.load(MORE_LETTERS, later);
}
