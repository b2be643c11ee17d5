// Starts the local cloud and the app for the browser, with live reload, and says where it is.
import { spawn } from 'node:child_process';
import { watch } from 'node:fs';
import { connect } from 'node:net';
import { createInterface } from 'node:readline';
import { parseArgs } from 'node:util';
import { startCloud } from './cloud.mjs';
import './generate.mjs';

const ports = parseArgs({
  options: { port: { type: 'string', default: '8081' }, 'cloud-port': { type: 'string', default: '4010' } },
}).values;

/**
 * A connection that succeeds means something listens on the port. resolve returns undefined, so
 * `??` goes on to destroy the socket, which would otherwise stay open. A refused connection ends
 * in the error event and counts as free.
 */
const isTaken = (port) =>
  new Promise((resolve) => {
    const socket = connect(Number(port), '127.0.0.1');
    socket.on('error', () => resolve(false));
    socket.on('connect', () => resolve(true) ?? socket.destroy());
  });

/** Starts Expo's server and resolves when the whole app is bundled, so that the first page load is fast. */
async function startApp(port, cloud) {
  // As a single script: in development each lazy part would contain all of its libraries again, which is megabytes per
  // screen.
  const settings = { EXPO_PUBLIC_CLOUD_URL: cloud, EXPO_NO_METRO_LAZY: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const env = { ...process.env, ...settings };
  const child = spawn('expo', ['start', '--port', port, '--localhost'], {
    env,
    stdio: ['ignore', 'pipe', 'inherit'],
    shell: process.platform === 'win32',
  });
  // A handler replaces Node's own ending on these signals. This process then ends through the
  // child's exit event below, so Expo isn't left behind holding its port.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill());
  child.on('exit', (code) => process.exit(code ?? 0));

  const address = `http://localhost:${port}`;
  let isReady = false;
  // Expo's lines are read from the start but printed only once isReady is set. Before that they
  // serve to find the one with the address, which tells that the server answers.
  const listening = new Promise((resolve) => {
    createInterface({ input: child.stdout }).on('line', (line) => {
      if (isReady) console.log(line);
      else if (line.includes(address)) resolve();
    });
  });
  await listening;
  console.log('Bundling the app. The first time this takes up to a minute.');
  const page = await (await fetch(address)).text();
  // Requesting the script is what makes the server bundle the app. Its address stands in an HTML
  // attribute, so `&amp;` has to become `&` again before it is a usable URL.
  const bundle = await fetch(new URL(/<script src="([^"]+)"/.exec(page)[1].replaceAll('&amp;', '&'), address));
  if (!bundle.ok) console.error(JSON.parse(await bundle.text()).message);
  isReady = true;
  return address;
}

const wanted = Object.entries(ports);
const areTaken = await Promise.all(wanted.map(([, port]) => isTaken(port)));
if (areTaken.includes(true)) {
  // Only a taken port is raised by one. With 8081 taken and 4010 free, the suggestion is `--port
  // 8082 --cloud-port 4010`.
  const others = wanted.map(([option, port], place) => `--${option} ${Number(port) + (areTaken[place] ? 1 : 0)}`);
  console.error('Its port is taken, perhaps by an earlier "npm start". Stop that one, or choose another:');
  console.error(`  npm start -- ${others.join(' ')}`);
  process.exit(1);
}

console.log('Starting the local cloud and the app.');
const { cloud, email, password } = await startCloud({ port: ports['cloud-port'], onLine: console.log });
const address = await startApp(ports.port, cloud);

/**
 * Tested against paths relative to src: app/texts/de.ts matches, as does a name ending in
 * Pictures.ts, but nothing that starts with "generated".
 */
const feedsGenerator = /^(?!generated).*([\\/](texts|icons[\\/]model)[\\/]|[pP]ictures\.ts$)/;
let generating;
watch('src', { recursive: true }, (_event, file) => {
  if (!feedsGenerator.test(file ?? '')) return;
  clearTimeout(generating);
  // Each further event within 200 ms restarts the wait, so a burst of saves runs the generator
  // once.
  generating = setTimeout(() => spawn('node', ['scripts/generate.mjs'], { stdio: 'inherit' }), 200);
}).on('error', () => {});

console.log(
  `\nKuv is ready: ${address}\nSign in as ${email} with the password ${password}\nThe local cloud: ${cloud}\n`,
);
