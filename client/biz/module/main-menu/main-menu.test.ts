/*
 * Checks that what a player has picked in a view survives a new answer from the server. Each entry
 * of CHOICES names a view, the taps that make the choice and the label that shows it, and one
 * shared test plays them all. The label is read before the taps, after them and once more after
 * the connection is cut and time has passed.
 */
import { expect, test } from 'vitest';
import { FightType } from '../../../../protocol/enums/fight';
import { RewardType } from '../../../../protocol/enums/reward';
import type { Player } from '../../../../server/game/player';
import { artifactsOf } from '../../../../server/rules/artifact/artifacts';
import { addSoul } from '../../../../server/rules/hero/souls';
import { type TestGame, testGame } from '../../../../tests/testGame';
import { GongFangTab } from '../../../core/enums/tabs';

interface Choice {
  prepare?(player: Player): void;
  open: Parameters<TestGame['open']>;
  taps: readonly string[];
  /** The text that tells of the choice. */
  shown: string;
}

const CHOICES: Record<string, Choice> = {
  'the artifact that is looked at': {
    prepare: (player) => void Object.assign(artifactsOf(player), { act: 1 }),
    open: ['ShenQiLayer'],
    taps: ['ShenQiLayer btn_right'],
    shown: 'ShenQiLayer lab_name',
  },
  'a new order of artifacts': {
    open: ['ShenQiFormationLayer', [FightType.TYPE_征战]],
    taps: ['ShenQiFormationLayer list_shenqi[0]'],
    shown: 'ShenQiFormationLayer slot1 lab_round',
  },
  'the number of fusions': {
    // Gives the player 28 pieces of one equipment, so that there is a number which btn_minus can
    // lower.
    prepare: ({ bag }) => void (bag[RewardType.TYPE_EQUIP] = { 11100: 28 }),
    open: ['GongFangLayer'],
    taps: ['GongFangLayer btn_minus'],
    shown: 'GongFangLayer lab_number',
  },
  'the jades in the furnace': {
    // Clears the jades of the 'rich' player first, so that exactly five of one kind are there to
    // fill the furnace.
    prepare(player) {
      player.roster.souls = [];
      for (let count = 0; count < 5; count++) addSoul(player, 102);
    },
    open: ['GongFangLayer', [GongFangTab.SOUL_JADE]],
    taps: ['GongFangLayer btn_fewer', 'GongFangLayer btn_fill'],
    shown: 'GongFangLayer lab_rate',
  },
};

test.each(Object.entries(CHOICES))('%s stays chosen when the server is asked again', async (_, choice) => {
  const { prepare, open, taps, shown } = choice;
  const game = await testGame('rich');
  if (prepare) game.onServer((player) => prepare(player));
  // Lets the change made on the server settle before the view opens.
  await game.settle();
  await game.open(...open);
  await game.settle();
  const before = game.text(shown);
  for (const tap of taps) await game.tap(tap);
  const chosen = game.text(shown);
  // Without this check a tap that did nothing would pass, as the text would be equal at the end
  // anyway.
  expect(chosen).not.toBe(before);
  await game.cut();
  await game.pass(3000);
  expect(game.text(shown)).toBe(chosen);
});
