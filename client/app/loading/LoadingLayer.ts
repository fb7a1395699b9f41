import { CfgTables } from '../../core/cfg/CfgTables';
import { CfgUtil } from '../../core/cfg/CfgUtil';
import { openMergedTables } from '../../core/cfg/mergedTables';
import { GameConfig } from '../../core/config/GameConfig';
import { Res } from '../../core/res/Res';
import { SoundMgr } from '../../core/sound/SoundMgr';
import { GameData } from '../../core/state/GameData';
import { UIText } from '../../core/text/UIText';
import { Label } from '../../engine/label';
import { loader } from '../../engine/loader';
import { Node } from '../../engine/node';
import { type Description, putPages } from '../../engine/pages';
import { Picture } from '../../engine/picture';
import { ProgressBar } from '../../engine/progressBar';
import { stage } from '../../engine/stage';
import { gameArea } from '../../ui/view/gameArea';
import { GameBaseLayer } from '../root/GameBaseLayer';
import { loadList } from './loadList';

export class LoadingLayer extends Node {
  private readonly bar = this.addChild(
    Object.assign(new ProgressBar(), { barSkin: Res.Png.PNG_PRO_1, barGrid: '3,3,3,3', centerX: 0, bottom: 180 }),
  );
  private readonly percent = this.addChild(Object.assign(new Label(), { fontSize: 16, centerX: 0, bottom: 178 }));

  constructor() {
    super();
    const { width, height, offsetX, offsetY } = gameArea();
    this.setSize(width, height);
    this.x = offsetX;
    this.y = offsetY;
    this.addChildAt(Object.assign(new Picture(), { skin: Res.Png.PNG_Loading }), 0);
    this.bar.setSize(500, 20);
    this.addChild(
      Object.assign(new Label(), {
        text: UIText.TEXT_LOADING_TEXT,
        fontSize: 20,
        color: '#ffcc22',
        centerX: 0,
        bottom: 210,
      }),
    );
    void this.load();
  }

  private async load(): Promise<void> {
    const { failed } = await loader.load(loadList(), { progress: (part) => this.onProgress(part) });
    if (failed.length > 0) console.warn('[res]', failed.length, failed);
    this.onLoaded();
  }

  private onProgress(part: number): void {
    this.percent.text = `${Math.ceil(part * 100)}%`;
    this.bar.value = part;
  }

  private onLoaded(): void {
    SoundMgr.init();
    if (GameConfig.isUseMerge) openMergedTables();
    CfgTables.onCfgLoaded(Res.CONFIG);
    CfgUtil.injectJsonData(Res.CONFIG);
    putPages(loader.get<Record<string, Description>>(GameConfig.uiUrl)!);
    this.destroy();
    GameData.gameBaseLayer = stage.addChild(new GameBaseLayer());
  }
}
