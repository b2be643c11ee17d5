// Finds the browser for tests and measurements, as options for Playwright's launch().
import { execFileSync } from 'node:child_process';
import { accessSync, constants, existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const isExecutable = (file) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const onPath = () => {
  const folders = (process.env.PATH ?? '').split(delimiter).filter(Boolean);
  return folders.flatMap((folder) => names.map((name) => join(folder, name))).find(isExecutable);
};

/** Unpacks the browser that comes as an npm package, once, into a folder of its own. */
async function unpack() {
  const folder = join(import.meta.dirname, '../node_modules/.cache/chromium');
  if (existsSync(folder)) return folder;
  console.error('Unpacking a browser for the tests.');
  const { default: chromium, inflate } = await import('@sparticuz/chromium');
  const unfinished = `${folder}-${process.pid}`;
  mkdirSync(unfinished, { recursive: true });
  // Other processes may write to the shared temporary folder, so the package gets one of its own.
  const { TMPDIR } = process.env;
  process.env.TMPDIR = unfinished;
  try {
    await chromium.executablePath();
    await inflate(join(import.meta.dirname, '../node_modules/@sparticuz/chromium/bin/al2023.tar.br'));
  } finally {
    if (TMPDIR === undefined) delete process.env.TMPDIR;
    else process.env.TMPDIR = TMPDIR;
  }
  const fontSettings = join(unfinished, 'fonts/fonts.conf');
  writeFileSync(fontSettings, readFileSync(fontSettings, 'utf8').replaceAll('/tmp/', `${folder}/`));
  // Another process may have unpacked it in the meantime.
  if (existsSync(folder)) rmSync(unfinished, { recursive: true });
  else renameSync(unfinished, folder);
  return folder;
}

/** The packaged browser, with the system libraries and fonts that this machine may lack. */
async function packaged() {
  const folder = await unpack();
  const executablePath = join(folder, 'chromium');
  const env = { ...process.env };
  const libraries = execFileSync('ldd', [executablePath], { encoding: 'utf8' });
  if (libraries.includes('not found')) env.LD_LIBRARY_PATH = join(folder, 'al2023/lib');
  if (!existsSync('/etc/fonts')) env.FONTCONFIG_PATH = join(folder, 'fonts');
  return { executablePath, env };
}

/** CHROMIUM_PATH names another browser than the one that would be found. */
export async function chromiumOptions() {
  // The browser's sandbox doesn't work as root; for all other users it has to be on.
  const chromiumSandbox = process.getuid?.() !== 0;
  const executablePath = process.env.CHROMIUM_PATH || onPath();
  if (executablePath) return { executablePath, chromiumSandbox };
  // The packaged browser runs on Linux only. Elsewhere Playwright knows where Chrome is usually installed.
  return { ...(process.platform === 'linux' ? await packaged() : { channel: 'chrome' }), chromiumSandbox };
}
