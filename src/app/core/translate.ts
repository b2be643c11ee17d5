import { createEmitter } from './createEmitter';
import { decimalMark } from './decimalMark';
import { hasMarkup, rememberMarkup, withoutMarkup } from './markedTexts';
import { pluralForm } from './pluralForm';

type Texts = Readonly<Record<string, string>>;

/** The variables of a text, and what the text engine itself reads among them. */
export interface TextVariables {
  readonly [name: string]: string | number | undefined;
  /** Chooses the plural form: the texts `KEY.one`, `KEY.other` and so on. */
  readonly count?: number;
  /** Stands in where the key has no text. */
  readonly defaultValue?: string;
}

/** The English texts as they were loaded, the newest first. Merging thousands into one object would delay the start. */
const english: Texts[] = [];
const added = new Map([['en', english]]);
/** The current language with its texts. For missing ones the English text is used. */
let spoken: { readonly language: string; readonly texts: Texts } = { language: 'en', texts: {} };
const changes = createEmitter();

/** Looks at own properties only, so that a key from a person or the cloud can't return a member of the prototype. */
const textIn = (parts: readonly Texts[], key: string) => parts.find((texts) => Object.hasOwn(texts, key))?.[key];

/** Adds texts: the English ones of the first screen at the start, the others when they're needed. */
export function addTexts(texts: Texts, language = 'en') {
  const parts = added.get(language) ?? [];
  parts.unshift(texts);
  added.set(language, parts);
}

/** Switches to a language. Open screens render again if it has changed. */
export function speak(language: string, texts: Texts) {
  spoken = { language, texts };
  changes.emit();
}

/** A new object whenever texts are loaded, so that it can be compared by reference. */
export const spokenTexts = () => spoken;
export const spokenLanguage = () => spoken.language;

export const onSpeak = changes.subscribe;

function find(language: string, parts: readonly Texts[], key: string, count?: number) {
  if (count === undefined) return textIn(parts, key);
  const inForm = (form: string) => textIn(parts, `${key}.${form}`);
  const none = count === 0 ? inForm('zero') : undefined;
  return none ?? inForm(pluralForm(language, count)) ?? inForm('other') ?? textIn(parts, key);
}

const findText = (key: string, count?: number) =>
  find(spoken.language, [spoken.texts], key, count) ??
  find(spoken.language, added.get(spoken.language) ?? [], key, count) ??
  find('en', english, key, count);

/** A key from the cloud that this version doesn't know still becomes readable: "COLORS.LIGHT_BLUE" is "Light blue". */
function inWords(key: string): string {
  // A record from the cloud may lack a text. That must not cost the page.
  if (!key) return '';
  if (!/^[A-Z][\w&+-]+(\.[\w&+-]+)+$/.test(key)) return key;
  const words = key
    .slice(key.lastIndexOf('.') + 1)
    .replaceAll('_', ' ')
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** Values from the cloud may also be of another type than they should. */
const valueText = (value: string | number | boolean | undefined) =>
  typeof value === 'number' ? String(value).replace('.', () => decimalMark(spoken.language)) : String(value ?? '');

/**
 * A value may bring the blank that follows it, as some texts of the maker leave that to it. It's only kept in front of a
 * word.
 */
const filled = (text: string, variables: TextVariables, write = (value: string) => value) =>
  // Most texts have no variables, and finding that out this way is much faster.
  text.includes('{{')
    ? text.replace(/\{\{\s*(\w+)\s*\}\}(?=([^\s.,;:!?)])?)/g, (_, name: string, next?: string) => {
        const value = valueText(variables[name]);
        return write(next ? value : value.trimEnd());
      })
    : text;

/**
 * The text of a key with its {{variables}}: in the app's language, else in English. Text that isn't a key is returned
 * unchanged.
 */
export function translate(key: string, variables: TextVariables = {}): string {
  const found = findText(key, variables.count);
  const text = filled(found ?? variables.defaultValue ?? inWords(key), variables);
  if (found && hasMarkup(found)) rememberMarkup(text, filled(found, variables, withoutMarkup));
  return text;
}

/** Whether a key names a group of texts, as "GLOBALS.GENERAL" does. */
export const isTextGroup = (key: string, count?: number): boolean =>
  findText(key, count) === undefined &&
  [spoken.texts, ...english].some((texts) => Object.keys(texts).some((name) => name.startsWith(`${key}.`)));

/** Whether a text is a key, for data in which names may be keys or written by people. */
export const checkTranslationAccuracy = (text: string): boolean => findText(text) !== undefined;

/** The text that a key stands for; any other text stays as it is. */
export const getTranslatedText = (text: string): string => findText(text) ?? text;
