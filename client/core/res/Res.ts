/*
 * Collects fixed file paths under short names, so that other code can ask by name while the path
 * stands here. The groups are plain constants, joined in `Res` with the tables and city files of
 * neighbouring modules. Paths, lists of paths and items whose `url` holds a skeleton's two files
 * are forms that ResLoader takes; sound names still need an ending. Nothing is loaded here, and
 * `mergeJson` starts as null.
 */
import type { LoadItem } from '../../engine/loading/loader';
import { CONFIG } from './configTables';
import { getSkeUrl } from './getSkeUrl';
import { Json } from './jsonTables';
import { MaincityRes } from './mainCity';

/**
 * These paths serve twice: `Common.txt` takes them all through Object.values, and `Res.TXT` offers
 * them by name. A text added here therefore also joins the files loaded before the login.
 */
const TXT = {
  TXT_useragreement: 'cfg/txtuseragreement.txt',
  TXT_privacy: 'cfg/txtprivacy.txt',
  TXT_agetip: 'cfg/txtagetip.txt',
} as const;

/** Loaded before the login. Start-up drops the font where the page brings its own. */
const Common: Record<string, LoadItem | readonly string[]> = {
  font: 'fonts/fzcy.ttf',
  eff_huo: { url: getSkeUrl('res/ani/effect/huo', true) },
  role_erlangshen: { url: getSkeUrl('res/ani/hero/22404', true) },
  eff_btn_war: { url: getSkeUrl('view_assets/fight/ani/icon', true) },
  eff_wait: { url: getSkeUrl('view_assets/tongyong/ani/wait', true).reverse() },
  txt: Object.values(TXT),
};

/**
 * Keys are case-sensitive: `atlas_tx` and `atlas_TX` are two names for the same file. Counting
 * users over all values of this group adds 2 to that file, so the count has to be taken back over
 * the same list.
 */
const Atlas = {
  atlas_tongyong: 'res/atlas/tongyong.atlas',
  atlas_mc: 'res/atlas/view_assets/maincity.atlas',
  atlas_monster: 'res/atlas/monster.atlas',
  atlas_effect: 'res/atlas/effect.atlas',
  atlas_effectUI: 'res/atlas/eft_ui.atlas',
  atlas_tx: 'res/atlas/tx.atlas',
  atlas_word: 'res/atlas/word.atlas',
  atlas_item: 'res/atlas/item.atlas',
  atlas_skill: 'res/atlas/skill.atlas',
  atlas_shenqi: 'res/atlas/shenqi.atlas',
  atlas_shenqi2: 'res/atlas/view_assets/artifact/img.atlas',
  atlas_buf: 'res/atlas/buff.atlas',
  atlas_herotalk: 'res/atlas/herotalk.atlas',
  atlas_emoji: 'res/atlas/emoji.atlas',
  atlas_txkuang: 'res/atlas/txkuang.atlas',
  atlas_TX: 'res/atlas/tx.atlas',
  atlas_bingfa: 'res/atlas/bingfa.atlas',
  atlas_lingfu: 'res/atlas/lingfu.atlas',
  atlas_yuxi: 'res/atlas/yuxi.atlas',
} as const;

/**
 * `PNG_PRO_1` and `PNG_Loading` name files that `Res.base` lists too, so a path that changes has
 * to change in both places. `PNG_BanHao` is img_banhao1.png, a different file from the
 * img_banhao.png in `base`.
 */
const Png = {
  // The digits of the numbers that fly up in a battle.
  PNG_NUM_RED: 'res/fnt_shuzi_hong.png',
  PNG_NUM_YELLOW: 'res/fnt_shuzi_huang.png',
  PNG_NUM_BLUE: 'res/fnt_shuzi_lan.png',
  PNG_NUM_GREEN: 'res/fnt_shuzi_lv.png',
  PNG_NUM_PURPLE: 'res/fnt_shuzi_zi.png',
  PNG_DengLong1: 'res/ui/denglong1.png',
  PNG_DengLong2: 'res/ui/denglong2.png',
  PNG_JiaoGuan1: 'res/ui/huoyue7_bg.png',
  PNG_JiaoGuan2: 'res/ui/huoyue8_bg.png',
  PNG_PRO_1: 'res/progress_2.png',
  PNG_Loading: 'res/ui/loading_bg.jpg',
  PNG_BanHao: 'res/ui/img_banhao1.png',
} as const;

