import { AttrType } from '../../../protocol/enums/hero';
import { heroLines } from '../hero/heroLines';
import { keyed, listed } from '../table';
import { type AttributeValue, attribute } from '../values';

/** What wins a look by itself. Those without a goal are granted by the feature that their text names. */
export interface LookGoal {
  measure: 'level' | 'floor' | 'vip' | 'heroes';
  least: number;
}

export interface HeadRow {
  id: number;
  name: string;
  icon: string;
  describe: string;
}

export interface HeadFrameRow {
  id: number;
  name: string;
  icon: string;
  /** As a reward: smaller and around a face, since the bare frame would hide under the rim of a cell. */
  sample: string;
  descriptio: string;
  /** Hours that it lasts, -1 for ever. */
  term: number;
  goal?: LookGoal;
}

export interface AvatarRow {
  id: number;
  name: string;
  icon: string;
  animation: string;
  /** Two lines that tell how it is earned. */
  descriptio: string[];
}

export interface TitleRow {
  id: number;
  name: string;
  icon: string;
  /** The small picture beside the name in the chat. */
  chaticon: string;
  /** As a reward: a seal, since the long plate can't be read in a cell. */
  sample: string;
  quality: number;
  describe: string;
  descriptio: string;
  attributeValue: AttributeValue[];
  /** Where it is earned: the view, its arguments up to the first -1, and the player level for it. */
  linktype: string;
  Layernumb: number;
  numb: number;
  numc: number;
  lvcondition: number;
  goal?: LookGoal;
}

type Earned = Pick<HeadFrameRow, 'descriptio' | 'goal'>;

const reaching =
  (measure: LookGoal['measure'], text: string) =>
  (least: number): Earned => ({
    descriptio: text.replace('%d', `${least}`),
    goal: { measure, least },
  });
const level = reaching('level', '修士等级达到%d级');
const floor = reaching('floor', '镇妖塔通关至%d层');
const vip = reaching('vip', 'VIP等级达到%d级');
const heroes = reaching('heroes', '收集%d位英雄');
const earned = (how: string | Earned): Earned => (typeof how === 'string' ? { descriptio: how } : how);

/** Every hero lends its face; the head has the id of the hero's line. */
export const heads = listed(
  'head',
  heroLines.map(
    (line): HeadRow => ({
      id: line.id,
      name: line.name,
      icon: `tx/${line.id}.png`,
      describe: `获得英雄${line.name}后解锁`,
    }),
  ),
);

/** Everybody has it. */
export const PLAIN_FRAME = 1;

const FRAMES: readonly [id: number, name: string, how: string | Earned, term: number][] = [
  [PLAIN_FRAME, '素雅', '初入仙途即可使用', -1],
  [2, '青竹', level(30), -1],
  [3, '流云', floor(50), -1],
  [4, '赤焰', '论道会赛季前三名', 168],
  [5, '鎏金', vip(6), -1],
  [6, '星河', '节日活动限时获得', 720],
  [111, '无双', '天下第一总决赛冠军', 168],
  [112, '银翼', '天下第一总决赛亚军', 168],
  [113, '铜雀', '天下第一总决赛四强', 168],
  [114, '凌霄', '天梯争霸赛季第一名', 168],
  [115, '青云', '天梯争霸赛季第二、三名', 168],
  [106, '白银', '修罗试炼白银段位前三名', 168],
  [107, '黄金', '修罗试炼黄金段位前三名', 168],
  [108, '铂金', '修罗试炼铂金段位前三名', 168],
  [109, '钻石', '修罗试炼钻石段位前三名', 168],
  [110, '王者', '修罗试炼王者段位前三名', 168],
];

export const headFrames = listed(
  'headframe',
  FRAMES.map(
    ([id, name, how, term]): HeadFrameRow => ({
      id,
      name: `${name}头像框`,
      icon: `txkuang/txkuang${id - 1 || ''}.png`,
      sample: `res/ui/txkuang_sample${id}.png`,
      ...earned(how),
      term,
    }),
  ),
);

