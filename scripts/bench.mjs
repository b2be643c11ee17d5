// Measures the app against a bare one on the same libraries, in one run and with a four times slower processor.
import { join } from 'node:path';
import { chromium } from 'playwright';
import { measurePage } from './bench/measurePage.mjs';
import { measureStatusMessages, measureTextChanges } from './bench/measureStatusMessages.mjs';
import { measureStoredPrograms } from './bench/measureStoredPrograms.mjs';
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
const newVisitor = () => browser.newContext({ viewport: { width: 390, height: 844 } });

/** A page with the home of somebody who has signed in. */
async function openHome(email) {
  const page = await (await newVisitor()).newPage();
  await page.goto(served.app);
  await page.getByTestId('EMAIL_FIELD').fill(email);
  await page.getByTestId('PASSWORD_FIELD').fill(served.password);
  await page.keyboard.press('Enter');
  await page.locator(HOME).first().waitFor();
  return page;
}

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const medians = (results) => ({ kB: median(results.map(({ kB }) => kB)), ms: median(results.map(({ ms }) => ms)) });

const home = await openHome(served.email);
const residents = [home, await openHome('few@kuv.example'), await openHome('many@kuv.example')];
const visits = [
  { results: [], visitor: newVisitor, address: servedBare.url, awaited: SIGN_IN },
  { results: [], visitor: newVisitor, address: served.app, awaited: SIGN_IN },
  ...residents.map((page) => ({
    results: [],
    visitor: () => page.context(),
    address: served.app,
    awaited: HOME,
  })),
];
// In turns, since a shared machine is now quicker and now slower.
for (let round = 0; round < ROUNDS; round += 1) {
  for (const { results, visitor, address, awaited } of visits) {
    const page = await (await visitor()).newPage();
    results.push(await measurePage(page, address, awaited));
    await page.close();
  }
}
const [bareApp, signIn, ownHome, smallHome, largeHome] = visits.map(({ results }) => medians(results));

const ms = (value) => `${value.toFixed(value < 100 ? 1 : 0)} ms`;
const times = (value) => `${ms(value)} (${(value / bareApp.ms).toFixed(2)} times)`;
const rows = [
  ['', 'app', 'bare app', 'aim'],
  ['script sent before the sign-in', `${signIn.kB} kB`, `${bareApp.kB} kB`, 'no more than the bare app'],
  ['time to the sign-in', times(signIn.ms), ms(bareApp.ms), '1.2 times'],
  ['time to the home, signed in', times(ownHome.ms), '', '1.5 times'],
  [
    'the same with 200 appliances',
    `${ms(largeHome.ms)} (${(largeHome.ms / smallHome.ms).toFixed(2)} times)`,
    `${ms(smallHome.ms)} (with 5)`,
    '1.5 times',
  ],
];
const programs = await measureStoredPrograms(home);
rows.push([
  'programs of an opened appliance',
  `${ms(programs.ms)}${programs.hasLoader ? ', a loader' : ''}`,
  '',
  'no loader',
]);
const textChange = ms(await measureTextChanges(await (await newVisitor()).newPage()));
for (const email of [served.email, 'many@kuv.example']) {
  const { count, shown, hidden } = await measureStatusMessages(await openHome(email), served.cloud, email);
  rows.push([`status message, ${count} appliances`, ms(shown), `${textChange} (a text)`, '16 ms']);
  rows.push(['  of a value that is not on the page', ms(hidden), '', 'next to nothing']);
}
for (const [name, ...cells] of rows) console.log(name.padEnd(38) + cells.map((cell) => cell.padEnd(22)).join(''));

await browser.close();
servedBare.close();
served.close();
