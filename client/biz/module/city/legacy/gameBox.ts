/*
 * Shows a drawer with other games at the left edge. The list comes from the operator's client,
 * fills the cells and stays out of sight until the handle is tapped; the position of the drawer
 * alone tells whether it is open. A tap on a game is reported and then leads to a picture or to
 * another mini program.
 */
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { miniGame } from '../../../../core/native/miniGame/platform';
import { type BoxGame, MiniGameReportClient } from '../../../../core/native/operator/MiniGameReportClient';
import { UIText } from '../../../../core/text/UIText';
import { tweens } from '../../../../engine/time/tweens';
import type { CityLayer } from './CityLayer';

/**
 * The drawer is 300 wide, so this hides it; the handle, at 296 inside it, still sticks out.
 */
const CLOSED_X = -300;
/**
 * A whole way of 300 takes 60 ms, and half of it 30, so the speed stays the same from wherever the
 * drawer starts.
 */
const POINTS_A_MS = 5;
const PREVIEW = 1;

function visit(game: BoxGame): void {
  MiniGameReportClient.qnClickBox(game);
  // Other kinds, and a game without a kind, go to the mini program.
  if (game.jump_type === PREVIEW) miniGame().previewImage({ current: game.icon, urls: game.preview_img });
  else miniGame().navigateToMiniProgram({ appId: game.jump_appid, path: game.jump_path });
}

function slide({ img_box, btn_box, img_way }: CityLayer): void {
  // Just a fully closed drawer opens. A tap while it is still on its way sends it back to closed.
  const opens = img_box.x <= CLOSED_X;
  if (opens) MiniGameReportClient.qnClickOpenBox();
  const x = opens ? 0 : CLOSED_X;
  tweens.to(img_box, { x }, Math.abs(x - img_box.x) / POINTS_A_MS, {
    replace: true,
    // The handle and its arrow turn when the drawer has arrived, not when it sets off.
    done() {
      btn_box.skin = `tongyong/zuoqieye${opens ? 2 : 1}.png`;
      img_way.scaleX = opens ? -1 : 1;
    },
  });
}

/** Shows the drawer, closed, with these games in it. */
export function showGameBox(city: CityLayer, games: readonly BoxGame[]): void {
  const { img_box, list_box } = city;
  city.lab_moregame.text = UIText.TEXT_QN_BOX_INFO1;
  img_box.x = CLOSED_X;
  img_box.visible = true;
  btnAddClick(city.btn_box, city, () => slide(city));
  list_box.onRender(city, (cell, index) => {
    const game = games[index]!;
    // An icon that begins with two slashes gets http: in front; one with a scheme stays as it is.
    cell.img_icon.skin = /^https?:/.test(game.icon) ? game.icon : `http:${game.icon}`;
    cell.lab_name.text = game.title;
    btnAddClick(cell.img_bg, city, () => visit(game));
  }).array = games;
}

/** The drawer with the operator's other games shows itself once they are known. */
export function setUpGameBox(city: CityLayer): void {
  MiniGameReportClient.qnGetBoxList({ page: 0, count: 50 }, ({ data }) => {
    // The answer can come after the city is gone, and its nodes must not be touched then.
    if (!city.destroyed) showGameBox(city, data);
  });
}
