import { Channel, ChannelType } from '../../core/config/Channel';
import { getWxParmas } from '../../core/general/values';
import { wxUtils } from '../../core/native/miniGame/wxUtils';
import { MiniGameReportClient } from '../../core/native/operator/MiniGameReportClient';
import { Res } from '../../core/res/Res';
import { Picture } from '../../engine/nodes/picture';
import { stage } from '../../engine/nodes/stage';

/** Shows the loading picture until it is known where the files of a mini-game lie, then goes on. */
export function openMiniGame(startLoad: () => void): void {
  const background = stage.addChild(Object.assign(new Picture(), { name: 'wxbg', skin: Res.Png.PNG_Loading }));
  background.setSize(stage.width, stage.height);
  void wxUtils.getRes(() => {
    background.destroy();
    // The operator wants to know the player before the box with its other games is shown.
    if (Channel.CUR_CHANNEL === ChannelType.CHANNEL_QN) {
      MiniGameReportClient.init(getWxParmas() ?? {});
      MiniGameReportClient.qnLogin();
    }
    startLoad();
  });
}
