/*
 * Looks up book rows in the configuration and paints them onto the parts `bookIcon` and
 * `bookCard`. The dialogs and the hero view share these functions, so a book looks the same in
 * each. `bookRow` turns ids of 0 or below into undefined without a lookup, and callers use that to
 * detect an empty slot or a missing next level.
 */
import type { StrategyRow } from '../../../../../../content/tables/hero/strategies';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { getSkillInfo } from '../../../../../core/general/heroes/skillTexts';
import { Res } from '../../../../../core/res/Res';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { UISkin } from '../../../../../ui/tables/UISkin';

export type Book = Readonly<StrategyRow>;

/** An empty slot has the id 0, and after the last level comes -1. */
export const bookRow = (id: number): Book | undefined =>
  id > 0 ? CfgUtil.getJsonDataById(Res.Json.JSON_MagicData, 'id', id) : undefined;

/**
 * `toSorted` gives a new array, so a caller such as `BingFaAddLayer` may sort it in place without
 * disturbing the source.
 */
export const booksOfLevel = (level: number): Book[] =>
  CfgUtil.getJsonDatasById(Res.Json.JSON_MagicData, 'level', level).toSorted((a, b) => a.id - b.id);

/** Fills the part `bookIcon`. The first level is blue. */
export function showBookIcon(square: Node, { icon, level }: Book): void {
  // The colour tables are read one place further on: level 1 takes entry 2. A level beyond the
  // table clears the skin.
  square.find<Picture>('img_frame')!.skin = UISkin.COLOR_FRAME[level + 1] ?? '';
  square.find<Picture>('img_circle')!.skin = UISkin.COLOR_CIRCLE[level + 1] ?? '';
  // The table writes '-1' for a book without a picture.
  square.find<Picture>('img_icon')!.skin = icon === '-1' ? '' : icon;
}

/** Fills the part `bookCard`. */
export function showBookCard(card: Node, book: Book): void {
  showBookIcon(card.find('img_book')!, book);
  card.find<Label>('lab_name')!.text = book.name;
  card.find<Label>('lab_info')!.text = getSkillInfo(
    CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', book.skillid),
    1,
  );
}
