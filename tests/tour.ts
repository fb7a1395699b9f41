import type { ViewTour } from '../client/app/dev/viewTour';
import { type Phone, Player, phone, startBrowser } from './player';

declare const viewTour: ViewTour;

const OPENS_WITHIN = 15_000;
/** For animations that open a view, and pictures that come late. */
const REST = 700;

interface Visit {
  /** The view, and its state where it has several. */
  name: string;
  faults: readonly string[];
}

/** Opens every view that has a tour, or those named, in all their states; with a folder, takes a picture of each. */
export async function visitViews(
  url: string,
  wanted: readonly string[] = [],
  pictures?: string,
  screen: Phone = phone,
): Promise<{ visits: Visit[]; untold: string[] }> {
  const browser = await startBrowser();
  const visits: Visit[] = [];
  try {
    const first = await Player.open(browser, url, screen);
    await first.see('LoginLayer input_account');
    const all = await first.page.evaluate(() => viewTour.list());
    const untold = await first.page.evaluate(() => viewTour.untold());
    await first.page.context().close();
    const chosen = all.filter(({ name }) => wanted.length === 0 || wanted.includes(name));
    for (const account of new Set(chosen.map((tour) => tour.account))) {
      const player = await Player.open(browser, url, screen);
      await player.see('LoginLayer input_account');
      await player.enterGame(account);
      for (const { name, states } of chosen.filter((tour) => tour.account === account))
        for (const state of states) {
          player.faults.length = 0;
          const title = state ? `${name}-${state}` : name;
          await visit(player, name, state).catch((error: Error) => player.faults.push(error.message));
          if (pictures) await player.page.screenshot({ path: `${pictures}/${title}.png` });
          await player.page.evaluate((view) => viewTour.close(view), name);
          // The login's own views end the game.
          if (!(await player.page.evaluate(() => viewTour.inGame()))) {
            await player.page.reload();
            await player.enterGame(account);
          }
          visits.push({ name: title, faults: [...player.faults] });
        }
      await player.page.context().close();
    }
    return { visits, untold };
  } finally {
    await browser.close();
  }
}

async function visit({ page }: Player, name: string, state: string): Promise<void> {
  await page.evaluate(([view, which]) => viewTour.open(view!, which!), [name, state]);
  await page.waitForFunction(() => viewTour.look(), undefined, { timeout: OPENS_WITHIN });
  await page.waitForTimeout(REST);
}
