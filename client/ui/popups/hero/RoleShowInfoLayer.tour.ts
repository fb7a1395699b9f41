/*
 * Opens the card for a hero of the account, and as a preview from a dataId alone.
 */
import { RoleShowInfoType } from '../../../core/enums/popups';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIName } from '../../tables/UIName';
import { tour } from '../../view/tour';
import type { RoleShowInfoLayer } from './RoleShowInfoLayer';

export default tour<RoleShowInfoLayer>({
  account: 'rich',
  open: () => ServiceHub.ui.showView(UIName.UI_Name_RoleShowInfo, [ServiceHub.player.info.heros[0]!]),
  // showHero fills in the power, for an owned hero only after the answer, so a text here means the
  // card is complete.
  ready: ({ fot_value }) => fot_value.text !== '',
  states: {
    preview: {
      open: () =>
        ServiceHub.ui.showView(UIName.UI_Name_RoleShowInfo, [{ dataId: 2140105 }, RoleShowInfoType.TYPE_BASE]),
    },
  },
});
