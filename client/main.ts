import { openPage } from './core/config/openPage';

void openPage(import.meta.env.CHANNEL, async () => {
  const { startGame } = await import('./app/start/startGame');
  await startGame();
});
