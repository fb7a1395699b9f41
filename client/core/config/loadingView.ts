const find = (id: string) => document.getElementById(id);

/** What the page shows until the game draws by itself. */
export const loadingView = {
  /** 100 ends it. */
  loading(percent: number): void {
    if (percent >= 100) find('splash')?.remove();
    else find('splash-bar')?.style.setProperty('width', `${percent}%`);
  },

  fail(): void {
    find('splash')?.classList.add('failed');
    find('splash-retry')?.addEventListener('click', () => location.reload());
  },
};
