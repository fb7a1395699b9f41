import { onReset } from '../../../engine/base/reset';
import { GameConfig } from '../../config/GameConfig';
import { miniGame } from '../miniGame/platform';
import { askOperator } from './askOperator';
import { cookieData } from './cookieData';
import { LoginRecord } from './LoginRecord';
import { answerLogin, type OperatorLogin, type OperatorUser } from './loginPrompt';
import { answerPay, type PayWay } from './payPrompt';

/** The version of the operator's service that this client speaks to. */
const VERSION = '1003.2.2';

/** Another game of the operator, as its box shows it. */
export interface BoxGame {
  game_id: string | number;
  tunnel_id: string | number;
  title: string;
  icon: string;
  /** 1: show the pictures instead of opening the game. */
  jump_type: number;
  preview_img: readonly string[];
  jump_appid: string;
  jump_path: string;
}

interface OperatorRole {
  role_id?: string | number;
  role_name?: string;
  server_id?: string | number;
  server_name?: string;
}

/** What the player may share, with the operator's texts and pictures. */
interface Material {
  id: string | number;
  [field: string]: unknown;
}

type Listener<Reply = unknown> = (reply: Reply) => void;

const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value);

/** Tells the operator of a mini-game who plays, and asks for its other games. */
class ReportClient {
  openid = '';
  real_openid = '';
  share_data: Readonly<Record<string, readonly Material[]>> = {};
  private launch: Readonly<Record<string, unknown>> = {};
  private role: OperatorRole = {};
  private record: LoginRecord | undefined;

  /** Once, with what the platform started the game with. */
  init(launch: Readonly<Record<string, unknown>>): void {
    this.launch = launch;
    void askOperator('setTunnelClick', { ...(launch.query as object | undefined) });
    this.getShareData();
    miniGame().showShareMenu();
  }

  qnLogin(callback?: Listener<OperatorUser>): void {
    const answered = (reply: OperatorLogin) =>
      answerLogin(reply, () => {
        const { openid, real_openid } = reply;
        Object.assign(this, { openid, real_openid });
        callback?.({ openid, real_openid });
      });
    // The service wants the field, but what a player has copied is nobody's business.
    const fields = { ...this.game(), ...this.start(), clipboard: '' };
    miniGame().login({ success: ({ code }) => void askOperator('login', { code, ...fields }, answered, 'GET') });
  }

  qnReportRoleInfo(role: OperatorRole, callback?: Listener): void {
    if (!isRecord(role)) {
      callback?.('参数格式不正确');
      return;
    }
    this.role = { ...this.role, ...role };
    const { openid, real_openid } = this;
    const fields = { ...this.role, wecha_id: openid, real_openid, ...this.game(), ...this.start() };
    void askOperator<{ is_gs_login?: unknown; request_time?: number }>('reportRoleInfo', fields, (reply) => {
      if (reply.is_gs_login) this.qnUserLoginRecord(openid, reply.request_time);
      callback?.(reply);
    });
  }

  /** Seconds lie between two signs that the player is still there. */
  qnUserLoginRecord(openid: string, interval?: number): void {
    this.record ??= new LoginRecord(openid, interval);
  }

  // The box with the operator's other games.
  qnGetBoxList(pages: { page: number; count: number }, callback: Listener<{ data: readonly BoxGame[] }>): void {
    void askOperator('get_box_list', { ...this.who(), ...pages }, callback);
  }
  qnClickOpenBox(callback?: Listener): void {
    this.count('open_box', `clickOpenBox${this.openid}`, {}, callback);
  }
  qnClickBox({ game_id, tunnel_id, jump_appid, jump_path }: BoxGame, callback?: Listener): void {
    this.count('click_box', `clickBox${game_id}`, { game_id, tunnel_id, jump_appid, jump_path }, callback);
  }
  /** Tells whether it is this player's first time, until the operator has heard so. */
  private count(action: string, key: string, fields: object, callback?: Listener): void {
    const uv = cookieData.get(key) ? 0 : 1;
    void askOperator(action, { ...this.who(), uv, ...fields }, (reply) => {
      if (uv === 1) cookieData.set(key, true);
      callback?.(reply);
    });
  }

  /** The callback hears only of an order that cannot be sent; the rest is between the operator and the player. */
  qnPay(order: object, callback?: Listener<string>): void {
    if (!isRecord(order)) {
      callback?.('data is not obj');
      return;
    }
    const { openid, real_openid } = this;
    const whole = { ...order, openid, real_openid, ...this.game(), is_buckle_pay: 0 };
    void askOperator<PayWay>('canPay', whole, (way) =>
      answerPay(way, () => this.qnDescMidasCoin({ ...whole, is_buckle_pay: 1 })),
    );
  }
  /** Pays from the player's balance with the operator. */
  qnDescMidasCoin(order: object): void {
    void askOperator<{ tip: string }>('descMidasCoin', order, ({ tip }) =>
      miniGame().showModal({ title: '提示', content: tip, confirmText: '确认', cancelText: '取消' }),
    );
  }

  // What players share.
  getShareData(handlers: { error?: Listener } = {}): void {
    const { appid, channel } = this.game();
    void askOperator<{ status: number; data: ReportClient['share_data'] }>(
      'getMaterials',
      { appid, channel },
      (reply) => {
        if (reply.status === 1001) this.share_data = reply.data;
        else handlers.error?.(reply);
      },
    );
  }
  /** Any one of the kind. */
  goShareData({ type, success }: { type: string; success: Listener<Material | undefined> }): void {
    const materials = this.share_data[type] ?? [];
    success(materials[Math.floor(Math.random() * materials.length)]);
  }
  upShareData(material: Material): void {
    this.tellMaterial('reportShare', `qn_share_material:${material.id}`, material);
  }
  upClickData(material: Material): void {
    this.tellMaterial('reportClick', `qn_click_material:${material.id}`, material);
  }
  private tellMaterial(action: string, key: string, material: Material): void {
    const isKnown = cookieData.get(key) !== undefined;
    if (!isKnown) cookieData.set(key, Date.now());
    void askOperator(action, { ...material, log: isKnown ? 1 : 0 });
  }

  private who() {
    return { wecha_id: this.openid, appid: this.game().appid };
  }
  private game() {
    const { appId = '', gameKey = '' } = GameConfig.channels?.operator ?? {};
    return { appid: appId, channel: gameKey, version: VERSION };
  }
  private start() {
    const { query = '', scene = '' } = this.launch;
    return { query, scene };
  }
}

export const MiniGameReportClient = new ReportClient();
onReset(() => Object.assign(MiniGameReportClient, new ReportClient()));
