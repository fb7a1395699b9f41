export const summonPicture = (name: string) => `view_assets/zhaomu/img/${name}.png`;
export const summonSkeleton = (name: string) => `view_assets/zhaomu/ani/${name}/skeleton.json`;

/** The height among the stars on which drawn heroes appear. */
export const STAR_HEIGHT = 'res/ui/zhugongfu_bg.jpg';
/** A scene behind a page of 640 x 1136; a long phone sees more of it. */
export const SCENE = { y: -72, width: 640, height: 1280 };

/** From so many stars a hero is shown alone, and from so many in gold. */
export const RARE = 4;
export const LEGENDARY = 5;

const colourOf = (stars: number) => Math.min(Math.max(stars, RARE - 1), LEGENDARY);
/** The clip of an effect, and the wheel behind a hero, in the colour of so many stars. */
export const clipFor = (stars: number) => `ani_${colourOf(stars)}`;
export const auraFor = (stars: number) => summonSkeleton(`aura${colourOf(stars)}`);
