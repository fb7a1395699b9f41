/*
 * Lays out the popup with the details of one artifact: a header with icon, name, level and score,
 * and below it four sections for attributes, forging, talents and the skill. Positions are fixed,
 * so a section that grows has to push down the ones after it by hand. Lists and labels are filled
 * by the view class.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { namePlate } from '../../../../../ui/parts/goods/namePlate';
import { heading, popup } from '../../../../../ui/parts/layout/panel';
import { BROWN, GOOD, Words } from '../../../../../ui/parts/Words';
import { attributeCell } from '../../../../../ui/popups/attributeCell';
import { Kit } from '../../../../../ui/tables/Kit';
import { skillHead } from '../artifactSkill';
import { talentLine } from '../talentLine';

const INNER = { x: 34, width: 472 };
/**
 * The index picks the heading from TEXT_SHENQI_TYPE_3, so the order of those texts has to follow
 * the sections 0 to 3 below.
 */
const section = (index: number, y: number) => heading(UIText.TEXT_SHENQI_TYPE_3[index]!, { x: 50, y });

/**
 * lab_added has no x, as it follows the value, whose width is known only once its text is set. At
 * 46 a row, the list's height of 92 shows two.
 */
const strengthened = () =>
  cell(
    { width: INNER.width, height: 46 },
    img(
      '',
      { ...Kit.field, width: INNER.width, height: 40 },
      img('img_icon', { width: 30, height: 30, x: 8, y: 5 }),
      lab('lab_value', { ...Words.body, fontSize: 20, x: 44, centerY: 0 }),
      lab('lab_added', { ...Words.body, fontSize: 20, color: GOOD, centerY: 0 }),
    ),
  );

export const UI_shenqixiangqing = DialogPage(
  'view/shenqi2/UI_shenqixiangqing',
  {},
  popup(
    '神器详情',
    { height: 866 },
    itemGrid({ size: 112, x: 34, y: 62, scripts: [] }),
    namePlate('lab_name', { x: 180, y: 68 }),
    lab('lab_type', { ...Words.body, color: BROWN, text: UIText.TEXT_SHENQI_INFO_3, x: 166, y: 112 }),
    lab('lab_level', { ...Words.body, color: BROWN, x: 166, y: 144 }),
    lab('lab_score', { ...Words.score, right: 38, y: 138 }),
    section(0, 192),
    list('list_attribute', { ...INNER, y: 230, height: 92, repeatX: 1 }, strengthened()),
    section(1, 326),
    list('list_forging', { ...INNER, y: 364, height: 46, spaceX: 12, repeatX: 2 }, attributeCell()),
    section(2, 414),
    list('list_talent', { x: 44, y: 450, width: 462, height: 160, repeatX: 1 }, talentLine(462)),
    section(3, 618),
    img(
      '',
      { ...Kit.sheet, ...INNER, y: 658, height: 174 },
      ...skillHead(),
      lab('lab_info', { ...Words.note, fontSize: 18, x: 20, y: 92, width: 432, wordWrap: true }),
    ),
  ),
);
