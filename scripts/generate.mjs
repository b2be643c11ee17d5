// Makes what the app is built with but nobody writes by hand. Runs before start, test, check and build.
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { generateFlags } from './generate/flags.mjs';
import { generateIcons } from './generate/icons.mjs';
import { generatePictures } from './generate/pictures.mjs';
import { generateTexts } from './generate/texts.mjs';
import { writeChanged } from './generate/writeChanged.mjs';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const target = join(root, 'src/generated');

const { expo } = JSON.parse(readFileSync(join(root, 'app.json'), 'utf8'));
const identity = { version: expo.version, androidPackage: expo.android.package };
writeChanged(join(target, 'identity.ts'), `export const identity = ${JSON.stringify(identity)};\n`);

generateTexts(root, target);
generateFlags(root, target);
await generateIcons(root, target);
await generatePictures(root, target);
