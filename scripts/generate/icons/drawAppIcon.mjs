// Draws the app's icon as the pictures that phones ask for. Run by hand after a change of appIcon.svg.
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import chromium from '@sparticuz/chromium';
import { chromium as browsers } from 'playwright';

const folder = join(import.meta.dirname, '../../../src/media/icons/logo');
const svg = readFileSync(join(folder, 'appIcon.svg'), 'utf8');
const browser = await browsers.launch({ executablePath: await chromium.executablePath(), args: ['--no-sandbox'] });
const page = await browser.newPage({ viewport: { width: 1024, height: 1024 } });

const signOnly = 'svg > path { display: none }';
// Android lays the sign over a background of its own and cuts both to shape. Of a notification's icon it only draws the
// silhouette.
for (const [name, style] of [
  ['appIcon.png', ''],
  ['appIconForeground.png', signOnly],
  ['notificationIcon.png', `${signOnly} svg { scale: 1.6 } g > path { stroke: #fff } circle { fill: #fff }`],
]) {
  await page.setContent(`<style>body { margin: 0 } svg { display: block } ${style}</style>${svg}`);
  writeFileSync(join(folder, name), await page.screenshot({ omitBackground: true }));
}
await browser.close();
