// Measures the app against a bare one on the same libraries, in one run and with a four times slower processor.
import { join } from 'node:path';
import { chromium } from 'playwright';
import { measureFirstDashboard } from './bench/measureFirstDashboard.mjs';
import { measurePage } from './bench/measurePage.mjs';
import { measureFlood, measureStatusMessages, measureTextChanges } from './bench/measureStatusMessages.mjs';
import { measureStoredPrograms } from './bench/measureStoredPrograms.mjs';
import { median } from './bench/median.mjs';
import { buildWeb } from './build.mjs';
import { chromiumOptions } from './chromium.mjs';
import { serveApp, serveFolder } from './serve.mjs';

const ROUNDS = 9;
const SIGN_IN = 'input[type="password"]';
const HOME = '[data-testid^="appliance-"]';

const bare = join(import.meta.dirname, '../dist/bare');
await buildWeb();
await buildWeb({ target: bare, project: 'scripts/bench/bare', sources: ['scripts/bench/bare/*'] });

// Only the app's own time counts, so the cloud answers without a translation.
process.env.KUV_DIALECT = 'off';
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

const medians = (results) => ({ kB: median(results.map(({ kB }) => kB)), ms: median(results.map(({ ms }) => ms)) });

const residents = [await openHome(served.email), await openHome('many@kuv.example')];
// Of its own, as the app asks for a rating at a browser's 16th start.
const home = await openHome(served.email);
// The home stores data for the next start. Wait for that, since it would take processor time from the next measurement.
await home.waitForTimeout(5000);
for (const page of [...residents, home]) await page.close();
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
// Alternately, since the speed of a shared machine varies.
for (let round = 0; round < ROUNDS; round += 1) {
  for (const { results, visitor, address, awaited } of visits) {
    const page = await (await visitor()).newPage();
    results.push(await measurePage(page, address, awaited));
    await page.close();
  }
}
const [bareApp, signIn, ownHome, largeHome] = visits.map(({ results }) => medians(results));

const units = {
  ms: (value) => `${value.toFixed(value < 100 ? 1 : 0)} ms`,
  kB: (value) => `${value} kB`,
  times: (value) => `${value.toFixed(2)} times the bare app`,
  files: (value) => `${value} files`,
  loaders: String,
};
const rows = [];
/**
 * `most` is what was reached before; beside the bare app a tenth more, by which the same build varies on a shared machine.
 * A measurement beyond it makes the run fail.
 */
function report(name, unit, value, most, remark = '') {
  if (value > most) process.exitCode = 1;
  const cells = [name.padEnd(38), units[unit](value).padEnd(26), `at most ${units[unit](most)}`.padEnd(34), remark];
  rows.push(`${value > most ? '✗' : '✓'} ${cells.join('').trimEnd()}`);
}

report('script sent before the sign-in', 'kB', signIn.kB, bareApp.kB, 'as the bare app');
for (const [name, { ms }, most] of [
  ['time to the sign-in', signIn, 1.3],
  ['time to the home, signed in', ownHome, 2.3],
  ['  with 200 appliances', largeHome, 2.6],
])
  report(name, 'times', ms / bareApp.ms, most, units.ms(ms));

const dashboard = await measureFirstDashboard(home.context(), served.app);
report('scripts for the first dashboard', 'files', dashboard.files.length, 10, dashboard.files.join(', '));
report('  together', 'kB', dashboard.kB, 600);
const tap = `${units.ms(dashboard.ms)}, unprepared ${units.ms(dashboard.unpreparedMs)}`;
report('tap on a card until its dashboard', 'times', dashboard.ms / bareApp.ms, 0.75, tap);

const laterVisit = await home.context().newPage();
await laterVisit.goto(served.app);
const programs = await measureStoredPrograms(laterVisit);
await laterVisit.close();
report('loaders before stored programs', 'loaders', Number(programs.hasLoader), 0, units.ms(programs.ms));

const textChange = units.ms(await measureTextChanges(await (await newVisitor()).newPage()));
for (const email of [served.email, 'many@kuv.example']) {
  const page = await openHome(email);
  const { count, shown, hidden, hiddenOnDashboard } = await measureStatusMessages(page, served.cloud, email);
  await page.close();
  report(`status message, ${count} appliances`, 'ms', shown, 30, `a changed text alone: ${textChange}`);
  report('  of a value that is not on the home', 'ms', hidden, 12);
  report('  of one that is not on the dashboard', 'ms', hiddenOnDashboard, 12);
}
const behind = await measureFlood(await openHome('many@kuv.example'), served.cloud, 'many@kuv.example');
report('500 messages a second for 20 s: behind', 'ms', behind, 1000);
console.log(rows.join('\n'));

await browser.close();
servedBare.close();
served.close();
