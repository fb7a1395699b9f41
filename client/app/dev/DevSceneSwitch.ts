import { isPublished } from '../../core/res/versions';
import type { UrlParams } from '../../core/utils/env';
import { loader } from '../../engine/loading/loader';
import { stage } from '../../engine/nodes/stage';
import { loadedPage } from '../../engine/pages/pages';
import { GameLoad } from '../loading/GameLoad';
import { openTestDialog } from './openTestDialog';
import { RolePreviewScene } from './RolePreviewScene';
import { TestScene } from './TestScene';

const ATLASES = ['eft_ui', 'effect', 'hero', 'comp', 'tongyong', 'shenqi', 'piaozi'].map(
  (name) => `res/atlas/${name}.atlas`,
);

async function load(): Promise<void> {
  const atlases = ATLASES.filter(isPublished);
  GameLoad.due = new GameLoad(() => {});
  await Promise.all([loader.load(atlases), GameLoad.due.run()]);
}

/**
 * Scenes for developers, instead of the loading screen and the login: "?test=1" a few trials, "?role=1" the heroes'
 * animations, "?page=login/UI_gonggao" any page. None of them talks to a server.
 */
export const DevSceneSwitch = {
  /** Tells whether one was asked for. */
  async checkDevScene({ test, role, page }: UrlParams): Promise<boolean> {
    if (!test && !role && !page) return false;
    await load();
    const path = `view/${page}`;
    if (test) stage.addChild(new TestScene());
    else if (role) stage.addChild(new RolePreviewScene());
    else if (loadedPage(path)) openTestDialog(path);
    else console.error('没有这个页面', path);
    return true;
  },
};
