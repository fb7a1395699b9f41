import { expect, test } from 'vitest';
import { loader } from '../loading/loader';
import { type Speaker, sound } from './sound';

test('effects are loaded, played at their volume, and always end', async () => {
  const heard: unknown[] = [];
  const speaker: Speaker = {
    playMusic: (url, loops) => heard.push(['music', url, loops]),
    stopMusic: () => heard.push(['stop']),
    setMusicVolume: (volume) => heard.push(['volume', volume]),
    playEffect: (file, volume, done) => {
      heard.push(['effect', file.byteLength, volume]);
      done();
    },
  };
  // Any address but one fails, to show that a lost effect still calls `done`.
  loader.fetcher = async (address) => {
    if (address !== 'hit.wav') throw new Error('404');
    return new ArrayBuffer(7);
  };
  loader.setManifest({ 'city.mp3': 'city-0123456789.mp3' });
  sound.speaker = speaker;
  sound.playMusic('city.mp3');
  sound.muted = true;
  sound.playMusic('');
  const play = (address: string) => new Promise<void>((done) => sound.playEffect(address, done));
  // All three have to end although the sound is muted; otherwise this would wait until the test
  // times out.
  await Promise.all([play('hit.wav'), play('lost.wav'), play('')]);
  sound.muted = false;
  await play('hit.wav');
  // Just one effect is heard, the one after muting ends. Muting shows as a volume of 0, and the
  // empty music path as a stop.
  expect(heard).toEqual([
    ['volume', 0.5],
    ['music', 'city-0123456789.mp3', 0],
    ['volume', 0],
    ['stop'],
    ['volume', 0.5],
    ['effect', 7, 0.5],
  ]);
});
