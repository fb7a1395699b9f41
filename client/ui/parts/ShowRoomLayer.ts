/*
 * Fills the show room dialog, mostly with fixed samples, by handing its named nodes to the show
 * functions and list renderers of the parts. Opening fills the shelves once, hidden or not; after
 * that a change of tab only switches which shelf is visible. Hero rows come from the tables and
 * the head picture from the player's record, so both must be ready before the view opens.
 */
import { RewardType } from '../../../protocol/enums/reward';
import { CfgTables } from '../../core/cfg/CfgTables';
import { getHeadImg } from '../../core/general/widgets/heads';
import { flushGameTab, SetGameTab } from '../../core/general/widgets/tabs';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { now } from '../../core/utils/time';
import { gameview } from '../view/gameview';
import { showCountdown } from './controls/showCountdown';
import { showCost } from './goods/showCost';
import { showRewards } from './goods/showRewards';
import { HeroPicker } from './heroes/HeroPicker';
import { showHeroCard } from './heroes/showHeroCard';
import { nameWithServer } from './players/serverNames';
import { showPedestal } from './players/showPedestal';
import { showOwnBand, showRankRow } from './players/showRanks';
import { showBoxBar } from './progress/showBoxBar';
import { showChanges } from './progress/showChanges';
import { showTask } from './progress/showTask';
import { UI_showRoom } from './ShowRoomLayer.page';

const { TYPE_DIAMOND, TYPE_GOLD, TYPE_ITEM, TYPE_HERO, TYPE_EQUIP, TYPE_碎片, TYPE_魂玉 } = RewardType;

/** All parts that pages are made of, filled as views fill them. */
@gameview('ShowRoomLayer')
export class ShowRoomLayer extends UI_showRoom {
  /**
   * Codes of the heroes picked by tapping. A code is a place in the full hero table, not in the
   * shown list, so a choice stays with its hero when another camp is shown.
   */
  private readonly chosen = new Set<string>();

  override onOpened(): void {
    this.tab_shelf.on('change', this, this.showShelf);
    // The listener hears changes only, so the shelf of the starting tab is set by hand; without
    // this all six would keep the visibility they were built with.
    this.showShelf(this.tab_shelf.selectedIndex);
    this.showCells();
    this.showHeroes();
    this.showRows();
    this.showHints();
    this.showContests();
  }

  showShelf(index: number): void {
    const { img_shelf1, img_shelf2, img_shelf3, img_shelf4, img_shelf5, img_shelf6 } = this;
    // The order here must be that of the tabs. An index outside 0 to 5, such as -1, hides every
    // shelf.
    for (const [place, shelf] of [img_shelf1, img_shelf2, img_shelf3, img_shelf4, img_shelf5, img_shelf6].entries())
      shelf.visible = place === index;
  }

  private showCells(): void {
    showRewards(this.list_item, rewards());
    showCost(this.img_cost, this.lab_cost, { type: TYPE_GOLD, id: -1, count: 20_000 });
    showCost(this.img_cost2, this.lab_cost2, { type: TYPE_DIAMOND, id: -1, count: 0 });
    this.img_price.skin = 'tongyong/xiao_yuanbao.png';
    this.lab_price.text = '680';
    const rows = [20, 40, 60, 80, 100].map((points, index) => ({ id: index + 1, points }));
    // With 50 points chest 1 is claimed, chest 2 at 40 is full and waits, and the last three are
    // out of reach, so each state is on view.
    const chests = { rows, needed: (row: { points: number }) => row.points, progress: 50, claimed: [1] };
    const nothing = () => {};
    showBoxBar(this.box_chests, chests, this, nothing, nothing);
  }

  private showContests(): void {
    const { head, avatar } = ServiceHub.player.info;
    const looks = { head: head.imgID, headFrame: head.frameID, avatar: Number(avatar) };
    const playerInfo = { ...looks, nickname: '云中君', level: 98, power: 268_000, serverId: 12 };
    showPedestal(this.box_first, playerInfo, { above: '第1名', name: nameWithServer(playerInfo), note: '战力:26万' });
    showPedestal(this.box_second);
    this.lab_times.text = '3';
    this.lab_buytimes.text = '20';
    showRankRow(this, { rank: 128, playerInfo }, 1860, { withServer: true });
    const itemValue = [{ type: TYPE_DIAMOND, id: -1, count: 200 }];
    // Rank 128 lies between 101 and 200, so the band fits the rank shown.
    showOwnBand(this, 128, { id: 1, rankingmin: 101, rankingmax: 200, itemValue });
  }

