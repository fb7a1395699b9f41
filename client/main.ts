/*
 * Completes the browser, then gives openPage the callback that starts the game.
 */
import { completeBrowser } from './core/config/olderBrowsers';
import { openPage } from './core/config/openPage';

completeBrowser();
void openPage(import.meta.env.CHANNEL, async () => {
  // A static import would load this module before completeBrowser has run.
  const { startGame } = await import('./app/start/startGame');
  await startGame();
});
