/*
 * Plays two phones in two browsers: the QR code on the first one's screen becomes the camera
 * picture of the second. From then on each step is taken on one page and awaited on the other,
 * which isn't reloaded, so the news has to arrive by itself. The journey ends with one person
 * leaving the family, whereupon both lists and the shared washer have to be gone.
 */
import { chromium, type Page } from 'playwright';
import { expect } from 'vitest';
import { chromiumOptions } from '../scripts/chromium.mjs';
import { cameraThatSees } from './cameraThatSees';
import { enterHome, journey, newPhone, pressAway } from './journey';

const tom = 'single@kuv.example';
const washer = (page: Page) => page.getByText('Waschmaschine im Hauswirtschaftsraum');

async function openFamily(page: Page) {
  await page.getByTestId('user-profile-button').click();
  await page.getByTestId('family-sharing').click();
  await page.getByTestId('start-sharing').click();
}

journey('one phone shows an invitation, another reads it, and both follow each other', async ({ page, served }) => {
  const anna = page;
  await enterHome(anna, served);
  await openFamily(anna);
  await anna.getByTestId('invite').click();
  await anna.getByRole('img', { name: 'QR code of the invitation' }).waitFor();

  // The code has to be on the screen before this call, and the call has to come before the launch:
  // the camera picture is handed over as arguments of the browser. That's why the second phone
  // can't be a mere context of the journey's own browser.
  const args = await cameraThatSees(anna);
  const phone = await chromium.launch({ ...(await chromiumOptions()), args });
  try {
    const ben = await (await newPhone(phone, served, { permissions: ['camera'] })).newPage();
    await enterHome(ben, { ...served, email: tom });
    await openFamily(ben);
    await ben.getByTestId('scan-invitation').click();
    await ben.getByRole('heading', { name: 'Anna Berger invites you to the family' }).waitFor();
    await ben.getByText(`You’re answering as ${tom}.`).waitFor();
    await ben.getByTestId('accept-invitation').click();
    await ben.getByRole('heading', { name: 'Almost there' }).waitFor();

    await anna.getByRole('heading', { name: 'Tom Keller wants to join your family' }).waitFor();
    // Closes the announcement without an answer, so the request has to remain reachable in the
    // list of those waiting.
    await anna.getByRole('dialog').getByRole('button', { name: 'Close' }).last().click();
    await anna.getByTestId('waiting-request').click();
    await anna.getByRole('button', { name: 'Accept' }).click();
    await anna.getByText('Tom Keller is now in your family.').waitFor();
    await ben.getByRole('button', { name: 'Got it' }).click();
    await ben.getByTestId('member-home@kuv.example').waitFor();
    for (const _ of [1, 2]) await pressAway(ben.getByRole('button', { name: 'Back' }).last());
    await washer(ben).waitFor();

    await ben.getByTestId('user-profile-button').click();
    await ben.getByTestId('family-sharing').click();
    await ben.getByRole('button', { name: 'Leave the family' }).click();
    await ben.getByRole('dialog').getByRole('button', { name: 'Leave the family' }).click();
    await ben.getByText('You’ve left the family.').waitFor();
    await anna.getByTestId(`member-${tom}`).waitFor({ state: 'detached' });
    await ben.getByTestId('member-home@kuv.example').waitFor({ state: 'detached' });
    // A fresh start shows that the washer is also missing from what is loaded anew, not just taken
    // off the open page.
    await ben.goto('/');
    await ben.getByText('Washer-dryer').waitFor();
    // `count()` doesn't wait and would be 0 on a page still loading, hence the wait for the
    // person's own appliance before it.
    expect(await washer(ben).count()).toBe(0);
  } finally {
    // This browser was launched here and not by the journey, so it has to be closed here even if a
    // step fails.
    await phone.close();
  }
});
