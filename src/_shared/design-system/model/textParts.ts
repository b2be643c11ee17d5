/** A text cut to a length, with the sign that something is missing. */
export const shortened = (text: string, maxLength?: number) =>
  maxLength !== undefined && text.length > maxLength ? `${text.slice(0, maxLength).trimEnd()}…` : text;

/** What stands before, in and after the first place where a search text is found, whatever its case. */
export function aroundMatch(text: string, searchString?: string): [string, string, string] | undefined {
  const sought = searchString?.trim();
  if (!sought) return undefined;
  const match = new RegExp(sought.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'iu').exec(text);
  if (!match) return undefined;
  const end = match.index + match[0].length;
  return [text.slice(0, match.index), match[0], text.slice(end)];
}
