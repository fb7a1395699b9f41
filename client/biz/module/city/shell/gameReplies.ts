import {
  ActDevelopGiftPackageInfoResponse,
  ActGuanYuRecruitResponse,
  ActPayLevelPackageInfoResponse,
  FormatSaveResponse,
  PlayerRegionChangeResponse,
  WeiXinOnlineInfoResponse,
} from '../../../../../protocol/messages';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { GameData } from '../../../../core/state/GameData';
import type { View } from '../../../../engine/nodes/view';
import { UIName } from '../../../../ui/tables/UIName';
import type { City } from '../City';

/** The formation that fights everywhere unless a battle has one of its own. */
const GENERAL = 1;

/** Whoever asked shows why it failed. */
const ignore = () => {};

/** Replies that matter whichever view is open. */
export function hearGame(game: View & { cityLayer: City }): void {
  const { net, player } = ServiceHub;
  net.listenResponse(PlayerRegionChangeResponse, {
    thisObj: game,
    func({ region, city }) {
      if (region !== player.info.province) GameData.gameData.chatList.sheng = [];
      Object.assign(player.info, { province: region, city });
      layerIsInStage(UIName.UI_Name_Chat)?.updateProvince();
    },
  });
  net.listenResponse(FormatSaveResponse, {
    thisObj: game,
    onError: ignore,
    func({ type, format, heros }) {
      if (type !== GENERAL) return;
      GameData.setFormatData(format ?? {}, heros);
      layerIsInStage(UIName.UI_Name_RoleBag)?.FlushFormat();
    },
  });

  // How long the offers of the city last.
  net.listenResponse(ActDevelopGiftPackageInfoResponse, {
    thisObj: game,
    onError: ignore,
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
