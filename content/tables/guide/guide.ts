/** The lessons that lead a new player from the first summon to the sixth stage. */
import {
  Anchor,
  type areaBtnList,
  type cityList,
  type GuideActionText,
  TargetFrom,
} from '../../../client/ui/tables/guideCodes';
import { keyed } from '../table';

/** A lesson: a dialogue, then a flow of steps. Either may be -1 for none. */
export interface GuideSegmentRow {
  id: number;
  beizhu: string;
  /** -1 ends the guide. */
  next: number;
  /** It starts at the stage (1) or the level (2) `triggerref`; 3 and 4 start whenever they are called. */
  trigger: number;
  triggerref: number;
  /** The screen on which it starts; with "-1" all stays as it is. */
  linktype: string;
  linkref: number;
  guidesay: number;
  flow: number;
}

/** The steps of a lesson; each list has an entry for each step. */
export interface GuideFlowRow {
  id: number;
  beizhu: string;
  /** 0 a step, 1 one at which the record is saved, -1 the end. */
  guildtype: number[];
  /** A point, a button or a building: see `TargetFrom`. */
  fingercoordinatex: number[];
  fingercoordinatey: number[];
  /** The middle of the tip: a point for a point, otherwise its distance from the button or from the finger. */
  tipcoordinatex: number[];
  tipcoordinatey: number[];
  /** Empty for a flow whose taps go by the ids of its steps. */
  action: string[];
  tiptext: string[];
}

type Target = readonly [x: number, y: number, tipX: number, tipY: number];
type Step<Action = GuideActionText> = readonly [action: Action, target: Target, tip: string];

/** The tip stands clear of the ring above it, or of the hand below it. */
const [ABOVE, BELOW] = [-112, 186];
/** Higher than this there is no room for a tip above. */
const TOP = 260;
/** Lower than this in a window a tip above would hide what the button is about; it stands over the main menu instead. */
const FOOT = 800;
const OVER_MENU = 1068;
/** So far across the hand reaches to the right of its finger. */
const HAND = 142;
const WIDTH = 640;
/** The finger stands so far right of and below a building's middle. */
const FINGER = 55;

function tipOf(anchor: number, x: number, y: number): [tipX: number, tipY: number] {
  if (anchor !== Anchor.MIDDLE || y <= FOOT) return [x, y + (y < TOP ? BELOW : ABOVE)];
  if (y + BELOW <= OVER_MENU) return [x, y + BELOW];
  // Beside the hand, on the side that has more room. The tip itself keeps within the screen.
  return [WIDTH - HAND - x > x ? WIDTH : 0, OVER_MENU];
}

/** Points are those of the screen of 1136; on a longer one they stay, or move with its middle or its lower edge. */
const point =
  (anchor: number) =>
  (x: number, y: number): Target => [x, anchor * TargetFrom.ANCHORED + y, ...tipOf(anchor, x, y)];
const [top, middle, bottom] = [point(0), point(Anchor.MIDDLE), point(Anchor.BOTTOM)];
const button = (id: keyof typeof areaBtnList, tipY = BELOW): Target => [id, id, 0, tipY];
const building = (code: keyof typeof cityList): Target => [0, TargetFrom.BUILDING + code, -FINGER, ABOVE - FINGER];

const SUMMON = building(8);
const SUMMONED = middle(320, 936);
const DRAW_ONE = middle(182, 822);
/** Below the board of gains, which a tap anywhere closes; the tip must not hide what was gained. */
const GAINED: Target = [320, Anchor.MIDDLE * TargetFrom.ANCHORED + 830, 320, 830 + BELOW];
const VICTORY: Target = [200, Anchor.MIDDLE * TargetFrom.ANCHORED + 874, 320, 1050];
const LEVEL_UP: Target = [500, Anchor.MIDDLE * TargetFrom.ANCHORED + 890, 320, 1066];
const FIRST_VICTORY = 31;

const fight = (challenge: string, place: string): Step[] => [
  ['war|fight', bottom(320, 832), challenge],
  ['buzhen|auto', middle(167, 954), place],
  ['buzhen|save', middle(473, 954), '布阵完毕，开战！'],
];

const levelUp = (tip: string): Step => ['cp', LEVEL_UP, tip];

