import { CampType } from '../../../../../protocol/enums/hero';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { CampIcon } from '../../../../core/enums/campIcons';
import { lineOf } from '../../../../core/general/heroes/heroes';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { BaseMgr } from '../../../../net/BaseMgr';

const CAMPS: Readonly<Record<string, readonly unknown[]>> = {
  id: Object.values(CampType),
  icon: CampIcon,
  name: UIText.TEXT_CAMPS,
};

/** What the tables tell of heroes, for all features. */
export class HeroMgr extends BaseMgr {
  protected override initGameAPI(): void {
    ServiceHub.hero = {
      getCampName: (camp) => UIText.TEXT_CAMPS[camp] ?? '',
      getCampInfoList: (field = 'id') => CAMPS[field] ?? [],
      // All forms of a hero share one entry of the hero book.
      getHeroCollectCfgByHeroId: (heroId) => CfgTables.getTable(Res.CONFIG.HERO_COLLECTION).getCfg(lineOf(heroId)),
    };
  }
}
