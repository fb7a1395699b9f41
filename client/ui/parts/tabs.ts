import { tab, tabs } from '../../engine/elements';
import type { Props } from '../../engine/page';
import type { Tabs } from '../../engine/tabs';
import { Kit } from '../tables/Kit';
import { redDot } from './marks';
import { Words } from './Words';

const GAP = 4;
const WOODEN = '#f7e2bd';
const CHOSEN = '#8a2a14';

/**
 * Tabs with words that fill the width of their row and stand on the sheet below: `list.y = tabs.y + 62`. The view reads
 * `selectedIndex`, hears "change", and finds the red dot in `tab(index)`.
 */
export const tabRow = <const N extends string>(name: N, words: readonly string[], props: Props<Tabs> = {}) => {
  const { width = 548 } = props;
  const each = (width - (words.length - 1) * GAP) / words.length;
  return tabs(
    name,
    { space: GAP, height: 64, ...props, width },
    ...words.map((word) =>
      tab(
        '',
        {
          ...Kit.tab_off,
          selectedSkin: Kit.tab_on.skin,
          width: each,
          labelSize: Words.head.fontSize,
          label: word,
          labelColors: `${WOODEN},${CHOSEN}`,
        },
        redDot({ right: 0, top: -4 }),
      ),
    ),
  );
};
