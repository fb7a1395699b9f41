/*
 * Sends one notification for each red point whose state differs before and after a change.
 */
import { TipNotification } from '../../../protocol/messages';
import { differing, onChange } from '../../game/changes';

onChange<Record<string, boolean>>('tips', (player, after, before) => {
  for (const id of differing(before, after)) player.tell(TipNotification, { tip: { id: Number(id), open: after[id] } });
});
