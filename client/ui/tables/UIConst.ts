import { UIName } from './UIName';

/** How the view manager shows a view. */
export const UI_SHOW_TYPE = {
  /** Not shown by the manager: the caller adds the view as a child. */
  TYPE_NONE: -1,
  /** A page, centred on the stage. */
  TYPE_ADD_CHILD: 0,
  /** A modal dialog; every other dialog is closed first. */
  TYPE_POPUP_TRUE: 1,
  /** A modal dialog. */
  TYPE_POPUP: 2,
  /** A dialog that lets through what lies around it; every other dialog is closed first. */
  TYPE_SHOW_TRUE: 3,
  /** A dialog that lets through what lies around it. */
  TYPE_SHOW: 4,
} as const;
export type UI_SHOW_TYPE = (typeof UI_SHOW_TYPE)[keyof typeof UI_SHOW_TYPE];

/** Dialogs asked below 300 lie in the band of their level instead; pages keep these values. */
export const UI_ZORDER = {
  ZORDER_Base_UI: 100,
  ZORDER_1st_UI: 105,
  ZORDER_2nd_UI: 110,
  ZORDER_3rd_UI: 115,
  ZORDER_4th_UI: 120,
  /** Information and reward pop-ups. */
  ZORDER_5th_UI: 200,
  /** The top bar, the main menu and the chat button. */
  ZORDER_Main_UI: 1005,
  ZORDER_SecondMenuUI: 1010,
  /** Hero pages and summon effects, which add 10 to 130 to it. */
  ZORDER_HERO_SHOW: 1050,
  /** Notices at the top of the screen. */
  TOAST: 1060,
  ZORDER_GUIDE: 1150,
  /** The layer that catches every tap. */
  ZORDER_GLOBAL_BLOCK: 1155,
  /** The prompt board, toasts and the power pop-up. */
  ZORDER_Prompt_UI: 12000,
} as const;

/** All view names, and how views are shown. */
export const UIConst = {
  ...UIName,
  UI_SHOW_TYPE,
  UI_ZORDER,
  /** Opacity of the dark background behind a modal page. */
  MODAL_ALPHA: 0.7,
} as const;
