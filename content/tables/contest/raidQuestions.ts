/** What the vault asks. */
import { keyed } from '../table';

export interface RaidQuestionRow {
  id: number;
  topic: string;
  /** Always four; -1 is an empty place. */
  option: (string | -1)[];
  /** The right option, from 1. */
  answer: number;
}

const PLACES = 4;
/**
 * Must stand at the very start of an option to count, and exactly one option of a question should
 * carry it.
 */
const RIGHT = '*';

/** A star marks the right option. */
const QUESTIONS = [
  ['一套阵容最多可以上阵几名英雄？', '三名 五名 *六名 九名'],
  ['宝库每隔多久重置一次？', '一天 *两天 三天 七天'],
  ['一颗回生丸能为英雄回复多少生命？', '两成 三成 *五成 全部'],
  ['进入宝库的下一层后，还能返回上一层吗？', '可以 *不可以'],
  ['想不战而除去一名守卫，该用什么？', '*五毒散 回生丸 仙玉 挑战券'],
  ['三界的英雄共分为几个阵营？', '三个 四个 五个 *六个'],
  ['下列哪位英雄擅长为同伴疗伤？', '吕布 *华佗 荆轲 白起'],
  ['下列哪位英雄与关羽同属一个阵营？', '牛魔王 吕洞宾 蚩尤 *花木兰'],
  ['哪位英雄曾弯弓射落九个太阳？', '*后羿 李广 黄忠 夸父'],
  ['炼五色石补天的是哪位英雄？', '嫦娥 西王母 *女娲 何仙姑'],
  ['脚踏风火轮、手持火尖枪的是谁？', '雷震子 *哪吒 杨戬 李靖'],
  ['红孩儿的母亲是哪位英雄？', '白骨夫人 玉面狐 蜘蛛精 *铁扇公主'],
  ['谁衔来木石，立志填平东海？', '*精卫 毕方 鲛人 应龙'],
  ['失去头颅仍挥舞干戚的是谁？', '共工 蚩尤 *刑天 相柳'],
  ['守在奈何桥边熬汤的是谁？', '聂小倩 *孟婆 画皮 麻姑'],
  ['八仙之中，倒骑毛驴的是哪一位？', '铁拐李 汉钟离 韩湘子 *张果老'],
  ['在渭水边用直钩垂钓的是谁？', '*姜子牙 申公豹 张良 诸葛亮'],
  ['哪位异兽睁眼为昼、闭眼为夜？', '白泽 饕餮 *烛龙 穷奇'],
  ['同一位英雄可以在一套阵容中上阵两次吗？', '可以 *不可以'],
  ['尝遍百草的是哪位英雄？', '伏羲 祝融 *神农'],
] as const;

/**
 * Ids follow the order of the questions, so new ones belong at the end if the existing ids are to
 * stay.
 */
export const raidQuestions = keyed(
  'wuchaogtopic',
  'id',
  QUESTIONS.map(([topic, text], index): RaidQuestionRow => {
    // Spaces part the options, so none may contain one. '可以 *不可以' becomes 可以, 不可以, -1, -1 with
    // answer 2: the mark is found first by position and stripped only from the text shown. Without
    // a mark the answer would be 0, and a fifth option would be dropped.
    const options = text.split(' ');
    return {
      id: index + 1,
      topic,
      option: Array.from({ length: PLACES }, (_, place) => options[place]?.replace(RIGHT, '') ?? -1),
      answer: options.findIndex((option) => option.startsWith(RIGHT)) + 1,
    };
  }),
);
