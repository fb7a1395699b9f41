/*
 * Drives the hero view as a player would, against a server whose state the tests set and read
 * directly. Many begin with openOn, which alters the leading hero and the purse and returns
 * readers for the server's side. A test then taps, lets time pass, and compares screen, requests
 * and server state. Together they cover dressing, levels, stages, rebirth, jades, stepping through
 * the list, and the life of the view after closing.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../../../content/tables/goods/itemIds';
import { heroLevels } from '../../../../../../content/tables/hero/heroLevels';
import { Result } from '../../../../../../protocol/enums/result';
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  ChipCompoundRequest,
  HeroInfoRequest,
  HeroLevelUpRequest,
  HeroRebirthConfirmRequest,
  type HeroRecord,
  HeroStageUpRequest,
  HerosRequest,
  HeroTipNotification,
} from '../../../../../../protocol/messages';
import { Deed, doneEver } from '../../../../../../server/game/deeds';
import type { Hero } from '../../../../../../server/game/state';
import { owned } from '../../../../../../server/rules/goods/goods';
import { addSoul } from '../../../../../../server/rules/hero/souls';
import { testGame } from '../../../../../../tests/testGame';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import { census } from '../../../../../engine/nodes/census';
import { stage } from '../../../../../engine/nodes/stage';
import { leaderArgs } from './tourHero';

const { TYPE_GOLD, TYPE_HERO_EXP, TYPE_DIAMOND, TYPE_EQUIP, TYPE_ITEM } = RewardType;

/** The view of the formation's first hero, which is made to stand so. */
async function openOn(state: Partial<Hero>, purse: Record<number, number> = {}) {
  const game = await testGame('rich');
  // leaderArgs is asked twice: here only for the code, and again below, so that the view opens
  // with the hero as changed.
  const [[{ code }]] = await leaderArgs(game);
  game.onServer((player) => {
    Object.assign(player.hero(code), state);
    Object.assign(player.purse, purse);
  });
  const view = await game.open('RoleLayer', ...(await leaderArgs(game)));
  await game.see('RoleLayer list_tab[0]');
  // A copy through JSON, so a state read earlier stays as it was while the server's hero moves on.
  const hero = () => game.onServer((player) => JSON.parse(JSON.stringify(player.hero(code))) as Hero);
  // Kinds counted without an id, such as gold, use the default of 0.
  const has = (type: RewardType, id = 0) => game.onServer((player) => owned(player, type, id));
  return { game, view, code, hero, has };
}

/**
 * The price of leaving each given level: goldFor(45, 46, 47) pays for the way from 45 to 48. The
 * first entry of itemValue is taken as the gold.
 */
const goldFor = (...levels: number[]) => levels.reduce((sum, lv) => sum + heroLevels.find(lv)!.itemValue[0]!.count, 0);

