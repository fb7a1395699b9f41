/** What cannot be compared, by the reason: a view in all its states, or "View state". */
type Exceptions = Readonly<Record<string, readonly string[]>>;

/**
 * A bare name covers a view in all its states, a name with a state just that one: 'RoleLayer
 * dressed' says nothing of the view's other states, while 'ArenaLogLayer' covers whatever state is
 * asked about. The reasons serve the reader, as isAmong looks at the lists alone.
 */
export const APART: Exceptions = {
  'its tour does a deed, which cannot be done again or leads on': [
    'Act_FPChouJiangLayer turning',
    'ActXUNBAOLayer refreshing',
    'ActionMRQDLayer stamping',
    'JiaoFeiLayer sent',
    'QlzdjLayer ridden',
    'QxwcJunBeiShopLayer bought',
    'QxwcQuestionLayer answered',
    'RoleLayer dressed',
    'RoleLayer level',
    'SummonLayer calling',
    'TXDYJingCaiLayer backed',
    'YuXiLayer level',
  ],
  'its tour shows rows of its own': ['ArenaLogLayer'],
  'each answer recommends other players': ['FriendFindLayer'],
  'the guide goes on with each step': ['NewTaskExLayer'],
};

/** The same after midnight only. */
export const OVERNIGHT: Exceptions = {
  'its event or offer is over': [
    'ActDJLB2Layer',
    'ActRecommendLayer',
    'ActYCLBLayer',
    'ActionCBMBLayer',
    'ActionCBMB_RankLayer',
    'ActionCBMB_RewardLayer',
    'GangBattleMapLayer own',
  ],
  'its tour does a deed that is possible once a day': ['TXDYBaZhuLayer', 'TXDYXiaoZuLayer refreshed'],
  'the opponents stay until the player wants others': ['TianTiLayer closed'],
  'it closes with its day': ['ActXSTZLayer', 'GgzjLayer'],
  'the chosen day stays, while a fresh view begins with the new one': ['ActQRMBLayer'],
};

/**
 * Whole strings are compared, never parts. With the name 'RoleLayer' and the title 'RoleLayer
 * level', APART matches by the title; with 'RoleLayer' as both, it does not match.
 */
export const isAmong = ({ name, title }: { name: string; title: string }, exceptions: Exceptions): boolean =>
  Object.values(exceptions).some((views) => views.includes(name) || views.includes(title));
