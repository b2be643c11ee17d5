// Format, lint and types, all at once. Types twice, since phones and browsers load different forms of a file.
import { spawn } from 'node:child_process';
import './generate.mjs';

/** Tells of texts that nobody uses even when it passes. */
const TEXTS = 'The texts';

const checks = {
  'The format (npm run format puts it right)': 'oxfmt --check',
  'The lint rules': 'oxlint',
  [TEXTS]: 'node scripts/checkTexts.mjs',
  'The types in a browser': 'tsc --pretty',
  'The types on a phone': 'tsc --pretty -p scripts/tsconfig.native.json',
};

const run = (command) =>
  new Promise((resolve) => {
    const output = [];
    const child = spawn(command, { shell: true });
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (chunk) => output.push(chunk));
    child.on('close', (code) => resolve({ passed: code === 0, output: Buffer.concat(output).toString() }));
  });

await Promise.all(
  Object.entries(checks).map(async ([name, command]) => {
    const { passed, output } = await run(command);
    console.log(`${passed ? '✓' : '✗'} ${name}${passed && name !== TEXTS ? '' : `\n${output}`}`);
    if (!passed) process.exitCode = 1;
  }),
);