  private showHeroes(): void {
    // The hero id is the last entry of a row's condition. Stars run from 1 to 13 and begin again,
    // so index 12 has 13 and index 13 has 1, while the level grows by one with each row.
    const heroes = CfgTables.getTable(Res.CONFIG.HERO_COLLECTION)
      .getArray()
      .map(({ condition }, index) => ({
        code: `${index}`,
        dataId: condition.at(-1)!,
        star: 1 + (index % 13),
        level: 1 + index,
      }));
    const picker = new HeroPicker(this.box_camp, this.list_hero, {
      isChosen: ({ code }) => this.chosen.has(code),
      pick: ({ code }) => {
        // The delete tells whether the code was there, so one tap adds it and the next takes it
        // out. The refresh must follow, since the set itself tells the cells nothing.
        if (!this.chosen.delete(code)) this.chosen.add(code);
        picker.refresh();
      },
    });
    picker.show(heroes);
    // Indexes 4 to 9 of the table, which have 5 to 10 stars.
    this.list_card.onRender(this, (card) => showHeroCard(card, card.dataSource)).array = heroes.slice(4, 10);
    getHeadImg(this.img_head1, 21101, this.img_headFrame1, 1);
    getHeadImg(this.img_head2, 21102, this.img_headFrame2, 2);
    this.lab_headLevel1.text = this.lab_headLevel2.text = '58';
    showChanges(this.list_change, [
      { name: '攻击', before: 18_640, after: 19_215 },
      { name: '速度', before: 862, after: 862 },
    ]);
  }

  private showRows(): void {
    const gifts = rewards().slice(0, 4);
    // The gifts are cut shorter each time, so the rows hold four, three and two rewards.
    const tasks = [
      { title: '通关野外第20关', progress: '20/20', rewards: gifts, canget: 1 },
      { title: '完成3次悬赏', progress: '1/3', rewards: gifts.slice(1), canget: 3 },
      { title: '登录游戏', progress: '1/1', rewards: gifts.slice(2), canget: 2 },
    ];
    const nothing = () => {};
    this.list_task.onRender(this, (row) => showTask(row, row.dataSource, { get: nothing, go: nothing })).array = tasks;
    this.list_pack.onRender(this, (row) => {
      // Index 1, the second row, is the sold one. What depends on it is set in both cases, so a
      // row node drawn again for other data keeps nothing old. The values of the array are not
      // read; its length makes two rows.
      const sold = row.index === 1;
      row.lab_name.text = '登仙礼包';
      row.lab_limit.text = sold ? '限购1/1' : '限购0/1';
      row.btn_buy.label = '￥6';
      row.btn_buy.visible = !sold;
      row.img_sold.visible = sold;
      row.img_off.visible = !sold;
      row.lab_off.text = '3折';
      showRewards(row.list_reward, gifts);
    }).array = [1, 2];
  }

  private showHints(): void {
    const bars = [this.prg_green, this.prg_gold, this.prg_red, this.prg_blue];
    for (const [index, bar] of bars.entries()) bar.value = 0.3 + index * 0.2;
    SetGameTab(this.box_tabs, 'lab_tab', 'btn_tab', ['个人', '宗门', '跨服'], this, () => {});
    flushGameTab(this.box_tabs, 'lab_tab', 'btn_tab', 1);
    this.lab_green.text = '620/1000';
    // 93,784,000 ms are 1 day, 2 hours, 3 minutes and 4 seconds, so each unit shows a different
    // number.
    showCountdown(this.lab_time, now() + 93_784_000, { text: '%s后刷新' });
    this.lab_talk.text = '大人，今日的宝物已备好，请挑选！';
    this.box_none.visible = true;
  }
}

/**
 * A function, so that each call gives new objects and one list cannot change those of another.
 * Diamonds and gold have id -1 here; the other kinds carry an id of their own.
 */
const rewards = () => [
  { type: TYPE_DIAMOND, id: -1, num: 500 },
  { type: TYPE_GOLD, id: -1, num: 360_000 },
  { type: TYPE_ITEM, id: 101, num: 12 },
  { type: TYPE_ITEM, id: 102, num: 1 },
  { type: TYPE_HERO, id: 2110101, num: 1, star: 5, level: 60 },
  { type: TYPE_HERO, id: 2110101, num: 1, star: 12, level: 200 },
  { type: TYPE_EQUIP, id: 11100, num: 2 },
  { type: TYPE_碎片, id: 8001, num: 30 },
  { type: TYPE_魂玉, id: 101, num: 1 },
];
