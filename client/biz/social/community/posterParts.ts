import { img } from '../../../engine/pages/elements';

export const POSTER = { width: 560, height: 840 };

/** Its view stretches it over the whole stage. */
export const backdrop = () => img('imgbg', { centerX: 0, centerY: 0 });