/** The effects of the match-3 phase. */
const Ani = {
  ani_sanxiao_boom: 'res/ani/effect_ui/UI_sanxiao_tx1.ani',
  ani_sanxiao_boom2: 'res/ani/effect_ui/UI_sanxiao_tx2.ani',
  ani_sanxiao_boom3: 'res/ani/effect_ui/UI_sanxiao_tx3.ani',
  ani_sanxiao_DIR: 'res/ani/effect_ui/sanxiao_zhixiang.ani',
} as const;

/** Names without ending: SoundMgr adds the one that the host can play. */
const Sound = {
  sound_city: 'sound/bgm_zhucheng',
  sound_zz_war: 'sound/bgm_zhengzhan_war',
  sound_zz: 'sound/bgm_zhengzhan',
  sound_war: 'sound/bgm_war',
  sound_union: 'sound/bgm_union',
  sound_summon: 'sound/bgm_summon',
  sound_open: 'sound/btn_open',
  sound_close: 'sound/btn_close',
  sound_crush: 'sound/xiaochu',
  sound_main_open: 'sound/sound_main_open',
  sound_card: 'sound/sound_card',
  sound_tick: 'sound/sound_tick',
  sound_stamp: 'sound/sound_stamp',
  sound_reward: 'sound/sound_reward',
  sound_hero_advanced: 'sound/sound_hero_advanced',
  sound_victory: 'sound/sound_victory',
  sound_fail: 'sound/sound_fail',
  sound_equip_merge: 'sound/sound_equip_merge',
  sound_coins: 'sound/sound_coins',
  sound_water: 'sound/sound_water',
  sound_growth: 'sound/sound_growth',
  sound_summon_effect: 'sound/sound_summon',
  sound_fight_start: 'sound/sound_tiaozhan',
  sound_hero_hit: 'sound/sound_hero_hit',
} as const;

/**
 * `AniAngerXuli` differs from its neighbours: it is the data file of a skeleton in the short form,
 * the first address that getSkeUrl('res/ani/effect/juli') returns. The picture beside it is not
 * part of this entry.
 */
const Fight = {
  AniZhiliao: 'res/ani/effect/zhiliao.ani',
  AniBaozha2: 'res/ani/effect/baozha2.ani',
  AniZengyi: 'res/ani/effect/buff_zengyi.ani',
  AniJianyi: 'res/ani/effect/buff_jianyi.ani',
  AniShouji2: 'res/ani/effect/shouji2.ani',
  AniShouji5: 'res/ani/effect/shouji5.ani',
  AniFuhuo: 'res/ani/effect/buff_fuhuo.ani',
  AniAngerXuli: 'res/ani/effect/juli/skeleton.sk',
} as const;

/** Every file that is loaded by a fixed path, under its logical name. */
export const Res = {
  /** The rows by table path, where all tables came in one file. */
  mergeJson: null as Record<string, unknown[]> | null,
  json_mergeJson: 'cfg/mergeDataJson4html5.json',
  base: [
    'config.json',
    'res/bg.jpg',
    'res/progress_2.png',
    'res/ui/loading_bg.jpg',
    'res/ui/img_banhao.png',
  ] as readonly string[],
  Common,
  LoginRes: ['res/atlas/login.atlas', 'res/ui/beijing_bg.jpg'] as readonly string[],
  MaincityRes: MaincityRes as readonly LoadItem[],
  Atlas,
  Png,
  CONFIG,
  Json,
  Ani,
  Part: { part_sanxiao: 'res/tx_sanxiao.part' } as const,
  Sound,
  TXT,
  Fight,
};
