/*
 * Follows a new owner in one go from the sign-up through the set-up of a washer to the news that
 * its program is done. Each part needs what the one before has left: the account, the code from
 * the mail, the appliance at home, the running program. On the way the app is reloaded once and
 * the person goes back several times, and what was entered before has to survive that.
 */
import { vi } from 'vitest';
import { answerStart, journey } from './journey';

// The single journey covers many pages and several waits, so it gets three minutes.
vi.setConfig({ testTimeout: 180_000 });

journey(
  'a new owner signs up, adds the washer nearby, and hears when its first program is done',
  async ({ page, control }) => {
    const email = 'first-hour@kuv.example';
    // Pages that were left may still be in the document, so hidden buttons are dropped, and
    // `last()` in `tap` takes the one latest in the document.
    const shown = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
    // Each click waits for its button to appear, so one list of names can lead across several
    // pages. The order of the names is the order of the pages.
    const tap = async (...names: string[]) => {
      for (const name of names) await shown(name).last().click();
    };
    const fill = (id: string, text: string) => page.getByTestId(id).last().fill(text);

    await page.goto('/');
    await page.getByRole('link', { name: 'Create an account' }).click();
    await tap('Continue');
    await page.getByRole('heading', { name: 'One account for your whole home' }).waitFor();
    await tap('Continue');
    await fill('NAME_FIELD', 'Grace');
    await fill('SURNAME_FIELD', 'Hopper');
    await fill('EMAIL_FIELD', email);
    await fill('PASSWORD_FIELD', 'Compiler1952');
    await fill('CONFIRM_PASSWORD_FIELD', 'Compiler1952');
    await tap('Country');
    await page.getByRole('menuitem', { name: 'Italy' }).click();
    await page.getByRole('checkbox', { name: 'I accept the terms' }).click();
    await page.getByRole('checkbox', { name: 'I accept the licence' }).click();
    await tap('Create account');
    await page.getByText(`6-digit code to ${email}`).waitFor();

    // The phone ends the app while the person reads the code. Until then the sign-up has been stored.
    await page.waitForTimeout(1000);
    // The reload throws away everything in memory. That “Enter the code” is offered again
    // therefore depends on the stored sign-up.
    await page.goto('/');
    await tap('Enter the code');
    await page.getByText(`6-digit code to ${email}`).waitFor();
    await tap('Send a new code');
    await page.getByText('A new code is on its way').waitFor();
    const mails = await control<{ code: string }[]>('mails');
    // Two codes have been sent by now; the last mail holds the one asked for just before.
    await page.getByTestId('OTP_FIELD').getByRole('textbox').fill(mails.at(-1)!.code);

    await tap('Let’s go', 'Add an appliance');
    await page.getByTestId('type-WM').click();
    await tap('Next', 'Next', 'The sign is blinking', 'Connect', 'Yes, it’s mine');
    await tap('Skip');
    // Back to the questions, and on again, without another search.
    await shown('Home').waitFor();
    await page.goBack();
    await shown('Skip').waitFor();
    // The first step back leads from the choice of a room to the question with “Skip”, the second
    // to “Yes, it’s mine”. The same three answers then lead forward again.
    await page.goBack();
    await tap('Yes, it’s mine', 'Skip', 'Home');
    await fill('wifi-password', 'Kitchen-2026');
    await tap('Scan a Wi-Fi QR code');
    await page.getByTestId('wifi-password').waitFor({ state: 'hidden' });
    // Leaves the scanner without a result. The password isn't typed again, so “Connect” relies on
    // the field having kept it.
    await page.goBack();
    await tap('Connect');
    await page.getByText('Your appliance is online').waitFor();
    await tap('Continue', 'Do it later');
    await page.locator('[data-testid^="appliance-"]').click();
    await page.getByText('Eco 40–60').click();
    await page
      .getByRole('button', { name: /^Start/ })
      .filter({ visible: true })
      .last()
      .click();
    await answerStart(page);
    await page.getByTestId('pauseProgram').waitFor();
    // At this factor an hour of the program passes in one second, so a program of three hours ends
    // after about three seconds. It is set only once the program runs, so that the button for
    // pausing can be seen first.
    await control('speed', { factor: 3600 });
    await page.getByText('Washing machine is done').waitFor();
    await tap('View appliance');
    await page.locator('[data-testid^="start-PROGRAMS."]').first().waitFor();
  },
);
