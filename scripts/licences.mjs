// Writes the licence texts of the libraries in a bundle into one file, which has to go with each copy of the app.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** No module names these: icons, flags and pictures are drawn from them, and phones have the font from app.json. */
const unnamed = [
  '@expo-google-fonts/lato',
  '@iconify-json/fluent-emoji-flat',
  '@material-symbols/svg-400',
  '@tabler/icons',
  'country-flag-icons',
].map((name) => join(import.meta.dirname, '../node_modules', name));

/** A package may have others inside, so the last one in the path counts. */
const PACKAGE = /^.*[\\/]node_modules[\\/](@[^\\/]+[\\/])?[^\\/]+/;
const LICENCE = /^(licen[cs]e|notice|copying)([-_.].*)?$/i;

function licencesOf(folder) {
  const { name, license, repository } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  const files = readdirSync(folder).filter((file) => LICENCE.test(file));
  const texts = files.map((file) => readFileSync(join(folder, file), 'utf8').replaceAll('\r', '').trim());
  const source = [`Licence: ${license}`, repository?.url ?? repository].filter(Boolean).join('\n');
  return (texts.length ? texts : [source]).map((text) => ({ name, text }));
}

/** @param {string[]} modules The paths of the bundle's modules. */
export function writeLicences(file, modules) {
  const folders = new Set([...modules.flatMap((path) => PACKAGE.exec(path)?.[0] ?? []), ...unnamed]);
  const byText = Map.groupBy([...folders].toSorted().flatMap(licencesOf), ({ text }) => text);
  const sections = [...byText].map(([text, owners]) => {
    const names = new Set(owners.map(({ name }) => name));
    return `${[...names].join('\n')}\n\n${text}\n`;
  });
  writeFileSync(file, sections.join(`\n${'-'.repeat(80)}\n\n`));
}
