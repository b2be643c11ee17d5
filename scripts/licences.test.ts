/*
 * Runs writeLicences on packages in a temporary folder, then splits the file at its dashed lines
 * and checks the sections. The libraries that no module names are read from the project's own
 * node_modules, so these must be installed.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { writeLicences } from './licences.mjs';

test('writes each licence once, with all its packages, and those of drawings and the font', ({ onTestFinished }) => {
  const folder = mkdtempSync(join(tmpdir(), 'kuv-licences-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  // Returns the path of a module that is never created, since only the package folder in it is
  // used.
  function addPackage(path: string, name: string, files: Record<string, string>) {
    mkdirSync(join(folder, path), { recursive: true });
    const all = { 'package.json': JSON.stringify({ name, license: 'ISC' }), ...files };
    for (const [file, text] of Object.entries(all)) writeFileSync(join(folder, path, file), text);
    return join(folder, path, 'lib/index.js');
  }
  // The last two paths lie in no package and must add nothing.
  const modules = [
    addPackage('node_modules/outer', 'outer', { LICENSE: 'Do as you like\n', NOTICE: 'Made with care' }),
    addPackage('node_modules/outer/node_modules/@some/inner', '@some/inner', { 'license.md': 'Do as you like\r\n' }),
    addPackage('node_modules/bare', 'bare', { 'README.md': 'Hello' }),
    join(folder, 'src/licences/own.ts'),
    '\0polyfill:external-require',
  ];

  writeLicences(join(folder, 'licences.txt'), modules);
  const sections = readFileSync(join(folder, 'licences.txt'), 'utf8').split(/\n-{80}\n\n/);
  // Removing carriage returns and outer whitespace makes two licences equal, so they share a
  // section. Sections of the project's own libraries are there too, hence arrayContaining.
  expect(sections).toEqual(
    expect.arrayContaining([
      'outer\n@some/inner\n\nDo as you like\n',
      'outer\n\nMade with care\n',
      'bare\n\nLicence: ISC\n',
    ]),
  );
  expect(sections.join('\n')).toContain('@tabler/icons\n');
  expect(sections.join('\n')).toContain('SIL OPEN FONT LICENSE');
  expect(sections.join('\n')).not.toContain('undefined');
});
