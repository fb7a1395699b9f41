/** Somebody who has never played, in a real browser: from the opening story to the end of the guide. */
import { expect, test } from 'vitest';
import type { ServiceHub } from '../../client/core/hub/ServiceHub';
import { commandClass } from '../../protocol/codec';
import { GuideSaveResponse, Parcal, type ResultInfo } from '../../protocol/messages';
import { campaignOf } from '../../server/rules/campaign/campaign';
import { testServer } from '../../server/testServer';
import { MORNING } from '../pinnedServer';
import { SMALL, testBrowser } from './testBrowser';

declare const qv: typeof ServiceHub;

/** Story and fights take minutes, so time runs so much faster for the server and for the game's frames. */
const PACE = 5;
const HURRY = `{
  const [next, since] = [requestAnimationFrame, performance.now()];
  requestAnimationFrame = (frame) => next((now) => frame(since + (now - since) * ${PACE}));
}`;
/** What shows that a tap is due, and what is tapped; the uppermost first. */
const TAPS = [
  ['GuideChangeNameLayer', 'GuideChangeNameLayer btn_create'],
  ['GameGuideLayer', 'GameGuideLayer imgbg'],
  ['SummonEffectLayer', 'SummonEffectLayer'],
  ['NewTaskExLayer ui_effect', 'NewTaskExLayer img_click'],
] as const;

const server = testServer({ now: () => MORNING + Math.round(performance.now() * PACE) });
const browser = testBrowser();

test('the story, a name, and then only the ring and the dialogue lead to stage 6', { timeout: 600_000 }, async () => {
  const player = await browser.open(server.url, SMALL);
  const { page } = player;
  const refused: string[] = [];
  let isFinished = false;
  page.on('websocket', (socket) =>
    socket.on('framereceived', ({ payload }) => {
      const { proto, data } = Parcal.decode(payload as Buffer);
      const message = commandClass(proto)?.decode(data) as { result?: ResultInfo } | undefined;
      if (message?.result?.number) refused.push(`${message.constructor.name} ${message.result.number}`);
      if (message instanceof GuideSaveResponse) isFinished = message.finish;
    }),
  );
  await player.logIn('traveller');
  await player.tap('LoginLayer btn_start');
  await player.see('GameStartLayer');
  await page.evaluate(HURRY);

  while (!isFinished) {
    for (const [sign, target] of TAPS) {
      const [due] = (await player.find(sign)).length > 0 ? await player.find(target) : [];
      if (!due) continue;
      await page.mouse.click(due.x + due.width / 2, due.y + due.height / 2);
      break;
    }
    await page.waitForTimeout(50);
    expect([refused, player.faults]).toEqual([[], []]);
  }

  const code = await page.evaluate(() => qv.player.info.code);
  const reached = server.game.turn((turn) => {
    const guided = turn.player(code);
    return [guided.profile.named, guided.roster.heroes.length, campaignOf(guided).mapId];
  });
  expect(reached).toEqual([true, 6, 6]);
});
