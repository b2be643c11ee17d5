/*
 * Goes through the ways into the app and out of it: a password, a new account with a code, another
 * provider, signing out and a session that ends. `signIn` sends the form, and `kept` collects what
 * the browser has stored, so that the journeys can check what stays behind as well as what is
 * shown. Errors come from wrong input or from states set in the cloud, and the person has to get
 * on from them.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { inHomeWith, journey, signOut } from './journey';

inHomeWith('WD');

const home = 'My appliances';

/**
 * The form has to be open already. `fill` replaces the content of a field, so a second attempt
 * isn't added to the first. Enter is pressed while the password field has the focus.
 */
async function signIn(page: Page, { email, password }: { email: string; password: string }) {
  await page.getByTestId('EMAIL_FIELD').fill(email);
  await page.getByTestId('PASSWORD_FIELD').fill(password);
  await page.keyboard.press('Enter');
}

/** The browser's storage for the app, as text. The encryption key of the secure storage can't be exported. */
const kept = (page: Page) =>
  page.evaluate(async () => {
    // The app must have created this database before. Opening a name that doesn't exist would make
    // an empty one, and the transaction on `values` would then throw.
    const secure = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open('kuv-secure');
      request.onsuccess = () => resolve(request.result);
    });
    const names = await new Promise<IDBValidKey[]>((resolve) => {
      const request = secure.transaction('values').objectStore('values').getAllKeys();
      request.onsuccess = () => resolve(request.result);
    });
    // An open connection would hold up the app if it wanted to delete or upgrade the database.
    secure.close();
    const files: string[] = [];
    // Walks through the folders of the origin's private file system. Files are listed by their
    // bare names; folders are entered but not listed, so an empty one leaves no trace.
    const list = async (folder: FileSystemDirectoryHandle) => {
      for await (const [name, entry] of folder) {
        if (entry.kind === 'file') files.push(name);
        else await list(entry as FileSystemDirectoryHandle);
      }
    };
    await list(await navigator.storage.getDirectory());
    // Spreading turns the entries of a storage into a plain object, so the text contains their
    // names as well as their values.
    return { plain: JSON.stringify([{ ...localStorage }, { ...sessionStorage }]), secure: names, files };
  });

journey(
  'an error is shown at its field and keeps the input; the session survives a reload',
  async ({ page, served }) => {
    await page.goto('/');
    // Both fields are still empty here, so the form has to object by itself.
    await page.getByRole('button', { name: 'Sign in' }).click();
    await page.getByText('Enter your email address.').waitFor();

    await signIn(page, { email: served.email, password: 'not-it' });
    await page.getByText('This email and password don’t match.').waitFor();
    expect(await page.getByTestId('EMAIL_FIELD').inputValue()).toBe(served.email);
    expect(await page.getByTestId('PASSWORD_FIELD').inputValue()).toBe('not-it');

    await signIn(page, served);
    await page.getByRole('heading', { name: home }).waitFor();
    await page.reload();
    await page.getByRole('heading', { name: home }).waitFor();
    // A JSON Web Token begins with `eyJ`, which is how `{"` starts in Base64. So a token is found
    // even under a name that doesn't give it away.
    expect((await kept(page)).plain).not.toMatch(/token|eyJ/i);
  },
);

journey('signing out deletes all data, in every tab', async ({ page, served }) => {
  await page.goto('/');
  // A page of the same context shares the storage of the first one; a new context would have its
  // own.
  const second = await page.context().newPage();
  await second.goto('/');
  // The second tab has to stand at the form before the first signs in. Otherwise it might just
  // load into a finished session, without having had to notice anything.
  await second.getByTestId('EMAIL_FIELD').waitFor();

  await signIn(page, served);
  for (const tab of [page, second]) await tab.getByRole('heading', { name: home }).waitFor();

  await signOut(page);
  for (const tab of [page, second]) await tab.getByTestId('EMAIL_FIELD').waitFor();
  // Polled because the form can appear before the last data is gone. What may remain is the one
  // name `key` in the secure storage, and no file in any folder.
  await expect
    .poll(() => kept(page))
    .toEqual({ plain: expect.not.stringContaining('@cache'), secure: ['key'], files: [] });
  expect((await kept(page)).plain).not.toContain('Washer');

  // Not awaited yet, since it has to watch while the next person signs in. It gives true as soon
  // as the former appliance's name turns up, even for a moment that a look at the end would miss,
  // and false after 2 seconds without it.
  const seenOfFormer = page.evaluate(
    (name) =>
      new Promise<boolean>((resolve) => {
        const look = () => document.body.innerText.includes(name) && resolve(true);
        new MutationObserver(look).observe(document.body, { subtree: true, childList: true, characterData: true });
        setTimeout(() => resolve(false), 2000);
      }),
    'Washer-dryer',
  );
  await signIn(page, { ...served, email: 'empty@kuv.example' });
  await page.getByText('No appliances yet').waitFor();
  expect(await seenOfFormer).toBe(false);
});