test('a hero is dressed, raised to its cap, staged, learns a skill, and gives it all back when reborn', async () => {
  const { game, view, code, hero, has } = await openOn({ level: 1, stage: 0 });
  // Four holdings that the rebirth must bring back to their first amounts; the same function is
  // called again at the end.
  const wealth = () => [has(TYPE_GOLD), has(TYPE_HERO_EXP), has(TYPE_DIAMOND), has(TYPE_ITEM, Item.stageJade)];
  const before = wealth();
  const bare = Number(game.text('RoleLayer fot_value'));

  await game.tap('RoleLayer btn_autoequip');
  expect(Number(game.text('RoleLayer fot_value'))).toBeGreaterThan(bare);
  const worn = hero().equips;
  // The second of two quick taps meets the other button.
  await game.tap('RoleLayer btn_unequip');
  // btn_unequip appears where btn_autoequip was, and a quick second tap must not undress the hero
  // again.
  expect(hero().equips).toEqual(worn);

  await game.tap('RoleLayer btn_levelup', 2);
  expect(hero().level).toBe(2);
  // The button leaves the view at the cap of the stage, and that ends the loop.
  while (game.find('RoleLayer btn_levelup')) await game.tap('RoleLayer btn_levelup');
  expect(hero().level).toBe(20);
  // The way from 1 to 20 has 19 levels, and each counts as one deed.
  expect(game.onServer((player) => doneEver(player, Deed.raiseHeroes))).toBe(19);
  // The client's formation is read separately from the view, and has to follow the new level too.
  expect(ServiceHub.player.info.getHeroInFormat(code)?.level).toBe(20);
  expect(game.find('RoleLayer btn_advance img_red')).toBeDefined();

  await game.tap('RoleLayer btn_advance');
  await game.see('AdvanceLayer');
  const skill = game.text('AdvanceLayer lab_skill');
  // The first attribute is the rise of the level cap. It is read before the tap, to be added to
  // the old cap of 20 and compared with the new one.
  const promised = Number(game.text('AdvanceLayer list_attr[0] lab_value'));
  await game.tap('AdvanceLayer btn_advance', 2);
  expect(hero().stage).toBe(1);
  expect(view.info?.levelUpper).toBe(20 + promised);
  await game.tap('RoleAdvanceShowLayer img_click');
  await game.see('RoleSkillOpenShowLayer');
  expect(game.text('RoleSkillOpenShowLayer lab_name')).toBe(skill);
  await game.tap('RoleSkillOpenShowLayer img_click');

  await game.tap('RoleLayer btn_reset');
  // Six of six are left, so no rebirth has been used yet.
  await game.until(() => game.text('RoleResetLayer lab_times') === '6/6');
  await game.tap('RoleResetLayer btn_reset');
  await game.see('RewardLayer');
  // What was spent is all back, and no diamonds were taken, as the level was far below 100.
  expect(wealth()).toEqual(before);
  expect([hero().stage, game.text('RoleLayer lab_level'), view.btn_reset.disabled]).toEqual([0, '1', true]);
  expect(ServiceHub.player.info.getHeroInFormat(code)?.level).toBe(1);
});

test('one press buys the levels that the purse allows; with too little for one, the player is sent to get more', async () => {
  // Enough for three levels with 7 left over, which is too little for a fourth.
  const { game, hero, has } = await openOn({ level: 45, stage: 3 }, { [TYPE_GOLD]: goldFor(45, 46, 47) + 7 });
  const offers: unknown[] = [];
  // The array serves both as the owner of the listener and as the store of the events.
  SystemEvents.on(GameEvent.SPECIAL_EVENTS, offers, (event: unknown) => offers.push(event));
  expect(game.text('RoleLayer btn_levelup')).toBe('升3级');
  await game.tap('RoleLayer btn_levelup');
  expect([hero().level, has(TYPE_GOLD)]).toEqual([48, 7]);

  expect([game.text('RoleLayer btn_levelup'), game.find('RoleLayer btn_levelup img_red')]).toEqual(['升级', undefined]);
  await game.tap('RoleLayer btn_levelup');
  await game.see('TipGoLayer');
  // The second tap is sent as well, for one level, though the purse cannot pay; the level stays at
  // 48 and TipGoLayer appears.
  expect(game.sent(HeroLevelUpRequest).map(({ times }) => times)).toEqual([3, 1]);
  expect(hero().level).toBe(48);
  expect(offers).toContainEqual({
    name: 'activityRecommend',
    args: { acttype: 123, item: { type: TYPE_GOLD, id: -1 } },
  });
});

