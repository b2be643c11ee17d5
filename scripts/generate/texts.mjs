// Merges the texts of all subsystems into files per language: `start` contains those of the sign-in, `recipes` those
// that are loaded with the first recipe, `contents` those of guides and articles, and `app` all others, which are
// loaded after the sign-in.
import { globSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { writeChanged } from './writeChanged.mjs';

/** For a key without a translation the English text is used. */
export const translatedLanguages = ['de', 'it', 'fr', 'pl', 'es'];
const languages = ['en', ...translatedLanguages];
const parts = ['start', 'app', 'recipes', 'contents'];

/** All texts with their source file. The file's name contains its language, and when it's loaded. */
export function readTexts(root) {
  const files = globSync('src/**/texts/*.json', { cwd: root, exclude: ['src/generated'] }).sort();
  return files.flatMap((file) => {
    const [language, part = 'app'] = basename(file, '.json').split('.');
    const texts = Object.entries(JSON.parse(readFileSync(join(root, file), 'utf8')));
    return texts.map(([key, text]) => ({ file, language, part, key, text }));
  });
}

/** Keys with more than one text in a language. The check reports them as errors; the app uses the first one. */
export function doubledTexts(texts) {
  const first = new Map();
  return texts.flatMap(({ file, language, key }) => {
    const other = first.get(`${language} ${key}`);
    if (other) return [{ key, file: `${file}, ${other}` }];
    first.set(`${language} ${key}`, file);
    return [];
  });
}

export function mergeTexts(texts) {
  const names = parts.flatMap((part) => languages.map((language) => `${part}.${language}`));
  const merged = new Map(names.map((name) => [name, {}]));
  for (const { file, language, part, key, text } of texts) {
    const target = merged.get(`${parts.includes(part) ? part : 'app'}.${language}`);
    if (!target) throw new Error(`${file}: no language is called ${language}`);
    target[key] ??= text;
  }
  return merged;
}

export function generateTexts(root, target) {
  for (const [name, texts] of mergeTexts(readTexts(root)))
    writeChanged(join(target, `texts/${name}.json`), JSON.stringify(texts));
}
