/** The names of all events on both buses. A comment tells the payload. */
export const GameEvent = {
  // Data changes, on DataEvents.
  Event_RESIZE: 'MYRESIZE', // {gameSize: {width, height}}
  Event_RED_TIP: 'redpoint',
  Event_ACT_STATE: 'actstate', // {acttype, state}
  Event_GOLD: 'gold',
  Event_DIAMOND: 'diamond',
  Event_LV: 'LvExp',
  Event_VIP: 'vip',
  Event_HEAD: 'head',
  Event_HEROEXP: 'heroExp',
  Event_FIGHT: 'fightvalue',
  Event_CHANGE_HEROS: 'changehero',
  Event_ZMJFNUM: 'zmjfNum',
  Event_YQNUM: 'yqNum',
  Event_QBNUM: 'qbNum',
  Event_CHANGE_MISSION: 'changemission',
  Event_GOODS_ORDER: 'GoodsOrder', // the activity type of the paid order
  Event_FightChange: 'backstagechange', // {playback, action: 'add' or 'remove'}
  Event_SANXIAO: 'sanxiao', // a list of the step's objects
  Event_ADDSANXIAOSTEP: 'sanxiaostep',
  Event_SANXIAOSTEPEND: 'sanxiaostepEND',
  Event_FIGHT_BUFF: 'fightbuff',
  Event_SUMMONEND: 'summonEND',
  Event_GJXB_NUM: 'gjxbNum',
  Event_PTXB_NUM: 'ptxbNum',
  Event_LMZ_NUM: 'lmzNum',
  Event_TT_NUM: 'ttNum',
  Event_PP_NUM: 'ppNum',
  Event_XSDH_NUM: 'xsdhNum',
  Event_SSSJ_NUM: 'sssjNum',
  Event_YYS_NUM: 'yysNum',
  Event_JD_NUM: 'jdNum',
  SHOW_LEVEL_UP: 'showLevelUp',
  SHOW_FIGHT_VALUE: 'showFightValue', // {current, change}
  READ_CHAT: 'readChat', // {msg, channel}

  // The flow of the game, on SystemEvents.
  Event_FIGHT_DAMAGE: 'fightDamge', // {value, target}
  CLOSE_WAITING: 'closeWaiting',
  OUTDATED: 'outdated', // whether a lost line is back; what the server told may no longer hold
  OPEN_FUNC: 'openFunc', // {name or view, args?, showType?, zorder?} or a jump
  WAR_FIGHT_REQUEST: 'warFightRequest', // {immediately} or {watchFighting}
  IN_GAME: 'inGame',
  RESP_ERROR: 'respError', // {number, params}
  SHOW_ITEM_INFO: 'showItemInfo', // the item
  GAME_START: 'gameStart', // the reply
  GAME_START_LATER: 'gameStartLater', // the reply, when everybody has heard GAME_START
  ITEM_NUMBER_UPDATE: 'itemNumberUpdate', // what the player owns has changed: things, money, points
  WEAPON_DATA_UPDATE: 'WeaponDataUpdate', // the change
  SHOW_REWARD_PANEL: 'showRewardPanel', // {rewards, target?, callback?, btnWordArray?}
  SHOW_DESC: 'showDesc', // {content}
  SHOW_TIP_LAYER: 'showTipLayer', // the text
  FIGHT_START: 'fightStart', // {type}
  FIGHT_END: 'fightEnd', // {type} or {battleInfo}
  FIGHT_RESULT: 'fightResult', // {resp, type}
  FIGHT_EXECU_RESULT: 'fightExecuResult', // {resp, type}
  FIGHT_SHAKE_SCENE: 'fightShakeScene',
  SHOW_CONFIRM: 'showConfirm', // {msg, target, btnNum, callbacks, labels}
  ROOT_VIEW_SHOW: 'rootViewShow', // {view?, show}
  ZZ_WAR_LAYER_VISIBLE: 'zzWarLayerVisible', // whether it is
  ENTER_GAME: 'enterGame',
  PLAYER_LVL_UP: 'charLvlUp', // {oval, val}: the old and the new level
  CREATE_CHAR: 'createChar', // {val: the name}
  EXIT_GAME: 'exitGame',
  SPECIAL_EVENTS: 'specialEvents', // {name: one of SpecialEvent, args?}

  // On single nodes.
  REDPOINT_CHANGED: 'redpointChanged',
  INIT_COMPLETE: 'initComplete',
} as const;

/** Moments that the guide answers to. */
export const SpecialEvent = {
  FIRTST_CHARGE: 'firstChargeEvent',
  FIRST_SUMMON_END: 'firstSummonEnd',
  ACTIVITY_RECOMMEND: 'activityRecommend',
} as const;

/** Raised on the channel's SDK object itself. */
export const SdkEvent = {
  LOGIN_RESULT: 'sdkLoginResult',
  LOGOUT_RESULT: 'sdkLogoutResult',
  SWITCH_ACCOUNT_RESULT: 'sdkSwitchAccountResult',
  AUTONYM_AUTH_RESULT: 'sdkAutonymAuthResult',
} as const;

export const PayEvent = {
  ORDER_INFO: 'orderInfo', // the current order; null when it is dropped
  PAY_RESULT: 'payResult', // {result, order}
} as const;

/** Questions that the player may ask not to be asked again. */
export const PromptKey = {
  WEAPON_TREATURE_DRAW: 'weaponTreatureDraw',
} as const;

export const NativeEvent = {
  NativeCall: 'native-call', // the app shell's answer
} as const;
