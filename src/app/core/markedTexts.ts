/** Whether a text has any of the signs that translators write around a span, or is the one that stands for nothing. */
export const hasMarkup = (text: string) => /\*\*|~|@@|&%|\]\(|^N\/A$/.test(text);

const PRIVATE_USE = 0xe000;

/** Keeps what people and appliances are called from being read as markup, until `asWritten` shows it. */
export const withoutMarkup = (value: string) =>
  value.replace(/[*~@&%[\]]/g, (sign) => String.fromCharCode(PRIVATE_USE + sign.charCodeAt(0)));

export const asWritten = (text: string) =>
  text.replace(/[\uE000-\uE07F]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - PRIVATE_USE));

/** Far more than all open screens show. */
const MOST_KEPT = 2000;

/**
 * The texts that `translate` has made of one with markup, each with the form in which only the translator's signs
 * count. The text components draw markup for these alone, so that nobody has to remember what a person has typed.
 */
const marked = new Map<string, string>();

export function rememberMarkup(text: string, markup: string) {
  marked.delete(text);
  marked.set(text, markup);
  if (marked.size > MOST_KEPT) marked.delete(marked.keys().next().value!);
}

export const markupOf = (text: string) => marked.get(text);
