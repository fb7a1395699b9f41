/*
 * Sets up the main city for tests with hand-made tables and state. Importing the module already
 * registers the controller classes by path; `testCity` then fills the tables, the player data and
 * the service hub, in that order. The view itself is built later, by the returned `enter`, so a
 * test can still change the player or the spy in between.
 */
import { vi } from 'vitest';
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { openTables } from '../../../../core/cfg/testTables';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { PlayerProfile } from '../../../../core/state/PlayerProfile';
import { classes } from '../../../../engine/base/classes';
import { CityPlaces } from '../../../../ui/tables/CityScape';
import { startTestViews } from '../../../../ui/view/testView';
import { RedPointCtrl } from '../../../common/component/RedPointCtrl';
import { McHeroesCtrl } from '../heroes/McHeroesCtrl';
import { MainCityView } from './MainCityView';
import { McBuildingCtrl } from './McBuildingCtrl';
import { McFloatBtnCtrl } from './McFloatBtnCtrl';
import { McMainCtrl } from './McMainCtrl';
import { McScrollCtrl } from './McScrollCtrl';

classes.add('biz/common/component/RedPointCtrl', RedPointCtrl);
classes.add('biz/module/city/heroes/McHeroesCtrl', McHeroesCtrl);
// The path ends in the class's own `name`, so renaming one of these three classes also changes the
// key it is registered under.
for (const of of [McMainCtrl, McScrollCtrl, McFloatBtnCtrl]) classes.add(`biz/module/city/main/${of.name}`, of);
classes.add('biz/module/city/main/McBuildingCtrl', McBuildingCtrl);

interface Gate {
  playerlv: number;
  wordlv: number;
}

/** The buildings' gates; everything else is open from the start. */
const GATES: Readonly<Record<number, Gate>> = {
  10008: { playerlv: 90, wordlv: 35 },
  10015: { playerlv: 20, wordlv: 1 },
};

/** The city for a player of this level, not yet on the stage. */
export function testCity(level = 1, activities: readonly object[] = []) {
  const all = startTestViews();
  // Function ids are 10000 plus the module number: 10015 gives `modular` 15, with level 20 from
  // `GATES`. An id without an entry there gets 1 for both levels.
  const gate = (id: number) => ({
    id,
    name: `f${id}`,
    modular: id - 10000,
    ...(GATES[id] ?? { playerlv: 1, wordlv: 1 }),
  });
  // Building rows and function rows both come from `CityPlaces`, so a new place gets its pair
  // without a change here.
  openTables({
    [Res.CONFIG.MC_BUILDING]: Object.fromEntries(
      CityPlaces.map(({ id, res }) => [id, { id, res, offset: [], func: { view: `View${id}` } }]),
    ),
    [Res.Json.JSON_Function]: [...CityPlaces.map(({ id }) => id), 10000 + FuncModule.TYPE_日常].map(gate),
    [Res.Json.JSON_ActControl]: activities,
  });
  const info = new PlayerProfile();
  info.level = level;
  GameData.gameData.player = info;
  GameData.gameData.game.worldLevel = 1;
  const showView = vi.fn();
  // The hub is shared by the whole module graph, so a second call of `testCity` replaces the
  // player and the spy of the first.
  Object.assign(ServiceHub, { player: { info }, ui: { showView }, action: { getActionList: () => [] } });
  const enter = () => {
    const city = all.stage.addChild(new MainCityView());
    all.step(20);
    return city;
  };
  return { ...all, info, showView, enter };
}
