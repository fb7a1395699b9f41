/*
 * Plays the idle battle inside a whole test game and checks what can be seen of it: figures,
 * damage numbers and loot. The helpers read the live scene anew at each call, and a hit is
 * recognised by loot in the air. The tests cover the rhythm of the waves, changes of formation, a
 * missing stage row, and finally whether stopping leaves nodes or pooled objects behind.
 */
import { expect, test } from 'vitest';
import { chapterLands } from '../../../../../content/tables/campaign/chapterLands';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { heroesOf } from '../../../../core/state/formation';
import { GameData } from '../../../../core/state/GameData';
import { census } from '../../../../engine/nodes/census';
import { Picture } from '../../../../engine/nodes/picture';
import type { MainCityView } from '../../city/main/MainCityView';
import { DamageValue } from '../../fight/stage/DamageValue';
import { HeroState } from '../../fight/stage/HeroState';
import { currentStage, YIELD_ICONS } from '../progress';
import { ZzHeroObj } from './ZzHeroObj';

/**
 * One round of the idle battle: 800 ms until the strike and 2000 ms of rest.
 */
const WAVE_MS = 2800;

const tab = () => GameData.gameLayer!.warLayer;
const ctrl = () => tab().guajiFightCtrl;
/**
 * Includes fallen monsters until their fade is over, unlike the controller's own search by name.
 */
const figures = () => ctrl().fightScene.children.filter((child) => child instanceof ZzHeroObj);
const heroes = () => figures().filter(({ fighter }) => fighter.isLeft);
const monsters = () => figures().filter(({ fighter }) => !fighter.isLeft);
const numbers = () => ctrl().fightScene.children.filter((child) => child instanceof DamageValue);
const loot = () =>
  tab().children.filter((child) => child instanceof Picture && YIELD_ICONS.some((icon) => icon === child.skin));

async function onTheRoad(account = 'middle'): Promise<TestGame> {
  const game = await testGame(account);
  await game.tap('btn_war');
  return game;
}
/**
 * Loot must be gone before this is called again, or it returns at once with the former hit.
 */
const untilHit = (game: TestGame) => game.until(() => loot().length > 0);

test("the formation beats the chapter's monsters, every sixth wave a big one, and the loot flies into the chest", async () => {
  const game = await onTheRoad();
  const { state, atk } = currentStage()!;
  const formation = heroesOf(ServiceHub.player.info.format).map(({ dataId }) => dataId);
  expect(
    heroes()
      .map(({ data }) => data.heroid)
      .sort(),
  ).toEqual(formation.sort());

  // Twelve waves take in two big ones, the sixth and the twelfth.
  for (let wave = 1; wave <= 12; wave++) {
    await untilHit(game);
    const fallen = monsters();
    expect(wave % 6 ? [1] : [4, 5, 6, 7], `wave ${wave}`).toContain(fallen.length);
    expect(fallen.some(({ fighter }) => fighter.isActive)).toBe(false);
    expect(new Set(fallen.map(({ data }) => data.heroid)).size).toBe(1);
    expect(chapterLands[state - 1]!.monster).toContain(fallen[0]!.data.heroid);
    // The blow began at 800 ms, so one hero is still striking when the first monster arrives, at
    // 1000 ms or later.
    expect(heroes().filter(({ fighter }) => fighter.curState === HeroState.STATE_ATTACK)).toHaveLength(1);
    expect(numbers()).toHaveLength(fallen.length);
    for (const { lab_damage } of numbers()) {
      expect(Number(lab_damage.text)).toBeGreaterThanOrEqual(atk[0]);
      expect(Number(lab_damage.text)).toBeLessThanOrEqual(atk[1]);
    }
    // Four icons make four pieces for each monster: a wave of five leaves twenty.
    expect(loot()).toHaveLength(4 * fallen.length);

    // The piece is kept past its own end, so that its last x and y tell where the flight finished.
    const piece = loot()[0]!;
    await game.until(() => loot().length === 0);
    const { x, y } = tab().toStage(piece.x, piece.y);
    expect(ctrl().boxGuajiDuration.contains(x, y)).toBe(true);
    expect(monsters()).toEqual([]);
  }
});

test('the heroes follow the formation only while the battle runs, and waves come without any', async () => {
  const game = await onTheRoad();
  const { info } = ServiceHub.player;
  const change = (format: typeof info.format) => {
    info.format = format;
    DataEvents.emit(GameEvent.Event_CHANGE_HEROS);
  };
  // One hero in the last slot has to stand in that slot's place but be named "0". NB1 is not among
  // the six slots and must add no figure.
  change({ BD: info.heros[0]!, NB1: 'artifact' });
  expect(heroes()).toMatchObject([{ name: '0', x: 70, y: 700 }]);

  ctrl().setFightRun(false);
  // Emitted while the battle is stopped, this must bring no hero back.
  change({ FU: info.heros[0]! });
  expect(figures()).toEqual([]);

  change({});
  ctrl().setFightRun();
  // The repeated start must do nothing; otherwise two monsters would be on the road.
  ctrl().setFightRun();
  expect(figures().map(({ name }) => name)).toEqual(['enemy']);
  // By now the first monster has fallen and faded, and the one found belongs to the next wave.
  await game.pass(WAVE_MS + 100);
  expect(figures().map(({ name }) => name)).toEqual(['enemy']);
});

test('without a stage row monsters fall without a number', async () => {
  const game = await onTheRoad();
  // Takes away the stage row, and with it the damage range.
  GameData.gameData.game.curMapData = null;
  await untilHit(game);
  expect(numbers()).toEqual([]);
});

test('hidden it stands still with no loot in the air, and neither ten minutes nor fifty changes of screen leave anything behind', async () => {
  const game = await onTheRoad();
  const screen = GameData.gameLayer!;
  // Leaves at the moment of a hit, when figures fade and loot flies. Loot must vanish at once,
  // while fading figures get two rounds of time before the scene has to be empty and the census is
  // taken.
  const leave = async () => {
    await untilHit(game);
    screen.switchCityLayer();
    expect(loot()).toEqual([]);
    await game.pass(2 * WAVE_MS);
    expect(ctrl().fightScene.children).toEqual([]);
    return census();
  };
  // Those who stroll through the city come and go by chance.
  (screen.cityLayer as MainCityView).box_mid.destroy();
  // The pools grow until they have served the biggest wave of each monster.
  Object.assign(ctrl(), { bigWaveNum: '7,7', waveToBig: 0 });
  const met = new Set<number>();
  // Waits until a full wave of each of the chapter's monsters has been seen, so that the pools
  // have reached their largest size before the first census.
  await game.until(() => {
    const wave = monsters();
    if (wave.length === 7) met.add(wave[0]!.data.heroid);
    return met.size === chapterLands[currentStage()!.state - 1]!.monster.length;
  }, 300_000);
  const before = await leave();

  Object.assign(ctrl(), { bigWaveNum: '4,7', waveToBig: 5 });
  screen.switchWarLayer();
  // Ten minutes hold about 214 rounds of 2800 ms.
  await game.pass(600_000);
  expect(await leave()).toEqual(before);

  // Left while monsters walk, while they fall, and while loot flies.
  for (let change = 0; change < 50; change++) {
    screen.switchWarLayer();
    // The stay goes through 100, 450, 800, 1150 and 1500 ms, so the change of screen cuts the
    // round at five different moments.
    await game.pass(100 + (change % 5) * 350);
    screen.switchCityLayer();
    await game.pass(1500);
  }
  screen.switchWarLayer();
  // The same census as before the fifty changes means that no cut left anything over.
  expect(await leave()).toEqual(before);
}, 120_000);
