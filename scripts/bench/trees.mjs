import { execFileSync, spawn, spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';

const shell = process.platform === 'win32';

/** Writes a revision's files into a new folder, which is removed at the end of this process, also after Ctrl+C. */
export function checkOut(revision, root) {
  const files = execFileSync('git', ['archive', revision], { cwd: root, maxBuffer: Infinity });
  const folder = mkdtempSync(join(tmpdir(), 'kuv-bench-'));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true, maxRetries: 10 }));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit(1));
  execFileSync('tar', ['-x', '-C', folder], { input: files });
  // As hard links, within seconds. `npm run` installs what is missing then, or has another version there.
  spawnSync('cp', ['-al', join(root, 'node_modules'), folder], { stdio: 'ignore' });
  return folder;
}

/** Builds a tree's app and starts it with its own cloud. Resolves with what `npm run serve` says: where they are. */
export async function serveTree(tree) {
  const child = spawn('npm', ['run', '--silent', 'serve'], { cwd: tree, stdio: ['ignore', 'pipe', 'inherit'], shell });
  process.once('exit', () => child.kill());
  for await (const line of createInterface({ input: child.stdout })) if (line.startsWith('{')) return JSON.parse(line);
  throw new Error(`The app in ${tree} doesn't start.`);
}
