/** The buttons that float over the city, by the names of their nodes. */
import type { FloatButtonName } from '../../../client/biz/module/city/main/floatButtons';
import { lookNamed } from '../../draw/figure/looks';
import { icon, thing } from '../../draw/icon';
import { disc, place } from '../../draw/shape';
import { label } from '../../draw/text';
import { coins } from '../common/coins';
import {
  bell,
  compass,
  crown,
  cup,
  gift,
  lantern,
  pouch,
  redPacket,
  sandglass,
  sapling,
  scroll,
  spiritFlame,
} from '../common/keepsakes';
import { menuIcons } from '../common/menuIcons';
import { letter } from '../common/signs';
import { almanac, book, order, rising, soonOver, tablet } from '../common/tokens';
import { head } from '../hero/portrait';
import { roundButton } from '../kit/buttons';
import { chest } from '../kit/chest';
import type { Entry, Picture } from '../picture';
import { cardFan, cupOfLots, strawButt } from './signs';

/**
 * Grounds for the round buttons; a row in the table below may also give its own colour, as btn_gm
 * does.
 */
const TEAL = '#2f6f8c';
const RED = '#a83a2e';
const VIOLET = '#6a4a9c';
const GREEN = '#3a7a4a';
const GOLD = '#b07a24';

/**
 * These helpers return functions, so a row of the table holds a recipe and the drawing is made
 * when the picture is asked for.
 */
const emoji = (name: string) => () => thing(name, 12, 8, 60);
const sign = (name: string, colour: string) => () => icon(name, 13, 9, 58, colour);
/**
 * At 0.6 a picture drawn 100 wide comes out 60 wide, which is the size that emoji asks for, so
 * both kinds fill the button alike.
 */
const large = (draw: () => string) => () => place(12, 8, draw(), 0.6);
/**
 * The disc is centred on 42,39, the middle of a 72 square placed at 6,3, which is where the round
 * ground goes. Moving the ground means moving this disc too.
 */
const face = (name: string) => () => head(lookNamed(name), 13, 9, 58, disc(42, 39, 27));

/**
 * The discs have their middles 32 apart and a radius of 19, so they overlap by about 6. The right
 * head is joined last and therefore lies in front.
 */
const pair = (left: string, right: string) => () =>
  head(lookNamed(left), 4, 12, 44, disc(26, 34, 19)) + head(lookNamed(right), 36, 14, 44, disc(58, 36, 19));

/** Today's specials are an offer of the earlier city only. */
const buttons: Readonly<
  Record<FloatButtonName | 'btn_jrth', readonly [text: string, ground: string, picture: () => string]>
> = {
  btn_mail: ['飞书', TEAL, () => place(13, 7, letter(), 0.65)],
  btn_daily: ['日常', TEAL, large(() => almanac('日'))],
  btn_friend: ['道友', TEAL, pair('赵云', '小青')],
  btn_rank: ['排行榜', TEAL, large(cup)],
  btn_sjsl: ['灵台试炼', VIOLET, large(spiritFlame)],
  btn_gm: ['GM', '#5a5a64', sign('gears', '#d0d8e0')],
  btn_fuli: ['福利', RED, large(gift)],
  btn_lianmengzhan: ['宗门战', RED, large(menuIcons.guild)],
  btn_firstcharge: ['首充', RED, large(() => chest('open'))],
  btn_daycharge: ['每日首充', RED, large(coins.gem)],
  btn_qtdl: ['七天登录', TEAL, large(() => almanac('七'))],
  btn_qrmb: ['七日目标', TEAL, large(strawButt)],
  btn_xunbao: ['寻宝', VIOLET, large(compass)],
  btn_zzrz: ['征战日志', GREEN, large(() => book('志', '#2f6f8c'))],
  btn_tqsc: ['特权商城', GOLD, large(crown)],
  btn_yclb: ['养成礼包', GREEN, large(sapling)],
  btn_10lian: ['十连', VIOLET, large(() => cupOfLots('十'))],
  btn_xstz: ['限时挑战', RED, large(sandglass)],
  btn_yjj: ['月基金', GOLD, large(coins.gold)],
  btn_xslb: ['限时礼包', RED, large(() => soonOver(chest('closed')))],
  btn_jrth: ['今日特惠', RED, large(pouch)],
  btn_zk: ['周卡', GOLD, large(() => tablet('周'))],
  btn_fp: ['翻牌', VIOLET, large(cardFan)],
  btn_smjl: ['神魔降临', VIOLET, face('蚩尤')],
  btn_djlb: ['等级豪礼', GREEN, large(() => rising(chest('closed')))],
  btn_gyxs: ['名将限时', GREEN, face('关羽')],
  btn_bcsd: ['百抽盛典', RED, large(() => cupOfLots('百'))],
  btn_huodong: ['活动', RED, large(lantern)],
  btn_haoping: ['好评', TEAL, large(() => tablet('赞'))],
  btn_jiaqun: ['加群', TEAL, pair('张飞', '貂蝉')],
  btn_online: ['在线分享', GREEN, emoji('kite')],
  btn_collect: ['收藏有礼', GREEN, large(() => tablet('藏', '#c8506a'))],
  btn_gongzhong: ['公众号', GREEN, emoji('loudspeaker')],
  btn_dingyue: ['订阅', GREEN, large(bell)],
  btn_gzyl: ['关注有礼', GREEN, emoji('red-heart')],
  btn_ryzl: ['荣耀战令', GOLD, large(order)],
  btn_yylb: ['一元礼包', RED, large(redPacket)],
  btn_czlb: ['超值礼包', RED, large(() => chest('ready'))],
  btn_sqbk: ['神器宝库', VIOLET, large(menuIcons.artifact)],
  btn_wjdc: ['问卷调查', TEAL, large(scroll)],
};

/**
 * The key of a row becomes the file name, so renaming a key renames the picture. The Record type
 * makes the compiler ask for a row for each FloatButtonName.
 */
const cityButtonPictures: readonly Picture[] = Object.entries(buttons).map(([name, [text, ground, draw]]) => ({
  address: `view_assets/maincity/${name}.png`,
  width: 84,
  height: 92,
  // Order is depth: ground, then picture, then the label over both. Names longer than three
  // characters drop from 20 to 18, so four full-width characters take about 72 of the 84 instead
  // of 80; 排行榜 stays at 20 and 灵台试炼 gets 18.
  draw: () =>
    place(6, 3, roundButton(72, ground)) + draw() + label(text, 42, 86, 'art', { size: text.length > 3 ? 18 : 20 }),
}));

/**
 * The name plates of the buildings go into an atlas of the same name and folder, so a button key
 * must not repeat one of their file names.
 */
export const entries: Entry[] = [{ atlas: 'res/atlas/view_assets/maincity.atlas', pictures: cityButtonPictures }];
