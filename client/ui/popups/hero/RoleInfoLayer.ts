/*
 * Shows the figure of one hero, its attributes, and two bonus levels with links to where they
 * belong. The constructor fills everything once from the hero it is given and asks no server. Each
 * bonus row is a record that carries its own click action, so the renderer treats both alike.
 */
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { AttrType } from '../../../../protocol/enums/hero';
import type { HeroDetail, HeroRecord } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { checkFunctionIsOpen } from '../../../core/general/functions';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import type { CellOf, List } from '../../../engine/controls/list';
import { MainMenuBtnType, openArea } from '../../helper/mainMenu';
import { fitFigure } from '../../parts/heroes/fitFigure';
import { UIName } from '../../tables/UIName';
import { ZOrderLevel } from '../../tables/ZOrderLevel';
import { gameview } from '../../view/gameview';
import { type AttributeCell, MainAttributes, showAttributes } from '../showAttribute';
import { UI_shuxingxiangqing } from './RoleInfoLayer.page';

/** A hero of a player, or of the hero book, which knows neither equipment nor bonus levels. */
export type ShownHero = Pick<HeroDetail, 'stage' | 'property'> &
  Partial<Omit<HeroDetail, 'base'>> & { base: Pick<HeroRecord, 'dataId' | 'star' | 'level' | 'battlepower'> };

interface Bonus {
  name: string;
  /** The level, undefined while it is locked. */
  level: number | undefined;
  go(): void;
}

/**
 * Ordered in pairs of an attribute and its counterpart, such as CRIT and CRIT_RESIST, to suit the
 * two columns of list_special. The 14 entries make 7 rows, 42 high each in the 294 of the page.
 */
const SPECIAL = [
  AttrType.CRIT,
  AttrType.CRIT_RESIST,
  AttrType.CRIT_DAMAGE_BONUS,
  AttrType.CRIT_DAMAGE_REDUCE,
  AttrType.CONTROL,
  AttrType.CONTROL_RESIST,
  AttrType.HIT,
  AttrType.DODGE,
  AttrType.HEAL,
  AttrType.HEALED,
  AttrType.PHYSICAL_BONUS,
  AttrType.PHYSICAL_REDUCE,
  AttrType.MAGIC_BONUS,
  AttrType.MAGIC_REDUCE,
];
/** The room for the hero beside the main attributes. */
const FIGURE = { width: 210, height: 152 };
/** Nothing raises these two yet. */
const FIXED = ['tongyong/buff_tongyu.png', 'tongyong/buff_lingya.png'];

/** All attributes of a hero, and the levels that guild and treasure add. */
@gameview('RoleInfoLayer', { zorderLevel: ZOrderLevel.INFO })
export class RoleInfoLayer extends UI_shuxingxiangqing {
  constructor([hero]: readonly [ShownHero]) {
    super();
    // A dataId without a table row gives an empty source.
    this.sk_hero.source = CfgUtil.getJsonDataById(Res.Json.JSON_HeroData, 'id', hero.base.dataId)?.animation ?? '';
    fitFigure(this.sk_hero, FIGURE.height, FIGURE.width);
    showAttributes(this.list_main, MainAttributes, hero.property);
    showAttributes(this.list_special, SPECIAL, hero.property);
    this.showFixed(this.list_fixed);
    // Whether pyx is given at all tells a player's hero from one of the hero book; its size does
    // not matter here. With 0 the buttons stay, with undefined they go.
    const canGo = hero.pyx !== undefined;
    this.list_bonus.onRender(this, (row) => this.showBonus(row, canGo)).array = this.bonusesOf(hero);
  }

  private showFixed(list: List<AttributeCell>): void {
    // The data of a cell is the path of its icon, while its name comes from the text at the same
    // index, so FIXED must keep the order of those texts.
    list.onRender(this, (cell, index) => {
      cell.img_icon.skin = cell.dataSource;
      cell.lab_name.text = UIText.TEXT_ROLEINFO_INFO3[index]!;
      cell.lab_value.text = '0';
    }).array = FIXED;
  }

  /**
   * The defaults turn a missing level into a locked one. The limits differ: uniontech is locked
   * below 0, so 0 reads Lv.0, while pyx is locked at 0 already.
   */
  private bonusesOf({ base, uniontech = -1, pyx = 0 }: ShownHero): Bonus[] {
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_HeroData, 'id', base.dataId);
    const [guild, treasure] = UIText.TEXT_ROLEINFO_INFO4;
    return [
      {
        name: `${guild}${UIText.TEXT_ROLEINFO_INFO5[row?.herotype ?? 0]}`,
        level: uniontech >= 0 ? uniontech : undefined,
        go: () => checkFunctionIsOpen(FuncModule.TYPE_联盟, true) && openArea(MainMenuBtnType.TYPE_联盟),
      },
      {
        name: `${UIText.TEXT_CAMPS[row?.power ?? 0]}${treasure}`,
        level: pyx > 0 ? pyx : undefined,
        // While the function is closed, the sheet stays open; otherwise it closes after the new
        // view is shown.
        go: () => {
          if (!checkFunctionIsOpen(FuncModule.TYPE_玉玺, true)) return;
          ServiceHub.ui.showView(UIName.UI_Name_YuXi);
          this.close();
        },
      },
    ];
  }
  private showBonus(row: CellOf<RoleInfoLayer['list_bonus'], Bonus>, canGo: boolean): void {
    const { name, level, go } = row.dataSource;
    row.lab_name.text = name;
    row.lab_value.text = level === undefined ? UIText.TEXT_ROLEINFO_INFO6 : `Lv.${level}`;
    // The value is the same for both rows, so no row needs its label moved back from 24 to the 134
    // of the page.
    row.btn_go.visible = canGo;
    // Without a button it stands at the edge, as the name does.
    if (!canGo) row.lab_value.right = row.lab_name.x;
    btnAddClick(row.btn_go, this, go);
  }
}
