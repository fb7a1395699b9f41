/** What a fight view does with a report that it is given. */
import { expect, test, vi } from 'vitest';
import { FightStatus } from '../../client/biz/module/fight/ctrl/FightCtrl';
import { HeroObject } from '../../client/biz/module/fight/stage/HeroObject';
import { HeroState } from '../../client/biz/module/fight/stage/HeroState';
import { FightRolePos } from '../../client/biz/module/fight/stage/layout';
import { DataEvents } from '../../client/core/events/DataEvents';
import { GameEvent } from '../../client/core/events/GameEvent';
import { SystemEvents } from '../../client/core/events/SystemEvents';
import { ServiceHub } from '../../client/core/hub/ServiceHub';
import { SoundMgr } from '../../client/core/sound/SoundMgr';
import { GameData } from '../../client/core/state/GameData';
import { now } from '../../client/core/utils/time';
import { skeletonPicture } from '../../client/engine/animation/skeleton';
import { loader } from '../../client/engine/loading/loader';
import { storage } from '../../client/engine/loading/storage';
import { census } from '../../client/engine/nodes/census';
import type { Node } from '../../client/engine/nodes/node';
import { heroData } from '../../content/tables/hero/heroData';
import { FightType } from '../../protocol/enums/fight';
import { LineupEntry, Playback } from '../../protocol/messages';
import { heaviestBattle, randomBattle } from '../../server/battle/testBattles';
import { testGame } from '../testGame';
import { fightEvents, LONGEST, openFight, reportOf, TOWER, untilEnd } from './testFight';

/**
 * A real report with its steps replaced: the fighters and their slots are those of the heaviest
 * battle, while what happens is up to the test.
 */
const scripted = (battle: string) => Playback.of({ ...reportOf(heaviestBattle()), battle });
/**
 * The nodes beneath this one at every depth, each before its own children. The node itself is not
 * among them.
 */
const below = (node: Node): Node[] => node.children.flatMap((child) => [child, ...below(child)]);

