/*
 * Pairs groups of heroes and monsters with the rage skills they cast, sorted by duty. Each entry
 * goes through `rage`, which hands its look and effects on to `recipe`, so an entry is plain data
 * and nothing is computed at cast time. The effects stand in the order in which they build on each
 * other: a blow or a heal picks its targets first, and a later effect aimed at `them` falls on
 * whomever the effect before it reached. Numbers are given for level one, with the growth for each
 * further level behind them.
 */
import { SkillMoveType } from '../../../protocol/enums/skill';
import { Buff } from '../battle/buffs';
import type { Duty } from '../hero/heroLines';
import { atEach, downTheLane, inPlace, melee, missile, overEnemies, overFriends, overTheField } from './looks';
import {
  bestow,
  type CastRecipe,
  calm,
  cleanse,
  dispel,
  heal,
  percent,
  plain,
  recipe,
  revive,
  rouse,
  strike,
} from './recipe';

/**
 * One rage skill together with those who cast it. The names in `of` are parted by single spaces
 * and must match the fighters' names exactly.
 */
export interface Rage {
  /** The heroes and monsters that have it. Whoever is named nowhere takes one of the first two of his duty. */
  of: string;
  recipe: CastRecipe;
}

/**
 * Borrowing the parameters of `recipe` keeps its rule on order in force here: a strike may only be
 * the first effect, and an entry that puts one later does not compile.
 */
const rage = (of: string, ...parts: Parameters<typeof recipe>): Rage => ({ of, recipe: recipe(...parts) });
/**
 * Given to `atEach` as its second argument, it sends the caster to the middle of the scene;
 * without it the caster would stay in place.
 */
const { 到场景中间 } = SkillMoveType;

/**
 * The order within a duty matters for the first two entries, since unnamed fighters fall back on
 * them; put a new skill behind these unless the fallback should change too. With `percent(130,
 * 15)` a blow deals 130% of attack at level 1 and 130 + 15 * 2 = 160% at level 3. An effect on
 * `self` between a strike and an effect on `them` would turn the latter onto the caster, so
 * effects on `them` come straight after the strike or heal whose targets they share.
 */
