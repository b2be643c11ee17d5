/*
 * Opens the maker's data page and an assistant's consent page in frames within the app, then
 * checks what the app does once they're done: it renews its tokens after the first, and after the
 * second it offers to unlink the assistant.
 */
import { expect } from 'vitest';
import { enterHome, inHomeWith, journey } from './journey';

inHomeWith('WD');

journey('pages of the maker and of an assistant open inside the app', async ({ page, served }) => {
  // With this header Firefox embeds nothing.
  expect((await page.request.get('/')).headers()).not.toHaveProperty('cross-origin-embedder-policy');
  await enterHome(page, served);
  await page.getByTestId('user-profile-button').click();
  await page.getByTestId('my-data').click();
  const frame = page.frameLocator('iframe');
  // A mark in the frame's own document. Reloading the frame would lose it, so finding it later
  // proves that the page was left alone.
  await frame.getByText(served.email).evaluate((element) => element.append(', as typed'));
  // A moment without a network takes nothing away.
  await page.context().setOffline(true);
  await page.waitForTimeout(500);
  await page.context().setOffline(false);
  await page.waitForTimeout(500);
  expect(await frame.getByText(', as typed').count()).toBe(1);
  // What was changed there is told by new tokens.
  const renewal = page.waitForResponse(/session\/refresh$/);
  // Closing the profile sets off the renewal, so the wait for it is set up first.
  await page.getByTestId('close-profile').click();
  expect((await renewal).status()).toBe(200);

  await page.getByTestId('assistants').click();
  await page.getByRole('button', { name: 'Alexa' }).click();
  await page.getByTestId('link-assistant').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Allow' }).click();
  await page.getByRole('button', { name: 'Unlink' }).click();
  await page.getByTestId('confirm-unlink').click();
  await page.getByRole('button', { name: 'Unlink' }).waitFor({ state: 'detached' });
});
