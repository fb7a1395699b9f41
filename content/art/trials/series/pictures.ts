/** The scenes of the endless trial and the solo ride. */
import type { Entry } from '../../picture';
import { SCENE_HEIGHT } from '../../scene/summit';
import { ancientRealm } from './ruin';
import { spiritTerrace } from './terrace';

const SCENE = { width: 640, height: SCENE_HEIGHT, scale: 1.5 };

export const entries: Entry[] = [
  {
    pictures: [
      { ...SCENE, address: 'res/ui/shenjiangshilian_bg.jpg', draw: spiritTerrace },
      { ...SCENE, address: 'res/ui/qianlizoudanqi_bg.png', draw: ancientRealm },
    ],
  },
];
