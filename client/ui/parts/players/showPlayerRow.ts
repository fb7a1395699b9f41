/*
 * Writes a player's summary into the nodes of one row and ties the tap on the head to that
 * player's code. It keeps nothing between calls, so a changed summary needs another call.
 */
import type { PlayerSummary } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { getTimeStatus } from '../../../core/general/clock';
import { getHeadByPlayerInfo } from '../../../core/general/widgets/heads';
import { onTap } from '../../../core/general/widgets/taps';
import { UIText } from '../../../core/text/UIText';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { openPlayerCard } from '../../popups/player/openPlayerCard';

/**
 * Names as `playerRow` gives them; a row built from `playerFace` alone has to bring its own
 * `lab_status`.
 */
interface PlayerRow {
  img_frame: Node;
  img_icon: Picture;
  img_circle: Picture;
  lab_lv: Label;
  lab_name: Label;
  lab_fight: Label;
  lab_status: Label;
}

const ONLINE = '#23a600';
const OFFLINE = '#c46100';

/** Fills a `playerRow`; its head opens the player's card. `power` is the text of the power, shortened unless given. */
export function showPlayerRow(
  row: PlayerRow,
  player: Pick<
    PlayerSummary,
    'playerCode' | 'nickname' | 'level' | 'power' | 'online' | 'offline' | 'head' | 'headFrame'
  >,
  power: string | number = CfgUtil.formatNum(player.power),
): void {
  const { online, offline } = player;
  getHeadByPlayerInfo(row.img_icon, row.img_circle, player);
  row.lab_lv.text = `${player.level}`;
  row.lab_name.text = player.nickname;
  row.lab_fight.text = UIText.TEXT_FRIEND_INFO4 + power;
  // Online takes entry 1. Offline with `offline` 0 takes entry 0, as there is no time to tell; any
  // other `offline` goes to `getTimeStatus`.
  row.lab_status.text = online || !offline ? UIText.TEXT_FRIEND_INFO3[Number(online)]! : getTimeStatus(offline);
  row.lab_status.color = online ? ONLINE : OFFLINE;
  onTap(row.img_frame, row, openPlayerCard, [player.playerCode]);
}
