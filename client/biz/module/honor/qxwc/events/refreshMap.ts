/*
 * Calls sendCmd on the map layer if it is on stage.
 */
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { UIName } from '../../../../../ui/tables/UIName';

export const refreshMap = () => layerIsInStage(UIName.UI_Name_QXWC)?.sendCmd();
