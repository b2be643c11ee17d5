/*
 * Causes notices from outside while the app is open and checks how they appear: as popups, one
 * after another, and in a history where they can be deleted. The second test ends the session
 * while one notice is shown and another is due, and expects neither over the sign-in. In both, the
 * first notice is sent again every second until its popup is there, so it doesn't matter if the
 * app wasn't listening at first.
 */
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('WD', 'TD', 'DW');

journey(
  'notices of other appliances are shown one by one and stay in the history',
  async ({ page, served, control }) => {
    const [dryer, dishwasher] = await Promise.all(
      ['TD', 'DW'].map((type) => findAppliance(control, served.email, type)),
    );
    const button = (name: string) => page.getByRole('button', { name }).last();
    await enterHome(page, served);
    await connected(control);

    await expect
      .poll(
        async () => {
          await control('notices', { macAddress: dishwasher, sample: 'dishesDone' });
          return button('View appliance').count();
        },
        { timeout: 20_000, interval: 1000 },
      )
      .toBe(1);
    // This notice comes from a changed status while the dishwasher's popup is still open, so it
    // has to wait. It's reached by "Show me how" after "View appliance" has dealt with the first.
    await control(`appliances/${dryer}/status`, { waterTankStatus: '1' });
    await button('View appliance').click();
    await button('Show me how').click();
    await page.getByText('Take out the tank').first().waitFor();
    await button('Back').click();

    await page.getByText('More', { exact: true }).click();
    await page.getByText('Notifications', { exact: true }).click();
    await expect.poll(() => page.getByText('The water tank is full').filter({ visible: true }).count()).toBe(2);
    await button('Mark or delete notifications').click();
    await page.getByText('Delete notifications').click();
    await page.getByRole('checkbox', { name: 'Select all' }).click();
    // The label counts the selected notices, so finding this button also checks the selection.
    await button('Delete 2 notifications').click();
    await page.getByText('Nothing new').waitFor();
  },
);

journey(
  'a notice that waits when the session ends is not shown over the sign-in',
  async ({ page, served, control }) => {
    const [dryer, washer] = await Promise.all(['TD', 'WD'].map((type) => findAppliance(control, served.email, type)));
    const popup = page.getByText('Clean the filter');
    await enterHome(page, served);
    const firstNotice = () => control('notices', { macAddress: washer, sample: 'filter' }).then(() => popup.count());
    await expect.poll(firstNotice, { timeout: 20_000, interval: 1000 }).toBe(1);

    // The second notice makes the app reload the history. The token can't be refreshed for that, which ends the
    // session.
    await control('refreshes', { refused: true });
    await control('tokens/expire', {});
    await control('notices', { macAddress: dryer, sample: 'filter' });
    // A click waits until nothing covers the field, so a popup on top of it would already fail
    // here.
    await page.getByTestId('EMAIL_FIELD').click();
    expect(await popup.count()).toBe(0);
  },
);