test('from level 100 a held button goes on, though the finger trembles under the waiting layer, and ends at the top', async () => {
  const { game, view, hero } = await openOn({ level: 95, stage: 5 });
  // Held for 2000 below level 100, the button sends a single request, and that one takes the hero
  // from 95 to 100.
  await game.press('RoleLayer btn_levelup', 2000);
  await game.settle();
  expect(game.sent(HeroLevelUpRequest)).toHaveLength(1);
  expect(hero().level).toBe(100);

  // A point within the button, turned into stage coordinates, because the pointer is driven by
  // hand from here on.
  const { x, y } = view.btn_levelup.toStage(90, 30);
  stage.pointer('down', x, y);
  // 600 frames of 16 make 9600 ms of holding. frame % 2 moves the finger one pixel to and fro, and
  // the short pass after each frame gives replies a chance to arrive.
  for (let frame = 0; frame < 600; frame++) {
    stage.step(16);
    stage.pointer('move', x + (frame % 2), y);
    await game.pass(1);
  }
  stage.pointer('up', x, y);
  expect(hero().level).toBe(view.info?.levelUpper);
  // Only once, although the finger is still down after the top has been reached.
  expect(game.toasts.filter((text) => text === '升星可提升等级上限')).toHaveLength(1);
  // The button is back at its full size after the finger has gone.
  expect(view.btn_levelup.scaleX).toBe(1);
});

test('a level whose reply is lost with the line shows afterwards, and the button works again', async () => {
  const { game, hero } = await openOn({ level: 5, stage: 0 });
  // The line closes once, after the server has done the work and before its reply gets out.
  game.server.game.mischief.start('closeBeforeReply', { times: 1 });
  await game.tap('RoleLayer btn_levelup');
  // The client learns of level 6 only when the line is up again, hence the long limit.
  await game.until(() => game.text('RoleLayer lab_level') === '6', 30_000);
  await game.tap('RoleLayer btn_levelup');
  expect(hero().level).toBe(7);
});

test('one key takes the best piece for each place and loses none; red points are told only when they change', async () => {
  // Place 2 wears a better piece than the 25515 in the bag, and place 3 has neither a piece nor a
  // candidate, so only places 1 and 4 can improve.
  const { game, code, hero, has } = await openOn({ equips: [11100, 26116, 0, 0] });
  game.onServer(({ bag }) => {
    bag[TYPE_EQUIP] = { 12203: 1, 13104: 1, 25515: 1, 41100: 2 };
  });
  await game.settle();
  const lit = () => [1, 2, 3, 4].filter((place) => game.find(`RoleLayer item_equip${place} img_red`));
  await game.until(() => lit().length === 2);
  expect(lit()).toEqual([1, 4]);

  await game.tap('RoleLayer btn_autoequip');
  // Place 1 gets 13104 and not 12203, and place 2 keeps what it had.
  expect(hero().equips).toEqual([13104, 26116, 0, 41100]);
  // 11100 went back into the bag, and one of the two copies of 41100 was used.
  expect([has(TYPE_EQUIP, 11100), has(TYPE_EQUIP, 41100), lit()]).toEqual([1, 1, []]);

  // Locking does not alter the red points, so the number of notifications has to stay the same.
  const told = game.received(HeroTipNotification).length;
  await game.tap('RoleLayer btn_lock');
  expect([hero().lock, game.toasts.at(-1)]).toEqual([true, '英雄已锁定']);
  expect(game.received(HeroTipNotification)).toHaveLength(told);

  // Right after dressing, a tap on the other button has no effect, as the first test shows, so
  // time has to pass.
  await game.pass(1000);
  await game.tap('RoleLayer btn_unequip');
  expect([has(TYPE_EQUIP, 13104), has(TYPE_EQUIP, 26116), hero().equips]).toEqual([1, 1, [0, 0, 0, 0]]);
  // Bare again with pieces in the bag, the hero can improve, so the last notification must name
  // it.
  expect(
    game
      .received(HeroTipNotification)
      .at(-1)
      ?.herotips.map((one) => one.code),
  ).toContain(code);
});

