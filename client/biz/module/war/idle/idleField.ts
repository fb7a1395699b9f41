import { box } from '../../../../engine/pages/elements';
import { ref, type ScriptEl } from '../../../../engine/pages/page';

/** Where the figures of the idle battle stand: so low that the upper ones keep their heads clear of the buttons. */
export const idleField = () => box('idleScene', { y: 36, width: 640, height: 1136, mouseEnabled: false });

export const idleFightScript: ScriptEl = [
  'biz/module/war/idle/ZzGuajiFightCtrl',
  {
    heroPos: ['180,480', '180,610', '180,740', '70,460', '70,590', '70,720'],
    heroOffset: '0,-20',
    bigWaveNum: '4,7',
    waveToBig: 5,
    roleScale: 1,
    fightScene: ref('idleScene'),
    boxGuajiDuration: ref('boxDuration'),
  },
];
