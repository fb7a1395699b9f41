/*
 * Shows the game to the account 'middle' in two states, the city and the campaign.
 */
import { MainMenuBtnType, openArea } from '../../../../ui/helper/mainMenu';
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'middle',
  standing: true,
  open: () => openArea(MainMenuBtnType.TYPE_主城),
  states: { campaign: { open: () => openArea(MainMenuBtnType.TYPE_征战) } },
});