test('a hero on the bench who wears one piece is dressed by one key too, without a red point', async () => {
  const game = await testGame('rich');
  // An empty formats means that the hero stands in no formation.
  const { code } = (await game.ask(HerosRequest)).heros.find(({ formats }) => formats.length === 0)!;
  game.onServer((player) => {
    player.hero(code).equips = [11100, 0, 0, 0];
    player.bag[TYPE_EQUIP] = { 13104: 1 };
  });
  await game.settle();
  const { heros } = await game.ask(HerosRequest);
  await game.open('RoleLayer', [heros.find((hero) => hero.code === code)!, heros, heros]);
  // A better piece lies in the bag, yet a hero on the bench gets no red point for it.
  expect(game.find('RoleLayer btn_autoequip img_red')).toBeUndefined();
  await game.tap('RoleLayer btn_autoequip');
  expect(game.onServer((player) => [...player.hero(code).equips])).toEqual([13104, 0, 0, 0]);
  await game.see('RoleLayer btn_unequip');
  await game.pass(1000);
  await game.tap('RoleLayer btn_unequip');
  // The pieces just taken off are removed as well, so the button finds nothing to put on and has
  // to say so.
  game.onServer((player) => {
    player.bag[TYPE_EQUIP] = {};
  });
  await game.tap('RoleLayer btn_autoequip');
  expect(game.toasts.at(-1)).toBe('没有可以穿戴的装备');
});

test('rebirth costs diamonds above level 100, and there are six a day', async () => {
  const { game, code, has } = await openOn({});
  // Returns the diamonds spent. Level and stage are set anew each time, since a rebirth has put
  // them back.
  const rebornAt = async (level: number) => {
    game.onServer((player) => Object.assign(player.hero(code), { level, stage: 5 }));
    const before = has(TYPE_DIAMOND);
    await game.ask(HeroRebirthConfirmRequest, { code });
    return before - has(TYPE_DIAMOND);
  };
  // Level 101 costs 50, while 100 is still free. These six rounds also use up the day's allowance,
  // so the next one is refused.
  for (const [level, price] of [100, 101, 2, 2, 2, 2].map((at) => [at, at > 100 ? 50 : 0] as const))
    expect(await rebornAt(level)).toBe(price);
  await expect(rebornAt(50)).rejects.toThrow('20010');
  await game.tap('RoleLayer btn_reset');
  await game.until(() => game.text('RoleResetLayer lab_times') === '0/6');
  await game.tap('RoleResetLayer btn_reset');
  expect(game.toasts.at(-1)).toBe('今天的英雄重生次数已达上限');
  // With the new day the allowance is renewed, and level 50 is free again.
  await game.leap('day');
  expect(await rebornAt(50)).toBe(0);
});

test('the view keeps to its own hero, closes on one that is gone, and is forgotten with its player', async () => {
  const { game, view, code } = await openOn({});
  const other = view.roleBagList.find((hero) => hero.code !== code)!;
  // The reply about another hero reaches the same client and must not land in this view.
  await game.ask(HeroInfoRequest, { code: other.code });
  expect(view.info?.base.code).toBe(code);

  // The next hero vanishes on the server only. The view's list still has it, so the step to the
  // right asks for one that is gone.
  game.onServer(({ roster }) => {
    roster.heroes = roster.heroes.filter((hero) => hero.code !== view.roleInfoList[view.curRoleIndex + 1]!.code);
  });
  await game.tap('RoleLayer btn_right');
  await game.seeNoMore('RoleLayer');
  // Closed but kept for the next opening; logging out is what destroys it.
  expect(view.destroyed).toBe(false);
  await game.logOut();
  expect(view.destroyed).toBe(true);
});

test('stepping through fifty heroes leaves nothing behind', async () => {
  const game = await testGame('all');
  const { heros } = await game.ask(HerosRequest);
  // Fifty heroes with the roster's last one in front, so the order that the arrows follow is not
  // the roster's own.
  const round = [heros.at(-1)!, ...heros.slice(0, 49)];
  // Its creatures come and go as they like.
  GameData.gameLayer!.cityLayer.destroy();
  const view = await game.open('RoleLayer', [round[0]!, round, heros]);
  // Walks the 49 steps to the other end, then waits until timed and scrolling things have run out,
  // so that the census counts only what stays.
  const countAfter = async (arrow: string) => {
    for (let i = 1; i < round.length; i++) await game.tap(`RoleLayer ${arrow}`);
    await game.pass(11_000);
    await game.until(() => GameData.gameLayer!.topUI.isScrollCompleted, 120_000);
    return census();
  };
  // The first round is not measured, since a first showing may create things that rightly stay.
  // The count is taken back at the first hero, and a second full round has to end with the same
  // one.
  await countAfter('btn_right');
  expect([view.roleInfo.code, game.find('RoleLayer btn_right')]).toEqual([round.at(-1)!.code, undefined]);
  const before = await countAfter('btn_left');
  await countAfter('btn_right');
  expect(await countAfter('btn_left')).toEqual(before);
});

