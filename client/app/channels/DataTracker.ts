import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';

/** The moments at which channels want to hear of a player. */
export const PlayerDataScene = {
  EnterServer: 'enterServer',
  PlayerLevelUp: 'levelUp',
  CreateChar: 'createRole',
  ExitServer: 'exitServer',
  Pay: 'pay',
} as const;

const SCENES = {
  [GameEvent.ENTER_GAME]: PlayerDataScene.EnterServer,
  [GameEvent.EXIT_GAME]: PlayerDataScene.ExitServer,
  [GameEvent.CREATE_CHAR]: PlayerDataScene.CreateChar,
  [GameEvent.PLAYER_LVL_UP]: PlayerDataScene.PlayerLevelUp,
} as const;

/** Has the channel told of the player when something happens that it wants to know. */
export class DataTracker {
  constructor() {
    if (ServiceHub.dataTrakcer) throw new Error('qv.dataTracker is there already: two would report everything twice');
    for (const [event, scene] of Object.entries(SCENES)) SystemEvents.on(event, this, () => this.report(scene));
  }

  private report(scene: string): void {
    if (ServiceHub.player?.info.id) ServiceHub.sdk.submitPlayerData(scene);
  }
}
