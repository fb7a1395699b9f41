import type { Playback } from '../../../../../protocol/messages';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { removeObject } from '../../../../core/utils/array';
import { onReset } from '../../../../engine/base/reset';

/**
 * A battle whose report has come and which is not settled yet. There is one for each battle type, and behind it those
 * that only have their result to show.
 */
export interface FightInfo {
  playback: Playback;
  /** Actions already shown: a view that is opened later goes on from there. */
  actCount: number;
  /** When the last of them began. */
  actTime?: number;
  /** Shows the result of a battle that was paid as it was fought, once its time is over. */
  outcome?(): void;
  /** A view shows it now. */
  isPlaying?: boolean;
  /** False for what is played once: the background does not settle it. */
  loopCheck?: boolean;
}

const TAG = '[fight]';
const NOT_SHOWN = { actCount: 0, actTime: undefined };

/** In the order in which they came. */
export const currFights: FightInfo[] = [];
const byType = new Map<number, FightInfo>();
let playing: FightInfo | null = null;

export const currPlayingFight = () => playing;

export const getFightInfo = (type: number) => byType.get(type);

/** A battle of this type, or any. */
export const isFighting = (type?: number) => (type ? byType.has(type) : currFights.length > 0);

/** Merges the fields into the record of the type. With `add` they become that record where there is none. */
export function setFightInfo(type: number, fields: Partial<FightInfo>, add = false): FightInfo | null {
  if (typeof type !== 'number' || !fields) return refuse('非法参数: ', type, fields);
  let known = byType.get(type);
  if (!known && !add) return refuse('找不到指定类型的战场信息: ', type);
  if (known && fields.playback && fields.playback.battlecode !== known.playback.battlecode) {
    // A result that is still to come outlives the next battle.
    if (known.outcome && add) known = undefined;
    else Object.assign(known, NOT_SHOWN);
  }
  const record = known ? Object.assign(known, fields) : addRecord(type, fields);
  if (!record) return null;
  if (fields.isPlaying) {
    if (playing && playing !== record) playing.isPlaying = false;
    playing = record;
  } else if (fields.isPlaying === false && playing === record) playing = null;
  return record;
}

/** Removes the latest battle of the type, or an earlier one. */
export function rmFightInfo(type: number, record = byType.get(type)): FightInfo | null {
  if (!record) return null;
  if (byType.get(type) === record) byType.delete(type);
  if (playing === record) playing = null;
  // Not by the type of its report: a replay is kept under another one.
  if (currFights.includes(record)) removeObject(currFights, record);
  else console.warn(TAG, '为什么在战场信息列表中没找到？？', type);
  console.debug(TAG, '移除战场信息成功: ', type);
  DataEvents.emit(GameEvent.Event_FightChange, { playback: record.playback, action: 'remove' });
  return record;
}

/** The battles belong to the player who leaves. */
export function clearFights(): void {
  currFights.length = 0;
  byType.clear();
  playing = null;
}
onReset(clearFights);

function addRecord(type: number, fields: Partial<FightInfo>): FightInfo | null {
  const { playback, actCount = 0 } = fields;
  if (!playback) return refuse('添加失败，缺少回放数据: ', fields);
  if (!playback.battletype) {
    console.warn(TAG, '回放数据缺少战斗类型，自动补上: ', type);
    playback.battletype = type;
  } else if (playback.battletype !== type) {
    console.warn(TAG, '回放数据战斗类型与参数的不符，playback: ', playback.battletype, type);
  }
  const record = Object.assign(fields, { playback, actCount });
  byType.set(type, record);
  currFights.push(record);
  console.debug(TAG, '添加战场信息成功: ', type);
  DataEvents.emit(GameEvent.Event_FightChange, { playback, action: 'add' });
  return record;
}

function refuse(...why: unknown[]): null {
  console.warn(TAG, ...why);
  return null;
}
