/** The multipliers from 0. */
export const multiplierSkin = (index: number) => `res/ui/touzhu_beishu${index + 1}.png`;

/** Two of gold, then two of diamonds; each has a plain picture and a lit one. */
export const stakeSkin = (index: number, isChosen: boolean) =>
  `tongyong/touzhu_${index < 2 ? 'qianbi' : 'yuanbao'}${2 * (index % 2) + (isChosen ? 2 : 1)}.png`;
