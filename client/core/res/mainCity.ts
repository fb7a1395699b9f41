/*
 * Builds the list of files for the main city, turning short folder names into skeleton items
 * through two small helpers.
 */
import { getSkeUrl } from './getSkeUrl';

/**
 * The pair goes into `url`, so one entry of the list stands for two files.
 */
const skeleton = (folder: string, json = false) => ({ url: getSkeUrl(`view_assets/${folder}`, json) });
/**
 * `city('kun')` gives view_assets/maincity/ani/kun/skeleton.sk and the skeleton.png beside it.
 */
const city = (name: string, json = false) => skeleton(`maincity/ani/${name}`, json);

/** The main city's background, its moving buildings, and the effects that every screen of the game uses. */
export const MaincityRes = [
  'view_assets/maincity/img_bg.jpg',
  city('qicai'),
  city('kuafuzhan'),
  city('rongyaozhanchang'),
  city('suoyaota'),
  city('shiji'),
  city('fuyun1'),
  city('xianhe'),
  city('zhihuanshendian'),
  city('jingjichang'),
  city('shangpu'),
  city('gongfang'),
  city('fuyun1'),
  city('zhaohuan', true),
  city('yingxiongshendian'),
  city('zhugongfu'),
  city('fuyun2'),
  city('huaban'),
  city('kun'),
  city('zhuluzhongyuan'),
  city('yingxiongshendian'),
  skeleton('effect_ui/guangquan', true),
  skeleton('effect_ui/shouzhi'),
  skeleton('fight/ani/icon', true),
  skeleton('fight/ani/fightStart'),
  skeleton('fight/ani/button'),
  skeleton('fight/ani/box'),
];
