/*
 * Checks when a new account gets to see introductions, tips and a banner. Each journey creates its
 * own account and adds appliances to it through the cloud's controls before entering the app,
 * since an account that has seen an introduction wouldn't get it again. The first journey returns
 * after a sign-out, the second follows the order of introduction, tips and banner.
 */
import { expect } from 'vitest';
import { enterHome, journey, signOut, skipLink } from './journey';

journey(
  'an introduction shows once, also after a sign-out, and tips are a tap away',
  async ({ page, served, control }) => {
    // A handler for the skip link would act as soon as the link turns up, but here the
    // introduction has to stay until the test presses its buttons.
    await page.removeLocatorHandler(skipLink(page));
    const person = { ...served, email: 'newcomer@kuv.example' };
    await control('accounts', { email: person.email, like: 'empty@kuv.example' });
    // Gives the locator of the new appliance's card, which can be used before the app is open, as
    // a locator looks for its element only when it acts.
    const add = async (model: string) => {
      const { macAddress } = await control<{ macAddress: string }>('appliances', { email: person.email, model });
      return page.getByTestId(`appliance-${macAddress}`);
    };
    const [heater, robot] = [await add('WH'), await add('RVC')];
    const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

    await enterHome(page, person);
    await heater.click();
    await page.getByRole('heading', { name: 'Hot water as you like it' }).waitFor();
    // The heater's introduction is read to its end, the robot's is skipped below. Either way,
    // "Back" then leads home.
    for (const name of ['Next', 'Next', 'Got it', 'Back']) await press(name);
    await robot.click();
    await page.getByRole('heading', { name: 'Clear the floor' }).waitFor();
    for (const name of ['Skip', 'Back']) await press(name);

    await signOut(page);
    await page.getByTestId('EMAIL_FIELD').waitFor();
    await enterHome(page, person);
    await heater.click();
    await page.getByText('Help', { exact: true }).click();
    await page.getByText('Hot water for less').click();
    await page.getByRole('button', { name: 'A shorter shower' }).click();
    await page.getByText('Each minute less saves').waitFor();
    // Checked last, when an introduction would have had time to appear, because count doesn't
    // wait.
    expect(await page.getByTestId('walkthrough').count()).toBe(0);
  },
);

journey(
  'a banner that would move a washing machine’s programs waits until the tips have pointed at them',
  async ({ page, served, control }) => {
    const email = 'promo-newcomer@kuv.example';
    await control('accounts', { email, like: 'empty@kuv.example' });
    const { macAddress } = await control<{ macAddress: string }>('appliances', { email, model: 'WM' });
    const button = (name: string) => page.getByRole('button', { name, exact: true }).last();

    await enterHome(page, { ...served, email });
    await page.getByTestId('promo-code').waitFor();
    // Closes the promotion, which would otherwise lie over the appliances.
    await page.keyboard.press('Escape');
    await page.getByTestId(`appliance-${macAddress}`).click();
    await page.getByTestId('Programs').click();
    // The introduction to the list comes first.
    for (const name of ['Next', 'Got it']) await button(name).click();
    await page.getByText('Step 1 of 3').waitFor();
    const banner = page.getByText('New: scan a care label');
    expect(await banner.count()).toBe(0);
    // Ending the tips is what lets the banner in: it was absent at step 1 and has to appear now.
    await page.getByText('SKIP').click();
    await banner.waitFor();
  },
);
