/** What is said in the opening story and before each lesson of the guide. */
import { lineNamed } from '../hero/heroLines';
import { keyed } from '../table';

/** One dialogue; each list has an entry for each line. */
export interface GuideSayRow {
  /**
   * A spoken lesson in guide.ts points to the dialogue of its own id, so a new one needs an entry
   * here. 1000 and 2000 belong to no segment there.
   */
  id: number;
  beizhu: string;
  /** Who speaks. A line of nobody, -1, is left out. */
  name: (string | -1)[];
  /** 1 left, 2 right. */
  position: number[];
  /** The speaker's skeleton, -1 for none. */
  avatar: (string | -1)[];
  /** Rich text. */
  tip: string[];
}

/**
 * The speaker is always a name here; the -1 that a row allows does not come from talk.
 */
type Line = readonly [speaker: string, words: string];

/**
 * Must be the name of a hero line, like any speaker, because the skeleton's path is built from the
 * id of that line.
 */
const GUIDE = '九天玄女';
/**
 * Anybody not named here stands on the right. In the opening story that puts 杨戬 on the left and 蚩尤
 * on the right.
 */
const ON_THE_LEFT = [GUIDE, '杨戬'];
/**
 * Shortens the lines of the most frequent speaker; the others are written out as pairs.
 */
const guide = (words: string): Line => [GUIDE, words];
/** What stands in 【】 stands out. */
const marked = (words: string) => words.replace(/【(.+?)】/g, '<span style="color:#c5301f">$1</span>');

/**
 * Splits the lines into parallel lists, all mapped from the same array so that they stay equally
 * long. Dialogue 2, where 小青 speaks before the guide, gets the positions [2, 1]. The words pass
 * through marked, so 【上阵】 loses its brackets and gains a colour; a bracket left unclosed stays as
 * plain text.
 */
const talk = (id: number, beizhu: string, ...lines: Line[]): GuideSayRow => ({
  id,
  beizhu,
  name: lines.map(([speaker]) => speaker),
  position: lines.map(([speaker]) => (ON_THE_LEFT.includes(speaker) ? 1 : 2)),
  avatar: lines.map(([speaker]) => `res/ani/hero/${lineNamed(speaker).id}/skeleton.json`),
  tip: lines.map(([, words]) => marked(words)),
});

/** A lesson's dialogue has the id of its segment. */
export const guideSay = keyed('guidesay', 'id', [
  talk(
    1,
    '普通召唤',
    guide('道友，你终于来了！封印已破，群魔四散，三界正等着你来收拾残局。'),
    ['赵云', '赵云愿随主公一战！只是我们才三人，还需再添帮手。'],
    guide('说得是。先去【召唤阵】请一位英雄吧，这一次由我做东。'),
  ),
  talk(2, '第一关', ['小青', '小青来也！听说前面有妖怪拦路？'], guide('来得正好。让小青【上阵】，打响第一战吧！')),
  talk(3, '升级与装备', guide('旗开得胜！缴获的灵石和英雄修为，正好用来给英雄【升级】。'), [
    '花木兰',
    '行囊里还有几件【装备】，先穿戴整齐，再出发也不迟。',
  ]),
  talk(4, '第二关', guide('升了级，又披了甲，果然精神多了。去【第二关】试试身手吧！')),
  talk(
    5,
    '高级召唤',
    guide('又胜一场！不过前路凶险，军中还缺一位出谋划策的人。'),
    guide('【高级召唤】能请来更强的英雄，我已替你递了名帖。'),
  ),
  talk(
    6,
    '合成碎片',
    ['诸葛亮', '亮愿效犬马之劳。阵中尚有一个空位，主公何不看看背包？'],
    guide('集齐【英雄碎片】就能合成英雄，你的碎片刚好够了。'),
  ),
  talk(7, '第三关', ['白象精', '俺皮糙肉厚，挡在前头正合适！'], guide('六位英雄到齐了。全部【上阵】，再下一城！')),
  talk(8, '通关奖励', guide('连过三关，真了不起！天庭的【通关奖励】已经备好，快去领取吧。')),
  talk(9, '挂机收益', guide('奖励收好了。你忙的时候，英雄们也一直在替你巡山除妖。'), [
    '华佗',
    '所得都存在【宝箱】里，主公离线时也不会停。',
  ]),
  talk(10, '器室', guide('收获不小吧？多出来的装备别闲着，【器室】能把它们合成更好的。')),
  talk(11, '第四关', ['赵云', '好兵器！末将已经等不及了。'], guide('那就趁热打铁，拿下【第四关】！')),
  talk(12, '扫荡', guide('赢得漂亮！想快些变强，就用【扫荡】：立刻得到两小时的收益，每天首次免费。')),
  talk(13, '任务', guide('满载而归！这一路做的事都记在【日常】里，做完了别忘记领赏。')),
  talk(21, '签到', guide('赏赐到手了。城里还有【福利】等着你，每天签到都有一份心意。')),
  talk(15, '登录奖励', guide('收好了，礼物可不止这些。初来的这些天，每天还有一份【登录奖励】呢。')),
  talk(17, '首充', guide('礼物还喜欢吗？这里另有一份【首充】厚礼，先看看就好，不必着急。')),
  talk(18, '第五关', ['诸葛亮', '粮草已足。前方关口有强敌把守，正可一鼓而下。'], guide('去吧，我在这里看着你们。')),
  talk(
    19,
    '告别',
    guide('连关口的强敌也败在你手下，我可以放心回天庭了。'),
    ['花木兰', '娘娘放心，我们会陪主公走到最后。'],
    guide('遇到难关，就回来【召唤】英雄、【合成】装备。道友，后会有期！'),
  ),
  talk(29, '仙台突破', guide('道友，别来无恙！你的英雄已修至圆满，随我去【仙台】突破吧。')),
  talk(
    1000,
    '开场',
    ['蚩尤', '五千年了！这封印终究困不住我。三界，该换个主人了！'],
    ['杨戬', '蚩尤，有我杨戬在此，你就休想踏出这昆仑山半步。'],
    ['蚩尤', '就凭你一个？小的们，给我踏平他！'],
    ['杨戬', '一人足矣。【天眼】，开！'],
  ),
  talk(2000, '十连预抽之后', guide('三组英雄都看过了，就挑最合你心意的那一组，带回城去吧。')),
]);
