/*
 * Runs two linked drop-downs, provinces and their cities, on the elements of a page it is given.
 * The choice is held here until save compares it with the player's data and sends it. Button
 * clicks toggle the lists, a press elsewhere folds them up, and a newly chosen province brings its
 * first city with it.
 */
import { PlayerRegionChangeRequest } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import type { RowOf } from '../../../core/cfg/rows';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { GameData } from '../../../core/state/GameData';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import type { PointerEvent } from '../../../engine/input/pointer';
import type { Node } from '../../../engine/nodes/node';
import type { UI_jiaosexinxi } from './PlayerInfoLayer.page';

type Page = InstanceType<typeof UI_jiaosexinxi>;
type Province = RowOf<typeof Res.Json.JSON_regiondate>;
type City = RowOf<typeof Res.Json.JSON_regioncity>;

/**
 * Climbs from a node through its parents; the null past the root ends the climb with false.
 */
const isWithin = (node: Node | null, outer: Node): boolean =>
  !!node && (node === outer || isWithin(node.parent, outer));

/** The two drop-downs in which the player says where they are from. */
export class RegionChooser {
  private sheng = GameData.gameData.player.province;
  private shi = GameData.gameData.player.city;
  private readonly page: Page;

  constructor(page: Page) {
    this.page = page;
    page.lab_sheng.text = UIText.TEXT_PLAYERINFO_LAB_11;
    page.lab_shi.text = UIText.TEXT_PLAYERINFO_LAB_12;
    page.lst_sheng.onRender(this, this.showProvince);
    page.lst_shi.onRender(this, this.showCity);
    btnAddClick(page.btn_sheng, this, this.toggleProvinces);
    btnAddClick(page.btn_shi, this, this.toggleCities);
    // The press comes before the click, so with the provinces open a tap on the city button first
    // folds them up and then runs toggleCities.
    page.on('down', this, this.closeUnpressed);
    this.showChoice();
  }

  /** Tells the server, if the choice is not what it has. The game's root view hears the answer. */
  save(): void {
    const { province, city } = GameData.gameData.player;
    // Nothing is sent when both ids are back at their old values, even after other choices in
    // between.
    if (this.sheng === province && this.shi === city) return;
    ServiceHub.net.sendMsg({ req: PlayerRegionChangeRequest, region: this.sheng, city: this.shi }, null, null, false);
  }

  private get ShiArray(): City[] {
    // Filtered at each call, so the result follows a change of province at once.
    return (CfgUtil.getJsonRes(Res.Json.JSON_regioncity) ?? []).filter(({ regionid }) => regionid === this.sheng);
  }
  private showChoice(): void {
    const none = UIText.TEXT_PLAYERINFO_LAB_10;
    // An id that the table does not hold gives the text for no choice.
    this.page.lab_sheng2.text = CfgUtil.getJsonDataById(Res.Json.JSON_regiondate, 'id', this.sheng)?.region ?? none;
    this.page.lab_shi2.text = CfgUtil.getJsonDataById(Res.Json.JSON_regioncity, 'id', this.shi)?.city ?? none;
  }

  private toggleProvinces(): void {
    const { img_sheng, lst_sheng } = this.page;
    img_sheng.visible = !img_sheng.visible;
    if (img_sheng.visible) lst_sheng.array = CfgUtil.getJsonRes(Res.Json.JSON_regiondate) ?? [];
  }
  private toggleCities(): void {
    const { img_shi, lst_shi } = this.page;
    const cities = this.ShiArray;
    // Without a province there is no city to choose from, so that comes first.
    if (cities.length === 0) {
      this.toggleProvinces();
      return;
    }
    img_shi.visible = !img_shi.visible;
    if (img_shi.visible) lst_shi.array = cities;
  }
  /** Its own button is left to close it by the tap, which would else open it again. */
  private closeUnpressed({ target }: PointerEvent): void {
    const { img_sheng, btn_sheng, img_shi, btn_shi } = this.page;
    // Rows in both lists bear this name, and a press on one must leave its list open for the click
    // that chooses it.
    if (target.name === 'img_bg') return;
    for (const [dropDown, button] of [
      [img_sheng, btn_sheng],
      [img_shi, btn_shi],
    ] as const)
      if (!isWithin(target, dropDown) && !isWithin(target, button)) dropDown.visible = false;
  }

  private showProvince({ img_bg, lab_1, dataSource }: CellOf<Page['lst_sheng'], Province>): void {
    lab_1.text = dataSource.region;
    // A cell can be drawn again for another row, so the click bound for the earlier one has to go
    // first.
    img_bg.offPointer().on('click', this, this.chooseProvince, [dataSource]);
  }
  private showCity({ img_bg, lab_1, dataSource }: CellOf<Page['lst_shi'], City>): void {
    lab_1.text = dataSource.city;
    img_bg.offPointer().on('click', this, this.chooseCity, [dataSource]);
  }
  private chooseProvince({ id }: Province): void {
    if (id === this.sheng) return;
    // The province must change first, since ShiArray filters by it. The city table needs at least
    // one row for it, as chooseCity reads the id of the first. That call also redraws both labels.
    this.sheng = id;
    this.chooseCity(this.ShiArray[0]!);
    this.page.img_sheng.visible = false;
  }
  private chooseCity({ id }: City): void {
    if (id === this.shi) return;
    this.shi = id;
    this.showChoice();
    this.page.img_shi.visible = false;
  }
}
