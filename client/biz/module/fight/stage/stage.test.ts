/*
 * Puts real fighters, floating numbers, bullets, banners and the artifact panel on a simulated
 * stage and checks what they show. Tests begin with `startTestField`, put figures on its layer
 * through `place` or `addChild`, give an order, and then await `pass` so that tweens, timers and
 * promises move on. Several cases run the same action twice or hand an object from one owner to
 * another, because numbers, effects and banners are reused and must carry nothing over.
 */
import { expect, test, vi } from 'vitest';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { SoundMgr } from '../../../../core/sound/SoundMgr';
import { classes } from '../../../../engine/base/classes';
import { census } from '../../../../engine/nodes/census';
import { Page } from '../../../../engine/pages/page';
import '../ctrl/FightShenqiInfo';
import { FightShenqiPanelCtrl } from '../ctrl/FightShenqiPanelCtrl';
import { genBulletObj } from './BulletObj';
import { DamageType } from './DamageType';
import { DamageWords, genDamageValue } from './DamageValue';
import { genHeroObject } from './HeroObject';
import { HeroState } from './HeroState';
import { ANGER_PIP_SKINS } from './layout';
import { ShenqiObject } from './ShenqiObject';
import { shenqiPanel } from './shenqiPanel';
import { Buff, entryAt, Hero, startTestField } from './testField';

const { STATE_STANDBY, STATE_MOVE, STATE_ATTACK, STATE_HURT, STATE_DEAD, STATE_RELIFE } = HeroState;

test('a fighter stands at its slot, looks at the other side, and writes its anger into the line-up', () => {
  startTestField();
  const entry = entryAt('FUL', { hpc: 25 });
  const left = genHeroObject(entry);
  const right = genHeroObject(entryAt('BMR', { hpc: 0, hpu: 0 }), true);
  // Health 25 of 100 gives a bar of 0.25, and the left side is mirrored by a scale of -1.
  expect([left.x, left.y, left.heroAni.scaleX, left.hpUI.pro_hp.value]).toEqual([180, 550, -1, 0.25]);
  // With both health fields at 0 the bar is full: 0 / 0 must not reach it as NaN.
  expect([right.x, right.y, right.heroAni.scaleX, right.hpUI.pro_hp.value]).toEqual([572, 362, 1, 1]);
  expect([right.hpUI.img_profession.skin, right.hpUI.img_camp.visible]).toEqual([
    'tongyong/img_sanxiao_bagua.png',
    false,
  ]);
  // Anger is held between 0 and the 12 of the hero's row: 99 more stops at 12, and 99 less then
  // stops at 0. The caller's own entry is written, not a copy.
  left.addAnger(99);
  expect(entry.anger).toBe(12);
  left.addAnger(-99);
  expect(entry.anger).toBe(0);
});

// The layer is spelled by the index in `ANGER_PIP_SKINS` of each overlay in sight, so a 0 is a
// visible overlay and an empty text means none. Anger 9 is six full pips and three more: the first
// three overlays have skin 2, the other three still skin 1.
test.each([
  [0, '......', ''],
  [5, 'xxxxx.', ''],
  [6, 'xxxxxx', '111111'],
  [7, 'xxxxxx', '100000'],
  [9, 'xxxxxx', '222111'],
  [12, 'xxxxxx', '222222'],
])('anger %i fills the pips %s under the layer "%s"', (anger, filled, layer) => {
  // The hero begins at 8, above the six pips, so the cases 0 and 5 also check that overlays go
  // away again.
  const hero = startTestField().place('FUL', { anger: 8 });
  hero.updateAnger(anger);
  const { cells } = hero.hpUI.lst_nuqi;
  const over = cells.filter(({ img_full2 }) => img_full2.visible);
  expect(cells.map(({ img_full }) => (img_full.visible ? 'x' : '.')).join('')).toBe(filled);
  expect(over.map(({ img_full2 }) => ANGER_PIP_SKINS.indexOf(img_full2.skin as never)).join('')).toBe(layer);
  expect(hero.hpUI.ani_full.visible).toBe(anger >= 6);
});

