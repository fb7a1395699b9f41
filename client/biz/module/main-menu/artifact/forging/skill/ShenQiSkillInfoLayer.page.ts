/*
 * Lays out the popup for an artifact's skill: a head with the skill and its kind, and below it a
 * scrolling list with one line per star. The class that extends it fills the named parts, and the
 * text of each line sits in a scroll area of its own.
 */
import { UIText } from '../../../../../../core/text/UIText';
import { img, lab, scroll } from '../../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../../engine/pages/page';
import { heading, popup } from '../../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';
import { skillHead } from '../../artifactSkill';
import { forgingPicture } from '../panels/panelParts';

/**
 * Shared by the head, the list and its lines, so that their edges stay flush.
 */
const INNER = { x: 30, width: 480 };
/**
 * Height of a list cell; its picture is 6 lower, which leaves the gap between lines. The list is
 * 612 high and shows four whole lines and part of a fifth.
 */
const LINE = 128;

const starLine = () =>
  cell(
    { width: INNER.width, height: LINE },
    img(
      '',
      { skin: forgingPicture('img_jinengdi'), sizeGrid: '16,16,16,16', width: INNER.width, height: LINE - 6 },
      img('img_star', { x: 14, y: 8 }),
      scroll(
        'pal_info',
        { x: 16, y: 38, width: 452, height: 78 },
        lab('lab_info', { ...Words.note, fontSize: 19, width: 448, wordWrap: true }),
      ),
    ),
  );

export const UI_shenqijinengxiangqing = DialogPage(
  'view/shenqi2/UI_shenqijinengxiangqing',
  {},
  popup(
    '神器技能',
    { height: 844 },
    img(
      '',
      { ...Kit.sheet, ...INNER, y: 54, height: 96 },
      ...skillHead(),
      lab('lab_kind', { ...Words.note, right: 20, y: 20 }),
    ),
    heading(UIText.TEXT_SHENQI_INFO_23, { x: 50, y: 162 }),
    list('list_star', { ...INNER, y: 202, height: 612, repeatX: 1 }, starLine()),
  ),
);
