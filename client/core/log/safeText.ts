const SECRET = /token|passw|ethic|secret/i;

function hide(key: string, value: unknown): unknown {
  if (SECRET.test(key)) return '***';
  // An error has no fields of its own that JSON would write.
  return value instanceof Error ? (value.stack ?? String(value)) : value;
}

/** A copy for a log line. What proves who somebody is stays out of every log. */
export function withoutSecrets(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  try {
    return JSON.parse(JSON.stringify(value, hide));
  } catch {
    return String(value);
  }
}

/** The text of such a copy. */
export function safeText(value: unknown): string {
  const safe = withoutSecrets(value);
  return typeof safe === 'object' ? JSON.stringify(safe) : String(safe);
}
