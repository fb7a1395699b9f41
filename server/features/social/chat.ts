/*
 * Serves the chat history, takes what players write, and lets invented players talk while someone
 * is online. Real and invented messages both go out through the same call, with a channel and a
 * circle that says whose chat it is. An empty circle means that the player has no place in that
 * channel.
 */
import { parameters } from '../../../content/tables/parameters';
import { diamonds } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { Result } from '../../../protocol/enums/result';
import { ChatChannel } from '../../../protocol/enums/social';
import { ChatHistoryRequest, ChatRegisterRequest, ChatSendRequest } from '../../../protocol/messages';
import { accountOf } from '../../accounts/account';
import { answer } from '../../game/answer';
import { every } from '../../game/time/jobs';
import { guildAt, membersOf } from '../../rules/guild/guilds';
import { OLD_GUILDS } from '../../rules/guild/oldGuilds';
import { checkOpen } from '../../rules/player/functions';
import { isBlank } from '../../rules/player/names';
import { RIVALS, type Rival, rival, rivalOf } from '../../rules/player/rivals';
import { chatHistory, circleOf, oneLine, say, sourceOf } from '../../rules/social/chat';

const MAX_TEXT = 60;
const PAUSE = 1000;

// Whoever is in the game hears the chat.
answer(ChatRegisterRequest, () => {});

answer(ChatHistoryRequest, ({ req: { channel }, player, turn }) => {
  const circle = circleOf(player, channel);
  // Without a circle the history is empty instead of refused, while sending to such a channel is
  // refused.
  return { channel, msg: circle ? chatHistory(turn, channel, circle) : [] };
});

/**
 * Players can write in these channels only. The rolling and system lines used below are missing
 * here, so a request that names them is refused.
 */
const OPEN_CHANNELS: readonly number[] = [
  ChatChannel.TYPE_WORLD,
  ChatChannel.TYPE_SERVER,
  ChatChannel.TYPE_GANG,
  ChatChannel.TYPE_PROVINCE,
];

answer(ChatSendRequest, ({ req, player, turn, now, pay, refuse }) => {
  checkOpen(player, FuncModule.TYPE_聊天);
  const { channel } = req;
  const text = oneLine(req.text);
  const circle = OPEN_CHANNELS.includes(channel) ? circleOf(player, channel) : '';
  if (!circle) refuse(Result.ParamError);
  if (isBlank(text)) refuse(Result.ChatTextNotStandard);
  if (text.length > MAX_TEXT) refuse(Result.ChatTextLengthTooLong);
  // An account could otherwise talk through all its characters at once.
  const spoken = turn.doc(`speakers/${accountOf(player.code)}`, () => ({ last: 0 }));
  // A message 999 ms after the last is refused and one after 1000 ms passes. The stored time
  // starts at 0, so the first message is not held up.
  if (now - spoken.last < PAUSE) refuse(Result.ChatSendFast);
  spoken.last = now;
  if (channel === ChatChannel.TYPE_WORLD) {
    // The level is checked before paying, and paying comes last of all, so a refused message costs
    // nothing.
    if (player.profile.level < parameters.acrossServerChatLevel) refuse(Result.ChatWorldChannelLevelLow);
    pay([diamonds(parameters.acrossServerChatCost)]);
  }
  say(turn, channel, circle, { text, source: sourceOf(player) });
});

const SMALL_TALK = [
  '有人一起打镇妖塔吗？我卡在三十层了。',
  '今天的寻宝手气不错 #3',
  '论道会又输给同一个人了，求阵容。',
  '新人报到，请多关照！',
  '九尾狐和小青哪个更值得培养？',
  '挂机一晚上，灵石堆成山了 #1',
  '谁知道魂玉怎么洗出暴击？',
  '每日的免费扫荡别忘了用。',
] as const;
/** What the top bar tells of the strongest, each after a name. */
const FEATS = [
  '召唤出了五星英雄哪吒！',
  '登上了镇妖塔第一百层！',
  '在论道会连胜十场！',
  '召唤出了五星英雄诸葛亮！',
  '将一位英雄升到了十星！',
  '唤醒了一件上古神器！',
] as const;
const FAMOUS = 50;

/** Others talk too, so that the world is not empty. */
every(45_000, (turn) => {
  // The count stands still while nobody is online, so the talk later goes on from where it
  // stopped.
  if (turn.online.length === 0) return;
  const counted = turn.doc('chatter', () => ({ said: 0 }));
  const count = counted.said++;
  const speaker = ({ code: playerCode, nickname, head, vip }: Rival) => ({ playerCode, nickname, head, vip });
  /** In and for a guild only its own members speak. */
  const memberIn = (code: string) => {
    const guild = guildAt(turn, code);
    const invented = guild ? membersOf(turn, guild).flatMap((member) => rivalOf(turn, member.code) ?? []) : [];
    // Steps of 137 make the speakers jump about: with 10 members, count 3 gives 411 % 10 = 1.
    // Without invented members the remainder is NaN and the result undefined, so nobody speaks.
    return invented[(count * 137) % invented.length];
  };
  // One of these seven turns is taken at each run, so the same kind comes round after 7 times 45
  // seconds.
  const turns: (() => void)[] = [
    ...OPEN_CHANNELS.map((channel) => () => {
      // The circle is that of the first player online who has one, so players in other circles do
      // not hear this line.
      const circle = turn.online.map((code) => circleOf(turn.player(code), channel)).find((one) => one !== '');
      if (!circle) return;
      const who = channel === ChatChannel.TYPE_GANG ? memberIn(circle) : rival(turn, (count * 137) % RIVALS);
      if (who) say(turn, channel, circle, { text: SMALL_TALK[count % SMALL_TALK.length]!, source: speaker(who) });
    }),
    () => {
      // Count 4, for example, takes rival 548 % 50 = 48 and the feat at index 4.
      const text = rival(turn, (count * 137) % FAMOUS).nickname + FEATS[count % FEATS.length];
      say(turn, ChatChannel.TYPE_ROLLMSG, 'all', { text });
    },
    () => {
      // The count has the same remainder by seven whenever this turn comes, so full rounds are
      // used instead: count 5 gives guild 0 and count 12 gives guild 1.
      const { name, code } = OLD_GUILDS[Math.floor(count / turns.length) % OLD_GUILDS.length]!.guild;
      const who = memberIn(code);
      if (who) say(turn, ChatChannel.TYPE_SERVER, 'all', { invite: { name, code }, source: speaker(who) });
    },
    () => say(turn, ChatChannel.TYPE_SYS, 'all', { text: '各位修士，记得领取今日的签到奖励。' }),
  ];
  turns[count % turns.length]!();
});
