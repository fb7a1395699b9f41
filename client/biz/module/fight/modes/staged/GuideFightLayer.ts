import type { Playback } from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { FightLayer } from '../../view/FightLayer';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { addSkipPicture } from './skipPicture';

const DEFAULTS = {
  name: 'guide',
  hideBuffs: true,
  hideSpeedUp: true,
  hideSkip: true,
  showGuideSkipBtn: true,
  onceFight: true,
};
/** Out of sight: the page's own button does the work. */
const SKIP_Y = 3000;

/** The battle of the opening story, which goes on from here and takes the view away. */
@gameview('GuideFightLayer', { modalClose: false })
export class GuideFightLayer extends FightLayer {
  constructor(playback: Playback, needSkip?: boolean, options?: FightLayerOptions) {
    super(playback, 0, needSkip, { ...DEFAULTS, ...options });
  }

  /** There is no main menu yet. */
  protected override get layout() {
    return { infoBottom: 10 };
  }
  protected override initSpecial(): void {
    addSkipPicture(this, SKIP_Y, goOnWithStory);
  }
  protected override sendBattleClear(): void {
    goOnWithStory();
  }
}

const goOnWithStory = () => layerIsInStage(UIName.UI_Name_GameStart)?.BeginSwitch();
