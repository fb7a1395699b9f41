/*
 * Fills the player's page from the game data when it opens, and leads on to the renaming dialog,
 * the catalogue of looks and the hero cards. Events redraw the portrait and the red marks while it
 * is open. The region drop-downs are run by a RegionChooser, whose choice is sent when the page
 * closes.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import type { HeroRecord } from '../../../../protocol/messages';
import { GameConfig } from '../../../core/config/GameConfig';
import { RoleShowInfoType } from '../../../core/enums/popups';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { checkHaveGang } from '../../../core/general/lookUps';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { getHeadImg } from '../../../core/general/widgets/heads';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { SoundMgr } from '../../../core/sound/SoundMgr';
import { heroesOf } from '../../../core/state/formation';
import { GameData } from '../../../core/state/GameData';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import { LoginViewType } from '../../../ui/helper/reloadGame';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { ItemGridCtrl } from '../../common/component/ItemGridCtrl';
import { copyText } from '../../common/copyText';
import { isRed } from '../../common/redPoint/isRed';
import { ChangeTabType } from './looks/lookKinds';
import { UI_jiaosexinxi } from './PlayerInfoLayer.page';
import { RegionChooser } from './RegionChooser';

const ABOVE = { showType: UI_SHOW_TYPE.TYPE_POPUP, zorder: UI_ZORDER.ZORDER_3rd_UI };

/** The player's own page. */
@gameview('PlayerInfoLayer')
export class PlayerInfoLayer extends UI_jiaosexinxi {
  /**
   * Created right after super(), when the elements that it fills and listens to already exist.
   */
  private readonly region = new RegionChooser(this);

  constructor() {
    super();
    DataEvents.on(GameEvent.Event_HEAD, this, this.showHead);
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showRedPoints);
    this.wireTaps();
    this.showTexts();
    this.showSound();
    this.showHead();
    this.lst_hero.onRender(this, this.showHero).array = heroesOf(GameData.gameData.player.format);
    this.showRedPoints();
  }
  /**
   * Saving here sends a changed region once, however many choices were tried while the page was
   * open.
   */
  override onClosed(): void {
    this.region.save();
  }

  private wireTaps(): void {
    btnAddClick(this.img_changehead, this, this.openChanger, [ChangeTabType.HEAD]);
    btnAddClick(this.btn_xingxiang, this, this.openChanger, [ChangeTabType.AVATAR]);
    btnAddClick(this.btn_chenghao, this, this.openChanger, [ChangeTabType.TITLE]);
    btnAddClick(this.btn_gaiming, this, () => ServiceHub.ui.showView({ name: UIName.UI_Name_ChangeName, ...ABOVE }));
    btnAddClick(this.btn_sound, this, this.toggleSound);
    btnAddClick(this.btn_copyid, this, () => copyText(GameData.gameData.playerCode));
    const logOut = () => ServiceHub.game.toLogin(LoginViewType.Logout);
    btnAddClickWithName(this.btn_switch, this, logOut, UIText.TEXT_SETTING_BTN_LAB_1);
    btnAddClickWithName(this.btn_quit, this, logOut, UIText.TEXT_SETTING_BTN_LAB_2);
    // Both buttons do the same logout and are offered only with the debug setting on.
    for (const button of [this.btn_switch, this.btn_quit]) button.visible = Boolean(GameConfig.debug);
  }
  private openChanger(tab: ChangeTabType): void {
    ServiceHub.ui.showView({ name: UIName.UI_Name_Change, args: [tab], ...ABOVE });
  }

  private showTexts(): void {
    // The as const keeps n to the literals 1 to 6, so that lab_1 to lab_6 and their texts are
    // checked as real names.
    for (const n of [1, 2, 3, 4, 5, 6] as const) this[`lab_${n}`].text = UIText[`TEXT_PLAYERINFO_LAB_${n}`];
    const { player, playerCode } = GameData.gameData;
    // ChangeNameLayer rewrites this label itself after a rename.
    this.lab_name.text = player.name;
    this.lab_lv.text = `${player.level}`;
    this.lab_gangname.text = checkHaveGang() ? player.gangName : UIText.TEXT_PLAYERINFO_LAB_9;
    this.lab_server.text = player.serverName;
    this.lab_qq.text = UIText.TEXT_SETTING_LAB_5;
    this.lab_qq.visible = !GameConfig.isShenHe;
    this.lab_id.text = UIText.TEXT_PLAYERINFO_LAB_8 + playerCode;
  }
  private showHead(): void {
    getHeadImg(this.img_head);
  }
  private showRedPoints(): void {
    // One mark on the portrait serves two tabs of the catalogue, heads and frames.
    this.img_headRed.visible = isRed('主公_头像切页', '主公_头像框切页');
    this.img_avatarRed.visible = isRed('主公_形象切页');
    this.img_titleRed.visible = isRed('主公_称号切页');
  }

  private toggleSound(): void {
    // Only 1 counts as on: 1 becomes 0, and another value becomes 1.
    SoundMgr.changeSound(SoundMgr.config.gameIsSound === 1 ? 0 : 1);
    this.showSound();
  }
  private showSound(): void {
    const { gameIsSound } = SoundMgr.config;
    this.btn_sound.gray = gameIsSound === 0;
    // The setting is itself the index of the caption; an index without a text leaves the label
    // empty.
    this.lab_sound.text = UIText.TEXT_PLAYERINFO_LAB_7[gameIsSound] ?? '';
  }

  private showHero({ img_bg, dataSource: hero, index }: CellOf<PlayerInfoLayer['lst_hero'], HeroRecord>): void {
    const showCard = { thisObj: this, func: this.showHeroCard, args: [hero] };
    // The cell gets a copy of the record with the reward type added, so the hero in the line-up
    // keeps its own shape. The handler is passed the record without that addition.
    img_bg.script(ItemGridCtrl)!.setData({ ...hero, type: RewardType.TYPE_HERO }, index, showCard);
  }
  private showHeroCard(hero: HeroRecord): void {
    // The view takes one argument, a pair of hero and kind, hence the double brackets.
    const args = [[hero, RoleShowInfoType.TYPE_ALL]] as const;
    // The zorder must follow the spread, or ABOVE would put back its own.
    ServiceHub.ui.showView({ name: UIName.UI_Name_RoleShowInfo, args, ...ABOVE, zorder: UI_ZORDER.ZORDER_4th_UI });
  }
}
