/*
 * Drives a purifier's dashboard through aroma sessions, a mode change, a custom schedule, a weekly
 * sleep plan and a phone contact for the carbon monoxide alert. The steps share one page and build
 * on each other: the Medium session has to be running before the mode changes, because its
 * disappearance is what gets checked. `control` sets the appliance's state and a fault from
 * outside the browser, while the locators check what the page makes of them.
 */
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('AP');

journey(
  'a purifier scents the room, changes its mode, gets a sleep plan and an alert contact',
  async ({ page, served, control }) => {
    const macAddress = await findAppliance(control, served.email, 'AP');
    await control(`appliances/${macAddress}/status`, { aromaDuration: '120', aromaPumpOn: '30', aromaPumpOff: '60' });
    await enterHome(page, served);
    // Cards out of view aren't rendered, so the window is made tall enough for this one to exist
    // wherever it stands in the list. The height of a phone returns once the dashboard is opened.
    await page.setViewportSize({ width: 390, height: 4400 });
    await page.getByTestId(`appliance-${macAddress}`).click();
    await page.setViewportSize({ width: 390, height: 844 });

    // Its mist is started by somebody who says that the room is empty, and never by a schedule.
    await page.getByTestId('diffuser').click();
    await page.getByRole('radio', { name: 'Sanitising' }).click();
    expect(await page.getByRole('button', { name: 'Schedule' }).count()).toBe(0);
    await page.getByTestId('ConfirmBtn').click();
    await page.getByText('Is the room empty').waitFor();
    // Leaves the question unanswered, so that sanitising isn't confirmed.
    await page.goBack();

    const session = page.getByText('Aroma session: Medium');
    await page.getByTestId('diffuser').click();
    await page.getByRole('radio', { name: 'Medium' }).click();
    await page.getByTestId('ConfirmBtn').click();
    await session.waitFor();
    await page.getByTestId('mode-max').click();
    await page.getByRole('button', { name: 'Change mode' }).click();
    await page.getByRole('radio', { name: 'Max', checked: true }).waitFor();
    // The change of mode has to end the aroma session. Its text may go a little later than the
    // mode appears, hence a wait instead of a count.
    await session.waitFor({ state: 'detached' });

    // The service keeps a custom session, but may not tell its times.
    await page.getByTestId('diffuser').click();
    await page.getByRole('radio', { name: 'Custom' }).click();
    await page.getByTestId('ConfirmBtn').click();
    await page.getByRole('button', { name: 'Schedule' }).click();
    await page.getByRole('checkbox', { name: 'Friday' }).click();
    await page.getByTestId('ConfirmBtn').click();
    await page.getByTestId('aroma-plan').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Back' }).click();
    await page.getByText('2 h', { exact: true }).waitFor();
    await page.goBack();

    await page.getByTestId('sleep-plan').click();
    await page.getByRole('checkbox', { name: 'Friday' }).click();
    await page.getByTestId('save').click();
    await page.getByTestId('sleep-plan').getByText(/^Fri/).waitFor();

    await page.getByText('More', { exact: true }).click();
    await page.getByText('Carbon monoxide alert').click();
    await page.getByTestId('contact-1').click();
    await page.getByLabel('Name').fill('Anna');
    await page.getByText('Country code').click();
    await page.getByText('Italy (+39)').click();
    await page.getByLabel('Phone number').fill('333 1234567');
    // The first save fails. The second press fills in nothing again, so it only succeeds if the
    // form has kept the name, country and number.
    await control('faults', { path: 'phone-numbers', isChange: true, status: 500 });
    await page.getByTestId('save').click();
    await page.getByText(/That didn.t work/).waitFor();
    await page.getByTestId('save').click();
    // The typed space is gone and the country code is in front: "333 1234567" with Italy becomes
    // "+39 3331234567".
    await page.getByTestId('contact-1').getByText('+39 3331234567').waitFor();
    expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain('3331234567');
  },
);
