import { expect, test } from 'vitest';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { testGame } from '../../../../tests/testGame';
import { GameData } from '../../../core/state/GameData';

test('a poster clears only its own badge, and closes by a tap beside it', async () => {
  const game = await testGame('middle');
  await game.open('JiaqunHaopingLayer', [0]);
  expect([GameData.redTips[RedPointId.安卓_好评], GameData.redTips[RedPointId.安卓_加群]]).toEqual([false, true]);
  await game.tap('JiaqunHaopingLayer img_poster');
  await game.pass(500);
  await game.see('JiaqunHaopingLayer');
  await game.tap({ x: 10, y: 500 });
  await game.seeNoMore('JiaqunHaopingLayer');
});
