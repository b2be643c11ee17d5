/*
 * Checks a hood's page in two journeys. The first sets a level and a delay, lets two delays run
 * out, and then couples the hood to the hob, so that a power reported for the hob changes the
 * hood's level. The delays end by reports through the cloud's control, not by waiting. The second
 * reads computed styles in forced colors, where a control without an outline or a system color
 * could disappear.
 */
import { expect } from 'vitest';
import { closeTip, enterHome, findAppliance, inHomeWith, journey } from './journey';

// The hob is needed as well, since the hood follows its power in the second half of the first
// journey.
inHomeWith('HO', 'IH');

journey(
  'a hood runs, announces the end of each delay, and then follows the hob’s power',
  async ({ page, served, control }) => {
    const hood = await findAppliance(control, served.email, 'HO');
    const hob = await findAppliance(control, served.email, 'IH');
    const report = (values: object) => control(`appliances/${hood}/status`, values);
    const level = (name: string) => page.getByTestId('extraction').getByRole('radio', { name });
    const tipsNext = page.getByTestId('tutorial').getByRole('button', { name: 'Next' });
    const runOut = page.getByText('Time is up.');
    await enterHome(page, served);
    await page.setViewportSize({ width: 390, height: 4400 });
    await page.getByTestId(`appliance-${hood}`).click();
    await tipsNext.click();
    await tipsNext.click();
    await closeTip(page);
    await page.setViewportSize({ width: 390, height: 844 });

    await level('2').click();
    await page.getByTestId('figure').getByText('Level 2').waitFor();
    await page.getByTestId('delay').click();
    const sent = page.waitForRequest(
      (request) => request.method() === 'POST' && request.url().includes('commands/send'),
    );
    await page.getByTestId('confirm-option').click();
    // An exact comparison: the command for the delay must not carry anything else, such as a
    // level.
    expect((await sent).postDataJSON().parameters).toEqual({ delayTime: '15', delayTimeStatus: '1' });
    // The button is busy until the command is settled. A report before that could get mixed up
    // with the app's own change.
    await page.locator('[data-testid="delay"][aria-busy="true"]').waitFor({ state: 'detached' });
    await report({ delayTime: 0, delayTimeStatus: 0, windSpeed: 0 });
    await page.getByRole('button', { name: 'Got it' }).click();
    await runOut.waitFor({ state: 'detached' });

    // This delay is reported by the hood without a command from the app, and its end has to be
    // announced all the same.
    await report({ delayTime: 30, delayTimeStatus: 1, windSpeed: 1 });
    // The app has to see the running delay first. If both reports came in one go, there would be
    // no change from 30 to 0 to announce.
    await page.getByText('Cancel timer').waitFor();
    await report({ delayTime: 0, delayTimeStatus: 0, windSpeed: 0 });
    await runOut.waitFor();

    // The toast stays until it's closed, and must not cover the button of a sheet.
    await report({ lightStatus: 1 });
    await page.getByTestId('white-light-more').click();
    await page.getByRole('radio', { name: 'Warm' }).click();
    await page.getByTestId('confirm-option').click();
    await page.getByText('Warm white').waitFor();
    await page.getByRole('button', { name: 'Got it' }).click();

    await page.getByTestId('sync-card').click();
    await page.getByTestId('sync-switch').click();
    await page.getByText('The hob under this hood').waitFor();
    await page.goBack();
    await control(`appliances/${hob}/status`, { powerZ1: 9 });
    await page.getByTestId('figure').getByText('Level 3').waitFor();
    await page.getByTestId('sync-card').getByText('Following').waitFor();
    // While the hood follows the hob, pressing a level only brings up a hint. It goes away once
    // the hob's power is back to 0.
    await level('1').click();
    const hint = page.getByText('The hob is setting the level.');
    await hint.waitFor();
    await control(`appliances/${hob}/status`, { powerZ1: 0 });
    await hint.waitFor({ state: 'detached' });
    await page.getByTestId('phase').getByText('Ready').waitFor();
  },
);

journey(
  'a high-contrast mode leaves icons, buttons, switches and the chosen level visible',
  async ({ page, served, control }) => {
    await page.emulateMedia({ forcedColors: 'active', colorScheme: 'dark' });
    await enterHome(page, served);
    await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'HO')}`).click();
    // Reads one property of the last match. The function runs in the page and can't see the test's
    // variables, so the name is passed as an argument.
    const styleOf = (selector: string, name: string) =>
      page
        .locator(selector)
        .last()
        .evaluate((element, property) => getComputedStyle(element).getPropertyValue(property), name);
    const extraction = '[data-testid="extraction"]';
    // Forced colors replace backgrounds, so the chosen level has to differ from the others by its
    // outline.
    expect(await styleOf(`${extraction} [aria-checked=true]`, 'outline-style')).toBe('solid');
    expect(await styleOf(`${extraction} [aria-checked=false]`, 'outline-style')).toBe('none');
    expect(await styleOf(`${extraction} path`, 'fill')).toBe('rgb(255, 255, 255)');
    expect(await styleOf('button', 'outline-style')).toBe('solid');
    expect(await styleOf('[role=switch] *', 'background-color')).toBe('rgb(255, 255, 255)');
  },
);
