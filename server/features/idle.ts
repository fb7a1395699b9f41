import { ConquestDataUpdateRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { campaignOf, idleTime } from '../rules/campaign';

answer(ConquestDataUpdateRequest, ({ player }) => ({ mapId: campaignOf(player).mapId, time: idleTime(player) }));