test('the dead lose buffs and bar, fade, and take nothing but a revival', async () => {
  const { place, pass } = startTestField();
  const hero = place('FUR');
  // The shield is on before the death, so the empty list below shows that dying took it.
  await hero.addBuffs([Buff.shield], true);
  hero.setHeroState(STATE_DEAD);
  await pass(3000);
  // A refused state is told by the return value false, and the figure stays dead.
  expect([hero.setHeroState(STATE_HURT), hero.setHeroState(STATE_ATTACK)]).toEqual([false, false]);
  expect([hero.buffList, hero.hpUI.visible, hero.heroAni.alpha]).toEqual([[], false, 0]);

  hero.setHeroState(STATE_RELIFE);
  await hero.addBuffs([Buff.burn], true);
  await pass(200);
  expect([hero.curState, hero.x, hero.hpUI.visible, hero.heroAni.alpha]).toEqual([STATE_STANDBY, 460, true, 1]);
  // Only the new buff is there; the shield from before the death does not return with the revival.
  expect(Object.keys(hero.buffMap)).toEqual([`${Buff.burn}`]);
});

test('after its blow a fighter stands by, and a figure on the map walks on', async () => {
  const { place, pass, layer } = startTestField();
  const figure = layer.addChild(genHeroObject({ position: 1, dataId: Hero.named }));
  // This flag decides what follows the blow: walking for the figure on the map, standing by for
  // the fighter.
  figure.isWarObj = true;
  const both = [place('FUL'), figure];
  for (const hero of both) hero.setHeroState(STATE_ATTACK);
  await pass(2000);
  expect(both.map(({ curState }) => curState)).toEqual([STATE_STANDBY, STATE_MOVE]);
});

test('one blow makes one sound, and none while the fight is out of sight', async () => {
  const { place, pass, layer } = startTestField();
  const played = vi.spyOn(SoundMgr, 'playEffect');
  // Both are hit before a frame is stepped, so two blows at one moment must share the single sound
  // expected below.
  for (const hero of [place('FUR'), place('FMR')]) hero.setHeroState(STATE_HURT);
  await pass(20);
  // Only the parent is hidden; the figure placed next is not told so itself.
  layer.visible = false;
  place('FDR').setHeroState(STATE_HURT);
  await pass(20);
  expect(played.mock.calls).toEqual([[Res.Sound.sound_hero_hit]]);
});

test('buffs come one after the other, show by rising id, and one that ends while it waits never comes', async () => {
  const { place, pass, warnings } = startTestField();
  const hero = place('FUL');
  const told = vi.fn();
  DataEvents.on(GameEvent.Event_FIGHT_BUFF, hero, told);
  // Not awaited here, because the queue needs stage time that comes with `pass`. The first buff is
  // on at once, which the next line checks, and the others wait.
  const added = hero.addBuffs([Buff.burn, 404, Buff.once, Buff.burn, Buff.shield]);
  expect(Object.keys(hero.buffMap)).toEqual([`${Buff.burn}`]);
  // The shield is still waiting, so this must strike it from the queue and not from the map.
  hero.removeBuffs([Buff.shield]);
  await pass(1100);
  await added;
  // Burn came first but has id 7, so it stands behind id 1.
  expect(hero.hpUI.lst_buf.cells.map(({ img_buf }) => img_buf.skin)).toEqual(['buff/1.png', 'buff/7.png']);
  // Five ids give two events, as many as there are icons: the unknown, the doubled and the
  // withdrawn one are not told.
  expect(told).toHaveBeenCalledTimes(2);
  expect(warnings).toContain('[hero] 无法添加不存在的 buff：404');
});

test('a buff leaves alone the effect that it has played and given back', async () => {
  const { place, pass } = startTestField();
  const [first, second] = [place('FUL'), place('FML')];
  await first.addBuffs([Buff.once], true);
  // Kept now, to recognise the same object when another fighter gets it.
  const { eff } = first.buffMap[Buff.once]!;
  await pass(1000);
  await second.addBuffs([Buff.shield], true);
  // The effect that played once has been given back and now serves the second fighter's shield.
  expect(second.buffMap[Buff.shield]!.eff).toBe(eff);
  // Both calls reach the first fighter after its effect changed hands. Neither may speed up the
  // effect or take it from its new owner.
  first.setAniPlaybackRate(2);
  first.removeBuffs();
  expect([eff!.parent === second, eff!.rate]).toEqual([true, 1]);
});

