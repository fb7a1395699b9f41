/*
 * Lays out the dialog in which a guild's members are managed: the guild's header, its notice, a
 * row of buttons for officers, the member list under its headings, and three buttons open to
 * everyone. It holds places, texts and names only. The view class built on it fills the named
 * parts, binds the taps and moves the headings and the list when the officers' row is hidden.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnHelp, btnSmallGold, btnSmallGreen, btnSmallRed, btnSmallWood } from '../../../../ui/parts/controls/buttons';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { playerFace } from '../../../../ui/parts/players/playerRow';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { redFor } from '../../../common/redPoint/badges';
import { guildHeader } from '../parts/header';

/**
 * Shared by the headings and the member rows, so both stay aligned. The place in this array also
 * picks the heading's text, so reordering the columns means reordering the texts and the indexes
 * used in `memberRow`.
 */
const COLUMNS = [
  { x: 90, width: 160, align: 'center' },
  { x: 300, width: 140, align: 'center' },
  { x: 436, width: 104, align: 'center' },
] as const;

/**
 * Four buttons fill the box exactly: the last starts at 3 * 138 = 414 and ends at 414 + 134 = 548,
 * the width of the box.
 */
const officer = (place: number) => ({ x: place * 138, width: 134 });
/**
 * Three buttons start at 30, 214 and 398, and the last ends at 570. Their y of 786 leaves 8 below
 * the list, which ends at 382 + 396 = 778.
 */
const lowest = (place: number) => ({ x: 30 + place * 184, y: 786, width: 172 });

/**
 * The view's `showMember` fills these parts by name for each member, so a renamed part has to be
 * renamed there too.
 */
const memberRow = () =>
  listRow(
    108,
    box('btn_member', { width: 548, height: 108 }),
    ...playerFace(),
    img('img_post', { x: 112, y: 70 }),
    lab('lab_contribution', { ...Words.head, ...COLUMNS[1], y: 28 }),
    lab('lab_today', { ...Words.note, fontSize: 18, ...COLUMNS[1], y: 62 }),
    lab('lab_status', { ...Words.note, ...COLUMNS[2], y: 42 }),
  );

/**
 * `box_headings` has no y of its own because the view sets it from `box_officer`. The list's y and
 * height count as well: their sum is the lower edge that the view keeps when it stretches the
 * list.
 */
export const UI_lianmengguanli = DialogPage(
  'view/lianmeng/UI_lianmengguanli',
  {},
  panel(
    '宗门管理',
    { height: 880 },
    btnHelp('btn_info', { x: -14, y: -16 }),
    img('', { ...Kit.sheet, x: 26, y: 48, width: 548, height: 120 }, guildHeader()),
    img(
      '',
      { ...Kit.field, x: 26, y: 174, width: 548, height: 88 },
      lab('', { ...Words.body, text: UIText.TEXT_GANG_MANAGER_INFO6, x: 16, y: 19, width: 48, wordWrap: true }),
      lab('lab_notice', {
        ...Words.note,
        leading: 3,
        x: 78,
        y: 6,
        width: 458,
        height: 76,
        wordWrap: true,
        valign: 'middle',
      }),
    ),
    box(
      'box_officer',
      { x: 26, y: 268, width: 548, height: 70 },
      btnSmallGold('btn_apply', UIText.TEXT_GANG_MANAGER_INFO8, {
        ...officer(0),
        scripts: [redFor('联盟_有玩家申请')],
      }),
      btnSmallGreen('btn_recruit', UIText.TEXT_GANG_MANAGER_INFO24, officer(1)),
      btnSmallWood('btn_rename', UIText.TEXT_GANG_MANAGER_INFO25, officer(2)),
      btnSmallWood('btn_notice', UIText.TEXT_GANG_MANAGER_INFO26, officer(3)),
    ),
    img(
      'box_headings',
      { ...Kit.glass, x: 26, width: 548, height: 40 },
      ...COLUMNS.map((column, index) =>
        lab('', { ...Words.art, ...column, text: UIText.TEXT_GANG_MANAGER_INFO7[index]!, centerY: 0 }),
      ),
    ),
    list('list_members', { x: 26, y: 382, width: 548, height: 396, repeatX: 1 }, memberRow()),
    btnSmallWood('btn_rank', UIText.TEXT_GANG_MANAGER_INFO9, lowest(0)),
    btnSmallWood('btn_log', UIText.TEXT_GANG_MANAGER_INFO21, lowest(1)),
    btnSmallRed('btn_quit', UIText.TEXT_GANG_MANAGER_INFO23, lowest(2)),
  ),
);
