// By camp; 7 all camps, 8 several bonds, 9 no bond, 101 gods and devils.
const campTypes: Readonly<Record<number, string>> = {
  1: 'tongyong/zhengying_wei.png',
  2: 'tongyong/zhengying_shu.png',
  3: 'tongyong/zhengying_wu.png',
  4: 'tongyong/zhengying_qun.png',
  5: 'tongyong/zhengying_shen.png',
  6: 'tongyong/zhengying_mo.png',
  7: 'tongyong/zhengying_quan.png',
  8: 'tongyong/zhengying_duo.png',
  9: 'tongyong/zhengying_kong.png',
  100: '',
  101: 'tongyong/zhengying_shenmo.png',
};

/** Colours and pictures that many views share. An entry that no value uses is empty. */
export const UISkin = {
  // tabs
  SELECT_STROKE: 0,
  UNSELECT_STROKE: 0,
  /** Text and stroke of a tab label. */
  SELECT_COLOR: ['#8a2a14', '#8a2a14'],
  UNSELECT_COLOR: ['#f7e2bd', '#f7e2bd'],
  /** End tab, the same selected, middle tab, the same selected. */
  TAB_SKIN: ['tongyong/img_qieye.png', 'tongyong/img_qieye1.png', 'tongyong/img_qieye2.png', 'tongyong/img_qieye3.png'],

  // colours of texts
  /** Lines of a set bonus: inactive, active. */
  ACTIVATION_COLOR: ['#896340', '#29bf22'],
  /** Costs: short, enough. */
  COLOR_COST: ['#f82615', '#27a800'],
  /** Names, by quality. */
  COLOR_FONT: ['#ffffff', '#0ab100', '#0093e8', '#da52e3', '#ff5f20', '#ff0000', '#f9c700'],
  /** Names of heroes, by quality. */
  COLOR_HERO_FONT: ['#ffffff', '#9eff5d', '#7ccfff', '#f482ff', '#ffcc33', '#fdff6b', '#ff5151'],
  COLOR_OUTLINE_HERO_FONT: ['#ffffff', '#2f2f2f', '#2f2f2f', '#2f2f2f', '#2f2f2f', '#2f2f2f', '#2f2f2f'],
  HERO_LEVEL_NORMAL: '#ffffff',
  /** The level that the platform lends a hero. */
  HERO_LEVEL_PLATFORM: '#70dfff',

  // frames by quality
  COLOR_FRAME: [
    'tongyong/pingzhi_andi.png',
    'tongyong/pinzhi_lvdi.png',
    'tongyong/pinzhi_landi.png',
    'tongyong/pingzhi_zidi.png',
    'tongyong/pinzhi_chengdi.png',
    'tongyong/pinzhi_hongdi.png',
    'tongyong/pinzhi_huangdi.png',
  ],
  COLOR_CIRCLE: [
    'tongyong/pinzhi_ankuang.png',
    'tongyong/pinzhi_lvkuang.png',
    'tongyong/pinzhi_lankuang.png',
    'tongyong/pingzhi_zikuang.png',
    'tongyong/pinzhi_chengkuang.png',
    'tongyong/pinzhi_hongkuang.png',
    'tongyong/pinzhi_huangkuang.png',
  ],
  COLOR_HERO_COLLECTION_FRAME: [
    'tongyong/heidi9.png',
    'tongyong/tujian_lvdi.png',
    'tongyong/tujian_landi.png',
    'tongyong/tujian_zidi.png',
    'tongyong/tujian_chengdi.png',
    'tongyong/tujian_hongdi.png',
    'tongyong/tujian_jindi.png',
  ],
  COLOR_HERO_COLLECTION_CIRCLE: [
    'tongyong/heidi9.png',
    'tongyong/tujian_lvkuang.png',
    'tongyong/tujian_lankuang.png',
    'tongyong/tujian_zikuang.png',
    'tongyong/tujian_chengkuang.png',
    'tongyong/tujian_hongkuang.png',
    'tongyong/tujian_jinkuang.png',
  ],
  COLOR_HERO_COLLECTION_FRAME2: [
    '',
    'tongyong/tujian_lvdi2.png',
    'tongyong/tujian_landi2.png',
    'tongyong/tujian_zidi2.png',
    'tongyong/tujian_chengdi2.png',
    'tongyong/tujian_hongdi2.png',
    'tongyong/tujian_chengdi2.png',
  ],
  FLAG_SKINS: [
    '',
    'tongyong/biaoqian1.png',
    'tongyong/biaoqian1a.png',
    'tongyong/biaoqian2.png',
    'tongyong/biaoqian3.png',
    'tongyong/biaoqian4.png',
    'tongyong/biaoqian2a.png',
  ],

  // heroes
  /** From the eleventh star on, the last picture with a number beside it. */
  STAR_NUM: [
    '',
    'tongyong/xing_huang1.png',
    'tongyong/xing_huang2.png',
    'tongyong/xing_huang3.png',
    'tongyong/xing_huang4.png',
    'tongyong/xing_huang5.png',
    'tongyong/xing_zi1.png',
    'tongyong/xing_zi2.png',
    'tongyong/xing_zi3.png',
    'tongyong/xing_zi4.png',
    'tongyong/xing_cheng.png',
  ],
  /** By camp, counted from 0. */
  KEZHI_ICON_SKIN: [
    'tongyong/zhengying_wei.png',
    'tongyong/zhengying_shu.png',
    'tongyong/zhengying_wu.png',
    'tongyong/zhengying_qun.png',
    'tongyong/zhengying_shen.png',
    'tongyong/zhengying_mo.png',
    'tongyong/zhengying_quan.png',
  ],
  CAMP_TYPE: campTypes,
  CAMP_BG: [
    '',
    'res/ui/bj_wei.jpg',
    'res/ui/bj_shu.jpg',
    'res/ui/bj_wu.jpg',
    'res/ui/bj_qun.jpg',
    'res/ui/bj_shen.jpg',
    'res/ui/bj_mo.jpg',
  ],
  /** Life, attack and the two defences. */
  ADVANCE_SKIN: ['', 'tongyong/shengming.png', 'tongyong/gongji.png', 'tongyong/wufang.png', 'tongyong/fafang.png'],
  /** The element of a formation slot. */
  POS_PROPERTY_SKIN: [
    '',
    'tongyong/img_sanxiao_tu.png',
    'tongyong/img_sanxiao_jin.png',
    'tongyong/img_sanxiao_mu.png',
    'tongyong/img_sanxiao_huo.png',
    'tongyong/img_sanxiao_bagua.png',
    'tongyong/img_sanxiao_shui.png',
  ],
  /** Empty slots. */
  EQUIP_BASE_SKIN: [
    'tongyong/pingzhi_wuqi.png',
    'tongyong/pingzhi_toukui.png',
    'tongyong/pingzhi_yifu.png',
    'tongyong/pingzhi_hushou.png',
    'tongyong/pingzhi_hunyu.png',
  ],
  ICON_NONE: 'tongyong/img_jia.png',
  BUFF_SPECIAL_SKIN: [
    'tongyong/buff_baoji.png',
    'tongyong/buff_kangbao.png',
    'tongyong/buff_baoshang.png',
    'tongyong/buff_renxing.png',
    'tongyong/buff_kongzhi.png',
    'tongyong/buff_kangkong.png',
    'tongyong/buff_mingzhong.png',
    'tongyong/buff_shanbi.png',
    'tongyong/buff_zengshang.png',
    'tongyong/buff_jianshang.png',
    'tongyong/buff_zhiliao.png',
    'tongyong/buff_shouliao.png',
    'tongyong/buff_wushang.png',
    'tongyong/buff_wumian.png',
    'tongyong/buff_fashang.png',
    'tongyong/buff_famian.png',
  ],
  BUFF_COUNTRY_SKIN: ['tongyong/buff_tongyu.png', 'tongyong/buff_lingya.png'],

  // guild, ranks and servers
  FLAG_PATH: ['', 'tongyong/lmqizhi_hong.png', 'tongyong/lmqizhi_jin.png', 'tongyong/lmqizhi_lv.png'],
  /** Leader, vice leader, member. */
  GANG_OFFICIAL_SKIN: ['word/lm_mengzhu.png', 'word/lm_fumengzhu.png', 'word/lm_chengyuan.png'],
  /** The three medals, and the plate of all other places at 0. */
  GANG_RANK_SKIN: [
    'tongyong/paiming_0.png',
    'tongyong/paiming_1.png',
    'tongyong/paiming_2.png',
    'tongyong/paiming_3.png',
  ],
  /** By ranking. */
  RANK_ICON_PATH: [
    'tongyong/paihang_zhengzhan.png',
    'tongyong/paihang_xiulianta.png',
    'tongyong/paihang_jingjichang.png',
    'tongyong/paihang_zhanli.png',
  ],
  /** Maintenance, smooth, busy, new. */
  SERVER_STATE_SKIN: [
    'tongyong/fu_weihu.png',
    'tongyong/fu_liuchang.png',
    'tongyong/fu_baoman.png',
    'tongyong/fu_xinfu.png',
  ],
  TXDY_REWARD_PATH: ['res/ui/guanjun.png', 'res/ui/yajun.png', 'res/ui/siqiang.png', 'res/ui/baqiang.png'],
  BWLY_TAG_PATH: ['word/waichengshoujiang.png', 'word/neichengshoujiang.png', 'word/huangchengshoujiang.png'],
  BWLY_STATE_PATH: [
    'word/shoujiangguiwei.png',
    'word/kaishigongcheng.png',
    '',
    'word/kaishixiayilun.png',
    'word/kaishixiayilun.png',
  ],

  // rewards and activities
  /** In place of the small one, where a reward asks for it. */
  BIG_DIAMOND: 'tongyong/yuanbaobig.png',
  /** Not yet earned, to claim, claimed. */
  BOX_SKIN: ['tongyong/baoxiang_2.png', 'tongyong/baoxiang_1.png', 'tongyong/baoxiang_0.png'],
  CHONGZHI_TYPE_SKIN: [
    'tongyong/cz_chongzhi.png',
    'tongyong/cz_vip.png',
    'tongyong/cz_meirilibao.png',
    'tongyong/cz_tequanshangcheng.png',
  ],
  ACT_ZK_TYPE_PATH: [
    'tongyong/hd_chaozhizhouka2.png',
    'tongyong/hd_xuyuanhuodong.png',
    'tongyong/hd_shoujihuodong.png',
    'tongyong/hd_huodongshangcheng.png',
    'tongyong/hd_binfenhaoli.png',
    'tongyong/hd_qifuxunxian.png',
  ],
  ACT_ZK_ZK_PATH: ['res/ui/zk_zhaomuzhouka.png', 'res/ui/zk_zhaojiangzhouka.png', 'res/ui/zk_xiyoucailiao.png'],
  ACT_SMKC_TYPE_PATH: [
    'tongyong/hd_shenmojianglin.png',
    'tongyong/hd_huodongshangcheng.png',
    'tongyong/hd_huoyuehuodong.png',
  ],
  ACT_FP_TYPE_PATH: [
    'tongyong/hd_fanpai2.png',
    'tongyong/hd_xingyunduobao.png',
    'tongyong/hd_libaoshangcheng.png',
    'tongyong/hd_xuyuanhuodong2.png',
    'tongyong/hd_qifuxunxian2.png',
  ],

  // arrows and digits
  ARROW_UP_PATH: 'tongyong/img_lvjiantou.png',
  ARROW_DOWN_PATH: 'tongyong/img_hongjiantou.png',
  FIGHT_UP_PATH: 'word/zhanlitisheng.png',
  FIGHT_DOWN_PATH: 'word/zhanlixiajiang.png',
  GREEN_FONT_PATH: 'res/fnt_shuzi_lv.png',
  RED_FONT_PATH: 'res/fnt_shuzi_hong.png',
} as const;
