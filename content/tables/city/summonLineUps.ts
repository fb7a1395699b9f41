/*
 * Turns a handful of recommended teams, written with hero names, into rows that carry hero form
 * ids. The names are looked up in heroLines while the module loads, so a name that is not found
 * there stops the load instead of ending up in a row. Row ids follow the order of the list.
 */
import { formId, heroLines } from '../hero/heroLines';
import { listed } from '../table';

/** Six heroes that go well together, as the summoning circle recommends them. */
export interface LineUpRow {
  id: number;
  name: string;
  label: string;
  introduce: string;
  front: number[];
}

/**
 * The fourth text holds the heroes parted by single spaces, and their order becomes the order of
 * the ids in front.
 */
const LINE_UPS = [
  [
    '五虎镇关',
    '人族 · 稳扎稳打',
    '张飞、曹操在前抵挡，关羽、赵云正面突破，诸葛亮与貂蝉压制后方，最易成形。',
    '张飞 曹操 关羽 赵云 诸葛亮 貂蝉',
  ],
  [
    '火云妖众',
    '妖族 · 法术爆发',
    '牛魔王与青狮精守住阵脚，三位术者轮番施法，白素贞为全队续命。',
    '牛魔王 青狮精 铁扇公主 红孩儿 九尾狐 白素贞',
  ],
  [
    '昆仑长生',
    '仙族 · 持久续航',
    '镇元子在前，何仙姑与太乙真人轮流救治，战得越久，胜算越大。',
    '镇元子 赵公明 吕洞宾 姜子牙 何仙姑 太乙真人',
  ],
  [
    '山海洪荒',
    '异族 · 铜墙铁壁',
    '刑天与饕餮难以撼动，白泽护持，应龙、烛龙与精卫从容出手。',
    '刑天 饕餮 应龙 烛龙 精卫 白泽',
  ],
  [
    '神魔同辉',
    '神魔 · 疾袭后排',
    '蚩尤、杨戬顶住正面，哪吒与后羿直取后排。英雄难得，成形后锐不可当。',
    '蚩尤 杨戬 哪吒 后羿 旱魃 女娲',
  ],
] as const;

function firstForm(name: string): number {
  const line = heroLines.find((one) => one.name === name);
  if (!line) throw new Error(`A recommended line-up names ${name}, who is no hero`);
  // The first entry of stars picks the form, so a line-up shows the hero at the star with which
  // its line begins.
  return formId(line, line.stars[0]!);
}

export const summonLineUps = listed(
  'welllineup',
  LINE_UPS.map(
    ([name, label, introduce, heroes], index): LineUpRow => ({
      id: index + 1,
      name,
      label,
      introduce,
      front: heroes.split(' ').map(firstForm),
    }),
  ),
);
