// Composes the rows of all picture tables into files. The local cloud serves them all; those of src come with the app.
import { createHash } from 'node:crypto';
import { existsSync, globSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import flatSet from '@iconify-json/fluent-emoji-flat/icons.json' with { type: 'json' };
import { compose } from './pictures/compose.mjs';
import { writeChanged } from './writeChanged.mjs';

/**
 * Turns any name into a plain ASCII file name: "Käse" becomes "K_C3_A4se.webp". Painting, the
 * check for existing files and the generated imports all rely on the same result.
 */
const fileOf = (name) => `${encodeURIComponent(name).replaceAll('%', '_')}.webp`;

/** An invalid table only affects its own pictures. The check reports the error. */
async function readRows(root, file) {
  try {
    // A module without a `pictures` export counts as an empty table.
    const { pictures = {} } = await import(pathToFileURL(join(root, file)).href);
    const isPackaged = file.startsWith('src');
    return Object.entries(pictures).map(([name, row]) => ({ name, isPackaged, svg: compose(row, flatSet) }));
  } catch (error) {
    console.error(`${file}: ${error.message}`);
    return [];
  }
}

async function paint(svg, file) {
  // Loaded here, so a run without changed pictures does without the library.
  const { default: sharp } = await import('sharp');
  // The format is set explicitly because the temporary name ends in the process id. The rename
  // then shows other processes a complete picture only.
  await sharp(Buffer.from(svg)).webp({ quality: 85, effort: 2 }).toFile(`${file}.${process.pid}`);
  renameSync(`${file}.${process.pid}`, file);
}

const listOf = (names) =>
  [
    ...names.map((name, index) => `import p${index} from '../assets/pictures/${fileOf(name)}';`),
    'export const packaged: Record<string, number | undefined> = {',
    ...names.map((name, index) => `  ${JSON.stringify(name)}: p${index},`),
    '};\n',
  ].join('\n');

export async function generatePictures(root, target) {
  const tables = globSync('{src,cloud}/**/{pictures,*Pictures}.ts', {
    cwd: root,
    exclude: ['src/generated', '**/use[A-Z]*', 'src/media/icons'],
  });
  // Sorting fixes the order of the rows, and with it which one of two equal names wins.
  const rows = (await Promise.all(tables.toSorted().map((file) => readRows(root, file)))).flat();

  // Only changed pictures are rendered again.
  const [folder, marksFile] = [join(target, 'assets/pictures'), join(target, 'pictures/marks.json')];
  const before = existsSync(marksFile) ? JSON.parse(readFileSync(marksFile, 'utf8')) : {};
  const marks = Object.fromEntries(rows.map(({ name, svg }) => [name, createHash('md5').update(svg).digest('hex')]));
  const changed = rows.filter(({ name }, index) => {
    // The mark alone isn't enough: a picture whose file was deleted must be painted again.
    const isPainted = marks[name] === before[name] && existsSync(join(folder, fileOf(name)));
    // Of equal names the last row counts, just as in `marks`, where later entries replace earlier
    // ones. If rows 3 and 7 share a name, row 3 is reported and row 7 painted, so two renderings
    // never write to the same file at once.
    if (rows.findLastIndex((row) => row.name === name) === index) return !isPainted;
    console.error(`Two pictures are called ${name}.`);
    return false;
  });
  mkdirSync(folder, { recursive: true });
  await Promise.all(changed.map(({ name, svg }) => paint(svg, join(folder, fileOf(name)))));
  // Written after the painting: if that fails, the old marks remain and the next run tries the
  // changed pictures again.
  writeChanged(marksFile, JSON.stringify(marks));

  const packaged = new Set(rows.filter((row) => row.isPackaged).map((row) => row.name));
  writeChanged(join(target, 'pictures/packaged.ts'), listOf([...packaged]));
  const motifs = Object.keys(flatSet.icons);
  writeChanged(
    join(target, 'pictures/FlatMotif.ts'),
    `export type FlatMotif =\n${motifs.map((name) => `  | '${name}'`).join('\n')};\n`,
  );
}
