import { box } from '../../../../engine/pages/elements';
import { ref, type ScriptEl } from '../../../../engine/pages/page';

/** Where the figures of the idle battle stand. */
export const idleField = () => box('idleScene', { width: 640, height: 1136, mouseEnabled: false });

export const idleFightScript: ScriptEl = [
  'biz/module/war/idle/ZzGuajiFightCtrl',
  { fightScene: ref('idleScene'), boxGuajiDuration: ref('boxDuration') },
];