type Screen = 'CityLayer' | 'WarLayer' | '-1';
type Lesson = readonly [id: number, note: string, stage: number, screen: Screen, steps: Step[]];

/** Nobody talks and nothing is closed until the player has seen the victory, and the new level that lies under it. */
const victory = (stage: number, tip: string, ...further: Step[]): Lesson => [
  FIRST_VICTORY + stage - 1,
  '胜利',
  stage + 1,
  '-1',
  [['cp', VICTORY, tip], ...further],
];

/** The next lesson closes every dialog, so each one that brings something ends with a step that shows it. */
const LESSONS: readonly Lesson[] = [
  [
    1,
    '普通召唤',
    1,
    'CityLayer',
    [
      ['op|zhaomu@0', SUMMON, '进入召唤阵'],
      ['zhaomu|zhaomu@1&1', DRAW_ONE, '召唤一次，看看是谁来了'],
      ['cp', SUMMONED, '小青加入了队伍'],
    ],
  ],
  [2, '第一关', 1, 'WarLayer', fight('挑战第一关', '一键布阵，让小青上场')],
  victory(1, '首战告捷，战利品到手', levelUp('闯关得来的经验，让你升级了')),
  [
    3,
    '升级与装备',
    2,
    'WarLayer',
    [
      ['nav|1', bottom(137, 1082), '去看看你的英雄'],
      ['rolebag|item@0', top(102, 327), '选择这位英雄'],
      ['role|up', bottom(506, 946), '升级能提高全部属性'],
      ['role|wear', bottom(531, 630), '一键穿上最好的装备'],
      // The tip stands below the news of the rise in power.
      ['cp', [596, Anchor.BOTTOM * TargetFrom.ANCHORED + 144, 320, 520], '战力大涨，回去继续征战'],
    ],
  ],
  [4, '第二关', 2, 'WarLayer', fight('挑战第二关', '一键布阵，总能选出最强阵容')],
  victory(2, '第二关也拿下了', levelUp('等级越高，开启的玩法越多')),
  [
    5,
    '高级召唤',
    3,
    'CityLayer',
    [
      ['op|zhaomu@1', SUMMON, '再去一趟召唤阵'],
      ['zhaomu|zhaomu@2&1', DRAW_ONE, '试试高级召唤'],
      ['cp', SUMMONED, '诸葛亮加入了队伍'],
    ],
  ],
  [
    6,
    '合成碎片',
    3,
    'CityLayer',
    [
      ['nav|2', bottom(229, 1082), '打开背包'],
      ['bag|type@2', top(389, 244), '碎片都放在这一页'],
      ['bag|item@0', top(104, 340), '白象精的碎片集齐了'],
      ['bag|mixdebris', middle(443, 917), '把碎片合成英雄'],
      ['cp', GAINED, '白象精加入了队伍'],
    ],
  ],
  [7, '第三关', 3, 'WarLayer', fight('挑战第三关', '让六位英雄全部上场')],
  victory(3, '六人齐心，所向披靡', levelUp('又升一级，器室开启了')),
  [
    8,
    '通关奖励',
    4,
    'WarLayer',
    [
      ['op|gqreward', button(60002), '通关奖励在这里'],
      ['gqreward|get@0', middle(514, 293), '领取奖励'],
      ['cp', GAINED, '往后每过几关，都有奖励'],
    ],
  ],
  [
    9,
    '挂机收益',
    4,
    'WarLayer',
    [
      ['war|getboxreward', bottom(106, 913), '打开宝箱，领取挂机收益'],
      ['cp', middle(602, 291), '关卡越远，收益越多'],
    ],
  ],
  [
    10,
    '器室',
    4,
    'CityLayer',
    [
      ['op|gongfang', building(7), '进入器室'],
      ['gongfang|mix', middle(465, 942), '三件相同的，合成一件更好的'],
      ['cp', GAINED, '得到一把更锋利的剑'],
    ],
  ],
  [11, '第四关', 4, 'WarLayer', fight('挑战第四关', '出战之前，先整一整阵容')],
  victory(4, '第四关，轻松取胜'),
  [
    12,
    '扫荡',
    5,
    'WarLayer',
    [
      ['war|sweep', bottom(470, 960), '打开扫荡'],
      ['sweep|sweep', middle(320, 841), '今天的第一次免费'],
      ['cp', middle(602, 217), '两小时的收益到手了'],
      levelUp('扫荡的经验也能让你升级'),
    ],
  ],
  [
    13,
    '任务',
    5,
    'WarLayer',
    [
      ['op|task', button(60001), '看看今天的日常任务'],
      ['task|taskget@0', middle(514, 579), '这一项已经完成，领赏吧'],
      ['cp', GAINED, '任务每天都会更新'],
    ],
  ],
  // Where nothing is sold the hub has no sign-in, so it has one of the ids that are left out there: 17, 21 and 28.
  [
    21,
    '签到',
    5,
    'CityLayer',
    [
      ['op|action@2&101', button(20001, ABOVE), '打开福利'],
      ['action|check@0', middle(86, 466), '签下第一天'],
      ['cp', GAINED, '明天记得再来签到'],
    ],
  ],
  [
    15,
    '登录奖励',
    5,
    'CityLayer',
    [
      ['op|qtdl', button(20007), '登录奖励在这里'],
      ['qtdl|get', middle(320, 940), '领取今天的一份'],
      ['cp', GAINED, '后面几天的礼物更丰厚'],
    ],
  ],
  [
    17,
    '首充',
    5,
    'CityLayer',
    [
      ['firstcharge|open', button(20003), '看看首充礼包'],
      ['cp', middle(602, 134), '想要的时候，随时再来'],
    ],
  ],
  [18, '第五关', 5, 'WarLayer', fight('挑战第五关的强敌', '摆出你的最强阵容')],
  victory(5, '强敌已破，大获全胜'),
  [19, '告别', 6, 'WarLayer', []],
];

