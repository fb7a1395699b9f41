/** What many of the guild's pages show of it; `showHeader.ts` fills these parts. */
import { UIText } from '../../../../core/text/UIText';
import type { ProgressBar } from '../../../../engine/controls/progressBar';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import { box, img, lab } from '../../../../engine/pages/elements';
import type { Props } from '../../../../engine/pages/page';
import { barText, progressBar } from '../../../../ui/parts/controls/bars';
import { Words } from '../../../../ui/parts/Words';

/** The flag with the guild's mark on it, 96 x 100. */
export const guildFlag = (props: Props<Picture> = {}) =>
  img(
    'img_flag',
    { width: 96, height: 100, ...props },
    lab('lab_abbr', { ...Words.art, fontSize: 27, stroke: 4, centerX: 0, centerY: -9 }),
  );

/**
 * `prg_exp` and `lab_exp` are the names that `showGuildExp` fills, so a page can take this bar
 * without the rest of the header.
 */
export const guildExpBar = (props: Props<ProgressBar>) => progressBar('prg_exp', props, barText('lab_exp'));

/**
 * A caption with its value 58 to the right, measured from the box's corner. For `lab_name` at x
 * 116 the value starts at 174, in line with the experience bar below. A caption wider than 58
 * would run into its value. `N` keeps the literal name in the type, so that the page gets a field
 * of just that name.
 */
const fact = <const N extends string>(name: N, caption: string, x: number, y: number) =>
  box('', { x, y }, lab('', { ...Words.note, fontSize: 22, text: caption }), lab(name, { ...Words.body, x: 58 }));

/** Flag, name, leader, level, members and experience, on parchment: 548 x 116. */
export const guildHeader = (props: Props<Node> = {}) =>
  box(
    '',
    { width: 548, height: 116, ...props },
    guildFlag({ x: 6, y: 8 }),
    fact('lab_name', UIText.TEXT_GANG_MANAGER_INFO1, 116, 10),
    fact('lab_level', UIText.TEXT_GANG_MANAGER_INFO4, 376, 10),
    fact('lab_leader', UIText.TEXT_GANG_MANAGER_INFO2, 116, 46),
    fact('lab_number', UIText.TEXT_GANG_MANAGER_INFO5, 376, 46),
    lab('', { ...Words.note, fontSize: 22, text: UIText.TEXT_GANG_MANAGER_INFO3, x: 116, y: 82 }),
    guildExpBar({ x: 174, y: 82, width: 360 }),
  );
