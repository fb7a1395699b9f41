/*
 * Adds a tour state that shows the announcement dialog with a notice of forty lines.
 */
import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import { tour } from '../../ui/view/tour';
import type { AnnouncementLayer } from './AnnouncementLayer';

function openLong(): void {
  const days = Array.from({ length: 40 }, (_, day) => `第${day + 1}天：仙山开放，诸位修士请入座。`);
  // Set before the view opens, because AnnouncementLayer reads it in its constructor.
  GameData.AnnounceStr = days.join('<br/>');
  ServiceHub.ui.showView('AnnouncementLayer');
}

export default tour<AnnouncementLayer>({ account: 'new', states: { long: { open: openLong } } });
