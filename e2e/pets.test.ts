/*
 * Lets a person add a pet with a photo, give it a contact and delete it, then repeats parts of
 * this with slow answers and with changes from another phone. Faults ordered from the cloud hit
 * the photo upload or delay a change of the pet itself. After each deletion the list is awaited
 * through another pet, Luna, before Nala is counted, since a list that hasn't loaded would be
 * empty too.
 */
import { expect } from 'vitest';
import { enterHome, journey } from './journey';

const photo = {
  name: 'nala.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M/wHwAEBgIApD5fRAAAAABJRU5ErkJggg==',
    'base64',
  ),
};

journey(
  'a pet is added with a photo, gets a contact whom the person can call, and is deleted',
  async ({ page, served, control }) => {
    // This journey needs an account that already has pets, so it replaces the served one.
    await enterHome(page, { ...served, email: 'home@kuv.example' });
    await page.getByText('Pets', { exact: true }).click();
    await page.getByTestId('add-pet').click();
    await page.getByText('Cat', { exact: true }).last().click();
    await page.getByRole('button', { name: 'Cat', pressed: true }).waitFor();
    await page.getByTestId('pet-name').fill('Nala');
    await page.getByTestId('add-photo').click();
    // The wait for the file chooser has to begin before the press that opens it, or the event
    // could be missed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Choose a picture' }).click();
    await (await chooser).setFiles(photo);
    await page.getByRole('button', { name: 'Use the picture' }).click();

    // The photo fails while the pet itself isn't refused, so the second save has to finish what
    // the first one began.
    await control('faults', { path: 'pet-photo', status: 500 });
    await page.getByTestId('save').click();
    await page.getByRole('alert').waitFor();
    await page.getByTestId('save').click();
    const nala = page.getByTestId('pet-Nala');
    // Playwright rejects a click that matches two elements, so this step also fails if saving
    // twice has added two pets called Nala.
    await nala.click();
    // A PNG was chosen and a JPEG is shown, so the picture was converted on the way. It has to
    // exist in the page but needn't be visible.
    await page.locator('img[src^="data:image/jpeg"]').first().waitFor({ state: 'attached' });

    await page.getByRole('link', { name: 'Edit: Contacts' }).click();
    await page.getByRole('button', { name: /^Vet/ }).click();
    await page.getByTestId('field-name').fill('Dr Keller');
    await page.getByTestId('field-phoneNumber').fill('02 5550 114');
    await page.getByTestId('save').click();
    await page.getByRole('button', { name: /Dr Keller/ }).waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('button', { name: 'Call Dr Keller' }).waitFor();

    await page.getByRole('link', { name: 'Edit: About' }).click();
    await page.getByTestId('delete-pet').click();
    await page.getByTestId('confirm-delete').click();
    await page.getByTestId('pet-Luna').waitFor();
    expect(await nala.count()).toBe(0);

    // The photo can't be changed while the pet is being added, and a deleted pet's profile closes by itself.
    await page.getByTestId('add-pet').click();
    await page.getByRole('button', { name: 'Cat' }).click();
    await page.getByTestId('pet-name').fill('Nala');
    // With the answer held back for 1.5 seconds, the press on the photo falls into the time in
    // which the pet is being added.
    await control('faults', { path: 'v3/pet', isChange: true, delayMs: 1500 });
    await page.getByTestId('save').click();
    await page.getByTestId('add-photo').click();
    await nala.click();
    await page.getByRole('link', { name: 'Edit: About' }).click();
    // The deletion is held back as well, so going back happens while it is still under way.
    await control('faults', { path: 'v3/pet', isChange: true, delayMs: 1500 });
    await page.getByTestId('delete-pet').click();
    await page.getByTestId('confirm-delete').click();
    await page.goBack();
    await page.getByTestId('pet-Luna').waitFor();
    expect(await nala.count()).toBe(0);

    // Another phone deletes the others, while a tab that has read them is hidden. Without pets no task is coming up.
    await page.getByText('Coming up', { exact: true }).waitFor();
    // The list of pets has been read by now. Changing to Tasks hides it without leaving the app,
    // so the later return shows whether it is read anew.
    await page.getByText('Tasks', { exact: true }).last().click();
    await page.getByTestId('add-task').waitFor();
    const { headers } = await control<{ headers: Record<string, string> }>('sessions', { email: 'home@kuv.example' });
    const pets = `${served.cloud}/api/pet/v3/pet`;
    const others = (await (await fetch(pets, { headers })).json()) as { id: string | number }[];
    // These requests bypass the page, which therefore learns of the deletions only by asking the
    // cloud.
    for (const { id } of others) await fetch(`${pets}/${id}`, { method: 'DELETE', headers });
    await page.getByText('Pets', { exact: true }).last().click();
    await page.getByTestId('pet-Luna').waitFor({ state: 'detached' });
    await page.getByText('Living with pets').waitFor();
    expect(await page.getByText('Coming up', { exact: true }).count()).toBe(0);
  },
);