test('a bad tag, code, slot or id warns, and the fight ends all the same', async () => {
  const game = await testGame('middle');
  // The id of a skill that FML really uses. The cases built on it get past the search for the
  // skill and fail on what comes after.
  const skill = reportOf(heaviestBattle()).battle.match(/#SKL\|FML\|(\d+)/)![1];
  const faults = {
    '#WHO|FUL': '无效标识',
    '#SKL|XYZ|1;2|FUR|[1]|[0]|0': '找不到技能施放者',
    '#SKL|FUL|123456789;2|FUR|[1]|[0]|0': '无此技能的配置',
    '#BUF|FUL|123456789;16|FUL|1|0': '无此技能的配置',
    [`#SKL|FML|${skill};99|FUR|1`]: '不明指令',
    [`#SKL|FML|${skill};2|FUR|[1,|[0]|0`]: '',
    '#BFA|FUL|[1,': '#BFA',
  };
  for (const [steps, warning] of Object.entries(faults)) {
    // Steps on empty slots and buffs of artifacts are nobody's fault.
    const view = openFight(scripted(`#RND|1;;#ANG|NO|3;#CD|NO|1;#BFA|NBL1|[1];#ACT|FUL;${steps};#ANG|FUL|5;`));
    await untilEnd(game, view);
    // Taking the warnings out leaves the next case with only its own. An empty pattern becomes
    // ".", which asks for some warning, whatever its words.
    expect(game.warnings.splice(0).join(), steps).toMatch(new RegExp(warning || '.'));
    // The anger of 5 is set by the step after the faulty one, so it proves that the reading went
    // on.
    expect([view.getHeroByPos('FUL')!.curAnger, view.getHeroByPos('FUL')!.isActive]).toEqual([5, true]);
    view.closeFight();
  }

  const strangers = scripted('#RND|1;#SKL|FUL|1;#END');
  // The first entry gets an id that is no fighter's, and another entry puts a known id on a
  // position of its own. Both have to be survived, with a warning about the kind of object.
  strangers.format[0]!.dataId = 1;
  strangers.format.push(LineupEntry.of({ position: 15, dataId: strangers.format[1]!.dataId }));
  await untilEnd(game, openFight(strangers));
  expect(game.warnings.join()).toContain('不明对象类型');
});

test.for([
  { speed: 1, away: 1000, seen: 8, first: 8 },
  { speed: 1, away: 4000, seen: 8, first: 9 },
  { speed: 2, away: 4000, seen: 8, first: 10 },
  { speed: 1, away: 9000, seen: 0, first: 3 },
])('$away ms after the beginning of action $seen, it goes on at speed $speed with action $first', async (when) => {
  const game = await testGame('middle');
  GameData.FIGHT_SPEED = when.speed;
  // The view takes 300 ms to open.
  const away = when.away - 300;
  // Where an action has been seen, the report claims to have begun a minute ago. Its start would
  // then lead far beyond the right action, so the view has to go by the action and time that were
  // noted. With none seen, the start is all there is to go by.
  const playback = reportOf(heaviestBattle(), when.seen > 0 ? 60_000 : away);
  const seen = when.seen > 0 && { actCount: when.seen, actTime: now() - away };
  const record = ServiceHub.fight.setFightInfo(TOWER, { playback, ...seen }, true)!;
  const noticed: number[] = [];
  // Notes the action under way at each sound, wound or text, in place of showing it.
  const notice = () => void noticed.push(record.actCount);
  vi.spyOn(SoundMgr, 'playEffect').mockImplementation(notice);
  for (const show of ['showHurt', 'showHurtEffect', 'showText'] as const)
    vi.spyOn(HeroObject.prototype, show).mockImplementation(notice);
  const view = openFight(record, true);
  await game.until(() => view.ctrl.isFighting);
  // From the beginning of action 8, one second still lies within it. Four seconds lead to action 9
  // at speed 1 and to 10 at speed 2. The opening animation is not shown to someone who comes back.
  expect([record.actCount, view.aniStart.visible]).toEqual([when.first, false]);

  await game.until(() => noticed.length > 0);
  // The actions that were missed are caught up in silence: the first thing to be seen or heard
  // belongs to the action where the fight goes on.
  expect(noticed[0]).toBe(when.first);
});

test('a fight that is left stays for the background; a replay leaves nothing, and begins alike each time', async () => {
  const game = await testGame('middle');
  const report = reportOf(heaviestBattle());
  const events = fightEvents();
  const view = openFight(report);
  await game.until(() => view.ctrl.curRound === 2, LONGEST);
  expect(game.text('lblRound')).toBe('第2/20回合');
  await game.tap('MainMenuLayer btn_city');
  // Leaving destroys the view without an end event, as the fight itself is not over.
  expect([view.destroyed, GameData.gameLayer!.visible, events]).toEqual([true, true, ['start']]);
  const left = { playback: report, isPlaying: false, loopCheck: true };
  // The lists must be of equal length, so this also says that there is one record and no more. The
  // later checks use the same form to show that a replay adds none.
  expect(ServiceHub.fight.currFights).toMatchObject([left]);

  const replay = await game.open('ReplayLayer', [report]);
  await game.until(() => replay.ctrl.isFighting);
  expect([replay.img_bg.skin, replay.getHeroByPos('FUR')!.curAnger]).toEqual(['res/ui/xlt_bg.png', 12]);
  // A replay names the round alone, where the fight above also gave the limit of 20.
  await game.until(() => game.text('lblRound') === '第1回合');
  await game.tap('ReplayLayer btnBack');
  expect(ServiceHub.fight.currFights).toMatchObject([left]);

  // A report without steps has nothing to play, and its replay closes by itself.
  await game.open('ReplayLayer', [scripted('')]);
  await game.seeNoMore('ReplayLayer');
  expect(ServiceHub.fight.currFights).toMatchObject([left]);
  expect(game.warnings).toEqual([]);
  await game.logOut();
  expect(ServiceHub.fight.isFighting()).toBe(false);
});

test('speed and skipping need the level or the VIP level', async () => {
  const game = await testGame('middle');
  const { info } = ServiceHub.player;
  const type = FightType.TYPE_征战;
  const view = openFight(reportOf(heaviestBattle(), 0, type), false, { type });
  // Values just under the limits: level 9 where 10 is needed, and further down level 39 and VIP 2
  // where skipping asks for 40 or 3.
  Object.assign(info, { level: 9, vipLvl: 0 });
  await game.tap('btnSkip');
  await game.tap('btnSpeedup');
  // Skipping, tapped before the fight has begun, says nothing, so the one message is that of the
  // speed button.
  expect(game.toasts.splice(0)).toEqual(['需要10级或VIP1开启']);

  await game.until(() => view.ctrl.isFighting);
  Object.assign(info, { level: 39, vipLvl: 2 });
  await game.tap('btnSpeedup');
  // The new speed is stored under the player's code and also reaches the figures that are already
  // moving.
  expect([storage.get(`gd.FIGHT_SPEED${info.code}`), view.getHeroByPos('BDR')!.heroAni.rate]).toEqual(['2', 2]);
  await game.tap('btnSkip');
  expect(game.toasts).toEqual(['修士，VIP3或等级达到40级方可跳过战斗']);

  info.vipLvl = 3;
  await game.pass(300);
  await game.tap('btnSkip', 2);
  // The end is asked for once more after the skip, and the fight is still settled only once.
  view.ctrl.endFight();
  expect(view.settled).toHaveLength(1);
  expect(ServiceHub.fight.isFighting()).toBe(false);
});

test('the total is the sum of one frame', async () => {
  const game = await testGame('middle');
  // These steps hold no blows, so the total is fed by the events of this test alone.
  const view = openFight(scripted('#RND|1'));
  await game.until(() => view.ctrl.status === FightStatus.Prepared);
  const totalOf = async (...values: number[]) => {
    for (const value of values) SystemEvents.event(GameEvent.Event_FIGHT_DAMAGE, { value, target: view.ctrl });
    // This damage belongs to another fight and must be left out: -500 and 200 make 300 of damage,
    // and with it the total would be 301.
    SystemEvents.event(GameEvent.Event_FIGHT_DAMAGE, { value: -1, target: {} });
    // The pause lets the frame end, and the sum with it. The next call starts from nothing, which
    // is why it shows +200 and not a remainder of the first.
    await game.pass(20);
    return [view.imgLblTotalDmg.skin, view.fntTotalDamage.value];
  };
  expect(await totalOf(-500, 200)).toEqual(['word/zongshanghai.png', '300']);
  // The sign of the sum chooses the word: a negative total is shown as damage without its sign, a
  // positive one as healing with a plus.
  expect(await totalOf(200)).toEqual(['word/zongzhiliao.png', '+200']);
});

test('a series keeps those of the left side who still stand, unless the next battle has others', async () => {
  const game = await testGame('middle');
  const first = heaviestBattle();
  const view = openFight(reportOf(first), false, { manualInitFightData: true });
  const next = async (left: typeof first.left, seed: number) => {
    // The steps are cut down to one empty round, so no one falls and any change in the line-up
    // comes from the next report.
    const report = Playback.of({ ...reportOf({ ...randomBattle(seed), left }), battle: '#RND|1' });
    // Only the right side is cleared. The left is compared when the new report is set, which has
    // to happen before the start.
    view.ctrl.resetFight({ side: 'right' });
    view.ctrl.initFightData(report, TOWER);
    view.ctrl.startFight({ side: 'right' });
    await untilEnd(game, view);
    // Entries without life left are not expected on the stage. The others must appear in the order
    // of the report, the left side first.
    const heroes = report.format.filter(({ hpu }) => hpu > 0).map(({ dataId }) => dataId);
    expect([...view.ctrl.leftHeros, ...view.ctrl.rightHeros].map(({ dataId }) => dataId)).toEqual(heroes);
    // The same object comes back as long as the hero has been kept; one who was set up anew has
    // another. That is why the checks below compare by identity.
    return view.getHeroByPos('FML')?.info;
  };
  const stays = await next(first.left, 1);
  expect(await next(first.left, 2)).toBe(stays);
  view.getHeroByPos('FUL')!.setHeroState(HeroState.STATE_DEAD);
  const standing = first.left.heroes.filter(({ slot }) => slot > 0);
  // One fighter is marked dead and the next line-up leaves out slot 0, so it matches those who
  // still stand, and they are kept.
  expect(await next({ ...first.left, heroes: standing }, 3)).toBe(stays);
  expect(await next(first.right, 4)).not.toBe(stays);
  // The four battles of next are settled. The report that opened the view is not among them.
  expect([view.settled.length, game.warnings]).toEqual([4, []]);
});

// At 0 ms the phase is ended as soon as the view is open, at 2000 ms after a while in it. The
// places must be the same either way.
test.for([0, 2000])('the match-3 phase, ended after %i ms, leaves the fighters at their places', async (ms) => {
  const game = await testGame('middle');
  const view = openFight(reportOf(heaviestBattle()), false, { needSanxiao: true });
  await game.pass(ms);
  expect(view.ctrl.status).toBe(FightStatus.Preparing);
  view.btn_fight.event('click');
  await game.until(() => view.ctrl.isFighting);
  expect(view.getHeroByPos('BDL')).toMatchObject({ ...FightRolePos[0][5], initY: FightRolePos[0][5]!.y });
});

test.for([
  { fails: 1, events: ['start'], toasts: [] },
  { fails: 2, events: ['start', 'end'], toasts: ['战斗资源加载失败，请稍后再试'] },
])('a figure that fails to load $fails times', async ({ fails, events, toasts }) => {
  const game = await testGame('middle');
  const { fetcher } = loader;
  const report = reportOf(heaviestBattle());
  let failures = 0;
  // The figure has to be one that is not loaded yet, since a file already at hand would not be
  // fetched and could not fail.
  const picture = report.format
    .map(({ dataId }) => skeletonPicture(heroData.find(dataId)?.animation ?? ''))
    .find((file) => !loader.get(file));
  // Only requests for this one picture are counted, the successful one included. With one failure,
  // the first is refused and the second goes through. With two, both are refused and a third must
  // not follow. So both rows end at 2.
  loader.fetcher = (address, signal) =>
    address === loader.url(picture!) && failures++ < fails
      ? Promise.reject(new Error('gone'))
      : fetcher(address, signal);
  const heard = fightEvents();
  const view = openFight(report);
  await game.pass(1000);
  expect([failures, heard, game.toasts, view.destroyed]).toEqual([2, events, toasts, fails === 2]);
  // The server has fought it, whether or not it was shown.
  expect(ServiceHub.fight.isFighting(TOWER)).toBe(true);
});

test('once the fighters stand, the fight asks for no file; those of the next can be fetched meanwhile', async () => {
  const game = await testGame('middle');
  // Sound is switched on so that its files are asked for as well and would be noticed below.
  SoundMgr.config.gameIsSound = 1;
  const [first, second] = [reportOf(heaviestBattle()), reportOf(randomBattle(3))];
  const view = openFight(first);
  await view.ctrl.prepareFight();
  view.ctrl.preload(second.format);
  await game.pass(100);
  // The watch begins after the first fight is prepared and the second preloaded, so every request
  // it sees comes too late.
  const fetched = vi.spyOn(loader, 'fetcher');
  // The recorder needs no pixels, a renderer does.
  const unloaded = new Set<string>();
  // The match-3 tray lies on the page, unseen and unloaded in a fight without that phase.
  const tray = new Set(below(view.panel));
  // Used as the condition to wait for, it goes through the scene at each check while the fight
  // runs. It gathers skins whose page is not loaded, and says yes once the fight has ended.
  const look = () => {
    for (const node of below(view)) {
      if (tray.has(node) && !view.panel.visible) continue;
      const drawing = node.drawing();
      // Some drawings are made of several parts with a skin each. Any other node is judged by its
      // own skin.
      const skins = drawing && 'parts' in drawing ? drawing.parts.map(({ skin }) => skin) : [Reflect.get(node, 'skin')];
      for (const skin of skins) if (skin && !loader.get(loader.frame(skin)?.page ?? '')) unloaded.add(skin);
    }
    return view.ctrl.status === FightStatus.End;
  };
  await game.until(look, LONGEST);
  view.ctrl.resetFight();
  // The second fight runs in the same view and must manage with what was preloaded during the
  // first.
  view.ctrl.initFightData(second, TOWER);
  view.ctrl.startFight();
  await game.until(look, LONGEST);
  expect([fetched.mock.calls.map(([address]) => address), [...unloaded]]).toEqual([[], []]);
});

test('after 50 battles no more is left than after 5', { timeout: 300_000 }, async () => {
  const game = await testGame('all');
  const reports = [1, 2, 3, 4, 5].map((seed) => reportOf({ ...randomBattle(seed), rounds: 1 }));
  const fight = async (count: number) => {
    for (let i = 0; i < count; i++) {
      // Five reports and five ways to leave take turns. Index 0 is closed at once, 1 is played
      // out, 2 is skipped after 4400 ms, and 3 and 4 are closed after 5100 and 5800 ms.
      const view = openFight(reports[i % 5]!, false, { onceFight: i % 5 === 4 });
      // Closed while it loads, played to its end, skipped, closed in the midst of a blow.
      if (i % 5 === 1) await untilEnd(game, view);
      else if (i % 5 > 1) await game.pass(3000 + 700 * (i % 5));
      if (i % 5 === 2) await game.tap('btnSkip');
      view.closeFight();
      await game.pass(50);
    }
    // Gives timers and animations that outlast their view time to run out, so that what is counted
    // afterwards has really stayed.
    await game.pass(12_000);
    const listeners = SystemEvents.listeners().length + [...DataEvents.listerners.values()].flat().length;
    return { ...census(), listeners, records: ServiceHub.fight.currFights.length };
  };
  // The city's strollers come and go.
  GameData.gameLayer!.cityLayer.destroy();
  // The first five fights go once through each report and each way, so whatever is loaded once and
  // kept is already in this count. The 45 that follow repeat the same nine times.
  const few = await fight(5);
  const many = await fight(45);
  // Fewer is allowed, more is not, and each kind is compared by itself so that a failure names
  // what has piled up.
  for (const [what, count] of Object.entries(few)) expect(Reflect.get(many, what), what).toBeLessThanOrEqual(count);
  expect(game.warnings).toEqual([]);
});
