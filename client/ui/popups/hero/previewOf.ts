import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { getHeroBaseData } from '../../../core/general/heroes/heroPreview';
import { Res } from '../../../core/res/Res';
import type { ShownHero } from './RoleInfoLayer';

/** A hero as nobody owns it: with its first star, raised as far as that allows. */
export function previewOf(dataId: number): ShownHero {
  const star = CfgUtil.getJsonDataById(Res.Json.JSON_HeroData, 'id', dataId)?.startcs ?? 1;
  const stage = CfgUtil.getJsonDataById(Res.Json.JSON_HeroGrade, 'id', dataId)?.stagemax ?? 0;
  const level = CfgUtil.getJsonDataById(Res.Json.JSON_HeroStageCost, 'id', stage)?.condition ?? 1;
  const { property, battlepower } = getHeroBaseData({ heroid: dataId, lv: level, advance: stage, starlv: star })!;
  return { base: { dataId, star, level, battlepower }, stage, levelUpper: level, property };
}
