import { showPowerGain } from '../../../app/root/showPowerGain';
import { GameData } from '../../../core/state/GameData';
import { UISkin } from '../../tables/UISkin';
import { tour } from '../../view/tour';
import type { FightValueLayer } from './FightValueLayer';

/** In steps of one, so that it still counts when the picture is taken. */
const CHANGE = 59;

const counts =
  (title: string) =>
  ({ visible, img_title }: FightValueLayer) =>
    visible && img_title.skin === title;

export default tour<FightValueLayer>({
  account: 'rich',
  open: () => showPowerGain(GameData.gameData.player.power + CHANGE),
  ready: counts(UISkin.FIGHT_UP_PATH),
  states: {
    fall: {
      open: () => GameData.gameFightValueLay?.SetArray(128_640, -CHANGE),
      ready: counts(UISkin.FIGHT_DOWN_PATH),
    },
  },
});
