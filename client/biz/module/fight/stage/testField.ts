/** A fight layer on the test stage, with real figures and effects and a few rows of its own. */
import { onTestFinished, vi } from 'vitest';
import { Position, type PositionName } from '../../../../../protocol/enums/fight';
import { SkillClass, SkillMoveType, SkillShowType } from '../../../../../protocol/enums/skill';
import { LineupEntry } from '../../../../../protocol/messages';
import { AnimationMgr } from '../../../../core/ani/AnimationMgr';
import '../../../../core/ani/HyperSkeleton';
import { openTables } from '../../../../core/cfg/testTables';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { Node } from '../../../../engine/nodes/node';
import { startTestStage } from '../../../../engine/recorder/testStage';
import { genSkeletonFromAni } from '../../../../ui/facade/genSkeletonFromAni';
import { FightMgr } from '../ctrl/FightMgr';
import { SkillMgr } from '../skill/SkillMgr';
import { DamageValue } from './DamageValue';
import { genHeroObject } from './HeroObject';

/**
 * Milliseconds of one step. `pass` rounds up to whole steps: 150 becomes eight of them, or 160.
 */
const FRAME = 20;
const effect = (name: string) => `res/ani/effect/${name}.ani`;

/** A swordsman: one blow in his attack, two in his skill. */
const hero = { name: '甲', animation: 'res/ani/hero/22404/skeleton.json', power: 1, pvelangermax: 12, icon: '' };
/**
 * These numbers are the ids of the rows in `TABLES`; a new one needs a row there too.
 */
export const Hero = { named: 1, nameless: 2, withoutFigure: 3 } as const;
export const Skill = { attack: 1, rage: 2, arrows: 3, passive: 4, artifact: 5, storm: 6 } as const;
/**
 * The ids rise in another order than the tests add them, so that sorting by id can be told from
 * order of arrival.
 */
export const Buff = { once: 1, shield: 5, burn: 7 } as const;

/**
 * The row of a skill that walks up to its target. `more` is spread last and so replaces these
 * defaults, as the arrows do to fly from where the hero stands.
 */
const show = (id: number, skillclass: number, more: object = {}) => ({
  id,
  skillclass,
  actiontype: 0,
  skillshowtype: SkillShowType.TYPE_目标,
  moveType: SkillMoveType.到目标面前,
  skillEffUrl: '-1',
  hitEffTop: effect('shouji2'),
  ...more,
});
/**
 * With a `playtype` of 1 the effect plays through and is given back, which the test of a reused
 * effect needs.
 */
const buff = (id: number, name: string, playtype: number) => ({
  id,
  name,
  playtype,
  resulttype: 1,
  buffshow: effect(name),
  buffZoom: 1,
  bufficon: `buff/${id}.png`,
});
/**
 * Tables are keyed by id; of two rows with the same id the later one would win.
 */
const byId = (...rows: { id: number; [field: string]: unknown }[]) =>
  Object.fromEntries(rows.map((row) => [row.id, row]));

const TABLES = {
  [Res.CONFIG.HERO_DATA]: byId(
    { ...hero, id: Hero.named, skillname: 'res/skillname/22404.png' },
    { ...hero, id: Hero.nameless, skillname: '-1' },
    { ...hero, id: Hero.withoutFigure, animation: 'res/ani/hero/0/skeleton.json' },
  ),
  [Res.CONFIG.SKILL_SHOW]: byId(
    show(Skill.attack, SkillClass.NORMAL_ATK),
    show(Skill.rage, SkillClass.怒气技能),
    show(Skill.arrows, SkillClass.NORMAL_ATK, {
      skillshowtype: SkillShowType.TYPE_飞行道具,
      moveType: SkillMoveType.在原地,
      skillEffUrl: 'missile/arrow.png',
    }),
    show(Skill.passive, SkillClass.被动技能),
    show(Skill.artifact, SkillClass.神器技能),
    show(Skill.storm, SkillClass.怒气技能, {
      skillshowtype: SkillShowType.TYPE_敌方居中释放,
      skillEffUrl: effect('liehuo'),
    }),
  ),
  [Res.CONFIG.BUFF_DATA]: byId(
    buff(Buff.once, 'buff_zengyi', 1),
    buff(Buff.shield, 'buff_hudun', 0),
    buff(Buff.burn, 'buff_zhuoshao', 0),
  ),
  [Res.CONFIG.WEAPON]: byId({
    id: 1,
    name: '剑',
    animation: 'res/ani/shenqi/1/skeleton.json',
    circularIcon: '',
    consume: 2,
    skillCd: 4,
  }),
};

/**
 * Each call makes its own entry, because a fighter writes its anger into it. `more` comes last, so
 * `hpc: 25` leaves 25 of the 100 health points.
 */
export const entryAt = (slot: PositionName, more: Partial<LineupEntry> = {}) =>
  Object.assign(
    new LineupEntry(),
    { position: Position[slot], dataId: Hero.named, level: 9, hpc: 100, hpu: 100 },
    more,
  );

/**
 * Must be called inside a running test, since it hangs its cleaning up on the end of that test.
 */
export function startTestField() {
  const all = startTestStage();
  // Takes back the console spies below and also those that a test adds, such as the one on the
  // sound.
  onTestFinished(() => void vi.restoreAllMocks());
  const warnings: string[] = [];
  for (const level of ['debug', 'log'] as const) vi.spyOn(console, level).mockReturnValue();
  // The parts of a warning are joined by blanks, so a test compares one whole line with tag and
  // text.
  vi.spyOn(console, 'warn').mockImplementation((...words) => void warnings.push(words.join(' ')));
  openTables(TABLES);
  // Built for what their constructors do; the instances are not kept here.
  for (const service of [FightMgr, SkillMgr]) new service();
  ServiceHub.animation = { playAni: AnimationMgr.playAni, aniToSpine: genSkeletonFromAni };
  // The same size as the field in the fight view, so places and screen edges can be checked with
  // the game's own numbers.
  const layer = all.stage.addChild(Object.assign(new Node(), { width: 640, height: 1136 }));

  return {
    ...all,
    layer,
    warnings,
    place: (slot: PositionName, more?: Partial<LineupEntry>) => layer.addChild(genHeroObject(entryAt(slot, more))),
    /** The floating numbers in sight, with their words. */
    numbers: () => layer.children.filter((child) => child instanceof DamageValue),
    /** Frame by frame, with room between them for files and promises. */
    async pass(ms: number): Promise<void> {
      for (let time = 0; time < ms; time += FRAME) {
        // Lets waiting promises and loaded files go on before the next frame. Without it the steps
        // would run in one go, and code behind an `await` would see all the time pass at once.
        await new Promise(setImmediate);
        all.step(FRAME);
      }
      // What the last step resolved still runs before the test reads the stage.
      await new Promise(setImmediate);
    },
  };
}