test('opened again, the button works as before, and tells of holding after two seconds of level-ups', async () => {
  const { game, view, hero } = await openOn({ level: 100, stage: 5 });
  view.close();
  // The same object comes back, so whatever the first opening left behind in it would show in the
  // taps below.
  expect(await game.open('RoleLayer', ...(await leaderArgs(game)))).toBe(view);
  for (let i = 0; i < 3; i++) await game.tap('RoleLayer btn_levelup');
  // Three taps make 30 levels, ten for each tap at this height.
  expect([hero().level, view.img_holdtip.visible]).toEqual([130, false]);
  // Three taps in quick succession were too short for the hint; after two more seconds the next
  // level-up brings it, and 1500 later it is gone by itself.
  await game.pass(2000);
  await game.tap('RoleLayer btn_levelup');
  expect(view.img_holdtip.visible).toBe(true);
  await game.pass(1500);
  expect(view.img_holdtip.visible).toBe(false);
});

test('a hero made of shards is found in the roster, which follows its view without being opened again', async () => {
  const game = await testGame('new');
  // The id names the shard and also the hero made of it, and the search by dataId below relies on
  // that.
  const SHARD = 2140105;
  game.onServer(({ bag, purse }) => {
    bag[RewardType.TYPE_碎片] = { [SHARD]: 50 };
    bag[TYPE_EQUIP] = { 11100: 1 };
    purse[TYPE_GOLD] = purse[TYPE_HERO_EXP] = 1000;
  });
  await game.ask(ChipCompoundRequest, { dataId: SHARD, num: 1 });
  await game.tap('btn_hero');
  await game.see('RoleBagLayer roleArray[0]');
  const listed = (await game.view('RoleBagLayer')).roleArray.array as readonly HeroRecord[];
  const cell = `RoleBagLayer roleArray[${listed.findIndex(({ dataId }) => dataId === SHARD)}]`;
  await game.tap(cell);
  await game.tap('RoleLayer btn_autoequip');
  await game.tap('RoleLayer btn_levelup');
  await game.tap('RoleLayer item_equip1');
  await game.tap('EquipInfoLayer close');
  await game.tap('RoleLayer close');
  // The roster stayed open beneath, and its cell shows level 2 because the hero view passed the
  // new detail on to it.
  expect(game.text(`${cell} lab_lv`)).toMatch(/2$/);
});

test('the last stage waits for the fifth star', async () => {
  const HUANG = 2130104;
  // At level 80 and stage 4 with four stars, neither a level nor the next stage can be had, so
  // only the hint about stars is offered.
  const { game, view, code } = await openOn({ dataId: HUANG, star: 4, level: 80, stage: 4 });
  const offered = () => ['btn_levelup', 'btn_advance', 'lab_needstar'].filter((name) => game.find(`RoleLayer ${name}`));
  expect(offered()).toEqual(['lab_needstar']);
  await expect(game.ask(HeroStageUpRequest, { code })).rejects.toThrow(`${Result.HeroStarLock}`);
  // The next star is the next row of the hero table, so dataId grows along with star.
  game.onServer((player) => Object.assign(player.hero(code), { dataId: HUANG + 1, star: 5 }));
  // The hero was changed on the server directly, so the view has to ask for the detail again.
  view.askDetail();
  await game.settle();
  expect(offered()).toEqual(['btn_advance']);
});

