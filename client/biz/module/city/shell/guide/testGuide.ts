import { type TestGame, testGame } from '../../../../../../tests/testGame';
import { GameData } from '../../../../../core/state/GameData';
import { stage } from '../../../../../engine/nodes/stage';

const FINGER = 'NewTaskExLayer img_click';
const RING = 'NewTaskExLayer ui_effect';
/** A fight and its settlement fit in. */
const PATIENCE = 60_000;

const isOver = () => GameData.isGuideFinish && !GameData.newTaskLay?.visible;

/** A new player who has the story and the naming behind them. */
export async function namedNovice(options?: Parameters<typeof testGame>[1]): Promise<TestGame> {
  const game = await testGame('novice', options);
  game.onServer(({ profile }) => (profile.named = true));
  await game.reload();
  game.toasts.length = 0;
  return game;
}

/** From the opening story, which is skipped, to the first lesson. */
export async function pastTheNaming(game: TestGame): Promise<void> {
  await game.tap('GameStartLayer btn_skip');
  await game.see('GameGuideLayer');
  while (game.find('GameGuideLayer')) await game.tap('GameGuideLayer imgbg');
  await game.tap('GuideFightLayer btnGuideSkip');
  await game.until(() => game.text('GuideChangeNameLayer tit_name'));
  await game.tap('GuideChangeNameLayer btn_create');
  game.toasts.length = game.warnings.length = 0;
}

/** Taps through dialogues and heroes' shows, and waits out fights. The step at which the ring lies; 0 after the guide. */
export async function toNextStep(game: TestGame): Promise<number> {
  const talk = () => game.find('GameGuideLayer') ?? game.find('SummonEffectLayer');
  for (let taps = 0; taps < 100; taps++) {
    await game.until(() => game.find(RING) ?? talk() ?? isOver(), PATIENCE);
    if (game.find(RING)) return GameData.gameGuide!.newtaskid!;
    if (!talk()) return 0;
    await game.tap({ x: stage.width / 2, y: stage.height / 2 });
  }
  throw new Error('The talk does not end');
}

export const tapFinger = (game: TestGame) => game.tap(FINGER);

/** Follows the finger until it lies at this step, or to the end. */
export async function followTo(game: TestGame, last = 0, atStep?: (step: number) => unknown): Promise<void> {
  for (let step = await toNextStep(game); step !== last; step = await toNextStep(game)) {
    if (step === 0) throw new Error(`The guide ended before step ${last}`);
    await atStep?.(step);
    await tapFinger(game);
  }
}
