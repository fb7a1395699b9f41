/*
 * Makes the words for a server, alone or before a nickname; both take the id through `fixServerID`
 * first, so they show the same number for it.
 */
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';

const shown = (serverId: number) => ServiceHub.player.info.fixServerID(serverId);

/** "12服". */
export const serverName = (serverId: number): string => shown(serverId) + UIText.TEXT_SERVER;

/** "[12服]云中君". */
export const nameWithServer = ({ serverId, nickname }: { serverId: number; nickname: string }): string =>
  format(UIText.TEXT_SERVER_AND_NAME, shown(serverId), nickname);
