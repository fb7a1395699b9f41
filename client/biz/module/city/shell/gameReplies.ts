/*
 * Registers the handlers for server replies that must take effect no matter which view sent the
 * request. Each handler brings the client's state up to date or passes the data to the city layer
 * or an open view. Failures are either left to the view that asked or, for the trials, told
 * through NetApi unless the fight views handle them.
 */
import { Result } from '../../../../../protocol/enums/result';
import { ChatChannel } from '../../../../../protocol/enums/social';
import {
  ActDevelopGiftPackageInfoResponse,
  ActGuanYuRecruitResponse,
  ActPayLevelPackageInfoResponse,
  FormatSaveResponse,
  InfiniteChanllengeBattleClearResponse,
  PlayerRegionChangeResponse,
  type ResultInfo,
  SoloRideChanllengeBattleClearResponse,
  WeiXinOnlineInfoResponse,
} from '../../../../../protocol/messages';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { GameData } from '../../../../core/state/GameData';
import type { View } from '../../../../engine/nodes/view';
import { NetApi } from '../../../../net/NetApi';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../ui/tables/UIName';
import type { City } from '../City';
import { ChatMgr } from './chat/ChatMgr';

/** The formation that fights everywhere unless a battle has one of its own. */
const GENERAL = 1;

/** Whoever asked shows why it failed. */
const ignore = () => {};

/** The fight views deal with these refusals themselves. */
const SILENT: readonly number[] = [Result.BattleHasSettled, Result.BattleIsNotFinished];

/**
 * Stays quiet without a result, and for the two refusals listed above.
 */
function tellRefusal(result: ResultInfo | null): void {
  if (result && !SILENT.includes(result.number)) NetApi.errHandler(result);
}

/** Replies that matter whichever view is open. */
export function hearGame(game: View & { cityLayer: City }): void {
  const { net, player } = ServiceHub;
  net.listenResponse(PlayerRegionChangeResponse, {
    thisObj: game,
    func({ region, city }) {
      // Compared before the assignment below, after which both provinces would be equal. A move to
      // another city of the same province keeps its chat history.
      const hasMoved = region !== player.info.province;
      Object.assign(player.info, { province: region, city });
      if (hasMoved) ChatMgr.beginAnew(ChatChannel.TYPE_PROVINCE);
    },
  });
  net.listenResponse(FormatSaveResponse, {
    thisObj: game,
    onError: ignore,
    func({ type, format, heros }) {
      // Formations of other types are saved too, but must not overwrite the general one in
      // GameData.
      if (type !== GENERAL) return;
      // The data is set first, because the open role bag is refreshed right after it.
      GameData.setFormatData(format ?? {}, heros);
      layerIsInStage(UIName.UI_Name_RoleBag)?.FlushFormat();
    },
  });
  // A run in the trials can be left for any other view.
  for (const [cleared, fight] of [
    [InfiniteChanllengeBattleClearResponse, UIName.UI_Name_SjslFight],
    [SoloRideChanllengeBattleClearResponse, UIName.UI_Name_QlzdjFight],
  ] as const)
    net.listenResponse(cleared, {
      thisObj: game,
      func: ({ rewards }) => {
        // Rewards are shown even when the fight view is no longer open; closing is skipped then.
        showRewardLayer(rewards);
        layerIsInStage(fight)?.closeFight2();
      },
      onError: ({ result }) => tellRefusal(result),
    });

  // How long the offers of the city last.
  net.listenResponse(ActDevelopGiftPackageInfoResponse, {
    thisObj: game,
    onError: ignore,
    // The city layer is looked up when a reply arrives, not when the handler is registered, so a
    // layer assigned in between is the one refreshed. The three handlers below work the same way.
    func: ({ dgifts }) => game.cityLayer.FlushYCLB(dgifts),
  });
  net.listenResponse(ActPayLevelPackageInfoResponse, {
    thisObj: game,
    onError: ignore,
    func: ({ plpackages }) => game.cityLayer.FlushDJLB(plpackages),
  });
  net.listenResponse(ActGuanYuRecruitResponse, {
    thisObj: game,
    onError: ignore,
    func: ({ gyinfos }) => game.cityLayer.FlushGYXS(gyinfos),
  });
  net.listenResponse(WeiXinOnlineInfoResponse, {
    thisObj: game,
    onError: ignore,
    func: (reply) => game.cityLayer.FlushZXFX(reply),
  });
}
