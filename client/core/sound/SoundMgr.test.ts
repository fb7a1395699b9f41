/*
 * Checks SoundMgr through a fake speaker that writes music calls into `heard`, so that their order
 * can be compared.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../../engine/loading/storage';
import { type Speaker, sound } from '../../engine/sound/sound';
import { SoundMgr } from './SoundMgr';

let heard: string[];

beforeEach(() => {
  heard = [];
  sound.speaker = {
    playMusic: (url, loops) => heard.push(`${url} ${loops}`),
    stopMusic: () => heard.push('stop'),
    setMusicVolume() {},
    playEffect: vi.fn(),
  } as Speaker;
});

// Stopping keeps the remembered path, so the third request is skipped. The number after the path
// is 1 for a single run and 0 for a loop.
test('the same music does not begin again, unless asked to', () => {
  SoundMgr.changeSound(1);
  SoundMgr.playBGM('city');
  SoundMgr.playBGM('city');
  SoundMgr.stopBGM();
  SoundMgr.playBGM('city');
  SoundMgr.playBGM('city', false, false);
  SoundMgr.playBGM();
  expect(heard).toEqual(['stop', 'city.mp3 0', 'stop', 'city.mp3 1', 'city.mp3 0']);
});

// A silent request is still remembered, which lets changeSound start it.
test('music asked for in silence is heard once sound is on', () => {
  SoundMgr.playBGM('city');
  expect(heard).toEqual([]);
  SoundMgr.changeSound(1);
  expect([heard, storage.get('gd.gameIsSound')]).toEqual([['city.mp3 0'], '1']);
});
