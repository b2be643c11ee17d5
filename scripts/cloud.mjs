import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { Worker } from 'node:worker_threads';

const main = join(import.meta.dirname, '../cloud/main.ts');

/**
 * Starts a local cloud, which ends with this process. Resolves with its URL and the account that can be used at once.
 * `onLine` is called with each later line of its output, such as the "mailed" codes. Port 0 uses any free port.
 */
export function startCloud({ port = 0, onLine = () => {} } = {}) {
  const cloud = new Worker(main, { argv: ['--port', String(port)], stdout: true });
  return new Promise((resolve, reject) => {
    cloud.once('error', reject);
    cloud.once('exit', () => reject(new Error('The local cloud has ended.')));
    createInterface({ input: cloud.stdout }).on('line', (line) => {
      if (line.startsWith('{')) resolve({ ...JSON.parse(line), close: () => cloud.terminate() });
      else onLine(line);
    });
  });
}
