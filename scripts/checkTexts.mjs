// Compares the texts with the code: fails on keys without a text, and lists texts that nobody uses.
//
// A key is found wherever it stands in quotes. One that is put together while the app runs counts by its fixed parts,
// as in `HINTS.${name}_TITLE`. Where not even those stand together, a comment names the keys: "texts: PROGRAMS.*, *.name".
//
// Texts whose screens are still to come wait in texts/en.later.json. `node scripts/checkTexts.mjs --move` takes those
// that have come into use to their neighbour en.json, so that the list of waiting ones only ever gets shorter.
import { existsSync, globSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { compareLanguages } from './checkTranslations.mjs';
import { doubledTexts, readTexts } from './generate/texts.mjs';

const root = join(import.meta.dirname, '..');

const quoted = /(['"`])((?:[\w&#:.+-]|\$\{[^{}`]*\})+)\1/g;
const named = /^\s*(?:\/\/|\/?\*+).*?\btexts: ([^\s,]+(?:, [^\s,]+)*)/gm;
/** The catalogue of pictures has names of the same form. */
const pictures = /\b\w*[Aa]sset\w*(\([^()]*\)|: *'[^']*')/g;
const key = /^[A-Z][A-Z0-9_&:]+(\.[\w&#:+-]+)+$/;
const plural = /\.(zero|one|two|few|many|other)$/;

const escaped = (text) => text.replace(/[.+]/g, '\\$&');
/** Without a dot and two capitals every pair of variables would be a key. */
const isPartOfKey = (text) => text.includes('.') && /[A-Z]{2}/.test(text);
const patternOf = (text, gap) => new RegExp(`^${text.split(gap).map(escaped).join('.+')}$`);

/** An example in a comment is no use of a text. */
const comment = /^\s*(\/\/|\/?\*).*/gm;

/** What one file of the code says about texts: whole keys, and patterns of keys that it puts together. */
export function usedKeys(source) {
  const keys = new Set();
  const patterns = new Map();
  for (const [, , text] of source.replace(comment, '').replace(pictures, '').matchAll(quoted)) {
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
    const built = all.filter((name) => [...patterns.values()].some((pattern) => pattern.test(name)));
    for (const name of built) used.add(name);
    /** A text from which this file builds longer keys. */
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
    (name.includes(' ') && code.some((source) => source.includes(`'${name}'`)));
  const waiting = english.filter(({ part }) => part === 'later');
  return {
    missing,
    unused: english.filter((text) => text.part !== 'later' && !isUsed(text)),
    waiting: waiting.filter((text) => !isUsed(text)),
    arrived: waiting.filter(isUsed),
  };
}

const readSources = () =>
  Object.fromEntries(
    globSync('src/**/*.{ts,tsx}', { cwd: root, exclude: ['src/generated'] })
      .filter((file) => !/\.(test|stories)\.|[\\/]test[\\/]|[pP]ictures\.ts$/.test(file))
      .map((file) => [file, readFileSync(join(root, file), 'utf8')]),
  );

const readJson = (path) => (existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')) : {});
const writeJson = (path, content) => writeFileSync(path, `${JSON.stringify(content, null, 2)}\n`);

function move(texts) {
  for (const file of new Set(texts.map((text) => text.file))) {
    const later = join(root, file);
    const present = later.replace('.later.json', '.json');
    const moved = Object.fromEntries(
      texts.filter((text) => text.file === file).map(({ key: name, text }) => [name, text]),
    );
    const left = Object.entries(readJson(later)).filter(([name]) => !(name in moved));
    writeJson(present, { ...readJson(present), ...moved });
    if (left.length > 0) writeJson(later, Object.fromEntries(left));
    else rmSync(later);
  }
}

if (import.meta.main) {
  const { values, positionals: folders } = parseArgs({
    options: { move: { type: 'boolean' } },
    allowPositionals: true,
  });
  const texts = readTexts(root);
  const { missing, unused, waiting, arrived } = compareTexts(texts, readSources());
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
  if (list('Translations with other variables or markup than the English text:', translations.changed)) process.exitCode = 1;
  if (list('Translations of texts that are gone:', translations.left)) process.exitCode = 1;
  list('Texts that nobody uses:', unused);
  if (values.move) move(arrived);
  else if (arrived.length > 0)
    console.log(`${arrived.length} texts of en.later.json have come into use: node scripts/checkTexts.mjs --move`);
  console.log(`${waiting.length} texts wait for their screens.`);
}