journey('a session that can no longer be refreshed ends with a message', async ({ page, served }) => {
  const control = (path: string, data: object) => page.request.post(`${served.cloud}/control/${path}`, { data });
  await page.goto('/');
  await signIn(page, served);
  await page.getByRole('heading', { name: home }).waitFor();

  // The refusal comes before the expiry. The other way round, the app could still refresh its
  // session in between.
  await control('refreshes', { refused: true });
  await control('tokens/expire', {});
  // After the reload the app can't fall back on anything from the plain storage.
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await page.getByText('You were signed out because your session ended.').waitFor();

  await control('refreshes', { refused: false });
  await signIn(page, served);
  await page.getByRole('heading', { name: home }).waitFor();
});

journey('a new account opens with the code from the e-mail', async ({ page, served }) => {
  const fill = (id: string, text: string) => page.getByTestId(id).last().fill(text);
  await page.goto('/');
  await page.getByRole('link', { name: 'Create an account' }).click();
  await page.getByRole('radio', { name: 'Email' }).waitFor();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('heading', { name: 'One account for your whole home' }).waitFor();
  await page.getByRole('button', { name: 'Continue' }).last().click();

  await fill('NAME_FIELD', 'Ada');
  await fill('SURNAME_FIELD', 'Lovelace');
  // The existing home account has this address. The form is complete later on and is then refused
  // by the service; another address gets through.
  await fill('EMAIL_FIELD', 'home@kuv.example');
  await fill('PASSWORD_FIELD', 'Engine1843');
  // The second password is left out at first, to see the form's own check before the service's.
  await page.getByRole('button', { name: 'Create account' }).click();
  await page.getByText('Enter the password again.').waitFor();

  await fill('CONFIRM_PASSWORD_FIELD', 'Engine1843');
  await page.getByRole('button', { name: 'Country' }).click();
  await page.getByRole('menuitem', { name: 'Italy' }).click();
  await page.getByRole('checkbox', { name: 'I accept the terms' }).click();
  await page.getByRole('checkbox', { name: 'I accept the licence' }).click();
  const submit = page.getByRole('button', { name: 'Create account' });
  await submit.click();
  // Its message comes into sight.
  const refusal = async () => (await page.getByText('Our service hasn’t accepted').boundingBox())!.y;
  // `boundingBox` measures from the top of the window. The message's position is read again at
  // each poll and has to end up above the button, whose position is taken once.
  await expect.poll(refusal).toBeLessThan((await submit.boundingBox())!.y);
  await fill('EMAIL_FIELD', 'ada@kuv.example');
  await submit.click();
  await page.getByRole('heading', { name: 'Check your email' }).waitFor();

  // The next code's page doesn't show the error of this one.
  await page.getByTestId('OTP_FIELD').getByRole('textbox').fill('000000');
  await page.getByText('This code isn’t right').waitFor();
  await page.goBack();
  await page.getByRole('button', { name: 'Create account' }).click();
  await page.getByRole('heading', { name: 'Check your email' }).waitFor();
  await page.getByText('This code isn’t right').waitFor({ state: 'detached' });

  // The form was accepted twice, so there can be more than one mail. The last one belongs to the
  // page that is open now.
  const mails = (await (await page.request.get(`${served.cloud}/control/mails`)).json()) as { code: string }[];
  await page.getByTestId('OTP_FIELD').getByRole('textbox').fill(mails.at(-1)!.code);
  await page.getByText('No appliances yet').waitFor();
});

journey('signing in with another provider only works if it began here', async ({ page }) => {
  // This session id wasn't requested by this browser. The app has to turn it down and go back to
  // its first page.
  await page.goto('/signed-in?session_id=somebody-elses');
  await page.getByText('We couldn’t finish signing you in.').waitFor();
  expect(new URL(page.url()).pathname).toBe('/');

  await page.getByRole('link', { name: 'Continue with Google, Facebook or Apple' }).click();
  await page.getByRole('radio', { name: 'Google' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Continue as robin@google.example' }).click();

  // Somebody new, of whom only the address is known.
  await page.getByRole('heading', { name: 'A few things are missing' }).waitFor();
  await page.getByRole('button', { name: 'Country' }).click();
  await page.getByRole('menuitem', { name: 'Italy' }).click();
  // `all` takes what is there at that moment and doesn't wait. Choosing the country before has
  // made sure that the form is loaded. Refusing each question must not keep the person out.
  for (const answer of await page.getByRole('radio', { name: 'No' }).all()) await answer.click();
  await page.getByText('By continuing you accept').waitFor();
  await page.getByRole('link', { name: 'Licence agreement' }).waitFor();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('heading', { name: home }).waitFor();
  // Left in the address, the id would remain in the history and in copied links.
  expect(page.url()).not.toContain('session_id');
});