/** The heroes whose figure a player can wear. */
const AVATARS = [
  '赵云 花木兰 诸葛亮 貂蝉 关羽 吕布 周瑜 虞姬',
  '九尾狐 六耳猕猴 铁扇公主 白素贞 吕洞宾 何仙姑 姜子牙 云霄',
  '精卫 鲛人 杨戬 哪吒 嫦娥 后羿 白无常 聂小倩',
].flatMap((names) => names.split(' '));

export const avatars = listed(
  'avatar',
  heroLines
    .filter((line) => AVATARS.includes(line.name))
    .map(
      (line): AvatarRow => ({
        id: line.id,
        name: line.name,
        icon: `tx/${line.id}.png`,
        animation: `res/ani/hero/${line.id}/skeleton.json`,
        descriptio: [`获得英雄${line.name}`, '永久有效'],
      }),
    ),
);

/** Name, quality, how it is earned, view, player level, attack. */
const TITLES: readonly [string, number, string | Earned, string, number, number][] = [
  ['初窥门径', 1, level(10), '-1', 1, 20],
  ['登堂入室', 2, level(40), '-1', 1, 60],
  ['镇妖使', 3, floor(100), 'XiuLianTaLayer', 16, 120],
  ['论道真人', 4, '论道会赛季前一百名', 'ArenaLayer', 8, 200],
  ['论道至尊', 5, '论道会赛季第一名', 'ArenaLayer', 8, 500],
  ['天梯英豪', 4, '天梯争霸赛季前一百名', 'KuaFuZhanLayer', 90, 260],
  ['天下第一', 6, '天下第一总决赛冠军', 'KuaFuZhanLayer', 95, 800],
  ['一宗之主', 4, '成为宗主', 'GangMainLayer', 15, 150],
  ['诛魔先锋', 4, '讨伐魔王伤害第一名', 'HonorMainLayer', 75, 260],
  ['万将归心', 5, heroes(80), 'RoleBagLayer', 1, 400],
  ['仙缘深厚', 5, '节日活动限时获得', '-1', 1, 300],
  ['斗战圣皇', 6, '占据巅峰斗技第一神位', 'ZsdLayer', 40, 600],
  ['九天战神', 5, '占据巅峰斗技第二神位', 'ZsdLayer', 40, 400],
  ['荡魔天尊', 5, '占据巅峰斗技第三神位', 'ZsdLayer', 40, 400],
  ['破军星君', 4, '占据巅峰斗技第四神位', 'ZsdLayer', 40, 240],
  ['七杀星君', 4, '占据巅峰斗技第五神位', 'ZsdLayer', 40, 240],
  ['贪狼星君', 4, '占据巅峰斗技第六神位', 'ZsdLayer', 40, 240],
  ['天梯至尊', 6, '天梯争霸赛季第一名', 'KuaFuZhanLayer', 90, 600],
  ['凌霄仙君', 5, '天梯争霸赛季第二名', 'KuaFuZhanLayer', 90, 450],
  ['踏云真君', 5, '天梯争霸赛季第三名', 'KuaFuZhanLayer', 90, 380],
  ['盖世无双', 5, '天下第一总决赛亚军', 'KuaFuZhanLayer', 95, 560],
  ['威震八方', 5, '天下第一总决赛四强', 'KuaFuZhanLayer', 95, 450],
];

export const titles = keyed(
  'title',
  'id',
  TITLES.map(
    ([name, quality, how, linktype, lvcondition, attack], index): TitleRow => ({
      id: index + 1,
      name,
      icon: `word/chenghao_${index + 1}.png`,
      chaticon: `word/chenghao_${index + 1}.png`,
      sample: `res/ui/chenghao_sample${index + 1}.png`,
      quality,
      describe: `${earned(how).descriptio}即可佩戴。`,
      ...earned(how),
      attributeValue: [attribute(AttrType.ATTACK, attack), attribute(AttrType.LIFE, attack * 10)],
      linktype,
      Layernumb: -1,
      numb: -1,
      numc: -1,
      lvcondition,
    }),
  ),
);
