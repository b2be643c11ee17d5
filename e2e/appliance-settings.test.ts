/*
 * Takes a washer-dryer through its settings: language, water hardness, notices, help with remote
 * control, purchase date and removal. The language is checked in the commands that `control`
 * returns, the other settings in a response or on the page. Removal has to come last, as it takes
 * the appliance out of the account.
 */
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('WD');

journey('an appliance is set up, explains its remote control, and is removed', async ({ page, served, control }) => {
  const washer = await findAppliance(control, served.email, 'WD');
  const button = (name: string) => page.getByRole('button', { name }).last();
  const sent = async () => JSON.stringify(await control('commands'));
  await enterHome(page, served);
  await connected(control);
  await page.getByTestId(`appliance-${washer}`).click();
  await page.getByText('More', { exact: true }).click();
  await page.getByText('Settings', { exact: true }).click();

  await page.getByTestId('held-lang').click();
  await page.getByText('Deutsch').click();
  await button('Confirm').click();
  // The command arrives some time after the click, hence the polling. The closing brace in the
  // text proves that `lang` is the only parameter sent.
  await expect.poll(sent, { timeout: 10_000 }).toContain('"parameters":{"lang":"2"}');

  await page.getByTestId('held-waterHard').click();
  await page.getByText('Very hard').click();
  await button('Save').click();
  await page.getByTestId('held-waterHard').getByText('Very hard').waitFor();

  await page.getByText('Choose what you are told about').click();
  // Recognises the answer by its content, not its address. Some responses, such as redirects, have
  // no readable body; these count as empty instead of failing the test.
  const reread = page.waitForResponse(async (answer) =>
    (await answer.text().catch(() => '')).includes('"geoEndOfCycle":true'),
  );
  await page.getByTestId('notice-geoEndOfCycle').click();
  await reread;
  await button('Back').click();

  await control(`appliances/${washer}/status`, { remoteCtrValid: '0' });
  await page.getByTestId('remote-control-help').last().click();
  await button('Next').click();
  await button('Next').click();
  await button('Got it').click();

  await page.getByText('Name, model, connection and removal').click();
  await page.getByTestId('purchase-date').click();
  // No date is chosen, so the dialog has to offer one itself. Four digits, as in a year, are
  // enough below.
  await button('Save').click();
  await page.getByTestId('purchase-date').getByText(/\d{4}/).waitFor();

  await button('Remove from my account').click();
  // The next page has a button of the same name. Waiting for "Guide me" keeps the second press
  // from hitting the first button again.
  await button('Guide me').waitFor();
  await button('Remove from my account').click();
  await page.getByTestId('confirm-removal').click();
  await page.getByRole('dialog').getByText('Tick the box').waitFor();
  await page.getByRole('checkbox').click();
  await page.getByTestId('confirm-removal').click();
  await page.getByRole('heading', { name: 'My appliances' }).waitFor();
  // `count` doesn't wait and would be 0 on many other pages, so the heading of the list has to be
  // there first.
  expect(await page.getByTestId(`appliance-${washer}`).count()).toBe(0);
});
