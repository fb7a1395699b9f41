/** How often the page looks whether it was built anew. */
const INTERVAL = 400;

/** Loads the page again after each build of `npm run dev`. */
export function reloadOnChange(): void {
  let known: string | undefined;
  setInterval(async () => {
    if (document.hidden) return;
    // The build may be under way, and the server just starting again.
    const answer = await fetch('built.txt').catch(() => undefined);
    if (!answer?.ok) return;
    const built = await answer.text();
    if (known !== undefined && built !== known) location.reload();
    known = built;
  }, INTERVAL);
}
