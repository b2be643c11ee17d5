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

/** In the parts in which they came, the last one first. To copy thousands into one would hold up the start. */
const english: Texts[] = [];
const added = new Map([['en', english]]);
/** The language on screen with its own texts. What they lack is said in English. */
let spoken: { readonly language: string; readonly texts: Texts } = { language: 'en', texts: {} };
const listeners = new Set<() => void>();

/** No key, whatever a person or the cloud has written, finds anything but a text. */
const textIn = (parts: readonly Texts[], key: string) => parts.find((texts) => Object.hasOwn(texts, key))?.[key];

/** Adds texts: the English ones of the first screen at the start, the others when they're needed. */
export function addTexts(texts: Texts, language = 'en') {
  const parts = added.get(language) ?? [];
  parts.unshift(texts);
  added.set(language, parts);
}

/** Puts a language on screen. Open screens draw anew when it's another one than before. */
export function speak(language: string, texts: Texts) {
  spoken = { language, texts };
  listeners.forEach((listener) => listener());
}

/** Another object with every load of texts. */
export const spokenTexts = () => spoken;
export const spokenLanguage = () => spoken.language;

export function onSpeak(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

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

/** What the cloud names by a key that this version doesn't know is still said in words: "COLORS.LIGHT_BLUE" is "Light blue". */
function inWords(key: string): string {
  if (!/^[A-Z][\w&+-]+(\.[\w&+-]+)+$/.test(key)) return key;
  const words = key
    .slice(key.lastIndexOf('.') + 1)
    .replaceAll('_', ' ')
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
}

const filled = (text: string, variables: TextVariables, write = (value: string) => value) =>
  text.replace(/\{\{\s*(\w+)\s*\}\}/g, (_, name: string) => write(String(variables[name] ?? '')));

/** The text of a key with its {{variables}}: in the app's language, else in English. What is no key stays as it is. */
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
