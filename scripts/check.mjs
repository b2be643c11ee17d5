// Format, lint, texts, types, unused code and the phones' projects, all at once. Types twice, since phones and browsers load different forms of a file.
// `npm run check -- FOLDER…` tells of those folders alone, whatever state the rest of the tree is in.
import { spawn } from 'node:child_process';
import { relative } from 'node:path';
import './generate.mjs';

const folders = process.argv.slice(2).map((folder) => relative('.', folder).replaceAll('\\', '/'));
const named = folders.join(' ');

const run = (command) =>
  new Promise((resolve) => {
    const output = [];
    const child = spawn(command, { shell: true });
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (chunk) => output.push(chunk));
    child.on('close', (code) => resolve({ passed: code === 0, output: Buffer.concat(output).toString() }));
  });

/**
 * The compiler always checks the whole project, so its messages are filtered by the file name at the start of a line.
 */
async function types(project) {
  if (folders.length === 0) return run(`tsc --pretty -p ${project}`);
  const { passed, output } = await run(`tsc --pretty false -p ${project}`);
  const complaints = output.split(/^(?=\S)/m);
  // If a file can't be parsed, no types are checked at all, so syntax errors are always reported.
  const own = complaints.filter((text) => folders.some((folder) => text.startsWith(folder)) || /TS10\d\d:/.test(text));
  return { passed: passed || own.length === 0, output: own.join('') };
}

/** Its output is also shown when it passes, since it lists unused texts. */
const TEXTS = 'The texts';

const checks = {
  'The format (npm run format puts it right)': run(`oxfmt --check ${named}`),
  'The lint rules': run(`oxlint ${named}`),
  [TEXTS]: run(`node scripts/checkTexts.mjs ${named}`),
  // Whether anything uses a file, an export or a package, only the whole tree can tell.
  ...(folders.length === 0 && {
    'What nothing uses': run('knip --no-progress'),
    'What the app asks of a phone': run('node scripts/checkPhones.mjs'),
  }),
  'The types in a browser': types('tsconfig.json'),
  'The types on a phone': types('scripts/tsconfig.native.json'),
};

await Promise.all(
  Object.entries(checks).map(async ([name, result]) => {
    const { passed, output } = await result;
    console.log(`${passed ? '✓' : '✗'} ${name}${passed && name !== TEXTS ? '' : `\n${output}`}`);
    if (!passed) process.exitCode = 1;
  }),
);
