// Runs a command of the project, and first installs its packages if they are missing or outdated. This file runs on the
// installed Node version, the command on the one among the packages.
import { spawn, spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const onWindows = process.platform === 'win32';

function isInstalled() {
  const packagesIn = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
  try {
    const installed = packagesIn('node_modules/.package-lock.json');
    return Object.entries(packagesIn('package-lock.json')).every(
      ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
    );
  } catch {
    return false;
  }
}

if (Number.parseInt(process.versions.node, 10) < 20) {
  console.error(
    `Kuv needs Node.js 20 or later, and this is ${process.version}. Get a newer one from https://nodejs.org`,
  );
  process.exit(1);
}

if (!isInstalled()) {
  console.error('Installing the packages. This takes a minute or two, the first time only.');
  const { status } = spawnSync('npm', ['ci', '--no-progress', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: onWindows,
  });
  if (status !== 0) {
    console.error('The packages could not be installed. Is there a connection to the npm registry?');
    process.exit(1);
  }
}

const [command, ...args] = process.argv.slice(2);
const child = spawn(command, args, { cwd: root, stdio: 'inherit', shell: onWindows });
child.on('exit', (code) => process.exit(code ?? 1));
// Ctrl+C reaches both processes. This one ignores it and waits for the command to end.
process.on('SIGINT', () => {});
process.on('SIGTERM', () => child.kill());
// npm may be killed without ending its child processes, which would keep their ports. So the parent is polled.
const { ppid } = process;
setInterval(() => process.ppid === ppid || child.kill(), 1000);
