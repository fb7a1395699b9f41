/*
 * Plays through three ways of leaving the city's music and checks that its track, zhucheng, is
 * back after each. The speaker is swapped for one that only notes the track's name, so each step
 * is checked by reading that one variable.
 */
import { expect, test } from 'vitest';
import { passFloor } from '../../../../../server/rules/trial/tower';
import { testGame } from '../../../../../tests/testGame';
import { sound } from '../../../../engine/sound/sound';

const A_FIGHT = 180_000;

test('whatever was heard in a fight, at the altar or before a log-out, the city has its own music again', async () => {
  const game = await testGame('rich');
  let music = '';
  const playMusic = (url: string) => {
    music = /bgm_(\w+)/.exec(url)![1]!;
  };
  sound.speaker = {
    playMusic,
    stopMusic: () => (music = ''),
    setMusicVolume() {},
    playEffect: (_, __, done) => done(),
  };
  await game.open('SummonLayer');
  expect(music).toBe('summon');
  await game.tap('SummonLayer close');
  await game.seeNoMore('SummonLayer');
  expect(music).toBe('zhucheng');

  // The tower floor is marked as passed on the server before the player walks to the tower and
  // fights there.
  game.onServer((player) => passFloor(player, 0));
  await game.tap('MainMenuLayer btn_culture');
  await game.tap({ x: 320, y: 300 });
  await game.open('XiuLianTaLayer');
  await game.tap('XiuLianTaLayer btn_fight');
  await game.tap('BuZhenLayer btn_save');
  await game.see('XiuLianTaFightLayer');
  expect(music).toBe('war');
  await game.see('XiuLianTaWinLayer', A_FIGHT);
  await game.tap('XiuLianTaWinLayer img_click');
  await game.seeNoMore('XiuLianTaFightLayer');
  expect(music).toBe('zhucheng');

  // Without this stop the name would still be zhucheng from the end of the fight, and the last
  // check could pass with no music started.
  sound.stopMusic();
  await game.logOut();
  expect(music).toBe('zhucheng');
});
