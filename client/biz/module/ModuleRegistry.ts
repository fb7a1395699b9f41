import type { Node } from '../../engine/nodes/node';
import { GloryWarModule } from './honor/GloryWarModule';

/** The features that declare their service themselves. It joins the root layer after those of the game manager. */
export const ModuleRegistry = {
  modules: { glorywar: GloryWarModule },

  init(root: Node): void {
    for (const { service } of Object.values(ModuleRegistry.modules)) if (!root.script(service)) root.addScript(service);
  },
};
