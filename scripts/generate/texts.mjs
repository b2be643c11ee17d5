// Merges the texts that every subsystem keeps beside its code into one file per language: `start` holds those that
// the sign-in shows, `app` the rest, which is loaded after it.
import { globSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { writeChanged } from './writeChanged.mjs';

export function mergeTexts(root) {
  const merged = new Map();
  for (const file of globSync('src/**/texts/*.json', { cwd: root, exclude: ['src/generated'] }).sort()) {
    const [language, start] = basename(file, '.json').split('.');
    const name = `${start === 'start' ? 'start' : 'app'}.${language}`;
    const texts = merged.get(name) ?? {};
    for (const [key, text] of Object.entries(JSON.parse(readFileSync(join(root, file), 'utf8')))) {
      if (key in texts) throw new Error(`${file}: the key ${key} has a text already`);
      texts[key] = text;
    }
    merged.set(name, texts);
  }
  return merged;
}

export function generateTexts(root, target) {
  for (const [name, texts] of mergeTexts(root)) writeChanged(join(target, `texts/${name}.json`), JSON.stringify(texts));
}
