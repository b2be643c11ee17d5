/*
 * Counts the finished washes of a washer-dryer before and after one more, and in between makes the
 * statistics of a period fail to load. The wash starts first and runs on while the graphs are
 * checked. Its end is then brought near through the cloud's controls, and the first number becomes
 * the base for the last check.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { endFaults } from '../cloud/test/controlOf';
import { enterHome, findAppliance, inHomeWith, journey, startCard } from './journey';

inHomeWith('WD');

interface Listed {
  macAddress: string;
  status: Record<string, string>;
}

/**
 * Needs the appliance's page to be open and leaves its statistics open. parseInt takes the leading
 * digits and gives NaN if there are none, which also fails the comparison with 200.
 */
async function countedCycles(page: Page) {
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Statistics', { exact: true }).click();
  return Number.parseInt(await page.getByTestId('numeric-graph').innerText(), 10);
}

journey(
  'a wash is counted at its end, and a period that fails to load shows no data of another one',
  async ({ page, served, control }) => {
    await control('speed', { answerMs: 50 });
    await enterHome(page, served);
    const washer = await findAppliance(control, served.email, 'WD');
    await page.getByTestId(`appliance-${washer}`).click();
    await startCard(page);
    await page.getByTestId('pauseProgram').waitFor();
    const before = await countedCycles(page);
    expect(before).toBeGreaterThan(200);

    await page.getByRole('radio', { name: 'Year' }).click();
    await page.getByRole('button', { name: 'Earlier' }).click();
    // Either text means that the period has loaded, so a count of 0 later rules out old figures as
    // well as an empty period.
    const saved = page.getByText(/you saved [\d.]+\skWh/i).or(page.getByText('No figures yet'));
    await saved.waitFor();
    await control('faults', { path: 'statistics/smartgrid', status: 500, times: 1000 });
    await page.getByRole('button', { name: 'Earlier' }).click();
    const retry = page.getByRole('button', { name: 'Try again' });
    await retry.waitFor();
    expect(await saved.count()).toBe(0);
    await endFaults(served.cloud);
    await retry.click();
    await saved.waitFor();

    await page.getByRole('button', { name: 'Back' }).last().click();
    // With one minute left, factor 120 brings the end within half a second.
    await control(`appliances/${washer}/status`, { remainingTimeMM: '1' });
    await control('speed', { factor: 120 });
    await expect
      .poll(
        async () =>
          (await control<Listed[]>(`appliances?email=${served.email}`)).find(({ macAddress }) => macAddress === washer)
            ?.status.machMode,
        { timeout: 20_000 },
      )
      .not.toBe('2');
    await page.goto('/');
    await page.getByTestId(`appliance-${washer}`).click();
    // Called for its way to the graph only. The number may still be the old one, so the next step
    // waits for the new one: 231 before means 232 now.
    await countedCycles(page);
    await page
      .getByTestId('numeric-graph')
      .getByText(String(before + 1), { exact: true })
      .waitFor();
  },
);