test('a slot leads to the picker when it is empty, and to the worn piece when it is not', async () => {
  const { game, hero } = await openOn({ equips: [0, 0, 0, 0] });
  const power = () => Number(game.text('RoleLayer fot_value'));
  const bare = power();
  await game.tap('RoleLayer item_equip2');
  // The best piece stands first, so index 1 takes a lesser one and leaves a reason for the red
  // point checked below.
  await game.tap('EquipSelectLayer list_equip[1] btn_equip');
  await game.seeNoMore('EquipSelectLayer');
  const second = power();
  expect(second).toBeGreaterThan(bare);
  expect(game.find('RoleLayer item_equip2 img_red')).toBeDefined();

  await game.tap('RoleLayer item_equip2');
  // With a piece worn, the slot opens the info view instead. Its btn_right leads on to the picker,
  // and its btn_left takes the piece off.
  await game.tap('EquipInfoLayer btn_right');
  await game.tap('EquipSelectLayer list_equip[0] btn_equip');
  await game.seeNoMore('EquipSelectLayer');
  expect(power()).toBeGreaterThan(second);
  expect(game.find('RoleLayer item_equip2 img_red')).toBeUndefined();

  await game.tap('RoleLayer item_equip2');
  await game.tap('EquipInfoLayer btn_left');
  await game.settle();
  expect([power(), hero().equips]).toEqual([bare, [0, 0, 0, 0]]);
});

test('a jade brings what the picker shows; it is changed, recast, and taken off even after a rebirth', async () => {
  const { game, view, hero } = await openOn({ souls: [null, null] });
  const [ATTACK, DEFENCE] = [10502, 10503];
  game.onServer((player) => {
    player.roster.souls = [];
    // One value for each jade and no skill, so the whole gain can be read off a single line.
    Object.assign(addSoul(player, 106), { property: [DEFENCE], skill: [] });
    Object.assign(addSoul(player, 105), { property: [ATTACK], skill: [] });
  });
  const defence = () => Number(game.text('RoleLayer lab_defence'));
  const bare = defence();
  await game.tap('RoleLayer item_soul1');
  await game.see('HunYuChangeLayer list_jade[0]');
  // Kept before the tap, to be compared with the real rise in defence once the jade is worn.
  const promised = game.text('HunYuChangeLayer list_jade[0] list_lines[0] lab_value');
  await game.tap('HunYuChangeLayer list_jade[0] btn_equip');
  await game.seeNoMore('HunYuChangeLayer');
  expect(promised).toBe(`防御:${defence() - bare}`);

  await game.tap('RoleLayer item_soul1');
  await game.tap('HunYuInfoLayer btn_change');
  // The jade now worn is no longer in the list, so index 0 is the other one, 105.
  await game.tap('HunYuChangeLayer list_jade[0] btn_equip');
  await game.seeNoMore('HunYuChangeLayer');
  // The second jade raises attack, so defence falls back to its bare value.
  expect([defence(), view.info?.soulA?.dataId]).toEqual([bare, 105]);

  await game.tap('RoleLayer item_soul1');
  for (const step of ['HunYuInfoLayer btn_chongzhu', 'HunYuCZLayer btn_recast', 'HunYuCZLayer btn_save'])
    await game.tap(step);
  await game.tap('HunYuCZLayer close');
  // The jade had one value before the recast and has four after saving.
  expect(view.info?.soulA?.property).toHaveLength(4);

  // The rebirth leaves the jade in its slot, although the hero is now too low to fill that slot
  // anew.
  for (const step of ['RoleLayer btn_reset', 'RoleResetLayer btn_reset', 'RewardLayer img_click']) await game.tap(step);
  await game.tap('RoleLayer item_soul1');
  await game.tap('HunYuInfoLayer btn_unequip');
  // Once empty, the slot answers with the level it needs, 60, whereas the worn jade could still be
  // opened and taken off.
  await game.tap('RoleLayer item_soul1');
  expect([hero().souls, game.toasts.at(-1)]).toEqual([[null, null], '英雄等级60解锁']);
});
