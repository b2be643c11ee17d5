// Runs Expo's builds, each only if something has changed since the last one.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import {
  existsSync,
  globSync,
  mkdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { constants, setPriority } from 'node:os';
import { dirname, join, resolve } from 'node:path';

const root = join(import.meta.dirname, '..');
const common = ['package-lock.json', 'app.{json,config.ts}', '.env*', '{metro,babel}.config.cjs'];

/**
 * Expo writes the values of these variables into the code, also those in `.env` files. Their names are compared too, as
 * a deleted file isn't newer than a build.
 */
function readSettings() {
  const variables = Object.entries(process.env).map((variable) => variable.join('='));
  const isPublic = (variable) => variable.startsWith('EXPO_PUBLIC_');
  return JSON.stringify([...variables.filter(isPublic), ...globSync('.env*', { cwd: root })].toSorted());
}

function isUpToDate(target, note, sources) {
  if (!existsSync(target) || !existsSync(note) || readFileSync(note, 'utf8') !== readSettings()) return false;
  const builtAt = statSync(note).mtimeMs;
  const isNewer = (file) => statSync(resolve(root, file), { throwIfNoEntry: false })?.mtimeMs > builtAt;
  return !globSync([...common, ...sources], { cwd: root }).some(isNewer);
}

async function runExpo(args, env, isUrgent) {
  // Windows needs a shell for this, which would split a path at its spaces.
  const onWindows = process.platform === 'win32';
  const child = spawn('expo', onWindows ? args.map((arg) => `"${arg}"`) : args, {
    cwd: root,
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...env },
    shell: onWindows,
  });
  // Without this, Expo would go on for minutes after a test run was killed.
  process.once('exit', () => child.kill());
  if (!isUrgent && child.pid) setPriority(child.pid, constants.priority.PRIORITY_BELOW_NORMAL);
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (chunk) => output.push(chunk));
  const [code] = await once(child, 'close');
  if (code !== 0) throw new Error(`Expo failed:\n${Buffer.concat(output).toString()}`);
}

/**
 * Builds the file or folder `target`, unless it's newer than all of its sources. `args` and `env` are Expo's, and get
 * the path to write to; `finish` completes what's there.
 */
export async function buildIfNeeded({
  title,
  target,
  sources,
  args,
  env = () => ({}),
  finish = () => {},
  isUrgent = false,
}) {
  const note = `${target}.settings`;
  if (isUpToDate(target, note, sources)) return;
  console.error(`Bundling for ${title}. This takes up to two minutes.`);
  const begun = new Date();
  const settings = readSettings();
  // Another run may be using the former result, which is only replaced by a complete one.
  const unfinished = `${target}-${process.pid}`;
  mkdirSync(dirname(target), { recursive: true });
  try {
    await runExpo(args(unfinished), env(unfinished), isUrgent);
    finish(unfinished);
    rmSync(target, { recursive: true, force: true });
    renameSync(unfinished, target);
  } finally {
    rmSync(unfinished, { recursive: true, force: true });
  }
  writeFileSync(note, settings);
  // Files that were changed meanwhile may not be in the result.
  utimesSync(note, begun, begun);
}
