import type { Page } from 'playwright';
import { expect } from 'vitest';
import { inHomeWith, journey, signOut, startCard } from './journey';

inHomeWith('WD');

// Only the built app has a database in a browser: the development server can't load the worker that runs it.
const MIXED = 'program-PROGRAMS.WM_WD.MIXED';

/** The file sizes of the browser's database; an empty list if there is none. */
const files = (page: Page) =>
  page.evaluate(async () => {
    const sizes: number[] = [];
    const folder = await (await navigator.storage.getDirectory()).getDirectoryHandle('expo-sqlite').catch(() => []);
    for await (const [, file] of folder) sizes.push((await (file as FileSystemFileHandle).getFile()).size);
    return sizes;
  });

async function home(page: Page, person?: { email: string; password: string }) {
  await page.goto('/');
  if (person) {
    await page.getByTestId('EMAIL_FIELD').fill(person.email);
    await page.getByTestId('PASSWORD_FIELD').fill(person.password);
    await page.keyboard.press('Enter');
  }
  await page.getByRole('heading', { name: 'My appliances' }).waitFor();
}

async function openWasher(page: Page) {
  await page.getByText('Washer-dryer', { exact: true }).click();
  await page.getByTestId(MIXED).waitFor();
}

/** Deletes the cached responses, so that only the database is left. */
const dropAnswers = (page: Page) =>
  page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (key.includes('dictionary')) localStorage.removeItem(key);
  });

/**
 * Whether the file has the size that it gets with the washer's programs. Until they are written, opening the database
 * elsewhere could undo that.
 */
const isStored = (page: Page) =>
  expect
    .poll(async () => (await files(page)).filter((size) => size > 4096), { timeout: 15_000 })
    .toEqual([expect.toSatisfy((size: number) => size > 90_000)]);

journey('a damaged database is created again', async ({ page, served }) => {
  await home(page, served);
  await openWasher(page);
  await isStored(page);
  await page.goto('/metadata.json');
  await page.evaluate(async () => {
    const folder = await (await navigator.storage.getDirectory()).getDirectoryHandle('expo-sqlite');
    for await (const [, file] of folder) {
      const writer = await (file as FileSystemFileHandle).createWritable({ keepExistingData: true });
      await writer.truncate(4096);
      await writer.write({ type: 'write', position: 4096, data: new Uint8Array(50_000).fill(7) });
      await writer.close();
    }
  });
  await home(page);
  await openWasher(page);
  await isStored(page);
});

journey('a second tab works without the database, and signing out there deletes it', async ({ page, served }) => {
  await home(page, served);
  await openWasher(page);
  await isStored(page);
  const second = await page.context().newPage();
  await home(second);
  await openWasher(second);
  await second.getByTestId('back').click();
  await signOut(second);
  for (const tab of [page, second]) await tab.getByTestId('EMAIL_FIELD').waitFor();
  await expect.poll(() => files(second)).toEqual([]);
});

journey('stored programs are available offline, with the durations of the list', async ({ page, served }) => {
  await home(page, served);
  await openWasher(page);
  await page.getByTestId(MIXED).getByText('1h 8m').waitFor();
  await isStored(page);

  await page.route(`${served.cloud}/**`, (route) => route.abort());
  await dropAnswers(page);
  await home(page);
  await page.getByText('No live connection').waitFor();
  await openWasher(page);

  await page.unrouteAll();
  await home(page);
  await openWasher(page);
  await startCard(page);
  await page
    .getByTestId('figure')
    .getByText(/^1h [78]m left$/)
    .waitFor();
});
