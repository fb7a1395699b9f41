/*
 * Lays out the banner around its own origin and builds two mirrored timelines from one list of
 * keys, `ani1` entering from the right and `ani2` from the left. The keys at 0 set the starting
 * values again, which a reused banner needs because the last run left it faded and flattened. The
 * flame does not start by itself: `SkillShow` plays it together with one of the timelines.
 */
import { box, img, skeleton } from '../../../../../engine/pages/elements';
import { type KeyEl, Page, timeLine } from '../../../../../engine/pages/page';
import { BANNER_FLAME, FightSkin } from '../fightSkins';

/**
 * Anchored at the centre, a picture at x 0 sits on the banner's middle and grows evenly to both
 * sides. The band is 916 wide, so from the left it starts at x -916, with its near edge at -458,
 * just outside the visible half.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/** Half the screen, at the scale of the banner. */
const EDGE = 458;
/**
 * The name stays unseen until 120, then shrinks from 0.76 × 2.2 = 1.672 to this size by 260 while
 * it fades in.
 */
const NAME_SCALE = 0.76;
/** As long as the flame burns. */
const LENGTH = 1300;

/** The band shoots in from the caster's side (-1 is left), the head follows, the name is stamped on it. */
const entrance = (side: number, band: string): KeyEl[] => [
  { node: 'img_band', at: 0, values: { skin: band, x: side * EDGE * 2, scaleY: 0.3 } },
  { node: 'img_band', at: 160, values: { x: 0, scaleY: 1 }, ease: 'cubicOut' },
  { node: 'aniFire', at: 0, values: { scaleX: -side } },
  { node: 'box_head', at: 0, values: { x: side * (EDGE + 120) } },
  { node: 'box_head', at: 240, values: { x: side * 330 }, ease: 'backOut' },
  { node: 'box_head', at: LENGTH, values: { x: side * 316 } },
  { node: 'img_skillname', at: 0, values: { x: side * 10, alpha: 0 } },
  { node: 'img_skillname', at: 120, values: { alpha: 0, scaleX: NAME_SCALE * 2.2, scaleY: NAME_SCALE * 2.2 } },
  { node: 'img_skillname', at: 260, values: { alpha: 1, scaleX: NAME_SCALE, scaleY: NAME_SCALE }, ease: 'cubicIn' },
  { node: 'img_skillname', at: LENGTH, values: { x: side * -14 } },
  { node: 'box_banner', at: 0, values: { alpha: 1, scaleY: 1 } },
  { node: 'box_banner', at: LENGTH - 200, values: { alpha: 1, scaleY: 1 } },
  { node: 'box_banner', at: LENGTH, values: { alpha: 0, scaleY: 0.4 }, ease: 'cubicIn' },
];

/** Its middle is 0,0. */
export const UI_hero_skill = Page(
  'view/dh/hero_skill',
  { scaleX: 0.7, scaleY: 0.7, mouseEnabled: false },
  box(
    'box_banner',
    {},
    skeleton('aniFire', { source: BANNER_FLAME, autoPlay: false }),
    img('img_band', { ...MIDDLE, width: EDGE * 2, height: 140 }),
    img('img_skillname', MIDDLE),
    box(
      'box_head',
      { y: -4 },
      img('', { ...MIDDLE, skin: FightSkin.bannerHeadBack }),
      img('imgHead', { ...MIDDLE, width: 148, height: 148 }),
      img('', { ...MIDDLE, skin: FightSkin.bannerHeadRing }),
    ),
  ),
  timeLine('ani1', entrance(1, FightSkin.bannerRight)),
  timeLine('ani2', entrance(-1, FightSkin.bannerLeft)),
);
