import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import { box, img, lab } from '../../../engine/pages/elements';
import type { AnyEl, Props } from '../../../engine/pages/page';
import { HEAD_SCENES, type HeadScene, headScenePicture, INK_HILLS } from '../../tables/headScenes';
import { Kit } from '../../tables/Kit';
import { btnClose } from '../controls/buttons';
import { Words } from '../Words';

type Sized = Props<Picture> & { height: number };

/** Hangs over the upper edge of a frame. A view that changes the title names its label. */
export const titlePlate = <const N extends string = ''>(title: string, width = 340, name: N = '' as N) =>
  img(
    '',
    { ...Kit.plate, width, centerX: 0, top: -38 },
    lab(name, { ...Words.title, name: 'lab_title', text: title, centerX: 0, centerY: 0 }),
  );

/** So that the title keeps clear of the plate's ends. */
const plateFor = (title: string) => 160 + Words.title.fontSize * title.length;

/** The carved frame alone, for a board that the view resizes or that has no title. */
export const frame = <const N extends string, const K extends readonly AnyEl[]>(name: N, props: Sized, ...kids: K) =>
  img(name, { ...Kit.panel, width: 600, ...props }, ...kids);

/**
 * A page in its frame, with title and close button: `DialogPage(path, {}, panel('邮件', { height: 850 }, …))`. What is
 * inside keeps 24 from its edges, texts and buttons 34.
 */
export const panel = <const K extends readonly AnyEl[]>(title: string, props: Sized, ...kids: K) =>
  frame('', props, titlePlate(title, Math.max(340, plateFor(title))), btnClose(), ...kids);

/** The same for a title that the view writes, on a plate of its own width. */
export const panelNamed = <const N extends string, const K extends readonly AnyEl[]>(
  label: N,
  plate: number,
  props: Sized,
  ...kids: K
) => frame('', props, titlePlate('', plate, label), btnClose(), ...kids);

/** The same for a message or a detail: 540 wide. */
export const popup = <const K extends readonly AnyEl[]>(title: string, props: Sized, ...kids: K) =>
  popupNamed('', title, props, ...kids);

/** For a view that resizes it. */
export const popupNamed = <const N extends string, const K extends readonly AnyEl[]>(
  name: N,
  title: string,
  props: Sized,
  ...kids: K
) => frame(name, { width: 540, ...props }, titlePlate(title, plateFor(title)), btnClose(), ...kids);

/** A word between two lines, as a heading within a panel. */
export const heading = (text: string, { width = 440, ...props }: Props<Node> = {}) => {
  const size = 24;
  const line = { top: 8, width: (width - size * text.length) / 2 - 8 };
  return box(
    '',
    { ...props, width, height: 32 },
    img('', { ...Kit.heading_left, ...line, left: 0 }),
    lab('', { ...Words.head, fontSize: size, text, centerX: 0, centerY: 0 }),
    img('', { ...Kit.heading_right, ...line, right: 0 }),
  );
};

/** A narrow scene below the title, for a page that would else be a bare list. */
export const headScene = <const K extends readonly AnyEl[]>(scene: HeadScene, ...kids: K) =>
  img('', { skin: headScenePicture(scene), ...HEAD_SCENES[scene], centerX: 0, y: 46 }, ...kids);

/** At the foot of a sheet that may hold only a few rows. */
export const inkHills = (props: Props<Picture>) => img('', { ...INK_HILLS, ...props });
