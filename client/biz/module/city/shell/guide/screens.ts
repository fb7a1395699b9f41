import { gameScreen } from '../../../../../ui/helper/mainMenu';

/** The two main screens as the guide reaches into them; none while they load. */
export const city = () => gameScreen()?.cityLayer.__view ?? undefined;
export const campaign = () => gameScreen()?.warLayer.__view ?? undefined;
