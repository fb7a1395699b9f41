import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { GuildTitle } from '../../../../../protocol/enums/guild';
import { Result } from '../../../../../protocol/enums/result';
import { ChatChannel } from '../../../../../protocol/enums/social';
import {
  type ResultInfo,
  UnionApplyResponse,
  UnionHotListResponse,
  UnionMainResponse,
  type UnionMembership,
  UnionPlayerNotification,
  UnionSummary,
} from '../../../../../protocol/messages';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { OpenRequest } from '../../../../core/hub/views';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { time2Str2 } from '../../../../core/utils/time';
import { requests } from '../../../../net/requests';
import { UIHelper } from '../../../../ui/helper/UIHelper';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { ChatMgr } from './chat/ChatMgr';
import type { GameLayer } from './GameLayer';

const { UI_Name_GangMain, UI_Name_GangSelect, UI_Name_GangCreate } = UIName;

/** All views that only members of a guild, or those who look for one, can use. */
const GUILD_VIEWS = [
  UI_Name_GangSelect,
  UI_Name_GangMain,
  UI_Name_GangCreate,
  'GangJuanXianLayer',
  'GangSkillLayer',
  'GangManagerLayer',
  'GangSkillResetLayer',
  'GangApplyLayer',
  'GangChangeNoticeLayer',
  'GangLogLayer',
  'GangRankLayer',
  'GangRecruitLayer',
  'GangOperateLayer',
  'GangBossLayer',
  'GangBossRankLayer',
  'GangBossRewardLayer',
  'GangBattleAchieveLayer',
  'GangBattleAtkListLayer',
  'GangBattleAtkLogLayer',
  'GangBattleDefLogLayer',
  'GangBattleFightInfoLayer',
  'GangBattleMapLayer',
  'GangBattleRewardBoxLayer',
  'GangBattleRewardListLayer',
  'GangBattleShopLayer',
  'GangBattleVSLayer',
];

/** Tells whether one was open. */
export function closeGuildViews(): boolean {
  const open = GUILD_VIEWS.flatMap((name) => layerIsInStage(name) ?? []);
  for (const view of open) view.close();
  return open.length > 0;
}

/** The way into the guild begins on the menu bar, so its replies belong to the game's root view. */
export function hearGuild(game: GameLayer): void {
  const { net, player } = ServiceHub;
  /** The player shall not be left half-way. */
  const goBack = ({ result }: { result: ResultInfo | null }) => {
    if (requests.isQuestion()) return;
    game.showMainUI(true);
    UIHelper.showErrorByResult(result!);
  };
  /** Without a window the player is in the city. */
  const open = (request: OpenRequest) => {
    if (!ServiceHub.ui.showView(request)) game.showMainUI(true);
  };

  net.listenResponse(UnionMainResponse, {
    thisObj: game,
    onError: goBack,
    func(reply) {
      player.info.myGuild = reply.info;
      player.info.myGuildTitle = reply.type;
      // The hall renews itself, and may have closed meanwhile.
      if (requests.isQuestion()) return;
      if (layerIsInStage(UI_Name_GangCreate) || layerIsInStage(UI_Name_GangSelect)) return;
      const hall = layerIsInStage(UI_Name_GangMain);
      if (hall) hall.SetGangInfo(reply);
      else if (checkFunctionIsOpen(FuncModule.TYPE_联盟, true))
        open({ name: UI_Name_GangMain, showType: UI_SHOW_TYPE.TYPE_POPUP_TRUE, args: [reply] });
    },
  });
  net.listenResponse(UnionHotListResponse, {
    thisObj: game,
    onError: goBack,
    func({ unions }) {
      if (requests.isQuestion() || layerIsInStage(UI_Name_GangSelect)) return;
      const { TYPE_SHOW_TRUE } = UI_SHOW_TYPE;
      const zorder = UI_ZORDER.ZORDER_1st_UI;
      open({ name: UI_Name_GangSelect, showType: TYPE_SHOW_TRUE, zorder, args: [[unions]] });
    },
  });
  net.listenResponse(UnionApplyResponse, {
    thisObj: game,
    func: () => ServiceHub.ui.floatTips(UIText.TEXT_GANG_JIARU_MSG1),
    onError({ result, cd }: UnionApplyResponse) {
      if (result!.number !== Result.UnionJoinForbid) UIHelper.showErrorByResult(result!);
      else ServiceHub.ui.floatTips(format(UIText.TEXT_GANG_JIARU_MSG2, time2Str2(Math.floor(cd / 1000))));
    },
  });
  net.listenResponse(UnionPlayerNotification, { thisObj: game, func: (guild) => changeGuild(game, guild) });
}

/** After a lost socket, with which the word of joining or leaving may have gone down. */
export function catchUpGuild(game: GameLayer, place: UnionMembership | null): void {
  const { info } = ServiceHub.player;
  const { id: code = '', name = '' } = place ?? {};
  if (code !== (info.myGuild.id || '')) changeGuild(game, { code, name });
  if (!place) return;
  info.gangName = name;
  info.myGuildTitle = place.memberType;
}

/** Without a code the player has left. */
function changeGuild(game: GameLayer, { code, name }: Pick<UnionSummary, 'code' | 'name'>): void {
  const { info } = ServiceHub.player;
  // With its code, since the guild's chat and badges ask whether there is one.
  info.myGuild = code ? UnionSummary.of({ code, name }) : null;
  if (code) info.myGuildTitle = GuildTitle.Member;
  ChatMgr.beginAnew(ChatChannel.TYPE_GANG);
  ServiceHub.ui.floatTips(code ? UIText.TEXT_GANG_TIP1 + name : UIText.TEXT_GANG_TIP2);
  if (game.CloseAllGang()) game.showMainUI(true);
}
