/*
 * Goes through the setup of cooling ahead of shopping, from consent over the choice of a shop and
 * times to saving, and then moves the browser's location to trigger it. The result is read from
 * the commands that reached the cloud, not from the page. Permission and a first location are set
 * before the app opens, so that the map has a place to start from.
 */
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('REF');

journey(
  'a supermarket is chosen on the map, and arriving there cools the fridge',
  async ({ page, served, control }) => {
    const button = (name: string) => page.getByRole('button', { name }).last();
    const phone = page.context();
    await phone.grantPermissions(['geolocation']);
    await phone.setGeolocation({ latitude: 45.46, longitude: 9.18 });
    await enterHome(page, served);
    await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'REF')}`).click();

    await button('Cool ahead of your shopping').click();
    await button('Agree and continue').click();
    await page.getByRole('checkbox', { name: 'Market Hall' }).waitFor();
    await button('Map').click();
    // While a new page ignores presses, Playwright scrolls the map in search of a way to the pin, and the map jumps back.
    const pin = page.getByTitle('Market Hall');
    // A trial waits until the pin can be clicked but doesn't click, so the real click finds the
    // map at rest.
    await pin.click({ trial: true });
    await pin.click();
    await page.getByText('Tap a pin').waitFor({ state: 'detached' });
    await page.getByRole('checkbox', { name: 'Market Hall' }).last().click();
    await button('Done').click();
    await button('Next').click();
    await page.getByText('When do you shop?').waitFor();
    // Going back halfway asks first, and staying must keep the steps done so far.
    await page.goBack();
    await button('No, stay').click();
    // By default only arrivals in the morning count.
    const today = new Date().toLocaleDateString('en', { weekday: 'long' });
    // The name is built from the test's own clock, for example "Monday, Evening".
    await page.getByRole('checkbox', { name: `${today}, Evening` }).click();
    await button('Next').click();
    await button('Save').click();
    await page.getByText('All set').waitFor();

    // About 370 metres from the first location: 0.003° north is some 330 m, and 0.002° east at
    // this latitude some 160 m.
    await phone.setGeolocation({ latitude: 45.463, longitude: 9.182 });
    await button('Cool now').click();
    // The array has to match in length, so a second command would fail. Parameters other than
    // `tempSelZ1` may be there.
    await expect
      .poll(() => control('commands'), { timeout: 20_000 })
      .toMatchObject([{ command: { parameters: { tempSelZ1: '2' } }, answer: 'ACCEPTED' }]);
  },
);
