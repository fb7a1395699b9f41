/*
 * Plays the opening of the game against a test server: story, dialogue, staged battle and naming,
 * first at full length, then skipped, broken off, cut from the network and without its pictures.
 * Most tests start from the account 'novice', which meets the story at log-in. Time is passed by
 * the test game, so the waits are in game time.
 */
import { expect, test, vi } from 'vitest';
import { HeartbeatRequest, PlayerNameChangeRequest } from '../../../../../../../protocol/messages';
import { TestPlayer } from '../../../../../../../server/testPlayer';
import { type TestGame, testGame } from '../../../../../../../tests/testGame';
import { GameData } from '../../../../../../core/state/GameData';
import { loader } from '../../../../../../engine/loading/loader';
import { stage } from '../../../../../../engine/nodes/stage';
import { showGameGuide } from '../dialogue/showGameGuide';

/**
 * Notes the two name labels before each tap, as "left|right"; the side that is not speaking is
 * empty. Ends when a tap destroys the dialogue.
 */
async function hearOut(game: TestGame): Promise<string[]> {
  // The intro runs for 12 s before the dialogue opens, hence the longer wait.
  const talk = await game.view('GameGuideLayer', 15_000);
  const speakers = [];
  while (!talk.destroyed) {
    speakers.push(`${talk.lab_name_left.text}|${talk.lab_name_right.text}`);
    await game.tap(talk.imgbg);
  }
  return speakers;
}

test('a new character sees the story, and 杨戬 alone wins the battle before the game begins', async () => {
  const game = await testGame('novice');
  expect(await hearOut(game)).toEqual(['|蚩尤', '杨戬|', '|蚩尤', '杨戬|']);
  // One heartbeat goes out when the layer is made and the next 10 s later, so two prove that the
  // loop runs during the story.
  expect(game.sent(HeartbeatRequest).length).toBeGreaterThanOrEqual(2);
  const fight = await game.view('GuideFightLayer');
  const began = stage.now;
  const standing = () =>
    ['FML', 'FUR', 'FMR', 'FDR', 'BUR', 'BMR', 'BDR'].filter((slot) => fight.getHeroByPos(slot)?.isActive);
  // All seven must have been seen standing first; otherwise a field that is still being filled
  // could pass for a battle that is won.
  await game.until(() => standing().length === 7);
  await game.until(() => standing().length === 1, 40_000);
  expect(standing()).toEqual(['FML']);
  await game.view('GuideChangeNameLayer');
  // A precision of -1 allows less than 5 either way: the battle may take between 20 and 30 s.
  expect((stage.now - began) / 1000).toBeCloseTo(25, -1);
  expect([game.find('GameStartLayer'), game.find('GuideFightLayer')]).toEqual([undefined, undefined]);
  // The staged battle has no type, and nothing else is amiss.
  expect(game.warnings.filter((warning) => !warning.includes('类型'))).toEqual([]);
});

test('story and battle can be skipped, but not the name, which is free', async () => {
  const game = await testGame('novice');
  await game.tap('GameStartLayer btn_skip');
  await hearOut(game);
  await game.tap('GuideFightLayer btnGuideSkip');
  const naming = await game.view('GuideChangeNameLayer');
  // The field stays empty until the server has answered the throw.
  await game.until(() => naming.tit_name.text);
  const thrown = naming.tit_name.text;
  await game.tap(naming.tit_name);
  expect(naming.tit_name.text).toBe('');
  // Losing the focus fires the blur that brings the thrown name back.
  naming.tit_name.focus = false;
  expect(naming.tit_name.text).toBe(thrown);
  const diamonds = GameData.getDiamond();
  // A second player is needed only for a nickname that is already in use; it stays taken after
  // they leave.
  const other = await TestPlayer.join(game.server, 'middle');
  const taken = game.onServer((_, turn) => turn.player(other.code).profile.nickname);
  other.leave();
  // Three names that must fail and one that must pass. The check at the head of each round shows
  // that the failure before it left the layer open. The empty name is stopped in the client, which
  // is why three requests are expected and not four.
  for (const name of ['', '<b>', taken, '云中客']) {
    expect(naming.destroyed).toBe(false);
    naming.tit_name.text = name;
    await game.tap(naming.btn_create);
    await game.pass(500);
  }
  expect(game.sent(PlayerNameChangeRequest).map(({ nickname }) => nickname)).toEqual(['<b>', taken, '云中客']);
  // Each of the three is told its own reason.
  expect(new Set(game.toasts.slice(0, 3)).size).toBe(3);
  await game.seeNoMore('GuideChangeNameLayer');
  expect([GameData.gameData.player.name, GameData.getDiamond()]).toEqual(['云中客', diamonds]);
  await game.view('GameGuideLayer');
});

// The dialogue is not a child of the story, so leaving for the login has to remove both.
test('a story that is broken off leaves no dialogue behind', async () => {
  const game = await testGame('novice');
  await game.tap('GameStartLayer btn_skip');
  await game.view('GameGuideLayer');
  GameData.gameBaseLayer!.switchToLogin();
  await game.pass(1000);
  expect([game.find('GameGuideLayer'), game.find('GameStartLayer')]).toEqual([undefined, undefined]);
});

test.for([
  { isEnd: false, seconds: 40 },
  { isEnd: true, seconds: 10 },
])('a dialogue that nobody taps calls back once, after $seconds s', async ({ isEnd, seconds }) => {
  const game = await testGame('middle');
  const done = vi.fn();
  showGameGuide([1000, {}, done, isEnd]);
  await game.pass(seconds * 1000 - 500);
  expect(done).not.toHaveBeenCalled();
  await game.pass(12_000);
  expect([done.mock.calls.length, game.find('GameGuideLayer')]).toEqual([1, undefined]);
});

// The line is cut twice, in the story and at the naming, and the name must still reach the
// player's data.
test('who loses the line in the story can still choose a name', async () => {
  const game = await testGame('novice');
  await game.cut();
  await game.pass(40_000);
  await game.view('GuideChangeNameLayer', 60_000);
  await game.cut();
  const naming = await game.view('GuideChangeNameLayer');
  await game.until(() => naming.tit_name.text);
  naming.tit_name.text = '云中客';
  await game.tap(naming.btn_create);
  await game.seeNoMore('GuideChangeNameLayer');
  expect(GameData.gameData.player.name).toBe('云中客');
});

// Starts without an account, so that the loader can be changed before the log-in asks for the
// story.
test('when the pictures of the story do not come, a board leads back to the login', async () => {
  const game = await testGame();
  const { fetcher } = loader;
  // Refuses just the pictures of the story's atlas; every other address still goes to the real
  // fetcher.
  loader.fetcher = (address, signal) =>
    address.includes('atlas/cg-') ? Promise.reject(new Error('not there')) : fetcher(address, signal);
  await game.logIn('novice');
  await game.see('closeWeb btn_ok', 60_000);
  expect(game.faults.splice(0)).toEqual([expect.stringContaining('res/atlas/cg.atlas')]);
  // Put back before the board is confirmed, so that the login screen can load what it needs.
  loader.fetcher = fetcher;
  await game.tap('closeWeb btn_ok');
  await game.see('LoginLayer');
});
