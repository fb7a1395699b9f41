import { Res } from '../../../../../core/res/Res';
import { SanxiaoConst } from '../model/SanxiaoConst';

export const BoardSkin = {
  tray: 'res/ui/sanxiao_bg.jpg',
  medal: 'sanxiao/medal.png',
  counter: 'sanxiao/counter.png',
  chosen: 'sanxiao/chosen.png',
  sparkle: 'sanxiao/sparkle.png',
  beam: 'sanxiao/beam.png',
  comet: 'sanxiao/comet.png',
  wave: 'sanxiao/wave.png',
  rays: 'sanxiao/rays.png',
  digits: 'res/fnt_shuzi_huang.png',
} as const;

/** By element. */
export const SPLINTERS = [
  '',
  'sanxiao/splinters_tu.png',
  'sanxiao/splinters_jin.png',
  'sanxiao/splinters_mu.png',
  'sanxiao/splinters_huo.png',
  'sanxiao/splinters_shui.png',
  'sanxiao/splinters_bagua.png',
] as const;

export const BoardSound = { beam: 'sound/xiaochu_beam', wave: 'sound/xiaochu_wave' } as const;
/** Each step of a cascade sounds higher than the one before. */
export const CRUSH_SOUNDS = [Res.Sound.sound_crush, 'sound/xiaochu2', 'sound/xiaochu3', 'sound/xiaochu4'] as const;

/** All that the phase shows and sounds, for the fight's preparation to load. */
export const BOARD_FILES: readonly string[] = [
  ...Object.values(BoardSkin),
  ...SPLINTERS,
  ...SanxiaoConst.CELL_PATHS,
  ...SanxiaoConst.CELL_PATHS_1,
  Res.Ani.ani_sanxiao_boom,
  Res.Ani.ani_sanxiao_DIR,
  Res.Fight.AniZengyi,
  ...[...Object.values(BoardSound), ...CRUSH_SOUNDS].map((sound) => `${sound}.wav`),
].filter(Boolean);
