// Bundles the app for browsers and phones into dist/web, dist/ios and dist/android, all at once.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { globSync, mkdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import './generate.mjs';
import { joinScripts } from './joinScripts.mjs';

const root = join(import.meta.dirname, '..');
const settings = [
  'package-lock.json',
  'app.json',
  '{metro,babel}.config.cjs',
  'scripts/{build,headStart,*Scripts}.mjs',
];

/** Phones load the modules unchanged; for browsers unused code is removed by tree shaking. */
const smallest = { EXPO_UNSTABLE_TREE_SHAKING: '1', EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' };

export async function build(platform, { project = root, target = join(root, 'dist', platform) } = {}) {
  const unfinished = `${target}-${process.pid}`;
  const args = ['export', '--platform', platform, '--output-dir', unfinished, project];
  const moduleList = `${unfinished}.json`;
  const forBrowsers = platform === 'web' && { ...smallest, KUV_MODULE_LIST: moduleList };
  const env = { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...forBrowsers };
  const child = spawn('expo', args, { cwd: root, env, shell: process.platform === 'win32' });
  // Without this, Expo would go on for minutes after a test run was killed.
  process.once('exit', () => child.kill());
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (chunk) => output.push(chunk));
  const [code] = await once(child, 'close');
  if (code !== 0) {
    for (const left of [unfinished, moduleList]) rmSync(left, { recursive: true, force: true });
    throw new Error(`The bundle for ${platform} failed:\n${Buffer.concat(output).toString()}`);
  }
  if (forBrowsers) joinScripts(unfinished, JSON.parse(readFileSync(moduleList, 'utf8')));
  rmSync(moduleList, { force: true });
  // The former bundle is only replaced by a complete one.
  rmSync(target, { recursive: true, force: true });
  mkdirSync(join(root, 'dist'), { recursive: true });
  renameSync(unfinished, target);
}

/** Builds for the browser, unless the bundle is newer than all of its sources. */
export async function buildWebIfNeeded({
  sources = ['{src,public}/**'],
  target = join(root, 'dist/web'),
  ...rest
} = {}) {
  const builtAt = statSync(join(target, 'index.html'), { throwIfNoEntry: false })?.mtimeMs ?? 0;
  const isNewer = (file) => statSync(join(root, file), { throwIfNoEntry: false })?.mtimeMs > builtAt;
  if (!globSync([...settings, ...sources], { cwd: root }).some(isNewer)) return;
  console.error('Bundling for the browser. This takes up to a minute.');
  const begun = new Date();
  await build('web', { target, ...rest });
  // Files that were changed while it was built may not be in the bundle.
  utimesSync(join(target, 'index.html'), begun, begun);
}

if (import.meta.main) {
  console.log('Bundling the app for browsers, iOS and Android.');
  const results = await Promise.allSettled([buildWebIfNeeded(), build('ios'), build('android')]);
  for (const { reason } of results) if (reason) console.error(reason.message);
  if (results.some(({ reason }) => reason)) process.exitCode = 1;
  else console.log('Done: dist/web, dist/ios, dist/android');
}
