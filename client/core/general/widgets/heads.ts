import { Picture } from '../../../engine/nodes/picture';
import { CfgUtil } from '../../cfg/CfgUtil';
import type { RowOf } from '../../cfg/rows';
import { ServiceHub } from '../../hub/ServiceHub';
import { Res } from '../../res/Res';

const NO_HEAD = 'tx/21302.png';
const NO_FRAME = 'txkuang/txkuang.png';

function showHead(image: Picture, id: number): void {
  image.skin = CfgUtil.getJsonDataById(Res.Json.JSON_head, 'id', id)?.icon ?? NO_HEAD;
}
function showFrame(image: Picture, id: number | undefined): void {
  image.skin = CfgUtil.getJsonDataById(Res.Json.JSON_headframe, 'id', id)?.icon ?? NO_FRAME;
}

/** The player's own head, with its frame when that has a picture; or the head and frame with these ids. */
export function getHeadImg(image: Picture, ownFrame?: Picture | null): void;
export function getHeadImg(image: Picture, headId: number, frame?: Picture | null, frameId?: number): void;
export function getHeadImg(
  image: Picture,
  frameOrId?: Picture | number | null,
  frame?: Picture | null,
  frameId?: number,
): void {
  const own = ServiceHub.player.info.head;
  if (frameOrId instanceof Picture) {
    showHead(image, own.imgID);
    showFrame(frameOrId, own.frameID);
  } else {
    showHead(image, frameOrId ?? own.imgID);
    if (frame) showFrame(frame, frameId);
  }
}

/** Another player's head and frame; without a player, one's own. */
export function getHeadByPlayerInfo(
  image: Picture,
  frame: Picture,
  player?: { head: number; headFrame: number } | null,
): void {
  if (player) getHeadImg(image, player.head, frame, player.headFrame);
  else getHeadImg(image, frame);
}

/** Lets the node show a figure, the player's own without an id. */
export function getAvatar(
  node: { source: string },
  id: string | number = ServiceHub.player.info.avatar,
): RowOf<typeof Res.Json.JSON_avatar> | undefined {
  const row = CfgUtil.getJsonDataById(Res.Json.JSON_avatar, 'id', id);
  if (row) node.source = row.animation;
  return row;
}