const { PNG_NUM_YELLOW, PNG_NUM_RED, PNG_NUM_BLUE, PNG_NUM_GREEN } = Res.Png;
// Damage is shown without its sign, while cures and anger keep theirs. A critical hit of 0 turns
// into a dodge: a blank text, and the yellow font in place of the red.
test.each([
  [-150, DamageType.TYPE_DAMAGE, '150', PNG_NUM_YELLOW, ''],
  [-150, DamageType.TYPE_CRIT, '150', PNG_NUM_RED, DamageWords.crit],
  [0, DamageType.TYPE_CRIT, ' ', PNG_NUM_YELLOW, DamageWords.dodge],
  [150, DamageType.TYPE_CURE, '+150', PNG_NUM_GREEN, ''],
  [3, DamageType.TYPE_ANGER_CHANGE, '+3', PNG_NUM_YELLOW, DamageWords.angerUp],
  [-2, DamageType.TYPE_ANGER_CHANGE, '-2', PNG_NUM_BLUE, DamageWords.angerDown],
])('%i of kind %i reads "%s", whatever the number showed before', async (value, type, text, font, word) => {
  const { pass, layer } = startTestField();
  const before = layer.addChild(genDamageValue(-7, DamageType.TYPE_ABSORB));
  // Long enough for the first number to end and be given back, so that the next one is the same
  // object with its old font, scale and place to overcome.
  await pass(820);
  const number = genDamageValue(value, type);
  expect(number).toBe(before);
  expect(number.lab_damage).toMatchObject({ text, skin: font, scaleX: 0, alpha: 1, y: 15 });
  expect(number.img_state.skin).toBe(word);
});

test('numbers that come at once or close together stand one above the other, and a later one pushes none', async () => {
  const { place, numbers, pass } = startTestField();
  const hero = place('FUR');
  const heights = () => numbers().map((number) => Math.round(number.toStage(0, 0).y));
  hero.showHurt(-30, DamageType.TYPE_ABSORB);
  hero.showHurt(-120, DamageType.TYPE_DAMAGE);
  await pass(150);
  hero.showHurt(-80, DamageType.TYPE_DAMAGE);
  // Height grows downwards, so each older number has been pushed up by more than 30 points.
  const [absorbed, damage, next] = heights();
  expect(damage! - absorbed!).toBeGreaterThan(30);
  expect(next! - damage!).toBeGreaterThan(30);
  await pass(400);
  const before = heights();
  hero.showHurt(-60, DamageType.TYPE_DAMAGE);
  // After 400 ms more the older ones stay where they are, and the new one begins at the height
  // where the third began.
  expect(heights()).toEqual([...before, next]);
});

test('a long number over the back row stays on the screen', async () => {
  const { place, numbers, pass } = startTestField();
  for (const hero of [place('BUL'), place('BUR')]) hero.showHurt(-123456789, DamageType.TYPE_DAMAGE);
  await pass(100);
  // Both ends are taken in the label's own coordinates and turned into stage points, so that the
  // scale and shift of its parents count. They must end at the edges of the layer, 0 and 640.
  const edges = numbers().flatMap(({ lab_damage }) => [-12.5, 212.5].map((x) => lab_damage.toStage(x, 0).x));
  expect([Math.min(...edges), Math.max(...edges)].map(Math.round)).toEqual([0, 640]);
});

