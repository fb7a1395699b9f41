import { every } from '../game/jobs';
import { noteFinished } from '../rules/tasks';

/** Who finishes a task hears of it, whatever it was that finished it. */
every(1000, (turn) => {
  for (const code of turn.online) noteFinished(turn.player(code), turn.now);
});
