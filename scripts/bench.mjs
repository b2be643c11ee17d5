// Measures the app against a bare one on the same libraries, in one run and with a four times slower processor.
import { join } from 'node:path';
import { chromium } from 'playwright';
import { measurePage } from './bench/measurePage.mjs';
import { measureStatusMessages } from './bench/measureStatusMessages.mjs';
import { buildWebIfNeeded } from './build.mjs';
import { chromiumOptions } from './chromium.mjs';
import { serveApp, serveFolder } from './serve.mjs';

const ROUNDS = 9;
const SIGN_IN = 'input[type="password"]';
const HOME = '[data-testid^="appliance-"]';

const bare = join(import.meta.dirname, '../dist/bare');
await buildWebIfNeeded();
await buildWebIfNeeded({ target: bare, project: 'scripts/bench/bare', sources: ['scripts/bench/bare/*'] });

const served = await serveApp();
const servedBare = await serveFolder(bare);
const browser = await chromium.launch(await chromiumOptions());
const newPage = () => browser.newPage({ viewport: { width: 390, height: 844 } });

/** A page of the app on which somebody has signed in. */
async function signedIn(email) {
  const page = await newPage();
  await page.goto(served.app);
  await page.getByTestId('EMAIL_FIELD').fill(email);
  await page.getByTestId('PASSWORD_FIELD').fill(served.password);
  await page.keyboard.press('Enter');
  await page.locator(HOME).first().waitFor();
  return page;
}

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const medians = (results) => ({ kB: median(results.map(({ kB }) => kB)), ms: median(results.map(({ ms }) => ms)) });

const home = await signedIn(served.email);
const runs = { bare: [], signIn: [], home: [] };
// In turns, since a shared machine is now quicker and now slower.
for (let round = 0; round < ROUNDS; round += 1) {
  for (const [name, address] of [
    ['bare', servedBare.url],
    ['signIn', served.app],
  ]) {
    const page = await newPage();
    runs[name].push(await measurePage(page, address, SIGN_IN));
    await page.close();
  }
  runs.home.push(await measurePage(home, served.app, HOME));
}
const [bareApp, signIn, homeOpen] = [runs.bare, runs.signIn, runs.home].map(medians);

const row = (measure, app, against, aim) => ({ measure, app, 'bare app': against ?? '', aim });
const ratio = ({ ms }) => `${Math.round(ms)} ms (${(ms / bareApp.ms).toFixed(2)} times)`;
const table = [
  row('script sent before the sign-in', `${signIn.kB} kB`, `${bareApp.kB} kB`, 'no more than the bare app'),
  row('time to the sign-in', ratio(signIn), `${Math.round(bareApp.ms)} ms`, '1.2 times'),
  row('time to the home, signed in', ratio(homeOpen), undefined, '1.5 times'),
];
for (const email of [served.email, 'many@kuv.example']) {
  const { count, shown, hidden } = await measureStatusMessages(await signedIn(email), served.cloud, email);
  table.push(row(`a status message, ${count} appliances`, `${shown.toFixed(1)} ms`, undefined, '16 ms'));
  table.push(row(`  … of a value that isn't shown`, `${hidden.toFixed(1)} ms`, undefined, 'next to nothing'));
}
console.table(table);

await browser.close();
servedBare.close();
served.close();
