import type { RestartGameResponse } from '../../../protocol/messages';
import { DataEvents } from '../events/DataEvents';
import { GameEvent } from '../events/GameEvent';
import { GameData } from './GameData';

/** Takes over what the server tells when a broken line is mended. Of what stayed the same nobody hears. */
export function applyReturn({ format, heros, mapId, worldlevel, actopens }: RestartGameResponse): void {
  if (format) GameData.setFormatData(format, heros);
  GameData.setMapData(mapId);
  GameData.setWorldLevel(worldlevel);

  for (const record of actopens) {
    if (GameData.ActStatus[record.acttype] === record.state) continue;
    GameData.ActStatus[record.acttype] = record.state;
    DataEvents.emit(GameEvent.Event_ACT_STATE, record);
  }
}
