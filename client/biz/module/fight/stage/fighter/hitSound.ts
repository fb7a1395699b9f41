import { Res } from '../../../../../core/res/Res';
import { SoundMgr } from '../../../../../core/sound/SoundMgr';
import type { Node } from '../../../../../engine/nodes/node';
import { timers } from '../../../../../engine/time/timers';

const isSeen = (node: Node | null): boolean => !node || (node.visible && isSeen(node.parent));
const play = () => SoundMgr.playEffect(Res.Sound.sound_hero_hit);

/** One sound for all whom the same blow hits, and none from a campaign that fights on behind another tab. */
export function playHitSound(hero: Node): void {
  if (isSeen(hero)) timers.callLater(SoundMgr, play);
}
