/** A fight between two players as a row of a list of records. */

import { getHeadByPlayerInfo } from '../../../../../core/general/widgets/heads';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { formatUnixtimestamp } from '../../../../../core/utils/time';
import type { Picture } from '../../../../../engine/nodes/picture';
import { box, img, lab } from '../../../../../engine/pages/elements';
import type { AnyEl } from '../../../../../engine/pages/page';
import { list } from '../../../../../engine/pages/page';
import type { Label } from '../../../../../engine/text/label';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { panel } from '../../../../../ui/parts/layout/panel';
import { listRow } from '../../../../../ui/parts/layout/rows';
import { BAD, GOOD, Words } from '../../../../../ui/parts/Words';
import { openPlayerCard } from '../../../../../ui/popups/player/openPlayerCard';

/**
 * Head and frame share size and place, so that the frame fits round the picture.
 */
const HEAD = { width: 76, height: 76, centerX: 0 };

/**
 * The side ends the name of each part: `player('Own', 76)` gives `img_headOwn`, `img_frameOwn` and
 * `lab_nameOwn`. The frame comes after the head and lies over it, which is why taps are taken on
 * the frame. Centred in a box 156 wide, the heads cover x 116 to 192 and 276 to 352, with the
 * picture at 214 to 254 between them.
 */
const player = <const S extends string>(side: S, x: number) =>
  box(
    '',
    { width: 156, height: 106, x, y: 50 },
    img(`img_head${side}`, HEAD),
    img(`img_frame${side}`, HEAD),
    lab(`lab_name${side}`, { ...Words.body, fontSize: 20, centerX: 0, y: 80 }),
  );

/** Outcome, time and the two heads. What else a contest shows stands from x 400 on. */
const recordRow = <const K extends readonly AnyEl[]>(...more: K) =>
  listRow(
    168,
    lab('lab_outcome', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
    lab('lab_time', { ...Words.note, right: 22, y: 17 }),
    img('img_seal', { width: 72, height: 72, x: 16, y: 54 }),
    player('Own', 76),
    img('', { skin: 'tongyong/zhanli.png', width: 40, height: 40, x: 214, y: 68 }),
    player('Other', 236),
    ...more,
  );

/** The list of them in its frame. */
export const recordsPanel = <const K extends readonly AnyEl[]>(...more: K) =>
  panel(
    UIText.TEXT_ARENA_LOG_TITLE,
    { height: 836 },
    list('list_records', { x: 26, y: 56, width: 548, height: 742 }, recordRow(...more)),
    emptyHint('box_none', '暂无挑战记录', { centerX: 0, y: 300 }),
  );

/**
 * The parts that showRecordRow fills. Rows from recordsPanel have them whatever else the caller
 * adds, so lists of different contests can share the function.
 */
type RecordRow = Record<`img_${'head' | 'frame'}${'Own' | 'Other'}` | 'img_seal', Picture> &
  Record<`lab_${'nameOwn' | 'nameOther' | 'time' | 'outcome'}`, Label>;

interface Fight {
  /**
   * With null the name stays empty; the row is drawn all the same.
   */
  other: { nickname: string; head: number; headFrame: number } | null;
  /**
   * It comes separately because the type of `other` has no code.
   */
  otherCode: string | undefined;
  date: number;
  /** The player attacked. */
  attack: boolean;
  /**
   * Seen from the player and not from the attacker, so the caller has to convert a result that is
   * told the other way.
   */
  hasWon: boolean;
}

/**
 * Fills the shared part of a row. The player stands on the left whoever attacked; only the outcome
 * text tells the two cases apart.
 */
export function showRecordRow(row: RecordRow, { other, otherCode, date, attack, hasWon }: Fight): void {
  getHeadByPlayerInfo(row.img_headOwn, row.img_frameOwn);
  row.lab_nameOwn.text = ServiceHub.player.info.name;
  getHeadByPlayerInfo(row.img_headOther, row.img_frameOther, other);
  // Without a code the tap still asks for the card, with an empty string.
  onTap(row.img_frameOther, row, openPlayerCard, [otherCode ?? '']);
  row.lab_nameOther.text = other?.nickname ?? '';
  row.lab_time.text = formatUnixtimestamp(date);
  // The plus signs turn the flags into the indexes 0 and 1, so both tables need their wording for
  // false first. A lost attack reads LAB_1[1] followed by LAB_2[0].
  row.lab_outcome.text = `${UIText.TEXT_ARENA_LOG_LAB_1[+attack]}${UIText.TEXT_ARENA_LOG_LAB_2[+hasWon]}`;
  row.lab_outcome.color = hasWon ? GOOD : BAD;
  row.img_seal.skin = hasWon ? 'jiesuan/seal_win.png' : 'jiesuan/seal_fail.png';
}
