import { enableCompileCache } from 'node:module';
import { parseArgs } from 'node:util';
import './appImports.ts';

const DEFAULT_PORT = '4010';

/** Whether the cloud speaks its dialect where people and journeys meet it. */
const isStrange = process.env.KUV_DIALECT !== 'off';

// Node adds to this cache at the end of the process.
enableCompileCache();

// Started by another process, such as the tests', the cloud ends together with it.
process.once('disconnect', () => process.exit());

const { values } = parseArgs({ options: { port: { type: 'string', default: DEFAULT_PORT } } });

// A dynamic import, since the resolver for the app's modules has to be registered first.
const { startCloud } = await import('./startCloud.ts');
const closings = new Map<string, () => Promise<void>>();

async function start(port: number) {
  const { url, email, password, close } = await startCloud({
    port,
    isStrange,
    onMail: ({ to, subject, code }) => console.log(`E-mail to ${to}, "${subject}": the code is ${code}`),
  });
  closings.set(url, close);
  return { cloud: url, email, password };
}

// Another cloud in the same process starts at once. A message with the address of one closes it. The callback keeps the
// process from failing if whoever asked has gone meanwhile.
process.on('message', ({ cloud }: { cloud?: string }) =>
  cloud ? closings.get(cloud)?.() : start(0).then((started) => process.send?.(started, () => {})),
);

try {
  console.log(JSON.stringify(await start(Number(values.port))));
} catch (error) {
  if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
  console.error(
    `Port ${values.port} is taken. Stop what runs there, or start the cloud on another: --port 0 takes any.`,
  );
  process.exit(1);
}
