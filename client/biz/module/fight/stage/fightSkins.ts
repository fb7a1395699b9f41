/** The pictures that only a fight shows; they come with its preparation. */
export const FightSkin = {
  shadow: 'fighters/shadow.png',
  lifeBack: 'fighters/life_back.png',
  lifeLeft: 'fighters/life_left.png',
  lifeRight: 'fighters/life_right.png',
  lifeLost: 'fighters/life_lost.png',
  campBack: 'fighters/camp_back.png',
  pipEmpty: 'fighters/pip_empty.png',
  pipFull: 'fighters/pip_full.png',
  angerLight: 'fighters/anger_light.png',
  textBack: 'tongyong/bg_buff.png',
  bannerLeft: 'fighters/banner_left.png',
  bannerRight: 'fighters/banner_right.png',
  bannerHeadBack: 'fighters/banner_head_back.png',
  bannerHeadRing: 'fighters/banner_head_ring.png',
  shenqiBack: 'fighters/shenqi_back.png',
  shenqiSlot: 'fighters/shenqi_slot.png',
  lingli: 'fighters/lingli.png',
  lock: 'tongyong/lock.png',
} as const;

/**
 * The flame is a skeleton, not a picture. `SkillShow` ends on its complete event, so another
 * length of clip moves the banner's end, while the page's timeline keeps its own `LENGTH` and
 * would fade out too early or be cut off.
 */
export const BANNER_FLAME = 'view_assets/fight/ani/skillFire/skeleton.json';
