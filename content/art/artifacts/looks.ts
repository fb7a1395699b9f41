import { icon } from '../../draw/icon';
import { ARTIFACTS } from '../../names/artifacts';

const SIGNS =
  'ancient-sword mirror-mirror ringing-bell battle-axe round-potion pagoda lyre cauldron stamper crystal-growth yin-yang umbrella handheld-fan bo high-shot lotus ring spinning-wheel porcelain-vase vertical-banner prayer-beads scissors trident scroll-unfurled'.split(
    ' ',
  );

/** Its middle is 0,0, and it reaches 100 to each side. */
export const artifactLook = (name: string) => ({
  colour: '#ffd24a',
  draw: () => icon(SIGNS[ARTIFACTS.indexOf(name)]!, -85, -85, 170, '#e8b84a'),
});
