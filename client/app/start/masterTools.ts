/** What only game masters open. It is a script of its own, which players never load. */
import.meta.glob('../../biz/social/console/*View.ts', { eager: true });
