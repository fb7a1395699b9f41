import type { WeiXinOnlineInfoResponse } from '../../../../protocol/messages';
import type { Panel } from '../../../engine/controls/panel';
import type { Node } from '../../../engine/nodes/node';
import type { View } from '../../../engine/nodes/view';
import type { BuildingName } from './legacy/buildings';
import type { Offer } from './main/CityActTimers';
import type { cityOpeners } from './main/cityOpeners';

/** What the game knows of its city, be it the main one or the earlier one. */
export interface City extends View {
  /** From its event "complete" on. */
  readonly inited: boolean;
  /** What those get who reach into it, once it is inited. */
  readonly __view: CityView | null;
  FlushYCLB(offers: readonly Offer[]): void;
  FlushDJLB(offers: readonly Offer[]): void;
  FlushGYXS(offers: readonly Offer[]): void;
  FlushZXFX(reply: WeiXinOnlineInfoResponse): void;
  FlushRBShow(): void;
  FlushRTShow(): void;
  openBCSD(): unknown;
  openJRTH(): unknown;
  updateHpJqRedPoint(): void;
}

/** The parts that both cities have. */
export type CityParts = typeof cityOpeners & { readonly panel_map: Panel; readonly img_xtwd?: Node } & {
  readonly [K in `img_${BuildingName}`]: Node;
};

/** Those, and whichever buttons it has, by their names. */
export type CityView = City & CityParts & { readonly [K in `btn_${string}`]: Node | undefined };
