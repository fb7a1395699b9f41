const ENTITIES: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&apos;',
};

/** What a player wrote, so that markup shows it letter by letter. */
export const escapeMarkup = (text: string) => text.replace(/[&<>"']/g, (letter) => ENTITIES[letter]!);
