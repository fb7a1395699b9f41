/** How often the page looks whether it was built anew. */
const INTERVAL = 400;

/** Loads the page again after each build of `npm run dev`. */
export function reloadOnChange(): void {
  let known: string | undefined;
  const timer = setInterval(async () => {
    if (document.hidden) return;
    // The server may just be starting again.
    const answer = await fetch('built.txt').catch(() => undefined);
    const built = answer?.ok ? await answer.text() : known;
    // Nobody follows changes here.
    if (answer && built === undefined) clearInterval(timer);
    if (known !== undefined && built !== known) location.reload();
    known = built;
  }, INTERVAL);
}
