import { FightResult } from '../../../../../../../protocol/enums/fight';
import { HeartbeatRequest, Playback, SystemCmd } from '../../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../../core/cfg/CfgUtil';
import { getTimeNow } from '../../../../../../core/general/clock';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../../core/res/Res';
import { SoundMgr } from '../../../../../../core/sound/SoundMgr';
import { GameData } from '../../../../../../core/state/GameData';
import { deepClone } from '../../../../../../core/utils/object';
import { loader } from '../../../../../../engine/loading/loader';
import { picturePages } from '../../../../../../engine/loading/picturePages';
import { timers } from '../../../../../../engine/time/timers';
import { SendMessage } from '../../../../../../net/SendMessage';
import { UIName } from '../../../../../../ui/tables/UIName';
import { gameview } from '../../../../../../ui/view/gameview';
import { showGameGuide } from '../dialogue/showGameGuide';
import { UI_xinshoujuqing } from './GameStartLayer.page';

const ATLAS = 'res/atlas/cg.atlas';
const NIGHT = '#0c0610';
const DIALOGUE = 1000;
const HEARTBEAT_MS = 10_000;
const ENEMY_LIFE = { hpc: 1000, hpu: 1000 };

/** The staged battle as a report of its own, in which the fighters may write. */
function openingBattle(): Playback {
  const row = deepClone(CfgUtil.getJsonDataById(Res.CONFIG.GUIDE_BATTLE, 'id', 1)!);
  return Playback.of({
    playerInfo: [
      { ...row.leftInfo, dir: 'L' },
      { ...row.rightInfo, dir: 'R' },
    ],
    format: [...row.leftForm, ...row.rightForm.map((enemy) => ({ ...enemy, ...ENEMY_LIFE })), row.leftSq, row.rightSq],
    battle: row.battleRecord,
    result: FightResult.WIN,
  });
}

/** What a new character sees first: moving pictures, a dialogue, and a battle that cannot be lost. */
@gameview('GameStartLayer', { showAfterLoaded: true, showOnce: true, res: [ATLAS] })
export class GameStartLayer extends UI_xinshoujuqing {
  constructor() {
    super();
    btnAddClick(this.btn_skip, this, this.endIntro);
    this.img_battle.visible = false;
    // It begins in the dark, also while its pictures are still on their way.
    const { width, height } = this.box_intro;
    this.box_intro.graphics.rect(0, 0, width, height, NIGHT);
    this.ani_intro.on('label', this, this.soundAt).once('complete', this, this.endIntro);
    void this.playIntro();
    SoundMgr.playBGM(Res.Sound.sound_summon);
    // The game's own heart does not beat yet.
    this.heartbeat();
    timers.loop(HEARTBEAT_MS, this, this.heartbeat);
  }

  /** On a slow line it would otherwise be half over before there is anything to see. */
  private async playIntro(): Promise<void> {
    await loader.load(picturePages([ATLAS]));
    if (!this.destroyed && this.box_intro.visible) this.ani_intro.play();
  }
  private heartbeat(): void {
    SendMessage(HeartbeatRequest.of({ timestamp: getTimeNow() }), SystemCmd.HeartbeatRequest, false);
  }
  private soundAt(moment: string): void {
    SoundMgr.playEffect(`sound/story_${moment}`);
    if (moment === 'break') SoundMgr.playBGM(Res.Sound.sound_war);
  }

  private endIntro(): void {
    if (this.img_battle.visible) return;
    this.ani_intro.stop();
    this.img_battle.visible = true;
    this.box_intro.visible = this.btn_skip.visible = false;
    showGameGuide([DIALOGUE, this, this.showBattle]);
  }
  private showBattle(): void {
    ServiceHub.ui.showView(UIName.UI_Name_GuideFight, openingBattle(), false, { bg: this.img_battle.skin });
  }

  BeginSwitch(): void {
    GameData.gameBaseLayer?.switchToGame();
  }
  override close(): void {
    this.closeDialog();
  }
  closeDialog(): void {
    // The dialogue lies on the stage, where it would outlive a story that is broken off.
    layerIsInStage(UIName.UI_Name_GameGuide)?.destroy();
    this.destroy();
  }
}
