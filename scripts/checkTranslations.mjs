// Compares the languages with the English texts: each text is there in each, with its variables and its markup.
import { translatedLanguages } from './generate/texts.mjs';

/** Forms of a counted text that English doesn't have. */
const moreForms = { pl: ['few', 'many'] };

const plural = /\.(zero|one|two|few|many|other)$/;

/** The keys under which a language says an English text. */
const keysIn = (language, key) => [
  key,
  ...(key.endsWith('.other') ? (moreForms[language] ?? []).map((form) => key.replace(plural, `.${form}`)) : []),
];

const allOf = (pattern, text) => [...text.matchAll(pattern)].map(([found]) => found.replace(/\s/g, ''));
/** With the degree sign, as some values bring their own unit. */
export const variables = (text) => new Set(allOf(/\{\{\s*\w+\s*\}\}(\s*°[CF]?)?/g, text));
/** Bold, links, line breaks and other markup of a text. */
const markup = (text) =>
  allOf(/\*\*|~|@@|&%|\]\([^)]*\)|\n(- )?/g, text)
    .toSorted((one, other) => one.localeCompare(other))
    .join();

export function keepsVariables(key, text, english) {
  const own = variables(text);
  const expected = variables(english);
  // A singular form may leave out the number, as in "One bottle".
  return own.isSubsetOf(expected) && (own.size === expected.size || /\.(zero|one)$/.test(key));
}

export function compareLanguages(texts) {
  const known = new Map(texts.map((text) => [`${text.language} ${text.key}`, text]));
  const english = texts.filter(({ language }) => language === 'en');
  const missing = [];
  const changed = [];
  for (const { key: name, text, file } of english)
    for (const language of translatedLanguages)
      for (const key of keysIn(language, name)) {
        const own = known.get(`${language} ${key}`);
        if (!own) missing.push({ key, file: file.replace(/\ben\b(?=[^/\\]*$)/, language) });
        else if (!keepsVariables(key, own.text, text) || markup(own.text) !== markup(text))
          changed.push({ key, file: own.file });
      }
  const isEnglish = new Set(
    english.flatMap(({ key }) => translatedLanguages.flatMap((language) => keysIn(language, key))),
  );
  const left = texts.filter(({ language, key }) => language !== 'en' && !isEnglish.has(key));
  return { missing, changed, left };
}
