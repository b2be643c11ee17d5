/*
 * Follows a cooking probe in the browser from pairing to the report. The test plays the probe by
 * setting its temperature through `control`, then waits for what the page says about it. The order
 * matters: the goal is chosen before the temperature rises, as both messages depend on it.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, journey } from './journey';

const PROBE = 'probes/02-4b-55-56-7c-01';

const see = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first().waitFor();

/**
 * With no `first()` here, two visible buttons of the same name fail the test instead of one being
 * picked silently.
 */
async function tap(page: Page, ...names: string[]) {
  for (const name of names) await page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
}

journey(
  'a probe is paired, notifies before and at its target, and creates a report',
  async ({ page, served, control }) => {
    const email = 'probe@kuv.example';
    // An account of its own, modelled on another, so that the appliance added here doesn't show up
    // elsewhere.
    await control('accounts', { like: 'few@kuv.example', email });
    await control(PROBE, { temperature: 12, warming: 0 });
    await enterHome(page, { email, password: served.password });

    await page.getByTestId('AddApplianceBtn').click();
    await page.getByTestId('type-SP').click();
    await page.getByText('SP-7C01').click();
    await tap(page, 'Connect');
    await see(page, '12 °C');

    // Each food has a goal of its own, which is safe for poultry until somebody chooses.
    await tap(page, 'Start cooking');
    await page.getByRole('radio', { name: 'Poultry · 74 °C', checked: true }).waitFor();
    // Lowers the goal from 74 °C to 55 °C, which the next temperatures are chosen for.
    await page.getByText('Beef, medium rare').click();
    await see(page, 'Meat that is still pink isn’t for small children');
    await tap(page, 'Start cooking', 'Next', 'Start cooking', 'Got it');

    // Four degrees short of 55 brings the early notice. The 56 below passes the goal, and the
    // message names the goal, not the measured value.
    await control(PROBE, { temperature: 51 });
    await see(page, 'Nearly there');
    await tap(page, 'Got it');
    await control(PROBE, { temperature: 56 });
    await see(page, 'The core has reached 55 °C');
    await tap(page, 'Finish cooking');

    await see(page, 'Time beyond the goal');
    expect(await page.getByRole('img', { name: 'The core temperature over time' }).count()).toBe(1);
    // Back from the report no goal may be left over from the finished dish.
    await page.goBack();
    await page.getByRole('button', { name: 'Goal: Choose' }).waitFor();
  },
  60_000,
);
