import { type GuideSegmentRow, guideFlows, guideSegments } from '../../../content/tables/guide/guide';
import type { Player } from '../../game/player';
import { campaignOf } from '../campaign/campaign';

export interface GuideRecord {
  /** The segment; none for the first. */
  guildid?: number;
  /** The step: its flow times 100, and its number. */
  newtaskid?: number;
  changename?: number;
  finish?: boolean;
}

/** The segment after the last one. */
export const OVER = -1;

/** How far the player came in the guide, as the client writes it. */
export const guideOf = (player: Player) => player.doc('guide', () => ({ text: '' }));

export function parseGuide(text: string): GuideRecord | undefined {
  try {
    const record: unknown = JSON.parse(text);
    return typeof record === 'object' && record !== null ? record : undefined;
  } catch {
    return undefined;
  }
}

export const isOver = ({ guildid, finish }: GuideRecord): boolean => guildid === OVER || finish === true;
export const isGuided = (player: Player): boolean => !isOver(parseGuide(guideOf(player).text) ?? {});

/** All that the segment brings has been given: its further steps close pop-ups, which a new start does not show. */
function isDone({ flow }: GuideSegmentRow, stepId = 0): boolean {
  const step = Math.floor(stepId / 100) === flow ? stepId % 100 : 0;
  const left = guideFlows.find(flow)?.action.slice(step) ?? [];
  return left.length > 0 && left.every((action) => action === 'cp');
}

/**
 * The record for a client that starts. That plays its segment again from the first step, so it must be neither one
 * that is done, nor one that waits for a victory which no battle will bring.
 */
export function guideAtStart(player: Player, isFighting: boolean): string {
  const { text } = guideOf(player);
  const record = parseGuide(text) ?? {};
  if (isOver(record) && record.changename) return text;
  if (player.profile.named) record.changename = 1;
  const segment = guideSegments.find(record.guildid ?? 0);
  if (segment && segment.triggerref > campaignOf(player).mapId) {
    if (!isFighting) record.guildid = guideSegments.rows.find(({ next }) => next === segment.id)?.id;
  } else if (segment && isDone(segment, record.newtaskid)) record.guildid = segment.next;
  return text || record.changename ? JSON.stringify(record) : '';
}