/** What its taps do stands in the client, under the ids of its steps. */
const BREAKTHROUGH: readonly Step<null>[] = [
  [null, bottom(46, 1082), '先回到主城'],
  [null, building(13), '登上仙台'],
  [null, bottom(520, 588), '突破，让英雄更上一层'],
];
const BREAKTHROUGH_FLOW = 401;
const FIRST_FLOW = 1001;

const isSpoken = ([, , , screen]: Lesson) => screen !== '-1';
/** The flows of the spoken lessons are numbered in their order, and those of the victories after them. */
const FLOW_ORDER = [...LESSONS.filter(isSpoken), ...LESSONS.filter((lesson) => !isSpoken(lesson))];
const flowId = (lesson: Lesson) => FIRST_FLOW + FLOW_ORDER.indexOf(lesson);

const flow = (id: number, beizhu: string, steps: readonly Step<string | null>[]): GuideFlowRow => ({
  id,
  beizhu,
  guildtype: [...steps.map(([action]) => (action === 'cp' ? 1 : 0)), -1],
  fingercoordinatex: steps.map(([, target]) => target[0]),
  fingercoordinatey: steps.map(([, target]) => target[1]),
  tipcoordinatex: steps.map(([, target]) => target[2]),
  tipcoordinatey: steps.map(([, target]) => target[3]),
  action: steps.flatMap(([action]) => action ?? []),
  tiptext: steps.map(([, , tip]) => tip),
});

export const guideFlows = keyed('guide', 'id', [
  flow(BREAKTHROUGH_FLOW, '仙台突破', BREAKTHROUGH),
  ...LESSONS.flatMap((lesson) => {
    const [, note, , , steps] = lesson;
    return steps.length > 0 ? flow(flowId(lesson), note, steps) : [];
  }),
]);

export const guideSegments = keyed('guidedate', 'id', [
  ...LESSONS.map((lesson, index): GuideSegmentRow => {
    const [id, beizhu, triggerref, linktype, steps] = lesson;
    return {
      id,
      beizhu,
      next: LESSONS[index + 1]?.[0] ?? -1,
      trigger: 1,
      triggerref,
      linktype,
      linkref: 0,
      guidesay: isSpoken(lesson) ? id : -1,
      flow: steps.length > 0 ? flowId(lesson) : -1,
    };
  }),
  {
    id: 29,
    beizhu: '仙台突破',
    next: -1,
    trigger: 3,
    triggerref: -1,
    linktype: '-1',
    linkref: 0,
    guidesay: 29,
    flow: BREAKTHROUGH_FLOW,
  },
]);
