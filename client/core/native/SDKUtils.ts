import { isMiniGame } from '../config/Channel';
import { miniGame } from './miniGame/platform';

function share(message: { title?: string; query?: string }): void {
  if (isMiniGame()) miniGame().shareAppMessage(message);
}

/** What share buttons ask for. Only mini-games have somebody to share with. */
export const SDKUtils = {
  /** Whoever opens the game from the message starts it with the query. */
  SDKShare: (query?: string) => share({ query }),
  SDKShareHero: (name: string) => share({ title: name }),
};
