/**
 * The heroes by camp and rank: name and duty (z tank, w warrior, c assassin, f mage, y healer). The place in the list
 * gives the id, so new heroes go to the end of theirs. Gods and devils have no low ranks.
 */
export const HERO_NAMES = {
  1: {
    1: '荆轲c 西施y',
    2: '张良f 华佗y 李广c',
    3: '黄忠c 花木兰w 虞姬y 白起w 霍去病c',
    4: '关羽w 张飞z 赵云w 诸葛亮f 曹操z 吕布w 貂蝉c 周瑜f 项羽z 韩信w',
  },
  2: {
    1: '虎力大仙w 羊力大仙f',
    2: '黑熊精z 蝎子精c 鹿力大仙y',
    3: '白象精z 玉面狐y 蜘蛛精c 小青c 黄风怪f',
    4: '九尾狐f 牛魔王z 铁扇公主f 六耳猕猴w 红孩儿f 金翅大鹏c 白素贞y 白骨夫人f 蛟魔王w 青狮精z',
  },
  3: {
    1: '蓝采和f 赤精子f',
    2: '韩湘子y 曹国舅z 申公豹c',
    3: '铁拐李y 汉钟离z 张果老f 云中子c 麻姑y',
    4: '吕洞宾w 何仙姑y 太乙真人y 姜子牙f 赵公明w 玉鼎真人w 南极仙翁y 镇元子z 云霄f 广成子f',
  },
  4: {
    1: '夔牛z 朱厌w',
    2: '梼杌w 英招c 帝江c',
    3: '夸父w 毕方f 鲛人y 獬豸z 混沌f',
    4: '刑天z 烛龙f 应龙w 相柳f 精卫c 白泽y 穷奇z 饕餮z 九婴f 陆吾z',
  },
  5: {
    3: '雷震子f 李靖z 神农y 句芒y 蓐收w 玄冥f',
    4: '杨戬w 哪吒c 女娲y 西王母y 后羿c 东皇太一f 嫦娥f 九天玄女w 祝融f 伏羲f 共工z 真武大帝z 紫微大帝w 斗姆元君y',
  },
  6: {
    3: '白无常c 夜叉c 牛头z 马面w 魑魅f 魍魉c',
    4: '蚩尤z 罗睺w 计都f 阿修罗w 旱魃f 画皮c 孟婆y 刑狱王z 血影罗刹w 幽都夜主f 崔判官f 聂小倩y 九子鬼母y 黑无常c',
  },
} as const;
