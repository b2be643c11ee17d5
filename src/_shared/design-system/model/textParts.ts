/** The first half of an emoji whose second half was cut off. */
const HALF_EMOJI = /[\uD800-\uDBFF]$/;

/** The beginning of a text, without half an emoji at its end. */
export const beginningOf = (text: string, maxLength: number) =>
  text.length > maxLength ? text.slice(0, maxLength).replace(HALF_EMOJI, '') : text;

/** Truncates a text, with an ellipsis. */
export const shortened = (text: string, maxLength?: number) =>
  maxLength !== undefined && text.length > maxLength ? `${beginningOf(text, maxLength).trimEnd()}…` : text;

/** The text before, in and after the first match of a search text, ignoring case. */
export function aroundMatch(text: string, searchString?: string): [string, string, string] | undefined {
  const sought = searchString?.trim();
  if (!sought) return undefined;
  const match = new RegExp(sought.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'iu').exec(text);
  if (!match) return undefined;
  const end = match.index + match[0].length;
  return [text.slice(0, match.index), match[0], text.slice(end)];
}