// An angle of 0 points up and grows clockwise. From 180, 708 to 280, 808 the way is 100 right and
// 100 down, which is 45 + 90 = 135.
test.each([
  ['FML', 180 + 280, 708, 90],
  ['FML', 180 + 100, 808, 135],
  ['FMR', 460 - 280, 686, 270],
  ['FMR', 460 - 100, 586, 315],
] as const)('a bullet from %s to %i, %i is turned by %i, and arrives once', async (slot, x, y, rotation) => {
  const { place, pass, layer } = startTestField();
  const arrived = vi.fn();
  // At double rate the flight of 200 ms takes 100, so the bullet is still under way after 80 and
  // has arrived after 120.
  ServiceHub.fight.playRate = 2;
  const bullet = layer.addChild(genBulletObj(place(slot), { x, y }, 'missile/arrow.png', 2, null, arrived));
  expect(bullet.rotation).toBeCloseTo(rotation);
  await pass(80);
  expect(arrived).not.toHaveBeenCalled();
  await pass(40);
  expect([arrived.mock.calls.length, bullet.parent]).toEqual([1, null]);
});

test("a banner never shows the last caster's skill, and stays when that one leaves", async () => {
  const { place, pass } = startTestField();
  const [first, second] = [place('FUL'), place('FUR', { dataId: Hero.nameless })];
  const done = vi.fn();
  first.showSkillLabelAni(done);
  await pass(1500);
  second.showSkillLabelAni();
  // The banner has passed from the first fighter to the second, whose row names no picture, so the
  // old one must be dropped.
  const banner = second.skillShow!;
  expect([banner === first.skillShow, banner.img_skillname.skin]).toEqual([true, '']);
  // The first fighter still knows the banner, but leaving must not take it from the one who uses
  // it now.
  first.recover();
  expect(banner.onStage).toBe(true);
  await pass(1500);
  expect([banner.onStage, done.mock.calls.length]).toEqual([false, 1]);
});

test('a fighter that leaves in the middle of everything leaves nothing behind, and comes back clean', async () => {
  const { place, pass } = startTestField();
  const busy = async () => {
    const hero = place('FUL', { anger: 12 });
    expect([hero.children.length, hero.buffList, hero.alpha, hero.isWarObj]).toEqual([2, [], 1, false]);
    const added = hero.addBuffs([Buff.shield, Buff.once, Buff.burn]);
    // Spoils two fields on purpose; the check at the top of the second round sees whether they
    // were reset.
    Object.assign(hero, { alpha: 0.5, isWarObj: true });
    hero.showSkillLabelAni();
    hero.showHurtEffect(Res.Fight.AniShouji2);
    hero.changeHp(10);
    await pass(100);
    hero.recover();
    // The queue was cut off by leaving, yet its promise must settle, or whoever awaits it would
    // hang.
    await added;
    await pass(40);
    return census();
  };
  const first = await busy();
  expect(first).toMatchObject({ timers: 0, tweens: 0, playing: 0 });
  // A second round must end with the same counts as the first; anything left behind by each round
  // would raise them.
  expect(await busy()).toEqual(first);
});

test('the artifact panel keeps what it is told before it wakes', async () => {
  const { layer, pass } = startTestField();
  ServiceHub.shenqi = { getFormationOpenByIndex: () => true } as never;
  classes.add('biz/module/fight/ctrl/FightShenqiPanelCtrl', FightShenqiPanelCtrl);
  const page = new (Page('view/test/panel', {}, shenqiPanel('panel', 'right')))();
  const panel = page.panel.script(FightShenqiPanelCtrl)!;
  const [slot] = panel.list;
  // All five settings come before the page is on the stage, so they must be kept and shown when it
  // wakes.
  panel.setData({ shenqiList: [ShenqiObject.getOne(entryAt('NBR2', { dataId: 1 }))] });
  panel.lingli = 2;
  panel.setCD('NBR2', 4);
  // No artifact of the data stands at this place, and the call must pass without an error.
  panel.setCD('NBR1', 0);
  layer.addChild(page);
  await pass(20);
  // The artifact costs 2, so a `lingli` of 2 is just enough and 1 is not. The one shape is the
  // cooldown, 4 of 4.
  expect([slot!.gray, slot!.find('spCD')!.graphics.shapes.length]).toEqual([false, 1]);
  panel.lingli = 1;
  expect(slot!.gray).toBe(true);
});
