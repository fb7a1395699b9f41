/** The scenes at the head of panels, by name. `content/art/scene/headScenes.ts` paints each in this size. */
export const HEAD_SCENES = {
  bonds: { width: 548, height: 214 },
  hero: { width: 492, height: 184 },
  servers: { width: 548, height: 112 },
  vault: { width: 548, height: 124 },
  guild: { width: 548, height: 148 },
  fort: { width: 548, height: 112 },
  demon: { width: 548, height: 96 },
  lineup: { width: 492, height: 212 },
} as const;

export type HeadScene = keyof typeof HEAD_SCENES;

export const headScenePicture = (name: HeadScene) => `res/ui/head_${name}.png`;

/** Hills in faint ink, for the foot of a sheet that may stay empty. */
export const INK_HILLS = { skin: 'res/ui/ink_hills.png', width: 548, height: 200 };
