/** Whether a text contains translators' markup, or is "N/A", which stands for an empty text. */
export const hasMarkup = (text: string) => /\*\*|~|@@|&%|\]\(|^N\/A$/.test(text);

const PRIVATE_USE = 0xe000;

/** Escapes the markup characters in names that people have typed, until `asWritten` restores them. */
export const withoutMarkup = (value: string) =>
  value.replace(/[*~@&%[\]]/g, (sign) => String.fromCharCode(PRIVATE_USE + sign.charCodeAt(0)));

export const asWritten = (text: string) =>
  text.replace(/[\uE000-\uE07F]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - PRIVATE_USE));

/** The size limit of the cache: far more than all open screens show. */
const MOST_KEPT = 2000;

/**
 * The translated texts that contain markup, each with a form in which the characters of its variables are escaped. The
 * text components parse markup in these texts only, so that what a person has typed is never parsed.
 */
const marked = new Map<string, string>();

export function rememberMarkup(text: string, markup: string) {
  marked.delete(text);
  marked.set(text, markup);
  if (marked.size > MOST_KEPT) marked.delete(marked.keys().next().value!);
}

export const markupOf = (text: string) => marked.get(text);
