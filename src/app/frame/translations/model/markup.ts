/**
 * The characters that translators write around a span. If a text has several kinds, only the first in this order
 * counts.
 */
const signs = { icon: '&%', action: '@@', underlineBold: '*~', underline: '~', bold: '**' } as const;

type Sign = keyof typeof signs;
const kinds = Object.keys(signs) as Sign[];

/** "[text](target)" */
const LINK = /\[([^[]+)\]\((.*?)\)/s;

export interface MarkedText {
  kind: Sign | 'link';
  /** Plain and marked pieces alternate; the first is plain. */
  pieces: readonly { text: string; target?: string }[];
}

/** Splits a text at its markup; undefined when it has none. */
export function readMarkup(text: string): MarkedText | undefined {
  const kind = kinds.find((name) => text.includes(signs[name]));
  if (kind) return { kind, pieces: text.split(signs[kind]).map((piece) => ({ text: piece })) };

  const [first = '', ...rest] = text.split(LINK);
  if (rest.length === 0) return undefined;
  const pieces: { text: string; target?: string }[] = [{ text: first }];
  for (let at = 0; at < rest.length; at += 3)
    pieces.push({ text: rest[at]!, target: rest[at + 1] }, { text: rest[at + 2]! });
  return { kind: 'link', pieces };
}

const escaped = (sign: string) => sign.replaceAll('*', '\\*');

/** The text without its markup. An unpaired marker is kept. */
export function cleanText(text: string): string {
  let clean = text;
  for (const name of ['underlineBold', 'underline', 'bold', 'action', 'icon'] as const) {
    const sign = escaped(signs[name]);
    clean = clean.replace(new RegExp(`${sign}(.*?)${sign}`, 'gs'), '$1');
  }
  return clean.replace(/\[([^\]]*)\]\((.*?)\)/gs, '$1').trim();
}
