import { fork } from 'node:child_process';
import { join } from 'node:path';
import { createInterface } from 'node:readline';

const main = join(import.meta.dirname, '../cloud/main.ts');

/**
 * Starts a local cloud, which ends with this process. Resolves with its URL and the account that can be used at once.
 * `onLine` is called with each later line of its output, such as the "mailed" codes. Port 0 uses any free port.
 * `startAnother` starts a further one in the same process, which is ten times as fast.
 *
 * It isn't a thread: two threads that load the same WebAssembly module can end Node itself.
 */
export function startCloud({ port = 0, onLine = () => {} } = {}) {
  const cloud = fork(main, ['--port', String(port)], { execArgv: [], stdio: ['ignore', 'pipe', 'inherit', 'ipc'] });
  const ended = new Promise((resolve) => cloud.once('exit', resolve));
  const failure = ended.then(() => Promise.reject(new Error('The local cloud has ended.')));
  const close = () => {
    if (cloud.connected) cloud.disconnect();
    return ended;
  };
  const waiting = [];
  cloud.on('message', (started) => waiting.shift()(started));
  async function startAnother() {
    const answer = new Promise((resolve) => waiting.push(resolve));
    cloud.send({});
    const started = await Promise.race([answer, failure]);
    return { ...started, close: () => cloud.send({ cloud: started.cloud }) };
  }
  const first = new Promise((resolve, reject) => {
    // Also comes when something is sent to a process that has ended.
    cloud.on('error', reject);
    createInterface({ input: cloud.stdout }).on('line', (line) => {
      if (line.startsWith('{')) resolve({ ...JSON.parse(line), close, startAnother });
      else onLine(line);
    });
  });
  return Promise.race([first, failure]);
}
