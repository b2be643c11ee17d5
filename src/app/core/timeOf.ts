/**
 * The milliseconds of a time from outside: ISO 8601, which is UTC if it names no time zone, or a Unix time in seconds or
 * milliseconds, also as text. NaN for anything else.
 */
export function timeOf(time: string | number | null | undefined): number {
  const text = String(time ?? '');
  if (/^\d{9,}$/.test(text)) return new Date(Number(text) * (Number(text) < 1e11 ? 1000 : 1)).getTime();
  return Date.parse(text.replace(/^([\d-]+)[T ]([\d:.,]+)$/, '$1T$2Z'));
}
