/** Its title, its board and the treasure at its foot. The pop-up waits for them. */
export const GJSY_PICTURES = [
  'tongyong/img_guajishouyi.png',
  'res/ui/chaozhishouchong_bg.png',
  'res/ui/chaozhishouchong_bg_x.png',
] as const;