export const RAGE: Record<Duty, readonly Rage[]> = {
  tank: [
    rage(
      '李靖 镇元子',
      overEnemies('dilie', 'shouji2'),
      strike('frontRow', percent(130, 15)),
      bestow('self', Buff.shield, 2, { power: percent(20, 3) }),
    ),
    rage(
      '曹操',
      atEach('luoshi', 到场景中间),
      strike('random2', percent(150, 15)),
      bestow('friends', Buff.ward, 2, { power: percent(12, 3) }),
    ),
    rage(
      '张飞 牛魔王 项羽 共工 裂地牛',
      atEach('luoshi', 到场景中间),
      strike('frontRow', percent(140, 15)),
      bestow('them', Buff.stun, 1, { chance: percent(30, 5) }),
    ),
    rage(
      '陆吾 真武大帝 刑天 镇山石狮',
      downTheLane('baoyan'),
      strike('lane', percent(180, 20)),
      bestow('self', Buff.guard, 2, { power: percent(50, 5) }),
      bestow('self', Buff.ward, 2, { power: percent(20, 3) }),
    ),
    rage(
      '饕餮 穷奇 青狮精 蚩尤 刑狱王',
      overEnemies('rongyan'),
      strike('frontRow', percent(140, 15), { steal: percent(25, 5) }),
      bestow('self', Buff.thorns, 2, { power: percent(25, 5) }),
    ),
  ],
  warrior: [
    rage(
      '吕布 阿修罗',
      overEnemies('luanwu'),
      strike('frontRow', percent(150, 15)),
      bestow('self', Buff.attackUp, 2, { power: percent(15, 5) }),
    ),
    rage(
      '赵云 六耳猕猴',
      downTheLane('jianqi'),
      strike('lane', percent(200, 20)),
      bestow('them', Buff.stun, 1, { chance: percent(30, 5) }),
    ),
    rage('关羽 玉鼎真人 杨戬', melee('baozha2'), strike('one', percent(360, 35), { execute: percent(20, 2) })),
    rage(
      '血影罗刹 罗睺 蛟魔王 食人花',
      overEnemies('xueren'),
      strike('frontRow', percent(155, 15), { steal: percent(30, 5) }),
    ),
    rage(
      '韩信 吕洞宾 赵公明 应龙 九天玄女 紫微大帝',
      overTheField('wanjian'),
      strike('enemies', percent(90, 10)),
      bestow('them', Buff.defenceDown, 2, { power: percent(20, 5) }),
    ),
  ],
  assassin: [
    rage('金翅大鹏 荆轲', melee('shouji5'), strike('weakest', percent(320, 35), { angerOnKill: plain(2, 1) })),
    rage(
      '蝎子精 蜘蛛精 碧鳞蟒 百足蜈蚣',
      atEach('duwu', 到场景中间),
      strike('backRow', percent(110, 10)),
      bestow('them', Buff.poison, 2, { power: percent(25, 5) }),
    ),
    rage('黑无常 画皮 白无常', melee('shouji5'), strike('weakest', percent(290, 30), { execute: percent(25, 3) })),
    rage('后羿 精卫 黄忠 李广', missile(), strike('random3', percent(140, 15), { crit: percent(30, 5) })),
    rage(
      '貂蝉 哪吒',
      melee('baozha2'),
      strike('strongest', percent(300, 30)),
      dispel('them'),
      calm('them', plain(2, 1)),
    ),
  ],
  mage: [
    rage(
      '周瑜 红孩儿 祝融 旱魃 毕方 烛龙 烈焰凤凰 三足金乌 鬼火 灯笼怪',
      overEnemies('liuxing', 'shouji2'),
      strike('enemies', percent(85, 10)),
      bestow('them', Buff.burn, 2, { chance: percent(40, 5), power: percent(25, 5) }),
    ),
    rage(
      '雷震子 姜子牙 东皇太一 雷鹏',
      atEach('leiting'),
      strike('random4', percent(125, 12)),
      bestow('them', Buff.silence, 1, { chance: percent(25, 5) }),
    ),
    rage(
      '玄冥 嫦娥 云霄 九婴 寒潭蛟',
      atEach('hanbing'),
      strike('random3', percent(140, 15)),
      bestow('them', Buff.frost, 1, { chance: percent(30, 5) }),
    ),
    rage(
      '白骨夫人 幽都夜主 崔判官 相柳 九尾狐 骷髅道人 白衣女鬼',
      overEnemies('youhun', 'shouji2'),
      strike('random4', percent(100, 10)),
      bestow('them', Buff.curse, 2, { power: percent(20, 4) }),
    ),
    rage(
      '诸葛亮 铁扇公主 广成子 伏羲 计都 五爪金龙',
      overEnemies('jufeng', 'jianguang'),
      strike('enemies', percent(90, 10)),
      bestow('them', Buff.attackDown, 1, { power: percent(10, 2) }),
    ),
  ],
  healer: [
    rage(
      '华佗 九子鬼母',
      overFriends('ganlin'),
      heal('friends', percent(50, 6)),
      bestow('them', Buff.defenceUp, 2, { power: percent(10, 3) }),
    ),
    rage('聂小倩 白泽', inPlace('zhiliao'), heal('mostHurt3', percent(80, 8)), rouse('them', plain(1))),
    rage(
      '女娲 太乙真人 斗姆元君',
      overFriends('shengguang'),
      heal('mostHurt3', percent(60, 6)),
      revive(percent(25, 5)),
    ),
    rage('何仙姑 孟婆 白素贞', overFriends('ganlin'), heal('friends', percent(50, 6)), cleanse('them')),
    rage(
      '西王母 南极仙翁 句芒 神农 幽林鹿',
      overFriends('ganlin'),
      heal('friends', percent(25, 3)),
      bestow('them', Buff.mending, 2, { power: percent(18, 2) }),
    ),
  ],
};
