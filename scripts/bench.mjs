// Measures the app beside a bare one on the same libraries, in one run and with a four times slower processor. Times
// tell of the machine, too. So they fail only with `--against REV`, beside the same times of that revision's app.
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright';
import { listDashboardScripts, measureFirstDashboard } from './bench/measureFirstDashboard.mjs';
import { measurePage } from './bench/measurePage.mjs';
import { prepareFlood, receiveStatus } from './bench/measureStatusMessages.mjs';
import { measureStoredPrograms } from './bench/measureStoredPrograms.mjs';
import { median, quartile } from './bench/median.mjs';
import { checkOut, serveTree } from './bench/trees.mjs';
import { buildWeb } from './build.mjs';
import { chromiumOptions } from './chromium.mjs';
import { serveFolder } from './serve.mjs';

const ROUNDS = 7;
/** Taps vary more. Their browser visits the app three more times, and at its 16th visit the app asks for a rating. */
const TAPS = 11;
const SIGN_IN = 'input[type="password"]';
const HOME = '[data-testid^="appliance-"]';
const MANY = 'many@kuv.example';

const { against } = parseArgs({ options: { against: { type: 'string' } } }).values;
const root = join(import.meta.dirname, '..');
const trees = against ? [root, checkOut(against, root)] : [root];
const bare = join(root, 'dist/bare');
await buildWeb({ target: bare, project: 'scripts/bench/bare', sources: ['scripts/bench/bare/*'] });
const servedBare = await serveFolder(bare);
const browser = await chromium.launch(await chromiumOptions());
const newVisitor = () => browser.newContext({ viewport: { width: 390, height: 844 } });

/** A page with the home of somebody who has signed in. */
async function openHome({ app, password }, email) {
  const page = await (await newVisitor()).newPage();
  await page.goto(app);
  await page.getByTestId('EMAIL_FIELD').fill(email);
  await page.getByTestId('PASSWORD_FIELD').fill(password);
  await page.keyboard.press('Enter');
  await page.locator(HOME).first().waitFor();
  return page;
}

/** An app with the browsers of people who have signed in. */
async function moveIn(app) {
  // The third is for the dashboard, as the app asks for a rating at a browser's 16th start.
  const pages = [await openHome(app, app.email), await openHome(app, MANY), await openHome(app, app.email)];
  // The home stores data for the next start. Wait for that, since it would take processor time from the next measurement.
  await pages[0].waitForTimeout(5000);
  for (const page of pages) await page.close();
  const [own, large, tapped] = pages.map((page) => page.context());
  return { ...app, own, large, tapped };
}

/** Measures all of them in each round, since the speed of a shared machine varies. Returns the results of each. */
async function inTurn(measured, measure, rounds = ROUNDS) {
  const results = measured.map(() => []);
  for (let round = 0; round < rounds; round += 1) {
    for (const [place, one] of measured.entries()) results[place].push(await measure(one));
  }
  return results;
}

async function visit(context, address, awaited) {
  const page = await context.newPage();
  const result = await measurePage(page, address, awaited);
  await page.close();
  return result;
}

const visitSignIn = async ({ app }) => visit(await newVisitor(), app, SIGN_IN);

const inMs = (value) => `${value.toFixed(value < 100 ? 1 : 0)} ms`;

function printRow(mark, name, value, comparison, remark = '') {
  console.log(`${mark} ${name.padEnd(40)}${value.padEnd(12)}${comparison.padEnd(40)}${remark}`.trimEnd());
}

/** The same on every machine. `most` is what was reached before. */
function reportSize(name, unit, value, most, remark) {
  if (value > most) process.exitCode = 1;
  printRow(value > most ? '✗' : '✓', name, `${value} ${unit}`, `at most ${most} ${unit}`, remark);
}

/**
 * Slower is what takes over a tenth longer in six of seven rounds, or nine of eleven. Even on a busy machine that's
 * hardly ever by chance.
 */
function reportTime(name, [now, before], remark) {
  const ms = median(now);
  if (!before) return printRow(' ', name, inMs(ms), `${(ms / bareMs).toFixed(2)} times the bare app's start`, remark);
  const ratios = now.map((time, round) => time / before[round]);
  const isSlower = quartile(ratios) > 1.1;
  if (isSlower) process.exitCode = 1;
  printRow(isSlower ? '✗' : '✓', name, inMs(ms), `${median(ratios).toFixed(2)} times ${against}`, remark);
}

// Only the app's own time counts, so the cloud answers without a translation.
process.env.KUV_DIALECT = 'off';
const apps = [];
for (const tree of trees) apps.push(await moveIn(await serveTree(tree)));

const bareApp = { app: servedBare.url };
const [ofBare, ...signIns] = await inTurn([bareApp, ...apps], async (one) => (await visitSignIn(one)).ms);
const bareMs = median(ofBare);
const { kB: bareSize } = await visitSignIn(bareApp);
reportSize('script sent before the sign-in', 'kB', (await visitSignIn(apps[0])).kB, bareSize, 'as the bare app');
reportTime('time to the sign-in', signIns);
for (const [name, resident] of [
  ['time to the home, signed in', 'own'],
  ['  with 200 appliances', 'large'],
])
  reportTime(name, await inTurn(apps, async (one) => (await visit(one[resident], one.app, HOME)).ms));

const [{ app, tapped }] = apps;
const taps = await inTurn(apps, (one) => measureFirstDashboard(one.tapped, one.app), TAPS);
const scripts = await listDashboardScripts(tapped, app);
reportTime('tap on a card until its dashboard', taps, `unprepared ${inMs(scripts.unpreparedMs)}`);
reportSize('scripts for the first dashboard', 'files', scripts.files.length, 10, scripts.files.join(', '));
reportSize('  together', 'kB', scripts.kB, 600);

const laterVisit = await tapped.newPage();
await laterVisit.goto(app);
const programs = await measureStoredPrograms(laterVisit);
await laterVisit.close();
reportSize('wait for stored programs', 'loaders', Number(programs.hasLoader), 0, inMs(programs.ms));

/** Opens a home in each app, and prepares it for a measurement. */
const inHomes = (email, prepare) =>
  Promise.all(apps.map(async (one) => prepare(await openHome(one, email), one.cloud, email)));

for (const email of [apps[0].email, MANY]) {
  const homes = await inHomes(email, receiveStatus);
  reportTime(`status message, ${homes[0].count} appliances`, await inTurn(homes, (home) => home.measureShown()));
  reportTime('  of a value that is not on the home', await inTurn(homes, (home) => home.measureHidden()));
  await Promise.all(homes.map((home) => home.openDashboard()));
  reportTime('  of one that is not on the dashboard', await inTurn(homes, (home) => home.measureHidden()));
  for (const home of homes) await home.close();
}
const floods = await inHomes(MANY, prepareFlood);
reportTime('500 messages a second: behind', await inTurn(floods, (flood) => flood()));

await browser.close();
// With it end the apps that it serves.
process.exit();
