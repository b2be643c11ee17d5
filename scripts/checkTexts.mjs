// A key is found wherever it's in quotes. A key that is computed at run time counts by its constant parts, as in
// `HINTS.${name}_TITLE`. Where that isn't possible, a comment lists the keys: "texts: PROGRAMS.*, *.name".
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { compareLanguages } from './checkTranslations.mjs';
import { doubledTexts, readTexts } from './generate/texts.mjs';

const root = join(import.meta.dirname, '..');

const quoted = /(['"`])((?:[\w&#:.+-]|\$\{[^{}`]*\})+)\1/g;
const named = /^\s*(?:\/\/|\/?\*+).*?\btexts: ([^\s,]+(?:, [^\s,]+)*)/gm;
/** Names of the picture catalogue and of notifications look like text keys, so they are removed before the search. */
const otherNames = /\b\w*[Aa]sset\w*(\([^()]*\)|: *'[^']*'|="[^"]*")|'[^']*' satisfies NotificationId/g;
const key = /^[A-Z][A-Z0-9_&:]+(\.[\w&#:+-]+)+$/;
const plural = /\.(zero|one|two|few|many|other)$/;

const escaped = (text) => text.replace(/[.+]/g, '\\$&');
/** Requires a dot and two capitals: otherwise every template with two variables would match. */
const isPartOfKey = (text) => text.includes('.') && /[A-Z]{2}/.test(text);
const patternOf = (text, gap) => new RegExp(`^${text.split(gap).map(escaped).join('.+')}$`);

/** An example in a comment is no use of a text. */
const comment = /^\s*(\/\/|\/?\*).*/gm;

/** The text keys in a source file: complete ones, and patterns for computed ones. */
export function usedKeys(source) {
  const keys = new Set();
  const patterns = new Map();
  for (const [, , text] of source.replace(comment, '').replace(otherNames, '').matchAll(quoted)) {
    const isPutTogether = text.includes('${') || /[._]$/.test(text);
    if (!isPutTogether) keys.add(text);
    else if (isPartOfKey(text.replace(/\$\{[^}]*\}/g, '')))
      patterns.set(text, patternOf(/[._]$/.test(text) ? `${text}\${}` : text, /\$\{[^}]*\}/));
  }
  for (const [, list] of source.matchAll(named))
    for (const text of list.split(', '))
      if (text.startsWith('*.') || isPartOfKey(text)) patterns.set(text, patternOf(text, '*'));
  return { keys, patterns };
}

/** `sources` holds the code by the names of its files. */
export function compareTexts(texts, sources) {
  const english = texts.filter(({ language }) => language === 'en');
  const all = english.map((text) => text.key);
  const known = new Set(all.flatMap((name) => [name, name.replace(plural, '')]));
  const isGroup = (name) => all.some((other) => other.startsWith(`${name}.`));

  const used = new Set();
  const missing = [];
  for (const [file, source] of Object.entries(sources)) {
    const { keys, patterns } = usedKeys(source);
    const isBuilt = (name) => [...patterns.values()].some((pattern) => pattern.test(name));
    const built = all.filter((name) => isBuilt(name) || isBuilt(name.replace(plural, '')));
    for (const name of built) used.add(name);
    /** Whether this file uses the text as a part of longer keys. */
    const isPart = (name) => built.some((other) => other.includes(`.${name}`));
    for (const name of keys) {
      if (known.has(name)) used.add(name);
      else if (key.test(name) && !isGroup(name) && !isPart(name)) missing.push({ key: name, file });
    }
    for (const [name, pattern] of patterns) {
      const start = name.replace(/(\$\{|\*).*/, '');
      if (/^[A-Z][A-Z0-9_&:]+\./.test(start) && !built.some((other) => pattern.test(other)) && !isPart(start))
        missing.push({ key: name, file });
    }
  }
  const code = Object.values(sources);
  const isUsed = ({ key: name }) =>
    used.has(name) ||
    used.has(name.replace(plural, '')) ||
    // Names of the demo are texts and keys at once.
    (!key.test(name) && code.some((source) => source.includes(name)));
  return { missing, unused: english.filter((text) => !isUsed(text)) };
}

const readSources = () =>
  Object.fromEntries(
    globSync(['src/**/*.{ts,tsx}', 'cloud/**/*.ts'], { cwd: root, exclude: ['src/generated'] })
      .filter((file) => !/\.(test|stories)\.|[\\/]test[\\/]|[pP]ictures\.ts$/.test(file))
      .map((file) => [file, readFileSync(join(root, file), 'utf8')]),
  );

if (import.meta.main) {
  const { positionals: folders } = parseArgs({ allowPositionals: true });
  const texts = readTexts(root);
  const { missing, unused } = compareTexts(texts, readSources());
  /** Prints the rows that concern the named folders, and tells whether there were any. */
  const list = (title, all) => {
    const rows = all.filter(({ file }) => folders.length === 0 || folders.some((folder) => file.includes(folder)));
    if (rows.length > 0) console.log([title, ...rows.map((row) => `${row.key}  ${row.file}`)].join('\n  '));
    return rows.length > 0;
  };
  if (list('Keys without a text:', missing)) process.exitCode = 1;
  if (list('Keys with two texts:', doubledTexts(texts))) process.exitCode = 1;
  const translations = compareLanguages(texts);
  if (list('Texts that a language lacks:', translations.missing)) process.exitCode = 1;
  if (list('Translations with other variables or markup than the English text:', translations.changed))
    process.exitCode = 1;
  if (list('Translations of texts that are gone:', translations.left)) process.exitCode = 1;
  if (
    list(
      'Texts with straight apostrophes or quotation marks:',
      texts.filter(({ text }) => /['"]/.test(text)),
    )
  )
    process.exitCode = 1;
  if (
    list(
      'French texts that need a no-break space (U+00A0) before : ; ? ! % » or after «:',
      texts.filter(({ language, text }) => language === 'fr' && / [:;?!%»]|« /.test(text)),
    )
  )
    process.exitCode = 1;
  list('Texts that nobody uses:', unused);
}
