import type { SummonPoolRow, SummonTermsRow } from '../../../../../content/tables/city/summonPools';
import type { SummonPoolType } from '../../../../../protocol/enums/shop';
import { GachaHeroRequest, GuideGachaRequest } from '../../../../../protocol/messages';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { BaseMgr } from '../../../../net/BaseMgr';
import { operation } from '../../../../net/operation';

/** The pools of the summoning circle and its requests. It keeps nothing, and so is no service of the hub. */
export class SummonMgr extends BaseMgr {
  static sendGachaHero = operation(GachaHeroRequest);
  static sendGuideGacha = operation(GuideGachaRequest);

  static getSummonPoolByType(type: SummonPoolType): readonly SummonPoolRow[] {
    return CfgTables.getTable(Res.Json.JSON_SummonPool).getCfgs('type', type);
  }

  static termsOf(type: SummonPoolType): SummonTermsRow {
    return CfgUtil.getJsonDataById(Res.Json.JSON_SummonPoolDate, 'type', type)!;
  }
}
